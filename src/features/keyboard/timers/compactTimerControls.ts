import { createStore } from 'zustand/vanilla'
import { BackgroundTimer } from '#/services/backgroundTimer'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { holdEnd } from './holdEnd'

export interface CompactTimerState {
  mode: 'timer' | 'stopwatch'
  status: 'idle' | 'running' | 'paused'
  /** The length of the countdown. */
  duration: number
  /** The time done so far, in which a second counts as soon as it has begun. */
  counted: number
}

export type CompactTimerControls = ReturnType<typeof createCompactTimer>

const SECOND = 1000

/** The countdown and stopwatch of a timed set. `write` puts the time done into its cell. */
export function createCompactTimer(write: (millis: number) => void) {
  const store = createStore<CompactTimerState>(() => ({
    mode: 'timer',
    status: 'idle',
    duration: 0,
    counted: 0,
  }))
  /** When the run would have begun, had it never paused. */
  let startedAt = 0
  let pausedAfter = 0
  let nextTick: number | undefined
  let written: number | undefined

  function report(millis: number) {
    written = millis
    write(millis)
  }

  // Ticks only redraw. A phone in a pocket drops them, so the time is read from the clock.
  function tick() {
    BackgroundTimer.clearTimeout(nextTick)
    const { mode, duration } = store.getState()
    const elapsed = Date.now() - startedAt
    if (mode === 'timer' && elapsed >= duration) {
      // The signal is due now, and is left to sound.
      store.setState({ status: 'idle', counted: 0 })
      return report(duration)
    }
    const counted = (Math.floor(elapsed / SECOND) + 1) * SECOND
    store.setState({ counted: mode === 'timer' ? Math.min(counted, duration) : counted })
    nextTick = BackgroundTimer.setTimeout(tick, counted - elapsed)
  }

  function halt() {
    BackgroundTimer.clearTimeout(nextTick)
    holdEnd.setState({ at: 0 })
  }

  /** Writes nothing. */
  function drop() {
    if (store.getState().status === 'idle') return
    halt()
    store.setState({ status: 'idle', counted: 0 })
  }

  function reset(duration: number, mode: CompactTimerState['mode'] = 'timer') {
    drop()
    written = undefined
    store.setState({ mode, duration })
  }

  /** Writes the time that was held. */
  function pause() {
    // The countdown may have run out unnoticed.
    if (store.getState().status === 'running') tick()
    if (store.getState().status !== 'running') return
    halt()
    pausedAfter = Date.now() - startedAt
    store.setState({ status: 'paused' })
    report(store.getState().counted)
  }

  return {
    store,
    pause,
    drop,
    reset,

    stop() {
      pause()
      drop()
    },

    start() {
      const { mode, status, duration } = store.getState()
      if (status === 'running' || (mode === 'timer' && duration === 0)) return
      startedAt = Date.now() - (status === 'paused' ? pausedAfter : 0)
      store.setState({ status: 'running' })
      if (mode === 'timer') holdEnd.setState({ at: startedAt + duration })
      tick()
    },

    /** The stopwatch stays for the next sets, until it is put away. */
    switchMode() {
      const mode = store.getState().mode === 'timer' ? 'stopwatch' : 'timer'
      globalMMKV.set(MMKVKeys.WORKOUT_SETTINGS.STOPWATCH, mode === 'stopwatch')
      store.setState({ mode })
    },

    /** For whoever presses the cell to type its time. */
    showDigits() {
      if (store.getState().status === 'running') return
      drop()
      store.setState({ mode: 'timer' })
    },

    choose(duration: number) {
      store.setState({ duration })
      report(duration)
    },

    /** The cell has a new value: unless the timer itself wrote it, it starts from there. */
    follow(duration: number) {
      if (duration !== written) reset(duration)
    },
  }
}
