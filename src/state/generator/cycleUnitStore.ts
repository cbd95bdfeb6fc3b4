import { produce } from 'immer'
import { create } from 'zustand'
import { i18n } from '#/localization/i18n'
import { isEqualWith } from '#/utils/records'
import type { CycleUnit } from './records'
import { restartSets } from './setDefaults'
import { removeExercises, type UnitActions, unitActions } from './unitEdits'
import type { GeneratorWorkoutType } from './workoutTypes'

interface CycleUnitState {
  unit: CycleUnit
  workoutType?: GeneratorWorkoutType
  actions: UnitActions
  /** Another type names the unit after itself, and gives the sets that it has already its ranges. */
  initConfig(workoutType: GeneratorWorkoutType): void
  /** Whether something was typed that another type would undo. */
  isTyped(): boolean
  batchRemoveExercises(keys: readonly string[]): void
  reset(): void
}

const emptyUnit: CycleUnit = { name: '', unitSequence: 0, exercises: [] }

const begunAs = (workoutType: GeneratorWorkoutType, unit: CycleUnit): CycleUnit => ({
  ...produce(unit, (draft) => restartSets(draft, workoutType)),
  name: i18n.t(`workout_generator.workout_types.${workoutType}.title`),
})

/** The single day that is being generated. It waits here until it is saved. */
export const useCycleUnitStore = create<CycleUnitState>()((set, get) => {
  const change = (edit: (unit: CycleUnit) => void) => set({ unit: produce(get().unit, edit) })
  return {
    unit: emptyUnit,
    actions: unitActions((edit) => change((unit) => edit(unit, get().workoutType))),

    initConfig(workoutType) {
      const { unit, workoutType: current } = get()
      if (workoutType === current && unit !== emptyUnit) return
      set({ workoutType, unit: begunAs(workoutType, unit) })
    },

    isTyped() {
      const { unit, workoutType } = get()
      if (!workoutType || unit === emptyUnit) return false
      return !isEqualWith(unit, begunAs(workoutType, unit))
    },

    batchRemoveExercises: (keys) => change((unit) => removeExercises([unit], keys)),
    reset: () => set({ unit: emptyUnit }),
  }
})
