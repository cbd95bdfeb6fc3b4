import type { WorkoutDto, WorkoutExerciseDto } from '#/api'
import { sum } from '#/utils/lists'
import { getUnitValue } from '#/workout/arithmetic/unitTexts'

const RECORDS = ['isRepMaxBest', 'isVolumeBest', 'isWeightBest', 'isRepsBest'] as const

/** One set can beat all four. */
export function countRecords({ workoutExercises }: Pick<WorkoutDto, 'workoutExercises'>) {
  const sets = workoutExercises.flatMap((row) => row.sets)
  return sum(sets, (set) => RECORDS.filter((record) => set[record]).length)
}

/** As lifters say it, repetitions first: "8x80, 6x85". */
export function describeSets({ sets, units }: Pick<WorkoutExerciseDto, 'sets' | 'units'>) {
  const order = [...units].reverse()
  return sets.map((set) => order.map((unit) => getUnitValue(unit, set, false)).join('x')).join(', ')
}
