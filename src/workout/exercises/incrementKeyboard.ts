import type { WeightType, WeightUnit } from '#/api'
import { Consts } from '#/services/constants'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { useExerciseStore } from './exerciseStore'

const { barbell, dumbbell, machineAndOther } = Consts.keyboard.incrementButton
const { BARBEL, DUMBBELL, MACHINE_OTHER } = MMKVKeys.INCREMENT_DECREMENT_KEYBOARD_BUTTON

interface Step {
  keys: Record<WeightUnit, string>
  defaults: Record<WeightUnit, number>
}

const otherStep: Step = { keys: MACHINE_OTHER, defaults: machineAndOther }

/** The weights whose step the user can choose. */
const steps: Partial<Record<WeightType, Step>> = {
  BARBELL: { keys: BARBEL, defaults: barbell },
  DUMBBELL: { keys: DUMBBELL, defaults: dumbbell },
  MACHINE: otherStep,
  WEIGHTED: otherStep,
  BODYWEIGHT: otherStep,
}

export const incrementKeyboardUtils = {
  /** By how much the plus and minus keys change the weight of an exercise, in the given unit. */
  getIncrementBy(unit: WeightUnit, exerciseId: string): number {
    const exercise = useExerciseStore.getState().exercises[exerciseId]
    const step = exercise && steps[exercise.weightType]
    if (!step) return otherStep.defaults[unit]
    return globalMMKV.getNumber(step.keys[unit]) ?? step.defaults[unit]
  },
}
