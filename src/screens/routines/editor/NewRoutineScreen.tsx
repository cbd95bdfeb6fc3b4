/*
 * Creates a routine in a store of its own, which can start from a given routine, a given folder or
 * the draft left there earlier. The form edits that store, and saving creates the routine and then
 * resets the store.
 */
import { useLayoutEffect } from 'react'
import type { RoutineDto } from '#/api'
import { i18n } from '#/localization/i18n'
import type { ScreenProps } from '#/navigation/params/all'
import { guardUnsaved } from '#/ui/components/screens/useUnsavedQuestion'
import { isRoutineBegun, loadIntoEditor } from '#/workout/routines/routineEditing'
import { useNewRoutineStore } from '#/workout/state/stores'
import { RoutineUtils } from '#/workout/write/routineUtils'
import { RoutineForm } from './RoutineForm'

// Registered once when the module loads, outside the component, so the guard doesn't depend on
// this screen being mounted.
guardUnsaved(() =>
  isRoutineBegun() ? { title: i18n.t('routine.new_routine'), isDraft: true } : undefined,
)

/** A routine that is neither saved nor discarded is there again the next time, until the app ends. */
export default function NewRoutineScreen({ route }: ScreenProps<'NewRoutine'>) {
  const { routine, groupId } = route.params ?? {}

  // The folder is set after the load, so a given groupId wins over the folder of the given
  // routine. With neither, the draft is left as it is.
  useLayoutEffect(() => {
    if (routine) loadIntoEditor(useNewRoutineStore, routine)
    if (groupId) {
      useNewRoutineStore.dispatch({ type: '@workout/CHANGE_ROUTINE_FOLDER', folderId: groupId })
    }
  }, [routine, groupId])

  return <RoutineForm editor={useNewRoutineStore} onSave={create} />
}

/**
 * The reset comes second: if creating throws, the draft survives and RoutineForm stays open with
 * it.
 */
function create(routine: RoutineDto) {
  RoutineUtils.create(routine)
  useNewRoutineStore.dispatch({ type: '@workout/RESET' })
}
