/*
 * Checks the sound service on a fake clock that starts at 0, so `played` records each sound with
 * its exact time. The platform's `load` is made to fail for TIME_END_1 and to succeed for BEEP.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { sound } from '#/platform/sound'
import { Sound } from './sound'

let played: { key: string; at: number }[] = []

beforeEach(() => {
  vi.useFakeTimers({ now: 0 })
  played = []
  vi.spyOn(sound, 'play').mockImplementation((key) => played.push({ key, at: Date.now() }))
  vi.spyOn(sound, 'load').mockImplementation(async (key) => {
    if (key === 'TIME_END_1') throw new Error('Damaged file')
  })
})

afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

it('beeps after one, two and three seconds, and never plays a sound that did not load', async () => {
  Sound.initialize()
  // Lets the pending loads settle. Without it BEEP would not be in `loaded` yet and would be
  // refused as well.
  await vi.advanceTimersByTimeAsync(0)
  Sound.playSound('TIME_END_1')
  Sound.playSound('BEEP')
  await vi.advanceTimersByTimeAsync(10_000)
  expect(played).toEqual([1000, 2000, 3000].map((at) => ({ key: 'BEEP', at })))
})
