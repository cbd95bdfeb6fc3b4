import type { WorkoutDto } from '#/api'
import { useMeasurementStore } from '#/state/body/measurementStore'
import { sum } from '#/utils/lists'
import { displayDuration } from '#/workout/arithmetic/durations'
import { useCalculator } from '#/workout/arithmetic/useCalculator'
import { useUnits } from '#/workout/arithmetic/useUnits'

/** Follows the newest body weight, which counts into the volume of some exercises. */
export const useWeighedCalculator = () =>
  useCalculator(useMeasurementStore(({ weightHistory }) => weightHistory[0]?.weight))

export function useTotals(workout: WorkoutDto) {
  const { calculateWorkoutVolume, calculateReps } = useWeighedCalculator()
  const { printUnits } = useUnits()
  const rows = workout.workoutExercises
  return {
    duration: displayDuration(workout.durationInMinutes),
    volume: printUnits(calculateWorkoutVolume(workout)),
    reps: sum(rows, ({ sets, exerciseId }) => calculateReps(sets, exerciseId)),
    sets: sum(rows, ({ sets }) => sets.length),
  }
}
