import { StyleSheet } from 'react-native'
import type { ScreenProps } from '#/navigation/params/all'
import { readableWidth } from '#/ui'
import { VisualizationPreview } from '#/visualization/VisualizationPreview'

/** The muscles that a workout has trained, at the full height of the screen. */
export default function VisualizationPreviewScreen({ route }: ScreenProps<'VisualizationPreview'>) {
  const { workoutExercises } = route.params
  return <VisualizationPreview workoutExercises={workoutExercises} style={styles.card} />
}

const styles = StyleSheet.create({ card: { ...readableWidth, height: '100%' } })
