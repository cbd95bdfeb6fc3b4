/*
 * Checks named timers on a fake clock, and the stored flag for announcing records with its
 * default.
 */
import { expect, it, vi } from 'vitest'
import { getProgressAlertFlag, setProgresAlertFlag, TriggerService } from './triggers'

it('runs only the latest trigger of a name, and none that was cancelled', () => {
  vi.useFakeTimers()
  const calls: string[] = []
  TriggerService.setTrigger('200', 1000, () => calls.push('replaced'))
  TriggerService.setTrigger('200', 2000, () => calls.push('latest'))
  TriggerService.setTrigger('210', 1000, () => calls.push('cancelled'))
  TriggerService.cancelTrigger('210')
  TriggerService.cancelTrigger('never set')
  // This passes both delays, so a timer that was wrongly kept would have added its word to
  // `calls`.
  vi.advanceTimersByTime(5000)
  vi.useRealTimers()
  expect(calls).toEqual(['latest'])
})

it('announces records until the user turns that off', () => {
  expect(getProgressAlertFlag()).toBe(true)
  setProgresAlertFlag(false)
  expect(getProgressAlertFlag()).toBe(false)
})
