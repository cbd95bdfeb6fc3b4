import { useCallback } from 'react'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'

/** Workouts keep the ids they were logged with, but merged exercises have their logs in common. */
export function useIsLogOf(id: string) {
  const mapping = useExerciseStore(({ oldMapping }) => oldMapping)
  return useCallback(
    ({ exerciseId }: { exerciseId: string }) =>
      (mapping[exerciseId] ?? exerciseId) === (mapping[id] ?? id),
    [id, mapping],
  )
}
