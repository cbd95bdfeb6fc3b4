import { useSyncExternalStore } from 'react'

const LOOK_EVERY = 200

function watchClock(look: () => void) {
  const interval = setInterval(look, LOOK_EVERY)
  return () => clearInterval(interval)
}

/** What `read` makes of the present time. Every change of it redraws the component: keep that small. */
export function useClockTimerRendererEffect(read: (now: number) => number): number {
  return useSyncExternalStore(watchClock, () => read(Date.now()))
}
