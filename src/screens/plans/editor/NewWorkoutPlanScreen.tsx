/*
 * Hosts the plan form over the draft of a new plan and creates the plan on the server when the
 * form submits. The form finds the draft through the store context, and hands its state back to
 * `create`.
 */
import { useEffect, useState } from 'react'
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

export default function NewWorkoutPlanScreen({ route }: ScreenProps<'NewWorkoutPlan'>) {
  const folderId = route.params?.folderId
  // One for each visit: the draft waits on the device, and may become another plan later.
  const [key] = useState(randomId)
  // Without a folder in the route the draft keeps the folder it has.
  useEffect(() => {
    if (folderId) useNewWorkoutProgramStore.getState().changeFolder(folderId)
  }, [folderId])

  // A second attempt after a failure sends the same `key`, as the screen is still mounted. The
  // image goes beside the command as an argument of its own.
  function create(editor: WorkoutProgramEditorState) {
    const command = mapWorkoutProgramToCreateCommand(editor)
    const { createAsync } = useWorkoutPlanApiStore.getState()
    return createAsync(command, editor.workoutPlan.image, key)
  }

  return (
    <WorkoutProgramStoreContext value={useNewWorkoutProgramStore}>
      <WorkoutPlanForm onSubmit={create} />
    </WorkoutProgramStoreContext>
  )
}
