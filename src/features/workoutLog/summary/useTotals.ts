/*
 * Works out the four totals that the summaries share. The volume depends on the lifter's body
 * weight and is printed in the user's units, repetitions are counted by exercise, and sets are
 * simply counted.
 */
import type { WorkoutDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { sum } from '#/utils/lists'
import { displayDuration } from '#/workout/arithmetic/durations'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { useWeighedCalculator } from '../routePupil'

export function useTotals(workout: WorkoutDto) {
  const { calculateWorkoutVolume, calculateReps } = useWeighedCalculator()
  const { printUnits } = useUnits()
  const { locale } = useLocalize()
  const rows = workout.workoutExercises
  return {
    duration: displayDuration(workout.durationInMinutes),
    volume: printUnits(calculateWorkoutVolume(workout), true, 2, locale),
    reps: sum(rows, ({ sets, exerciseId }) => calculateReps(sets, exerciseId)),
    sets: sum(rows, ({ sets }) => sets.length),
  }
}
