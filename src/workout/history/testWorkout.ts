/*
 * Builds logged workouts and sets with fixed default values for tests, so that a test names only
 * the fields it is about.
 */
import type { WorkoutDto, WorkoutSetDto } from '#/api'

interface TestWorkout extends Partial<WorkoutDto> {
  /**
   * Required, as the ids of the exercises and sets are built from it: workout `a` with `squat`
   * holds `a-squat` and its set `a-squat-1`.
   */
  id: string
  /** Exercises of which this workout holds the record. */
  records?: string[]
}

/** A logged workout with one set of each exercise. */
export function testWorkout({ records = ['squat'], ...workout }: TestWorkout): WorkoutDto {
  // The caller's fields are spread last and win: a given `workoutExercises` replaces the generated
  // ones, while `repMaxBestCount` still follows `records`.
  return {
    createdAt: 1,
    startedAt: 1,
    name: 'Legs',
    durationInMinutes: 60,
    repMaxBestCount: records.length,
    volumeBestCount: 0,
    weightBestCount: 0,
    repsBestCount: 0,
    workoutExercises: records.map((exerciseId, index) => ({
      id: `${workout.id}-${exerciseId}`,
      exerciseId,
      sequence: index + 1,
      isSuperset: false,
      metric: 'ONE_REP_MAX',
      units: ['WEIGHT', 'REPS'],
      sets: [testSet({ id: `${workout.id}-${exerciseId}-1`, isRepMaxBest: true })],
    })),
    ...workout,
  }
}

export const testSet = (set: Partial<WorkoutSetDto>): WorkoutSetDto => ({
  id: 'set',
  sequence: 1,
  type: 'NORMAL',
  weight: 100,
  reps: 5,
  timer: 0,
  bandWeights: [],
  bodyweight: 0,
  isProgress: false,
  isRepMaxBest: false,
  isVolumeBest: false,
  isWeightBest: false,
  isRepsBest: false,
  ...set,
})
