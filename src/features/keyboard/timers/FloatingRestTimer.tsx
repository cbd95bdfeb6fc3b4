/*
 * Floats the rest countdown as a pill with a shorter and a longer key beside the clock, and
 * stretches it over the window's width while a rest cell has the focus. The rest time lives in the
 * workout store: keys and picker sheet dispatch changes there, and the clock reads them back. Two
 * shared values drive the look, `width` for the size and `expansion` for the rest, and `expansion`
 * also goes down to `Clock`, which reports back the width that its text needs.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { useStore } from 'zustand'
import { LeftToRight } from '#/features/pickers/LeftToRight'
import { RestTimePickerSheet } from '#/features/pickers/RestTimePickerSheet'
import { REST_STEP } from '#/features/pickers/restTimes'
import { useLocalize } from '#/localization/LocalizationContext'
import { HapticFeedback } from '#/services/haptics'
import { Colors, Icon, Mixins, Radius, useTheme } from '#/ui'
import { Touchable } from '#/ui/buttons/Touchable'
import type { SheetHandle } from '#/ui/components/sheets/BottomSheet'
import { findSetAfterRest } from '#/workout/state/positions'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import { keyboardCommands } from '../bus'
import { useWorkoutKeyboard } from '../grid/InputGridProvider'
import { KeyboardSheetBackground } from '../KeyboardSheet'
import { REST_TIMER_GAP, REST_TIMER_HEIGHT } from '../measures'
import { useWorkoutConfigContext } from '../WorkoutConfigContext'
import { Clock } from './Clock'

const REST_CELL = 0
const CHANGE = { duration: 200 }
const { BORDER_WIDTH } = Mixins

/** The countdown of the rest. It widens into a bar while a rest cell is being edited. */
export function FloatingRestTimer({ isHolding }: { isHolding: boolean }) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const { width: windowWidth } = useWindowDimensions()
  const { prevSetTimerVisible } = useWorkoutConfigContext()
  const useWorkout = useWorkoutContext()
  const restTime = useWorkout(({ timer }) => timer.restTime)
  // Cell 0 is a rest cell only while `prevSetTimerVisible` holds; otherwise the focus on it must
  // not widen the pill.
  const isExpanded = useStore(
    useWorkoutKeyboard().store,
    ({ focused }) => prevSetTimerVisible && focused?.position.inputIndex === REST_CELL,
  )
  const picker = useRef<SheetHandle>(null)
  // Holds until `Clock` reports its width after the first render; 150 is also the least that it
  // reports.
  const [pillWidth, setPillWidth] = useState(150)
  const width = useSharedValue(pillWidth)
  const expansion = useSharedValue(0)

  // Both run for the same 200 ms, so shape and size arrive together. A new `pillWidth` during the
  // expansion leaves the target at the window's width, and is used when the bar shrinks again.
  useEffect(() => {
    expansion.set(withTiming(isExpanded ? 1 : 0, CHANGE))
    width.set(withTiming(isExpanded ? windowWidth : pillWidth, CHANGE))
  }, [isExpanded, windowWidth, pillWidth, expansion, width])

  // Ends the rest when a hold begins, or at once if mounted during one. The end of a hold
  // dispatches nothing.
  useEffect(() => {
    if (isHolding) useWorkout.dispatch({ type: '@workout/END_REST' })
  }, [isHolding, useWorkout])

  const shape = useAnimatedStyle(() => ({
    width: width.get(),
    borderRadius: Radius.Medium * (1 - expansion.get()),
    borderWidth: BORDER_WIDTH * (1 - expansion.get()),
    transform: [{ translateY: REST_TIMER_GAP * expansion.get() }],
  }))
  const fading = useAnimatedStyle(() => ({ opacity: 1 - expansion.get() }))

  function setRest(restTimeMs: number) {
    useWorkout.dispatch({ type: '@workout/SET_REST_TIME', restTimeMs })
  }

  // Reads the store at the time of the press instead of the rendered `restTime`, so quick presses
  // add up. The sum stops at 0: 10,000 with a `by` of -15,000 gives 0.
  function changeRest(by: number) {
    HapticFeedback.TriggerIos('keyboardTap')
    setRest(Math.max(useWorkout.getState().timer.restTime + by, 0))
  }

  // Prefers to edit the rest in its own cell, whose focus then widens the pill. Without visible
  // rest cells, or without a set after the rest, the picker sheet opens instead.
  function chooseRest() {
    const next = prevSetTimerVisible && findSetAfterRest(useWorkout.getState())
    if (!next) return picker.current?.open()
    keyboardCommands.focusInput(next.exerciseIndex, next.setIndex, REST_CELL)
  }

  // Fading only makes the keys transparent; they keep their place and could still be pressed,
  // hence `disabled` and `aria-hidden` in the bar.
  const stepKey = (by: number) => (
    <Animated.View style={fading} aria-hidden={isExpanded}>
      <Touchable
        aria-label={t(by > 0 ? 'workout.keyboard.longer_rest' : 'workout.keyboard.shorter_rest')}
        disabled={isExpanded}
        onPress={() => changeRest(by)}
        style={styles.step}
        pressedStyle={styles.pressed}
      >
        <Icon name={by > 0 ? 'add' : 'remove'} size={30} />
      </Touchable>
    </Animated.View>
  )

  return (
    <>
      <Animated.View
        testID="rest-timer"
        style={[styles.pill, !isExpanded && styles.raised, { borderColor: colors.Border }, shape]}
      >
        <LeftToRight style={styles.content}>
          <KeyboardSheetBackground />
          {stepKey(-REST_STEP)}
          <Touchable
            accessibilityHint={t('workout.set_rest_time')}
            onPress={chooseRest}
            style={styles.clock}
            pressedStyle={styles.pressed}
          >
            <Clock expansion={expansion} onWidth={setPillWidth} />
          </Touchable>
          {stepKey(REST_STEP)}
        </LeftToRight>
      </Animated.View>
      <RestTimePickerSheet ref={picker} value={restTime} onValueChange={setRest} />
    </>
  )
}

const key = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: Radius.Medium,
  // The pill clips a ring outside of it.
  outlineOffset: -2,
} as const

const styles = StyleSheet.create({
  pill: {
    height: REST_TIMER_HEIGHT,
    maxWidth: '100%',
    overflow: 'hidden',
  },
  raised: { boxShadow: `0 0 12px ${Colors.setOpacity(Colors.BLACK, 0.18)}` },
  content: { flex: 1, flexDirection: 'row' },
  step: { ...key, width: 44 },
  clock: key,
  pressed: { opacity: 0.5 },
})
