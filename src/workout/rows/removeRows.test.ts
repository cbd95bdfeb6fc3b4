/*
 * Checks that removing a row or a set leaves superset marks, sequences and the remaining sets in
 * order. The first cases call the removal functions on rows written as text, where `a:3` has three
 * sets and a plain `a` has one. The last ones send the action through `run`, once with the default
 * config and once with that of a routine being edited.
 */
import { expect, it } from 'vitest'
import { printState, run, testState } from '../state/testState'
import {
  removeExerciseOrSuperset,
  removeExerciseOrSupersetByKey,
  removeSetOrSuperset,
} from './removeRows'
import { edit, printRows } from './testRows'

// Marks are repaired over the whole list, not just around the gap: without `a`, `[b +c d [e f]`
// becomes `[b c] d [e f]`.
it.each([
  { name: 'a plain row', rows: 'a b [c d]', index: 0, left: 'b [c d]' },
  { name: 'one of two members', rows: 'a [b c] d', index: 1, left: 'a c d' },
  { name: 'the first member', rows: '[a b] [c +d e]', index: 2, left: '[a b] [d e]' },
  { name: 'a middle member', rows: '[a +b +c d] e', index: 1, left: '[a +c d] e' },
  { name: 'the last member', rows: '[a +b c] [d e]', index: 2, left: '[a b] [d e]' },
  { name: 'a member on its own', rows: 'a +b c', index: 1, left: 'a c' },
  { name: 'a row beside wrong marks', rows: 'a [b +c d [e f]', index: 0, left: '[b c] d [e f]' },
  { name: 'the member that held the last mark', rows: '+a +b c] +d', index: 2, left: '[a +b d]' },
])('removes $name and keeps the marks right', ({ rows, index, left }) => {
  expect(printRows(edit(rows, (draft) => removeExerciseOrSuperset(draft, index)))).toBe(left)
  // A row with a single set goes with that set.
  expect(printRows(edit(rows, (draft) => removeSetOrSuperset(draft, index, 0)))).toBe(left)
})

it('removes by key, and nothing for an unknown key', () => {
  const rows = '[a b] c'
  expect(printRows(edit(rows, (draft) => removeExerciseOrSupersetByKey(draft, 'a')))).toBe('b c')
  // The unknown key gives index -1, which must stop before `splice`, since that would take the
  // last row.
  expect(printRows(edit(rows, (draft) => removeExerciseOrSupersetByKey(draft, 'x')))).toBe(rows)
})

// `at` holds the row index and the set index, both from zero. Keys keep their old numbers, so `a1
// a3` shows that the second set went. A shorter member such as `b:1` loses nothing at index 1.
it.each([
  { name: 'a plain row', rows: 'a:3 b:3', at: [0, 1], left: ['a1 a3', 'b1 b2 b3'] },
  { name: 'every member', rows: '[a:2 b:3] c:2', at: [1, 0], left: ['a2', 'b2 b3', 'c1 c2'] },
  { name: 'members only', rows: '[a:2 +b:2 c:2', at: [0, 1], left: ['a1', 'b1', 'c1 c2'] },
  { name: 'the members that have it', rows: '[a:2 b:1]', at: [0, 1], left: ['a1', 'b1'] },
  { name: 'a member that has no other', rows: '[a:2 b:1] c:1', at: [0, 0], left: ['a2', 'c1'] },
])('removes a set from $name', ({ rows, at, left }) => {
  const after = edit(rows, (draft) => removeSetOrSuperset(draft, at[0]!, at[1]!))
  expect(after.map(({ sets }) => sets.map(({ key }) => key).join(' '))).toEqual(left)
  for (const { sets } of after) {
    expect(sets.map(({ sequence }) => sequence)).toEqual(sets.map((_, index) => index + 1))
  }
})

// Both cases remove set index 1 of `curl`. In the first, `60x` has a weight and no reps, yet
// counts as typed and stays, while the empty set of `fly` goes.
it.each([
  {
    name: 'keeps what was typed in the others',
    rows: ['[curl 20x8! -', '+dip 10x8! 10x7!', '+row 60x8 60x', 'fly 9x9 -]'],
    after: ['[curl 20x8!', '+dip 10x8! 10x7!', '+row 60x8 60x', 'fly 9x9]'],
  },
  {
    name: 'takes the whole round out of a routine',
    rows: ['[curl 20x8 20x8', 'dip 10x8 10x7]'],
    config: { isEditMode: true, isRoutineMode: true },
    after: ['[curl 20x8', 'dip 10x8]'],
  },
])('removing a set of a superset $name', ({ rows, config, after }) => {
  const removal = { type: '@workout/REMOVE_SET', exerciseIndex: 0, setIndex: 1 } as const
  const before = testState(...rows)
  // Spreading an undefined config adds nothing, so the first case keeps the config from
  // `testState`.
  const { state } = run({ ...before, ...(config && { config }) }, removal)
  expect(printState(state)).toEqual(after)
})
