import { useMemo } from 'react'
import { useUserOrPupilLog } from '#/state/coach/pupilWorkoutLog'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { useToday } from '../useToday'
import { performedLastWeek } from './performed'

/** The last seven days of the pupil, as far as they are loaded, or without one of the user. */
export function useVisualizationData(pupilId?: string) {
  const workouts = useUserOrPupilLog(pupilId)
  const exercises = useExerciseStore((store) => store.exercises)
  const today = useToday()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the week moves on with the day
  return useMemo(() => performedLastWeek(workouts, exercises), [workouts, exercises, today])
}
