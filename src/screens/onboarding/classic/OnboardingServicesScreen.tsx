/*
 * Puts the shared services question on the classic page.
 */
import { ServicesStep } from '../questions/ServicesStep'
import { OnboardingView } from './OnboardingView'

export default function OnboardingServicesScreen() {
  return <ServicesStep Page={OnboardingView} />
}
