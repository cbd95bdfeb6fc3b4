import type { RoutineDto } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { namedId } from '#/utils/ids'
import { readNumber } from '../arithmetic/numbers'
import { generateWorkoutName } from '../defaultNames'
import { normalizeTempo } from '../rows/tempo'
import type { CurrentWorkout, TypedValue } from '../state/types'

/** A new routine, or new content for the one in the editor: its times are kept when it is saved. */
export function createRoutineFromWorkout(workout: CurrentWorkout): RoutineDto {
  const now = Date.now()
  return {
    id: workout.id ?? generateUUID(),
    name: workout.name ?? generateWorkoutName(now),
    notes: workout.notes?.trim() || null,
    routineGroupId: workout.routineGroupId,
    createdAt: now,
    updatedAt: now,
    exercises: workout.exercises.map(
      ({ exerciseId, sequence, isSuperset, supersetStarts, metric, units, notes, sets }) => ({
        exerciseId,
        sequence,
        isSuperset,
        supersetStarts,
        metric,
        units,
        notes,
        sets: sets.map((set) => ({
          sequence: set.sequence,
          type: set.type,
          minReps: null,
          maxReps: numberOf(set.reps),
          reps: null,
          weight: numberOf(set.weight),
          maxRestTimeMs: set.timer,
          tempo: normalizeTempo(set.tempo),
        })),
      }),
    ),
  }
}

function generateUUID(): string {
  const { id, userName } = useUserStore.getState().user
  return namedId({ userName, userId: id, now: Date.now(), random: Math.random() })
}

export const numberOf = (text: TypedValue) => (text ? readNumber(text) : null)
