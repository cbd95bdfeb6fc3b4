import type { RoutineDto, WorkoutDto } from '#/api'
import type { WrittenOut } from '#/utils/records'
import { routineTargets } from '../creation/routineTargets'
import { createRow, createSet, textOf } from './building'
import type { WorkoutContext } from './context'
import type { CurrentWorkout, WorkoutSetState } from './types'

/**
 * A logged workout in its editor: everything is done, and nothing is to be aimed at. Its rows keep
 * the units in which they were logged, whatever their exercises are measured in today.
 */
export function loadWorkout(base: WorkoutDto, { newId, exercise }: WorkoutContext): CurrentWorkout {
  const { workoutExercises, ...workout } = base
  requireExercises(exercise, workoutExercises)
  return {
    ...workout,
    base,
    notes: workout.notes ?? null,
    exercises: workoutExercises.map((row, index) => ({
      ...createRow(newId, row),
      sequence: index + 1,
      sets: row.sets.map(
        (set, position): WrittenOut<WorkoutSetState> => ({
          key: newId(),
          origin: set.origin ?? set.id,
          sequence: position + 1,
          type: set.type,
          wasDone: true,
          reps: textOf(set.reps),
          weight: textOf(set.weight),
          rpe: set.rpe ?? null,
          bandWeights: set.bandWeights,
          repsCameFirst: undefined,
          // A 0 doesn't tell that weights are typed there.
          taken: set.weight ? undefined : { weight: textOf(set.weight) },
          tempo: set.tempo,
          timer: set.timer,
          goal: null,
          otherGoal: undefined,
          prevResult: { reps: null, weight: null, rpe: null, bandWeights: [], units: [] },
        }),
      ),
    })),
  }
}

/** With new keys, a newer copy of the workout would throw the user out of the cell they type in. */
export function withKeysOf(shown: CurrentWorkout, copy: CurrentWorkout): CurrentWorkout {
  if (shown.id !== copy.id) return copy
  const exercises = copy.exercises.map((row, index) => {
    const before = shown.exercises[index]
    if (before?.exerciseId !== row.exerciseId) return row
    const sets = row.sets.map((set, place) => ({ ...set, key: before.sets[place]?.key ?? set.key }))
    return { ...row, key: before.key, sets }
  })
  return { ...copy, exercises }
}

export function loadRoutine(
  routine: RoutineDto,
  { newId, exercise }: WorkoutContext,
): CurrentWorkout {
  const { id, name, notes, routineGroupId, createdAt, syncedAt } = routine
  requireExercises(exercise, routine.exercises)
  return {
    id,
    routineId: id,
    name,
    notes: notes ?? null,
    routineGroupId,
    startedAt: createdAt,
    syncedAt,
    durationInMinutes: null,
    exercises: routine.exercises.map((row, index) => ({
      ...createRow(newId, row),
      sequence: index + 1,
      sets: row.sets.map((set, position) => ({
        ...createSet(newId, position + 1),
        ...routineTargets(set),
        type: set.type,
        tempo: set.tempo,
      })),
    })),
  }
}

function requireExercises(find: WorkoutContext['exercise'], rows: { exerciseId: string }[]) {
  const missing = rows.find(({ exerciseId }) => !find(exerciseId))
  if (missing) throw new Error(`Exercise with id: ${missing.exerciseId} does not found`)
}
