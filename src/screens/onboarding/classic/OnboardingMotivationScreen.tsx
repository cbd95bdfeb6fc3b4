/*
 * Lets the user pick gym goals and answers with the whole list. The choice stays in local state
 * while it changes and reaches the route data only when the footer button is pressed.
 */
import { useState } from 'react'
import type { WorkoutGoal } from '#/api'
import { RankedChoices } from '#/features/people/RankedChoices'
import { useLocalize } from '#/localization/LocalizationContext'
import { workoutGoals } from '#/services/profileLists'
import { CHOICES_DELAY } from '../questions/Appearing'
import { useStep } from '../questions/useStep'
import { OnboardingView } from './OnboardingView'

export default function OnboardingMotivationScreen() {
  const { t } = useLocalize()
  const { answer } = useStep()
  // Empty on mount. The button stays disabled until a goal is picked, so the list that is handed
  // on has at least one.
  const [motivations, setMotivations] = useState<WorkoutGoal[]>([])
  return (
    <OnboardingView
      title="onboarding.whats_your_current_gym_goal"
      footerProps={{ disabled: motivations.length === 0, onPress: () => answer({ motivations }) }}
    >
      <RankedChoices
        choices={workoutGoals}
        value={motivations}
        onChange={setMotivations}
        titleOf={(goal) => t(`enums.workout_goal.${goal}`)}
        animationDelay={CHOICES_DELAY}
      />
    </OnboardingView>
  )
}
