import { useEffect, useLayoutEffect } from 'react'
import type { RoutineDto } from '#/api'
import type { ScreenProps } from '#/navigation/params/all'
import { back } from '#/platform/back'
import { loadIntoEditor } from '#/workout/routines/routineEditing'
import { isUnchanged, markLoaded } from '#/workout/state/loadedCopies'
import { useNewRoutineStore } from '#/workout/state/stores'
import { RoutineUtils } from '#/workout/write/routineUtils'
import { RoutineForm } from './RoutineForm'

/** A routine that is neither saved nor discarded is there again the next time, until the app ends. */
export default function NewRoutineScreen({ route }: ScreenProps<'NewRoutine'>) {
  const { routine, groupId } = route.params ?? {}

  useLayoutEffect(() => {
    if (routine) loadIntoEditor(useNewRoutineStore, routine)
    if (groupId) {
      useNewRoutineStore.dispatch({ type: '@workout/CHANGE_ROUTINE_FOLDER', folderId: groupId })
    }
    markLoaded(useNewRoutineStore)
  }, [routine, groupId])

  useEffect(() => back.holdPage(() => !isUnchanged(useNewRoutineStore)), [])

  return <RoutineForm editor={useNewRoutineStore} onSave={create} />
}

function create(routine: RoutineDto) {
  RoutineUtils.create(routine)
  useNewRoutineStore.dispatch({ type: '@workout/RESET' })
}
