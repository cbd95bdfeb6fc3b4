import { StyleSheet } from 'react-native'
import { isTablet } from '#/platform/flags'
import { createStyleSheet, Mixins, Radius, Spacing, trackingToSpacing } from '#/ui'
import { UNLAYERED } from '#/ui/layout/unlayered'

export const CELL_HEIGHT = isTablet ? 40 : 34
/** Above and below the cells of a set row, so that a thumb has 44 points to hit. */
export const ROW_PADDING = 5
export const ROW_HEIGHT = CELL_HEIGHT + 2 * ROW_PADDING
/** The name of an exercise, the titles of its columns and its bottom bar. */
const FRAME_HEIGHT = 118
export const exerciseHeight = (sets: number) => FRAME_HEIGHT + sets * ROW_HEIGHT
/** Of the row's width. */
export const GOAL_SHARE = 0.23
/** Where names, notes and buttons begin: nearer the edge than elsewhere, like the columns. */
export const PANEL_MARGIN = 12

const centred = { alignItems: 'center', justifyContent: 'center' } as const
const cell = { ...centred, height: CELL_HEIGHT } as const
const column = { ...cell, ...UNLAYERED } as const
const line = { flexDirection: 'row', alignItems: 'center' } as const

/** Titles and set rows take their columns from here, and so they line up. */
export const cellStyles = StyleSheet.create({
  setCell: { ...cell, width: '8%', minWidth: 34 },
  goalCell: { ...cell, width: `${GOAL_SHARE * 100}%`, flexShrink: 1 },
  restCell: { ...column, width: '13%', minWidth: 45 },
  achievedCell: { ...column, width: '28%', minWidth: 99, flexDirection: 'row' },
  /** Added to `achievedCell` for a weight beside a time. */
  twoWideValues: { minWidth: 121 },
  rpeCell: { ...column, width: '10%', minWidth: 36 },
  // On a narrow phone this one is the first to give way.
  metricCell: { ...column, width: '16%', minWidth: 44, flexShrink: 20 },
  tempoCell: { ...column, width: '13%', minWidth: 46 },
  x: { ...UNLAYERED, marginHorizontal: 4 },
  repMaxView: { ...UNLAYERED, borderRadius: Radius.Tiny, paddingHorizontal: 4, paddingVertical: 1 },
  titleText: { fontSize: 13, fontWeight: '500' },
  cellText: { fontSize: 16 },
  cellInTooltip: { ...centred, flex: 1 },
  iconContainer: {
    ...centred,
    width: 44,
    height: 44,
    borderRadius: Radius.Full,
    // The row clips what is outside.
    outlineOffset: -4,
  },
})

export const weRowStyles = StyleSheet.create({
  container: { ...line, justifyContent: 'space-between', paddingHorizontal: 4 },
  notesContainer: { ...line, justifyContent: 'space-between' },
  notesRoot: { paddingHorizontal: PANEL_MARGIN },
  notesText: { fontSize: 16, width: '100%', paddingVertical: 11 },
  addSetButton: { fontSize: 16, fontWeight: '600' },
})

export const weHeaderStyles = StyleSheet.create({
  container: { ...line, minHeight: 44 },
  exerciseNameText: {
    fontSize: 18,
    fontWeight: '600',
    lineHeight: 22,
    letterSpacing: trackingToSpacing(15, -20),
  },
})

export const setRowStyles = createStyleSheet(({ Background, BackgroundSecondary, Border }) => {
  const underlined = { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Border }
  return {
    underlined,
    plain: { ...underlined, backgroundColor: Background },
    superset: { ...underlined, backgroundColor: BackgroundSecondary },
  }
})

/** @public */
export const formTemplateStyles = StyleSheet.create({
  row: { ...line, justifyContent: 'center', height: CELL_HEIGHT },
})

const templateColumns = {
  reps: { ...cell, flex: 1.5, flexDirection: 'row' },
  restTime: { ...cell, flex: 0.8 },
  tempo: { ...cell, flex: 0.7 },
  intensity: { ...cell, flex: 0.6 },
  extraWeight: { ...cell, flex: 0.7 },
} as const

/** The boxes within those columns. A `hint` is a placeholder that is a word. */
export const templateCellStyles = StyleSheet.create({
  column: { flexDirection: 'row' },
  box: { flex: 1, minWidth: 0, maxWidth: 84, minHeight: CELL_HEIGHT, marginHorizontal: 2 },
  hint: { fontSize: 13, fontWeight: '400' },
  long: { fontSize: 13 },
})

/** For the intensity and the extra weight: on a phone "102.5" is wider than their columns. */
export const narrowCellFont = (text: string | null | undefined) =>
  text ? text.length > 4 && templateCellStyles.long : templateCellStyles.hint

export const planCellStyles = StyleSheet.create({
  ...templateColumns,
  sequence: { ...cell, flex: 0.5 },
})

export const cycleCellStyles = StyleSheet.create({
  ...templateColumns,
  sequence: { ...cell, flex: 0.6 },
  title: { height: 25 },
})

/** A list of exercises with cells. Without a tall footer it ends on `useKeyboardClearance`. */
export const workoutPanelStyles = StyleSheet.create({
  container: { paddingTop: 10, paddingBottom: 125 },
  footerRoot: { marginTop: 10, marginBottom: 30 },
})

export const exContainerStylesheet = createStyleSheet((colors) => {
  const superset = { backgroundColor: colors.BackgroundSecondary }
  const edge = { borderColor: colors.Secondary }
  return {
    flat: { backgroundColor: colors.Background, overflow: 'hidden' },
    rounded: {
      backgroundColor: colors.Gray(6),
      borderRadius: Radius.Large,
      marginHorizontal: Spacing.Horizontal,
      overflow: 'hidden',
    },
    apart: { marginBottom: Spacing.Base },
    supersetStart: { ...superset, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
    supersetMiddle: { ...superset, borderRadius: 0 },
    supersetEnd: { ...superset, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
    topEdge: { ...edge, borderTopWidth: Mixins.BORDER_WIDTH },
    bottomEdge: { ...edge, borderBottomWidth: Mixins.BORDER_WIDTH },
    titleLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    supersetTitle: { fontStyle: 'italic', marginVertical: 6 },
    indented: { marginStart: PANEL_MARGIN },
  }
})
