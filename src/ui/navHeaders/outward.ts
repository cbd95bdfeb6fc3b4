import type { ViewStyle } from 'react-native'
import { isWeb } from '#/platform/flags'
import { Spacing } from '../layout/spacing'

/** The end of the header at which a control stands. The ends change places in Arabic. */
export type Direction = 'left' | 'right'

/**
 * Lines up the text or icon of a control with the content of the screen, so that only its padding
 * reaches beyond. In a browser headers have no margin of their own (@react-navigation/elements 2.9).
 */
export function outward(direction: Direction, padding: number): ViewStyle {
  const margin = Spacing.Horizontal - padding
  if (direction === 'right') return isWeb ? { marginEnd: margin } : { end: -padding }
  return isWeb ? { marginStart: margin } : { start: -padding }
}
