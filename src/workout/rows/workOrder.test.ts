import { expect, it } from 'vitest'
import { parseRows } from './testRows'
import {
  findPlaceToGoOn,
  getFirstNotCompletedExerciseSet,
  getNextExerciseSet,
  isFirstNonCompletedSet,
} from './workOrder'

it('works plain rows through and lets the members of a superset take turns', () => {
  const rows = parseRows('p:2 [a:3 b:2] e:0 q')
  const worked: string[] = []
  for (;;) {
    const next = getFirstNotCompletedExerciseSet(rows)
    if (!next) break
    expect(isFirstNonCompletedSet(next.exerciseIndex, next.setIndex, rows)).toBe(true)
    const set = rows[next.exerciseIndex]!.sets[next.setIndex]!
    set.wasDone = true
    worked.push(set.key)
  }
  expect(worked.join(' ')).toBe('p1 p2 a1 b1 a2 b2 a3 q1')
  // Another set would be added there.
  expect(findPlaceToGoOn(rows)).toEqual({ exerciseIndex: 4, setIndex: 0 })
})

it.each([
  { name: 'the next set of a plain row', rows: 'a:2 b', after: [0, 0], next: [0, 1] },
  { name: 'the next row after the last set', rows: 'a:2 b', after: [0, 1], next: [1, 0] },
  {
    name: 'nothing after the very last set',
    rows: 'a b:2',
    after: [1, 1],
    next: [1, 1],
    last: true,
  },
  { name: 'the next member', rows: '[a:2 b:2]', after: [0, 1], next: [1, 1] },
  {
    name: 'past a shorter member to a plain row',
    rows: '[a:3 b:2] c',
    after: [0, 2],
    next: [2, 0],
  },
  {
    name: 'past a shorter member to the next one',
    rows: '[a:3 +b:2 c:3]',
    after: [0, 2],
    next: [2, 2],
  },
  { name: 'a shorter member that ends the list', rows: '[a:3 b:2]', after: [0, 2], next: [1, 0] },
  { name: 'back to the first member', rows: 'p [a:2 +b:3 c:3]', after: [3, 1], next: [1, 2] },
  { name: 'out of the superset', rows: '[a:2 b:2] c', after: [1, 1], next: [2, 0] },
  { name: 'beyond the list', rows: '[a:2 b:2]', after: [1, 1], next: [2, 0], last: true },
])('goes on with $name', ({ rows, after, next, last = false }) => {
  expect(getNextExerciseSet(parseRows(rows), after[0]!, after[1]!)).toEqual({
    exerciseIndex: next[0],
    setIndex: next[1],
    isLastSet: last,
  })
})
