/*
 * Draws the mark of a check control in two looks, both steered by a `status` that the caller owns.
 * The tick only changes its colour. The box swaps its glyph at once, and one shared scale then
 * drives both its shrinking and a square border that closes over the glyph and opens again.
 */
import { useEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated'
import { Icon } from '../../icons/Icon'
import { HEADER_ICON_SIZE } from '../../layout/measures'

export type CheckStatus = 'checked' | 'unchecked' | 'indeterminate'

interface Props {
  status: CheckStatus
  color: string
}

/** The tick of iOS, which keeps its room while it is not shown. */
export function Tick({ status, color }: Props) {
  // An indeterminate status looks like an unchecked one here.
  return <Icon name="checkmark" size={30} color={status === 'checked' ? color : 'transparent'} />
}

const glyphs = {
  checked: 'checkbox-marked',
  unchecked: 'checkbox-blank-outline',
  indeterminate: 'minus-box',
} as const

/** The box of Android, which gives way for a moment when it changes. */
export function Box({ status, color }: Props) {
  const scale = useSharedValue(1)
  // Starts as the first status, so that a box does not move when it mounts, only on a later
  // change.
  const shown = useRef(status)

  useEffect(() => {
    if (shown.current === status) return
    shown.current = status
    // Checking shrinks for 100 ms and grows for 100; any other change jumps to 0.85 and grows back
    // for 175.
    const [down, up] = status === 'checked' ? [100, 100] : [0, 175]
    scale.set(withSequence(withTiming(0.85, { duration: down }), withTiming(1, { duration: up })))
  }, [status, scale])

  const scaled = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }))
  // At scale 1 the border is 0 wide and unseen. At 0.85 it is 5.25, which leaves a hole of 3.5 in
  // the square of 14.
  const filling = useAnimatedStyle(() => ({
    borderWidth: interpolate(scale.get(), [0.8, 1], [7, 0]),
  }))

  return (
    <Animated.View style={[styles.box, scaled]}>
      <Icon
        type="MaterialCommunityIcons"
        name={glyphs[status]}
        size={HEADER_ICON_SIZE}
        color={color}
        style={styles.unmirrored}
      />
      <Animated.View style={[styles.filling, { borderColor: color }, filling]} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  // A check mark reads the same in every direction.
  unmirrored: { transform: [] },
  filling: { position: 'absolute', width: 14, height: 14 },
})
