import type { ExerciseDto } from '#/api'
import { useWeightHelpers } from '#/state/body/useBody'
import { oncePerObject } from '#/utils/oncePerObject'
import { type Calculator, createCalculator } from '#/workout/arithmetic/calculator'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'

type Exercises = Readonly<Record<string, ExerciseDto>>

export type LibraryCalculator = Calculator & { exercises: Exercises; bodyWeight?: number }

const NOT_WEIGHED = {}

const calculatorFor = oncePerObject((exercises: Exercises) =>
  oncePerObject(
    (body: { weight?: number }): LibraryCalculator => ({
      ...createCalculator(exercises, body.weight),
      exercises,
      bodyWeight: body.weight,
    }),
  ),
)

/**
 * Follows the newest body weight of the pupil, or without one of the user. All who ask get the same
 * object, so that figures can be remembered by it from one visit of a screen to the next.
 */
export function useCalculatorOf(pupilId?: string): LibraryCalculator {
  const exercises = useExerciseStore((store) => store.exercises)
  return calculatorFor(exercises)(useWeightHelpers(pupilId).lastWeight ?? NOT_WEIGHED)
}
