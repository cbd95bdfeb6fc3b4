/*
 * Decides which history curves suit an exercise's units, and which of them to show given the
 * choice in storage.
 */
import type { ExerciseDto } from '#/api'
import type { ExerciseChartCurve } from '#/features/charts/exercise/curves'
import {
  isTimeExercise,
  isVolumeOrRepMaxType,
  isWeightType,
} from '#/workout/arithmetic/exerciseUnits'

export const MAX_CURVES = 3

/**
 * The order of the keys matters: the menu lists the curves in it, and the first three offered are
 * the default.
 */
const isOffered: Record<ExerciseChartCurve, (exercise: ExerciseDto) => boolean> = {
  one_reps_max: isVolumeOrRepMaxType,
  total_volume: isVolumeOrRepMaxType,
  total_reps: (exercise) => !isTimeExercise(exercise),
  best_weight: isWeightType,
  highest_time: isTimeExercise,
}

/** The stored choice is that of all exercises, so it may hold curves that this one lacks. */
export function curvesOf(exercise: ExerciseDto, stored: ExerciseChartCurve[] | undefined) {
  const all = Object.keys(isOffered) as ExerciseChartCurve[]
  const offered = all.filter((curve) => isOffered[curve](exercise))
  // An empty stored list is a choice as well and stays empty; only undefined brings in the
  // defaults.
  const chosen = stored ?? offered.slice(0, MAX_CURVES)
  return { offered, chosen, visible: chosen.filter((curve) => offered.includes(curve)) }
}
