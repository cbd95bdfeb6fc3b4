import { i18n } from '#/localization/i18n'
import { dialogs } from '#/platform/dialogs'
import { HapticFeedback } from '#/services/haptics'
import type { CurrentWorkout } from '../state/types'
import type { WorkoutAction } from '../state/workoutReducer'
import { surroundings } from '../surroundings'
import { getIndexInvalidSet, isSetReadyToComplete } from './readiness'

interface ValidatedStore {
  getState(): { workout: CurrentWorkout }
  dispatch(action: WorkoutAction): void
}

/**
 * Asks what is to become of incomplete sets. `onValid` runs once nothing stands in its way. They stay
 * in the workout, and are left out of the log.
 */
export function validateWorkout({ getState, dispatch }: ValidatedStore, onValid: () => void) {
  takeShownWeights()
  const { sets, invalid } = checkSets(getState().workout)

  /** Repetitions that were typed count, if need be without a weight. If the last time had one, that is asked. */
  function takeShownWeights(wasAsked = false) {
    for (const { row, set } of checkSets(getState().workout).invalid) {
      const at = { exerciseIndex: row.sequence - 1, setIndex: set.sequence - 1 }
      const isConfirmed = wasAsked || !Number(set.prevResult?.weight)
      if (set.reps !== null) dispatch({ type: '@workout/APPROVE_WEIGHT', ...at, isConfirmed })
    }
  }

  // Another window may have changed the workout since the question was asked.
  function showErrors() {
    const [first] = checkSets(getState().workout).invalid
    if (!first) return
    dispatch({ type: '@workout/SHOW_ERRORS', payload: true })
    HapticFeedback.TriggerIos('notificationWarning')
    const { row, set } = first
    surroundings.focusInput(row.sequence - 1, set.sequence - 1, getIndexInvalidSet(set, row))
  }

  function discard() {
    takeShownWeights(true)
    const { sets, invalid } = checkSets(getState().workout)
    if (invalid.length < sets.length) onValid()
  }

  if (sets.length > 0 && invalid.length === 0) return onValid()
  HapticFeedback.TriggerIos('notificationError')
  if (invalid.length === sets.length) {
    return dialogs.alert(
      i18n.t('submit_workout.all_workout_incorrect'),
      i18n.t('submit_workout.all_workout_incorrect_description'),
      [{ text: i18n.t('common.button.ok'), onPress: showErrors }],
    )
  }
  dialogs.alert(
    i18n.t('submit_workout.have_note_completed_all_series'),
    i18n.t('submit_workout.have_note_completed_all_series_description'),
    [
      {
        text: i18n.t('submit_workout.discard_invalid_sets'),
        style: 'destructive',
        onPress: discard,
      },
      { text: i18n.t('submit_workout.complete'), isPreferred: true, onPress: showErrors },
    ],
  )
}

function checkSets({ exercises }: CurrentWorkout) {
  const sets = exercises.flatMap((row) => row.sets.map((set) => ({ row, set })))
  return { sets, invalid: sets.filter(({ row, set }) => !isSetReadyToComplete(set, row)) }
}
