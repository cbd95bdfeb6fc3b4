/*
 * Draws one logged exercise as a card: a header with links above, the table of sets below. The
 * exercise and its logged row travel down together, and the two press handlers pass untouched to
 * the header.
 */
import { StyleSheet, View } from 'react-native'
import type { ExerciseDto, WorkoutExerciseDto } from '#/api'
import { ExerciseHeaderLinks } from '#/features/sets/ExerciseHeaderLinks'
import { ExerciseStyledContainer } from '#/features/sets/ExerciseStyledContainer'
import { Divider } from '#/ui'
import { SetDetailsComponent } from './SetDetailsComponent'

interface Props {
  /** Nothing while it is not in the library. */
  exercise: ExerciseDto | undefined
  workoutExercise: WorkoutExerciseDto
  onExercisePress?: () => void
  onHistoryPress?: () => void
}

/** The card of one logged exercise. */
export function ExerciseDetailsComponent({ exercise, workoutExercise, ...links }: Props) {
  // A supersetStarts of null or undefined counts as a start for the divider at the bottom; an
  // explicit false leaves it out, as does a row outside a superset.
  const { isSuperset, supersetStarts } = workoutExercise
  return (
    <ExerciseStyledContainer variant="rounded" {...{ isSuperset, supersetStarts }}>
      <ExerciseHeaderLinks exerciseDto={exercise} textStyle={styles.name} {...links} />
      <View style={styles.table}>
        <Divider />
        <SetDetailsComponent {...{ exercise, workoutExercise }} hideSupersetPrefix />
      </View>
      {isSuperset && supersetStarts !== false && <Divider />}
    </ExerciseStyledContainer>
  )
}

const styles = StyleSheet.create({
  name: { fontSize: 15 },
  table: { marginHorizontal: 4, marginBottom: 8, gap: 4 },
})
