/*
 * Counts up once per interval and returns that many leading words joined by spaces, with a haptic
 * tap for each.
 */
import { useEffect, useState } from 'react'
import { HapticFeedback } from '#/services/haptics'

/** Types a sentence word by word, after a pause of one interval. */
export function useAnimatedTitle(words: string[], interval: number) {
  const [count, setCount] = useState(0)

  useEffect(() => {
    let shown = 0
    let typing: ReturnType<typeof setInterval> | undefined
    const pause = setTimeout(() => {
      typing = setInterval(() => {
        // The check comes before the increment: three words appear after 2, 3 and 4 intervals, and
        // the tick at 5 stops the timer.
        if (shown === words.length) return clearInterval(typing)
        shown++
        setCount(shown)
        HapticFeedback.Trigger('impactMedium')
      }, interval)
    }, interval)
    return () => {
      clearTimeout(pause)
      clearInterval(typing)
    }
  }, [words.length, interval])

  return words.slice(0, count).join(' ')
}
