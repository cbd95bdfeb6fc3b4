/*
 * Shows the front or the back of a body figure and reports which muscle group was pressed. The
 * exercises go to the figure as its involvement, and a press comes back as a single muscle, which
 * is translated into its group before the caller hears of it. Which side is shown is kept here as
 * local state, so it starts at the front on each mount.
 */
import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import type { Gender, Muscle } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { isIOS } from '#/platform/flags'
import { ScreenDivider, Spacing, Text, TurnFrontBackButton, useTheme } from '#/ui'
import { bodyOnPage } from '#/visualization/onLight'
import { VisualizationBack, VisualizationFront } from '#/visualization/Visualization'
import { GetMuscleGroup, type MuscleGroup } from '#/workout/muscles/muscleGroups'
import type { PerformedWorkoutExercise } from './performed'

interface Props {
  workoutExercises: readonly PerformedWorkoutExercise[]
  onMuscleGroupPress: (group: MuscleGroup) => void
  gender?: Gender | null
  bodyWeight?: number
}

/** A figure whose muscles are coloured by the volume that they have had. */
export function BodyVisualizationAnalytics({
  workoutExercises,
  onMuscleGroupPress,
  ...person
}: Props) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  // In a window 400 wide and 1000 high the figure gets 600, the smaller of 600 and 800; at a width
  // of 250 it gets 500.
  const { width, height } = useWindowDimensions()
  const [isFront, setFront] = useState(true)
  // Both sides take the same props, so turning the figure swaps just the component.
  const Figure = isFront ? VisualizationFront : VisualizationBack

  function press(muscle: Muscle) {
    const group = GetMuscleGroup(muscle)
    // A muscle that belongs to no group is ignored, so the caller needs no check for a missing
    // one.
    if (group) onMuscleGroupPress(group)
  }

  return (
    <View style={!isIOS && styles.belowHeader}>
      <Text.HeaderNote>{t('analytics.weekly_muscle_volume').toUpperCase()}</Text.HeaderNote>
      {isIOS && <ScreenDivider />}
      <View style={styles.stage}>
        <Figure
          // In a window as tall as that, the figure would be wider than the screen.
          height={Math.min(height * 0.6, width * 2)}
          involvement={workoutExercises}
          {...person}
          style={bodyOnPage(colors)}
          onPress={press}
        />
        <View style={styles.turn}>
          <TurnFrontBackButton onPress={() => setFront(!isFront)} />
        </View>
      </View>
      <ScreenDivider />
    </View>
  )
}

const styles = StyleSheet.create({
  belowHeader: { marginTop: 12 },
  stage: { alignItems: 'center', marginVertical: Spacing.Large },
  turn: { position: 'absolute', start: 20, bottom: 0 },
})
