/*
 * Wraps the shared account type cards in the classic onboarding layout, delaying them by
 * CHOICES_DELAY.
 */
import { AccountTypeCards } from '../questions/AccountTypeCards'
import { CHOICES_DELAY } from '../questions/Appearing'
import { OnboardingView } from './OnboardingView'

export default function OnboardingAccountTypeScreen() {
  return (
    <OnboardingView title="onboarding.select_account_type">
      <AccountTypeCards delay={CHOICES_DELAY} />
    </OnboardingView>
  )
}
