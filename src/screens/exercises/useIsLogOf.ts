import { useCallback } from 'react'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'

/** Workouts keep the ids they were logged with, so those merged into an exercise count for it. */
export function useIsLogOf(id: string) {
  const mapping = useExerciseStore(({ oldMapping }) => oldMapping)
  return useCallback(
    ({ exerciseId }: { exerciseId: string }) => exerciseId === id || mapping[exerciseId] === id,
    [id, mapping],
  )
}
