import { useEffect, useReducer } from 'react'

const REDRAW_EVERY = 200

/** Keeps redrawing a component that shows the time. Keep that component small. */
export function useClockTimerRendererEffect() {
  const [, redraw] = useReducer((count: number) => count + 1, 0)
  useEffect(() => {
    const interval = setInterval(redraw, REDRAW_EVERY)
    return () => clearInterval(interval)
  }, [])
}
