/*
 * Runs the real store against a fake backend: `configureApi` puts in a `fetchApi` that notes
 * requests and answers from `library`. Before each test the store is emptied and given `a` alone,
 * while the backend lists `a`, `b` and `c`. Tests then change either side, call the store and
 * compare the ids it holds, in their order, with the requests that were sent. Some replace
 * `fetchApi` with one that waits, refuses or gives other answers.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { configureApi, type ExerciseDto } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { spinnerVisibility } from '#/services/feedback/globalSpinner'
import { logger } from '#/services/logging/logger'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { offeredExercises, useExerciseStore } from './exerciseStore'
import { testExercise } from './testExercise'

/**
 * A snapshot taken once: its methods work on the live state, but its `exercises` go stale. Current
 * records have to be read through `getState()`.
 */
const store = useExerciseStore.getState()
const cachedIds = () => Object.keys(useExerciseStore.getState().exercises)

let requests: string[]
let library: ExerciseDto[]
let changesOfStore: number
let spinner: boolean[]

beforeEach(() => {
  requests = []
  library = ['a', 'b', 'c'].map((id) => testExercise({ id }))
  configureApi({
    basePath: '',
    async fetchApi(url, { method }) {
      requests.push(`${method} ${url}`)
      if (url.startsWith('/Exercise?')) return Response.json(library)
      if (url === '/merge') return Response.json({ merged: 'a' })
      if (method === 'DELETE') return new Response(null, { status: 204 })
      const found = library.find(({ id }) => url === `/Exercise/${id}`)
      // An id outside `library`, such as `x`, gets a 404: so tests make a fetch fail.
      return found ? Response.json(found) : new Response('{}', { status: 404 })
    },
  })
  // Also clears what the module remembers outside the state: the exercises of replaced libraries
  // and the ids marked as outdated.
  store.reset()
  store.update(testExercise({ id: 'a' }))
  changesOfStore = 0
  spinner = []
  // Subscribed after the setup above, whose own changes would otherwise be counted.
  const subscriptions = [
    useExerciseStore.subscribe(() => changesOfStore++),
    spinnerVisibility.subscribe(({ visible }) => spinner.push(visible)),
  ]
  // Vitest calls the returned function once the test is over.
  return () => {
    for (const unsubscribe of subscriptions) unsubscribe()
  }
})
afterEach(() => vi.restoreAllMocks())

it.each([
  { name: 'fetches what is missing, once', ids: ['a', 'b', 'a', 'c', 'b'], fetched: ['b', 'c'] },
  { name: 'asks for nothing that it has', ids: ['a', 'a'], fetched: [] },
  { name: 'fetches silently', ids: ['b'], silent: true, fetched: ['b'] },
  { name: 'gives what could be had', ids: ['x', 'b', 'y'], fetched: ['b'], failed: ['x', 'y'] },
  { name: 'gives nothing when nothing can be had', ids: ['x'], fetched: [], failed: ['x'] },
])('$name', async ({ ids, silent, fetched, failed = [] }) => {
  const log = vi.spyOn(logger, 'error')
  const found = await store.batchGetOrFetchAsync(ids, silent)

  expect(Object.keys(found).sort()).toEqual(
    [...new Set(ids)].filter((id) => !failed.includes(id)).sort(),
  )
  expect(requests.toSorted()).toEqual([...fetched, ...failed].map((id) => `GET /Exercise/${id}`))
  expect(cachedIds()).toEqual(['a', ...fetched])
  // The answers of a batch are added together: `b` and `c` make one change, not two.
  expect(changesOfStore).toBe(fetched.length > 0 ? 1 : 0)
  expect(spinner).toEqual(requests.length > 0 && !silent ? [true, false] : [])
  expect(log.mock.calls).toEqual(
    failed.length > 0 ? [[`Failed to fetch exercises with ids ${failed.join(', ')}`]] : [],
  )
})

it('sends all requests of a batch before the first answer', async () => {
  const answers: (() => void)[] = []
  configureApi({
    fetchApi: (url) =>
      new Promise((resolve) => {
        // The last character of the URL is the whole id, as the ids here have one letter.
        answers.push(() => resolve(Response.json(testExercise({ id: url.at(-1) }))))
      }),
  })
  const batch = store.batchGetOrFetchAsync(['b', 'c', 'd'])
  // No answer has been given yet, so requests sent one after another would stop at the first, and
  // this would time out.
  await expect.poll(() => answers).toHaveLength(3)
  for (const answer of answers) answer()
  expect(Object.keys(await batch)).toEqual(['b', 'c', 'd'])
})

it.each([
  { chosen: undefined, lang: 'EN' },
  { chosen: 'pl', lang: 'PL' },
])('replaces the library, in $lang for the choice $chosen', async ({ chosen, lang }) => {
  if (chosen) globalMMKV.set(MMKVKeys.LANGUAGE, chosen)
  store.update(testExercise({ id: 'no longer listed' }))
  await store.fetchAsync()
  expect(requests).toEqual([`GET /Exercise?lang=${lang}`])
  expect(cachedIds()).toEqual(['a', 'b', 'c'])
})

it.each(['fetchAsync', 'refreshAsync'] as const)(
  '%s drops nothing that was added or changed during the request',
  async (fetchLibrary) => {
    // Not awaited yet: the store has noted what it held and waits for the answer while the two
    // updates below come in. They differ from what was noted, so they win over the answer, and `b`
    // keeps its place in the order.
    const fetching = store[fetchLibrary]()
    store.update(testExercise({ id: 'new' }))
    store.update(testExercise({ id: 'b', usedCount: 7 }))
    await fetching
    expect(cachedIds()).toEqual(['a', 'b', 'c', 'new'])
    expect(useExerciseStore.getState().exercises.b?.usedCount).toBe(7)
  },
)

// The status is that of the PUT: with 200 the answer is stored, with 404 the copy held here.
it.each([200, 404])(
  'sends own exercises that the library lacks, and keeps them (%i)',
  async (status) => {
    useUserStore.getState().setUser({ id: 'me' })
    // Just `own` is to be sent: `/merge` names `merged`, and `foreign` was added by somebody else.
    const [own, merged, foreign] = ['own', 'merged', 'foreign'].map((id) =>
      testExercise({ id, addedBy: id === 'foreign' ? 'bob' : 'me' }),
    ) as [ExerciseDto, ExerciseDto, ExerciseDto]
    for (const exercise of [own, merged, foreign]) store.update(exercise)
    const answers = { '/merge': { merged: 'a' }, '/Exercise': own }
    const sent: unknown[] = []
    configureApi({
      async fetchApi(url, { method, body }) {
        if (method === 'PUT') sent.push(JSON.parse(String(body)))
        const answer = answers[url as keyof typeof answers] ?? library
        return Response.json(answer, { status: method === 'PUT' ? status : 200 })
      },
    })
    await store.fetchAsync()
    // Done before the expectations, since one that fails would leave `me` as the user of later
    // tests.
    useUserStore.getState().reset()
    expect(sent).toEqual([own])
    expect(cachedIds()).toEqual(['a', 'b', 'c', 'own'])
  },
)

it('keeps on a refresh what only logs and plans name', async () => {
  store.update(testExercise({ id: 'merged' }))
  // Changed before the request, not during it, so the library's record with a count of 0 replaces
  // this one.
  store.update(testExercise({ id: 'b', usedCount: 7 }))
  await store.refreshAsync()
  expect(cachedIds()).toEqual(['a', 'b', 'c', 'merged'])
  expect(useExerciseStore.getState()).toMatchObject({
    exercises: { b: { usedCount: 0 } },
    oldMapping: { merged: 'a' },
  })
})

it('goes on with what it knew of an exercise that is not in the library and cannot be had', async () => {
  const [merged, changed] = ['merged', 'changed'].map((id) => testExercise({ id, usedCount: 7 }))
  store.update(merged!)
  store.update(changed!)
  await store.fetchAsync()
  expect(cachedIds()).toEqual(['a', 'b', 'c'])
  // Listed after the library was fetched: the batch now gets an answer for `changed`, which
  // replaces the old copy, and a 404 for `merged`, whose old copy comes back.
  library.push(testExercise({ id: 'changed' }))
  await store.batchGetOrFetchAsync(['merged', 'changed'], true)
  const { exercises } = useExerciseStore.getState()
  expect([exercises.merged, exercises.changed]).toEqual([merged, testExercise({ id: 'changed' })])
})

it('holds what is named beside the library, until it has been fetched by itself', async () => {
  store.update(testExercise({ id: 'merged', usedCount: 7 }))
  store.update(testExercise({ id: 'seen once' }))
  // `a` is in the library and `unknown` was not held before, so `merged` alone is kept and marked
  // as outdated. `seen once` isn't named and goes.
  await store.fetchAsync(() => ['a', 'merged', 'unknown'])
  expect(cachedIds()).toEqual(['a', 'b', 'c', 'merged'])
  library.push(testExercise({ id: 'merged' }))
  await store.batchGetOrFetchAsync(['a', 'merged'], true)
  // The first silent batch has taken the mark away, so this one requests nothing.
  await store.batchGetOrFetchAsync(['a', 'merged'], true)
  expect(useExerciseStore.getState().exercises.merged?.usedCount).toBe(0)
  expect(requests.slice(1)).toEqual(['GET /Exercise/merged'])
})

it('lets nobody wait for an exercise that the device has known before the last answer', async () => {
  const own = testExercise({ id: 'own' })
  store.update(own)
  await store.fetchAsync()
  // A promise that stays pending: if the batch waited for a request, the test would hang.
  configureApi({ fetchApi: () => new Promise(() => {}) })
  expect(await store.batchGetOrFetchAsync(['own'])).toEqual({ own })
  expect(useExerciseStore.getState().exercises.own).toBe(own)
})

it('offers an exercise again, as it was, when its merge is undone', async () => {
  store.update(testExercise({ id: 'b', usedCount: 7 }))
  // Two cases: `b` is still held, with a count that the fetched record must replace, and `c` is
  // missing here and has to be added.
  useExerciseStore.setState({ oldMapping: { b: 'a', c: 'a' } })
  await store.removeMapping('b')
  await store.removeMapping('c')
  expect(offeredExercises(useExerciseStore.getState())).toEqual(library)
})

it('keeps what it has when the backend refuses', async () => {
  useExerciseStore.setState({ oldMapping: { old: 'a' } })
  configureApi({ fetchApi: async () => new Response('{}', { status: 500 }) })
  const refused = { status: 500 }
  await expect(store.fetchAsync()).rejects.toMatchObject(refused)
  // The DELETE fails before the mapping is touched, so `old` stays merged.
  await expect(store.removeMapping('old')).rejects.toMatchObject(refused)
  await expect(store.getOrFetchAsync('b')).rejects.toMatchObject(refused)
  expect(useExerciseStore.getState()).toMatchObject({ oldMapping: { old: 'a' } })
  expect(cachedIds()).toEqual(['a'])
})
