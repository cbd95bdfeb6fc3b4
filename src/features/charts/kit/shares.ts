import { clamp } from '#/utils/clamp'

/** Whole percent from 0 to 100; of nothing there is no share. */
export function percentOf(
  part: number | null | undefined,
  whole: number | null | undefined,
): number {
  if (!part || !whole) return 0
  return clamp(Math.floor((part * 100) / whole), 0, 100)
}
