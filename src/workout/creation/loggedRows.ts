import type { WorkoutDto, WorkoutExerciseDto } from '#/api'
import { oncePerObject } from '#/utils/oncePerObject'

/** An exercise as it was done in some logged workout. */
export interface LoggedRow {
  row: WorkoutExerciseDto
  workout: WorkoutDto
}

/** From the id of each merged exercise to that of the one that took its place. */
export type Successors = Readonly<Record<string, string>>

/**
 * Finds the logged rows of an exercise, counted from 0 in the order of the history. It reads only
 * as far as it must: most exercises were done lately, and thousands of workouts lie behind them.
 * Workouts keep the ids they were logged with, so what was merged into an exercise counts for it.
 */
const rowFinder = oncePerObject((successors: Successors) =>
  oncePerObject((history: readonly WorkoutDto[]) => {
    const keptId = (id: string) => successors[id] ?? id
    const found = new Map<string, LoggedRow[]>()
    let read = 0

    return (exerciseId: string, position: number): LoggedRow | undefined => {
      for (;;) {
        const wanted = found.get(keptId(exerciseId))?.[position]
        const workout = history[read]
        if (wanted || !workout) return wanted
        read++
        for (const row of workout.workoutExercises) {
          const id = keptId(row.exerciseId)
          const rows = found.get(id)
          if (rows) rows.push({ row, workout })
          else found.set(id, [{ row, workout }])
        }
      }
    }
  }),
)

export function lastRow(
  history: readonly WorkoutDto[],
  exerciseId: string,
  successors: Successors,
): LoggedRow | undefined {
  return rowFinder(successors)(history)(exerciseId, 0)
}

/** The newest log of each exercise; the second time that it occurs, the log before that. */
export function getExercisesWithPrevious<Exercise extends { id: string }>(
  exercises: readonly Exercise[],
  history: readonly WorkoutDto[],
  successors: Successors,
) {
  const findRow = rowFinder(successors)(history)
  return exercises.map((exercise, index) => {
    const earlier = exercises.slice(0, index).filter(({ id }) => id === exercise.id)
    return { exercise, log: findRow(exercise.id, earlier.length) }
  })
}
