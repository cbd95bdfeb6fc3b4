import { attempt } from '#/services/logging/attempt'
import { useEditWorkoutProgramStore } from '#/state/plans/draft/draftStores'
import { fetchPupilSessions } from '#/state/plans/fetchPlans'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { mapWorkoutProgramToEditCommand } from '#/workout/wire/planMapping'
import { WorkoutProgramStoreContext } from './editorStore'
import { useNewestPlan } from './useNewestPlan'
import { WorkoutPlanForm } from './WorkoutPlanForm'

async function update() {
  const command = mapWorkoutProgramToEditCommand(useEditWorkoutProgramStore.getState())
  const plan = await useWorkoutPlanApiStore.getState().updateAsync(command)
  // Days that are done may have got other numbers, and a finished run may go on. Until that is known,
  // the next day that is offered would be a wrong one.
  await Promise.all([
    attempt(() => usePlanSessionStore.getState().fetchSessionsAsync()),
    attempt(() => fetchPupilSessions([plan])),
  ])
}

export default function EditWorkoutPlanScreen() {
  const checkCopy = useNewestPlan()
  return (
    <WorkoutProgramStoreContext value={useEditWorkoutProgramStore}>
      <WorkoutPlanForm onSubmit={() => checkCopy().then(update)} />
    </WorkoutProgramStoreContext>
  )
}
