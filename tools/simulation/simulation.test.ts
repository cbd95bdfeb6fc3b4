// For a long run, or one history again: HISTORIES=10000 FIRST_HISTORY=1 npx vitest run tools/simulation
import { afterAll, it } from 'vitest'
import type { RoutineDto, WorkoutDto, WorkoutProgramSessionDtoV2 } from '#/api'
import { range } from '#/utils/lists'
import { startTestBackend } from '../../server/testing/backend'
import { bundleApp } from './bundle'
import { playHistory, TAKEN_IDS } from './history'
import { newRecord } from './records'

const count = Number(process.env.HISTORIES ?? 50)
const first = Number(process.env.FIRST_HISTORY ?? 1)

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
  const stage = { launch: await bundleApp(), backendUrl: backend.url, now: backend.time.now, users }
  for (let seed = first; seed < first + count; seed++) {
    await playHistory(seed, stage)
    for (const table of ['exerciseLogs', 'workouts', 'routines', 'planSessions', 'deviceWrites']) {
      backend.database.prepare(`DELETE FROM ${table} WHERE userId != ?`).run(stranger)
    }
  }
})
