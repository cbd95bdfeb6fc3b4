import { useMemo } from 'react'
import type { ExerciseDto } from '#/api'
import { RoleUtils } from '#/auth/authStore'
import { getCurrentUserId, useUserStore } from '#/auth/userStore'
import { useExerciseListFilters } from '#/features/exercises/listFilters'
import { useExerciseSorter } from '#/features/exercises/listSorter'
import { useLocalize } from '#/localization/LocalizationContext'
import { exercisesInUse } from '#/state/exercisesInUse'
import { simplifyQuery } from '#/utils/texts'
import { offeredExercises, useExerciseStore } from '#/workout/exercises/exerciseStore'
import { searchGroups } from '#/workout/exercises/search'
import { groupExercises } from '#/workout/exercises/sections'

/** A text is the title of the section that follows it. */
export type ListEntry = string | ExerciseDto

export function useListContent(
  searchText: string,
  pickedIds: readonly string[],
  extraFilter?: (exercise: ExerciseDto) => boolean,
) {
  const { exercises, oldMapping } = useExerciseStore()
  const userId = useUserStore(({ user }) => user.id)
  const { locale } = useLocalize()
  const filters = useExerciseListFilters()
  const sorter = useExerciseSorter()

  const order = {
    muscleFilter: filters.visualizationFilter,
    sortBy: sorter.exerciseSorter,
    bodyPartSubSorter: sorter.exerciseBodyPartSubSorter,
    weightTypeSubSorter: sorter.exerciseWeightTypeSubSorter,
  }
  const orderKey = JSON.stringify({ order, locale })
  // biome-ignore lint/correctness/useExhaustiveDependencies: sorted once, not at every letter
  const everything = useMemo(
    () => groupExercises(offeredExercises({ exercises, oldMapping }).filter(isOffered()), order),
    [exercises, oldMapping, orderKey],
  )

  const asked = {
    ...order,
    words: simplifyQuery(searchText).split(' '),
    bodyPart: filters.bodyPartFilter,
    weightType: filters.weightTypeFilter,
    onlyOwnOrVerified: filters.hideUsersExercises,
    onlyPublic: filters.hideNonPublic,
  }
  const filter = { ...asked, userId, extraFilter, pickedIds }
  const entries: ListEntry[] = searchGroups(everything, filter)
  /** Changes when the user asks for something else, not when the library or the selection does. */
  const question = JSON.stringify(asked)
  return { entries, question, sortBy: order.sortBy }
}

/** Friends' private exercises, which come with messages and posts, are held only for reading. */
function isOffered() {
  const userId = getCurrentUserId()
  // Only when it is needed: it looks through the whole history.
  let inUse: Set<string> | undefined
  function isInUse(id: string) {
    inUse ??= new Set(exercisesInUse())
    return inUse.has(id)
  }
  return ({ id, isPublic, addedBy }: ExerciseDto) =>
    isPublic || addedBy === userId || RoleUtils.isAdmin() || isInUse(id)
}
