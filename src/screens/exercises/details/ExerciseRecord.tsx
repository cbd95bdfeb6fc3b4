/*
 * Shows the latest record the user has set for one exercise, with the estimated one-repetition
 * maximum and the day. The records come from the workout log store and are narrowed to this
 * exercise, and the set found there goes through the calculator and the unit printer.
 */
import { StyleSheet, View } from 'react-native'
import type { ExerciseDto } from '#/api'
import { useIsLogOf } from '#/features/exercises/useIsLogOf'
import { useLocalize } from '#/localization/LocalizationContext'
import { Spacing, Text, useTheme } from '#/ui'
import { max } from '#/utils/lists'
import { useCalculator } from '#/workout/arithmetic/useCalculator'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { useWorkoutLogStore } from '#/workout/history/historyStore'

/** The user's newest record, which is the one that stands. */
export function ExerciseRecord({ exercise }: { exercise: ExerciseDto }) {
  const { t, moment } = useLocalize()
  const { border } = useTheme().Mixins
  const { printUnits, printRepMax } = useUnits()
  const { calculateRepMax } = useCalculator()
  const isOfExercise = useIsLogOf(exercise.id)
  // Recency decides, not weight: a record of 90 from Tuesday is shown over one of 100 from Monday.
  // The selector returns a single entry instead of the filtered array, which would be a new
  // reference on each run.
  const record = useWorkoutLogStore(({ progresses }) =>
    max(progresses.filter(isOfExercise), ({ createdAt }) => createdAt),
  )
  // No record means no section at all, heading included. The return has to stay below the hooks,
  // which React needs in the same order on each render.
  if (!record) return null

  const { set, createdAt } = record
  return (
    <View style={[border.vertical, styles.section]}>
      <Text variant="title3" role="heading" aria-level={2}>
        {t('exercise.record')}
      </Text>
      <View style={styles.line}>
        <Text variant="callout" weight="600" color="secondary" tabular>
          {set.reps} x {printUnits(set.weight)} ~ 1RM{' '}
          {printRepMax(calculateRepMax(set, exercise), true)}
        </Text>
        <Text variant="footnote" color="inactive">
          {moment(createdAt).format('LL')}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: 4, marginTop: Spacing.Base, paddingVertical: 12 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacing.Base,
  },
})
