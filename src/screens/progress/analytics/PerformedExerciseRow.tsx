/*
 * Shows one performed exercise: its picture and name, the primary muscle if known, the sets with
 * their range of reps or time, and a meter beside the time since it was done. The meter draws
 * `share` as a row of small segments and also gives it as a percentage to screen readers.
 */
import { View } from 'react-native'
import type { PerformedWorkoutExercise } from '#/features/charts/muscles/performed'
import { ExercisePicture } from '#/features/exercises/ExercisePicture'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { timeAgo } from '#/localization/timeAgo'
import { createStyleSheet, ExerciseNameLink, Radius, Spacing, Text, useStyles } from '#/ui'
import { getMinMaxRange, range } from '#/utils/lists'
import { unitsFormatter } from '#/workout/arithmetic/unitsFormatter'

/**
 * Sets both the number of views in the meter and the step between them, here a tenth of the share.
 */
const SEGMENTS = 10

interface Props {
  row: PerformedWorkoutExercise
  /** The muscle group's share of the exercise, from 0 to 1. */
  share: number
  /**
   * Only handed on to the exercise link; nothing else in the row depends on it.
   */
  pupilId?: string
}

export function PerformedExerciseRow({ row, share, pupilId }: Props) {
  const { exercise, sets, performedAt } = row
  const { t } = useLocalize()
  const styles = useStyles(themed)
  // A set without reps counts as 0 and so pulls the lower end down: 8, none and 10 give a range
  // from 0 to 10. The defaults cover a result without values.
  const { minValue = 0, maxValue = 0 } = getMinMaxRange(sets, ({ reps }) => reps ?? 0)

  // A segment is filled once the share reaches its start. With a share of 0.25 the starts 0, 0.1
  // and 0.2 are reached, so three of ten are filled, while the meter reports 25.
  return (
    <View testID="performed-exercise" style={styles.row}>
      <ExercisePicture exercise={exercise} size={40} />
      <View style={styles.texts}>
        <ExerciseNameLink
          exercise={exercise}
          pupilId={pupilId}
          numberOfLines={1}
          textStyle={styles.name}
        />
        {exercise?.bodyPart && (
          <Text variant="footnote" color="inactive">
            {labelled(t('exercise.primary_muscle'), t(`enums.body_part.${exercise.bodyPart}`))}
          </Text>
        )}
        <Text variant="footnote" color="inactive">
          {t('submit_workout.routine_diff.set', { count: sets.length })} x{' '}
          {unitsFormatter.formatRangeRepsOrTime(minValue, maxValue, row)}
        </Text>
        <View style={styles.lastLine}>
          <View
            accessible
            role="meter"
            aria-label={t('exercise.volume')}
            aria-valuenow={Math.round(share * 100)}
            style={styles.bar}
          >
            {range(SEGMENTS).map((index) => (
              <View
                key={index}
                style={[styles.segment, index / SEGMENTS <= share && styles.filled]}
              />
            ))}
          </View>
          <Text variant="footnote" color="inactive">
            {timeAgo(performedAt)}
          </Text>
        </View>
      </View>
    </View>
  )
}

const themed = createStyleSheet((colors) => ({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: Spacing.Horizontal,
    paddingVertical: 12,
  },
  texts: { flex: 1, gap: 2 },
  name: { fontWeight: '600' },
  lastLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  bar: { flexDirection: 'row', gap: 3 },
  segment: { width: 10, height: 8, borderRadius: Radius.Tiny, backgroundColor: colors.Gray(4) },
  filled: { backgroundColor: colors.Primary },
}))
