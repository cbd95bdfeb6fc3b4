/*
 * Shows the time left of a rest, counting below zero once it is over, with the full rest time in
 * small print under it. The work is split in two: `Clock` reads only the rest time and animates
 * with `expansion`, while `Countdown` redraws with the seconds, sounds the beep and reports the
 * width that its text needs.
 */
import { useDeferredValue, useEffect } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { Sound } from '#/services/sound'
import { isTimerTickerSoundEnabled } from '#/state/preferences/workoutFlags'
import { Text } from '#/ui'
import { displayDurationSeconds } from '#/workout/arithmetic/durations'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import { useClockTimerRendererEffect } from './useClockTimerRendererEffect'

interface Props {
  /** From 0 in the pill to 1 in the bar. */
  expansion: SharedValue<number>
  /** Tells how wide the pill has to be. */
  onWidth: (width: number) => void
}

/** The sound begins with a second of silence and then beeps three times. */
const BEEP_AT_SECOND = 4
const TIME_SIZE = 24
const EXPANDED_TIME_SIZE = 34

/**
 * Up to three characters besides the colons fit in 150, and each further one adds 20: "1:30" gives
 * 150, "12:30" gives 170.
 */
function calculateWidthBasedOnTimer(text: string) {
  return 150 + 20 * Math.max(text.replaceAll(':', '').length - 3, 0)
}

/** What is left of the rest, or how long it is over. */
export function Clock({ expansion, onWidth }: Props) {
  const { t } = useLocalize()
  const useWorkout = useWorkoutContext()
  const restTime = useWorkout(({ timer }) => timer.restTime)

  // The line below fades out but keeps its space, so the time moves down by 7 as it grows. Without
  // a rest there is no such line and no shift.
  const growing = useAnimatedStyle(() => ({
    transform: [
      { translateY: restTime ? 7 * expansion.get() : 0 },
      { scale: 1 + (EXPANDED_TIME_SIZE / TIME_SIZE - 1) * expansion.get() },
    ],
  }))
  const fading = useAnimatedStyle(() => ({ opacity: 1 - expansion.get() }))

  return (
    <>
      <Animated.View style={growing}>
        <Countdown onWidth={onWidth} />
      </Animated.View>
      {restTime > 0 && (
        <Animated.View style={fading}>
          <Text
            size={10}
            weight="500"
            color="inactive"
            tabular
            numberOfLines={1}
            maxFontSizeMultiplier={1.5}
          >
            {labelled(t('workout.time'), displayDurationSeconds(restTime))}
          </Text>
        </Animated.View>
      )}
    </>
  )
}

/** All that a second, or the start of a rest, draws anew. */
function Countdown({ onWidth }: Pick<Props, 'onWidth'>) {
  const { t } = useLocalize()
  const { restTime, clockDateStart } = useDeferredValue(useWorkoutContext()(({ timer }) => timer))
  // Rounding down makes 89.5 seconds left show as 89, and 0.4 seconds over count as -1. The
  // callback returns whole seconds, so looks within the same second cause no redraw.
  const seconds = useClockTimerRendererEffect((now) =>
    restTime ? Math.floor((clockDateStart + restTime - now) / 1000) : 0,
  )
  const time = displayDurationSeconds(seconds * 1000)

  const isBeepDue = seconds === BEEP_AT_SECOND
  // Depending on the boolean rather than on `seconds` plays the sound once as the fourth second is
  // reached, not at each redraw.
  useEffect(() => {
    if (isBeepDue && isTimerTickerSoundEnabled()) Sound.playSound('BEEP')
  }, [isBeepDue])

  const width = calculateWidthBasedOnTimer(time)
  useEffect(() => onWidth(width), [onWidth, width])

  return (
    <Text
      testID="rest-clock"
      role="timer"
      aria-label={labelled(t('workout.rest_time'), time)}
      size={TIME_SIZE}
      weight="500"
      tabular
      allowFontScaling={false}
      color={restTime ? (seconds < 0 ? 'primary' : undefined) : 'inactive'}
      style={styles.time}
    >
      {time}
    </Text>
  )
}

const styles = StyleSheet.create({
  time: { writingDirection: 'ltr' },
})
