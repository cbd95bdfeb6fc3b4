import type { ExerciseDto, WeightUnit } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { useWeightHelpers } from '#/state/body/useBody'
import { oncePerObject } from '#/utils/oncePerObject'
import { type Calculator, createCalculator } from '#/workout/arithmetic/calculator'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'

type Exercises = Readonly<Record<string, ExerciseDto>>

export type LibraryCalculator = Calculator & {
  exercises: Exercises
  bodyWeight?: number
  unit?: WeightUnit
}

const NOT_WEIGHED = {}

const calculatorsIn = (unit: WeightUnit) =>
  oncePerObject((exercises: Exercises) =>
    oncePerObject(
      (body: { weight?: number }): LibraryCalculator => ({
        ...createCalculator(exercises, body.weight, unit),
        exercises,
        bodyWeight: body.weight,
        unit,
      }),
    ),
  )

const calculators = { KG: calculatorsIn('KG'), LB: calculatorsIn('LB') }

/**
 * Follows the newest body weight of the pupil, or without one of the user. All who ask get the same
 * object, so that figures can be remembered by it from one visit of a screen to the next.
 */
export function useCalculatorOf(pupilId?: string): LibraryCalculator {
  const exercises = useExerciseStore((store) => store.exercises)
  const unit = useUserStore(({ user }) => user.weightUnit)
  return calculators[unit](exercises)(useWeightHelpers(pupilId).lastWeight ?? NOT_WEIGHED)
}
