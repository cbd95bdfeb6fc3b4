/*
 * Checks that an app which tells what it holds of a list gets only the groups that differ, and can
 * complete the list from them. The cases share one account with 40 weights, and what they add,
 * edit or delete there stays for the cases after them. The full list, fetched without `knowing`,
 * is the measure each time.
 */
import { json } from 'node:stream/consumers'
import { afterAll, expect, it } from 'vitest'
import { knowing, type WeightMeasurementDto } from '#/api'
import { restoreDigests } from '#/api/runtime/heldRecords'
import { range } from '#/utils/lists'
import { startTestBackend } from '../testing/backend'
import { StoredList } from './storedList'

const backend = await startTestBackend()
afterAll(backend.stop)
const { weights } = await backend.signUp('ann')
for (const weight of range(40)) {
  backend.time.now += 1000
  await weights.weightMeasurementPost({ weight: 60 + weight })
}

type Entries = WeightMeasurementDto[]

/** The list as it is after a restart, and how many records the answer has brought. */
async function fetchKnowing(held: Entries) {
  // A body can be read only once, so the items are counted on a clone and `value()` reads the
  // original.
  const answer = await knowing(weights, held).weightMeasurementGetRaw()
  const { items } = await answer.raw.clone().json()
  const list: Entries = JSON.parse(JSON.stringify(await answer.value()))
  restoreDigests(list)
  return { list, brought: items.length }
}

const edit = ({ id }: WeightMeasurementDto) => weights.weightMeasurementPut({ id, weight: 99 })

it.each<[string, (held: Entries) => Entries | Promise<unknown>, number]>([
  ['nothing has happened', (held) => held, 0],
  ['another device has added a record', () => weights.weightMeasurementPost({ weight: 80 }), 1],
  ['another device has edited one', (held) => edit(held[20]!), 1],
  ['another device has deleted one', (held) => weights.weightMeasurementDelete(held[30]!.id), 0],
  ['this one has lost some', (held) => held.toSpliced(5, 3), 3],
  ['this one has changed its copy', (held) => held.with(7, { ...held[7]!, weight: 1 }), 1],
  ['it has one that the backend has lost', (held) => [{ ...held[0]!, id: 'lost' }, ...held], 0],
  ['it has none', () => [], 40],
])('makes a partial answer whole when %s', async (_, happen, news) => {
  const { list } = await fetchKnowing([])
  const held = await happen(list)
  // A case that returns a list has changed what the app holds. Any other has changed the backend,
  // and the app still holds the list from before.
  const { list: completed, brought } = await fetchKnowing(Array.isArray(held) ? held : list)
  expect(completed.map((entry) => ({ ...entry }))).toEqual(await weights.weightMeasurementGet())
  // Whatever shares a group with a changed record comes along.
  expect(brought).toBeGreaterThanOrEqual(news)
  // One changed record may bring 10 of the 40 at most, so an answer with the whole list would fail
  // here.
  expect(brought).toBeLessThanOrEqual(news * 6 + 4)
})

it('gives no place to what is deleted while the list is sent', async () => {
  let readings = 0
  // The first reading, which compares digests, still finds "gone"; the second, which prints, does
  // not. "there" was listed at place 1 and has to move up to 0.
  const read = (id: string) => (id === 'gone' && ++readings > 1 ? undefined : { id })
  const list = new StoredList([{ id: 'gone' }, { id: 'there' }], read)
  const { items } = Object(await json(list.stream(async () => {}, 'stamp 0')))
  expect(items).toEqual([[0, expect.any(Number), { id: 'there' }]])
})

it('takes the whole list of a backend that knows nothing of this', async () => {
  const { list: held } = await fetchKnowing([])
  const earlier = knowing(weights, held).withPreMiddleware(async ({ url, init }) => {
    const headers = new Headers(init.headers)
    // Without this header the backend answers with a plain array, which the client has to take as
    // it is.
    headers.delete('held-records')
    return { url, init: { ...init, headers } }
  })
  expect(await earlier.weightMeasurementGet()).toEqual(await weights.weightMeasurementGet())
})
