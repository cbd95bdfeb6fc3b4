import type { Flags } from './types'

export const { isIOS, isAndroid, isWeb, isTablet, ScreenWidth, ScreenHeight }: Flags = {
  isIOS: false,
  isAndroid: false,
  isWeb: true,
  isTablet: window.innerWidth >= 600,
  ScreenWidth: window.innerWidth,
  ScreenHeight: window.innerHeight,
}
