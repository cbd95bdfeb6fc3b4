/*
 * Asks on the submit screen what should become of the routine behind a workout. The workout is
 * compared with its routine: if the exercises are kept, a summary of changes and a switch for
 * updating the results are enough, otherwise a box explains why a new routine is offered and lets
 * the user name one. The answer lives in the parent as choice, and each change sends back a whole
 * new choice through onChange.
 */
import { StyleSheet } from 'react-native'
import { useFreshRoutines } from '#/features/routines/useFreshRoutines'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import type { TextKey } from '#/localization/translate'
import { Button, Spacing, Text } from '#/ui'
import { ThemedContainer } from '#/ui/components/cards/ThemedContainer'
import { Row } from '#/ui/components/rows/Row'
import { hasNewerLog } from '#/workout/routines/correctRoutine'
import { keepsExercises, routineHelpers } from '#/workout/routines/routineHelpers'
import { useRoutineStore } from '#/workout/routines/routineStore'
import { useWorkoutStore } from '#/workout/state/stores'
import { askForRoutineName } from './questions'
import { RoutineDiffSummary } from './RoutineDiffSummary'
import { forNewRoutine, type RoutineChoice } from './submitWorkout'

/** Why a new routine is offered: a heading and its paragraphs. */
const offers = {
  noRoutine: [
    'submit_workout.create_new_routine',
    'submit_workout.create_new_routine_for_workout_description',
  ],
  modified: [
    'submit_workout.routine_has_been_modified',
    'submit_workout.routine_modified_description_1',
    'submit_workout.routine_modified_description_2',
  ],
  notOwn: [
    'submit_workout.clone_this_routine',
    'submit_workout.clone_featured_routine_message',
    'submit_workout.routine_modified_description_2',
  ],
} as const satisfies Record<string, TextKey[]>

interface Props {
  choice: RoutineChoice
  onChange: (choice: RoutineChoice) => void
}

/** Asks what becomes of the workout's routine, or whether it should get one. */
export function RoutineBox({ choice, onChange }: Props) {
  const { t } = useLocalize()
  const workout = useWorkoutStore((state) => state.workout)
  const { routineId, workoutPlanId } = workout
  // Undefined if the workout has no routine, but also if its id is not among the routines in the
  // store. The choice of offer below tells these two apart.
  const routine = useRoutineStore(({ routines }) => routines.find(({ id }) => id === routineId))
  const diff = routineHelpers.findChanges(workout, routine)
  const name = choice.newRoutineName
  // Called without a name it clears the choice, which is how the cancel button takes back a new
  // routine. The spread keeps updatesResults as it was.
  const setName = (newRoutineName?: string) => onChange({ ...choice, newRoutineName })
  useFreshRoutines()

  // A workout of a plan without a routine gets no box. This return has to stay below the hooks,
  // which must run in the same order on each render.
  if (workoutPlanId && !routineId) return null
  const isKept = keepsExercises(diff)
  // An older workout changes no aims.
  const resultsSwitch = !hasNewerLog(workout) && (
    <Row.Group footerTitle={isKept ? t('submit_workout.update_results_description') : undefined}>
      <Row.Switch
        testID="submit_workout.update_results"
        title={t('submit_workout.update_results')}
        value={choice.updatesResults}
        onChange={(updatesResults) => onChange({ ...choice, updatesResults })}
      />
    </Row.Group>
  )
  // With the same exercises no new routine is offered, and the switch alone decides about the
  // results. It is false instead of a row when a newer log exists, and React then renders nothing
  // in its place.
  if (diff && isKept) {
    return (
      <>
        <RoutineDiffSummary {...diff} style={styles.diff} />
        {resultsSwitch}
      </>
    )
  }

  // A routine found in the store means it was modified, an id without one means it is not the
  // user's own, and no id means there was none. The first text is the heading, the rest are
  // paragraphs.
  const [heading, ...reasons] = offers[routine ? 'modified' : routineId ? 'notOwn' : 'noRoutine']
  // Counts what the new routine would hold, which need not be the number of exercises in the
  // workout.
  const count = forNewRoutine(workout).exercises.length
  const text = name
    ? `${labelled(t('routine.routine_name'), name)}\n${labelled(t('submit_workout.number_of_exercises'), count)}`
    : reasons.map((key) => t(key)).join('\n\n')
  // A chosen name switches the box over: heading and text then describe the new routine, and the
  // button cancels instead of asking for a name. The switch for results needs a routine to update,
  // so it shows only when one was found and no new one is to be created.
  return (
    <>
      <ThemedContainer rootStyle={styles.place} style={styles.box}>
        <Text role="heading" aria-level={2} variant="headline">
          {t(name ? 'submit_workout.new_routine_will_be_created' : heading)}
        </Text>
        {diff && <RoutineDiffSummary {...diff} />}
        <Text variant="subhead" color="inactive">
          {text}
        </Text>
        <Button
          size="medium"
          variant="outline"
          color={name ? 'warning' : 'primary'}
          title={t(name ? 'common.button.cancel' : 'submit_workout.create_new_routine')}
          style={styles.button}
          onPress={() => (name ? setName() : askForRoutineName(setName))}
        />
      </ThemedContainer>
      {routine && !name && resultsSwitch}
    </>
  )
}

const styles = StyleSheet.create({
  diff: { marginTop: Spacing.Base, marginHorizontal: 2 * Spacing.Horizontal },
  place: { marginTop: Spacing.Base },
  box: {
    gap: Spacing.Base,
    paddingHorizontal: Spacing.Horizontal,
    paddingVertical: Spacing.Horizontal,
  },
  button: { alignSelf: 'flex-start', marginTop: Spacing.Base },
})
