/*
 * Offers a single check control without a row around it. It keeps no state: a press reports the
 * opposite of `checked`, and the mark changes only when the parent passes the new value back. The
 * platform decides between a round ripple button with a box and a plain tick.
 */
import { StyleSheet } from 'react-native'
import { isIOS } from '#/platform/flags'
import { Touchable } from '../../buttons/Touchable'
import type { TouchableProps } from '../../buttons/touchableProps'
import { Radius } from '../../layout/radius'
import { useTheme } from '../../theme/ThemeContext'
import { Box, type CheckStatus, Tick } from './CheckMark'

type Touch = Omit<TouchableProps, 'children'>

/**
 * `style` comes after the spread, so a style from the caller has no effect, while role, ripple and
 * hit area can be replaced.
 */
export function CheckboxAndroid({ status, ...rest }: Touch & { status: CheckStatus }) {
  const { colors } = useTheme()
  return (
    <Touchable
      role="checkbox"
      aria-checked={status === 'indeterminate' ? 'mixed' : status === 'checked'}
      aria-live="polite"
      rippleColor={colors.Highlight}
      hitSlop={4}
      {...rest}
      style={styles.android}
    >
      <Box status={status} color={rest.disabled ? colors.Inactive : colors.Primary} />
    </Touchable>
  )
}

interface Props extends Omit<Touch, 'onPress'> {
  checked?: boolean
  /** Gets the new value. */
  onPress?: (checked: boolean) => void
  /** Like `style`, only on iOS. */
  color?: string
}

/** A check control that stands on its own. */
export function Checkbox({ checked = false, onPress, color, style, ...rest }: Props) {
  const { colors } = useTheme()
  const status = checked ? 'checked' : 'unchecked'
  // Without a handler the control is disabled, but a `disabled` from the caller is spread later
  // and wins. With `checked` false, `onPress` gets true.
  const touch = { disabled: !onPress, onPress: () => onPress?.(!checked), ...rest }
  if (!isIOS) return <CheckboxAndroid {...touch} status={status} />
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      hitSlop={7}
      {...touch}
      style={[styles.ios, style]}
    >
      <Tick status={status} color={color ?? colors.Primary} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  android: { width: 36, height: 36, padding: 6, borderRadius: Radius.Full },
  ios: { alignItems: 'center', justifyContent: 'center' },
})
