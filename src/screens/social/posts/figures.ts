import type { WorkoutDto } from '#/api'
import { sum } from '#/utils/lists'

const RECORDS = ['isRepMaxBest', 'isVolumeBest', 'isWeightBest', 'isRepsBest'] as const

/** One set can be up to four records. */
export function countRecords({ workoutExercises }: Pick<WorkoutDto, 'workoutExercises'>) {
  const sets = workoutExercises.flatMap((row) => row.sets)
  return sum(sets, (set) => RECORDS.filter((record) => set[record]).length)
}
