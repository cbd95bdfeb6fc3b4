/*
 * Asks for the account type on the short page, with a way to sign out below the cards.
 */
import { AccountTypeCards } from '../questions/AccountTypeCards'
import { SignOutLink } from '../questions/SignOutLink'
import { Ov3Form } from './Ov3Form'

export default function Ov3AccountTypeScreen() {
  return (
    <Ov3Form title="onboarding.select_account_type">
      <AccountTypeCards delay={100} />
      <SignOutLink />
    </Ov3Form>
  )
}
