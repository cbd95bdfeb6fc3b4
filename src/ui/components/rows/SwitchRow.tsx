import { View } from 'react-native'
import { isIOS, isWeb } from '#/platform/flags'
import type { IconSpec } from '../../icons/Icon'
import { useTheme } from '../../theme/ThemeContext'
import { RowContent } from './RowContent'
import { RowFrame } from './RowFrame'
import { RowTouchable } from './RowTouchable'
import { type RowGroupProps, useRowProps, variantColor } from './rowPlace'
import { ThemedSwitch } from './ThemedSwitch'

export interface SwitchRowProps extends RowGroupProps {
  title?: string
  value?: boolean
  /** Gets the new state. */
  onChange?: (value: boolean) => void
  icon?: IconSpec
  /** A second line. */
  label?: string
  /** Of the switch. */
  testID?: string
}

/** Turns something on or off. On iOS only the switch takes a tap, elsewhere the whole row. */
export function SwitchRow(props: SwitchRowProps) {
  const [place, own] = useRowProps(props)
  const { title, value = false, onChange, icon, label, variant, disabled, testID } = own
  const { colors } = useTheme()
  const toggle = () => !disabled && onChange?.(!value)
  const control = { role: 'switch', 'aria-checked': value } as const

  const content = (
    <RowContent
      {...{ icon, title, label, disabled }}
      iconColor={icon?.color ?? variantColor(colors, variant) ?? colors.Gray(1)}
    >
      <ThemedSwitch
        {...{ value, disabled, testID }}
        // The row has its name. TalkBack would stop at both.
        importantForAccessibility="no"
        onValueChange={isWeb ? undefined : onChange}
      />
    </RowContent>
  )

  return (
    <RowFrame place={place} standsAlone>
      {isIOS ? (
        <View {...control} accessible aria-disabled={disabled} onAccessibilityTap={toggle}>
          {content}
        </View>
      ) : (
        <RowTouchable {...control} place={place} disabled={disabled} onPress={toggle}>
          {() => content}
        </RowTouchable>
      )}
    </RowFrame>
  )
}

SwitchRow.displayName = 'Row.Switch'
