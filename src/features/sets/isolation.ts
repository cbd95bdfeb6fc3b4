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
