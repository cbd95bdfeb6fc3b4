/*
 * Shows a live muscle figure and narrow totals side by side for the workout in progress. Both are
 * fed from the same list of exercises.
 */
import { memo } from 'react'
import { View } from 'react-native'
import { MusclePreview } from '#/features/workoutLog/preview/MusclePreview'
import { PreviewSummary } from '#/features/workoutLog/preview/PreviewSummary'
import { usePupilsGender } from '#/features/workoutLog/routePupil'
import { createStyleSheet, Radius, Spacing, useStyles } from '#/ui'
import type { WorkoutExerciseState } from '#/workout/state/types'

/** The muscles and the totals of the workout so far. */
export const CurrentWorkoutSummary = memo(function CurrentWorkoutSummary(props: {
  /**
   * memo compares this array by reference, so a change has to arrive as a new array. One altered
   * in place would not be drawn.
   */
  workoutExercises: WorkoutExerciseState[]
}) {
  const { card } = useStyles(themed)
  // Undefined when no pupil is concerned or the pupil is not found in the store.
  const gender = usePupilsGender()
  return (
    <View style={card}>
      <MusclePreview
        involvement={props.workoutExercises}
        gender={gender}
        height={120}
        isLivePreview
      />
      <PreviewSummary exercises={props.workoutExercises} display="narrow" />
    </View>
  )
})

const themed = createStyleSheet(({ Gray }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: Spacing.Large,
    marginHorizontal: Spacing.Horizontal,
    marginTop: Spacing.Large,
    padding: 12,
    borderRadius: Radius.Medium,
    backgroundColor: Gray(6),
  },
}))
