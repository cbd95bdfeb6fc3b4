/*
 * Drives the queue store through its public methods against a stubbed fetch, with a fake clock in
 * place of the ten-second retry pauses. Tests write operations, start a run, move the clock and
 * then compare the requests made with what is left in the queue. A run that has to wait is
 * therefore not awaited until the clock has moved far enough. The tests share one store, which is
 * reset before each, except those of the next start, which load the modules afresh.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import type { WorkoutDto } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { storage } from '#/platform/storage'
import { testWorkout } from '../history/testWorkout'
import { useQueueStore } from './queueStore'
import type { OperationType, QueueOperation } from './types'

const { addOperationToQueue, processQueue } = useQueueStore.getState()

/** "POST /v2/workout w1", or "DELETE /Workout?id=w1". */
let requests: string[]
/**
 * Read anew at each request, so a test can change the backend's behaviour while a run is waiting.
 */
let respond: (request: string, record: WorkoutDto) => Response | Promise<Response>

const accept = (record: WorkoutDto) => Response.json({ ...record, syncedAt: 1000 })
/**
 * Without a code the body is not JSON, as when something other than the backend's own error
 * handling answers.
 */
const refuse = (status: number, code?: string) =>
  code ? Response.json({ code }, { status }) : new Response('<html>', { status })

async function backend(address: string, { method, body }: RequestInit) {
  // The key of a deletion is random, so it is cut off to keep the requests comparable.
  const { pathname, search } = new URL(address.replace(/&key=.*/, ''))
  const record = body ? JSON.parse(String(body)) : undefined
  // A deletion has no body and hence no record id here; the filter leaves out the gap.
  const request = [method, pathname + search, record?.id].filter(Boolean).join(' ')
  requests.push(request)
  return respond(request, record)
}

beforeEach(() => {
  vi.useFakeTimers({ now: 0 })
  vi.stubGlobal('fetch', backend)
  requests = []
  respond = (_, record) => (record ? accept(record) : new Response(null, { status: 204 }))
  useUserStore.getState().setUser({ id: 'ann' })
  // The store outlives a test, so leftover operations or id conflicts would change the requests of
  // the next one.
  useQueueStore.setState({ queue: [], failedOperations: [], idConflicts: {} })
})

afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

/**
 * Returns the very object that was queued, because removal by hand goes by identity.
 */
const write = (type: OperationType, id: string, changes: Partial<WorkoutDto> = {}) => {
  const operation: QueueOperation = {
    type,
    entity: 'workout',
    payload: testWorkout({ id, ...changes }),
  }
  addOperationToQueue(operation)
  return operation
}

/**
 * The async form also lets promises settle between timers, which a run needs to get from one
 * attempt to the next.
 */
const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000)

it.each([
  {
    name: 'nothing of a workout that was created and deleted offline',
    types: ['create', 'update', 'delete'],
    sent: [],
  },
  {
    name: 'only the deletion of a workout that was changed before',
    types: ['update', 'update', 'delete'],
    sent: ['DELETE /Workout?id=w1'],
  },
  {
    name: 'every change, the older first',
    types: ['update', 'update'],
    sent: ['PUT /v2/workout w1', 'PUT /v2/workout w1'],
  },
] as const)('sends $name', async ({ types, sent }) => {
  // Nothing has been tried yet, so the deletion drops all that was queued for w1. If a creation
  // was among it, the backend never heard of w1 and the deletion goes too.
  for (const type of types) write(type, 'w1')
  await processQueue()
  expect(requests).toEqual(sent)
})

it('creates a workout again whose first answer was lost before it deletes it', async () => {
  respond = () => Promise.reject(new TypeError('offline'))
  write('create', 'w1')
  const run = processQueue()
  // The first attempt has failed and the run is in its pause. The creation now counts as tried, so
  // the deletion may drop the update but not the creation.
  await pass(1)
  write('update', 'w1')
  write('delete', 'w1')
  respond = (_, record) => (record ? accept(record) : new Response(null, { status: 204 }))
  await pass(10)
  await run
  expect(requests).toEqual(['POST /v2/workout w1', 'POST /v2/workout w1', 'DELETE /Workout?id=w1'])
})

describe('after a failure', () => {
  // A refused operation is tried at 0, 10, 20 and 30 seconds; the fourth refusal finds retries at
  // 3 and gives up. Other failures do not count as retries, so attempts go on at 0, 10 and so on
  // up to 60 seconds, which makes seven.
  const givenUp = { attempts: 4, failed: 1 }
  const waiting = { attempts: 7, failed: 0 }

  it.each([
    { name: 'a refusal', answer: () => refuse(400, 'invalid_request'), ...givenUp },
    { name: 'a refusal without a readable body', answer: () => refuse(404), ...givenUp },
    { name: 'a fault of the backend', answer: () => refuse(500, 'internal_error'), ...waiting },
    { name: 'a refused token', answer: () => refuse(401, 'unauthorized'), ...waiting },
    { name: 'too many requests', answer: () => refuse(429, 'slow_down'), ...waiting },
    { name: 'no answer', answer: () => Promise.reject(new TypeError('offline')), ...waiting },
  ])('$name: $attempts attempts within a minute', async ({ answer, attempts, failed }) => {
    respond = (request, record) => (request.endsWith('w1') ? answer() : accept(record))
    write('create', 'w1')
    write('create', 'w2')
    const run = processQueue()
    await pass(60)
    expect(requests.filter((request) => request.endsWith('w1'))).toHaveLength(attempts)
    // Operations go strictly in order, so w2 gets its turn only once w1 has been given up.
    expect(requests.includes('POST /v2/workout w2')).toBe(failed === 1)
    expect(useQueueStore.getState().failedOperations).toHaveLength(failed)
    respond = (_, record) => accept(record)
    // Cases that still wait need one more pause to end with an accepted answer, or the run would
    // never finish.
    await pass(10)
    await run
  })
})

it.each([
  { name: 'was refused when it was new', refused: 'typed wrong' },
  { name: 'was deleted on another device', refused: undefined },
])('creates a changed workout that $name', async ({ refused }) => {
  const stored = new Map<string, string>()
  // Behaves like a backend with a memory: a PUT for an unknown id gets a 404, which makes the
  // update create the record and then repeat itself.
  respond = (request, record) => {
    if (record.name === refused) return refuse(400, 'invalid_request')
    if (request.startsWith('PUT') && !stored.has(record.id)) return refuse(404, 'not_found')
    stored.set(record.id, record.name)
    return accept(record)
  }
  if (refused) write('create', 'w1', { name: refused })
  write('update', 'w1', { name: 'corrected' })
  const run = processQueue()
  // Covers the four attempts at the refused creation, the last at 30 seconds. The update behind it
  // then follows at once.
  await pass(30)
  await run
  expect([...stored]).toEqual([['w1', 'corrected']])
  expect(useQueueStore.getState()).toMatchObject({ queue: [], failedOperations: [] })
})

it('tells with a change also what a refused one before it has changed', async () => {
  const edits: WorkoutDto[] = ['stored', 'old', 'new'].map((name) =>
    testWorkout({ id: 'w1', name }),
  )
  const edit = (index: number) =>
    addOperationToQueue({
      type: 'update',
      entity: 'workout',
      payload: edits[index]!,
      base: edits[index - 1]!,
    })
  const accepted: unknown[] = []
  respond = (_, record) => {
    if (record.name === 'old') return refuse(400, 'invalid_request')
    accepted.push(record)
    return accept(record)
  }
  edit(1)
  const run = processQueue()
  await pass(30)
  await run
  // The refused edit went from "stored" to "old" and this one goes from "old" to "new". The
  // backend still has "stored", so that must become the base of what is sent.
  edit(2)
  await processQueue()
  expect(accepted).toEqual([expect.objectContaining({ name: 'new', base: edits[0] })])
})

it('forgets a refused change once a newer one has arrived', async () => {
  respond = (_, record) => (record.name === 'old' ? refuse(400, 'invalid_request') : accept(record))
  write('update', 'w1', { name: 'old' })
  // Already queued when the older one is given up, so it takes over that one's base and no failed
  // operation is kept.
  write('update', 'w1', { name: 'new' })
  const run = processQueue()
  await pass(30)
  await run
  expect(useQueueStore.getState()).toMatchObject({ queue: [], failedOperations: [] })
})

it("leaves a user's operations alone until that user is back", async () => {
  const signIn = (id: string) => useUserStore.getState().setUser({ id })
  respond = () => Promise.reject(new TypeError('offline'))
  write('create', 'of-ann')
  const run = processQueue()
  await pass(1)
  respond = (_, record) => accept(record)
  requests = []

  signIn('bob')
  write('create', 'of-bob')
  // Long enough for the pause of Ann's run to end. The run then sees another user and stops, which
  // also frees the store for a run of Bob's.
  await pass(10)
  await run
  expect(requests).toEqual([])
  await processQueue()
  expect(requests).toEqual(['POST /v2/workout of-bob'])

  signIn('ann')
  await processQueue()
  expect(requests).toEqual(['POST /v2/workout of-bob', 'POST /v2/workout of-ann'])
})

it('takes one operation out by hand, and no equal one', () => {
  const first = write('update', 'w1')
  const second = write('update', 'w1')
  useQueueStore.getState().removeOperationFromQueue(first)
  expect(useQueueStore.getState().queue.map(({ operation }) => operation)).toEqual([second])
  // Both operations have equal content, so only identity shows that the right one was left.
  expect(useQueueStore.getState().queue[0]?.operation).toBe(second)
})

describe('names a record by the id that the backend gave it', () => {
  const session = (workoutId: string): QueueOperation => ({
    type: 'update',
    entity: 'program-session',
    payload: {
      id: 's1',
      workoutPlanId: 'p1',
      createdAt: 1,
      userId: 'ann',
      planStatus: 'Active',
      progresses: [],
      workoutProgramDaySessions: [
        { dayNumber: 1, weekNumber: 1, blockNumber: 1, workoutProgramSessionId: 's1', workoutId },
      ],
    },
  })

  // Four records are sent: the creation under the local id, then the update, the session and the
  // later session, all under the server's id.
  it('in operations queued before and after the answer, and in their snapshot', async () => {
    const sent: string[] = []
    respond = (request, record) => {
      sent.push(JSON.stringify(record))
      return accept(request.startsWith('POST') ? { ...record, id: 'server-1' } : record)
    }
    write('create', 'local-1')
    write('update', 'local-1')
    addOperationToQueue(session('local-1'))
    const unsubscribe = useQueueStore.subscribe(({ queue }) => {
      const { names, getItem } = storage.stateStorage
      const stored = names()
        .filter((name) => name.startsWith('api-queue-storage/'))
        .map(getItem)
      // Each queued item is stored as an entry of its own, and the entries must match the queue
      // after every change.
      expect(stored).toHaveLength(queue.length)
      // While all three items stand, the answer may not have come yet. Once the creation has left,
      // the others must already be renamed in storage, since a restart would no longer get that
      // answer.
      if (queue.length < 3) expect(stored.join()).not.toContain('"local-1"')
    })
    await processQueue()
    unsubscribe()
    addOperationToQueue(session('local-1'))
    await processQueue()

    expect(sent).toHaveLength(4)
    expect(sent.slice(1).join()).not.toContain('"local-1"')
    expect(requests[1]).toBe('PUT /v2/workout server-1')
  })
})

describe('at the next start', () => {
  // The queue store reads its snapshot and resumes while its module loads. Both the user and the
  // snapshot must therefore be stored before the import, through the storage of the same fresh set
  // of modules.
  async function startApp(snapshot: object) {
    vi.resetModules()
    const { storage } = await import('#/platform/storage')
    const store = (name: string, value: object) =>
      storage.stateStorage.setItem(name, JSON.stringify(value))
    store('user-storage', { state: { user: { id: 'ann' } }, version: 0 })
    store('api-queue-storage', snapshot)
    return (await import('./queueStore')).useQueueStore.getState()
  }
  const operation = (id: string) => ({
    type: 'create',
    entity: 'workout',
    payload: testWorkout({ id }),
  })

  // None of these entries has a turn, so they are numbered as they stand, refused ones first: w1
  // gets 1 and w2 gets 2. The bare operations name no user and go to Ann, who is signed in.
  it.each([
    {
      name: 'what the backend refused, before the rest',
      snapshot: {
        version: 1,
        state: {
          queue: [{ operation: operation('w2'), retries: 0, userId: 'ann' }],
          failedOperations: [
            { operation: operation('w1'), retries: 3, userId: 'ann', error: { code: 'invalid' } },
          ],
        },
      },
    },
    {
      name: 'the bare operations of an old version',
      snapshot: { version: 0, state: { queue: [operation('w1'), operation('w2')] } },
    },
  ])('tries $name', async ({ snapshot }) => {
    const app = await startApp(snapshot)
    expect(app.failedOperations).toEqual([])
    await app.processQueue()
    expect(requests).toEqual(['POST /v2/workout w1', 'POST /v2/workout w2'])
  })

  it('does not wait for what is refused again', async () => {
    respond = (request, record) =>
      request.endsWith('w1') ? refuse(400, 'invalid_request') : accept(record)
    // The count of 3 survives the restart, so the first new refusal is the last. No pause follows,
    // and the run ends without the clock being moved.
    const refused = { retries: 3, userId: 'ann', error: { code: 'invalid_request' } }
    const app = await startApp({
      version: 1,
      state: {
        queue: [{ operation: operation('w2'), retries: 0, userId: 'ann' }],
        failedOperations: [{ operation: operation('w1'), ...refused }],
      },
    })
    await app.processQueue()
    expect(requests).toEqual(['POST /v2/workout w1', 'POST /v2/workout w2'])
  })
})
