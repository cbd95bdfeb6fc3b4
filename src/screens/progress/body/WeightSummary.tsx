/*
 * Sets three figures side by side, the start, the current weight and the goal, above a progress
 * bar. The start and the current entry are picked from the history by WeightService, and the goal
 * is the one stored with the current entry. Column does the formatting for all three.
 */
import { StyleSheet, View } from 'react-native'
import { ProgressBar } from '#/features/charts/ProgressBar'
import { dayText } from '#/localization/dayText'
import { useLocalize } from '#/localization/LocalizationContext'
import { useBodyWeight } from '#/state/body/useBody'
import { WeightService } from '#/state/body/weightService'
import { Spacing, Text } from '#/ui'
import { useUnits } from '#/workout/arithmetic/useUnits'

/** Where the way to the goal began, where it ends, and how much of it is done. */
export function WeightSummary() {
  const { t } = useLocalize()
  const { weightHistory, getCurrentProgress } = useBodyWeight()
  const start = WeightService.getLastStartPoint(weightHistory)
  const current = WeightService.getCurrentMeasure(weightHistory)
  // Start and current are spread, so they bring their own date. The goal gets a weight alone and
  // therefore shows no date. With no current entry the goal is undefined and appears as a dash.
  return (
    <View style={styles.summary}>
      <View style={styles.columns}>
        <Column title={t('bodyweight.start_point')} {...start} />
        <Column title={t('common.current')} {...current} isMain />
        <Column title={t('common.goal')} weight={current?.goal} />
      </View>
      <ProgressBar {...getCurrentProgress()} aria-label={t('common.goal')} />
    </View>
  )
}

interface ColumnProps {
  title: string
  /**
   * In the user's display through printUnits. Null, undefined and 0 all show a dash, still
   * followed by the unit.
   */
  weight?: number | null
  /**
   * Checked against undefined rather than for truth, so a timestamp of 0 would still print its
   * day.
   */
  createdAt?: number
  isMain?: boolean
}

function Column({ title, weight, createdAt, isMain }: ColumnProps) {
  const { printUnits, units } = useUnits()
  return (
    <View accessible testID="weight-summary" style={[styles.column, isMain && styles.main]}>
      <Text variant="footnote" weight="600" color="inactive" numberOfLines={1}>
        {title}
      </Text>
      <View style={styles.figure}>
        <Text
          variant={isMain ? 'largeTitle' : 'title3'}
          color={isMain ? 'primary' : undefined}
          tabular
          numberOfLines={1}
          adjustsFontSizeToFit
        >
          {weight ? printUnits(weight, false) : '–'}
          <Text variant="footnote" color="inactive">
            {` ${units}`}
          </Text>
        </Text>
      </View>
      {createdAt !== undefined && (
        <Text variant="footnote" color="inactive">
          {dayText(createdAt, 'D MMM')}
        </Text>
      )}
    </View>
  )
}

/**
 * The flex shares are 2, 3 and 2, so of 350 points the middle column takes 150 and the outer ones
 * 100 each. The common minimum height lines up figures of different text sizes.
 */
const styles = StyleSheet.create({
  summary: { gap: Spacing.Base },
  columns: { flexDirection: 'row' },
  column: { flex: 2, alignItems: 'center' },
  main: { flex: 3 },
  figure: { minHeight: 44, justifyContent: 'center' },
})
