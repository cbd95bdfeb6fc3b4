/*
 * Checks that the end of a rest or a hold is signalled once, by a sound in front or by a
 * notification in the background. The real signalEnds and followAppState run against a fake clock,
 * while app states, scheduling and sound are replaced. Tests move between states through enter and
 * read the planned notifications from scheduled.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { createCompactTimer } from '#/features/keyboard/timers/compactTimerControls'
import { app } from '#/platform/app'
import type { AppState } from '#/platform/app/types'
import { notifications } from '#/platform/notifications'
import type { Trigger } from '#/platform/notifications/types'
import { Sound } from '#/services/sound'
import { all } from '#/utils/subscriptions'
import { useWorkoutStore } from '#/workout/state/stores'
import { followAppState } from './appState'
import { signalEnds } from './restSignal'

const SECOND = 1000
const scheduled = new Map<string, Trigger>()
const rang = vi.spyOn(Sound, 'playSound').mockImplementation(() => {})
let enter = (_state: AppState) => {}
let stop = () => {}

vi.spyOn(app, 'onState').mockImplementation((listener) => {
  enter = listener
  return () => {}
})
vi.spyOn(notifications, 'schedule').mockImplementation(async ({ id }, trigger) => {
  scheduled.set(id, trigger)
  return true
})
vi.spyOn(notifications, 'cancelScheduled').mockImplementation(async (ids = []) => {
  for (const id of ids) scheduled.delete(id)
})

/**
 * The same order as in AppContainer. followAppState reports the current state at once, so
 * signalEnds has to be there already.
 */
const start = () => {
  stop = all(signalEnds(), followAppState())
}
const wait = (seconds: number) => vi.advanceTimersByTime(seconds * SECOND)
/**
 * The rest counts from 0, where beforeEach sets the clock, whenever this is called. A second call
 * thus changes the length of the same rest, and 0 seconds ends it.
 */
const rest = (seconds: number) =>
  useWorkoutStore.setState(({ timer }) => ({
    inProgress: true,
    timer: { ...timer, clockDateStart: 0, restTime: seconds * SECOND, started: true },
  }))

beforeEach(() => {
  vi.useFakeTimers({ now: 0 })
  rang.mockClear()
  scheduled.clear()
})

afterEach(() => {
  rest(0)
  stop()
  vi.useRealTimers()
})

it('hands the rest over to a notification and takes it back', () => {
  start()
  rest(90)
  expect(scheduled.size).toBe(0)

  wait(30)
  enter('inactive')
  wait(1)
  enter('background')
  // The rest ends at 90 seconds. The other one is reckoned from second 30, when the app became
  // inactive, because the step on to the background does not run the rules again.
  expect(Object.fromEntries(scheduled)).toEqual({
    200: { at: 90 * SECOND },
    100: { at: (30 + 20 * 60) * SECOND },
  })

  wait(29)
  enter('active')
  expect(scheduled.size).toBe(0)
  // 30, 1, 29 and 29 seconds make 89, one short of the end.
  wait(29)
  expect(rang).not.toHaveBeenCalled()
  wait(1)
  expect(rang).toHaveBeenCalledOnce()
})

it.each([
  { name: 'that ends in the background', meanwhile: () => enter('background') },
  { name: 'that is skipped', meanwhile: () => rest(0) },
  { name: 'that is made longer', meanwhile: () => rest(120) },
])('does not ring in the app for a rest $name', ({ meanwhile }) => {
  start()
  rest(90)
  meanwhile()
  wait(100)
  enter('active')
  expect(rang).not.toHaveBeenCalled()
})

function hold(seconds: number) {
  const timer = createCompactTimer(() => {})
  timer.choose(seconds * SECOND)
  timer.start()
}

it('rings once at the end of a hold, and asks for no notification of it', () => {
  start()
  hold(60)
  wait(59)
  expect(rang).not.toHaveBeenCalled()
  // On to second 119, far past the end at 60, to show that the sound does not repeat.
  wait(60)
  expect(rang).toHaveBeenCalledOnce()
  expect(scheduled.size).toBe(0)
})

it('leaves a hold that ends in the background to a notification', () => {
  start()
  hold(60)
  enter('background')
  expect(scheduled.get('210')).toEqual({ at: 60 * SECOND })
  wait(60)
  enter('active')
  expect(rang).not.toHaveBeenCalled()
})

it('after a restart, takes back what the last run has scheduled', () => {
  rest(90)
  // Put there by hand, as if a process that is gone had planned them. The start in front clears
  // both, and the rest still rings in the app at 90 seconds.
  scheduled.set('200', { at: 90 * SECOND }).set('100', { at: 1200 * SECOND })
  start()
  expect(scheduled.size).toBe(0)
  wait(90)
  expect(rang).toHaveBeenCalledOnce()
})
