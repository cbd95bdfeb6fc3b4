/*
 * Reads platform and screen once, at load. The shorter side decides what a tablet is: 844 by 390
 * is none, 1024 by 768 is one.
 */
import { Dimensions, Platform } from 'react-native'
import type { Flags } from './types'

const screen = Dimensions.get('screen')

export const { isIOS, isAndroid, isWeb, isTablet, ScreenWidth, ScreenHeight }: Flags = {
  isIOS: Platform.OS === 'ios',
  isAndroid: Platform.OS === 'android',
  isWeb: false,
  // A phone can be started on its side.
  isTablet: Math.min(screen.width, screen.height) >= 600,
  ScreenWidth: screen.width,
  ScreenHeight: screen.height,
}
