import type { RoutineDto, WorkoutDto } from '#/api'
import { routineTargets } from '../creation/routineTargets'
import { createRow, createSet, textOf } from './building'
import type { WorkoutContext } from './context'
import type { CurrentWorkout } from './types'

/** A logged workout in its editor: everything is done, and nothing is to be aimed at. */
export function loadWorkout(
  { workoutExercises, ...workout }: WorkoutDto,
  { newId, exercise }: WorkoutContext,
): CurrentWorkout {
  return {
    ...workout,
    notes: workout.notes ?? null,
    exercises: workoutExercises.map((row, index) => ({
      ...createRow(newId, row),
      sequence: index + 1,
      units: requireExercise(exercise, row.exerciseId).units,
      goalDateTime: null,
      sets: row.sets.map((set, position) => ({
        ...createSet(newId, position + 1),
        type: set.type,
        wasDone: true,
        reps: textOf(set.reps),
        weight: textOf(set.weight),
        rpe: set.rpe ?? null,
        bandWeights: set.bandWeights,
        tempo: set.tempo,
        timer: set.timer,
        prevResult: { reps: null, weight: null, rpe: null, bandWeights: [], units: [] },
      })),
    })),
  }
}

export function loadRoutine(
  routine: RoutineDto,
  { newId, exercise }: WorkoutContext,
): CurrentWorkout {
  const { id, name, notes, routineGroupId, createdAt } = routine
  return {
    id,
    routineId: id,
    name,
    notes: notes ?? null,
    routineGroupId,
    startedAt: createdAt,
    durationInMinutes: null,
    exercises: routine.exercises.map((row, index) => {
      requireExercise(exercise, row.exerciseId)
      return {
        ...createRow(newId, row),
        sequence: index + 1,
        goalDateTime: null,
        sets: row.sets.map((set, position) => ({
          ...createSet(newId, position + 1),
          ...routineTargets(set),
          type: set.type,
          tempo: set.tempo,
        })),
      }
    }),
  }
}

function requireExercise(find: WorkoutContext['exercise'], id: string) {
  const exercise = find(id)
  if (!exercise) throw new Error(`Exercise with id: ${id} does not found`)
  return exercise
}
