import { useEffect } from 'react'
import type { WorkoutPostDto } from '#/api'
import { isEmptyObject } from '#/utils/records'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'

/** Authors may have used exercises of their own, whose names and volume would be missing. */
export function useExercisesOf(posts: readonly WorkoutPostDto[]) {
  const hasLibrary = useExerciseStore(({ exercises }) => !isEmptyObject(exercises))
  const rows = posts.flatMap(({ workout }) => workout.workoutExercises)
  const ids = rows.map(({ exerciseId }) => exerciseId).join()

  useEffect(() => {
    if (!hasLibrary || !ids) return
    void useExerciseStore.getState().batchGetOrFetchAsync(ids.split(','), true)
  }, [hasLibrary, ids])
}
