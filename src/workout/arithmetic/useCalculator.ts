import { useMemo } from 'react'
import { useExerciseStore } from '../exercises/exerciseStore'
import { surroundings } from '../surroundings'
import { createCalculator } from './calculator'

/** For the user's own sets; screens about somebody else pass that person's weight in kilograms. */
export function useCalculator(bodyWeight = surroundings.bodyWeight()) {
  const exercises = useExerciseStore((store) => store.exercises)
  return useMemo(() => createCalculator(exercises, bodyWeight), [exercises, bodyWeight])
}
