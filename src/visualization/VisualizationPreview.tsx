/*
 * Builds the card in layers, painted in the order they are written: the gradient, the wedges along
 * its edges, the figures coloured by the workout's exercises, and the mark in the corner. Moving
 * the wedges after the figures would cover them.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { Colors, Text, Trenvo, useTheme } from '#/ui'
import { TriangleCorner } from './TriangleCorner'
import type { TrainedExercise, VisualizationStyle } from './types'
import { FullVisualization } from './Visualization'

const { GRAY_DARK_3, GRAY_LIGHT_1, GRAY_LIGHT_2, GRAY_LIGHT_5, GRAY_LIGHT_6 } = Colors

/**
 * Kept outside the component so that it is the same object on each render; `Figure` is memoized
 * and compares props by identity.
 */
const figureStyle: VisualizationStyle = {
  fillColor: GRAY_DARK_3,
  contours: GRAY_LIGHT_1,
  inactiveMuscleColor: GRAY_LIGHT_1,
}

interface Props {
  workoutExercises: readonly TrainedExercise[]
  /**
   * Applied after the card's own style, so it can override it.
   */
  style?: StyleProp<ViewStyle>
}

/** The card that is shared after a workout. It leaves the app, so its greys follow no theme. */
export function VisualizationPreview({ workoutExercises, style }: Props) {
  const { colors } = useTheme()
  // Follows the window when it is turned or resized: at a height of 800 the figures are 400 high.
  const { height } = useWindowDimensions()
  return (
    <LinearGradient
      colors={[GRAY_LIGHT_2, GRAY_LIGHT_6, GRAY_LIGHT_6, GRAY_LIGHT_2]}
      start={{ x: 0, y: 0 }}
      end={{ x: 0.3, y: 1.06 }}
      style={[styles.card, style]}
    >
      <TriangleCorner edge="bottom" size={1.2} />
      <TriangleCorner edge="bottom" size={1} />
      <TriangleCorner edge="top" size={1.2} overhang={80} />
      <TriangleCorner edge="top" size={1} />
      <FullVisualization involvement={workoutExercises} height={height / 2} style={figureStyle} />
      <View style={styles.mark}>
        <Trenvo size={40} color={colors.Gray(1)} />
        <Text size={5} weight="800" color="gray1">
          Trenvo
        </Text>
      </View>
    </LinearGradient>
  )
}

/**
 * `overflow: 'hidden'` cuts the larger wedges, which are at least 120% of the card's width.
 */
const styles = StyleSheet.create({
  card: {
    justifyContent: 'center',
    paddingVertical: 100,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: GRAY_LIGHT_5,
  },
  mark: { position: 'absolute', bottom: 5, right: 10, alignItems: 'center', gap: 2 },
})
