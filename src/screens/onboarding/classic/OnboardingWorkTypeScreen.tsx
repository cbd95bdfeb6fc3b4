/*
 * Asks for the operating mode on the classic page, without a footer because choosing answers.
 */
import { OperatingModeCards } from '../questions/OperatingModeCards'
import { OnboardingView } from './OnboardingView'

export default function OnboardingWorkTypeScreen() {
  return (
    <OnboardingView title="onboarding.select_operating_mode">
      <OperatingModeCards />
    </OnboardingView>
  )
}
