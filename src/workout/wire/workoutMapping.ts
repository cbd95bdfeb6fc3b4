/*
 * Turns the state of a running or reopened workout into the record that goes to the backend. Typed
 * texts become numbers, unfinished sets are dropped, and the best marks go out as zero or false.
 * `now` and `newId` can be passed in, which makes the times and new ids predictable. The state is
 * only read: where parts have to be rejoined, that happens on an immer draft.
 */
import { produce } from 'immer'
import type { WorkoutDto, WorkoutExerciseDto, WorkoutSetDto } from '#/api'
import { randomId } from '#/utils/ids'
import type { WrittenOut } from '#/utils/records'
import { readNumber } from '../arithmetic/numbers'
import { minutesOf } from '../arithmetic/workoutLength'
import { normalizeTempo } from '../rows/tempo'
import { rejoinParts } from '../state/finishedSets'
import type {
  CurrentWorkout,
  TypedValue,
  WorkoutExerciseState,
  WorkoutSetState,
  WorkoutState,
} from '../state/types'
import { withoutIncompleteSets } from '../validation/incompleteSets'
import { isSetReadyToComplete } from '../validation/readiness'

/** Incomplete sets are left out. */
export function mapWorkoutStateToCreateWorkout(
  { workout, progresses }: Pick<WorkoutState, 'workout' | 'progresses'>,
  { now, newId } = { now: Date.now(), newId: randomId },
): WrittenOut<WorkoutDto> {
  // Matched against `set.key` below, since mapSet writes that key as the id of the set.
  const records = new Set(progresses.map(({ set }) => set.id))
  // The clock may have been put back since the start. A logged workout keeps its date.
  const startedAt = Math.min(workout.startedAt ?? 0, workout.id ? Infinity : now)
  const mapExercise = (row: WorkoutExerciseState): WrittenOut<WorkoutExerciseDto> => ({
    id: newId(),
    exerciseId: row.exerciseId,
    isSuperset: row.isSuperset,
    supersetStarts: row.supersetStarts,
    sequence: row.sequence,
    metric: row.metric,
    units: row.units,
    notes: trimNotes(row.notes),
    sets: row.sets.map((set) => ({ ...mapSet(set), isProgress: records.has(set.key) })),
  })
  // A workout that was logged before keeps its id. Otherwise the reserved id is taken, and a new
  // one is made only if neither is there.
  return {
    id: workout.id ?? workout.reservedIds?.workoutId ?? newId(),
    createdAt: workout.createdAt ?? now,
    updatedAt: null,
    syncedAt: workout.syncedAt,
    routineId: workout.routineId,
    changedRoutineId: workout.changedRoutineId,
    workoutPlanId: workout.workoutPlanId,
    parentWorkoutId: workout.parentWorkoutId,
    undone: workout.base ? workout.base.undone : undoneIn(workout),
    name: workout.name?.trim() ?? '',
    notes: trimNotes(workout.notes),
    startedAt,
    durationInMinutes: Math.floor(minutesOf(workout, now)),
    // Records are the backend's to find, here and in the sets.
    repMaxBestCount: 0,
    repsBestCount: 0,
    volumeBestCount: 0,
    weightBestCount: 0,
    workoutExercises: withoutIncompleteSets(workout).exercises.map(mapExercise),
  }
}

/**
 * Gives one exercise id for each set that is not ready, so an exercise with two such sets is
 * listed twice. A reopened workout keeps the list of its base instead.
 */
const undoneIn = (workout: CurrentWorkout) =>
  produce(workout.exercises, rejoinParts).flatMap((row) =>
    row.sets.filter((set) => !isSetReadyToComplete(set, row)).map(() => row.exerciseId),
  )

export function mapSet(set: WorkoutSetState): WrittenOut<WorkoutSetDto> {
  return {
    id: set.key,
    origin: set.origin,
    sequence: set.sequence,
    type: set.type,
    bandWeights: set.bandWeights,
    weight: mapValue(set.weight),
    reps: mapValue(set.reps),
    timer: set.timer ?? 0,
    rpe: set.rpe,
    tempo: normalizeTempo(set.tempo),
    isProgress: false,
    bodyweight: 0,
    isRepMaxBest: false,
    isRepsBest: false,
    isVolumeBest: false,
    isWeightBest: false,
  }
}

/** A lone comma is no number, and must not make the backend refuse the whole workout. */
const mapValue = (value: TypedValue) => readNumber(value) || 0

/**
 * Missing or empty notes become null, while notes of spaces alone become an empty string.
 */
const trimNotes = (notes: string | null | undefined) => (notes ? notes.trim() : null)
