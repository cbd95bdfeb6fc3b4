import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { storage } from '#/platform/storage'

vi.mock('#/platform/storage', async (original) => ({ ...(await original<object>()) }))

beforeEach(() => {
  vi.useFakeTimers()
  storage.instance('remoteConfig').clearAll()
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

/** One start of the app, with a backend that answers after the delay. */
async function start(body: string, delay: number) {
  vi.resetModules()
  const { localRemoteConfig: config } = await import('./local')
  vi.stubGlobal(
    'fetch',
    () => new Promise((answer) => setTimeout(answer, delay, new Response(body))),
  )
  const begin = Date.now()
  const waited = config.fetchAndActivate().then(
    () => Date.now() - begin,
    () => 'failed',
  )
  await vi.runAllTimersAsync()
  return { waited: await waited, design: config.getString('design') }
}

it('waits for a slow backend only the first time, and uses its late answer at the next start', async () => {
  expect(await start('{"design":"v1"}', 2000)).toEqual({ waited: 2000, design: 'v1' })
  expect(await start('{"design":"v2"}', 2000)).toEqual({ waited: 150, design: 'v1' })
  expect(await start('{"design":"v3"}', 2000)).toEqual({ waited: 150, design: 'v2' })
  expect(await start('{"design":"v4"}', 20)).toEqual({ waited: 20, design: 'v4' })
})

it('goes on with the kept values when the answer is none of the backend', async () => {
  await start('{"design":"v1"}', 20)
  expect(await start('<html>', 20)).toEqual({ waited: 'failed', design: 'v1' })
  expect(await start('<html>', 2000)).toEqual({ waited: 150, design: 'v1' })
})
