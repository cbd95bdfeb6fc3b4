/*
 * Heads a month in the workout list with its name, the number of its workouts and the count of
 * their 1RM records. It takes a Month as groupByMonth builds it, so the month arrives as a
 * timestamp and is formatted here in the user's language.
 */
import { View } from 'react-native'
import { toHeading } from '#/localization/heading'
import { useLocalize } from '#/localization/LocalizationContext'
import { createStyleSheet, Spacing, Tag, Text, useStyles } from '#/ui'
import { sum } from '#/utils/lists'
import { workoutsText } from '#/workout/plans/planTexts'
import type { Month } from './months'

/** Heads the workouts of a month. */
export function WorkoutLogRowSection({ month, data }: Month) {
  const { moment } = useLocalize()
  const styles = useStyles(themed)
  // Adds up the counts stored on the workouts: 2, 0 and 1 give a tag with 3. A sum of 0 hides the
  // tag.
  const records = sum(data, ({ repMaxBestCount }) => repMaxBestCount)
  return (
    <View testID="workout-log-month" style={styles.row}>
      <Text variant="headline" weight="700" role="heading" aria-level={2} style={styles.title}>
        {toHeading(moment(month).format('MMMM YYYY'))}
      </Text>
      <Text variant="footnote" color="inactive">
        {workoutsText(data.length)}
      </Text>
      {records > 0 && <Tag.Award type="1rm" count={records} style={styles.award} />}
    </View>
  )
}

const themed = createStyleSheet((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Base,
    paddingHorizontal: Spacing.Horizontal,
    paddingVertical: 10,
    backgroundColor: colors.Gray(6),
  },
  title: { flex: 1 },
  award: { alignSelf: 'center' },
}))
