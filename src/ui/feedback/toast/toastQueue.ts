import type { ToastOptions } from '#/services/feedback/toast'

interface ToastState {
  /** Oldest first. The toast on screen is the oldest and stays here until it is hidden. */
  queue: readonly ToastOptions[]
  /** The toast on screen; it keeps its content while it slides out. */
  current?: ToastOptions
  phase: 'idle' | 'visible' | 'leaving'
}

type ToastEvent =
  | { type: 'requested'; toast: ToastOptions }
  | { type: 'shown' }
  | { type: 'hidden' }
  | { type: 'gone' }

export const noToasts: ToastState = { queue: [], phase: 'idle' }

export function toastReducer(state: ToastState, event: ToastEvent): ToastState {
  const { queue, phase } = state
  switch (event.type) {
    case 'requested': {
      const { toast } = event
      if (queue.some((other) => saysTheSame(other, toast))) return state
      const place = queue.findIndex(({ subject }) => subject && subject === toast.subject)
      if (place === -1) return { ...state, queue: [...queue, toast] }
      const isOnScreen = place === 0 && phase === 'visible'
      return {
        ...state,
        queue: queue.with(place, toast),
        current: isOnScreen ? toast : state.current,
      }
    }
    case 'shown':
      return phase === 'idle' && queue[0] ? { queue, current: queue[0], phase: 'visible' } : state
    // Only the toast on screen can be hidden: the next one has not been seen yet.
    case 'hidden':
      return phase === 'visible' ? { ...state, queue: queue.slice(1), phase: 'leaving' } : state
    case 'gone':
      return phase === 'leaving' ? { queue, phase: 'idle' } : state
  }
}

function saysTheSame(a: ToastOptions, b: ToastOptions) {
  return a.text === b.text && a.type === b.type && a.description === b.description
}
