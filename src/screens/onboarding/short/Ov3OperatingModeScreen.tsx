/*
 * Asks for the operating mode on the short page; choosing one answers.
 */
import { OperatingModeCards } from '../questions/OperatingModeCards'
import { Ov3Form } from './Ov3Form'

export default function Ov3OperatingModeScreen() {
  return (
    <Ov3Form title="onboarding.select_operating_mode">
      <OperatingModeCards />
    </Ov3Form>
  )
}
