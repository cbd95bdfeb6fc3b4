/*
 * Collects a weight and the like for each given exercise, shows the one-rep max that follows from
 * it, and hands the results to the `onSubmit` of the route. The entries live in local state and
 * are changed by exercise id; completeness and results are worked out afresh in each render. The
 * route sets one of three modes: correcting known maxes when there are `baselines`, preparing a
 * plan, or a plain test. The mode decides the texts, whether skipping is offered and which entries
 * are handed over.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react'
import { type ScrollView, StyleSheet, View } from 'react-native'
import { useKeyboardClearance } from '#/features/keyboard/measures'
import { WorkoutKeyboard } from '#/features/keyboard/WorkoutKeyboard'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { Button, ScreenScrollView, Spacing, Text } from '#/ui'
import { BottomTab } from '#/ui/components/pieces/BottomTab'
import { useLeave } from '#/ui/components/screens/useLeave'
import { useUnsavedQuestion } from '#/ui/components/screens/useUnsavedQuestion'
import { useWorkoutKeyboardShown } from '#/ui/components/workoutKeyboardShown'
import { useListTop } from '#/ui/lists/listTop'
import { isEqualWith } from '#/utils/records'
import { useCalculator } from '#/workout/arithmetic/useCalculator'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { isSetReadyToComplete } from '#/workout/validation/readiness'
import { type Entry, entryOf, resultOf } from './entries'
import { ProgressCheckoutRow } from './ProgressCheckoutRow'

/** Asks for one good set of each exercise. Whoever opened it decides where to go from here. */
export default function OneRepMaxTestScreen({ route }: ScreenProps<'OneRepMaxTest'>) {
  const { exerciseIds, isWorkoutProgram, baselines, onSubmit } = route.params
  const { t } = useLocalize()
  const { isShown } = useLeave()
  const calculator = useCalculator()
  const exercises = useExerciseStore((store) => store.exercises)
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  const paddingBottom = useKeyboardClearance()
  const top = useListTop()
  const isTyping = useWorkoutKeyboardShown()
  // Kept in state for its initializer, which runs once: the entries of the first render stay the
  // measure for unsaved changes, even if the route's parameters change.
  const [initial] = useState(() => exerciseIds.map((id) => entryOf(id, baselines)))
  const [entries, setEntries] = useState(initial)
  // A ref and not state, because the question about unsaved input may come up during `onSubmit`,
  // before another render could pass on a new value.
  const isHandedOver = useRef(false)
  useUnsavedQuestion(!isEqualWith(entries, initial), {
    title: t('rep_max_test.one_rep_max_test_test'),
    wouldLose: () => !isHandedOver.current,
  })

  // A single exercise fits the screen, and has only made room for the keyboard.
  useEffect(() => {
    if (!isTyping && exerciseIds.length === 1) list.current?.scrollTo({ y: top })
  }, [isTyping, exerciseIds, top])

  // Decides whether the entry counts towards the button and shows a max. An exercise that the
  // store doesn't hold is never complete.
  function isComplete(entry: Entry) {
    const exercise = exercises[entry.exerciseId]
    if (!exercise) return false
    // Without a typed weight the body alone was lifted.
    const weight = exercise.weightType === 'BODYWEIGHT' ? (entry.weight ?? '0') : entry.weight
    return isSetReadyToComplete({ ...entry, weight }, exercise)
  }

  // Replaces only the entry of this exercise and keeps the other objects as they are. Working from
  // the previous state lets several changes in a row add up.
  const change = (exerciseId: string, values: Partial<Entry>) =>
    setEntries((all) =>
      all.map((entry) => (entry.exerciseId === exerciseId ? { ...entry, ...values } : entry)),
    )

  // Describes the entries to the keyboard as exercises with one empty set each. Two entries give
  // the sequences 1 and 2, counted from one while the index counts from zero.
  const getExercises = () =>
    entries.map((_, index) => ({ sequence: index + 1, isSuperset: false, sets: [{}] }))

  const nextStep = baselines
    ? 'common.button.save'
    : isWorkoutProgram
      ? 'workout.start_workout_plan'
      : 'common.button.next'

  // A correction leaves the others as they are, also those that were skipped.
  const complete = entries.filter(isComplete)
  // With one of three exercises filled in, a correction hands over that single result and its
  // button is enabled. In the other modes the button waits for all three, and skipping hands over
  // all entries, unfinished ones included.
  const results = baselines ? complete : entries
  async function submit() {
    // Once the screen is no longer shown, a late press does nothing.
    if (!isShown()) return
    // Has to be set before the call, since `onSubmit` may leave this screen, and the question
    // would then stop the user over input that has already been handed over.
    isHandedOver.current = true
    await onSubmit(results.map((entry) => resultOf(entry, calculator)))
    // Whoever keeps the running workout is still here.
    isHandedOver.current = false
  }

  return (
    <WorkoutKeyboard.Provider>
      <ScreenScrollView ref={list} contentContainerStyle={{ paddingBottom }}>
        <Text variant="callout" color="inactive" style={styles.description}>
          {isWorkoutProgram
            ? t('rep_max_test.workout_plan_maxes_description')
            : t('rep_max_test.one_rep_max_test_description')}
        </Text>
        {entries.map((entry, index) => (
          <ProgressCheckoutRow
            key={entry.exerciseId}
            index={index}
            entry={entry}
            oneRepMax={isComplete(entry) ? resultOf(entry, calculator).oneRepMax : 0}
            onChange={(values) => change(entry.exerciseId, values)}
          />
        ))}
      </ScreenScrollView>
      <BottomTab>
        <View style={styles.buttons}>
          {isWorkoutProgram && !baselines && (
            <Button
              variant="outline"
              title={t('common.button.skip')}
              style={styles.skip}
              onPress={submit}
            />
          )}
          <Button
            title={t(nextStep)}
            disabled={complete.length < (baselines ? 1 : entries.length)}
            style={styles.next}
            onPress={submit}
          />
        </View>
      </BottomTab>
      <WorkoutKeyboard list={list} getExercises={getExercises} />
    </WorkoutKeyboard.Provider>
  )
}

/**
 * Skip and next share the row one to two; without the skip button, next fills it alone.
 */
const styles = StyleSheet.create({
  description: { margin: Spacing.Horizontal },
  buttons: { flex: 1, flexDirection: 'row', gap: Spacing.Base, paddingVertical: 12 },
  skip: { flex: 1 },
  next: { flex: 2 },
})
