/*
 * Shows two values one above the other, each as a number with its unit and a bar scaled to the
 * larger of the two. Each bar decides for itself whether its title goes inside it or after it,
 * from its share and an estimate of the title's width.
 */
import { StyleSheet, View } from 'react-native'
import { Radius, Spacing, Text, useContentWidth, useTheme } from '#/ui'
import { KEEPS_COLOR } from '#/ui/theme/keepsColor'
import { labelWidth } from './kit/axes'
import { formatNumber } from './kit/describe'
import { percentOf } from './kit/shares'

/** What the margins of a screen and of a card take from the width. */
const MARGINS = 60

export interface Comparison {
  current: number
  currTitle: string
  prev: number
  prevTitle: string
  /**
   * Asked separately for each value, so the two units may differ in wording.
   */
  unitOf: (value: number) => string
}

/** Two values as bars, of which the larger fills the width. */
export function ComparisonBar({ current, currTitle, prev, prevTitle, unitOf }: Comparison) {
  const larger = Math.max(current, prev)
  return (
    <View style={styles.bars}>
      <Bar value={current} of={larger} title={currTitle} unit={unitOf(current)} isCurrent />
      <Bar value={prev} of={larger} title={prevTitle} unit={unitOf(prev)} />
    </View>
  )
}

interface BarProps {
  value: number
  of: number
  title: string
  unit: string
  isCurrent?: boolean
}

function Bar({ value, of, title, unit, isCurrent }: BarProps) {
  const { colors } = useTheme()
  const share = percentOf(value, of)
  // An estimate used only to place the title; the bar itself is drawn in percent. With a content
  // width of 360 and a share of 40 it is (360 - 60) * 40 / 100 = 120.
  const length = ((useContentWidth() - MARGINS) * share) / 100
  // The title needs its indent at the start and as much again at the end. This decides only for
  // shares above 30 and up to 50: shorter bars have the title outside, longer ones inside.
  const fits = labelWidth(title, 14) + 2 * Spacing.Base <= length
  // Past the middle, the bar has more room than what it leaves.
  const isInside = share > 50 || (share > 30 && fits)
  // Built once and placed either in the bar or after it. The 'appearance' colour is only for a
  // title on the primary colour, so not for one outside or on the gray bar. At a share of 0 there
  // is no bar to keep away from, so the indent goes too.
  const label = (
    <Text
      variant="subhead"
      weight="bold"
      numberOfLines={1}
      color={isInside && isCurrent ? 'appearance' : undefined}
      style={[styles.title, share > 0 && styles.indented]}
    >
      {title}
    </Text>
  )
  const backgroundColor = isCurrent ? colors.Primary : colors.Gray(4)
  return (
    <View testID={isCurrent ? 'current-bar' : 'previous-bar'}>
      <Text size={19} weight="bold" tabular>
        {formatNumber(value)}{' '}
        <Text size={12} weight="500" color="inactive">
          {unit}
        </Text>
      </Text>
      <View style={styles.row}>
        <View style={[styles.row, styles.bar, { width: `${share}%`, backgroundColor }]}>
          {isInside && label}
        </View>
        {!isInside && label}
      </View>
    </View>
  )
}

/**
 * `title` may shrink, so a long one is cut to its single line instead of running out of the row.
 */
const styles = StyleSheet.create({
  bars: { gap: Spacing.Base, paddingBottom: 2 },
  row: { flexDirection: 'row', alignItems: 'center' },
  bar: { ...KEEPS_COLOR, minHeight: 24, borderRadius: Radius.Tiny },
  title: { flexShrink: 1 },
  indented: { marginStart: Spacing.Base },
})
