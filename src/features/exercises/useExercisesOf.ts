import { useEffect } from 'react'
import { isEmptyObject } from '#/utils/records'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'

/** Others may have used exercises of their own, whose names and volume would be missing. */
export function useExercisesOf(rows: readonly { exerciseId: string }[]) {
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
