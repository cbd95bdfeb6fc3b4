/*
 * Holds the exercises of one plan day and offers edits that can be called from outside React.
 * `action` wraps each edit: it runs on an immer draft of the rows held at that moment, and the
 * result becomes the new state. The edits themselves mostly come from the shared row helpers.
 */
import { produce } from 'immer'
import { create } from 'zustand'
import type { ExerciseDto } from '#/api'
import type { WorkoutPlanDraftExercise, WorkoutPlanDraftSet } from '#/workout/plans/draft'
import { type Indexes, rangeSwapExercises } from '#/workout/rows/moveRows'
import { removeExerciseOrSuperset, removeSetOrSuperset } from '#/workout/rows/removeRows'
import * as templates from '#/workout/rows/setTemplates'

type Rows = WorkoutPlanDraftExercise[]

export const useSinglePlanUnitStore = create<{ exercises: Rows }>()(() => ({ exercises: [] }))

/**
 * Binds an edit to the store: the caller passes only the values after `rows`. An edit has to
 * change `rows` in place.
 */
const action =
  <Values extends unknown[]>(edit: (rows: Rows, ...values: Values) => void) =>
  (...values: Values) =>
    useSinglePlanUnitStore.setState(({ exercises }) => ({
      exercises: produce(exercises, (rows) => edit(rows, ...values)),
    }))

/** Changes to one day of a plan that is edited on its own, set by set. */
export const singlePlanUnit = {
  /** Replaces the exercises of the day. */
  addExercises: action((rows, exercises: readonly ExerciseDto[], index?: number) => {
    // Emptied in place, since assigning a new array to `rows` would change only the local variable
    // and leave the draft as it was.
    rows.length = 0
    templates.addExercises(rows, exercises, index)
  }),
  changeExercise: action((rows, exerciseIndex: number, exerciseId: string) => {
    // An index without a row changes nothing. The sets of the row are kept under the new exercise.
    const row = rows[exerciseIndex]
    if (row) row.exerciseId = exerciseId
  }),
  reorderExercises: action((rows, move: Record<'fromIndexes' | 'toIndexes', Indexes>) =>
    rangeSwapExercises(rows, move.fromIndexes, move.toIndexes),
  ),
  removeExercise: action(removeExerciseOrSuperset),
  addSet: action(templates.addSet),
  insertWarmup: action(templates.insertWarmup),
  cloneCurrentSet: action(templates.cloneCurrentSet),
  removeSet: action(removeSetOrSuperset),
  setSet: action(templates.setSet<WorkoutPlanDraftSet>),
  copyUp: action(templates.copyUp),
  reset: () => useSinglePlanUnitStore.setState({ exercises: [] }),
}
