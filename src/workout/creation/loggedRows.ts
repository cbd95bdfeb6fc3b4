import type { ExerciseDto, WorkoutDto, WorkoutExerciseDto } from '#/api'
import { oncePerList } from '../oncePerList'

/** An exercise as it was done in some logged workout. */
export interface LoggedRow {
  row: WorkoutExerciseDto
  workout: WorkoutDto
}

/** The logged rows of each exercise, in the order of the history. */
export const rowsByExercise = oncePerList((history: readonly WorkoutDto[]) => {
  const found = new Map<string, LoggedRow[]>()
  for (const workout of history) {
    for (const row of workout.workoutExercises) {
      const rows = found.get(row.exerciseId)
      if (rows) rows.push({ row, workout })
      else found.set(row.exerciseId, [{ row, workout }])
    }
  }
  return found
})

export function lastRow(history: readonly WorkoutDto[], exerciseId: string): LoggedRow | undefined {
  return rowsByExercise(history).get(exerciseId)?.[0]
}

/** The newest log of each exercise; one that is there twice gets the one before as well. */
export function getExercisesWithPrevious(
  exercises: readonly ExerciseDto[],
  history: readonly WorkoutDto[],
) {
  const logged = rowsByExercise(history)
  return exercises.map((exercise, index) => {
    const earlier = exercises.slice(0, index).filter(({ id }) => id === exercise.id)
    return { exercise, log: logged.get(exercise.id)?.[earlier.length] }
  })
}
