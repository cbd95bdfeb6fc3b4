import { errorReporter } from '#/services/logging/errorReporter'
import {
  useEditWorkoutProgramStore,
  type WorkoutProgramEditorState,
} from '#/state/plans/draft/draftStores'
import { fetchPlanSessions } from '#/state/plans/fetchPlans'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { mapWorkoutProgramToEditCommand } from '#/workout/wire/planMapping'
import { WorkoutProgramStoreContext } from './editorStore'
import { WorkoutPlanForm } from './WorkoutPlanForm'

async function update(editor: WorkoutProgramEditorState) {
  const command = mapWorkoutProgramToEditCommand(editor)
  const plan = await useWorkoutPlanApiStore.getState().updateAsync(command)
  // Days that are done may have got other numbers.
  await fetchPlanSessions([plan]).catch(errorReporter.capture)
}

export default function EditWorkoutPlanScreen() {
  return (
    <WorkoutProgramStoreContext value={useEditWorkoutProgramStore}>
      <WorkoutPlanForm onSubmit={update} />
    </WorkoutProgramStoreContext>
  )
}
