import type { ExerciseDto, Muscle } from '#/api'
import { compareTexts } from '#/localization/collation'
import { sum } from '#/utils/lists'
import { getExerciseName } from './names'

/** The selected muscles are its keys. */
export type MuscleFilter = Partial<Record<Muscle, number>>

type Comparison<T> = (a: T, b: T) => number

const hasDigit = (text: string) => /\d/.test(text)

/** Texts with a digit come after all others. */
export const stringSorter: Comparison<string> = (a, b) =>
  Number(hasDigit(a)) - Number(hasDigit(b)) || compareTexts(a, b)

export const alphabeticallySorter: Comparison<ExerciseDto> = (a, b) =>
  stringSorter(getExerciseName(a), getExerciseName(b))

export const popularitySorter: Comparison<ExerciseDto> = (a, b) => b.usedCount - a.usedCount

/** Verified exercises first, and among them those that work the selected muscles and few others. */
export function involvementMusclesSorter(muscleFilter: MuscleFilter): Comparison<ExerciseDto> {
  const score = ({ exerciseMuscles }: ExerciseDto) =>
    sum(Object.entries(exerciseMuscles), ([muscle, involvement]) =>
      muscle in muscleFilter ? involvement : -involvement,
    )
  return (a, b) => Number(b.isVerified) - Number(a.isVerified) || score(b) - score(a)
}
