/*
 * Reads and writes the steps for barbell, dumbbell and other equipment under keys that depend on
 * the current unit, so a change of unit switches to another set of values.
 */
import { Consts } from '#/services/constants'
import { MMKVKeys } from '#/services/storage/settings'
import { useStoredNumber } from '#/services/storage/useStored'
import { useUnits } from '#/workout/arithmetic/useUnits'

const defaults = Consts.keyboard.incrementButton
const { BARBEL, DUMBBELL, MACHINE_OTHER } = MMKVKeys.INCREMENT_DECREMENT_KEYBOARD_BUTTON

/** The steps of minus and plus in the user's unit. Kilograms and pounds each have their own. */
export function useIncrementButtonState() {
  const { unit } = useUnits()
  // The default applies only while the stored value is undefined; a stored 0 stays 0.
  const [barbel = defaults.barbell[unit], setBarbelValue] = useStoredNumber(BARBEL[unit])
  const [dumbbell = defaults.dumbbell[unit], setDumbbellValue] = useStoredNumber(DUMBBELL[unit])
  const [machineAndOther = defaults.machineAndOther[unit], setMachineAndOtherValue] =
    useStoredNumber(MACHINE_OTHER[unit])

  return {
    barbel,
    dumbbell,
    machineAndOther,
    setBarbelValue,
    setDumbbellValue,
    setMachineAndOtherValue,
    // Writes the defaults of the current unit alone; steps set for the other unit remain.
    resetIncrementButtonState() {
      setBarbelValue(defaults.barbell[unit])
      setDumbbellValue(defaults.dumbbell[unit])
      setMachineAndOtherValue(defaults.machineAndOther[unit])
    },
  }
}
