/*
 * Asks for the gender on the short page; tapping a figure answers.
 */
import { GenderFigures } from '../questions/GenderFigures'
import { Ov3Form } from './Ov3Form'

export default function Ov3GenderScreen() {
  return (
    <Ov3Form title="onboarding.select_your_gender">
      <GenderFigures delay={100} />
    </Ov3Form>
  )
}
