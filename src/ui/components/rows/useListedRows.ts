import { useNavigationThemeType } from '../../contexts/navigationThemeType'
import { useTheme } from '../../theme/ThemeContext'
import type { RowPlace } from './rowPlace'

/** Gives the rows of a list, which no `Row.Group` can hold, the look of one group. */
export function useListedRows(count: number): (index: number) => RowPlace {
  const isNewDesign = useTheme().appStyle === 'v2'
  const background = useNavigationThemeType()
  return (index) => ({ isFirst: index === 0, isLast: index === count - 1, isNewDesign, background })
}
