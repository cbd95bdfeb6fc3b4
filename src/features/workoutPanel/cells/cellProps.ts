import { StyleSheet } from 'react-native'
import { CELL_HEIGHT, ROW_PADDING } from '#/features/sets/cellStyles'
import { UNCLIPPED } from '#/ui/layout/unlayered'

/** A tap counts up to the edges of the row. */
export const WHOLE_ROW = { top: ROW_PADDING, bottom: ROW_PADDING }

export const inputStyles = StyleSheet.create({
  box: { minHeight: CELL_HEIGHT },
  /** For what stands beside the values of a set. */
  aside: { ...UNCLIPPED, fontSize: 15, fontWeight: '400' },
  /** What was lifted must never be taken for what is only suggested. */
  entered: { ...UNCLIPPED, fontWeight: '700' },
  suggested: { ...UNCLIPPED, fontWeight: '400' },
  /** Three digits in a box for two. */
  hundreds: { ...UNCLIPPED, fontSize: 14, fontWeight: '700' },
  /** "12-15" is as wide as its box, which then has to grow. */
  range: { fontSize: 12, fontWeight: '400', marginHorizontal: 2 },
})
