/*
 * Exercises the workout calls through signed-up users against one backend that all the tests
 * share. What a test stores stays for the next ones, so the paging test signs up a user of its own
 * and starts from an empty history.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { type Person, startTestBackend } from '../../testing/backend'
import { press, workout } from '../../testing/fixtures'

const day = 86_400_000

let backend: Awaited<ReturnType<typeof startTestBackend>>
let anna: Person
let bert: Person
beforeAll(async () => {
  backend = await startTestBackend()
  anna = await backend.signUp('anna')
  bert = await backend.signUp('bert')
})
afterAll(() => backend.stop())

it('takes a workout once, also when another user has its id', async () => {
  const sent = workout({})
  const stored = await anna.workouts.v2WorkoutPost(sent)
  // The second post has the same id, so the first answer comes back and the name 'Again' is
  // dropped.
  expect(await anna.workouts.v2WorkoutPost({ ...sent, name: 'Again' })).toEqual(stored)

  const other = await bert.workouts.v2WorkoutPost(sent)
  expect(other.id).not.toBe(sent.id)
  // The copy got a new id, yet sending the original id again has to find it instead of making a
  // second copy.
  expect(await bert.workouts.v2WorkoutPost(sent)).toEqual(other)
  expect(await bert.workouts.workoutGet()).toEqual([other])
})

it('keeps the first creation time, and is synced later each time, whatever the clocks say', async () => {
  const { now } = backend.time
  const sent = workout({}, { createdAt: now - day, updatedAt: now + day })
  expect(await anna.workouts.v2WorkoutPost(sent)).toMatchObject({ syncedAt: now + day })
  // This update claims to be older than the stored one. The sync time still moves on, by 1 from
  // now + day, and the earlier createdAt stays.
  const changed = { ...sent, createdAt: now, updatedAt: now - 1, name: 'Changed' }
  expect(await anna.workouts.v2WorkoutPut(changed)).toMatchObject({
    name: 'Changed',
    createdAt: now - day,
    syncedAt: now + day + 1,
  })
})

it('deletes a workout, and accepts that it is gone already', async () => {
  const { id } = await anna.exercises.exercisePost(press)
  const stored = await anna.workouts.v2WorkoutPost(workout({ [id]: [[60, 5]] }))
  expect(await anna.exercises.exerciseIdGet(id)).toMatchObject({ usedCount: 1 })
  await anna.workouts.workoutDelete(stored.id)
  // The second call must resolve too: a rejection would fail the test here.
  await anna.workouts.workoutDelete(stored.id)
  expect(await anna.exercises.exerciseIdGet(id)).toMatchObject({ usedCount: 0 })
})

it('gives the history in pages, newest first', async () => {
  const { workouts, id } = await backend.signUp('carla')
  const page = async (page?: number, results?: number) => {
    const { items, ...rest } = await workouts.v2WorkoutGet(id, undefined, undefined, page, results)
    return { ...rest, names: items.map(({ name }) => name).join('') }
  }
  expect(await page()).toMatchObject({ names: '', totalPages: 1, totalResults: 0, empty: true })

  for (const name of ['b', 'e', 'a', 'd', 'c']) {
    // 'a' is 97, so the workouts start on days 97 to 101 and 'e' is the newest. They are posted
    // out of order, so that the order of insertion cannot pass for the right one.
    await workouts.v2WorkoutPost(workout({}, { name, startedAt: name.charCodeAt(0) * day }))
  }
  const all = { totalPages: 3, totalResults: 5, resultsPerPage: 2, empty: false }
  // Page 0 counts as page 1. With 2 of 5 on a page, the third holds only 'a', and a page past the
  // end is empty but keeps its number.
  expect(await page(0, 2)).toEqual({ ...all, currentPage: 1, names: 'ed' })
  expect(await page(3, 2)).toEqual({ ...all, currentPage: 3, names: 'a' })
  expect(await page(4, 2)).toEqual({ ...all, currentPage: 4, names: '', empty: true })
  expect(await page(1e13, 2)).toMatchObject({ names: '', empty: true })
  expect(await page(1, 1000)).toMatchObject({ names: 'edcba', resultsPerPage: 100 })
})
