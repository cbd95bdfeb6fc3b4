import type { WorkoutExerciseDto } from '#/api'
import { max } from '#/utils/lists'
import type { Calculator } from './calculator'

/** By estimated one-rep max; the last of equals. */
export const bestSet = ({ sets, exerciseId }: WorkoutExerciseDto, calculator: Calculator) =>
  max(sets.toReversed(), (set) => calculator.calculateRepMax(set, exerciseId))
