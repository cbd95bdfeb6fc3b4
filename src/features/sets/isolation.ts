import { StyleSheet } from 'react-native'
import { inBrowser, UNLAYERED } from '#/ui/layout/unlayered'

/**
 * After every digit a browser would lay out the whole workout anew (Chromium 156). It stops at a `box` that
 * has a size of its own, provided that the view `around` it is no flex container.
 */
export const isolation = StyleSheet.create({
  around: inBrowser({ ...UNLAYERED, display: 'block' }),
  box: inBrowser({ contain: 'strict' }),
})

/**
 * A browser would also paint what is screens away, after every digit (Chromium 156). `height` is what the
 * view counts for until it has been near the window.
 */
export const paintedWhenNear = (height: number) =>
  inBrowser({ contentVisibility: 'auto', containIntrinsicBlockSize: `auto ${height}px` })
