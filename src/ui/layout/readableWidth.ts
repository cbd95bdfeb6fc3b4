import { useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** Content grows no wider than this, however wide the window is. */
export const READABLE_WIDTH = 720

/** Keeps a view, or the content of a scroll area, in a column in the middle of its parent. */
export const readableWidth = {
  width: '100%',
  maxWidth: READABLE_WIDTH,
  alignSelf: 'center',
} as const

/** Hardly any row begins nearer to the edge of the column. */
const ROW_PADDING = 12

/**
 * What a screen has to leave free at each side. Camera and system buttons lie there while a phone is on
 * its side, but mostly in the margins of the column.
 */
export function useSideMargin() {
  const { left, right } = useSafeAreaInsets()
  const covered = Math.max(left, right)
  const columnMargin = (useWindowDimensions().width - READABLE_WIDTH) / 2
  return covered > columnMargin + ROW_PADDING ? covered : 0
}

/** The width of that column on a screen that fills the window, for what is drawn to a number. */
export const useContentWidth = () =>
  Math.min(useWindowDimensions().width - 2 * useSideMargin(), READABLE_WIDTH)
