import type { ExerciseDto, WorkoutDto, WorkoutExerciseDto } from '#/api'
import { oncePerObject } from '#/utils/oncePerObject'

/** An exercise as it was done in some logged workout. */
export interface LoggedRow {
  row: WorkoutExerciseDto
  workout: WorkoutDto
}

/**
 * Finds the logged rows of an exercise, counted from 0 in the order of the history. It reads only
 * as far as it must: most exercises were done lately, and thousands of workouts lie behind them.
 */
const rowFinder = oncePerObject((history: readonly WorkoutDto[]) => {
  const found = new Map<string, LoggedRow[]>()
  let read = 0

  return (exerciseId: string, position: number): LoggedRow | undefined => {
    for (;;) {
      const wanted = found.get(exerciseId)?.[position]
      const workout = history[read]
      if (wanted || !workout) return wanted
      read++
      for (const row of workout.workoutExercises) {
        const rows = found.get(row.exerciseId)
        if (rows) rows.push({ row, workout })
        else found.set(row.exerciseId, [{ row, workout }])
      }
    }
  }
})

export function lastRow(history: readonly WorkoutDto[], exerciseId: string): LoggedRow | undefined {
  return rowFinder(history)(exerciseId, 0)
}

/** The newest log of each exercise; one that is there twice gets the one before as well. */
export function getExercisesWithPrevious(
  exercises: readonly ExerciseDto[],
  history: readonly WorkoutDto[],
) {
  const findRow = rowFinder(history)
  return exercises.map((exercise, index) => {
    const earlier = exercises.slice(0, index).filter(({ id }) => id === exercise.id)
    return { exercise, log: findRow(exercise.id, earlier.length) }
  })
}
