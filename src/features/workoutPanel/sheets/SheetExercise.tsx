import type { PropsWithChildren } from 'react'
import { WorkoutExerciseProvider } from '#/ui'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'

/**
 * Gives an open sheet the whole record of its exercise. Around the exercise itself, the provider
 * would have React search all its cells after every key.
 */
export function SheetExercise({ index, children }: PropsWithChildren<{ index: number }>) {
  const row = useWorkoutContext()(({ workout }) => workout.exercises[index])
  return row && <WorkoutExerciseProvider workoutExercise={row}>{children}</WorkoutExerciseProvider>
}
