import type { RoutineDto } from '#/api'
import { keyboardCommands } from '#/features/keyboard/bus'
import type { WorkoutPanelConfig } from '#/features/keyboard/WorkoutConfigContext'
import { WorkoutPanelContainer } from '#/features/workoutPanel/WorkoutPanelContainer'
import { useLocalize } from '#/localization/LocalizationContext'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Alert, Header } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'
import { routineInEditor } from '#/workout/routines/routineEditing'
import type { WorkoutStore } from '#/workout/state/stores'
import { WorkoutStoreContext } from '#/workout/WorkoutStoreContext'
import { RoutineFormFooter } from './RoutineFormFooter'
import { RoutineFormHeader } from './RoutineFormHeader'

const config: WorkoutPanelConfig = {
  goalVisible: false,
  prevSetTimerVisible: true,
  checkProgressEnabled: false,
  autoWorkoutNavigation: true,
  autofillSetsEnabled: false,
}

interface Props {
  editor: WorkoutStore
  /** If it throws, the screen stays open. */
  onSave(routine: RoutineDto): void
}

/** A whole screen: a routine is edited on the panel on which workouts are logged. */
export function RoutineForm({ editor, onSave }: Props) {
  const { t } = useLocalize()
  const { isShown, leave } = useLeave()

  function save() {
    if (!isShown()) return
    const { exercises, name } = editor.getState().workout
    if (exercises.length === 0) return Alert.alert(t('exercise.exercise_is_missing'))
    // A name that was never touched is null, and the routine is then named after the time of day.
    if (name === '') return Alert.alert(t('new_routine.name_is_missing'))
    keyboardCommands.dismiss()
    try {
      onSave(routineInEditor(editor))
      leave()
    } catch (failure) {
      reportFailure(failure)
    }
  }

  useHeader({
    headerLeft: () => <Header.Close onPress={leave} />,
    headerRight: () => <Header.Save onPress={save} />,
  })

  return (
    <WorkoutStoreContext value={editor}>
      <WorkoutPanelContainer
        config={config}
        header={<RoutineFormHeader />}
        footer={<RoutineFormFooter />}
      />
    </WorkoutStoreContext>
  )
}
