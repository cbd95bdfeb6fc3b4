import { useLookup } from '#/ui/components/screens/useLookup'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'

/** From the library on the device, else from the backend. */
export function useExercise(id: string) {
  const exercise = useExerciseStore(({ exercises }) => exercises[id])
  const { getOrFetchAsync } = useExerciseStore.getState()
  const { isLoading, retry } = useLookup(id, () => getOrFetchAsync(id), !exercise)
  return { exercise, isLoading, retry }
}
