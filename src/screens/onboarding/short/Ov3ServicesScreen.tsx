/*
 * Puts the shared services question on the short page.
 */
import { ServicesStep } from '../questions/ServicesStep'
import { Ov3Form } from './Ov3Form'

export default function Ov3ServicesScreen() {
  return <ServicesStep Page={Ov3Form} />
}
