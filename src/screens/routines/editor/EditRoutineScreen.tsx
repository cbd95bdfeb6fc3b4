/*
 * Edits an existing routine in the shared edit store, using the same form as a new one. The
 * routine from the route is loaded into the store, a newer saved copy may replace it there, and
 * saving writes the edits over the copy that was loaded.
 */
import { useLayoutEffect } from 'react'
import type { RoutineDto } from '#/api'
import { useNewestCopy } from '#/features/editing/useNewestCopy'
import type { ScreenProps } from '#/navigation/params/all'
import { useUnsavedQuestion } from '#/ui/components/screens/useUnsavedQuestion'
import { loadedRoutine, loadIntoEditor } from '#/workout/routines/routineEditing'
import { useRoutineStore } from '#/workout/routines/routineStore'
import { followCopy, isUnchanged, markLoaded } from '#/workout/state/loadedCopies'
import { useEditRoutineStore } from '#/workout/state/stores'
import { RoutineUtils } from '#/workout/write/routineUtils'
import { useRoutine } from '../useRoutine'
import { RoutineForm } from './RoutineForm'

export default function EditRoutineScreen({ route }: ScreenProps<'EditRoutine'>) {
  const { routine } = route.params
  // A layout effect runs before the screen is painted, so the form doesn't first appear with what
  // the store held before.
  useLayoutEffect(() => loadIntoEditor(useEditRoutineStore, routine), [routine])
  useNewestCopy(useRoutine(routine.id), {
    refresh: useRoutineStore.getState().fetchAll,
    follow: (newest, isInFront) =>
      followCopy(useEditRoutineStore, newest, isInFront, () =>
        loadIntoEditor(useEditRoutineStore, newest),
      ),
  })

  useUnsavedQuestion(true, {
    title: routine.name,
    // The id is compared first because the store is shared: changes to another routine are not
    // this screen's to lose.
    wouldLose: () =>
      useEditRoutineStore.getState().workout.id === routine.id && !isUnchanged(useEditRoutineStore),
  })

  // The edited fields win over those of the loaded copy, which also goes along as the base of the
  // update. Marking comes last: if the update throws, the edits still count as unsaved and the
  // form stays open.
  function save(edited: RoutineDto) {
    const base = loadedRoutine(useEditRoutineStore)
    RoutineUtils.update({ ...base, ...edited }, base)
    markLoaded(useEditRoutineStore)
  }

  return <RoutineForm editor={useEditRoutineStore} onSave={save} />
}
