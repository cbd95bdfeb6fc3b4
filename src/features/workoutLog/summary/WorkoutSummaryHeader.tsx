/*
 * Shows four figures of a workout on cards, under its date if it was not started today. Three of
 * them come from useTotals, while the fourth depends on whether the history store holds the
 * workout.
 */
import { View } from 'react-native'
import type { WorkoutDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { createStyleSheet, Radius, Spacing, Text, useStyles } from '#/ui'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { useTotals } from './useTotals'

/** The totals of a workout and, if it is the user's own, how many workouts there are by now. */
export function WorkoutSummaryHeader({ curr }: { curr: WorkoutDto }) {
  const { t, moment } = useLocalize()
  const styles = useStyles(themed)
  const { duration, volume, reps, sets } = useTotals(curr)
  // Selecting a number instead of the array means that only a new count causes a render. The count
  // covers the whole history, later workouts included. Undefined marks a workout that is not in
  // it, and the last card then shows the sets instead.
  const workouts = useWorkoutLogStore(({ history }) =>
    history.some(({ id }) => id === curr.id) ? history.length : undefined,
  )
  // Compared by calendar day, not by hours: a workout started at 23:50 shows its date when it is
  // opened at 00:10.
  const start = moment(curr.startedAt)
  return (
    <View style={styles.header}>
      {!start.isSame(moment(), 'day') && <Text variant="headline">{start.format('LL')}</Text>}
      <View style={styles.row}>
        <Card title={t('workout.duration_time')} value={duration} />
        <Card title={t('statistics.total_weight')} value={volume} />
      </View>
      <View style={styles.row}>
        <Card title={t('statistics.total_reps')} value={reps} />
        {workouts === undefined ? (
          <Card title={t('workout_set.sets')} value={sets} />
        ) : (
          <Card title={t('workout.workouts')} value={workouts} />
        )}
      </View>
    </View>
  )
}

function Card({ title, value }: { title: string; value: string | number }) {
  const styles = useStyles(themed)
  return (
    <View style={styles.card}>
      <Text variant="title2" tabular>
        {value}
      </Text>
      <Text variant="footnote" weight="600" color="secondary">
        {title}
      </Text>
    </View>
  )
}

/**
 * With flex 1 the two cards of a row stay equally wide, however long their figures are.
 */
const themed = createStyleSheet((colors) => ({
  header: { marginHorizontal: Spacing.Horizontal, marginTop: 16, gap: Spacing.Base },
  row: { flexDirection: 'row', gap: Spacing.Base },
  card: { flex: 1, padding: 14, borderRadius: Radius.Large, backgroundColor: colors.Gray(6) },
}))
