/*
 * Asks for the preferred workout type. Selecting one answers at once, and the earlier choice is
 * marked when the user comes back to this screen.
 */
import { WorkoutTypePicker } from '#/ui/components/pickers/WorkoutTypePicker'
import { useStep } from '../questions/useStep'
import { OnboardingView } from './OnboardingView'

export default function OnboardingWorkoutTypeScreen() {
  const { answers, answer } = useStep()
  return (
    <OnboardingView title="onboarding.what_workout_type_do_you_prefer">
      <WorkoutTypePicker
        animated
        selected={answers.preferedWorkout}
        onSelect={(preferedWorkout) => answer({ preferedWorkout })}
      />
    </OnboardingView>
  )
}
