import type { Flags } from './types'

/** A browser in the size of a phone. */
export const { isIOS, isAndroid, isWeb, isTablet, ScreenWidth, ScreenHeight }: Flags = {
  isIOS: false,
  isAndroid: false,
  isWeb: true,
  isTablet: false,
  ScreenWidth: 390,
  ScreenHeight: 844,
}
