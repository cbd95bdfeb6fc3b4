import { useLayoutEffect } from 'react'
import type { ScreenProps } from '#/navigation/params/all'
import { loadIntoEditor } from '#/workout/routines/routineEditing'
import { useEditRoutineStore } from '#/workout/state/stores'
import { RoutineUtils } from '#/workout/write/routineUtils'
import { RoutineForm } from './RoutineForm'
import { useNewestCopy } from './useNewestCopy'

export default function EditRoutineScreen({ route }: ScreenProps<'EditRoutine'>) {
  const { routine } = route.params
  useLayoutEffect(() => loadIntoEditor(useEditRoutineStore, routine), [routine])
  useNewestCopy(routine)
  return (
    <RoutineForm
      editor={useEditRoutineStore}
      onSave={(edited) => RoutineUtils.update({ ...routine, ...edited })}
    />
  )
}
