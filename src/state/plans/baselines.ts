import type { WorkoutDto } from '#/api'
import { bestSet } from '#/workout/arithmetic/bestSet'
import { createCalculator } from '#/workout/arithmetic/calculator'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import type { Baseline } from './sessionUtils'

/** What a session that begins with this workout starts from: the best set of each exercise. */
export function baselinesOf(workout: WorkoutDto, bodyWeight: number | undefined): Baseline[] {
  const calculator = createCalculator(useExerciseStore.getState().exercises, bodyWeight)
  return workout.workoutExercises.flatMap((row) => {
    const best = bestSet(row, calculator)
    return best ? { exerciseId: row.exerciseId, weight: best.weight, reps: best.reps } : []
  })
}
