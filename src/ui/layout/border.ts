/*
 * Builds the border styles of one named palette, for all sides, a single one, or top and bottom
 * together. Each style sets colour and width as a pair, since a colour without a width draws
 * nothing.
 */
import { StyleSheet } from 'react-native'
import { type ThemeName, Themes } from '../theme/palettes'
import { BORDER_WIDTH } from './measures'

/** Borders in the palette's colour. `left` and `right` change sides in right-to-left layouts. */
export function border(name: ThemeName) {
  const { Border } = Themes[name]
  // Each call makes a new sheet; nothing is kept between calls.
  return StyleSheet.create({
    all: { borderColor: Border, borderWidth: BORDER_WIDTH },
    bottom: { borderBottomColor: Border, borderBottomWidth: BORDER_WIDTH },
    top: { borderTopColor: Border, borderTopWidth: BORDER_WIDTH },
    left: { borderStartColor: Border, borderStartWidth: BORDER_WIDTH },
    right: { borderEndColor: Border, borderEndWidth: BORDER_WIDTH },
    vertical: {
      borderTopColor: Border,
      borderTopWidth: BORDER_WIDTH,
      borderBottomColor: Border,
      borderBottomWidth: BORDER_WIDTH,
    },
  })
}
