import { useEffect } from 'react'
import type { ScreenProps } from '#/navigation/params/all'
import {
  useNewWorkoutProgramStore,
  type WorkoutProgramEditorState,
} from '#/state/plans/draft/draftStores'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { randomId } from '#/utils/ids'
import { mapWorkoutProgramToCreateCommand } from '#/workout/wire/planMapping'
import { WorkoutProgramStoreContext } from './editorStore'
import { WorkoutPlanForm } from './WorkoutPlanForm'

function create(editor: WorkoutProgramEditorState) {
  const { image, key = randomId() } = editor.workoutPlan
  editor.setKey(key)
  const command = mapWorkoutProgramToCreateCommand(editor)
  return useWorkoutPlanApiStore.getState().createAsync(command, image, key)
}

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
