import type { WorkoutDto } from '#/api'
import { useLookup } from '#/ui/components/screens/useLookup'
import { loadExercises } from '#/workout/creation/knownRows'
import { useWorkoutLogStore } from '#/workout/history/historyStore'

const findIn = (history: readonly WorkoutDto[], id: string) =>
  history.find((workout) => workout.id === id)

/**
 * The history's workout of this id, else the given one, else the backend's. A workout that is
 * removed while it is shown is not fetched again.
 */
export function useWorkout(id: string, given?: WorkoutDto) {
  const own = useWorkoutLogStore(({ history }) => findIn(history, id))
  const { found, isLoading, retry } = useLookup(id, () => fetchUnlessHeld(id), !given)
  return { workout: own ?? given ?? found, isOwn: own !== undefined, isLoading, retry }
}

/** Gives the workout if it turns out to be somebody else's. */
async function fetchUnlessHeld(id: string) {
  const isHeld = () => findIn(useWorkoutLogStore.getState().history, id) !== undefined
  if (isHeld()) return undefined
  const workout = await useWorkoutLogStore.getState().fetchSingle(id)
  await loadExercises(workout.workoutExercises)
  return isHeld() ? undefined : workout
}
