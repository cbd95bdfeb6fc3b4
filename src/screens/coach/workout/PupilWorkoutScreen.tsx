import { usePreventRemove } from '@react-navigation/native'
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react'
import type { WorkoutPanelConfig } from '#/features/keyboard/WorkoutConfigContext'
import { WorkoutEditor } from '#/features/workoutPanel/WorkoutEditor'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { refreshPupilPages } from '#/state/coach/pupilRecords'
import { pupilRelationSelector, usePupilStore } from '#/state/coach/pupilStore'
import { PupilUtils } from '#/state/coach/pupilUtils'
import { pupilWorkoutSelector, usePupilWorkoutLog } from '#/state/coach/pupilWorkoutLog'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'
import type { WorkoutState } from '#/workout/state/types'
import { pupilWorkouts } from '#/workout/state/unfinishedWorkouts'
import { isAnySetReadyToComplete } from '#/workout/validation/readiness'
import { pupilWorkoutSaver, savePupilWorkoutChanges } from './pupilWorkoutSaver'

const configOf = (isEditMode: boolean): WorkoutPanelConfig => ({
  goalVisible: !isEditMode,
  prevSetTimerVisible: true,
  checkProgressEnabled: false,
  autoWorkoutNavigation: true,
  autofillSetsEnabled: true,
})

export default function PupilWorkoutScreen({ route, navigation }: ScreenProps<'NewPupilWorkout'>) {
  const { pupilId, isEditMode, editor: useWorkout } = route.params
  const { t } = useLocalize()
  const { leave } = useLeave()
  const relation = usePupilStore(pupilRelationSelector(pupilId))
  const hasSets = useWorkout(({ workout }) => isAnySetReadyToComplete(workout.exercises))
  const isOver = useWorkout(({ inProgress }) => !isEditMode && !inProgress)
  const workoutId = useWorkout(({ workout }) => workout.id) ?? ''
  const saved = usePupilWorkoutLog(pupilWorkoutSelector(pupilId, workoutId))
  const config = useMemo(() => configOf(isEditMode), [isEditMode])
  const [saveNew] = useState(pupilWorkoutSaver)
  const phase = useRef<'editing' | 'saving' | 'saved'>('editing')

  const questionTitle = t('coach.pupil_workout.discard_changes_description')

  // About a logged workout the editor itself asks.
  usePreventRemove(!isEditMode && hasSets, ({ data }) => {
    const goOn = () => navigation.dispatch(data.action)
    if (phase.current === 'saved') goOn()
    if (phase.current !== 'editing') return
    confirmDestructive({
      title: questionTitle,
      button: t('common.button.discard_changes'),
      onConfirm() {
        pupilWorkouts.drop(pupilId)
        goOn()
      },
    })
  })

  // A workout without sets is left without a question. If it were kept, the next start would ask.
  useEffect(() => {
    if (isEditMode || hasSets) return
    return navigation.addListener('beforeRemove', () => pupilWorkouts.drop(pupilId))
  }, [navigation, pupilId, isEditMode, hasSets])

  function close(way = leave) {
    phase.current = 'saved'
    way()
  }

  const closeUnlessSaving = useEffectEvent(() => phase.current === 'editing' && close())
  // Another window has saved the workout or given it up.
  useEffect(() => {
    if (isOver) closeUnlessSaving()
  }, [isOver])

  async function write(edited: WorkoutState, leaveSaved: () => void) {
    if (phase.current !== 'editing') return
    phase.current = 'saving'
    try {
      await withSpinner(
        isEditMode ? savePupilWorkoutChanges(pupilId, edited) : saveNew(pupilId, edited),
      )
      close(leaveSaved)
    } catch (failure) {
      phase.current = 'editing'
      reportFailure(failure)
    }
  }

  useHeader({ title: relation ? PupilUtils.getPupilName(relation) : '' })

  return (
    <WorkoutEditor
      editor={useWorkout}
      config={config}
      saved={saved}
      questionTitle={questionTitle}
      refresh={() => refreshPupilPages(pupilId)}
      onSave={write}
    />
  )
}
