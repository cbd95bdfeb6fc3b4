/*
 * Checks that an id made from the same parts is the same again.
 */
import { expect, it } from 'vitest'
import { namedId } from './ids'

it('names a record by user, time and chance', () => {
  const parts = {
    userName: 'ann',
    userId: '6f9619ff-8b86-4d01-b42d-00cf4fc964ff',
    now: 1,
    random: 0.5,
  }
  const id = namedId(parts)
  // The third group of a UUID opens with its version, here 5, the one hashed from a name.
  expect(id).toMatch(/^[\da-f]{8}-[\da-f]{4}-5/)
  expect(namedId(parts)).toBe(id)
  expect(namedId({ ...parts, random: 0.6 })).not.toBe(id)
})
