/*
 * Tries the three-way merge of lists on cases written as short texts.
 */
import { expect, it } from 'vitest'
import { joinLists } from './joinLists'

/** "a1 b": an item a with the value 1, and b. */
const list = (text: string) =>
  text.split(' ').flatMap((item) => (item ? [{ key: item[0]!, value: item.slice(1) }] : []))

// In the second case `own` has left a and b as they were in `base`, so the stored side decides: a1
// stays, b stays out, and only the new c is appended.
it.each([
  { name: 'what both have added', base: 'a', own: 'a b', stored: 'a c', joined: 'a c b' },
  { name: 'the other changes', base: 'a b', own: 'a b c', stored: 'a1', joined: 'a1 c' },
  { name: 'its own changes', base: 'a b c', own: 'a1 c', stored: 'a b c d', joined: 'a1 c d' },
  { name: 'nothing twice', base: '', own: 'a b', stored: 'a', joined: 'a b' },
])('keeps $name', ({ base, own, stored, joined }) => {
  expect(joinLists({ base: list(base), own: list(own), stored: list(stored) })).toEqual(
    list(joined),
  )
})
