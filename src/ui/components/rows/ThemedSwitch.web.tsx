/*
 * Draws the switch from two views, a track and a thumb, in place of the native one. The same look
 * serves as a bare picture or as a pressable control, depending on whether there is a handler. The
 * state stays with the caller: a press only reports the opposite of `value`.
 */
import { StyleSheet, type SwitchProps, View } from 'react-native'
import { Touchable } from '../../buttons/Touchable'
import { Radius } from '../../layout/radius'
import { WHITE } from '../../theme/colors'
import { KEEPS_COLOR } from '../../theme/keepsColor'
import { useTheme } from '../../theme/ThemeContext'

/** Without `onValueChange` it is only the picture of a switch, for a row that is the control itself. */
export function ThemedSwitch(props: SwitchProps) {
  const { value = false, onValueChange, disabled, testID, style } = props
  const { colors } = useTheme()
  const fill = { backgroundColor: value ? colors.Primary : colors.Gray(3) }
  const look = { testID, style: [styles.track, fill, disabled && styles.disabled, style] }
  const thumb = <View style={[styles.thumb, value && styles.on]} />
  // The plain view has no role and takes no press, so a row around it remains the one control.
  if (!onValueChange) return <View {...look}>{thumb}</View>
  return (
    <Touchable
      {...look}
      role="switch"
      aria-label={props['aria-label'] ?? props.accessibilityLabel}
      aria-checked={value}
      disabled={disabled}
      hitSlop={8}
      onPress={() => onValueChange(!value)}
    >
      {thumb}
    </Touchable>
  )
}

/**
 * Typed as a bare object because React Native's style types don't know CSS transitions. It must
 * stand before `styles`, which spreads it while the module loads.
 */
const gliding: object = {
  transitionProperty: 'margin, background-color',
  transitionDuration: '150ms',
}

/**
 * The sizes depend on each other. Inside its padding the track is 46 - 6 = 40 wide and 28 - 6 = 22
 * high, so the thumb of 22 fills the height and has 40 - 22 = 18 to travel, the margin in `on`.
 */
const styles = StyleSheet.create({
  track: {
    ...KEEPS_COLOR,
    width: 46,
    height: 28,
    padding: 3,
    borderRadius: Radius.Full,
    ...gliding,
  },
  thumb: { width: 22, height: 22, borderRadius: Radius.Full, backgroundColor: WHITE, ...gliding },
  on: { marginStart: 18 },
  disabled: { opacity: 0.45 },
})
