/*
 * Turns positions into rows and sets, and finds the set that a running rest leads to. A position
 * that doesn't exist throws, so callers can write to the result without checking it.
 */
import {
  type ExerciseSetPosition,
  getFirstNotCompletedExerciseSet,
  getNextExerciseSet,
  inWorkOrder,
} from '../rows/workOrder'
import type { WorkoutExerciseState, WorkoutSetState, WorkoutState } from './types'

export function rowAt(state: WorkoutState, exerciseIndex: number): WorkoutExerciseState {
  const row = state.workout.exercises[exerciseIndex]
  if (!row) throw new Error(`The workout has no exercise at ${exerciseIndex}.`)
  return row
}

export function setAt(
  state: WorkoutState,
  { exerciseIndex, setIndex }: ExerciseSetPosition,
): WorkoutSetState {
  const set = rowAt(state, exerciseIndex).sets[setIndex]
  if (!set) throw new Error(`The exercise at ${exerciseIndex} has no set at ${setIndex}.`)
  return set
}

/** The open set after the one just done, whose rest is running. At the start it is the first one. */
export function findSetAfterRest(state: WorkoutState): ExerciseSetPosition | null {
  const { exercises } = state.workout
  const { lastDone } = state.timer
  if (!lastDone) return getFirstNotCompletedExerciseSet(exercises)
  for (const at of inWorkOrder(exercises)) {
    // Compared by key, because a set keeps its key when rows move and its indices change.
    if (setAt(state, at).key !== lastDone) continue
    return getNextExerciseSet(exercises, at, (next) => setAt(state, next).wasDone)
  }
  // The set just done is gone from the workout, so nothing tells where to go on. This differs from
  // a timer without lastDone, which leads to the first open set.
  return null
}
