import { useEffect } from 'react'
import type { ScreenProps } from '#/navigation/params/all'
import {
  useNewWorkoutProgramStore,
  type WorkoutProgramEditorState,
} from '#/state/plans/draft/draftStores'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { mapWorkoutProgramToCreateCommand } from '#/workout/wire/planMapping'
import { WorkoutProgramStoreContext } from './editorStore'
import { WorkoutPlanForm } from './WorkoutPlanForm'

const create = (editor: WorkoutProgramEditorState) =>
  useWorkoutPlanApiStore
    .getState()
    .createAsync(mapWorkoutProgramToCreateCommand(editor), editor.workoutPlan.image)

export default function NewWorkoutPlanScreen({ route }: ScreenProps<'NewWorkoutPlan'>) {
  const folderId = route.params?.folderId
  useEffect(() => {
    if (folderId) useNewWorkoutProgramStore.getState().changeFolder(folderId)
  }, [folderId])

  return (
    <WorkoutProgramStoreContext value={useNewWorkoutProgramStore}>
      <WorkoutPlanForm onSubmit={create} />
    </WorkoutProgramStoreContext>
  )
}
