/*
 * Checks the order in which sets are worked and where a finished workout goes on.
 */
import { expect, it } from 'vitest'
import { parseRows } from './testRows'
import { findPlaceToGoOn, getFirstNotCompletedExerciseSet, getNextExerciseSet } from './workOrder'

// A member without a set for the round is skipped: `b:2` has none for the third, so a3 follows b2
// and q1 comes next, as `e:0` has no sets.
it.each([
  { rows: 'p:2 [a:3 b:2] e:0 q', order: 'p1 p2 a1 b1 a2 b2 a3 q1' },
  { rows: '[a:1 +b:3 c:2] [d e:2]', order: 'a1 b1 c1 b2 c2 b3 d1 e1 e2' },
])('$rows is worked $order, whoever asks', ({ rows: text, order }) => {
  const rows = parseRows(text)
  const worked: string[] = []
  let next = getFirstNotCompletedExerciseSet(rows)
  while (next) {
    const set = rows[next.exerciseIndex]!.sets[next.setIndex]!
    set.wasDone = true
    worked.push(set.key)
    next = getNextExerciseSet(rows, next)
  }
  expect(worked.join(' ')).toBe(order)
  expect(getFirstNotCompletedExerciseSet(rows)).toBeNull()
})

it('goes on with another set of the last exercise when all are done', () => {
  const rows = parseRows('a b:2')
  for (const { sets } of rows) for (const set of sets) set.wasDone = true
  // Both indexes count from zero, so this is the second set of `b`.
  expect(findPlaceToGoOn(rows)).toEqual({ exerciseIndex: 1, setIndex: 1 })
})
