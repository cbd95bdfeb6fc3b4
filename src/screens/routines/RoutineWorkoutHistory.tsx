/*
 * Shows the logged workouts of the routine named in the route, using the general workout log list.
 */
import { WorkoutLogSectionList } from '#/features/workoutLog/list/WorkoutLogSectionList'
import type { ScreenProps } from '#/navigation/params/all'
import { useRoutineLogs } from './useRoutine'

export default function RoutineWorkoutHistory({ route }: ScreenProps<'RoutineWorkoutHistory'>) {
  return <WorkoutLogSectionList history={useRoutineLogs(route.params.routineId)} />
}
