import type { WorkoutDto } from '#/api'
import { Navigation } from '#/navigation/navigationService'
import { useWorkoutLogStore } from '#/workout/history/historyStore'

/** However it was found, from there the user steps through the whole history. */
export function showWorkoutDetails({ id: workoutId }: WorkoutDto) {
  const workoutIds = useWorkoutLogStore.getState().history.map(({ id }) => id)
  Navigation.navigate('WorkoutDetails', { workoutId, workoutIds })
}
