import { attempt } from '#/services/logging/attempt'
import {
  useEditWorkoutProgramStore,
  type WorkoutProgramEditorState,
} from '#/state/plans/draft/draftStores'
import { fetchPupilSessions } from '#/state/plans/fetchPlans'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { mapWorkoutProgramToEditCommand } from '#/workout/wire/planMapping'
import { WorkoutProgramStoreContext } from './editorStore'
import { useNewestCopy } from './useNewestCopy'
import { WorkoutPlanForm } from './WorkoutPlanForm'

async function update(editor: WorkoutProgramEditorState) {
  const command = mapWorkoutProgramToEditCommand(editor)
  const plan = await useWorkoutPlanApiStore.getState().updateAsync(command)
  // Days that are done may have got other numbers.
  void attempt(() => usePlanSessionStore.getState().fetchSessionsAsync())
  void attempt(() => fetchPupilSessions([plan]))
}

export default function EditWorkoutPlanScreen() {
  useNewestCopy()
  return (
    <WorkoutProgramStoreContext value={useEditWorkoutProgramStore}>
      <WorkoutPlanForm onSubmit={update} />
    </WorkoutProgramStoreContext>
  )
}
