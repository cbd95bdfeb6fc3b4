import type { ViewStyle } from 'react-native'
import { isWeb } from '#/platform/flags'

export const inBrowser = (style: object): ViewStyle => (isWeb ? style : {})

/**
 * For a view in the row of a set that holds nothing absolute. Each box that is positioned or clips is one
 * more piece for a browser to sort into layers, after every digit (Chromium 156).
 */
export const UNLAYERED = inBrowser({ position: 'static', zIndex: 'auto' })

/** The same for a text of one line that is known to fit. */
export const UNCLIPPED = inBrowser({ ...UNLAYERED, overflow: 'visible' })

/** Centres the digits of a badge: a line has more room on one side of them (Chromium 156). */
export const CAP_HEIGHT = inBrowser({ textBox: 'trim-both cap alphabetic' })
