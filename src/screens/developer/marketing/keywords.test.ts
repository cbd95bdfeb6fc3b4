/*
 * Pins down how pasted text becomes keywords and how ticking changes a list.
 */
import { expect, test } from 'vitest'
import { readKeys, toggleKey } from './keywords'

// In the first case the row with EXACT in its third cell yields the second cell, squat, and the
// other row yields its third, deadlift.
test.each([
  [
    'both kinds of export',
    'id,a,b\n1, squat ,EXACT\r\n2,x, deadlift\n',
    ',',
    ['squat', 'deadlift'],
  ],
  ['an export with short lines', 'id,a,b\n1,squat\n\n2,row,BOARD', '\n', ['row']],
  ['one line as current keywords', 'squat, row', '\n', ['squat, row']],
  ['one line as keywords to merge', 'squat, row,', ',', ['squat', 'row', '']],
  ['lines whose first has no comma', 'squat\n row, curl', '\n', ['squat', 'row, curl']],
] as const)('reads %s', (_, text, separator, keys) => {
  expect(readKeys(text, separator)).toEqual(keys)
})

test('a ticked keyword is sorted in by its codes, an unticked one leaves everywhere', () => {
  expect(toggleKey(['b', 'C'], 'a')).toEqual(['C', 'a', 'b'])
  expect(toggleKey(['b', 'a', 'b'], 'b')).toEqual(['a'])
})
