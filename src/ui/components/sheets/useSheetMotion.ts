import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated'
import { curve } from '../../theme/motion'

const RISE = { duration: 300, easing: curve }
const FALL = { duration: 220, easing: curve }

/** How the owner of a drawn sheet moves it. */
export interface SheetControls {
  close: () => void
  expand: () => void
  /** Leaves so many points of the sheet in sight: 1 while another sheet opens over it. */
  snapToPosition: (position: number) => void
  /** Closes the sheet and runs the action, unless it is closing already: the first press counts. */
  closeWith: (action?: () => unknown) => void
}

export interface SheetEvents {
  /** The sheet begins to slide away. */
  onClosing?: () => void
  /** It is gone; time for its owner to remove it. */
  onClose?: () => void
  /** Comes after `onClose` if no action has closed it. */
  onCancel?: () => void
}

export type SheetPhase = 'open' | 'lowered' | 'closing' | 'closed'

export interface SheetMotion {
  phase: SheetPhase
  /** The share of the sheet that lies below the window's edge. */
  sunk: SharedValue<number>
  height: SharedValue<number>
  controls: SheetControls
}

/** Raises a sheet when it appears and follows it until it is gone. */
export function useSheetMotion({ onClosing, onClose, onCancel }: SheetEvents): SheetMotion {
  const [phase, setPhase] = useState<SheetPhase>('open')
  // Two presses can come before the next drawing.
  const isLeaving = useRef(false)
  const isCancelled = useRef(false)
  const sunk = useSharedValue(1)
  const height = useSharedValue(1)

  useEffect(() => sunk.set(withTiming(0, RISE)), [sunk])

  const finish = useEffectEvent(() => {
    setPhase('closed')
    onClose?.()
    if (isCancelled.current) onCancel?.()
  })
  // By the clock: animations stand still on a hidden page, and a finger can interrupt them.
  useEffect(() => {
    if (phase !== 'closing') return
    const timer = setTimeout(finish, FALL.duration)
    return () => clearTimeout(timer)
  }, [phase])

  function closeWith(action?: () => unknown) {
    if (isLeaving.current) return
    isLeaving.current = true
    isCancelled.current = !action
    setPhase('closing')
    sunk.set(withTiming(1, FALL))
    onClosing?.()
    action?.()
  }

  const controls: SheetControls = {
    closeWith,
    close: () => closeWith(),
    expand() {
      isLeaving.current = false
      setPhase('open')
      sunk.set(withTiming(0, RISE))
    },
    snapToPosition(position) {
      if (isLeaving.current) return
      const share = Math.max(0, 1 - position / height.get())
      setPhase(share > 0 ? 'lowered' : 'open')
      sunk.set(withTiming(share, FALL))
    },
  }

  return { phase, sunk, height, controls }
}
