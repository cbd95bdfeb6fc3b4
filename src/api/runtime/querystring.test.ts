/*
 * Pins the exact query text for plain values, lists, nested records and dates; an empty list still
 * leaves `none=`, while an empty record leaves nothing.
 */
import { expect, it } from 'vitest'
import { querystring } from './querystring'

it.each([
  [{ UserId: 'u1', Page: 2, Enabled: false, text: '' }, 'UserId=u1&Page=2&Enabled=false&text='],
  [{ ids: ['a', 'b&c'], none: [] }, 'ids=a&ids=b%26c&none='],
  [
    { filter: { name: 'x y', deep: { er: 1 } }, empty: {} },
    'filter%5Bname%5D=x%20y&filter%5Bdeep%5D%5Ber%5D=1',
  ],
  [{ Date: new Date('2024-01-31T08:05:00Z') }, 'Date=2024-01-31T08%3A05%3A00.000Z'],
])('%j', (params, text) => expect(querystring(params)).toBe(text))
