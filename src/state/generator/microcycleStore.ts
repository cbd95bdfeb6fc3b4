/*
 * Holds the units of one week, together with the template they belong to. Initializing, adding and
 * removing units rebuild the list through `numbered`, which keeps `unitSequence` equal to the
 * index plus one. Edits inside units go through `change`, which runs them on an immer draft of the
 * list.
 */
import { produce } from 'immer'
import { create } from 'zustand'
import type { ProgramLoadIndicator } from '#/api'
import { range } from '#/utils/lists'
import { inScale } from './intensities'
import type { CycleTemplate, CycleUnit } from './records'
import { copyToExercise, removeExercises, type UnitActions, unitActions } from './unitEdits'

interface MicrocycleState {
  units: CycleUnit[]
  /** What the units were loaded from, or last saved as. */
  template?: CycleTemplate
  initialize(count: number): void
  addUnit(): void
  removeUnit(unitIndex: number): void
  /** The units are held on the scale of the plan, whichever the template was saved on. */
  load(template: CycleTemplate, loadIndicator: ProgramLoadIndicator | undefined): void
  actionsFor(unitIndex: number): UnitActions
  batchRemoveExercises(keys: readonly string[]): void
  /** Units are named by their `unitSequence`. */
  copyExercisesToUnit(between: { from: number; to: number }, keys: readonly string[]): void
  reset(): void
}

/**
 * Overwrites a number that a unit already has: when the first of three units is removed, those
 * numbered 2 and 3 become 1 and 2. The exercises are shared with the units passed in, not copied.
 */
export const numbered = (units: readonly Omit<CycleUnit, 'unitSequence'>[]): CycleUnit[] =>
  units.map((unit, index) => ({ ...unit, unitSequence: index + 1 }))

export const findUnit = (units: readonly CycleUnit[] | undefined, sequence: number) =>
  units?.find(({ unitSequence }) => unitSequence === sequence)

/** The week that is being defined. */
export const useMicrocycleStore = create<MicrocycleState>()((set, get) => {
  const change = (edit: (units: CycleUnit[]) => void) => set({ units: produce(get().units, edit) })
  return {
    units: [],
    // Replaces the units that are held, but leaves `template` as it is, because `set` merges.
    initialize: (count) => set({ units: numbered(range(count).map(() => ({ exercises: [] }))) }),
    addUnit: () => set({ units: numbered([...get().units, { exercises: [] }]) }),
    removeUnit: (unitIndex) =>
      set({ units: numbered(get().units.filter((_, index) => index !== unitIndex)) }),

    // An intensity of 8 on the RPE scale is held as 2 when the plan uses RIR.
    load: (template, loadIndicator) =>
      set({
        units: inScale(template.schema, { from: template.loadIndicator, to: loadIndicator }),
        template: { ...template, loadIndicator },
      }),

    // The computed key picks the unit out of the draft. With an index outside the list the edit
    // isn't run.
    actionsFor: (unitIndex) =>
      unitActions((edit) => change(({ [unitIndex]: unit }) => unit && edit(unit))),

    batchRemoveExercises: (keys) => change((units) => removeExercises(units, keys)),

    copyExercisesToUnit: ({ from, to }, keys) =>
      change((units) => copyToExercise(findUnit(units, from), findUnit(units, to), keys)),

    // `template` has to be named here: `set` merges, so leaving it out would keep the old one.
    reset: () => set({ units: [], template: undefined }),
  }
})
