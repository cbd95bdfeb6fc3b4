/*
 * Keeps the filters of the exercise list in stored settings, so they outlast the screen. The hook
 * reads and changes them for the list, while setExerciseFilters writes to the same keys from
 * outside, before the list opens.
 */
import type { BodyPart, Muscle, WeightType } from '#/api'
import { useRole } from '#/auth/authStore'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { useStoredFlag, useStoredRecord, useStoredText } from '#/services/storage/useStored'
import type { MuscleFilter } from '#/workout/exercises/sorters'

const keys = MMKVKeys.EXERCISE_FILTERS
/**
 * A single object for all renders, so an unset filter does not look changed to whoever compares it
 * by identity.
 */
const NO_MUSCLES: MuscleFilter = {}

/** Lets the list open among the likes of an exercise that is to be replaced. */
export function setExerciseFilters(filters: {
  bodyPart?: BodyPart | null
  weightType?: WeightType | null
}) {
  // A filter that is null or left out keeps its stored value; it is not cleared.
  if (filters.bodyPart) globalMMKV.set(keys.BODY_PART, filters.bodyPart)
  if (filters.weightType) globalMMKV.set(keys.WEIGHT_TYPE, filters.weightType)
}

/**
 * Empties only what narrows the list by body part, weight type and muscle. The three switches keep
 * their state.
 */
function clearFilters() {
  globalMMKV.delete(keys.BODY_PART)
  globalMMKV.delete(keys.WEIGHT_TYPE)
  globalMMKV.set(keys.VISUALIZATION, '{}')
}

export function useExerciseListFilters() {
  const { isAdmin } = useRole()
  const [bodyPart, setBodyPartFilter] = useStoredText(keys.BODY_PART)
  const [weightType, setWeightTypeFilter] = useStoredText(keys.WEIGHT_TYPE)
  const [muscles = NO_MUSCLES, setMuscles] = useStoredRecord<MuscleFilter>(keys.VISUALIZATION)
  const [hideUsersExercises = false, setHideUsersExercises] = useStoredFlag(
    keys.HIDE_USERS_EXERCISES,
  )
  const [keepFilters = false, setKeepFilters] = useStoredFlag(keys.KEEP_FILTERS)
  const [hideNonPublic = false, setHideNonPublicFilters] = useStoredFlag(keys.HIDE_NON_PUBLIC)

  return {
    bodyPartFilter: bodyPart as BodyPart | undefined,
    weightTypeFilter: weightType as WeightType | undefined,
    visualizationFilter: muscles,
    hideUsersExercises,
    // These two stay on the device, where the next user would have no switch for them.
    keepFilters: isAdmin && keepFilters,
    hideNonPublic: isAdmin && hideNonPublic,
    setBodyPartFilter,
    setWeightTypeFilter,
    /** Adds the muscle, or takes it away. */
    setVisualizationFilter(muscle: Muscle) {
      // Picking a second muscle leaves the first at 100 and adds the other at 100; picking the
      // first again leaves only the second.
      const { [muscle]: wasSelected, ...others } = muscles
      setMuscles(wasSelected ? others : { ...others, [muscle]: 100 })
    },
    setHideUsersExercises,
    setKeepFilters,
    setHideNonPublicFilters,
    clearFilters,
  }
}
