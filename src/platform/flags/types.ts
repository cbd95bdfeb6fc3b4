export interface Flags {
  isIOS: boolean
  isAndroid: boolean
  isWeb: boolean
  isTablet: boolean
  /** The whole screen of a phone, the viewport of a page; as it was at the start. */
  ScreenWidth: number
  ScreenHeight: number
}
