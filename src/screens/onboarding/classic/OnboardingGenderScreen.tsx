/*
 * Asks for the gender; tapping a figure answers, so the page has no footer.
 */
import { GenderFigures } from '../questions/GenderFigures'
import { OnboardingView } from './OnboardingView'

export default function OnboardingGenderScreen() {
  return (
    <OnboardingView title="onboarding.select_your_gender">
      <GenderFigures delay={500} />
    </OnboardingView>
  )
}
