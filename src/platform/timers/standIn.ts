import type { Timers } from './types'

/** Ordinary timers, so that `vi.useFakeTimers()` is the clock of a test. */
export const timers: Timers = {
  setTimeout: (run, delay) => Number(setTimeout(run, delay)),
  setInterval: (run, interval) => Number(setInterval(run, interval)),
  clear: (handle) => clearTimeout(handle),
}
