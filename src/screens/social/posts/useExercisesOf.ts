import { useEffect } from 'react'
import type { WorkoutPostDto } from '#/api'
import { isEmptyObject } from '#/utils/records'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'

/** Authors may have used exercises of their own, whose names and volume would be missing. */
export function useExercisesOf(posts: readonly WorkoutPostDto[]) {
  const rows = posts.flatMap(({ workout }) => workout.workoutExercises)
  // A refreshed library lacks them again.
  const missing = useExerciseStore(({ exercises }) => {
    if (isEmptyObject(exercises)) return ''
    return rows.flatMap(({ exerciseId }) => (exercises[exerciseId] ? [] : exerciseId)).join()
  })

  useEffect(() => {
    if (!missing) return
    void useExerciseStore.getState().batchGetOrFetchAsync(missing.split(','), true)
  }, [missing])
}
