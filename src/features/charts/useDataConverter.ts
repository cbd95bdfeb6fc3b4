/*
 * Gives two converters that compute a volume with the calculator, change it to the current unit
 * and pair it with a time.
 */
import { useMemo } from 'react'
import type { WorkoutDto, WorkoutExerciseDto } from '#/api'
import { useUnits } from '#/workout/arithmetic/useUnits'
import type { ChartPoint } from './kit/types'
import { useCalculatorOf } from './useCalculatorOf'

/**
 * Just what the volume and the time need, so callers can pass less than a whole workout exercise.
 */
type DatedRow = Pick<WorkoutExerciseDto, 'exerciseId' | 'sets'> & { createdAt: number }

/** Volumes as chart points, in the user's unit. */
export function useDataConverter() {
  // Asked without a pupil, so the user's own body weight applies.
  const calculator = useCalculatorOf()
  const { getCurrentUnit } = useUnits()
  // The converters keep their identity until the calculator or the unit function changes, so they
  // can serve as dependencies.
  return useMemo(
    () => ({
      convertToVolumeChartData: (workouts: readonly WorkoutDto[]): ChartPoint[] =>
        workouts.map((workout) => ({
          x: workout.startedAt,
          y: getCurrentUnit(calculator.calculateWorkoutVolume(workout)),
        })),
      convertWorkoutExerciseData: (rows: readonly DatedRow[]): ChartPoint[] =>
        rows.map((row) => ({
          x: row.createdAt,
          y: getCurrentUnit(calculator.calculateExerciseVolume(row)),
        })),
    }),
    [calculator, getCurrentUnit],
  )
}
