/*
 * Runs the limit on optional columns through the real stores. Four are on after the reset, which
 * is as many as fit, so tempo can come on only once another has gone off.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { configureApi } from '#/api'
import { analytics } from '#/platform/analytics'
import { globalMMKV } from '#/services/storage/settings'
import { useWorkoutLocalSettings } from '#/workout/trainingSettings'
import { type Column, columnEvents, setColumn } from './columns'
import { isTempoEnabled } from './workoutFlags'

// Requests made through the API fail as they do offline. The expected counts do not wait for an
// answer, because setColumn returns without awaiting the account's update.
configureApi({ fetchApi: () => Promise.reject(new TypeError('offline')) })
const limitReached = vi.fn()
const logEvent = vi.spyOn(analytics, 'logEvent')
columnEvents.on('limitReached', limitReached)

beforeEach(() => {
  vi.clearAllMocks()
  globalMMKV.clearAll()
  useWorkoutLocalSettings.setState(useWorkoutLocalSettings.getInitialState())
})

// A trade makes two events, one for the column that goes off and one for tempo.
it.each<{ name: string; off?: Column; on: Column; alerts: number; events: number }>([
  { name: 'refuses a fifth column', on: 'showTempo', alerts: 1, events: 0 },
  { name: 'says nothing about one that is on already', on: 'showRpe', alerts: 0, events: 0 },
  { name: "trades one of the device's", off: 'showRpe', on: 'showTempo', alerts: 0, events: 2 },
  {
    name: "trades one of the account's",
    off: 'goalVisible',
    on: 'showTempo',
    alerts: 0,
    events: 2,
  },
])('$name', ({ off, on, alerts, events }) => {
  if (off) setColumn(off, false)
  setColumn(on, true)
  // Tempo is off at first, so it ends up on just in the cases that free a place beforehand.
  expect(isTempoEnabled()).toBe(off !== undefined)
  expect(limitReached).toHaveBeenCalledTimes(alerts)
  expect(logEvent).toHaveBeenCalledTimes(events)
})
