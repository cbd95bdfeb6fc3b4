/*
 * Checks the two texts made from a routine's sets: the message to share, and the ranges of rest,
 * reps and weight over the working sets. Rows come from the test builders and name only the fields
 * a case is about. The expected strings are English, so the locale is set first.
 */
import { beforeAll, expect, it } from 'vitest'
import type { RoutineSetDto } from '#/api'
import { setLocale } from '#/localization/i18n'
import { testExercise } from '../exercises/testExercise'
import { routineShareText, targetRanges } from './routineTexts'
import { testRoutine, testRoutineRow } from './testRoutine'

const bench = testExercise({ translations: { en: 'Bench Press' } })
const plank = testExercise({ translations: { en: 'Plank' }, units: ['TIME'] })

beforeAll(() => setLocale('en'))

it('shares the targets, in whichever field they are kept', () => {
  const exercises = [
    testRoutineRow('bench', [
      { reps: 6, maxReps: 9 },
      { minReps: 5, maxReps: 8 },
      { minReps: 4 },
      {},
    ]),
    testRoutineRow('plank', [{ maxReps: 45_000 }], { sequence: 2, units: plank.units }),
  ]
  // The first set gives 6 because `reps` goes before `maxReps`, the second its upper bound 8, the
  // third its only bound 4, and the empty set adds nothing.
  expect(routineShareText(testRoutine({ exercises }), { bench, plank })).toBe(
    'Push\n1. Bench Press\n6 8 4\n2. Plank\n00:45',
  )
})

it.each<[string, Partial<RoutineSetDto>[], object]>([
  [
    'equal working sets, without the warm-up',
    [
      { type: 'WARM_UP', maxReps: 15, weight: 20, timer: 30_000 },
      { maxReps: 8, weight: 60, maxRestTimeMs: 90_000 },
      { reps: 8, weight: 60, timer: 90_000 },
    ],
    { rest: '1:30', reps: '8 reps', weight: '60 kg' },
  ],
  [
    'different ones, a missing value as 0',
    [
      { maxReps: 12, weight: 60 },
      { maxReps: 8, weight: 70, timer: 60_000 },
    ],
    { rest: '0:00 - 1:00', reps: '8 - 12 reps', weight: '60 - 70 kg' },
  ],
  ['what no set asks for', [{ maxReps: 8 }], { reps: '8 reps' }],
  ['warm-ups alone', [{ type: 'WARM_UP', maxReps: 15, weight: 20 }], {}],
])('sums up the targets of %s', (_, sets, ranges) => {
  // `toEqual` treats an undefined property like an absent one, so a range left out of the table is
  // expected to be undefined.
  expect(targetRanges(testRoutineRow('bench', sets), bench, 'KG')).toEqual(ranges)
})
