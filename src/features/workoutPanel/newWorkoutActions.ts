/*
 * Fills an exercise's goals from an earlier workout. The screen it opens hands the chosen sets to
 * a callback, which loads them at once if the exercise has enough sets, and otherwise asks first.
 * Yes adds the missing sets before loading, no loads into the existing ones, and cancel dispatches
 * nothing.
 */
import type { WorkoutSetDto } from '#/api'
import { i18n } from '#/localization/i18n'
import { Navigation } from '#/navigation/navigationService'
import { dialogs } from '#/platform/dialogs'
import type { WorkoutStore } from '#/workout/state/stores'
import type { WorkoutExerciseState } from '#/workout/state/types'

interface Target {
  dispatch: WorkoutStore['dispatch']
  workoutExercise: WorkoutExerciseState
  pupilId?: string
}

export const NewWorkoutActions = {
  /** Lets the user pick an earlier workout, whose sets become the targets of the exercise. */
  loadGoal({ dispatch, workoutExercise: row, pupilId }: Target) {
    // `sequence` counts from 1, the reducer's index from 0.
    const exerciseIndex = row.sequence - 1

    function onLoadGoal(sets: WorkoutSetDto[]) {
      const load = (addNewSets?: true) =>
        dispatch({ type: '@workout/LOAD_GOAL', exerciseIndex, sets, addNewSets })
      if (sets.length <= row.sets.length) return load()

      function addAndLoad() {
        // With 3 sets in the row and 5 in the goal, two are added, so that the load after it finds
        // a set for each.
        for (let count = row.sets.length; count < sets.length; count++) {
          dispatch({ type: '@workout/ADD_SET', exerciseIndex })
        }
        load(true)
      }
      const now = i18n.t('workout_set.current_number_of_sets', { count: row.sets.length })
      const then = i18n.t('workout_set.number_of_sets_in_goal', { count: sets.length })
      dialogs.alert(i18n.t('alerts.do_you_want_load_new_sets'), `${now}\n${then}`, [
        { text: i18n.t('common.button.yes'), onPress: addAndLoad },
        { text: i18n.t('common.button.no'), onPress: () => load() },
        { text: i18n.t('common.button.cancel'), style: 'cancel' },
      ])
    }

    Navigation.navigate('LoadGoal', { pupilId, exerciseId: row.exerciseId, onLoadGoal })
  },
}
