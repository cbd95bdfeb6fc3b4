/*
 * Sums up a workout in a row of captioned figures: time, volume, sets and, if there are some,
 * records. The values are computed first as pairs of caption and value, then drawn in one loop
 * with dividers between them.
 */
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import type { WorkoutPostDto } from '#/api'
import { useWeighedCalculator } from '#/features/workoutLog/routePupil'
import { useLocalize } from '#/localization/LocalizationContext'
import { Divider, Spacing, Text } from '#/ui'
import { sum } from '#/utils/lists'
import { displayDuration } from '#/workout/arithmetic/durations'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { countRecords } from './figures'

export function WorkoutPostSummaryHeader({ post: { workout } }: { post: WorkoutPostDto }) {
  const { t, locale } = useLocalize()
  const { calculateWorkoutVolume } = useWeighedCalculator()
  const { printUnits } = useUnits()
  // The exercises say how their weights count: while one is missing, the volume would be wrong.
  const isKnown = useExerciseStore(({ exercises }) =>
    workout.workoutExercises.every(({ exerciseId }) => exercises[exerciseId]),
  )
  // One unknown exercise among five is enough for a dash. A workout without exercises counts as
  // known, since every holds for an empty list.
  const volume = isKnown ? printUnits(calculateWorkoutVolume(workout), true, 0, locale) : '-'
  const records = countRecords(workout)
  // The captions serve as keys below, so no two may be alike. Without records the last pair is
  // left out, which gives three columns instead of four.
  const figures = [
    [t('workout.time'), displayDuration(workout.durationInMinutes)],
    [t('exercise.volume'), volume],
    [t('workout_set.sets'), sum(workout.workoutExercises, ({ sets }) => sets.length)],
    ...(records > 0 ? [[t('workout.records'), records]] : []),
  ]
  // The last figure alone may shrink, whichever it is: index 2 of three, or index 3 of four.
  return (
    <View style={styles.row}>
      {figures.map(([caption, value], index) => (
        <Fragment key={caption}>
          {index > 0 && <Divider direction="vertical" spacing={12} />}
          <View style={index === figures.length - 1 && styles.last}>
            <Text size={13} color="inactive" numberOfLines={1}>
              {caption}
            </Text>
            <Text size={15} weight="600" tabular>
              {value}
            </Text>
          </View>
        </Fragment>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: Spacing.Horizontal },
  last: { flexShrink: 1 },
})
