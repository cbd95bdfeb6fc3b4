/*
 * Defines the edits of a cycle unit once, for the different stores that hold one. A store passes
 * an `update` that finds its unit and runs the edit on a draft; `unitActions` turns that into a
 * set of actions which change the draft in place. Removing by key and copying work across units,
 * so they are separate functions that a store calls within its own draft.
 */
import type { ExerciseDto, SetType } from '#/api'
import { logger } from '#/services/logging/logger'
import { randomId } from '#/utils/ids'
import { renumber } from '#/workout/arithmetic/supersets'
import { type Indexes, rangeSwapExercises, reorderSuperset } from '#/workout/rows/moveRows'
import { removeExerciseOrSuperset, removeExerciseOrSupersetByKey } from '#/workout/rows/removeRows'
import { setSet } from '#/workout/rows/setTemplates'
import { mergeCycleSet, splitCycleSet } from './batches'
import type { CycleExercise, CycleSet, CycleUnit } from './records'
import { addCycleExercises, addCycleSet, loadCycleParameters } from './setDefaults'
import type { GeneratorWorkoutType, WorkoutTypeRanges } from './workoutTypes'

interface Move {
  fromIndexes: Indexes
  toIndexes: Indexes
}

/** Runs an edit on the draft of one unit, with the type whose ranges new sets get. */
type Update = (edit: (unit: CycleUnit, workoutType?: GeneratorWorkoutType) => void) => void

/**
 * Derived from the function, so a new action becomes part of the type by itself.
 */
export type UnitActions = ReturnType<typeof unitActions>

/** What can be done to a unit, in whichever store it lives. */
export const unitActions = (update: Update) => ({
  changeName: (name: string) =>
    update((unit) => {
      // In braces so that nothing is returned: immer throws when a draft was changed and another
      // value is returned as well.
      unit.name = name
    }),

  // The stores for a week and for a block pass no workout type, so there a new exercise starts
  // with the `default` ranges, 3 sets of 8 to 12.
  addExercise: (exercises: readonly ExerciseDto[], isSuperset: boolean) =>
    update((unit, workoutType) => addCycleExercises(unit, exercises, isSuperset, workoutType)),

  removeExercise: (exerciseIndex: number) =>
    update(({ exercises }) => removeExerciseOrSuperset(exercises, exerciseIndex)),

  reorderExercises: ({ fromIndexes, toIndexes }: Move) =>
    update(({ exercises }) => rangeSwapExercises(exercises, fromIndexes, toIndexes)),

  // Moves one member at a time, so only the first index of each side counts.
  reorderSuperset: ({ fromIndexes: [from], toIndexes: [to] }: Move, memberIndex: number) =>
    update(({ exercises }) => reorderSuperset(exercises, memberIndex, from, to)),

  setExerciseNotes: (exerciseIndex: number, notes: CycleExercise['notes']) =>
    update(({ exercises: { [exerciseIndex]: exercise } }) => {
      if (exercise) exercise.notes = notes
    }),

  addSet: (exerciseIndex: number, type: SetType) =>
    update(({ exercises: { [exerciseIndex]: exercise } }, workoutType) => {
      if (exercise) addCycleSet(exercise, type, workoutType)
    }),

  setSet: (exerciseIndex: number, setIndex: number, changes: Partial<CycleSet>) =>
    update(({ exercises }) => setSet(exercises, exerciseIndex, setIndex, changes)),

  removeSet: (exerciseIndex: number, setIndex: number) =>
    update(({ exercises }) => removeCycleSet(exercises, exerciseIndex, setIndex)),

  // Without such an exercise the edit gets a throwaway list, and the unit stays as it is.
  splitSets: (exerciseIndex: number, setIndex: number) =>
    update(({ exercises }) => splitCycleSet(exercises[exerciseIndex]?.sets ?? [], setIndex)),

  mergeSets: (exerciseIndex: number, setIndex: number) =>
    update(({ exercises }) => mergeCycleSet(exercises[exerciseIndex]?.sets ?? [], setIndex)),

  loadParameters: (ranges: WorkoutTypeRanges) =>
    update((unit) => loadCycleParameters(unit, ranges)),
})

/** An exercise goes with its last set. */
function removeCycleSet(exercises: CycleExercise[], exerciseIndex: number, setIndex: number) {
  const sets = exercises[exerciseIndex]?.sets
  sets?.splice(setIndex, 1)
  // False for a missing exercise too, since its `sets` is undefined and not empty.
  if (sets?.length === 0) removeExerciseOrSuperset(exercises, exerciseIndex)
}

export function removeExercises(units: readonly CycleUnit[], keys: readonly string[]) {
  for (const { exercises } of units) {
    // By key and not by index, because each removal shifts the exercises behind it.
    for (const key of keys) removeExerciseOrSupersetByKey(exercises, key)
  }
}

/** `source` and `target` may be the same unit. */
export function copyToExercise(
  source: CycleUnit | undefined,
  target: CycleUnit | undefined,
  keys: readonly string[],
) {
  if (!source || !target) return logger.error('One of the specified cycles does not exist.')
  // Copied before `target` is touched, as both may be the same list. The units and sets are copied
  // too, so that a later edit of the copy doesn't reach the original. The old keys stay for now,
  // because the choice below goes by them.
  const copies = source.exercises.map((exercise) => ({
    ...exercise,
    units: [...exercise.units],
    sets: exercise.sets.map((set) => ({ ...set })),
  }))
  // The others are taken out one by one, so that what is left of two supersets never joins.
  for (const { key } of source.exercises) {
    if (!keys.includes(key)) removeExerciseOrSupersetByKey(copies, key)
  }
  // New keys keep a copy apart from its original, also when exercises are removed by key in all
  // weeks.
  target.exercises.push(...copies.map((copy) => ({ ...copy, key: randomId() })))
  // The copies still have the numbers from their source, so the whole list is numbered again.
  renumber(target.exercises)
}
