import type { ViewStyle } from 'react-native'
import { isWeb } from '#/platform/flags'

/** A browser scrolls a box with hidden overflow to whatever gets the focus in it; this one stays. */
export const CLIPPED = { overflow: isWeb ? 'clip' : 'hidden' } as ViewStyle
