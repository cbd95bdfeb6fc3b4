import type { GrayStep } from './grayScale'

export interface ThemePalette {
  isDark: boolean
  /** Also the name of a blur material. */
  Mode: 'dark' | 'light'
  /** Buttons and selected states. */
  Primary: string
  /** Records and highlights. */
  Secondary: string
  /** `Secondary` for what is filled with it, such as a set that is done. Not for text. */
  SecondaryFill: string
  /** Coaches. */
  Tertiary: string
  Success: string
  Font: string
  /** Text on a `Font` background. */
  FontReverse: string
  /** Text and icons on accents. */
  Appearance: string
  /** Lies under what is pressed. */
  Highlight: string
  Header: string
  /** Secondary and disabled text. */
  Inactive: string
  Keyboard: { Background: string }
  Border: string
  Background: string
  /** Cards, sheets and modal screens. */
  BackgroundSecondary: string
  Visualization: { Inactive: string; BodyContours: string; InvolvementFullColor: string }
  Gray: (step?: GrayStep) => string
  Red: string
  Orange: string
  /** For lines and areas: on white, an orange that is dark enough for text is close to red. */
  OrangeFill: string
  Yellow: string
  Mint: string
  Teal: string
  Cyan: string
  Blue: string
  Indigo: string
  Purple: string
  Pink: string
  Brown: string
  Bloody: string
  SheetBlurType: 'chromeMaterialDark' | 'materialLight'
  HeaderBlurType: 'systemChromeMaterialDark' | 'systemChromeMaterialLight'
  /** Headers are translucent, and the content scrolls under them. */
  TransparentHeader?: true
  /** Arrows of navigation rows in the classic app style. */
  ButtonNavigation: string
  /** Width of the line that parts headers and tab bar from the content. */
  NavBorder?: number
}
