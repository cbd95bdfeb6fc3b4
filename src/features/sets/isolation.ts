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
 * For a text of one line that is known to fit. Each box that clips is one more piece for a browser
 * to sort into layers, after every digit.
 */
export const UNCLIPPED = inBrowser({ overflow: 'visible' })

/**
 * A browser would also paint what is screens away, after every digit. `height` is what the view
 * counts for until it has been near the window.
 */
export const paintedWhenNear = (height: number) =>
  inBrowser({ contentVisibility: 'auto', containIntrinsicBlockSize: `auto ${height}px` })
