export type TimerHandle = number

/** Timers that keep their deadline where the system slows or stops those of a hidden app. */
export interface Timers {
  setTimeout(run: () => void, delay: number): TimerHandle
  setInterval(run: () => void, interval: number): TimerHandle
  /** Ends a timer of either kind. */
  clear(handle: TimerHandle | undefined): void
}
