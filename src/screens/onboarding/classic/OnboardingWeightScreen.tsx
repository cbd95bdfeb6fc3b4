/*
 * Asks for the body weight through `WeightStep`, which answers under `weight`.
 */
import { WeightStep } from './WeightStep'

export default function OnboardingWeightScreen() {
  return <WeightStep title="onboarding.what_is_your_weight" field="weight" />
}
