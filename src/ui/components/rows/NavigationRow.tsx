/*
 * Splits its props into place and content, draws the frame from the one and leaves text, colours
 * and presses to `NavigationRowBody`. With an icon, the divider gets the icon's width as extra
 * margin.
 */
import { isIOS } from '#/platform/flags'
import { useTheme } from '../../theme/ThemeContext'
import { NavigationRowBody, type NavigationRowProps } from './NavigationRowBody'
import { RowFrame } from './RowFrame'
import { ICON_WIDTH } from './rowMeasures'
import { useRowProps } from './rowPlace'

export type { NavigationRowProps }

/** A row that leads somewhere, does something or shows a value. Only iOS draws an arrow. */
export function NavigationRow(props: NavigationRowProps) {
  const [place, rest] = useRowProps(props)
  const { colors } = useTheme()
  // Gray replaces the frame's base colour only on a secondary background outside iOS; otherwise it
  // is left undefined.
  return (
    <RowFrame
      place={place}
      standsAlone
      dividerExtraMargin={rest.icon ? ICON_WIDTH : 0}
      backgroundColorBase={!isIOS && place.background === 'secondary' ? colors.Gray(5) : undefined}
    >
      <NavigationRowBody {...rest} place={place} hideArrow={rest.hideArrow || !isIOS} />
    </RowFrame>
  )
}

NavigationRow.displayName = 'Row.Button'
