import {
  useEditWorkoutProgramStore,
  type WorkoutProgramEditorState,
} from '#/state/plans/draft/draftStores'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { mapWorkoutProgramToEditCommand } from '#/workout/wire/planMapping'
import { WorkoutProgramStoreContext } from './editorStore'
import { WorkoutPlanForm } from './WorkoutPlanForm'

const update = (editor: WorkoutProgramEditorState) =>
  useWorkoutPlanApiStore.getState().updateAsync(mapWorkoutProgramToEditCommand(editor))

export default function EditWorkoutPlanScreen() {
  return (
    <WorkoutProgramStoreContext value={useEditWorkoutProgramStore}>
      <WorkoutPlanForm onSubmit={update} />
    </WorkoutProgramStoreContext>
  )
}
