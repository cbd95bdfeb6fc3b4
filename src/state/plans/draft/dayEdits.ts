/*
 * Changes what lies within one day of a plan draft: its name, its exercises and their sets. Each
 * edit takes the plan first and changes it in place, so it needs one that may be written to, which
 * the store provides through immer. Much of the work on rows goes to shared helpers that get the
 * whole list, since a superset spans several rows. Days are neither added nor moved here, so the
 * store doesn't renumber the plan after these edits.
 */
import type { ExerciseDto, SetType } from '#/api'
import { isWeightedReps, shouldShowTempo } from '#/workout/arithmetic/exerciseUnits'
import { getDefaultMetricForExercise } from '#/workout/arithmetic/metrics'
import { getSupersetExercises, markSuperset } from '#/workout/arithmetic/supersets'
import type { WorkoutPlanDraft as Plan, WorkoutPlanDraftSet } from '#/workout/plans/draft'
import { type Indexes, rangeSwapExercises } from '#/workout/rows/moveRows'
import { removeExerciseOrSuperset, removeSetOrSuperset } from '#/workout/rows/removeRows'
import { addExercises, addSet, cloneCurrentSet, copyUp, setSet } from '#/workout/rows/setTemplates'
import { changePlanSetType } from '#/workout/rows/setTypes'
import { type DayPlace, dayAt, type ExercisePlace, exerciseAt } from './places'

/**
 * A place that matches no day gives a fresh empty list, so whatever a helper adds to it reaches no
 * plan.
 */
const rowsAt = (plan: Plan, at: DayPlace) => dayAt(plan, at)?.exercises ?? []

export const dayEdits = {
  setWorkoutName(plan: Plan, at: DayPlace, name: string) {
    const day = dayAt(plan, at)
    if (day) day.name = name
  },

  addExercises(plan: Plan, at: DayPlace, exercises: readonly ExerciseDto[], index?: number) {
    // The bare name is the imported helper, not this method, so the call doesn't recurse. The same
    // holds for `addSet`, `cloneCurrentSet`, `setSet` and `copyUp` below.
    addExercises(rowsAt(plan, at), exercises, index)
  },

  addSuperset(plan: Plan, at: DayPlace, exercises: readonly ExerciseDto[]) {
    const rows = rowsAt(plan, at)
    // Taken before the rows are added: with one row present it is 1, so only the new rows from
    // index 1 on are marked.
    const first = rows.length
    addExercises(rows, exercises)
    markSuperset(rows.slice(first))
  },

  changeExercise(plan: Plan, at: ExercisePlace, exercise: ExerciseDto) {
    const row = exerciseAt(plan, at)
    if (!row) return
    // Eight repetitions must not become eight milliseconds.
    if (row.units.includes('TIME') !== exercise.units.includes('TIME')) {
      for (const set of row.sets) Object.assign(set, { minReps: undefined, maxReps: undefined })
    }
    // Values without a cell could not be cleared, and an intensity would still ask for a test.
    for (const set of row.sets) {
      if (!shouldShowTempo(exercise)) set.tempo = null
      if (!isWeightedReps(exercise)) set.goalPercent = undefined
      if (row.exerciseId !== exercise.id) set.additionalWeight = undefined
    }
    // The row takes on the new exercise last, because the checks above compare its old units and
    // id with the new ones.
    row.exerciseId = exercise.id
    row.units = [...exercise.units]
    row.metric = getDefaultMetricForExercise(exercise)
  },

  reorderExercises(plan: Plan, at: DayPlace, move: { fromIndexes: Indexes; toIndexes: Indexes }) {
    rangeSwapExercises(rowsAt(plan, at), move.fromIndexes, move.toIndexes)
  },

  removeExercise(plan: Plan, at: ExercisePlace) {
    removeExerciseOrSuperset(rowsAt(plan, at), at.exerciseIndex)
  },

  setNotes(plan: Plan, at: ExercisePlace, notes: string | null | undefined) {
    const row = exerciseAt(plan, at)
    if (row) row.notes = notes
  },

  setMinRestTimers(plan: Plan, at: ExercisePlace, restTimeMs: number) {
    const members = getSupersetExercises(rowsAt(plan, at), at.exerciseIndex)
    // Without superset members to go by, the row itself is used. A place without a row yields
    // undefined, which adds no sets.
    const sets = (members ?? [exerciseAt(plan, at)]).flatMap((row) => row?.sets ?? [])
    for (const set of sets) if (set.type !== 'DROPSET') set.minRestTimeMs = restTimeMs
  },

  addSet(plan: Plan, at: ExercisePlace) {
    addSet(rowsAt(plan, at), at.exerciseIndex)
  },

  cloneCurrentSet(plan: Plan, at: ExercisePlace, setIndex: number) {
    cloneCurrentSet(rowsAt(plan, at), at.exerciseIndex, setIndex)
  },

  removeSet(plan: Plan, at: ExercisePlace, setIndex: number) {
    removeSetOrSuperset(rowsAt(plan, at), at.exerciseIndex, setIndex)
  },

  changeSetType(plan: Plan, at: ExercisePlace, setIndex: number, type: SetType) {
    const row = exerciseAt(plan, at)
    if (row) changePlanSetType(row, setIndex, type)
  },

  setSet(plan: Plan, at: ExercisePlace, setIndex: number, values: Partial<WorkoutPlanDraftSet>) {
    setSet(rowsAt(plan, at), at.exerciseIndex, setIndex, values)
  },

  copyUp(plan: Plan, at: ExercisePlace, setIndex: number) {
    copyUp(rowsAt(plan, at), at.exerciseIndex, setIndex)
  },
}
