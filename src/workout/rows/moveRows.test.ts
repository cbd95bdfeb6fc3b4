/*
 * Checks that rows and supersets move as blocks and that sequences and superset marks still fit
 * afterwards. The move cases write the rows as short text, change them through `edit` and compare
 * the printed result. `printRows` puts a stale `sequence` before its row, so the expected text
 * also proves the renumbering.
 */
import { expect, it } from 'vitest'
import {
  type Indexes,
  mapSupersetsToNestedArray,
  rangeSwapExercises,
  reorderSuperset,
} from './moveRows'
import { edit, parseRows, printRows } from './testRows'

// `from` and `to` are positions before the move. Moving `a` from 0 to 3 takes it out first, so it
// lands at index 3 of the shortened list, behind `d`.
it.each<{ name: string; from: Indexes; to: Indexes; moved: string }>([
  { name: 'a row down', from: [0], to: [3], moved: 'b [c d] a [e f] g' },
  { name: 'a row up past a superset', from: [6], to: [4, 5], moved: 'a b [c d] g [e f]' },
  { name: 'a row down past a superset', from: [1], to: [2, 3], moved: 'a [c d] b [e f] g' },
  { name: 'a superset down', from: [2, 3], to: [4, 5], moved: 'a b [e f] [c d] g' },
  { name: 'a superset up', from: [4, 5], to: [1], moved: 'a [e f] b [c d] g' },
  { name: 'nothing', from: [2, 3], to: [2, 3], moved: 'a b [c d] [e f] g' },
])('moves $name', ({ from, to, moved }) => {
  const rows = edit('a b [c d] [e f] g', (draft) => rangeSwapExercises(draft, from, to))
  expect(printRows(rows)).toBe(moved)
})

// With `at: 0` the plain row `p` is asked for, so nothing moves although 1 and 3 lie in a
// superset.
it.each([
  { name: 'a member', at: 2, from: 1, to: 3, moved: 'p [b +c a] [d e]' },
  { name: 'nothing beside a plain row', at: 0, from: 1, to: 3, moved: 'p [a +b c] [d e]' },
])('moves $name within a superset', ({ at, from, to, moved }) => {
  const rows = edit('p [a +b c] [d e]', (draft) => reorderSuperset(draft, at, from, to))
  expect(printRows(rows)).toBe(moved)
})

// The superset takes the key of its last member, here `c`, and its indexes are those of the whole
// list.
it('lists supersets as one thing to drag', () => {
  const items = mapSupersetsToNestedArray(parseRows('p [a +b c] q'))
  const dragged = items.map(({ entity, key, indexes }) => {
    const entries = [entity].flat().map(({ exercise, index }) => `${exercise.key}${index}`)
    return { entries: entries.join(' '), key, indexes }
  })
  expect(dragged).toEqual([
    { entries: 'p0', key: 'p', indexes: [0] },
    { entries: 'a1 b2 c3', key: 'c', indexes: [1, 3] },
    { entries: 'q4', key: 'q', indexes: [4] },
  ])
})
