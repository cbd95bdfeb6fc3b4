import { useEffect, useRef } from 'react'
import { isWeb } from '#/platform/flags'
import { announce } from '#/ui/text/announce'

/** In milliseconds. Nobody wants to hear "1", "12" and "12.5". */
const PAUSE = 700

/**
 * A screen reader is at a key, and would not say what that has typed: the cell says it, once the typing pauses
 * or goes on elsewhere. In a browser the reader follows the focus to the next cell, on a phone it has to be told.
 */
export function useSpoken(text: string, focused: boolean) {
  const known = useRef(text)
  const isUnsaid = useRef(false)
  useEffect(() => {
    const isTyped = focused && known.current !== text
    known.current = text
    if (isTyped || (focused && !isWeb)) isUnsaid.current = true
    if (!isUnsaid.current) return
    const timer = setTimeout(say, isTyped ? PAUSE : 0)
    function say() {
      isUnsaid.current = false
      announce(text)
    }
    return () => clearTimeout(timer)
  }, [text, focused])
}
