/*
 * Lets `layOutGroup` decide about the children, then gives each resulting element a context of its
 * own with those decisions and the design.
 */
import type { PropsWithChildren } from 'react'
import { useNavigationThemeType } from '../../contexts/navigationThemeType'
import { useTheme } from '../../theme/ThemeContext'
import { type GroupOptions, layOutGroup } from './groupLayout'
import { RowGroupContext } from './rowPlace'

/** Makes one block of its rows, in the look of the app style. */
export function Group({ children, ...options }: PropsWithChildren<GroupOptions>) {
  const isNewDesign = useTheme().appStyle === 'v2'
  const themeType = useNavigationThemeType()
  // The group's own background wins over that of the navigation theme. It is spread last, so an
  // undefined option cannot get through.
  const background = options.background ?? themeType
  return layOutGroup(children, { ...options, background }).map(({ key, element, decided }) => (
    <RowGroupContext key={key} value={{ ...decided, isNewDesign }}>
      {element}
    </RowGroupContext>
  ))
}
