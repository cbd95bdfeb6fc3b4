import type { ExerciseDto, ExerciseMetric } from '#/api'
import { differInUnits } from '../arithmetic/exerciseUnits'
import { getSupersetIndexFullInfo, markSuperset, renumber } from '../arithmetic/supersets'
import { lastRow } from '../creation/loggedRows'
import { lastResult } from '../creation/setAims'
import { type Indexes, rangeSwapExercises, reorderSuperset } from '../rows/moveRows'
import { removeExerciseOrSuperset } from '../rows/removeRows'
import { isAnySetReadyToComplete } from '../validation/readiness'
import { emptyGoal, plannedOf } from './building'
import type { WorkoutContext } from './context'
import { moveOpenSetsBelow } from './finishedSets'
import {
  createPlainRows,
  createSupersetRows,
  longestLog,
  type PickedExercises,
  pickExercises,
} from './newRows'
import { rowAt } from './positions'
import { dropRecordOf } from './recordActions'
import { withRestInForce } from './restActions'
import type { WorkoutState } from './types'

/** What a machine helps with is no weight on top of the body, nor the other way round. */
const isHelpOfOne = (...exercises: (ExerciseDto | undefined)[]) =>
  exercises.some((one) => one?.weightType === 'ASSISTED_WEIGHT') &&
  exercises.some((one) => one?.weightType === 'BODYWEIGHT')

interface Move {
  fromIndexes: Indexes
  toIndexes: Indexes
}

export const rowActions = {
  '@workout/ADD_EXERCISES': withRestInForce<
    PickedExercises & { isSuperset: boolean; exerciseIndex?: number }
  >((state, action, context) => {
    const { newId } = context
    const { exercises } = state.workout
    const picks = pickExercises(action, context)
    const added = action.isSuperset
      ? createSupersetRows(newId, picks, longestLog(picks))
      : createPlainRows(newId, picks)
    if (action.isSuperset) markSuperset(added)
    exercises.splice(action.exerciseIndex ?? exercises.length, 0, ...added)
    renumber(exercises)
    state.workoutState.showErrors = false
  }),

  '@workout/ADD_EXERCISES_TO_SUPERSET'(
    state: WorkoutState,
    action: PickedExercises & { exerciseIndex: number },
    context: WorkoutContext,
  ) {
    const { exercises } = state.workout
    const superset = getSupersetIndexFullInfo(exercises, action.exerciseIndex)
    if (!superset) throw new Error(`There is no superset at ${action.exerciseIndex}.`)
    const { startIndex, endIndex, setMaxIndex } = superset
    const added = createSupersetRows(context.newId, pickExercises(action, context), setMaxIndex)
    exercises.splice(action.exerciseIndex + 1, 0, ...added)
    markSuperset(exercises.slice(startIndex, endIndex + 1 + added.length))
    renumber(exercises)
    state.workoutState.showErrors = false
  },

  /**
   * Finished sets go along only if they were done with the new exercise and can be read in its units.
   * Otherwise they stay with theirs, and the new exercise takes the open ones, below it. No weight goes along
   * that was not lifted. Whoever returns to the exercise that was asked for finds its aims again.
   */
  '@workout/CHANGE_EXERCISE': withRestInForce<{
    exerciseIndex: number
    newExercise: ExerciseDto
    pupilId?: string
    leavesFinished?: boolean
  }>((state, { exerciseIndex, newExercise, pupilId, leavesFinished }, context) => {
    const { id, units } = newExercise
    const { isEditMode, isRoutineMode } = state.config
    const replaced = rowAt(state, exerciseIndex)
    const hasOtherUnits = differInUnits(replaced.units, units)
    const isParted =
      (leavesFinished || hasOtherUnits) && !isRoutineMode && isAnySetReadyToComplete([replaced])
    const row = isParted ? moveOpenSetsBelow(state, exerciseIndex, context.newId) : replaced

    const log = lastRow(context.history(pupilId), id, context.successors)
    // What a routine holds would be asked for the next time.
    const losesWeight =
      isRoutineMode || isHelpOfOne(context.exercise(replaced.exerciseId), newExercise)
    const asked = row.asked ?? { ...row, sets: row.sets.map((set) => ({ ...set })) }
    const isBack = asked.exerciseId === id
    row.sets.forEach((set, index) => {
      if (isParted || hasOtherUnits) {
        Object.assign(set, { wasDone: false, reps: null, weight: null, bandWeights: [] })
      }
      if (hasOtherUnits) Object.assign(set, { rpe: null, goal: null })
      set.otherGoal = undefined
      set.prevResult = lastResult(log?.row, row.sets, index)
      // A plan day goes on asking for what it has planned, but the weight was for the other exercise.
      const keepsPlan = state.planSession || !log
      const planned = keepsPlan && set.goal ? plannedOf(set.goal) : emptyGoal()
      set.goal = isEditMode ? null : { ...planned, weight: null, bandWeights: [] }
      const own = isBack && asked.sets.find(({ key }) => key === set.key)
      if (own) Object.assign(set, { goal: own.goal, prevResult: own.prevResult })
      if (losesWeight || set.reps === null) {
        const none = { weight: isRoutineMode ? null : set.reps && '0', bandWeights: [] }
        const { weight, bandWeights } = own || none
        Object.assign(set, { weight, bandWeights })
      }
      if (own && hasOtherUnits) set.rpe = own.rpe
    })

    row.exerciseId = id
    row.units = units
    row.notes = (isBack ? asked : log?.row)?.notes ?? undefined
    row.goalDateTime = isBack ? asked.goalDateTime : log?.workout.startedAt
    row.asked = isBack ? undefined : asked
    dropRecordOf(state, row)
  }),

  /**
   * A merged exercise goes on under its successor's name. Nobody has asked for that, so the row stays
   * in its own units: in others, the sets that are done would be lost.
   */
  '@workout/FOLLOW_MERGE'(
    state: WorkoutState,
    { exerciseIndex, successor }: { exerciseIndex: number; successor: { id: string } },
  ) {
    const row = rowAt(state, exerciseIndex)
    row.exerciseId = successor.id
    dropRecordOf(state, row)
  },

  '@workout/REMOVE_EXERCISE'(state: WorkoutState, { exerciseIndex }: { exerciseIndex: number }) {
    dropRecordOf(state, rowAt(state, exerciseIndex))
    removeExerciseOrSuperset(state.workout.exercises, exerciseIndex)
  },

  '@workout/MOVE_EXERCISE'(state: WorkoutState, { payload }: { payload: Move }) {
    rangeSwapExercises(state.workout.exercises, payload.fromIndexes, payload.toIndexes)
  },

  /** Positions are counted from the first member of the superset. */
  '@workout/MOVE_SUPERSET_EXERCISE'(
    state: WorkoutState,
    { supersetIndex, payload }: { supersetIndex: number; payload: Move },
  ) {
    const { exercises } = state.workout
    const start = getSupersetIndexFullInfo(exercises, supersetIndex)?.startIndex
    if (start === undefined) return
    const [from] = payload.fromIndexes
    const [to] = payload.toIndexes
    reorderSuperset(exercises, supersetIndex, start + from, start + to)
  },

  '@workout/SET_EXERCISE_NOTES'(
    state: WorkoutState,
    { exerciseIndex, notes }: { exerciseIndex: number; notes?: string | null },
  ) {
    rowAt(state, exerciseIndex).notes = notes
  },

  '@workout/SET_EXERCISE_METRIC'(
    state: WorkoutState,
    { exerciseIndex, metric }: { exerciseIndex: number; metric: ExerciseMetric },
  ) {
    rowAt(state, exerciseIndex).metric = metric
  },

  '@workout/SET_EXERCISE_TEMPO'(
    state: WorkoutState,
    { exerciseIndex, tempo }: { exerciseIndex: number; tempo: string | null },
  ) {
    for (const set of rowAt(state, exerciseIndex).sets) set.tempo = tempo
  },
}
