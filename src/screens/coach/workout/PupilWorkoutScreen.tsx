import { usePreventRemove } from '@react-navigation/native'
import { useEffect, useMemo, useRef, useState } from 'react'
import { keyboardCommands } from '#/features/keyboard/bus'
import type { WorkoutPanelConfig } from '#/features/keyboard/WorkoutConfigContext'
import { EditWorkoutFields } from '#/features/workoutPanel/EditWorkoutFields'
import { WorkoutPanelContainer } from '#/features/workoutPanel/WorkoutPanelContainer'
import { WorkoutPanelFooter } from '#/features/workoutPanel/WorkoutPanelFooter'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { back } from '#/platform/back'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { pupilRelationSelector, usePupilStore } from '#/state/coach/pupilStore'
import { PupilUtils } from '#/state/coach/pupilUtils'
import { Header } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'
import { useEditWorkoutStore } from '#/workout/state/stores'
import { isAnySetReadyToComplete } from '#/workout/validation/readiness'
import { validateWorkout } from '#/workout/validation/validateWorkout'
import { WorkoutStoreContext } from '#/workout/WorkoutStoreContext'
import { pupilWorkoutSaver, savePupilWorkoutChanges } from './pupilWorkoutSaver'

const configOf = (isEditMode: boolean): WorkoutPanelConfig => ({
  goalVisible: !isEditMode,
  prevSetTimerVisible: true,
  checkProgressEnabled: false,
  autoWorkoutNavigation: true,
  autofillSetsEnabled: true,
  autoTimerEnabled: true,
})

/** Edits what `startPupilWorkout` or `editPupilWorkout` of `WorkoutActions` has loaded. */
export default function PupilWorkoutScreen({ route, navigation }: ScreenProps<'NewPupilWorkout'>) {
  const { pupilId, isEditMode } = route.params
  const { t } = useLocalize()
  const { leave } = useLeave()
  const relation = usePupilStore(pupilRelationSelector(pupilId))
  const hasSets = useEditWorkoutStore(({ workout }) => isAnySetReadyToComplete(workout.exercises))
  const config = useMemo(() => configOf(isEditMode), [isEditMode])
  const [saveNew] = useState(pupilWorkoutSaver)
  const phase = useRef<'editing' | 'saving' | 'saved'>('editing')

  usePreventRemove(hasSets, ({ data }) => {
    const goOn = () => navigation.dispatch(data.action)
    if (phase.current === 'saved') goOn()
    if (phase.current !== 'editing') return
    confirmDestructive({
      title: t('coach.pupil_workout.discard_changes_description'),
      button: t('common.button.discard_changes'),
      onConfirm: goOn,
    })
  })

  // These sets are stored nowhere until they are saved.
  useEffect(() => (hasSets ? back.holdPage() : undefined), [hasSets])

  async function write() {
    if (phase.current !== 'editing') return
    phase.current = 'saving'
    keyboardCommands.dismiss()
    // Read anew: the check may have discarded sets.
    const edited = useEditWorkoutStore.getState()
    try {
      await withSpinner(
        isEditMode ? savePupilWorkoutChanges(pupilId, edited) : saveNew(pupilId, edited),
      )
      phase.current = 'saved'
      leave()
    } catch (failure) {
      phase.current = 'editing'
      reportFailure(failure)
    }
  }

  const save = () => validateWorkout(useEditWorkoutStore, () => void write())

  useHeader({
    title: relation ? PupilUtils.getPupilName(relation) : '',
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
