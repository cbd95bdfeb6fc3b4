/*
 * Turns what a figure is asked to show into one level per muscle. Ready levels pass through
 * unchanged, while trained exercises are first reduced to pairs of muscles and volume, which
 * `levelsByVolume` then weighs for the gender.
 */
import { useMemo } from 'react'
import { useUserStore } from '#/auth/userStore'
import { useCalculator } from '#/workout/arithmetic/useCalculator'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { levelsByVolume, type MuscleInvolvementMap } from '#/workout/muscles/involvement'
import { surroundings } from '#/workout/surroundings'
import type { TrainedExercise, VisualizationProps } from './types'

type Involvement = VisualizationProps['involvement']

/**
 * `Array.isArray` alone does not narrow a readonly array out of the union, so this guard names the
 * type.
 */
const isList = (involvement: Involvement): involvement is readonly TrainedExercise[] =>
  Array.isArray(involvement)

/** In kilograms. */
const USUAL_WEIGHT = 75

/** How strongly each muscle is coloured, from 0 to 100. */
export function useMuscleLevels(shown: VisualizationProps): MuscleInvolvementMap {
  const { involvement } = shown
  const exercises = useExerciseStore((store) => store.exercises)
  // A `null` gender falls back to the user's just as a missing one does.
  const gender = useUserStore(({ user }) => shown.gender ?? user.gender)
  // An unknown weight would leave the muscles of a pull-up grey. For colours another's will do.
  const bodyWeight = shown.bodyWeight || surroundings.bodyWeight() || USUAL_WEIGHT
  const { calcWorkoutExerciseVolume } = useCalculator(bodyWeight)

  return useMemo(() => {
    if (!isList(involvement)) return involvement ?? {}
    // An exercise that is not in the store yields no muscles, so its row colours nothing.
    const work = involvement.map((row) => ({
      muscles: exercises[row.exerciseId]?.exerciseMuscles ?? {},
      volume: calcWorkoutExerciseVolume(row),
    }))
    return levelsByVolume(work, gender)
  }, [involvement, exercises, gender, calcWorkoutExerciseVolume])
}
