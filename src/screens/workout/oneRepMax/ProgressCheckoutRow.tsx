/*
 * Shows one exercise of a one-rep-max test as a card: picture and name, the fields for reps and
 * weight, and below them a logged set that could fill those fields. The entry and its estimate
 * come in as props, so typing and accepting a suggestion both end in the parent's onChange. The
 * suggestion stays only while oneRepMax is 0 and goes as soon as the entry yields an estimate.
 */
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { ExercisePicture } from '#/features/exercises/ExercisePicture'
import { useIsLogOf } from '#/features/exercises/useIsLogOf'
import { Spacing, Text } from '#/ui'
import { ThemedContainer } from '#/ui/components/cards/ThemedContainer'
import { useCalculator } from '#/workout/arithmetic/useCalculator'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { getExerciseName } from '#/workout/exercises/names'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { ProgressInputs, type ProgressInputsProps } from './ProgressInputs'
import { Suggestion } from './Suggestion'
import { findSuggestion } from './suggestions'

/** One exercise of the test. */
export function ProgressCheckoutRow(props: ProgressInputsProps) {
  const { entry, oneRepMax, onChange } = props
  const { exerciseId } = entry
  const calculator = useCalculator()
  // Undefined for an id that the store lacks, and the picture then takes the smaller size.
  const exercise = useExerciseStore(({ exercises }) => exercises[exerciseId])
  const history = useWorkoutLogStore((state) => state.history)
  const isOfExercise = useIsLogOf(exerciseId)
  // The search walks the whole history, so it is kept until one of its four inputs gets a new
  // identity.
  const suggestion = useMemo(
    () => findSuggestion(history, exerciseId, isOfExercise, calculator),
    [history, exerciseId, isOfExercise, calculator],
  )

  // Accepting writes the numbers back as text, the form in which an entry holds typed values, with
  // the weight still in kilograms.
  return (
    <ThemedContainer style={styles.card}>
      <View style={styles.heading}>
        <ExercisePicture exercise={exercise} size={exercise?.image?.preview ? 80 : 56} />
        <Text role="heading" aria-level={2} variant="headline" weight="700" style={styles.name}>
          {getExerciseName(exercise)}
        </Text>
      </View>
      <ProgressInputs {...props} />
      {suggestion && !oneRepMax && (
        <Suggestion
          {...suggestion}
          exerciseId={exerciseId}
          onAccept={({ reps, weight }) => onChange({ reps: String(reps), weight: String(weight) })}
        />
      )}
    </ThemedContainer>
  )
}

const styles = StyleSheet.create({
  card: { gap: 12, paddingHorizontal: Spacing.Horizontal, paddingVertical: Spacing.Horizontal },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
})
