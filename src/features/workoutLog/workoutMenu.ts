/*
 * Builds the menu for one logged workout and carries out what its entries ask for. The ids stored
 * on the workout decide which entries appear, and each piece of work is wrapped so that a failure
 * is reported. Titles are translated while the list is built, so it has to be built again after a
 * change of language.
 */
import type { WorkoutDto } from '#/api'
import { i18n } from '#/localization/i18n'
import type { TextKey } from '#/localization/translate'
import { Navigation, navigationRef } from '#/navigation/navigationService'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Toast } from '#/services/feedback/toast'
import { logger } from '#/services/logging/logger'
import { WorkoutPlanSessionQueue } from '#/state/plans/sessionQueue'
import type { ContextMenuAction } from '#/ui/menus/chosenAction'
import type { SystemIcon } from '#/ui/menus/systemIcons'
import { WorkoutActions } from '#/workout/actions'
import { SyncUtils } from '#/workout/history/syncUtils'
import { useFeaturedRoutineStore } from '#/workout/routines/featuredRoutineStore'
import { useRoutineStore } from '#/workout/routines/routineStore'
import { WorkoutUtils } from '#/workout/write/workoutUtils'

/** What can be done with a workout of the user's own history. */
export function workoutMenu(
  workout: WorkoutDto,
  sendToChat: ContextMenuAction,
): ContextMenuAction[] {
  const { id: workoutId, routineId, workoutPlanId } = workout
  // The order here is the order of the menu, and a condition that fails leaves a falsy value for
  // the filter below. A workout with a routine can start it and go to it; one with neither routine
  // nor plan can be saved as a routine; one with only a plan gets none of these. In the entry made
  // of two spreads, the fields of the sync item replace those of the chat entry.
  const entries = [
    routineId
      ? entry('routine.start_routine', 'arrow.clockwise', () =>
          WorkoutActions.startNewRoutineWorkout(routineId, workout),
        )
      : entry('new_workout_sheet.repeat_workout', 'arrow.clockwise', () =>
          WorkoutActions.startNewWorkout(workout),
        ),
    entry('workout.edit_workout', 'pencil', () => WorkoutActions.editWorkout(workout)),
    !routineId &&
      !workoutPlanId &&
      entry('routine.save_as_routine', 'plus', () => WorkoutActions.saveWorkoutAsRoutine(workout)),
    routineId && entry('routine.go_to_routine', 'chevron.right', () => goToRoutine(routineId)),
    entry('workout_details.show_summary', 'list.bullet', () =>
      Navigation.navigate('WorkoutSummary', { workoutId, workout }),
    ),
    entry('common.button.share', 'square.and.arrow.up', () =>
      Navigation.navigate('ShareSummary', { workoutId, workout }),
    ),
    { ...sendToChat, ...SyncUtils.createSyncMenuItem(workout) },
    { ...entry('workout.delete_workout', 'trash', () => askToRemove(workout)), destructive: true },
  ]
  return entries.filter((entry): entry is ContextMenuAction => Boolean(entry))
}

/**
 * Awaiting the work catches a rejected promise as well as a direct throw, so the menu can call
 * onPress without handling errors. Work that returns no promise passes through unchanged.
 */
function entry(title: TextKey, systemIcon: SystemIcon, work: () => unknown): ContextMenuAction {
  async function onPress() {
    try {
      await work()
    } catch (failure) {
      reportFailure(failure)
    }
  }
  return { title: i18n.t(title), systemIcon, onPress }
}

/**
 * Looks among the user's routines first and then among the featured ones. A featured routine is
 * opened by the id of its entry, which is not the routineId it was found by. If neither list has
 * it, the user sees a message and the id is logged.
 */
function goToRoutine(routineId: string) {
  if (useRoutineStore.getState().routines.some(({ id }) => id === routineId)) {
    return Navigation.navigate('RoutineDetails', { routineId })
  }
  const { routines } = useFeaturedRoutineStore.getState()
  const featured = routines.find(({ routine }) => routine.id === routineId)
  if (featured) return Navigation.navigate('FeaturedRoutine', { id: featured.id })
  logger.warn(`Routine navigation failed, routine not found, id: ${routineId}`)
  Toast.error({ text: i18n.t('routine.not_found') })
}

/**
 * Only opens the question; the removal runs as its confirm callback.
 */
function askToRemove(workout: WorkoutDto) {
  function remove() {
    // Or the details would say "not found" while they slide away.
    if (navigationRef.getCurrentRoute()?.name === 'WorkoutDetails') Navigation.goBack()
    // The object stays in hand after the removal, so the queue can still be told which workout is
    // gone. It is told for workouts without a plan too.
    WorkoutUtils.remove(workout)
    WorkoutPlanSessionQueue.reopenDay(workout)
  }
  confirmDestructive({
    title: i18n.t('alerts.delete_training_description', { name: workout.name }),
    button: i18n.t('common.button.delete'),
    onConfirm: remove,
  })
}
