/*
 * Shows the button that submits the chosen exercises and moves it out of the keyboard's way.
 * Keyboard events set the shared value `lift`, and the animated style turns it into an upward
 * shift, so the movement needs no redraw of the component.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { useLocalize } from '#/localization/LocalizationContext'
import { inBrackets, toPhrase } from '#/localization/sentence'
import { isAndroid, isIOS } from '#/platform/flags'
import { systemKeyboard } from '#/platform/systemKeyboard'
import { Button, Radius, Spacing } from '#/ui'
import { shadow } from '#/ui/theme/shadow'
import { all } from '#/utils/subscriptions'
import { useBarHeight } from './measures'

interface Props {
  count: number
  isReady: boolean
  isSuperset?: boolean
  onPress: () => void
}

const MOVE = { duration: isIOS ? 300 : 100, easing: Easing.linear }

/** Hands the selection over. It floats above the filter bar, or above the keyboard. */
export function FloatingButton({ count, isReady, isSuperset, onPress }: Props) {
  const { t } = useLocalize()
  const barHeight = useBarHeight()
  const lift = useSharedValue(0)

  useEffect(() => {
    // On Android the whole page ends above the keyboard.
    if (isAndroid) return
    // Called without an event it takes 0 as covered, which brings the button back down. The bar's
    // height is subtracted because the button already rests above the bar: a keyboard of 300 over
    // a bar of 80 lifts it by 220, and one of 50 not at all.
    const follow = ({ covered } = { covered: 0 }) =>
      lift.set(withTiming(Math.max(0, covered - barHeight), MOVE))
    // Joins the three subscriptions into the one cleanup that the effect returns.
    return all(
      systemKeyboard.onWillShow(follow),
      systemKeyboard.onDidShow(follow),
      systemKeyboard.onHide(follow),
    )
  }, [lift, barHeight])

  const lifted = useAnimatedStyle(() => ({ transform: [{ translateY: -lift.get() }] }))
  // With nothing chosen yet, a superset's title gets `false` in place of the bracketed count. The
  // other title always receives the count, even 0.
  const title = isSuperset
    ? toPhrase(t('workout.add_superset'), count > 0 && inBrackets(`${count}`))
    : t('exercise_list.add_exercises', { count })

  return (
    <Animated.View style={[styles.place, lifted]}>
      <Button
        testID="add-exercises"
        title={title}
        disabled={!isReady}
        onPress={onPress}
        style={styles.button}
      />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 10, end: Spacing.Large },
  button: { paddingHorizontal: 22, borderRadius: Radius.Full, ...shadow(5, 0.25) },
})
