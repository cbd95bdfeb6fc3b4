/*
 * Runs the list helpers over a few lifts, chosen so that ties, absent values and empty lists all
 * occur. Most checks are rows of one table: `got` is worked out while the table is built, and a
 * single body compares it with `want`. Sorting in place would escape those rows, so it has its own
 * test.
 */
import { expect, it } from 'vitest'
import {
  any,
  arrGroupBy,
  average,
  chunk,
  distinct,
  distinctByKey,
  getMinMaxRange,
  groupBy,
  last,
  max,
  merge,
  min,
  orderBy,
  orderByDescending,
  random,
  range,
  sum,
  sumObj,
  toMap,
} from './lists'

interface Lift {
  id: string
  kg?: number
  /**
   * Text with the year first and fixed widths sorts alphabetically as it does by date, so the rows
   * for text and for dates want the same order.
   */
  at?: string
}

/**
 * Shares its 80 kg with `row`, which makes the tie that ordering, grouping and `min` have to
 * settle.
 */
const bench: Lift = { id: 'bench', kg: 80, at: '2026-03-01' }
const squat: Lift = { id: 'squat', kg: 120, at: '2026-01-15' }
const row: Lift = { id: 'row', kg: 80, at: '2026-02-01' }
/**
 * Has neither weight nor date, for the rows about absent values.
 */
const plank: Lift = { id: 'plank' }
/**
 * `plank` stands second, so the rows that want it last show that it was moved.
 */
const lifts = [bench, plank, squat, row]
const loaded = [bench, squat, row]
/**
 * `max` and `min` accept no absent value, hence the 0.
 */
const kg = (lift: Lift) => lift.kg ?? 0

// Ordering `lifts` compares the keys 80, none, 120 and 80. The one without a key goes last in both
// directions, and `bench` stays ahead of `row` because the sort is stable. In the row for `merge`,
// the second squat with 1 kg is dropped since its id is already there. In the one for `random`,
// 0.999 * 3 is rounded down to index 2.
it.each([
  { name: 'sums, an absent value counting nothing', got: sum(lifts, (l) => l.kg), want: 280 },
  { name: 'sums nothing to 0', got: sum([]), want: 0 },
  { name: 'has no average of nothing', got: average([]), want: Number.NaN },
  { name: 'averages', got: average([1, 2, 6]), want: 3 },
  {
    name: 'orders by number: ties stay, absent last',
    got: orderBy(lifts, (l) => l.kg),
    want: [bench, row, squat, plank],
  },
  {
    name: 'orders downwards: ties stay, absent last',
    got: orderByDescending(lifts, (l) => l.kg),
    want: [squat, bench, row, plank],
  },
  {
    name: 'orders by text',
    got: orderBy(loaded, (l) => l.at),
    want: [squat, row, bench],
  },
  {
    name: 'orders by date',
    got: orderBy(loaded, (l) => new Date(l.at ?? 0)),
    want: [squat, row, bench],
  },
  { name: 'finds the item with the largest value', got: max(loaded, kg), want: squat },
  { name: 'finds the first of equal smallest items', got: min(loaded, kg), want: bench },
  { name: 'has no largest item in an empty list', got: max([], kg), want: undefined },
  { name: 'finds the largest of negative values', got: max([-3, -1, -2], (n) => n), want: -1 },
  {
    name: 'groups in input order',
    got: groupBy(loaded, kg),
    want: { 80: [bench, row], 120: [squat] },
  },
  {
    name: 'lists groups by first occurrence, not by the size of a number',
    got: arrGroupBy([squat, bench, row], kg),
    want: [
      { key: 120, value: [squat] },
      { key: 80, value: [bench, row] },
    ],
  },
  { name: 'keeps the first item of a key', got: distinctByKey(loaded, kg), want: [bench, squat] },
  { name: 'keeps first-seen order', got: distinct(['b', 'a', 'b']), want: ['b', 'a'] },
  {
    name: 'maps by key',
    got: toMap([bench, squat], (l) => l.id),
    want: { bench, squat },
  },
  {
    name: 'merges only new keys, in the order of the other list',
    got: merge([squat], [row, { ...squat, kg: 1 }, bench], (l) => l.id),
    want: [squat, row, bench],
  },
  { name: 'cuts runs, the last one shorter', got: chunk([1, 2, 3], 2), want: [[1, 2], [3]] },
  { name: 'counts from 0', got: range(3), want: [0, 1, 2] },
  { name: 'counts nothing below 0', got: range(-1), want: [] },
  { name: 'sees the last of none', got: last([]), want: undefined },
  { name: 'sees that a list has items', got: [any([0]), any([])], want: [true, false] },
  { name: 'takes the last item at random', got: random([1, 2, 3], () => 0.999), want: 3 },
  {
    name: 'adds records by key',
    got: sumObj([{ PL: 1, DE: 2 }, { PL: 3 }]),
    want: { PL: 4, DE: 2 },
  },
  {
    name: 'measures a range',
    got: getMinMaxRange(loaded, kg),
    want: { minValue: 80, maxValue: 120, equal: false },
  },
  { name: 'leaves the range of nothing open', got: getMinMaxRange([], kg), want: {} },
])('$name', ({ got, want }) => {
  // `toEqual` treats NaN as equal to itself and ignores prototypes, so the records without one
  // from `toMap` and `groupBy` match plain literals. It ignores the order of keys too, which is
  // why `arrGroupBy` is checked as a list.
  expect(got).toEqual(want)
})

// `sort` works in place, and `orderBy` accepts a readonly list. It sorts an array of its own, so
// the caller's order has to survive.
it('leaves the list it sorts alone', () => {
  const list = [3, 1, 2]
  orderBy(list, (n) => n)
  expect(list).toEqual([3, 1, 2])
})
