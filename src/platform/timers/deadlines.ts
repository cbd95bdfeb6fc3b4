import type { Timers } from './types'

interface Timer {
  run: () => void
  due: number
  interval?: number
  timeout?: ReturnType<typeof setTimeout>
}

interface Surroundings {
  /** Calls back when ordinary timers may have been held up. */
  onHeldUp(check: () => void): void
  /** Asks for such a call after a delay. */
  remind?(delay: number, check: () => void): void
}

/** Ordinary timers whose deadlines are checked again whenever the surroundings say so. */
export function createTimers({ onHeldUp, remind }: Surroundings): Timers {
  const timers = new Map<number, Timer>()
  let latest = 0

  function start(run: () => void, delay: number, interval?: number) {
    latest++
    arm(latest, { run, due: Date.now() + delay, interval })
    return latest
  }

  function arm(handle: number, timer: Timer) {
    const delay = timer.due - Date.now()
    timers.set(handle, timer)
    timer.timeout = setTimeout(() => fire(handle, timer), delay)
    remind?.(delay, check)
  }

  function fire(handle: number, timer: Timer) {
    clear(handle)
    if (timer.interval) {
      // Beats that were missed are left out, and the others keep their time.
      const late = Math.max(0, Date.now() - timer.due) % timer.interval
      arm(handle, { ...timer, due: Date.now() + timer.interval - late })
    }
    timer.run()
  }

  function clear(handle: number | undefined) {
    if (handle === undefined) return
    clearTimeout(timers.get(handle)?.timeout)
    timers.delete(handle)
  }

  function check() {
    for (const [handle, timer] of timers) {
      if (timer.due > Date.now()) continue
      // One by one, so that a failure in one does not hold up the others.
      queueMicrotask(() => {
        if (timers.get(handle) === timer) fire(handle, timer)
      })
    }
  }

  onHeldUp(check)
  return {
    setTimeout: (run, delay) => start(run, delay),
    setInterval: (run, interval) => start(run, interval, interval),
    clear,
  }
}
