// For a long run, or one history again: HISTORIES=10000 FIRST_HISTORY=1 npx vitest run tools/simulation
import { copyFileSync, rmSync } from 'node:fs'
import { setImmediate } from 'node:timers/promises'
import { afterAll, expect, it } from 'vitest'
import type { RoutineDto, WorkoutDto, WorkoutProgramSessionDtoV2 } from '#/api'
import { range } from '#/utils/lists'
import { entities } from '#/workout/queue/recordShapes'
import { type Person, startTestBackend } from '../../server/testing/backend'
import { press } from '../../server/testing/fixtures'
import { bundleApp } from './bundle'
import { Device } from './device'
import { playHistory, TAKEN_IDS } from './history'
import { Network } from './network'
import { labelled, labelsOf, newRecord } from './records'

const count = Number(process.env.HISTORIES ?? 50)
const first = Number(process.env.FIRST_HISTORY ?? 1)

const launch = await bundleApp()
const backend = await startTestBackend()
afterAll(backend.stop)

/**
 * Gives one other account the ids `taken-0` and up, in each of the three kinds of record, so that
 * a user who picks such an id meets one that is somebody else's.
 */
async function addStranger() {
  const { workouts, routines, planSessions } = await backend.signUp('stranger')
  for (const id of range(TAKEN_IDS).map((index) => `taken-${index}`)) {
    await workouts.v2WorkoutPost(newRecord('workout', id, 0, '') as WorkoutDto)
    await routines.v2RoutinePost(newRecord('routine', id, 0, '') as RoutineDto)
    // The id serves as the plan, too: these sessions are all active, and no two of them may share
    // a plan.
    await planSessions.v2WorkoutProgramSessionPost(
      newRecord('program-session', id, 0, id) as WorkoutProgramSessionDtoV2,
    )
  }
}

function forget({ id }: Person) {
  for (const statement of [
    'DELETE FROM users WHERE id = ?',
    'DELETE FROM deviceWrites WHERE userId = ?',
  ]) {
    backend.database.prepare(statement).run(id)
  }
}

/** As on a backend that was restored from a backup which lacks the account. */
async function registerAnew(person: Person) {
  forget(person)
  // `signUp` takes a bare name, so it is cut from the email, up to the @. The old rows must be
  // gone by then.
  return backend.signUp(person.auth.user.email.split('@')[0]!)
}

it('loses nothing between two devices, whatever happens to them', {
  timeout: 60_000 + count * 2000,
}, async () => {
  await addStranger()
  // Each seed is a history of its own: a first of 7 and a count of 2 play seeds 7 and 8. Both
  // users are made anew and forgotten afterwards, so that nothing carries over.
  for (let seed = first; seed < first + count; seed++) {
    const users = [await backend.signUp('ann'), await backend.signUp('bob')]
    const stage = { launch, backendUrl: backend.url, now: backend.time.now, users, registerAnew }
    await playHistory(seed, stage)
    users.forEach(forget)
  }
})

it('gives a restored backup back what it lacks, but nothing that was deleted', async () => {
  const { auth, exercises } = await backend.signUp('cid')
  const network = new Network(backend.url)
  const now = () => backend.time.now
  const [phone, laptop] = ['phone', 'laptop'].map(
    (name) => new Device(name, { launch, network, now }),
  ) as [Device, Device]
  // One line for each record, with its kind, id and labels. Sorted, so that two devices compare
  // equal whatever order they show their records in.
  const shownBy = ({ app }: Device) =>
    entities
      .flatMap((entity) =>
        app.shown()[entity].map((record) => `${entity} ${record.id} ${labelsOf(record)}`),
      )
      .sort()

  // The task can't be awaited at once, because its requests stand still until `advance` is called.
  // Each needs two calls: the first takes it to the backend, the second brings the answer back.
  // The pause after each lets the task go on and ask for more; the loop ends when a pause brings
  // no new request.
  async function carryOut<T>(task: () => Promise<T>) {
    const outcome = task()
    await setImmediate()
    for (; network.underWay[0]; await setImmediate()) await network.advance(network.underWay[0])
    return outcome
  }

  async function sync({ app }: Device) {
    // Sending comes first, then the fetches one by one; the second `send` takes along whatever the
    // fetches leave to be sent.
    for (const task of [app.fetchLibrary, app.send, ...Object.values(app.fetch), app.send]) {
      await carryOut<unknown>(task)
    }
  }

  function write(id: string, label: string) {
    for (const entity of entities) {
      const known = phone.app.shown()[entity].find((record) => record.id === id)
      // A known record keeps its `createdAt`, by which it is recognised. Its label replaces the
      // name of a workout or routine, but adds a day to a session: after both writes, `old` has
      // the days `first` and `second`.
      const record = known ?? newRecord(entity, id, now(), id)
      phone.app.write(known ? 'update' : 'create', entity, labelled(record, label))
    }
  }

  for (const { app } of [phone, laptop]) app.signIn(auth)
  write('old', 'first')
  write('deleted', 'first')
  await sync(phone)
  await sync(laptop)
  const { file } = backend.database.prepare('PRAGMA database_list').get() as { file: string }
  // Unlike a plain copy of the file, this includes what is still in the write-ahead log.
  backend.database.exec(`VACUUM INTO '${file}.backup'`)

  backend.time.now += 1000
  write('old', 'second')
  write('new', 'first')
  const exercise = await carryOut(() => phone.app.createExercise(press))
  await sync(phone)
  const before = shownBy(phone)
  await backend.restart(async () => {
    // The log files belong to the newer database. Left behind, they could be applied to the
    // restored one.
    for (const end of ['', '-wal', '-shm']) rmSync(file + end, { force: true })
    copyFileSync(`${file}.backup`, file)
  })
  backend.time.now += 1000
  // The laptop hasn't synced since the backup, so it deletes what it saw then, and knows nothing
  // of the phone's later changes.
  for (const entity of entities) {
    const record = laptop.app.shown()[entity].find(({ id }) => id === 'deleted')!
    laptop.app.write('delete', entity, record)
  }
  // The laptop hands in its deletions, the phone takes them over and returns what the backup
  // lacks, and the laptop then fetches that.
  await sync(laptop)
  await sync(phone)
  await sync(laptop)
  expect(shownBy(phone)).toEqual(before.filter((line) => !line.includes('deleted')))
  expect(shownBy(laptop)).toEqual(shownBy(phone))
  expect(await exercises.exerciseGet()).toEqual([exercise])
})
