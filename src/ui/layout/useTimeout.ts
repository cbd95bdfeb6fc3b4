import { useCallback, useEffect, useRef, useState } from 'react'

/** A one-shot timer that can be started anew. It runs the latest `callback`, and ends with its owner. */
export function useTimeout(callback: () => void, delay = 0) {
  const latest = useRef(callback)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [isActive, setActive] = useState(false)

  useEffect(() => {
    latest.current = callback
  })
  useEffect(() => () => clearTimeout(timer.current), [])

  const clearTimer = useCallback(() => {
    clearTimeout(timer.current)
    setActive(false)
  }, [])

  const startTimer = useCallback(() => {
    clearTimeout(timer.current)
    setActive(true)
    timer.current = setTimeout(() => {
      setActive(false)
      latest.current()
    }, delay)
  }, [delay])

  return { startTimer, clearTimer, isActive }
}
