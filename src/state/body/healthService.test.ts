/*
 * Checks which values reach the health platform, with its writing calls spied on and permission
 * granted unless a test holds the answer back.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { health } from '#/platform/health'
import { HealthService } from './healthService'

// Without iOS the service would give up before it calls `init`. Vitest lifts this mock above the
// imports, so the service sees the changed flag.
vi.mock('#/platform/flags', async (original) => ({ ...(await original()), isIOS: true }))
const init = vi.spyOn(health, 'init').mockResolvedValue(true)
const saveWorkout = vi.spyOn(health, 'saveWorkout')
const saveWeight = vi.spyOn(health, 'saveWeight')
const saveBodyFat = vi.spyOn(health, 'saveBodyFat')
const startedAt = 1_700_000_000_000
const date = '2023-11-14T22:13:20.000Z'

beforeEach(() => {
  // Forgets the recorded calls but keeps the implementations, so `init` goes on answering true.
  vi.clearAllMocks()
})

it('writes a weight in pounds, once the user has answered', async () => {
  const answer = Promise.withResolvers<boolean>()
  init.mockReturnValueOnce(answer.promise)
  const saving = HealthService.saveWeightMeasurement(80, startedAt, 0)
  // Lets pending promise callbacks run first, so a weight written before the answer would show up
  // in the next check.
  await new Promise((resolve) => setTimeout(resolve))
  expect(saveWeight).not.toHaveBeenCalled()
  answer.resolve(true)
  await saving
  // 80 kilograms times about 2.2046226 is 176.3698 pounds. The body fat of 0 is a value too and
  // must be written.
  expect(saveWeight).toHaveBeenCalledWith({ pounds: expect.closeTo(176.3698096, 6), date })
  expect(saveBodyFat).toHaveBeenCalledWith({ percent: 0, date })
})

it('writes a workout of at least a minute', async () => {
  await HealthService.saveWorkout({ startedAt, durationInMinutes: 0, name: 'Slip' })
  expect(init).not.toHaveBeenCalled()
  await HealthService.saveWorkout({ startedAt, durationInMinutes: 45, name: 'Legs' })
  expect(saveWorkout.mock.calls).toMatchObject([
    [{ start: date, end: '2023-11-14T22:58:20.000Z', name: 'Legs' }],
  ])
})
