import { useMemo } from 'react'
import type { ExerciseDto } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { useExerciseListFilters } from '#/features/exercises/listFilters'
import { useExerciseSorter } from '#/features/exercises/listSorter'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { exerciseFilter, simplifyQuery } from '#/workout/exercises/search'
import { groupExercises } from '#/workout/exercises/sections'

/** A text is the title of the section that follows it. */
export type ListEntry = string | ExerciseDto

export function useListContent(
  searchText: string,
  pickedIds: readonly string[],
  extraFilter?: (exercise: ExerciseDto) => boolean,
) {
  const library = useExerciseStore((store) => store.exercises)
  const exercises = useMemo(() => Object.values(library), [library])
  const userId = useUserStore(({ user }) => user.id)
  const filters = useExerciseListFilters()
  const sorter = useExerciseSorter()

  const asked = {
    words: simplifyQuery(searchText).split(' '),
    bodyPart: filters.bodyPartFilter,
    weightType: filters.weightTypeFilter,
    muscleFilter: filters.visualizationFilter,
    onlyOwnOrVerified: filters.hideUsersExercises,
    onlyPublic: filters.hideNonPublic,
    sortBy: sorter.exerciseSorter,
    bodyPartSubSorter: sorter.exerciseBodyPartSubSorter,
    weightTypeSubSorter: sorter.exerciseWeightTypeSubSorter,
  }
  const kept = exercises.filter(exerciseFilter({ ...asked, userId, extraFilter, pickedIds }))
  const entries: ListEntry[] = groupExercises(kept, asked)
  /** Changes when the user asks for something else, not when the library or the selection does. */
  const question = JSON.stringify(asked)
  return { entries, question, sortBy: asked.sortBy }
}
