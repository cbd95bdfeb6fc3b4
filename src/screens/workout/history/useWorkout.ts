import { useEffect, useState } from 'react'
import type { WorkoutDto } from '#/api'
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
  const [looked, setLooked] = useState<{ id: string; foreign?: WorkoutDto }>()

  useEffect(() => {
    if (given) return
    let isWanted = true
    void fetchUnlessHeld(id).then((foreign) => isWanted && setLooked({ id, foreign }))
    return () => {
      isWanted = false
    }
  }, [id, given])

  const hasLooked = looked?.id === id
  const workout = own ?? given ?? (hasLooked ? looked.foreign : undefined)
  return { workout, isOwn: own !== undefined, isLoading: !workout && !hasLooked }
}

/** Gives the workout if it turns out to be somebody else's. Never rejects. */
async function fetchUnlessHeld(id: string) {
  const isHeld = () => findIn(useWorkoutLogStore.getState().history, id) !== undefined
  if (isHeld()) return undefined
  try {
    const workout = await useWorkoutLogStore.getState().fetchSingle(id)
    await loadExercises(workout.workoutExercises)
    return isHeld() ? undefined : workout
  } catch {
    // The store has reported it.
    return undefined
  }
}
