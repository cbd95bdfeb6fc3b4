/*
 * Opens a logged workout in the editor and writes the result back through `WorkoutUtils.update`.
 * The route supplies the workout and what the editor starts from, while `saved` follows the entry
 * with the same id in the log store and is undefined if there is none.
 */
import { useState } from 'react'
import type { WorkoutPanelConfig } from '#/features/keyboard/WorkoutConfigContext'
import { WorkoutEditor } from '#/features/workoutPanel/WorkoutEditor'
import type { ScreenProps } from '#/navigation/params/all'
import { reportFailure } from '#/services/feedback/reportFailure'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import type { WorkoutState } from '#/workout/state/types'
import { useWorkoutLocalSettings } from '#/workout/trainingSettings'
import { WorkoutUtils } from '#/workout/write/workoutUtils'

/** Nothing of a workout under way happens here: no countdown, no records, no moving on. */
const editorConfig = (): WorkoutPanelConfig => ({
  goalVisible: false,
  prevSetTimerVisible: true,
  checkProgressEnabled: false,
  autoWorkoutNavigation: false,
  autofillSetsEnabled: useWorkoutLocalSettings.getState().settings.autofillSetsEnabled,
})

export default function EditWorkoutScreen({ route }: ScreenProps<'EditWorkout'>) {
  const { workout, editor } = route.params
  // Built once when the screen mounts, so a change of the autofill setting doesn't reach an editor
  // that is already open.
  const [config] = useState(editorConfig)
  const saved = useWorkoutLogStore(({ history }) => history.find(({ id }) => id === workout.id))
  const refresh = () => useWorkoutLogStore.getState().refresh(workout.id)

  // `leaveSaved` has to come after the update: if that throws, the failure is reported and the
  // editor isn't told that its changes were saved.
  function write(edited: WorkoutState, leaveSaved: () => void) {
    try {
      WorkoutUtils.update(edited)
      leaveSaved()
    } catch (failure) {
      reportFailure(failure)
    }
  }

  return (
    <WorkoutEditor
      {...{ editor, config, saved, refresh }}
      questionTitle={workout.name}
      onSave={write}
    />
  )
}
