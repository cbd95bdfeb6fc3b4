import { StyleSheet, type ViewStyle } from 'react-native'
import { isWeb } from '#/platform/flags'

const inBrowser = (style: object): ViewStyle => (isWeb ? style : {})

/**
 * After every digit a browser would lay out the whole workout anew. It stops at a `box` that has a
 * size of its own, provided that the view `around` it is no flex container.
 */
export const isolation = StyleSheet.create({
  around: inBrowser({ display: 'block' }),
  box: inBrowser({ contain: 'strict' }),
})

/**
 * For a view that holds nothing absolute. Each box that is positioned or clips is one more piece
 * for a browser to sort into layers, after every digit.
 */
export const UNLAYERED = inBrowser({ position: 'static', zIndex: 'auto' })

/** The same for a text of one line that is known to fit. */
export const UNCLIPPED = inBrowser({ ...UNLAYERED, overflow: 'visible' })

/**
 * A browser would also paint what is screens away, after every digit. `height` is what the view
 * counts for until it has been near the window.
 */
export const paintedWhenNear = (height: number) =>
  inBrowser({ contentVisibility: 'auto', containIntrinsicBlockSize: `auto ${height}px` })
