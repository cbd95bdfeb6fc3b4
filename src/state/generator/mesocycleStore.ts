/*
 * Holds the weeks of a block in one store and edits them through immer. `load` lays the same units
 * out in each week; after that, edits pass through `change`, which derives the next schema from
 * the held one. Edits within a unit come from `unitActions` and find their unit by index, while
 * copying finds both units by sequence number. The schema is also persisted, apart for each
 * window.
 */
import { produce } from 'immer'
import { create } from 'zustand'
import { persist } from '#/services/storage/persisted'
import { range } from '#/utils/lists'
import { findUnit, numbered } from './microcycleStore'
import { type CycleUnit, type CycleWeek, type MesocycleSchema, unitsShape } from './records'
import { copyToExercise, removeExercises, type UnitActions, unitActions } from './unitEdits'

interface UnitAddress {
  weekSequence: number
  unitSequence: number
}

interface MesocycleState {
  schema: MesocycleSchema
  /** Every week starts as these units, and their exercises have the same keys in all of them. */
  load(cycle: Omit<MesocycleSchema, 'weeks'> & { weeks: number; units: CycleUnit[] }): void
  actionsFor(weekIndex: number, unitIndex: number): UnitActions
  /** From every week that has them. */
  batchRemoveExercises(keys: readonly string[]): void
  copyExercisesToUnit(between: Record<'from' | 'to', UnitAddress>, keys: readonly string[]): void
}

/**
 * Undefined when the week or the unit is missing; `copyToExercise` then logs an error and copies
 * nothing.
 */
const unitAt = (weeks: CycleWeek[], { weekSequence, unitSequence }: UnitAddress) =>
  findUnit(weeks.find(({ sequence }) => sequence === weekSequence)?.units, unitSequence)

/** The block of weeks that is being defined. */
export const useMesocycleGeneratorStore = create<MesocycleState>()((set, get) => {
  const change = (edit: (weeks: CycleWeek[]) => void) =>
    set({ schema: produce(get().schema, ({ weeks }) => edit(weeks)) })
  return {
    schema: { loadIndicator: 'RIR', weeks: [] },

    load({ weeks: count, units, loadIndicator }) {
      // Each week gets unit objects of its own, but the exercises inside are shared between the
      // weeks. That works because immer copies what an edit touches, so a change in week 2 never
      // reaches week 1.
      const weeks = range(count).map((index) => ({ sequence: index + 1, units: numbered(units) }))
      set({ schema: { loadIndicator, weeks } })
    },

    actionsFor: (weekIndex, unitIndex) =>
      unitActions((edit) =>
        change((weeks) => {
          // Looked up again for each edit, so actions may be kept; an index that is gone changes
          // nothing.
          const unit = weeks[weekIndex]?.units[unitIndex]
          if (unit) edit(unit)
        }),
      ),

    batchRemoveExercises: (keys) =>
      change((weeks) => {
        // Copies have keys of their own, so they stay when their original is removed.
        for (const { units } of weeks) removeExercises(units, keys)
      }),

    copyExercisesToUnit: ({ from, to }, keys) =>
      change((weeks) => copyToExercise(unitAt(weeks, from), unitAt(weeks, to), keys)),
  }
})

persist(useMesocycleGeneratorStore, {
  name: 'cycle-generator-storage-2',
  fields: ['schema'],
  // Another window may define a block for another plan.
  isOwnToWindow: true,
  shapes: { schema: { weeks: [{ units: unitsShape }] } },
})
