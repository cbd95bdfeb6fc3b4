/*
 * Draws a choice as a whole pressable row with its mark at the end. `useRowProps` parts what
 * concerns the place in the group from the row's own props; the place goes to the frame and the
 * touchable, the rest to the content. The row keeps no state, so the parent must change `checked`
 * after a press.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { isIOS } from '#/platform/flags'
import type { IconSpec } from '../../icons/Icon'
import { useTheme } from '../../theme/ThemeContext'
import { Box, Tick } from './CheckMark'
import { RowContent } from './RowContent'
import { RowFrame } from './RowFrame'
import { RowTouchable } from './RowTouchable'
import { type RowGroupProps, useRowProps } from './rowPlace'

export interface CheckboxRowProps extends RowGroupProps {
  title?: string
  checked?: boolean
  /** Gets the value from before the press. */
  onPress?: (wasChecked: boolean) => void
  /** A checked row stays so: for rows of which one must be chosen. */
  preventDoubleClick?: boolean
  icon?: IconSpec
  /** A second line. */
  label?: string
  style?: StyleProp<ViewStyle>
  testID?: string
}

/**
 * Chosen once when the module loads, as the platform cannot change while the app runs.
 */
const Mark = isIOS ? Tick : Box

/** One of several choices. */
export function CheckboxRow(props: CheckboxRowProps) {
  const [place, own] = useRowProps(props)
  const { title, checked = false, onPress, icon, label, disabled, style, testID } = own
  const { colors } = useTheme()
  const textColor = disabled ? colors.Inactive : colors.Font
  // A disabled row that is checked still shows its mark, but in the inactive colour.
  const markColor = disabled || !checked ? colors.Inactive : colors.Primary

  // Hands over the old value, unlike `Checkbox`, which hands over the new one. A checked row with
  // `preventDoubleClick` swallows the press.
  function press() {
    if (!(own.preventDoubleClick && checked)) onPress?.(checked)
  }

  return (
    <RowFrame place={place} standsAlone>
      <RowTouchable
        {...{ place, disabled, style, testID }}
        role="checkbox"
        aria-checked={checked}
        onPress={press}
      >
        {({ pressed, ink }) => {
          // An `ink` recolours everything in the row. A press without one tints just the icon and
          // the label.
          const faded = ink ?? (pressed ? colors.Gray(1) : undefined)
          return (
            <RowContent
              {...{ icon, title, label }}
              iconColor={faded ?? icon?.color ?? colors.Primary}
              titleStyle={{ fontSize: 17, color: ink ?? textColor }}
              labelColor={faded}
            >
              <Mark status={checked ? 'checked' : 'unchecked'} color={ink ?? markColor} />
            </RowContent>
          )
        }}
      </RowTouchable>
    </RowFrame>
  )
}

CheckboxRow.displayName = 'Row.Checkbox'
