/*
 * Tells by which metrics an exercise can be compared and which one is the default, both decided by
 * its units and its share of the body weight.
 */
import type { ExerciseMetric, WeightType } from '#/api'
import { isTimeExercise, isVolumedType, type VolumeHolder } from './exerciseUnits'

/** By what the rows of this exercise can be compared with their previous results. */
export function getMetricForExercise(exercise: VolumeHolder): ExerciseMetric[] {
  if (isVolumedType(exercise)) {
    return [
      'VOLUME_INCREASE',
      'INTENSITY_ONE_REP_MAX',
      'ONE_REP_MAX',
      'TOTAL_VOLUME',
      'REPS_DIFF',
      'WEIGHT_DIFF',
    ]
  }
  if (exercise.units[0] === 'REPS') return ['REPS_DIFF']
  return isTimeExercise(exercise) ? ['TIME_DIFF'] : []
}

export function getDefaultMetricForExercise(
  exercise: VolumeHolder & { weightType: WeightType },
): ExerciseMetric {
  // Not the first of the list here, which would be VOLUME_INCREASE.
  if (isVolumedType(exercise)) {
    return exercise.weightType === 'BARBELL' ? 'ONE_REP_MAX' : 'TOTAL_VOLUME'
  }
  // An empty list, as for a weight alone, gives NOT_SET.
  return getMetricForExercise(exercise)[0] ?? 'NOT_SET'
}
