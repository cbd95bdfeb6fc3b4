/*
 * Stores how the exercise list is sorted: a main order, and a sub-order each for the weight type
 * and the body part. Each has its own key and counts as 'popularity' until something is stored.
 */
import { useStoredText } from '#/services/storage/useStored'
import type { ExerciseOrder } from '#/workout/exercises/sections'

export type Sorter = ExerciseOrder['sortBy']
export type SubSorter = ExerciseOrder['bodyPartSubSorter']

function useStoredSorter<Value extends Sorter>(key: string) {
  const [value = 'popularity', setValue] = useStoredText(key)
  return [value as Value, setValue as (value: Value) => void] as const
}

/**
 * The main order alone, for callers such as a row's caption. useExerciseSorter goes through it
 * too, so both share one key.
 */
export const useSortMode = () => useStoredSorter<Sorter>('exercise_sorter')

export function useExerciseSorter() {
  const [exerciseSorter, setExerciseSorter] = useSortMode()
  const [exerciseWeightTypeSubSorter, setExerciseWeightTypeSubSorter] = useStoredSorter<SubSorter>(
    'exercise_weight_type_sub_sorter',
  )
  const [exerciseBodyPartSubSorter, setExerciseBodyPartSubSorter] = useStoredSorter<SubSorter>(
    'exercise_body_part_sub_sorter',
  )
  return {
    exerciseSorter,
    exerciseWeightTypeSubSorter,
    exerciseBodyPartSubSorter,
    setExerciseSorter,
    setExerciseWeightTypeSubSorter,
    setExerciseBodyPartSubSorter,
  }
}
