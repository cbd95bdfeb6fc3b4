import type { RoutineDto, WorkoutDto } from '#/api'
import { randomId } from '#/utils/ids'
import { normalizeTempo } from '../rows/tempo'

/** A new routine whose targets are what was done in a logged workout. */
export function WorkoutDtoToRoutineDto(
  { name, notes, workoutExercises }: WorkoutDto,
  { now, newId } = { now: Date.now(), newId: randomId },
): RoutineDto {
  return {
    id: newId(),
    createdAt: now,
    updatedAt: now,
    name,
    notes: notes ?? undefined,
    exercises: workoutExercises.map((exercise) => ({
      ...exercise,
      sets: exercise.sets.map((set) => ({
        ...set,
        minReps: set.reps,
        maxReps: set.reps,
        minRestTimeMs: set.timer,
        maxRestTimeMs: set.timer,
        tempo: normalizeTempo(set.tempo),
      })),
    })),
  }
}
