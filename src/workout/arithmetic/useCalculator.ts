import { useMemo } from 'react'
import { useUserStore } from '#/auth/userStore'
import { useExerciseStore } from '../exercises/exerciseStore'
import { surroundings } from '../surroundings'
import { createCalculator } from './calculator'

/** For the user's own sets; screens about somebody else pass that person's weight in kilograms. */
export function useCalculator(bodyWeight = surroundings.bodyWeight()) {
  const exercises = useExerciseStore((store) => store.exercises)
  const unit = useUserStore(({ user }) => user.weightUnit)
  return useMemo(() => createCalculator(exercises, bodyWeight, unit), [exercises, bodyWeight, unit])
}
