/*
 * Lists a routine's exercises, either as detailed cards or as compact lines in one container. Both
 * look up the exercise by its id in the exercise store.
 */
import type { RoutineExerciseDto } from '#/api'
import { ExerciseDetailsCard } from '#/features/workoutLog/preview/ExerciseDetailsCard'
import { ThemedContainer } from '#/ui/components/cards/ThemedContainer'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { CompactExercise } from './CompactExercise'

interface Props {
  routineExercises: readonly RoutineExerciseDto[]
  /** Set by set, or one line for each exercise. */
  mode?: 'detailed' | 'basic'
}

/**
 * An exercise that occurs twice would give the same key by its id alone. With sequences 1 and 3,
 * the id `x` gives `1_x` and `3_x`.
 */
export const rowKey = ({ sequence, exerciseId }: RoutineExerciseDto) => `${sequence}_${exerciseId}`

export function RoutineExerciseList({ routineExercises, mode = 'detailed' }: Props) {
  const library = useExerciseStore((state) => state.exercises)
  if (mode === 'detailed') {
    return routineExercises.map((row) => (
      <ExerciseDetailsCard
        key={rowKey(row)}
        exercise={library[row.exerciseId]}
        workoutExercise={row}
      />
    ))
  }
  // The compact line needs an exercise, so a row that the library doesn't know is dropped by way
  // of the empty array.
  const lines = routineExercises.flatMap((row) => {
    const exercise = library[row.exerciseId]
    return exercise ? <CompactExercise key={rowKey(row)} exercise={exercise} row={row} /> : []
  })
  return lines.length > 0 && <ThemedContainer style={{ gap: 12 }}>{lines}</ThemedContainer>
}
