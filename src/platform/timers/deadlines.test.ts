/*
 * Tests the timers of createTimers on a fake clock that can jump ahead without running them. Each
 * test sets timers, lets the device sleep past some deadlines, and then advances the clock
 * normally to see what is left.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { createTimers } from './deadlines'

beforeEach(() => void vi.useFakeTimers({ now: 0 }))
afterEach(() => void vi.useRealTimers())

/** A device that sleeps: time passes, and no timer runs. */
function sleepyDevice() {
  let wake = () => {}
  const timers = createTimers({
    onHeldUp(check) {
      wake = check
    },
  })
  async function sleepUntil(time: number) {
    // Moves Date.now() alone; the fake timers do not fire.
    vi.setSystemTime(time)
    wake()
    // The check runs overdue timers in microtasks, which have to finish before the test goes on.
    await Promise.resolve()
  }
  return { timers, sleepUntil }
}

it('runs on waking what fell due meanwhile, once, and the rest in time', async () => {
  const { timers, sleepUntil } = sleepyDevice()
  const calls: string[] = []
  timers.setTimeout(() => calls.push('rest is over'), 60_000)
  timers.setTimeout(() => calls.push('workout forgotten'), 200_000)
  timers.clear(timers.setTimeout(() => calls.push('cleared'), 60_000))

  await sleepUntil(90_000)
  expect(calls).toEqual(['rest is over'])
  vi.advanceTimersByTime(200_000)
  expect(calls).toEqual(['rest is over', 'workout forgotten'])
})

it('leaves out the beats that an interval missed and keeps its time', async () => {
  const { timers, sleepUntil } = sleepyDevice()
  const beats: number[] = []
  const handle = timers.setInterval(() => {
    beats.push(Date.now())
    if (beats.length === 4) timers.clear(handle)
  }, 1000)

  vi.advanceTimersByTime(1000)
  // The beat due at 2000 is 3300 late, and 3300 % 1000 = 300, so the next is due at 5300 + 1000 -
  // 300 = 6000.
  await sleepUntil(5300)
  vi.advanceTimersByTime(5000)
  expect(beats).toEqual([1000, 5300, 6000, 7000])
})
