// Lifters type without looking, and trust that a set goes like the one before it. These tell which sets the
// keypad passes, where it begins one, and whether a weight comes after its repetitions.
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import type { ExerciseSetPosition } from '#/workout/rows/workOrder'
import { rowAt, setAt } from '#/workout/state/positions'
import type { WorkoutSetState, WorkoutState } from '#/workout/state/types'
import { surroundings } from '#/workout/surroundings'
import { isSetReadyToComplete } from '#/workout/validation/readiness'
import { hasResult } from './cells/results'

/** Repetitions alone are a set only in a routine, which may leave the weight open. */
export function isWhole(state: WorkoutState, at: ExerciseSetPosition): boolean {
  const set = setAt(state, at)
  const isReady = isSetReadyToComplete(set, rowAt(state, at.exerciseIndex))
  return set.reps !== null && (state.config.isRoutineMode || isReady)
}

const isBodyweight = (exerciseId: string) =>
  useExerciseStore.getState().exercises[exerciseId]?.weightType === 'BODYWEIGHT'

/**
 * Whether ✓ passes a set, as it has all it needs. A 0 that was taken over is still to be typed once the
 * set above has a weight.
 */
export function isSettled(state: WorkoutState, at: ExerciseSetPosition): boolean {
  const { exerciseId, sets } = rowAt(state, at.exerciseIndex)
  const isHeavier = Number(sets[at.setIndex - 1]?.weight) && !isBodyweight(exerciseId)
  return isWhole(state, at) && !(isHeavier && setAt(state, at).weight === '0')
}

/** Whether a set was begun and lacks a value that can't be taken from beside it. */
export function isHalfTyped(state: WorkoutState, at: ExerciseSetPosition): boolean {
  const { weight, reps } = setAt(state, at)
  return reps === null ? weight !== null : !isWhole(state, at) && !isWeightKnown(state, at)
}

/** Whether repetitions are enough. Today or the last time, even a machine may have been used without a weight. */
export function isWeightKnown(state: WorkoutState, at: ExerciseSetPosition): boolean {
  const { units, exerciseId } = rowAt(state, at.exerciseIndex)
  const { goal, prevResult } = setAt(state, at)
  if (goal?.weight || (units.includes('BAND') && !surroundings.hasBands())) return true
  return !Number(prevResult?.weight) && (isBodyweight(exerciseId) || hasResult(prevResult))
}

const isWeightTyped = ({ weight, taken }: WorkoutSetState) =>
  weight !== null && weight !== taken?.weight

/** Whether nobody types a weight there. */
export function isWithoutWeight(state: WorkoutState, at: ExerciseSetPosition): boolean {
  const { weight, goal } = setAt(state, at)
  const isNone = !Number(weight ?? goal?.weight) && isWeightKnown(state, at)
  return isNone && !rowAt(state, at.exerciseIndex).sets.some(isWeightTyped)
}

/**
 * The place among its values at which a set begins: that of the set of the exercise that was done last. The
 * first one begins with its weight, unless the set that was just done has ended with its own.
 */
export function placeToBegin(state: WorkoutState, at: ExerciseSetPosition): 0 | 1 {
  const { units, sets } = rowAt(state, at.exerciseIndex)
  if (units.length === 1) return 0
  if (isWithoutWeight(state, at)) return 1
  const isJustDone = ({ key }: WorkoutSetState) => key === state.timer.lastDone
  const isBegun = ({ reps }: WorkoutSetState) => reps !== null
  const before = sets.find(isJustDone) ?? sets.slice(0, at.setIndex).findLast(isBegun)
  if (before) return before.repsCameFirst ? 1 : 0
  const last = state.workout.exercises.flatMap((row) => row.sets).find(isJustDone)
  return last?.repsCameFirst && typesWeightLast(state) ? 1 : 0
}

/** Whether the weight follows the repetitions of a set although it is known. */
export const isWeightNext = (state: WorkoutState, at: ExerciseSetPosition) =>
  Boolean(setAt(state, at).repsCameFirst) && typesWeightLast(state) && !isWithoutWeight(state, at)

/** Whether this lifter has typed a weight after its repetitions. */
const typesWeightLast = ({ workout }: WorkoutState) =>
  workout.exercises.some(({ sets }) => sets.some((set) => set.repsCameFirst && isWeightTyped(set)))
