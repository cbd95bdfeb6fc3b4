// For a long run, or one history again: HISTORIES=10000 FIRST_HISTORY=1 npx vitest run tools/simulation
import { copyFileSync, rmSync } from 'node:fs'
import { setImmediate } from 'node:timers/promises'
import { afterAll, expect, it } from 'vitest'
import type { RoutineDto, WorkoutDto, WorkoutProgramSessionDtoV2 } from '#/api'
import { range } from '#/utils/lists'
import { entities } from '#/workout/queue/types'
import { startTestBackend } from '../../server/testing/backend'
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

async function addStranger() {
  const { id: userId, workouts, routines, planSessions } = await backend.signUp('stranger')
  for (const id of range(TAKEN_IDS).map((index) => `taken-${index}`)) {
    await workouts.v2WorkoutPost(newRecord('workout', id, 0, '') as WorkoutDto)
    await routines.v2RoutinePost(newRecord('routine', id, 0, '') as RoutineDto)
    await planSessions.v2WorkoutProgramSessionPost(
      newRecord('program-session', id, 0, id) as WorkoutProgramSessionDtoV2,
    )
  }
  return userId
}

it('loses nothing between two devices, whatever happens to them', {
  timeout: 60_000 + count * 2000,
}, async () => {
  const users = [await backend.signUp('ann'), await backend.signUp('bob')]
  const stranger = await addStranger()
  const stage = { launch, backendUrl: backend.url, now: backend.time.now, users }
  for (let seed = first; seed < first + count; seed++) {
    await playHistory(seed, stage)
    for (const table of ['exerciseLogs', 'workouts', 'routines', 'planSessions', 'deviceWrites']) {
      backend.database.prepare(`DELETE FROM ${table} WHERE userId != ?`).run(stranger)
    }
  }
})

it('gives a restored backup back what it lacks, but nothing that was deleted', async () => {
  const { auth } = await backend.signUp('cid')
  const network = new Network(backend.url)
  const now = () => backend.time.now
  const [phone, laptop] = ['phone', 'laptop'].map(
    (name) => new Device(name, { launch, network, now }),
  ) as [Device, Device]
  const shownBy = ({ app }: Device) =>
    entities
      .flatMap((entity) =>
        app.shown()[entity].map((record) => `${entity} ${record.id} ${labelsOf(record)}`),
      )
      .sort()

  async function sync({ app }: Device) {
    for (const start of [app.send, ...Object.values(app.fetch), app.send]) {
      void start()
      await setImmediate()
      for (; network.underWay[0]; await setImmediate()) await network.advance(network.underWay[0])
    }
  }

  function write(id: string, label: string) {
    for (const entity of entities) {
      const known = phone.app.shown()[entity].find((record) => record.id === id)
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
  backend.database.exec(`VACUUM INTO '${file}.backup'`)

  backend.time.now += 1000
  write('old', 'second')
  write('new', 'first')
  await sync(phone)
  const before = shownBy(phone)
  await backend.restart(async () => {
    for (const end of ['', '-wal', '-shm']) rmSync(file + end, { force: true })
    copyFileSync(`${file}.backup`, file)
  })
  backend.time.now += 1000
  for (const entity of entities) {
    const record = laptop.app.shown()[entity].find(({ id }) => id === 'deleted')!
    laptop.app.write('delete', entity, record)
  }
  await sync(laptop)
  await sync(phone)
  await sync(laptop)
  expect(shownBy(phone)).toEqual(before.filter((line) => !line.includes('deleted')))
  expect(shownBy(laptop)).toEqual(shownBy(phone))
})
