/*
 * Asks for the target weight through `WeightStep`, which answers under `goalWeight`.
 */
import { WeightStep } from './WeightStep'

export default function OnboardingGoalWeightScreen() {
  return <WeightStep title="onboarding.what_is_your_target_weight" field="goalWeight" />
}
