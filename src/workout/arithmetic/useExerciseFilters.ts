/*
 * Gives a component the filters for the exercises in the store, made anew when those exercises
 * change.
 */
import { useMemo } from 'react'
import { useExerciseStore } from '../exercises/exerciseStore'
import { createExerciseFilters } from './calculator'

/** @public */
export function useExerciseFilters() {
  const exercises = useExerciseStore((store) => store.exercises)
  return useMemo(() => createExerciseFilters(exercises), [exercises])
}
