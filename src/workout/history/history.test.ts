/*
 * Runs the store of logged workouts together with the operation queue and replaces the calls to
 * the backend with spies. The cases settle which copy survives when a fetched list meets local
 * workouts, how history and records stay in order, and when the backend is asked to judge the
 * records anew. The stores are shared by the tests, so each test starts with an emptied queue and
 * history. Promises that are resolved by hand let a test change things while a request is under
 * way.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { Api, type WorkoutDto } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { useQueueStore } from '../queue/queueStore'
import { shelves } from '../queue/shelves'
import type { OperationType } from '../queue/types'
import { useWorkoutLogStore } from './historyStore'
import { SyncUtils } from './syncUtils'
import { testWorkout } from './testWorkout'

/**
 * Used for its actions only. Its history and progresses stay as they were at this moment, so
 * results are read through getState() again.
 */
const store = useWorkoutLogStore.getState()

function queue(type: OperationType, payload: WorkoutDto) {
  useQueueStore.getState().addOperationToQueue({ type, entity: 'workout', payload })
}

/** "w2 w1 | w2 w1": the history, and the workouts that hold its records. */
function seen() {
  const { history, progresses } = useWorkoutLogStore.getState()
  const ids = history.map(({ id }) => id).join(' ')
  return `${ids} | ${progresses.map(({ workoutId }) => workoutId).join(' ')}`
}

beforeEach(() => {
  useUserStore.getState().setUser({ id: 'ann' })
  useQueueStore.setState({ queue: [], failedOperations: [] })
  store.reset()
})

// The remote copy has updatedAt 2. Only a waiting operation protects the local one: a copy stamped
// 3 gives way when nothing is queued, while one stamped 1 stays when its update is. A queued
// deletion keeps the workout from coming back.
it.each([
  { name: 'stamped later here', here: { syncedAt: 1, updatedAt: 3 }, stays: 'there' },
  { name: 'edited elsewhere since', here: { syncedAt: 1, updatedAt: 1 }, stays: 'there' },
  { name: 'never confirmed', here: { updatedAt: 3 }, stays: 'there' },
  { name: 'waiting in the queue', here: { updatedAt: 1 }, queued: 'update', stays: 'here' },
  { name: 'deleted here', here: {}, queued: 'delete', stays: undefined },
] as const)('keeps the right copy of a workout that is $name', async ({ here, queued, stays }) => {
  const own = testWorkout({ id: 'w1', name: 'here', ...here })
  const remote = testWorkout({ id: 'w1', name: 'there', updatedAt: 2, syncedAt: 9 })
  store.sync(own, 'w1')
  if (queued) queue(queued, own)
  vi.spyOn(Api.Workout, 'workoutGet').mockResolvedValue([remote])
  await store.fetchAll()
  const [kept] = useWorkoutLogStore.getState().history
  expect(kept?.name).toBe(stays)
  if (!kept) return
  // In the queued case the local copy starts without syncedAt. After the fetch it must count as
  // known to the backend, yet still as waiting to be sent.
  expect(SyncUtils.isLocalNewEntity(kept)).toBe(false)
  expect(SyncUtils.needSync(kept)).toBe(stays === 'here')
})

it('ignores a list that a later one has overtaken', async () => {
  const slow = Promise.withResolvers<WorkoutDto[]>()
  // The first request hangs until the test resolves it, and the second is answered at once with an
  // empty list. The older answer thus arrives last and must change nothing.
  vi.spyOn(Api.Workout, 'workoutGet').mockReturnValueOnce(slow.promise).mockResolvedValue([])
  const fetching = store.fetchAll()
  await store.fetchAll()
  slow.resolve([testWorkout({ id: 'deleted elsewhere', syncedAt: 1 })])
  await fetching
  expect(seen()).toBe(' | ')
})

// A missing syncedAt makes a record new. Equal times count as synchronised, so updatedAt must be
// later, as 3 is against 2, before it needs sending.
it.each([
  { times: {}, isLocalNew: true, needsSync: true },
  { times: { syncedAt: 2 }, isLocalNew: false, needsSync: false },
  { times: { syncedAt: 2, updatedAt: 2 }, isLocalNew: false, needsSync: false },
  { times: { syncedAt: 2, updatedAt: 3 }, isLocalNew: false, needsSync: true },
])('tells how far a record with $times is synchronised', ({ times, isLocalNew, needsSync }) => {
  expect(SyncUtils.isLocalNewEntity(times)).toBe(isLocalNew)
  expect(SyncUtils.needSync(times)).toBe(needsSync)
})

it('merges what the backend answers into the history, newest first, with its records', async () => {
  store.sync(testWorkout({ id: 'offline', startedAt: 3 }), 'offline')
  // The answer doesn't name the offline workout, which must stay and, starting at 3, land between
  // these two.
  const known = [testWorkout({ id: 'w4', startedAt: 4 }), testWorkout({ id: 'w2', startedAt: 2 })]
  vi.spyOn(Api.Workout, 'workoutEqualizeProgressesV2Post').mockResolvedValue(known)
  await store.recalculateProgresses()
  expect(seen()).toBe('w4 offline w2 | w4 offline w2')
})

it("gives any single workout, but takes only the user's own into the history", async () => {
  // This answers for any id, while the list below names only 'own', so 'foreign' is returned to
  // the caller without joining the history.
  vi.spyOn(Api.Workout, 'workoutIdGet').mockImplementation(async (id) => testWorkout({ id }))
  vi.spyOn(Api.Workout, 'workoutGet').mockResolvedValue([testWorkout({ id: 'own' })])
  await store.fetchSingle('own')
  expect(seen()).toBe('own | own')
  expect(await store.fetchSingle('foreign')).toMatchObject({ id: 'foreign' })
  expect(seen()).toBe('own | own')
})

it('takes one workout as another device has left it, but not over an unsent change', async () => {
  for (const id of ['synced', 'edited']) store.sync(testWorkout({ id, name: 'here' }), id)
  // The two workouts differ only in this waiting update, which must keep the remote name out.
  queue('update', testWorkout({ id: 'edited', name: 'here' }))
  const there = async (id: string) => testWorkout({ id, name: 'there' })
  vi.spyOn(Api.Workout, 'workoutIdGet').mockImplementation(there)
  for (const id of ['synced', 'edited']) await store.refresh(id)
  const names = useWorkoutLogStore.getState().history.map(({ id, name }) => `${id} ${name}`)
  expect(names.toSorted()).toEqual(['edited here', 'synced there'])
})

// Absence from the list does not delete a synchronised workout. It stays, and a 'create' is queued
// for it so that the backend's answer can decide. A workout that was never synchronised is not
// asked about.
it('has the backend say whether what it no longer lists was deleted', async () => {
  const list = Promise.withResolvers<WorkoutDto[]>()
  vi.spyOn(Api.Workout, 'workoutGet').mockReturnValue(list.promise)
  for (const id of ['older', 'newer', 'edited']) store.sync(testWorkout({ id, syncedAt: 1 }), id)
  store.sync(testWorkout({ id: 'unsent' }), 'unsent')
  queue('update', testWorkout({ id: 'edited' }))
  const fetching = store.fetchAll()
  // This operation comes and goes while the list is under way, so the list can't know the workout,
  // and it must stay without being asked about. Clearing the queue also drops the update of
  // 'edited', which was still waiting when the fetch began and is therefore not asked about
  // either.
  queue('create', testWorkout({ id: 'confirmed meanwhile', syncedAt: 2 }))
  useQueueStore.getState().clearQueue()
  list.resolve([])
  await fetching
  expect(seen().split(' | ')[0]).toBe('confirmed meanwhile unsent edited newer older')
  const { queue: asked } = useQueueStore.getState()
  expect(asked.map(({ operation }) => `${operation.type} ${operation.payload.id}`)).toEqual([
    'create older',
    'create newer',
  ])
})

// A workout appears in the second half once for each of its records, so not at all with an empty
// list and twice with two.
it("replaces one workout's records and leaves the others in order", () => {
  for (const id of ['w1', 'w2', 'w3']) store.sync(testWorkout({ id }), id)
  store.sync(testWorkout({ id: 'w2', records: [] }), 'w2')
  expect(seen()).toBe('w3 w2 w1 | w3 w1')
  // The new id differs from the one it replaces, and the workout must still take the place of w2.
  store.sync(testWorkout({ id: 'server-2', records: ['squat', 'press'] }), 'w2')
  expect(seen()).toBe('w3 server-2 w1 | w3 server-2 server-2 w1')
  store.delete(testWorkout({ id: 'server-2' }))
  expect(seen()).toBe('w3 w1 | w3 w1')
})

it('keeps the newest first when a workout is logged for an earlier day, or moved', () => {
  const log = (id: string, startedAt: number) => store.sync(testWorkout({ id, startedAt }), id)
  log('first', 1)
  log('today', 9)
  log('forgotten', 5)
  expect(seen()).toBe('today forgotten first | today forgotten first')
  // Moving the start from 1 to 7 takes this workout past 'forgotten' at 5 but not past 'today' at
  // 9.
  log('first', 7)
  expect(seen()).toBe('today first forgotten | today first forgotten')
})

// The store's fetchAll hands a failure back as a value, whereas this action has to reject.
it('tells who asked for it that the records could not be found anew', async () => {
  vi.spyOn(Api.Workout, 'workoutEqualizeProgressesV2Post').mockRejectedValueOnce(new Error('down'))
  await expect(store.recalculateProgresses()).rejects.toThrow('down')
})

const last = testWorkout({ id: 'last', startedAt: 9 })
/**
 * Takes its start from testWorkout, which has to lie before 9 for these cases to hold.
 */
const earlier = testWorkout({ id: 'earlier' })

it.each([
  { name: 'logged last', type: 'create', workout: last, requests: 0 },
  { name: 'logged for an earlier day', type: 'create', workout: earlier, requests: 1 },
  { name: 'edited', type: 'update', workout: last, requests: 1 },
  { name: 'deleted', type: 'delete', workout: undefined, requests: 1 },
] as const)('asks $requests times for new records after one was $name', (change) => {
  // Clearing drops calls that an earlier test may have left on the spy.
  const renew = vi.spyOn(Api.Workout, 'workoutEqualizeProgressesV2Post').mockClear()
  renew.mockResolvedValue([])
  for (const workout of [last, earlier]) store.sync({ ...workout, syncedAt: 1 }, workout.id)
  // This is the newest of all but has no syncedAt, so it must be passed over in the search for the
  // newest confirmed workout. Otherwise 'logged last' would cost a request.
  store.sync(testWorkout({ id: 'unsent', startedAt: 10 }), 'unsent')
  shelves.workout?.onAccepted?.(change.type, change.workout)
  expect(renew).toHaveBeenCalledTimes(change.requests)
})

it('has records found anew once for all edits that are confirmed meanwhile', async () => {
  const answer = Promise.withResolvers<WorkoutDto[]>()
  const renew = vi.spyOn(Api.Workout, 'workoutEqualizeProgressesV2Post').mockClear()
  renew.mockReturnValueOnce(answer.promise).mockResolvedValue([])
  // The first confirmation sends a request, and the other two arrive while it is pending and only
  // mark the records as outdated. One further request then serves both.
  for (const _ of ['w1', 'w2', 'w3']) shelves.workout?.onAccepted?.('update')
  expect(renew).toHaveBeenCalledTimes(1)
  answer.resolve([])
  // The second request starts only after the first answer has been worked through, so the count is
  // polled.
  await expect.poll(() => renew).toHaveBeenCalledTimes(2)
})
