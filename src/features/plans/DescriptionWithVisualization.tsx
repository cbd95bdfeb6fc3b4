/*
 * Sets a plan's description beside figures of the muscles it trains. The muscles are worked out
 * from the program and the exercise library, then handed to the preview. The width of the content
 * and the presence of a text together decide whether one figure or two are shown.
 */
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Gender, WorkoutProgramDto } from '#/api'
import { getLocalizedValue } from '#/localization/localized'
import { Spacing, useContentWidth } from '#/ui'
import { ExpandableText } from '#/ui/components/pieces/ExpandableText'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { MuscleInvolvement } from '#/workout/muscles/involvement'
import { VisualizationPreview } from './VisualizationPreview'

/** From here on a text has room enough beside two figures, and would leave a hole beside one. */
const ROOM_FOR_TWO = 600

interface Props {
  program: WorkoutProgramDto
  gender?: Gender
}

export function DescriptionWithVisualization({ program, gender }: Props) {
  // The helper below takes only the program, so this subscription is what makes the memo run again
  // when the library changes. Without it the figures would keep muscles worked out from older
  // exercises.
  const library = useExerciseStore((state) => state.exercises)
  // At 600 there are two figures beside the text, at 599 one that can be turned. Without a
  // description both are shown at any width, since nothing else fills the row.
  const isWide = useContentWidth() >= ROOM_FOR_TWO
  const description = getLocalizedValue(program.description)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the muscles are read from the library
  const involvement = useMemo(
    () => MuscleInvolvement.getInvolvedMusclesForWorkoutProgram(program),
    [program, library],
  )
  return (
    <View style={styles.row}>
      <VisualizationPreview
        involvement={involvement}
        gender={gender}
        showBothSides={isWide || !description}
      />
      {description ? (
        <ExpandableText numberOfLines={19} style={styles.text} containerStyle={styles.description}>
          {description}
        </ExpandableText>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: Spacing.Large,
    paddingHorizontal: Spacing.Horizontal,
  },
  description: { flex: 1, justifyContent: 'center' },
  text: { fontSize: 13 },
})
