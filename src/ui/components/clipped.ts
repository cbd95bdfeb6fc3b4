import type { ViewStyle } from 'react-native'
import { isWeb } from '#/platform/flags'

/** A box with hidden overflow would scroll to whatever gets the focus in it (Chromium 156). */
export const CLIPPED = { overflow: isWeb ? 'clip' : 'hidden' } as ViewStyle
