import type { Flags } from './types'

const { innerWidth, innerHeight, screen } = window
// A phone can be started on its side. A window on a desk can be as low, but has a mouse.
const isPhone =
  matchMedia('(pointer: coarse)').matches && Math.min(screen.width, screen.height) < 600

export const { isIOS, isAndroid, isWeb, isTablet, ScreenWidth, ScreenHeight }: Flags = {
  isIOS: false,
  isAndroid: false,
  isWeb: true,
  isTablet: innerWidth >= 600 && !isPhone,
  ScreenWidth: innerWidth,
  ScreenHeight: innerHeight,
}
