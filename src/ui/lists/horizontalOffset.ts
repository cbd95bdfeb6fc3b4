import { isWeb } from '#/platform/flags'

/**
 * Turns the way from a horizontal list's first item into the platform's offset, and back. Where the
 * writing runs from the right, browsers count below zero, and phones from the last item (test: "in Arabic a
 * phone counts slides from the last one").
 */
export function horizontalOffset(way: number, longestWay: number, isRTL: boolean) {
  'worklet'
  if (!isRTL) return way
  return isWeb ? -way : longestWay - way
}
