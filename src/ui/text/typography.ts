import { StyleSheet, type TextStyle } from 'react-native'

/** The text styles by name, for style sheets and text fields. `Text` takes them as `variant`. */
export const typography = StyleSheet.create({
  largeTitle: { fontSize: 34, lineHeight: 41, fontWeight: '700' },
  title0: { fontSize: 31, lineHeight: 38, fontWeight: '700' },
  title1: { fontSize: 28, lineHeight: 34, fontWeight: '700' },
  title2: { fontSize: 22, lineHeight: 28, fontWeight: '700' },
  title3: { fontSize: 20, lineHeight: 25, fontWeight: '600' },
  headline: { fontSize: 17, lineHeight: 22, fontWeight: '600' },
  body: { fontSize: 17, lineHeight: 22, fontWeight: '400' },
  callout: { fontSize: 16, lineHeight: 21, fontWeight: '400' },
  subhead: { fontSize: 15, lineHeight: 20, fontWeight: '400' },
  footnote: { fontSize: 13, lineHeight: 18, fontWeight: '400' },
  caption1: { fontSize: 12, lineHeight: 16, fontWeight: '400' },
  caption2: { fontSize: 11, lineHeight: 13, fontWeight: '400' },
  navigationSmall: { fontSize: 16, lineHeight: 21, fontWeight: '400' },
})

export type TextVariant = keyof typeof typography

/** Digits of equal width, for style sheets and text fields. `Text` takes it as `tabular`. */
export const tabularDigits: TextStyle = { fontVariant: ['tabular-nums'] }

/** Letter spacing for a typographic tracking, which is counted in thousandths of the font size. */
export const trackingToSpacing = (fontSize: number, tracking: number) =>
  (fontSize * tracking) / 1000
