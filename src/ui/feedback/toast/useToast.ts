import { useEffect, useReducer } from 'react'
import type { ToastOptions } from '#/services/feedback/toast'
import { logger } from '#/services/logging/logger'
import { noToasts, toastReducer } from './toastQueue'

/** From the moment a toast starts to slide out until the next one may come. */
const PAUSE = 250

/** Shows toasts one after the other. `defaults` fill what a request leaves out. */
export function useToast(defaults?: ToastOptions) {
  const [{ queue, current, phase }, dispatch] = useReducer(toastReducer, noToasts)

  useEffect(() => {
    const [next] = queue
    if (phase !== 'idle' || !next) return
    next.onShow?.()
    const { type, text, description } = next
    const content = `type: ${type} | message: ${text} | description: ${description}`
    logger.log(`🔔 Queue length: ${queue.length} | ${content}`)
    dispatch({ type: 'shown' })
  }, [phase, queue])

  useEffect(() => {
    if (phase !== 'visible' || !current) return
    const { autoHide = true, visibilityTime = 3000, onHide } = current
    const timer = autoHide ? setTimeout(dispatch, visibilityTime, { type: 'hidden' }) : undefined
    return () => {
      clearTimeout(timer)
      onHide?.()
    }
  }, [phase, current])

  useEffect(() => {
    if (phase !== 'leaving') return
    const pause = setTimeout(dispatch, PAUSE, { type: 'gone' })
    return () => clearTimeout(pause)
  }, [phase])

  return {
    isVisible: phase === 'visible',
    /** What to draw: none once the last toast has slid out. */
    options: current,
    pushToast: (toast: ToastOptions) =>
      dispatch({ type: 'requested', toast: { ...defaults, ...toast } }),
    hideToast: () => dispatch({ type: 'hidden' }),
  }
}
