import { AccountTypeCards } from '../questions/AccountTypeCards'
import { Ov3Form } from './Ov3Form'

export default function Ov3AccountTypeScreen() {
  return (
    <Ov3Form title="onboarding.select_account_type">
      <AccountTypeCards delay={100} />
    </Ov3Form>
  )
}
