/*
 * Checks how sets are split and merged in the generator, and what becomes of sets and supersets
 * when exercises are copied or turned into a plan day. Supersets are written as short strings, so
 * that a grouping before and after can be compared at a glance.
 */
import { produce } from 'immer'
import { describe, expect, it } from 'vitest'
import { generatedDay } from '#/state/plans/draft/newDays'
import type { SupersetRow } from '#/workout/arithmetic/supersets'
import { printRows, type TestRow } from '#/workout/rows/testRows'
import { mergeCycleSet, splitCycleSet } from './batches'
import { planDayOf } from './planDay'
import type { CycleSet } from './records'
import { testCycleSet, testUnit } from './testUnits'
import { copyToExercise } from './unitEdits'

/**
 * Prints the exercise id in place of the key, because copies get keys of their own but should read
 * like their originals.
 */
const print = (rows: (SupersetRow & { exerciseId: string })[]) =>
  printRows(rows.map((row) => ({ ...row, key: row.exerciseId, sets: [] }) as TestRow))

/**
 * Has the form that splitting gives to a set, so it serves both as expected result and as input
 * for merging.
 */
const single = (fields?: Partial<CycleSet>) => testCycleSet({ sets: 1, isSplit: true, ...fields })
const drop = testCycleSet({ type: 'DROPSET' })

describe('splitting', () => {
  // A count of 0 yields no copies. Next to the drop set the group is 1 of 2 sets and vanishes;
  // alone it is the whole list, so it stays and becomes a single set.
  it.each([
    {
      name: 'stops at the next type',
      sets: [testCycleSet({ sets: 2 }), drop],
      split: [single(), single(), drop],
    },
    { name: 'takes no count as one', sets: [testCycleSet({ sets: undefined })], split: [single()] },
    {
      name: 'drops one that counts as no set',
      sets: [testCycleSet({ sets: 0 }), drop],
      split: [drop],
    },
    { name: 'never drops the last one', sets: [testCycleSet({ sets: 0 })], split: [single()] },
  ])('$name', ({ sets, split }) => {
    splitCycleSet(sets, 0)
    expect(sets).toEqual(split)
  })
})

describe('merging', () => {
  // The last 3 in the first case is the drop set, which lies outside the type group and keeps its
  // count. In the last case each split set counts as one whatever its `sets` says, which gives 2
  // and not 10.
  it.each([
    {
      name: 'joins neighbours only',
      sets: [single(), single(), single({ minReps: 10 }), single(), drop],
      counts: [2, 1, 1, 3],
    },
    {
      name: 'tells an intensity from none',
      sets: [single({ intensity: '8' }), single()],
      counts: [1, 1],
    },
    {
      name: 'keeps the number of sets after parameters were loaded',
      sets: [single({ sets: 5 }), single({ sets: 5 })],
      counts: [2],
    },
  ])('$name', ({ sets, counts }) => {
    mergeCycleSet(sets, 0)
    expect(sets).toMatchObject(counts.map((count) => ({ sets: count, isSplit: false })))
  })
})

// The result follows the order of the unit, not that of `kept`: `ecb` still gives `[b c] e`. A
// superset with one member left becomes a plain exercise, and leftovers of two supersets don't
// join, as `a d` shows.
describe.each([
  { from: '[a +b c]', kept: 'b', left: 'b' },
  { from: '[a +b c]', kept: 'ac', left: '[a c]' },
  { from: '[a +b +c d] e', kept: 'ecb', left: '[b c] e' },
  { from: '[a b] [c d]', kept: 'ad', left: 'a d' },
  { from: '[a +b c] [d +e f]', kept: 'abef', left: '[a b] [e f]' },
])('$kept of $from is $left', ({ from, kept, left }) => {
  it('when they are copied', () => {
    // The unit is source and target at once, so the copies land behind the originals.
    const unit = produce(testUnit(from), (draft) => copyToExercise(draft, draft, [...kept]))
    expect(print(unit.exercises)).toBe(`${from} ${left}`)
    expect(new Set(unit.exercises.map(({ key }) => key)).size).toBe(unit.exercises.length)
  })

  it('when the others have no sets for the plan', () => {
    const unit = testUnit(from)
    for (const exercise of unit.exercises) {
      if (!kept.includes(exercise.key)) exercise.sets = [testCycleSet({ sets: 0 })]
    }
    expect(print(generatedDay(planDayOf(unit)).exercises)).toBe(left)
  })
})

it('gives a plan as many sets as the generated ones stand for', () => {
  const sets = [
    testCycleSet({ type: 'WARM_UP', sets: 2, tempo: '3', restTime: 0 }),
    single({ sets: 4, intensity: '8', tempo: '31', additionalWeight: '5', restTime: 90_000 }),
    testCycleSet({ sets: undefined }),
    testCycleSet({ type: 'DROPSET', sets: 1, restTime: 60_000 }),
  ]
  // The counts give 2 + 1 + 0 + 1 rows: the split set stands for one despite its 4, and a missing
  // count adds none here, although splitting takes it as one. A rest of 0 stays 0 and does not
  // turn into null.
  expect(planDayOf(testUnit('a', sets)).exercises[0]?.sets).toMatchObject([
    { sequence: 1, type: 'WARM_UP', minReps: 8, maxReps: 12, tempo: null, minRestTimeMs: 0 },
    { sequence: 2, type: 'WARM_UP' },
    { sequence: 3, goalPercent: '8', tempo: '31X0', additionalWeight: '5', minRestTimeMs: 90_000 },
    { sequence: 4, type: 'DROPSET', minRestTimeMs: null },
  ])
})
