/*
 * Totals the exercises, sets and repetitions of a workout and shows them either as labelled lines
 * in a column or as figures side by side. The three totals are computed on each render before the
 * layout is chosen, so both layouts show the same numbers.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { Text } from '#/ui'
import { sum } from '#/utils/lists'
import type { NumberOrText } from '#/workout/arithmetic/numbers'
import { useCalculator } from '#/workout/arithmetic/useCalculator'

/**
 * The least that counting needs. All repetition fields are optional, so logged sets with reps and
 * planned ones with a range can both be passed.
 */
export interface CountedRow {
  exerciseId: string
  sets: readonly Partial<Record<'maxReps' | 'minReps' | 'reps', NumberOrText>>[]
}

interface Props {
  exercises: readonly CountedRow[]
  display?: 'wide' | 'narrow'
}

/** How many exercises, sets and repetitions a workout has. */
export function PreviewSummary({ exercises, display = 'wide' }: Props) {
  const { t } = useLocalize()
  const { getReps } = useCalculator()
  const count = exercises.length
  const sets = sum(exercises, (row) => row.sets.length)
  // A range counts with its upper end: 8 to 12 adds 12, and a set with just minReps adds that.
  // Because of ||, a maxReps of 0 also falls through to the next field. The inner sets are those
  // of the row and hide the total above.
  const reps = sum(exercises, ({ exerciseId, sets }) =>
    sum(sets, (set) => getReps({ exerciseId, reps: set.maxReps || set.minReps || set.reps })),
  )

  if (display === 'narrow') {
    return (
      <View style={styles.column}>
        <Line label={t('statistics.total_exercises')} value={count} />
        <Line label={t('statistics.total_series')} value={sets} />
        <Line label={t('statistics.total_reps')} value={reps} />
      </View>
    )
  }
  // The count also goes to the translation, which picks the singular or plural label by it.
  return (
    <View style={styles.row}>
      <Figure label={t('exercise.exercise_plural', { count })} value={count} />
      <Figure label={t('statistics.total_reps')} value={reps} />
      <Figure label={t('statistics.total_series')} value={sets} />
    </View>
  )
}

interface Total {
  label: string
  value: number
}

/**
 * The value is nested in the label's Text, so both flow as one line and wrap together.
 */
const Line = ({ label, value }: Total) => (
  <Text variant="subhead" color="inactive">
    {labelled(label)}
    <Text variant="subhead" weight="600" tabular>
      {value}
    </Text>
  </Text>
)

const Figure = ({ label, value }: Total) => (
  <View style={styles.figure}>
    <Text variant="headline" tabular>
      {value}
    </Text>
    <Text variant="footnote" color="inactive" style={styles.label}>
      {label}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  column: { flexShrink: 1, justifyContent: 'center', gap: 6 },
  row: { flexDirection: 'row' },
  figure: { flex: 1, alignItems: 'center' },
  label: { textAlign: 'center' },
})
