import type { ExerciseSetPosition } from '../rows/workOrder'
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
