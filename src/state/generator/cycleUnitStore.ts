import { produce } from 'immer'
import { create } from 'zustand'
import { i18n } from '#/localization/i18n'
import type { CycleUnit } from './records'
import { restartRows } from './rowDefaults'
import { removeExercises, type UnitActions, unitActions } from './unitEdits'
import type { GeneratorWorkoutType } from './workoutTypes'

interface CycleUnitState {
  unit: CycleUnit
  workoutType?: GeneratorWorkoutType
  actions: UnitActions
  /** Names the unit after the type, and gives the rows that it has already the type's ranges. */
  initConfig(workoutType: GeneratorWorkoutType): void
  batchRemoveExercises(keys: readonly string[]): void
  reset(): void
}

const emptyUnit: CycleUnit = { name: '', unitSequence: 0, exercises: [] }

/** The single day that is being generated. It waits here until it is saved. */
export const useCycleUnitStore = create<CycleUnitState>()((set, get) => {
  const change = (edit: (unit: CycleUnit) => void) => set({ unit: produce(get().unit, edit) })
  return {
    unit: emptyUnit,
    actions: unitActions((edit) => change((unit) => edit(unit, get().workoutType))),

    initConfig(workoutType) {
      const name = i18n.t(`workout_generator.workout_types.${workoutType}.title`)
      const unit = produce(get().unit, (draft) => restartRows(draft, workoutType))
      set({ workoutType, unit: { ...unit, name } })
    },

    batchRemoveExercises: (keys) => change((unit) => removeExercises([unit], keys)),
    reset: () => set({ unit: emptyUnit }),
  }
})
