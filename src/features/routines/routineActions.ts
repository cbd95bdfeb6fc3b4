/*
 * Gathers the commands for a routine, callable from outside a component: they read the stores
 * through `getState` and change screens through `Navigation`. Editing, and creating from a given
 * routine, first wait for `canBeEdited` to load the exercises. Deleting asks the user first, as
 * does replacing a new routine that is already begun.
 */
import type { FolderDto, RoutineDto } from '#/api'
import { sessionSignal } from '#/auth/session'
import { openShareSheet } from '#/features/share/openShareSheet'
import { i18n } from '#/localization/i18n'
import { Navigation, navigationRef } from '#/navigation/navigationService'
import type { RoutineParams } from '#/navigation/params/routines'
import { analytics } from '#/platform/analytics'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { reportFailure } from '#/services/feedback/reportFailure'
import { WorkoutActions } from '#/workout/actions'
import { loadAllExercises } from '#/workout/creation/knownRows'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { isRoutineBegun } from '#/workout/routines/routineEditing'
import { useRoutineStore } from '#/workout/routines/routineStore'
import { routineShareText } from '#/workout/routines/routineTexts'
import { RoutineUtils } from '#/workout/write/routineUtils'

/** The menu has closed by then, and the routine's own screen has slid away. */
const REMOVAL_DELAY = 500

/** What the user can do with a routine. Each tells of its own failure, and none rejects. */
export const RoutineActions = {
  start: (routine: RoutineDto | string) =>
    WorkoutActions.startNewRoutineWorkout(routine).catch(reportFailure),

  /** A `routine` to start from keeps its id: give a copy a new one. */
  async createNewRoutine(params?: RoutineParams['NewRoutine']) {
    // An empty start has no exercises to load, so it skips the wait.
    if (params?.routine && !(await canBeEdited(params.routine))) return
    const open = () => Navigation.navigate('NewRoutine', params)
    // Only a start from another routine asks before it discards one already begun. Without a
    // `routine` the screen opens at once.
    if (!params?.routine || !isRoutineBegun()) return open()
    confirmDestructive({
      title: i18n.t('routine.new_routine'),
      button: i18n.t('common.button.discard_changes'),
      onConfirm: open,
    })
  },

  async edit(routine: RoutineDto) {
    if (await canBeEdited(routine)) Navigation.navigate('EditRoutine', { routine })
  },

  async share(routine: RoutineDto) {
    const message = routineShareText(routine, useExerciseStore.getState().exercises)
    const outcome = await openShareSheet({ message })
    // Any other outcome, such as a closed sheet, is not logged as a share.
    if (outcome !== 'shared') return
    analytics.logShare({
      content_type: 'share_routine_text',
      item_id: routine.id,
      method: 'unknown',
    })
  },

  chooseFolder({ id, routineGroupId }: RoutineDto) {
    Navigation.navigate('SelectRoutineGroup', {
      selectedFolderId: routineGroupId,
      onSelect(folder?: FolderDto) {
        // The callback may come without a folder, and then the routine stays where it is.
        if (folder)
          useRoutineStore.getState().moveRoutineToFolder(id, folder.id).catch(reportFailure)
      },
    })
  },

  askToDelete(routine: RoutineDto) {
    function remove() {
      // Taken at the confirmation, not when the timer fires. If the session ends within those 500
      // ms, its signal is aborted and the removal is skipped, so it can't run in the next session.
      const session = sessionSignal()
      // The details screen would be left showing a routine that is gone. From elsewhere the user
      // stays in place.
      if (navigationRef.getCurrentRoute()?.name === 'RoutineDetails') Navigation.goBack()
      setTimeout(() => session.aborted || RoutineUtils.remove(routine), REMOVAL_DELAY)
    }
    confirmDestructive({
      title: i18n.t('alerts.delete_routine_description'),
      button: i18n.t('common.button.delete'),
      onConfirm: remove,
    })
  },
}

/**
 * The failure is caught here, so callers can await the answer without a `catch` and need only look
 * at whether it is truthy.
 */
const canBeEdited = ({ exercises }: RoutineDto) => loadAllExercises(exercises).catch(reportFailure)
