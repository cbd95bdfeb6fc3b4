import { isWeb } from '#/platform/flags'

/**
 * Turns the way from a horizontal list's first item into the platform's offset, and back. Where the
 * writing runs from the right, phones count from the last item and browsers below zero.
 */
export function horizontalOffset(way: number, longestWay: number, isRTL: boolean) {
  'worklet'
  if (!isRTL) return way
  return isWeb ? -way : longestWay - way
}
