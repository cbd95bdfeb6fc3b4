import type { RoutineDto } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { namedId } from '#/utils/ids'
import { readNumber } from '../arithmetic/numbers'
import { generateWorkoutName } from '../defaultNames'
import { partnerOf } from '../plans/planComparison'
import { normalizeTempo } from '../rows/tempo'
import type { CurrentWorkout, TypedValue, WorkoutSetState } from '../state/types'

interface Notes {
  notes?: string | null
  exercises: readonly { exerciseId: string; notes?: string | null }[]
}

/**
 * A new routine, or new content for the one in the editor: its times are kept when it is saved. What is
 * noted in a workout tells of its day, and routines are sent to others: theirs are the `lasting` notes.
 */
export function createRoutineFromWorkout(workout: CurrentWorkout, lasting?: Notes): RoutineDto {
  const now = Date.now()
  return {
    id: workout.id ?? generateUUID(),
    name: workout.name ?? generateWorkoutName(now),
    notes: lasting?.notes?.trim() || null,
    routineGroupId: workout.routineGroupId,
    createdAt: now,
    updatedAt: now,
    exercises: workout.exercises.map(
      ({ exerciseId, sequence, isSuperset, supersetStarts, metric, units, sets }, place, rows) => ({
        exerciseId,
        sequence,
        isSuperset,
        supersetStarts,
        metric,
        units,
        notes: partnerOf(rows, place, lasting?.exercises ?? [])?.notes,
        sets: sets.map(withShownValues).map((set) => ({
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

/** Where nothing was typed, the cells of a set show what it aims at. */
export const withShownValues = (set: WorkoutSetState): WorkoutSetState => ({
  ...set,
  reps: set.reps ?? set.goal?.reps ?? null,
  weight: set.weight ?? set.goal?.weight ?? null,
})

function generateUUID(): string {
  const { id, userName } = useUserStore.getState().user
  return namedId({ userName, userId: id, now: Date.now(), random: Math.random() })
}

export const numberOf = (text: TypedValue) => (text ? readNumber(text) : null)
