/*
 * Writes logged sets into the rows of a workout, matched by their place: as goals to aim at, as
 * previous results to show, or as values of the set itself. The actions change the state they are
 * given in place. SET_GOAL_RESULTS builds on what LOAD_PREVIOUS has stored in prevResult, and
 * suggestWeight derives a goal from the same field.
 */
import type { WorkoutDto, WorkoutSetDto } from '#/api'
import { orderByDescending } from '#/utils/lists'
import { differInUnits, hasPrevGoalValidUnits } from '../arithmetic/exerciseUnits'
import { calculateWeightRPE } from '../arithmetic/rpeChart'
import { weightStep } from '../arithmetic/units'
import { getExercisesWithPrevious } from '../creation/loggedRows'
import type { ExerciseSetPosition } from '../rows/workOrder'
import { aimsOf, emptyGoal, loggedValues, plannedOf, textOf } from './building'
import type { WorkoutContext } from './context'
import { rowAt, setAt } from './positions'
import { noteCopiedWeight } from './takenValues'
import type { WorkoutState } from './types'

/** Goals and previous results. */
export const goalActions = {
  /** Takes the sets of a chosen log as goals; a routine, which is all goals, as its values. */
  '@workout/LOAD_GOAL'(
    state: WorkoutState,
    action: { exerciseIndex: number; sets: readonly WorkoutSetDto[]; addNewSets?: boolean },
  ) {
    const row = rowAt(state, action.exerciseIndex)
    // Cuts off what lies beyond the log: of three sets, two logged ones leave two.
    if (action.addNewSets) row.sets.splice(action.sets.length)
    row.sets.forEach((set, index) => {
      const logged = action.sets[index]
      // The rpe is taken out because only a goal receives it; the sets of a routine keep the one
      // they have.
      const { rpe, ...values } = aimsOf(logged)
      // A logged rest of 0 counts as none. The set's own rest is given up here even if the log
      // names no other, whereas LOAD_LATEST_GOALS keeps it.
      set.timer = logged?.timer || undefined
      if (state.config.isRoutineMode) Object.assign(set, values)
      else set.goal = { ...values, rpe }
    })
  },

  '@workout/LOAD_LATEST_GOALS'(
    state: WorkoutState,
    { history }: { history: readonly WorkoutDto[] },
    { successors }: WorkoutContext,
  ) {
    // The search for previous logs expects the newest first, and the caller's history may come in
    // any order.
    const newestFirst = orderByDescending(history, ({ startedAt }) => startedAt)
    // Each row travels along with its exercise's id, so that the log found for it can be written
    // straight into that row.
    const rows = state.workout.exercises.map((row) => ({ id: row.exerciseId, row }))
    for (const { exercise, log } of getExercisesWithPrevious(rows, newestFirst, successors)) {
      const { row } = exercise
      if (!log || differInUnits(log.row.units, row.units)) continue
      row.sets.forEach((set, index) => {
        const done = log.row.sets[index]
        const values = aimsOf(done)
        // Read before the goal is replaced, so that a planned range such as 8 to 12 outlives the
        // new values.
        const planned = plannedOf(set.goal ?? emptyGoal())
        set.timer = done?.timer || set.timer
        // The logged values are spread over the plan, where an empty one would wipe out what was
        // planned. Repetitions and weight therefore fall back by name: a log of 100 without
        // repetitions gives the weight 100 and leaves the planned repetitions.
        set.goal = {
          ...planned,
          ...values,
          isAdded: false,
          isOfDropSet: undefined,
          reps: values.reps ?? planned.reps,
          weight: values.weight ?? planned.weight,
        }
      })
    }
  },

  '@workout/LOAD_PREVIOUS'(
    state: WorkoutState,
    action: { exerciseIndex: number; sets: readonly WorkoutSetDto[]; startedAt: number },
  ) {
    const row = rowAt(state, action.exerciseIndex)
    row.goalDateTime = action.startedAt
    row.sets.forEach((set, index) => {
      // The units are stored with the result, so that a later change of the row's units can be
      // noticed before the values are copied.
      set.prevResult = { ...loggedValues(action.sets[index]), units: row.units }
    })
  },

  /** Fills in what was done last time. */
  '@workout/SET_GOAL_RESULTS'(
    state: WorkoutState,
    action: ExerciseSetPosition,
    { exercise }: WorkoutContext,
  ) {
    const row = rowAt(state, action.exerciseIndex)
    const set = setAt(state, action)
    if (!hasPrevGoalValidUnits(row, exercise)) return
    // With two units, a missing half becomes 0: a last weight of 60 without repetitions gives
    // 60x0. With any other number of units it stays empty.
    const missing = row.units.length === 2 ? '0' : null
    set.weight = set.prevResult?.weight ?? missing
    set.reps = set.prevResult?.reps ?? missing
    set.rpe = set.prevResult?.rpe ?? set.rpe
    set.bandWeights = set.prevResult?.bandWeights ?? []
    noteCopiedWeight(set)
  },
}

/**
 * Aims at the weight that the last result lets expect for the set's repetitions and effort. Bands
 * have only the weights they have, and those of the goal are what a tick logs. Of an assisting
 * machine, more repetitions take more weight, and not less.
 */
export function suggestWeight(
  state: WorkoutState,
  at: ExerciseSetPosition,
  { suggestsResults, weightUnit, exercise }: WorkoutContext,
) {
  const set = setAt(state, at)
  const { prevResult, reps, rpe } = set
  // The estimate needs a complete last result as well as the repetitions and effort of this set.
  // If one is missing, the goal stays as it is.
  const isKnown = prevResult?.weight && prevResult.reps && prevResult.rpe && reps && rpe
  if (!suggestsResults || set.weight || !isKnown || prevResult.units.includes('BAND')) return
  const { exerciseId } = rowAt(state, at.exerciseIndex)
  if (exercise(exerciseId)?.weightType === 'ASSISTED_WEIGHT') return
  const weight = calculateWeightRPE({
    weight: prevResult.weight,
    reps: prevResult.reps,
    rpe: prevResult.rpe,
    targetReps: reps,
    targetRPE: rpe,
    minIncrement: weightStep(weightUnit),
  })
  const planned = plannedOf(set.goal ?? emptyGoal())
  // Only the weight of the plan is replaced. The mark isAdded is cleared but passed on to
  // wasAdded, so that it isn't lost with the suggestion.
  set.goal = {
    ...planned,
    isAdded: false,
    wasAdded: planned.isAdded || planned.wasAdded,
    isOfDropSet: undefined,
    weight: textOf(weight),
  }
}
