/*
 * Draws one exercise of a routine as a row that opens the exercise's details when pressed.
 * `targetRanges` turns the row, the exercise and the user's unit into three texts, which the chips
 * show as rest, reps and weight. The line above them comes from `setsLine`.
 */
import { StyleSheet, View } from 'react-native'
import type { ExerciseDto, RoutineExerciseDto } from '#/api'
import { ExercisePicture } from '#/features/exercises/ExercisePicture'
import { TargetChip } from '#/features/workoutLog/preview/TargetChip'
import { setsLine } from '#/features/workoutLog/setsLine'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { Text } from '#/ui'
import { OpacityTouchable } from '#/ui/buttons/OpacityTouchable'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { targetRanges } from '#/workout/routines/routineTexts'

interface Props {
  exercise: ExerciseDto
  row: RoutineExerciseDto
}

/** An exercise of a routine at a glance: how many sets, and what the working ones ask for. */
export function CompactExercise({ exercise, row }: Props) {
  const navigation = useStackNavigation()
  const { unit } = useUnits()
  const { rest, reps, weight } = targetRanges(row, exercise, unit)
  // The details screen is nested in the 'Modal' navigator, so it is named as `screen` and gets its
  // own `params` inside those of the outer route.
  const showExercise = () =>
    navigation.navigate('Modal', { screen: 'ExerciseDetails', params: { id: exercise.id } })

  return (
    <OpacityTouchable onPress={showExercise} style={styles.row}>
      <ExercisePicture exercise={exercise} size={40} />
      <View style={styles.texts}>
        <Text variant="callout" weight="600">
          {setsLine(row.sets, exercise)}
        </Text>
        <View style={styles.chips}>
          <TargetChip isRest text={rest} />
          <TargetChip text={reps} />
          <TargetChip text={weight} />
        </View>
      </View>
    </OpacityTouchable>
  )
}

/**
 * Shared by `row` and `chips`. Without `as const` the values would widen to `string`, which the
 * style types don't accept.
 */
const line = { flexDirection: 'row', alignItems: 'center' } as const

const styles = StyleSheet.create({
  row: { ...line, gap: 12, minHeight: 44 },
  texts: { flex: 1, gap: 3 },
  chips: { ...line, flexWrap: 'wrap', gap: 4 },
})
