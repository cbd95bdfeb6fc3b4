/*
 * Draws the suggested weights as a table with one row for each effort that `computeRPEChart`
 * returns. The last set, the increment and the target repetitions go into that calculation, while
 * the scale only affects the heading and the text of the first column. The chart is computed again
 * on each render, and cells whose value changed fade in.
 */
import { Fragment } from 'react'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import { useLocalize } from '#/localization/LocalizationContext'
import type { IntensityScale } from '#/state/preferences/workoutFlags'
import { createStyleSheet, Divider, Radius, Spacing, Text, useStyles } from '#/ui'
import { computeRPEChart } from '#/workout/arithmetic/rpeChart'
import { type LastSet, onScale } from './lastSet'

interface Props {
  set: LastSet
  scale: IntensityScale
  minIncrement: number
  /**
   * From 1 to 12 as chosen on the screen, independent of the repetitions in `set`.
   */
  targetReps: number
}

/**
 * Only the start is given, so the animation ends at the element's normal opacity.
 */
const FADE_IN = { animationName: { from: { opacity: 0.2 } }, animationDuration: 250 }

/** What to lift at each effort. */
export function RirRpeResultsTable({ set: { weight, reps, rpe }, scale, ...target }: Props) {
  const { t } = useLocalize()
  const styles = useStyles(themed)

  // Another value gives another key, and fades in.
  const cell = (value: string | number, isResult = false) => (
    <View role="cell" style={styles.cell}>
      <Animated.View key={value} style={FADE_IN}>
        <Text variant={isResult ? 'headline' : 'callout'} tabular>
          {value}
        </Text>
      </Animated.View>
    </View>
  )

  // Rows are keyed by RPE on both scales. A switch from RPE to RIR therefore keeps the rows
  // mounted, and only the effort cells whose text differs are replaced and fade.
  return (
    <View role="table" style={styles.table}>
      <View role="row" style={styles.row}>
        {[scale, '% 1RM', t('exercise.weight')].map((title) => (
          <View key={title} role="columnheader" style={styles.cell}>
            <Text variant="footnote" weight="600" color="inactive" style={styles.title}>
              {title}
            </Text>
          </View>
        ))}
      </View>
      {computeRPEChart({ weight, reps, rpe, ...target }).map((row) => (
        <Fragment key={row.rpe}>
          <Divider withHorizontalSpacing />
          <View role="row" style={styles.row}>
            {cell(onScale(row.rpe, scale))}
            {cell(row.percent1rm)}
            {cell(row.value, true)}
          </View>
        </Fragment>
      ))}
    </View>
  )
}

const themed = createStyleSheet((colors) => ({
  table: {
    ...Spacing.HorizontalSpacing,
    marginTop: Spacing.Large,
    borderRadius: Radius.Medium,
    backgroundColor: colors.Gray(6),
  },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 38 },
  cell: { flex: 1, alignItems: 'center' },
  title: { writingDirection: 'ltr' },
}))
