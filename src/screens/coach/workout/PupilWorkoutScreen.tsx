/*
 * Lets a coach write down a new workout for a pupil or correct a saved one, using the editor store
 * that the route hands over. The edit mode decides which save function runs, what the panel shows,
 * whether an empty workout is dropped on leaving and what is shown after saving. The isSaving ref
 * ties these together: it blocks a second save and keeps the effect for a finished workout from
 * leaving in the middle of one.
 */
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react'
import type { WorkoutPanelConfig } from '#/features/keyboard/WorkoutConfigContext'
import { WorkoutEditor } from '#/features/workoutPanel/WorkoutEditor'
import { Navigation, navigationRef } from '#/navigation/navigationService'
import { PupilDetailsNavigator } from '#/navigation/navigator'
import type { ScreenProps } from '#/navigation/params/all'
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
import { pupilWorkoutSaver, savePupilWorkoutChanges } from './pupilWorkoutSaver'

const configOf = (isEditMode: boolean): WorkoutPanelConfig => ({
  goalVisible: !isEditMode,
  prevSetTimerVisible: true,
  checkProgressEnabled: false,
  autoWorkoutNavigation: true,
  autofillSetsEnabled: true,
})

export default function PupilWorkoutScreen({ route, navigation }: ScreenProps<'NewPupilWorkout'>) {
  // The editor is itself a store hook, so it is renamed to be called like one, unconditionally and
  // in a fixed order.
  const { pupilId, isEditMode, editor: useWorkout } = route.params
  const { leave } = useLeave()
  const relation = usePupilStore(pupilRelationSelector(pupilId))
  const isEmpty = useWorkout(({ workout }) => workout.exercises.length === 0)
  // A correction does not count as over, whatever inProgress says.
  const isOver = useWorkout(({ inProgress }) => !isEditMode && !inProgress)
  const workoutId = useWorkout(({ workout }) => workout.id) ?? ''
  const saved = usePupilWorkoutLog(pupilWorkoutSelector(pupilId, workoutId))
  const config = useMemo(() => configOf(isEditMode), [isEditMode])
  // The factory is passed, not called, so React runs it once and keeps the saver it returns. A
  // repeated attempt needs that same saver, which goes on where the failed one stopped.
  const [saveNew] = useState(pupilWorkoutSaver)
  // A ref changes at once, whereas state would still read false for a second call before the next
  // render.
  const isSaving = useRef(false)

  // Left behind, a workout waits for the next start, which asks about it. An empty one is not worth that.
  useEffect(() => {
    if (isEditMode || !isEmpty) return
    // The returned function removes the listener, so with the first exercise added, leaving no
    // longer drops the workout.
    return navigation.addListener('beforeRemove', () => pupilWorkouts.drop(pupilId))
  }, [navigation, pupilId, isEditMode, isEmpty])

  // Reads the current leave without making it a dependency of the effect. During a save the
  // leaving is left to write.
  const leaveUnlessSaving = useEffectEvent(() => isSaving.current || leave())
  // Another window has saved the workout or given it up.
  useEffect(() => {
    if (isOver) leaveUnlessSaving()
  }, [isOver])

  // The editor passes leaveSaved in, and it is called after the save has succeeded, so a failure
  // leaves the screen open with its edits.
  async function write(edited: WorkoutState, leaveSaved: () => void) {
    if (isSaving.current) return
    isSaving.current = true
    try {
      if (isEditMode) {
        await withSpinner(savePupilWorkoutChanges(pupilId, edited))
        leaveSaved()
      } else {
        const { id } = await withSpinner(saveNew(pupilId, edited))
        leaveSaved()
        // Has to follow leaveSaved: the log beneath becomes the current route once the editor is
        // gone.
        showInsteadOfRepeated(pupilId, id)
      }
    } catch (failure) {
      // Lowered on failure alone, to permit another try. After a success it stays up, so the
      // effect above does not leave a second time.
      isSaving.current = false
      reportFailure(failure)
    }
  }

  useHeader({ title: relation ? PupilUtils.getPupilName(relation) : '' })

  return (
    <WorkoutEditor
      editor={useWorkout}
      config={config}
      saved={saved}
      questionTitle={saved?.name}
      refresh={() => refreshPupilPages(pupilId)}
      onSave={write}
    />
  )
}

/** A log that was repeated lies beneath, and would be taken for the one that was saved. */
function showInsteadOfRepeated(pupilId: string, workoutId: string) {
  // The pupil's pages may have a navigator of their own; without its container the root one is
  // asked.
  const beneath = (PupilDetailsNavigator.container ?? navigationRef).getCurrentRoute()
  // Other screens, and the log of another pupil, stay as they are.
  if (beneath?.name !== 'PupilWorkoutDetails' || beneath.params?.pupilId !== pupilId) return
  Navigation.splitPupils.replace('PupilWorkoutDetails', { pupilId, workoutId })
}
