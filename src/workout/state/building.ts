import type { ExerciseMetric, SetUnit, WorkoutSetDto } from '#/api'
import type { WrittenOut } from '#/utils/records'
import type { TypedValue, WorkoutExerciseState, WorkoutSetGoal, WorkoutSetState } from './types'

/** The rows of logs, routines and plan days alike. */
interface SourceRow {
  exerciseId: string
  metric: ExerciseMetric
  units: SetUnit[]
  isSuperset: boolean
  supersetStarts?: boolean | null
  sequence: number
  notes?: string | null
}

export function createRow(
  newId: () => string,
  { exerciseId, metric, units, isSuperset, supersetStarts, sequence, notes }: SourceRow,
): WrittenOut<WorkoutExerciseState> {
  return {
    key: newId(),
    exerciseId,
    metric,
    units,
    isSuperset,
    supersetStarts: supersetStarts ?? null,
    sequence,
    goalDateTime: null,
    partOf: undefined,
    asked: undefined,
    // null would open an empty notes field.
    notes: notes ?? undefined,
    sets: [],
  }
}

export function createSet(newId: () => string, sequence: number): WorkoutSetState {
  return {
    key: newId(),
    sequence,
    type: 'NORMAL',
    wasDone: false,
    reps: null,
    weight: null,
    rpe: null,
    bandWeights: [],
    goal: null,
  }
}

export function emptyGoal(): WorkoutSetGoal {
  return { reps: null, weight: null, rpe: null, bandWeights: [] }
}

/** A goal to be changed: what the sets above have made of it comes anew. */
export const plannedOf = ({ planned, ...goal }: WorkoutSetGoal): WorkoutSetGoal => ({
  ...goal,
  ...planned,
})

/** What was done in a logged set, in the form of goals and previous results. */
export function loggedValues(set: WorkoutSetDto | undefined) {
  return {
    reps: textOf(set?.reps),
    weight: textOf(set?.weight),
    rpe: set?.rpe || null,
    bandWeights: set?.bandWeights ?? [],
  }
}

/** What was done, as goals for the next time: a 0 is none. */
export function aimsOf(set: WorkoutSetDto | undefined) {
  return {
    ...loggedValues(set),
    reps: textOf(set?.reps || null),
    weight: textOf(set?.weight || null),
  }
}

export function textOf(value: number | null | undefined): TypedValue {
  return typeof value === 'number' ? String(value) : null
}
