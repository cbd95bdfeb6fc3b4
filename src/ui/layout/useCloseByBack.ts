import { useEffect, useEffectEvent } from 'react'
import { back } from '#/platform/back'

/** Lets Android's back key, Escape and a browser's Back close what lies over the screen. */
export function useCloseByBack(close: () => void, isOpen = true) {
  const onBack = useEffectEvent(() => {
    close()
    return true
  })
  useEffect(() => (isOpen ? back.onBack(onBack) : undefined), [isOpen])
}
