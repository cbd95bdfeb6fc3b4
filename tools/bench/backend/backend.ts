/*
 * Measures a backend that runs in a process of its own, over a data folder filled beforehand.
 * Reads and writes are counted per second, and storing for a user with a long history is compared
 * with storing for a beginner. Address and memory use come as messages from the child process.
 */
import { fork } from 'node:child_process'
import { once } from 'node:events'
import { range } from '#/utils/lists'
import { readSettings } from '../../../server/host/settings'
import { type Client, createClient } from '../../../server/testing/client'
import { temporaryFolder } from '../folders'
import { longHistory } from '../history'
import { duration, median, type Result } from '../results'
import { exerciseIds, fillDataFolder } from './fill'

export async function benchBackend(): Promise<Result[]> {
  using folder = temporaryFolder()
  // Port 0 lets the system choose a free one, which the child then reports in its address.
  const env = { ...process.env, PORT: '0', DATA_DIR: folder.path }
  const tokens = await fillDataFolder(readSettings(env))
  await using backend = await startProcess(env)
  const veteran = createClient(backend.url, tokens.veteran)
  const beginner = createClient(backend.url, tokens.beginner)

  const reads = await perSecond(300, async (index) => {
    // Runs through pages 1 to 100 three times in 300 requests.
    const page = (index % 100) + 1
    const { raw } = await veteran.workouts.v2WorkoutGetRaw({ page, results: 50 })
    await raw.arrayBuffer()
  })
  // By turns, so that both meet the same machine.
  const early: number[] = []
  const late: number[] = []
  for (const _ of range(300)) {
    early.push(await duration(() => storeWorkout(beginner)))
    late.push(await duration(() => storeWorkout(veteran)))
  }
  const writes = await perSecond(1000, () => storeWorkout(veteran))

  return [
    { name: 'Reading a page of 50 workouts', value: reads, unit: 'a second' },
    { name: 'Storing a workout', value: writes, unit: 'a second' },
    {
      name: 'Storing the 5,000th workout beside the first',
      value: median(late) / median(early),
      unit: 'times',
      goal: 1.5,
    },
    { name: 'Memory', value: (await backend.memory()) / 1e6, unit: 'MB' },
  ]
}

function storeWorkout({ workouts }: Client) {
  const [workout] = longHistory(1, exerciseIds)
  return workouts.v2WorkoutPost(workout!)
}

async function perSecond(count: number, request: (index: number) => Promise<unknown>) {
  // One iterator is shared by 16 loops, so each index is requested once and at most 16 requests
  // are under way. 300 requests in 1500 ms give 200 a second.
  const waiting = range(count).values()
  async function askOn() {
    for (const index of waiting) await request(index)
  }
  return count / ((await duration(() => Promise.all(range(16).map(askOn)))) / 1000)
}

async function startProcess(env: NodeJS.ProcessEnv) {
  const child = fork(new URL('process.ts', import.meta.url), { env })
  const ended = new AbortController()
  child.once('exit', () => ended.abort())
  // The controller serves as options through its `signal`: if the child exits, the wait fails
  // instead of hanging.
  const answer = async () => (await once(child, 'message', ended))[0]
  return {
    url: String(await answer()),
    async memory() {
      child.send('memory')
      return Number(await answer())
    },
    // Waits for the exit, because the folder is disposed of after the backend.
    async [Symbol.asyncDispose]() {
      child.kill()
      await once(child, 'exit')
    },
  }
}
