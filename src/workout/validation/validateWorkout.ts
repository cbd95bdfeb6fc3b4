import { produce } from 'immer'
import { i18n } from '#/localization/i18n'
import { dialogs } from '#/platform/dialogs'
import { HapticFeedback } from '#/services/haptics'
import { removeEmptyRows } from '../rows/removeRows'
import { renumber } from '../rows/supersets'
import type { CurrentWorkout } from '../state/types'
import type { WorkoutAction } from '../state/workoutReducer'
import { surroundings } from '../surroundings'
import { getIndexInvalidSet, isSetHalfComplete, isSetReadyToComplete } from './readiness'

/** Asks what is to become of incomplete sets. `onValid` runs once nothing stands in its way. */
export function validateWorkout(
  workout: CurrentWorkout,
  dispatch: (action: WorkoutAction) => void,
  onValid: () => void,
) {
  const sets = workout.exercises.flatMap((row) => row.sets.map((set) => ({ row, set })))
  const invalid = sets.filter(({ row, set }) => !isSetReadyToComplete(set, row))

  function showErrors() {
    const [first] = invalid
    if (!first) return
    dispatch({ type: '@workout/SHOW_ERRORS', payload: true })
    HapticFeedback.TriggerIos('notificationWarning')
    const { row, set } = first
    surroundings.focusInput(row.sequence - 1, set.sequence - 1, getIndexInvalidSet(set, row))
  }

  function discard() {
    dispatch({ type: '@workout/SET_WORKOUT', workout: withoutIncompleteSets(workout) })
    onValid()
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

/** Half a set is still something that was done, so it stays. */
function withoutIncompleteSets(workout: CurrentWorkout): CurrentWorkout {
  return produce(workout, ({ exercises }) => {
    for (const row of exercises) {
      row.sets = row.sets.filter(
        (set) => isSetReadyToComplete(set, row) || isSetHalfComplete(set, row),
      )
      renumber(row.sets)
    }
    removeEmptyRows(exercises)
  })
}
