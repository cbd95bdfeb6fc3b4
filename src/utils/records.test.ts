/*
 * Checks the helpers that sort, collect from and inspect plain records, including what they give
 * for missing or empty input.
 */
import { expect, it } from 'vitest'
import { getCountryList, isEmptyObject, nameof, sortObjKeysByValueDesc } from './records'

it.each([
  { name: 'equal values keep their order', record: { a: 3, b: 7, c: 3 }, keys: ['b', 'a', 'c'] },
  { name: 'no record', record: null, keys: [] },
])('sorts a record by value: $name', ({ record, keys }) => {
  // Compares the keys as a list, because `toEqual` on two records would pass in any order.
  expect(Object.keys(sortObjKeysByValueDesc(record))).toEqual(keys)
})

it('lists each country once, in alphabetical order', () => {
  // `DE` occurs twice, and the last record has no countries at all.
  const records = [{ countries: { PL: 3, DE: 1 } }, { countries: { DE: 2, US: 5 } }, {}]
  expect(getCountryList(records)).toEqual(['DE', 'PL', 'US'])
})

it('names the members that were read', () => {
  // The parameter's own name, `user`, belongs to neither result.
  const city = (user: { address: { city: string } }) => user.address.city
  expect(nameof(city)).toBe('city')
  expect(nameof(city, { isDeep: true })).toBe('address.city')
})

it('knows an empty record from what only looks empty', () => {
  // A key counts even when its value is undefined. The array and the date have no keys of their
  // own to list, so counting keys alone would take them for empty records.
  expect([{}, { a: undefined }, [], new Date(), null].map(isEmptyObject)).toEqual([
    true,
    false,
    false,
    false,
    false,
  ])
})
