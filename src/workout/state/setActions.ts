/*
 * Holds the handlers that add, remove and fill in single sets, keyed by action type. They change
 * the given state in place and find their set by exercise and set index, so an index is valid only
 * until sets or rows are added or removed. Typed values are stored as they come, after which a
 * weight may be suggested, while approving fills empty fields from the goal of the set. The order
 * in which weight and repetitions were entered is kept in `repsCameFirst`, which therefore has to
 * be noted before the repetitions are written.
 */
import type { SetType } from '#/api'
import { sum } from '#/utils/lists'
import { isWeightUnit } from '../arithmetic/exerciseUnits'
import { roundTo } from '../arithmetic/numbers'
import { getSupersetExercises, renumber } from '../arithmetic/supersets'
import { aimAsType, lastResult, lastTimeOf } from '../creation/setAims'
import { removeSetOrSuperset } from '../rows/removeRows'
import { changeSetType } from '../rows/setTypes'
import type { ExerciseSetPosition } from '../rows/workOrder'
import { createSet, emptyGoal } from './building'
import type { WorkoutContext } from './context'
import { suggestWeight } from './goalActions'
import { rowAt, setAt } from './positions'
import { dropRecordsWithoutSet } from './recordActions'
import { withRestInForce } from './restActions'
import { noteCopiedWeight, noteTaken } from './takenValues'
import type { TypedValue, WorkoutExerciseState, WorkoutSetState, WorkoutState } from './types'

type OnSet<Payload = object> = ExerciseSetPosition & Payload

export const setActions = {
  /** Members of a superset get their next sets together. */
  '@workout/ADD_SET': withRestInForce<{ exerciseIndex: number }>(
    (state, { exerciseIndex }, context) => {
      const { exercises } = state.workout
      // Outside a superset there is no list of members, and the row stands alone.
      const rows = getSupersetExercises(exercises, exerciseIndex) ?? [rowAt(state, exerciseIndex)]
      for (const row of rows) {
        const last = lastTimeOf(state.workout, row, context)
        // The length before the push is the index that the new set will have: with one set in the
        // row, the last result is looked up for index 1.
        const prevResult = lastResult(last, row.sets, row.sets.length)
        row.sets.push({ ...createNextSet(context.newId, row), prevResult })
      }
      state.workoutState.showErrors = false
    },
  ),

  '@workout/ADD_SET_ABOVE': withRestInForce<OnSet>((state, action, { newId }) => {
    // Has to be read before the splice, since afterwards the same index points to the new set. The
    // new set borrows this sequence, so two sets share a number until `renumber` runs.
    const { type, tempo, sequence } = setAt(state, action)
    const row = rowAt(state, action.exerciseIndex)
    const goal = state.config.isEditMode ? null : { ...emptyGoal(), isAdded: true }
    row.sets.splice(action.setIndex, 0, { ...createSet(newId, sequence), type, tempo, goal })
    renumber(row.sets)
  }),

  '@workout/REMOVE_SET'(state: WorkoutState, action: OnSet<{ setId?: string }>) {
    setAt(state, action)
    const { workout, config } = state
    const { exerciseIndex, setIndex } = action
    removeSetOrSuperset(workout.exercises, exerciseIndex, setIndex, !config.isRoutineMode)
    // Comes after the removal, because it goes by the sets that are left. A row can disappear with
    // its only set, so the indexes of the action must not be used from here on.
    dropRecordsWithoutSet(state)
  },

  /** On top of the body, none is a weight, too: an aim that was erased must not be taken over. */
  '@workout/SET_WEIGHT'(
    state: WorkoutState,
    action: OnSet<{ weight: TypedValue }>,
    context: WorkoutContext,
  ) {
    const set = setAt(state, action)
    // Only an aim other than 0 needs this. With an aim of 10, erasing the weight stores 0 on a
    // body weight exercise and null on a barbell; without an aim it stores null on both.
    const isNone = Number(set.goal?.weight) && isOnBody(state, action, context)
    set.weight = action.weight ?? (isNone ? '0' : null)
  },

  '@workout/SET_REPS'(
    state: WorkoutState,
    action: OnSet<{ reps: TypedValue }>,
    context: WorkoutContext,
  ) {
    // Must run before the next line, as it does nothing once the set has repetitions. The
    // suggestion comes last because it depends on the new number.
    noteOrder(state, action)
    setAt(state, action).reps = action.reps
    suggestWeight(state, action, context)
  },

  '@workout/SET_RPE'(
    state: WorkoutState,
    action: OnSet<{ rpe?: number | null }>,
    context: WorkoutContext,
  ) {
    setAt(state, action).rpe = action.rpe ?? null
    suggestWeight(state, action, context)
  },

  '@workout/SET_TEMPO'(state: WorkoutState, action: OnSet<{ tempo: string | null }>) {
    setAt(state, action).tempo = action.tempo
  },

  '@workout/COPY_UP_TEMPO'(state: WorkoutState, action: OnSet) {
    const above = setAbove(state, action)
    if (above) setAt(state, action).tempo = above.tempo
  },

  '@workout/SET_PREV_SET_RESULT'(state: WorkoutState, action: OnSet) {
    const above = setAbove(state, action)
    if (!above) return
    // Type, tempo, timer and goal stay those of the lower set. Both sets now hold the same list of
    // bands, which works because `takeBands` replaces a list and does not change it.
    const { reps, weight, bandWeights, rpe } = above
    const set = Object.assign(setAt(state, action), { reps, weight, bandWeights, rpe })
    noteCopiedWeight(set)
  },

  '@workout/SET_EXERCISE_SET_BAND'(
    state: WorkoutState,
    action: OnSet<{ selectedBands: number[] }>,
  ) {
    takeBands(setAt(state, action), action.selectedBands)
  },

  '@workout/SET_WORKOUT_SET_TYPE'(
    state: WorkoutState,
    action: OnSet<{ setType: SetType }>,
    context: WorkoutContext,
  ) {
    const row = rowAt(state, action.exerciseIndex)
    // `changeSetType` overwrites the type, and the aims are adjusted from the old type to the new
    // one, so the old one is kept first.
    const before = setAt(state, action).type
    changeSetType(row, action.setIndex, action.setType)
    aimAsType(row, action.setIndex, before, lastTimeOf(state.workout, row, context))
  },

  /** Empty repetitions become those to aim at, if there are any. */
  '@workout/APPROVE_REPS'(state: WorkoutState, action: OnSet<{ isEntered?: boolean }>) {
    const set = setAt(state, action)
    if (set.reps !== null) return
    if (action.isEntered) noteOrder(state, action)
    const { reps, maxReps, minReps } = set.goal ?? emptyGoal()
    // `Number` turns null and '0' into 0, so both are passed over. A goal of 0 with a range of 8
    // to 12 gives 12, and a goal with none of the three leaves the repetitions empty.
    set.reps = [reps, maxReps, minReps].find(Number) ?? null
    noteTaken(set, 'reps')
  },

  /** An empty weight becomes the one to aim at, or else 0 if that was `isConfirmed`. */
  '@workout/APPROVE_WEIGHT'(
    state: WorkoutState,
    action: OnSet<{ isConfirmed?: boolean }>,
    context: WorkoutContext,
  ) {
    const set = setAt(state, action)
    const { units } = rowAt(state, action.exerciseIndex)
    // A weight that is already there wins over any aim, even a 0, since only null counts as empty.
    if (set.weight !== null || !isWeightUnit(units)) return
    const { weight, bandWeights = [] } = set.goal ?? emptyGoal()
    // A routine knows what its bands weigh together, not which they are.
    if (units.includes('BAND') && bandWeights.length > 0) takeBands(set, bandWeights)
    else if (weight) set.weight = weight
    else if (!state.config.isRoutineMode) {
      // Nothing was added to the body, neither today nor the last time, or there is no band to choose.
      const hasNoBand = units.includes('BAND') && !context.hasBands()
      // An earlier result of 20 on top of the body makes this false, so the weight stays empty
      // unless it is confirmed, and no 0 is recorded by mistake. A missing result counts like 0.
      const isBodyAlone = isOnBody(state, action, context) && !Number(set.prevResult?.weight)
      if (isBodyAlone || hasNoBand || action.isConfirmed) set.weight = '0'
    }
    // Whoever passes an empty weight begins there, although it is asked for later.
    if (set.weight === null && set.reps === null) set.repsCameFirst = false
    noteTaken(set, 'weight')
  },
}

/** Before repetitions are entered. */
function noteOrder(state: WorkoutState, at: ExerciseSetPosition) {
  const set = setAt(state, at)
  // Correcting repetitions later does not change the order that was noted the first time.
  if (set.reps !== null || state.config.isEditMode) return
  set.repsCameFirst = set.weight === null && set.repsCameFirst !== false
}

function createNextSet(newId: () => string, { sets }: WorkoutExerciseState): WorkoutSetState {
  const last = sets.at(-1)
  // Only the range is taken from the last goal. In a row without sets `last` is undefined, which
  // gives sequence 1, no timer and the range of an empty goal.
  const { minReps, maxReps } = last?.goal ?? emptyGoal()
  const goal = { ...emptyGoal(), minReps, maxReps, isAdded: true }
  return { ...createSet(newId, sets.length + 1), timer: last?.timer, goal }
}

/**
 * An exercise that cannot be found gives false, so an empty weight is then not taken for 0 on
 * account of the body.
 */
const isOnBody = (state: WorkoutState, at: ExerciseSetPosition, { exercise }: WorkoutContext) =>
  exercise(rowAt(state, at.exerciseIndex).exerciseId)?.weightType === 'BODYWEIGHT'

/**
 * For the first set this reads index -1, which is undefined in an array, and the callers then
 * change nothing.
 */
function setAbove(state: WorkoutState, { exerciseIndex, setIndex }: ExerciseSetPosition) {
  return rowAt(state, exerciseIndex).sets[setIndex - 1]
}

/**
 * Keeps the weight equal to the sum of the bands, so the two are set together. Bands of 5 and 10
 * give the text '15', and an empty list gives '0' if its sum is 0.
 */
function takeBands(set: WorkoutSetState, bandWeights: number[]) {
  set.bandWeights = bandWeights
  // Weights that were typed in pounds have four decimals.
  set.weight = String(roundTo(sum(bandWeights), 4))
}
