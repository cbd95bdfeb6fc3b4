import { useState } from 'react'
import {
  useEditWorkoutProgramStore,
  type WorkoutProgramEditorState,
} from '#/state/plans/draft/draftStores'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { WorkoutPlanSessionQueue } from '#/state/plans/sessionQueue'
import { activeSessionSelector, usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { mapWorkoutProgramToEditCommand } from '#/workout/wire/planMapping'
import { WorkoutProgramStoreContext } from './editorStore'
import { WorkoutPlanForm } from './WorkoutPlanForm'

export default function EditWorkoutPlanScreen() {
  const [before] = useState(() => useEditWorkoutProgramStore.getState().workoutPlan.blocks)

  async function update(editor: WorkoutProgramEditorState) {
    const command = mapWorkoutProgramToEditCommand(editor)
    const plan = await useWorkoutPlanApiStore.getState().updateAsync(command)
    const session = activeSessionSelector(plan)(usePlanSessionStore.getState())
    if (session) WorkoutPlanSessionQueue.followEdit(session, before, editor.workoutPlan.blocks)
  }

  return (
    <WorkoutProgramStoreContext value={useEditWorkoutProgramStore}>
      <WorkoutPlanForm onSubmit={update} />
    </WorkoutProgramStoreContext>
  )
}
