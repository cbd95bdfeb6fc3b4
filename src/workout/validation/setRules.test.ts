/*
 * Checks when a set has the values its units need, and how sets are labelled for the row, the
 * sheet and the ear. The expected words are those of the English dictionary, which is put in place
 * before the tests.
 */
import { beforeAll, expect, it } from 'vitest'
import type { SetUnit } from '#/api'
import { en } from '#/localization/dictionaries/en'
import { i18n } from '#/localization/i18n'
import { getIndexInvalidSet, isSetReadyToComplete } from './readiness'
import { getSequenceForDetails, getSetName, getSetSequence } from './setLabels'

beforeAll(() => {
  i18n.dictionary = en
})

const both: SetUnit[] = ['WEIGHT', 'REPS']

// A value of '0' counts as entered; only null is missing. With a single unit just its own field
// matters, so a band with repetitions but no weight stays open. `missing` defaults to 0, which is
// also the answer for a complete set.
it.each([
  { units: both, weight: '0', reps: '0', is: 'ready' },
  { units: both, weight: '0', reps: null, is: 'open', missing: 1 },
  { units: both, weight: null, reps: '8', is: 'open' },
  { units: both, weight: null, reps: null, is: 'open' },
  { units: ['TIME'] satisfies SetUnit[], weight: null, reps: '60000', is: 'ready' },
  { units: ['BAND'] satisfies SetUnit[], weight: '15', reps: null, is: 'ready' },
  { units: ['BAND'] satisfies SetUnit[], weight: null, reps: '8', is: 'open' },
])('$units with $weight and $reps is $is', ({ units, weight, reps, is, missing = 0 }) => {
  const set = { weight, reps }
  expect(isSetReadyToComplete(set, { units })).toBe(is === 'ready')
  expect(getIndexInvalidSet(set, { units })).toBe(missing)
})

it('labels sets in their row, in their sheet and for the ear', () => {
  const types = ['WARM_UP', 'NORMAL', 'NORMAL', 'DROPSET', 'NORMAL'] as const
  const sets = types.map((type, index) => ({ type, sequence: index + 1 }))
  const labels = (isSuperset: boolean) =>
    sets.map((set) => getSetSequence(set, { isSuperset, sets }))
  expect(labels(false)).toEqual(['W', '1', '2', 'D', '3'])
  expect(labels(true)).toEqual(['W', 'S1', 'S2', 'D', 'S3'])
  // Drop sets count as working sets here: the fourth set has one warm-up before it, so it is 4 - 1
  // = 3.
  expect(sets.map((set) => getSequenceForDetails(set, { sets }))).toEqual([
    'Warm up: 1',
    'Working set: 1',
    'Working set: 2',
    'Working set: 3',
    'Working set: 4',
  ])
  // A late warm-up shows that each type has its own count, up to and including the set itself.
  const warmUps = [...sets, { type: 'WARM_UP' as const, sequence: 6 }]
  const row = { isSuperset: false, sets: warmUps }
  expect(warmUps.map((set) => getSetName(set, row))).toEqual([
    'Warm up 1',
    'Set 1',
    'Set 2',
    'Drop set 1',
    'Set 3',
    'Warm up 2',
  ])
})
