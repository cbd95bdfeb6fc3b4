import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { Colors, type ThemePalette, useTheme } from '#/ui'
import { ON_LIGHT } from '#/visualization/onLight'
import type { VisualizationProps, VisualizationStyle } from '#/visualization/types'
import { FullVisualization } from '#/visualization/Visualization'

interface Props extends Pick<VisualizationProps, 'involvement' | 'height' | 'gender'> {
  /** Of a workout under way, which has the colours of a logged one. */
  isLivePreview?: boolean
}

/** The muscles that a workout works, from the front and from behind. */
export function MusclePreview({ isLivePreview, height = 150, ...figure }: Props) {
  const { colors } = useTheme()
  const style = useMemo(() => lookOf(colors, isLivePreview), [colors, isLivePreview])
  return <FullVisualization {...figure} height={height} style={style} containerStyle={styles.row} />
}

function lookOf(colors: ThemePalette, isLivePreview = false): VisualizationStyle {
  const onDark = { fillColor: colors.Background, contours: colors.Background }
  const body = colors.isDark ? onDark : ON_LIGHT
  if (isLivePreview) return body
  const muscleColors = [Colors.scaleLightness('coral', 1.1), Colors.setOpacity(colors.Red, 0.65)]
  return { ...body, muscleColors }
}

const styles = StyleSheet.create({ row: { justifyContent: 'center', gap: 8, marginTop: 0 } })
