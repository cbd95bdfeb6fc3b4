import { useState } from 'react'
import { keyboardCommands } from '#/features/keyboard/bus'
import type { WorkoutPanelConfig } from '#/features/keyboard/WorkoutConfigContext'
import { EditWorkoutFields } from '#/features/workoutPanel/EditWorkoutFields'
import { WorkoutPanelContainer } from '#/features/workoutPanel/WorkoutPanelContainer'
import { WorkoutPanelFooter } from '#/features/workoutPanel/WorkoutPanelFooter'
import { useLocalize } from '#/localization/LocalizationContext'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Header } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'
import { useEditWorkoutStore } from '#/workout/state/stores'
import { useWorkoutLocalSettings } from '#/workout/trainingSettings'
import { validateWorkout } from '#/workout/validation/validateWorkout'
import { WorkoutStoreContext } from '#/workout/WorkoutStoreContext'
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
  const { t } = useLocalize()
  const { leave } = useLeave()
  const [config] = useState(editorConfig)

  function write() {
    keyboardCommands.dismiss()
    try {
      // Read anew: the check may have discarded sets.
      WorkoutUtils.update(useEditWorkoutStore.getState())
      leave()
    } catch (failure) {
      reportFailure(failure)
    }
  }

  const save = () => validateWorkout(useEditWorkoutStore, write)

  useHeader({
    headerBackTitle: t('common.button.back'),
    headerLeft: () => <Header.Close />,
    headerRight: () => <Header.Button title={t('common.button.save')} isPreferred onPress={save} />,
  })

  return (
    <WorkoutStoreContext value={useEditWorkoutStore}>
      <WorkoutPanelContainer
        config={config}
        ListHeaderComponent={EditWorkoutFields}
        ListFooterComponent={WorkoutPanelFooter}
      />
    </WorkoutStoreContext>
  )
}
