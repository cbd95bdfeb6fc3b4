/*
 * Checks the two sentences of weightOverview against their full English wording, from an empty
 * history up to three entries in mixed order.
 */
import { beforeAll, expect, it } from 'vitest'
import type { WeightMeasurementDto } from '#/api'
import { i18nInit } from '#/localization/i18n'
import { weightOverview } from './weightOverview'

// The sentences are read from i18n directly, without a component or provider, so the translations
// have to be loaded before the first case runs.
beforeAll(i18nInit)

/**
 * Only the fields the overview needs are filled in, hence the cast. The small numbers for
 * createdAt matter just by their order.
 */
const entry = (createdAt: number, weight: number, goal?: number) =>
  ({ createdAt, weight, goal }) as WeightMeasurementDto

it.each([
  { name: 'says nothing without entries', history: [] },
  { name: 'names no distance without a goal', history: [entry(1, 80)] },
  { name: 'has no distance to name at the goal', history: [entry(1, 75, 75)] },
  {
    name: 'has only the goal to tell of one entry',
    history: [entry(1, 80, 75)],
    toGoal: 'There are 5 kg left to achieve your goal!',
  },
  {
    name: 'leaves nothing to lose below the goal',
    history: [entry(3, 79.3, 80), entry(2, 79.6, 80), entry(1, 82, 80)],
    toGoal: 'Goal achieved',
    change: 'Your weight decreased by 0.3 kg since the last measurement',
  },
  {
    name: 'gives no amount for no change',
    history: [entry(2, 80), entry(1, 80.02)],
    change: 'Your weight has not changed since the last measurement',
  },
  {
    name: 'compares the two latest days, wherever they stand',
    history: [entry(2, 80), entry(1, 90), entry(3, 81.5)],
    change: 'Your weight increased by 1.5 kg since the last measurement',
  },
])('$name', ({ history, toGoal, change }) => {
  // toEqual treats an undefined property like a missing one, so a case that leaves out toGoal or
  // change expects no text there.
  expect(weightOverview(history, (kilograms) => `${kilograms} kg`)).toEqual({ toGoal, change })
})
