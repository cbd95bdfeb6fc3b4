/*
 * Maintains state.progresses, the records reached during a workout, with one entry per exercise. A
 * check weighs the row's best set against the history and against a record held by another row,
 * then stores, keeps or drops the entry. Entries refer to rows and sets by key, so the current set
 * is looked up whenever its worth is needed. New entries go through setRecord, which removes the
 * exercise's former one first.
 */
import type { ExerciseDto } from '#/api'
import { max } from '#/utils/lists'
import { recordWorth } from '../arithmetic/calculations'
import { calculateRepMax, type SetValues } from '../arithmetic/repMax'
import { mapSet } from '../wire/workoutMapping'
import type { WorkoutContext } from './context'
import type { ExerciseProgress, WorkoutExerciseState, WorkoutState } from './types'

/** Personal records. */
export const recordActions = {
  '@workout/CHECK_EXERCISE_PROGRESS'(
    state: WorkoutState,
    { exerciseIndex }: { exerciseIndex: number },
    context: WorkoutContext,
  ) {
    if (state.config.isEditMode || state.config.isRoutineMode || !context.hasHistory) return
    const row = state.workout.exercises[exerciseIndex]
    const exercise = row && context.exercise(row.exerciseId)
    // An exercise that the context does not know ends the check silently; only a missing row is
    // reported.
    if (!row) context.emit({ type: 'rowMissing' })
    else if (exercise) checkRecord(state, row, exercise, context)
  },

  '@workout/SET_CURRENT_PROGRESS'(
    state: WorkoutState,
    { progress }: { progress: ExerciseProgress },
  ) {
    setRecord(state, progress)
  },
}

/** The row holds a record as long as its best set beats the history and the workout's other rows. */
function checkRecord(
  state: WorkoutState,
  row: WorkoutExerciseState,
  exercise: ExerciseDto,
  { now, bodyWeight, setsToBeat, emit }: WorkoutContext,
) {
  const worthOf = (set: SetValues | undefined) => recordWorth(set, bodyWeight, exercise) || 0
  const record = state.progresses.find(({ exerciseId }) => exerciseId === row.exerciseId)
  const isOwn = record?.workoutExerciseId === row.key
  const best = max(row.sets, worthOf)
  // The row's own record is no rival. If it counted, the best set would tie with itself and lose
  // the record in the comparison below.
  const otherWorth = record && !isOwn ? worthOf(findSet(state, record)) : 0
  const toBeat = Math.max(otherWorth, ...setsToBeat(row.exerciseId).map(worthOf))

  // A tie is no record, and as toBeat is at least 0, neither is a set worth 0.
  if (!best || worthOf(best) <= toBeat) return dropRecordOf(state, row)
  // The same set keeps its createdAt and is not announced twice.
  if (isOwn && record.set.id === best.key) return
  setRecord(state, {
    workoutExerciseId: row.key,
    exerciseId: row.exerciseId,
    createdAt: now,
    set: mapSet(best),
  })
  emit({ type: 'newRecord', exercise, repMax: calculateRepMax(best, bodyWeight, exercise) })
}

/** As the set is now: it may have been corrected since it became the record. */
function findSet({ workout }: WorkoutState, { workoutExerciseId, set }: ExerciseProgress) {
  const row = workout.exercises.find(({ key }) => key === workoutExerciseId)
  return row?.sets.find(({ key }) => key === set.id)
}

function setRecord(state: WorkoutState, record: ExerciseProgress) {
  dropRecord(state, ({ exerciseId }) => exerciseId === record.exerciseId)
  state.progresses.push(record)
}

/** Another row with the same exercise keeps its record. */
export function dropRecordOf(state: WorkoutState, { key }: WorkoutExerciseState) {
  dropRecord(state, ({ workoutExerciseId }) => workoutExerciseId === key)
}

export function dropRecordsWithoutSet(state: WorkoutState) {
  const kept = state.progresses.filter((record) => findSet(state, record))
  if (kept.length < state.progresses.length) state.progresses = kept
}

function dropRecord(state: WorkoutState, isMeant: (record: ExerciseProgress) => boolean) {
  // Removing the first match is enough, because setRecord leaves no second entry for an exercise.
  const index = state.progresses.findIndex(isMeant)
  if (index !== -1) state.progresses.splice(index, 1)
}
