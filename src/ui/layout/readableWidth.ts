import { useWindowDimensions } from 'react-native'

/** Content grows no wider than this, however wide the window is. */
export const READABLE_WIDTH = 720

/** Keeps a view, or the content of a scroll area, in a column in the middle of its parent. */
export const readableWidth = {
  width: '100%',
  maxWidth: READABLE_WIDTH,
  alignSelf: 'center',
} as const

/** The width of that column on a screen that fills the window, for what is drawn to a number. */
export const useContentWidth = () => Math.min(useWindowDimensions().width, READABLE_WIDTH)
