import { useState } from 'react'
import type { WorkoutPanelConfig } from '#/features/keyboard/WorkoutConfigContext'
import { WorkoutEditor } from '#/features/workoutPanel/WorkoutEditor'
import { reportFailure } from '#/services/feedback/reportFailure'
import { useLeave } from '#/ui/components/screens/useLeave'
import type { WorkoutState } from '#/workout/state/types'
import { useWorkoutLocalSettings } from '#/workout/trainingSettings'
import { WorkoutUtils } from '#/workout/write/workoutUtils'

/** Nothing of a workout under way happens here: no countdown, no records, no moving on. */
const editorConfig = (): WorkoutPanelConfig => ({
  goalVisible: false,
  prevSetTimerVisible: true,
  checkProgressEnabled: false,
  autoWorkoutNavigation: false,
  autoTimerEnabled: false,
  autofillSetsEnabled: useWorkoutLocalSettings.getState().settings.autofillSetsEnabled,
})

/** Corrects the logged workout that `WorkoutActions.editWorkout` has loaded. */
export default function EditWorkoutScreen() {
  const { leave } = useLeave()
  const [config] = useState(editorConfig)

  function write(edited: WorkoutState) {
    try {
      WorkoutUtils.update(edited)
      leave()
    } catch (failure) {
      reportFailure(failure)
    }
  }

  return <WorkoutEditor config={config} onSave={write} />
}
