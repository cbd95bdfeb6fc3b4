import { clamp } from '#/utils/clamp'
import { contractStamp } from '../generated/contractStamp'
import type { BaseAPI } from './baseApi'
import type { Json } from './json'
import { completions } from './responses'

/** The header in which the app tells what it holds of the list that it asks for. */
export const HELD_RECORDS = 'held-records'

/** A header has no room for more. */
const MOST_GROUPS = 256

interface Identified {
  id: string
}

/** `digest` is the backend's, of the whole record. */
interface Listed extends Identified {
  digest: number
}

/** A list without those groups of records that the app holds as the backend has them. */
export interface PartialList {
  changedGroups: number[]
  /** Each with its place in the whole list. */
  items: [place: number, digest: number, record: Json][]
}

/**
 * For a list that grows for years: what the device has of it is not sent again. The answer is whole
 * all the same, provided that `records` stand in the backend's order.
 */
export function knowing<Operations extends BaseAPI>(
  operations: Operations,
  records: readonly Identified[],
): Operations {
  const held = records.filter((record): record is Listed => 'digest' in record)
  const groupCount = clamp(held.length, 1, MOST_GROUPS)

  function complete({ changedGroups, items }: PartialList, read: (list: Json) => Json) {
    const changed = new Set(changedGroups)
    const list: Identified[] = held.filter(({ id }) => !changed.has(groupOf(id, groupCount)))
    const arrived: Identified[] = read(items.map(([, , record]) => record))
    for (const [index, [place, digest]] of items.entries()) {
      list.splice(place, 0, withDigest(arrived[index]!, digest))
    }
    return list
  }

  return operations.withMiddleware({
    async pre({ url, init }) {
      const headers = new Headers(init.headers)
      const sums = sumDigests(held, groupCount).map((sum) => sum.toString(36))
      headers.set(HELD_RECORDS, [contractStamp, ...sums].join(' '))
      return { url, init: { ...init, headers } }
    },
    async post({ response }) {
      completions.set(response, complete)
      return response
    },
  })
}

/** A number for each group, which is another one when anything in the group is different. */
export function sumDigests(records: readonly Listed[], groupCount: number): number[] {
  const sums = Array<number>(groupCount).fill(0)
  for (const { id, digest } of records) sums[groupOf(id, groupCount)]! += digest
  return sums
}

export function groupOf(id: string, groupCount: number): number {
  let sum = 0
  for (let index = 0; index < id.length; index++) {
    sum = (Math.imul(sum, 31) + id.charCodeAt(index)) >>> 0
  }
  return sum % groupCount
}

/** It goes into the record's JSON, but not into a copy: what the device changes is not the backend's anymore. */
function withDigest(record: Identified, digest: number) {
  return Object.defineProperties(record, {
    digest: { value: digest, enumerable: false },
    toJSON: { value: printWithDigest },
  })
}

function printWithDigest(this: Listed) {
  return { ...this, digest: this.digest }
}

/** For all records in what was read from its JSON. As a plain member it would be copied with the rest. */
export function restoreDigests(value: Json) {
  if (typeof value !== 'object' || value === null) return
  if (value.digest) withDigest(value, value.digest)
  else for (const member of Object.values(value)) restoreDigests(member)
}
