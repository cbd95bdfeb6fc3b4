import { useMemo } from 'react'
import { useUserStore } from '#/auth/userStore'
import { useCalculator } from '#/workout/arithmetic/useCalculator'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { levelsByVolume, type MuscleInvolvementMap } from '#/workout/muscles/involvement'
import type { TrainedExercise, VisualizationProps } from './types'

type Involvement = VisualizationProps['involvement']

const isList = (involvement: Involvement): involvement is readonly TrainedExercise[] =>
  Array.isArray(involvement)

/** How strongly each muscle is coloured, from 0 to 100. */
export function useMuscleLevels(shown: VisualizationProps): MuscleInvolvementMap {
  const { involvement } = shown
  const exercises = useExerciseStore((store) => store.exercises)
  const gender = useUserStore(({ user }) => shown.gender ?? user.gender)
  // An unknown weight would leave the muscles of a pull-up grey. For colours the user's will do.
  const { calcWorkoutExerciseVolume } = useCalculator(shown.bodyWeight || undefined)

  return useMemo(() => {
    if (!isList(involvement)) return involvement ?? {}
    const work = involvement.map((row) => ({
      muscles: exercises[row.exerciseId]?.exerciseMuscles ?? {},
      volume: calcWorkoutExerciseVolume(row),
    }))
    return levelsByVolume(work, gender)
  }, [involvement, exercises, gender, calcWorkoutExerciseVolume])
}
