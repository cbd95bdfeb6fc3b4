/*
 * Lets the user correct the running workout and choose what becomes of its routine, then saves it.
 * The save button closes the keyboard and hands submit to checkWorkout, which calls it only once
 * the workout passes. A successful submit opens the summary and resets the workout store.
 */
import { useState } from 'react'
import { Navigation } from '#/navigation/navigationService'
import type { ScreenProps } from '#/navigation/params/all'
import { systemKeyboard } from '#/platform/systemKeyboard'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Header, ScreenScrollView } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useWorkoutStore } from '#/workout/state/stores'
import { useLeaveAfterWorkout } from '../useLeaveAfterWorkout'
import { checkWorkout } from './questions'
import { RoutineBox } from './RoutineBox'
import { type RoutineChoice, submitWorkout } from './submitWorkout'
import { WorkoutFields } from './WorkoutFields'

/** The last look at the running workout before it is saved. */
export default function SubmitWorkoutScreen({ navigation }: ScreenProps<'WorkoutSubmit'>) {
  const [choice, setChoice] = useState<RoutineChoice>({ updatesResults: true })
  const inProgress = useWorkoutStore((state) => state.inProgress)
  useLeaveAfterWorkout(navigation.popToTop)

  function submit() {
    try {
      // If this throws, the lines below are skipped: the workout stays in the store, and Save can
      // be pressed again.
      const workout = submitWorkout(choice)
      navigation.popToTop()
      Navigation.navigate('WorkoutSummary', { workoutId: workout.id, workout })
      // Comes after the navigation, because useLeaveAfterWorkout also pops to the top when
      // inProgress turns false while this screen has focus.
      useWorkoutStore.dispatch({ type: '@workout/RESET' })
    } catch (failure) {
      reportFailure(failure)
    }
  }

  function save() {
    systemKeyboard.dismiss()
    checkWorkout(submit)
  }

  useHeader({
    headerRight: () => <Header.Save testID="submit-workout-button" onPress={save} />,
  })

  if (!inProgress) return null
  return (
    <ScreenScrollView>
      <WorkoutFields />
      <RoutineBox choice={choice} onChange={setChoice} />
    </ScreenScrollView>
  )
}
