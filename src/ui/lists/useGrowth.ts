import { useEffect, useState } from 'react'

/**
 * Counts to `end`, by one after each painting. A screen first draws what is in sight, and the rest
 * by this count: no press waits for it, and between two portions the screen can answer.
 */
export function useGrowth(end: number) {
  const [count, setCount] = useState(0)
  useEffect(() => {
    if (count >= end) return
    let timer: ReturnType<typeof setTimeout> | undefined
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setCount(count + 1))
    })
    return () => {
      cancelAnimationFrame(frame)
      clearTimeout(timer)
    }
  }, [count, end])
  return count
}

/** How far a list draws beyond its edges in the end, so that a fast scroll meets no blank rows. */
export const DRAW_DISTANCE = 1000
const STEPS = 8

export const useDrawDistance = (isDrawn: boolean) =>
  (DRAW_DISTANCE / STEPS) * useGrowth(isDrawn ? STEPS : 0)

/** A list would draw and measure its first rows two by two. */
export const IN_FEW_PASSES = { initialDrawBatchSize: 20 }
