/*
 * Draws the body with the trained muscles coloured, either as front and back side by side or as
 * one figure with a button that turns it. Both ways share one set of props, so size, colours and
 * involvement agree between the sides.
 */
import { useMemo, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import type { Gender } from '#/api'
import { Colors, TurnFrontBackButton, useTheme } from '#/ui'
import { bodyOnPage } from '#/visualization/onLight'
import type { VisualizationStyle } from '#/visualization/types'
import { VisualizationBack, VisualizationFront } from '#/visualization/Visualization'
import type { MuscleInvolvementMap } from '#/workout/muscles/involvement'

interface Props {
  involvement: MuscleInvolvementMap
  showBothSides?: boolean
  gender?: Gender
}

/** The muscles that a plan trains: from both sides, or on one figure that can be turned. */
export function VisualizationPreview({ showBothSides, ...shown }: Props) {
  // Kept even while both sides are shown, so a figure that was turned is still turned when the
  // layout returns to one.
  const [isFront, setFront] = useState(true)
  // The height follows the window: 800 points give a figure of 240. `shown` carries the
  // involvement and the gender.
  const figure = { ...shown, height: useWindowDimensions().height * 0.3, style: useFigureStyle() }
  if (showBothSides) {
    return (
      <View style={styles.both}>
        <VisualizationFront {...figure} />
        <VisualizationBack {...figure} />
      </View>
    )
  }
  return (
    <View style={styles.one}>
      {isFront ? <VisualizationFront {...figure} /> : <VisualizationBack {...figure} />}
      <TurnFrontBackButton size={20} onPress={() => setFront(!isFront)} />
    </View>
  )
}

/**
 * The style object stays the same until the theme's colours change, so turning the figure does not
 * hand it a new one.
 */
function useFigureStyle(): VisualizationStyle {
  const { colors } = useTheme()
  return useMemo(
    () => ({
      ...bodyOnPage(colors),
      muscleColors: [
        Colors.scaleLightness(Colors.CORAL, 1.1),
        Colors.setOpacity(colors.Primary, 0.6),
      ],
    }),
    [colors],
  )
}

const styles = StyleSheet.create({
  both: { flexDirection: 'row', gap: 16 },
  one: { alignItems: 'center', gap: 4 },
})
