import type { RoutineDto, WorkoutDto } from '#/api'
import { randomId } from '#/utils/ids'
import { normalizeTempo } from '../rows/tempo'

/** A new routine whose targets are what was done in a logged workout. Notes of that day stay behind. */
export function WorkoutDtoToRoutineDto(
  { name, workoutExercises }: WorkoutDto,
  { now, newId } = { now: Date.now(), newId: randomId },
): RoutineDto {
  return {
    id: newId(),
    createdAt: now,
    updatedAt: now,
    name,
    exercises: workoutExercises.map((exercise) => ({
      ...exercise,
      notes: undefined,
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
