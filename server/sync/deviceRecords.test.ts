/*
 * Sends a running backend the writes that a device may repeat, delay or bring back after a
 * restore, and checks what remains stored. Both accounts and the database serve all tests in turn,
 * so tests tell their records apart by fresh random ids. A restore is played by changing the
 * tables directly through `backend.database`, behind the backend's back.
 */
import { v5 } from 'uuid'
import { afterAll, expect, it } from 'vitest'
import type { RoutineDto } from '#/api'
import { randomId } from '#/utils/ids'
import { range } from '#/utils/lists'
import { refusal, startTestBackend } from '../testing/backend'
import { workout } from '../testing/fixtures'

const backend = await startTestBackend()
afterAll(backend.stop)

const [ann, eve] = [await backend.signUp('ann'), await backend.signUp('eve')]

/**
 * `createdAt` is fixed, and `syncedAt` and `updatedAt` are missing, so the same id and name give
 * the same digest. That is what makes a second "create a" or "edit b" a repetition.
 */
const routine = (id: string, name: string): RoutineDto => ({
  id,
  name,
  createdAt: 1,
  exercises: [],
})

const writes = {
  create: (id: string, name: string) => ann.routines.v2RoutinePost(routine(id, name)),
  edit: (id: string, name: string) => ann.routines.v2RoutinePut(routine(id, name)),
  delete: (id: string, key: string) => ann.routines.routineDelete(id, key),
}

// Only the last answer is compared. In "create a, edit b, edit a" the last edit has the very
// content of the creation, finds its mark there and leaves b. A second "delete x" likewise removes
// nothing, while "delete y" has a new key and does.
it.each([
  { arriving: 'create a, delete x, create a', answer: '410 gone', stays: undefined },
  { arriving: 'delete x, create a', answer: '410 gone', stays: undefined },
  { arriving: 'create a, edit b, delete x, edit b', answer: '410 gone', stays: undefined },
  { arriving: 'create a, edit b, create a', answer: 'accepted', stays: 'b' },
  { arriving: 'create a, edit b, edit c, edit b', answer: 'accepted', stays: 'c' },
  { arriving: 'create a, edit b, edit a', answer: 'accepted', stays: 'b' },
  { arriving: 'create a, delete x, edit b', answer: 'accepted', stays: 'b' },
  { arriving: 'create a, delete x, edit b, delete x', answer: 'accepted', stays: 'b' },
  { arriving: 'create a, delete x, edit b, delete y', answer: 'accepted', stays: undefined },
])('$arriving leaves $stays', async ({ arriving, answer, stays }) => {
  const id = randomId()
  let last = ''
  for (const write of arriving.split(', ')) {
    const [type, text] = write.split(' ') as [keyof typeof writes, string]
    last = await refusal(writes[type](id, text))
  }
  expect(last).toBe(answer)
  const stored = await ann.routines.routineGet()
  expect(stored.find((record) => record.id === id)?.name).toBe(stays)
})

it('answers nobody with a record that was planted where theirs would go', async () => {
  const id = randomId()
  let taken = id
  // Eve takes the id and the six that `v5` derives from it in turn, which leaves `taken` at the
  // eighth place. `placeFor` follows this chain for five places only, then goes on from a signed
  // name, so the new record must not land on `taken`.
  for (const _ of range(7)) {
    await eve.routines.v2RoutinePost(routine(taken, 'planted'))
    taken = v5(taken, ann.id)
  }
  const created = await writes.create(id, 'own')
  expect(created).toMatchObject({ name: 'own', userId: ann.id })
  // Nobody can go on planting ahead of her.
  expect(created.id).not.toBe(taken)

  // The same place again, also when the way there has been cleared since.
  await eve.routines.routineDelete(id)
  // Eve's deleted record has left its mark, which still holds the id for her. The search therefore
  // takes the same way and ends at Ann's own record.
  expect(await writes.create(id, 'own')).toEqual(created)
  expect(await writes.edit(id, 'edited')).toMatchObject({ id: created.id, name: 'edited' })
})

it.each([
  { first: 'older', order: [0, 1] },
  { first: 'newer', order: [1, 0] },
])(
  'keeps the latest of the copies that return after a restore, the $first one first',
  async ({ order }) => {
    const id = randomId()
    const copies = [await writes.create(id, 'old'), await writes.edit(id, 'new')]
    // The marks have to go too: a mark without its record means a deletion, and the copies would
    // be refused as gone. Emptying the whole table also lets the last check expect exactly one
    // routine.
    backend.database.exec('DELETE FROM routines; DELETE FROM deviceWrites')
    for (const place of [...order, ...order]) await ann.routines.v2RoutinePost(copies[place]!)
    expect(await ann.routines.routineGet()).toMatchObject([{ id, name: 'new' }])
  },
)

it('tells nobody of a workout that returns after a restore', async () => {
  await ann.account.accountSettingsPublicProfilePut(true)
  // The answer carries a `syncedAt`, by which `createRecord` later knows the workout as one that
  // is back, and skips `onStored`.
  const logged = await ann.workouts.v2WorkoutPost(workout({}))
  expect(await eve.posts.postsFeedGet()).toHaveLength(1)
  backend.database.exec('DELETE FROM workouts; DELETE FROM deviceWrites')
  await ann.workouts.v2WorkoutPost(logged)
  expect(await eve.posts.postsFeedGet()).toEqual([])
})

it('takes a copy that comes again for no edit, so that it undoes neither a later one nor a deletion', async () => {
  const id = randomId()
  await writes.create(id, 'old')
  // Without `updatedAt` the copy could not be told from a new edit. With the clock at 1000, the
  // creation is synced at 1000, this edit at 1001 and the later one at 1002. The copy then has an
  // `updatedAt` of 1000, not after its own 1001, and 1001 is no longer what is stored.
  const edited = { ...routine(id, 'edited'), updatedAt: backend.time.now }
  const copy = await ann.routines.v2RoutinePut(edited)
  await writes.edit(id, 'edited later')
  expect(await ann.routines.v2RoutinePut(copy)).toMatchObject({ name: 'edited later' })
  await writes.delete(id, 'x')
  expect(await refusal(ann.routines.v2RoutinePut(copy))).toBe('410 gone')
  expect(await ann.routines.routineGet()).not.toContainEqual(expect.objectContaining({ id }))
})

it('takes the edit of a device whose clock is slow', async () => {
  const id = randomId()
  const created = await writes.create(id, 'old')
  // An `updatedAt` of 1 is far behind `syncedAt`, as in an old copy. It counts as an edit because
  // its `syncedAt` is still the stored one, and so the next edit has to start from the answer to
  // this one.
  const edited = await ann.routines.v2RoutinePut({ ...created, name: 'new', updatedAt: 1 })
  expect(edited).toMatchObject({ name: 'new' })
  expect(await ann.routines.v2RoutinePut({ ...edited, name: 'newer' })).toMatchObject({
    name: 'newer',
  })
})

it('keeps what an app of an earlier version does not know', async () => {
  const sent = workout({
    squat: [
      [100, 5],
      [100, 5],
    ],
  })
  for (const set of sent.workoutExercises[0]!.sets) set.tempo = '3010'
  const known = await ann.workouts.v2WorkoutPost(sent)
  for (const set of known.workoutExercises[0]!.sets) delete set.tempo
  // The clone keeps the new weight out of `known`, which is sent as the base. If they shared their
  // sets, edit and base would be equal, and the stored 100 would stay.
  const edited = structuredClone({ ...known, name: 'Legs', updatedAt: known.syncedAt! + 1 })
  edited.workoutExercises[0]!.sets[1]!.weight = 105
  const { name, workoutExercises } = await ann.workouts.v2WorkoutPut({ ...edited, base: known })
  expect(name).toBe('Legs')
  expect(workoutExercises[0]!.sets.map(({ weight, tempo }) => [weight, tempo])).toEqual([
    [100, '3010'],
    [105, '3010'],
  ])
})

it('keeps all that a device has changed when a restored backup lacks the first of it', async () => {
  const id = randomId()
  const created = await writes.create(id, 'old')
  backend.database.exec('CREATE TEMP TABLE backup AS SELECT id, body FROM routines')
  const named = await ann.routines.v2RoutinePut({ ...created, name: 'new', base: created })
  // Puts back the bodies alone, the marks stay. What is stored is now older than the base `named`,
  // so the edit replaces it whole. Joined, the name would count as unchanged since the base, and
  // the stored "old" would win.
  backend.database.exec(
    'UPDATE routines SET body = (SELECT body FROM backup WHERE backup.id = routines.id)',
  )
  const updatedAt = named.syncedAt! + 1
  const noted = { ...named, notes: 'Heavy', updatedAt, base: named }
  expect(await ann.routines.v2RoutinePut(noted)).toMatchObject({ name: 'new', notes: 'Heavy' })
})
