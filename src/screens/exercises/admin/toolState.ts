/*
 * Keeps the selections of two tools in storage, as ids rather than whole exercises. In the merger
 * each change goes through select, which writes both sides together. The alternatives tool has two
 * independent lists and can widen a pick by the alternatives of the picked exercises.
 */
import type { ExerciseDto } from '#/api'
import { useStoredRecord, useStoredText } from '#/services/storage/useStored'
import { distinct } from '#/utils/lists'

/**
 * With nothing stored, the list is a new empty array on each render, so its identity is no sign of
 * a change.
 */
function useStoredIds(key: string) {
  const [ids = [], setIds] = useStoredRecord<string[]>(key)
  return [ids, setIds] as const
}

/** No exercise is ever on both sides: it would be merged into itself, and be gone. */
export function useExerciseMergerState() {
  const [oldExerciseIds, setOldIds] = useStoredIds('exercise_manager.old_exercise_ids')
  const [newExerciseId, setNewId] = useStoredText('exercise_manager.new_exercise_id')

  // The kept id wins: with b kept, old ids a and b are stored as a alone.
  function select(keptId: string | undefined, oldIds: string[]) {
    setNewId(keptId)
    setOldIds(oldIds.filter((id) => id !== keptId))
  }

  return {
    oldExerciseIds,
    newExerciseId,
    setOldExercises: (ids: string[]) => select(newExerciseId, ids),
    setNewExercise: (id: string | undefined) => select(id, oldExerciseIds),
    /** An old exercise becomes the kept one, and that one old. */
    swapRoles: (id: string) => select(id, oldExerciseIds.concat(newExerciseId ?? [])),
    clear: () => select(undefined, []),
  }
}

/**
 * An exercise without alternatives adds only itself. The result may repeat ids, so both callers
 * pass it through distinct.
 */
const withAlternatives = (picked: ExerciseDto[]) => [
  ...picked.map(({ id }) => id),
  ...picked.flatMap(({ alternativeExerciseIds }) => alternativeExerciseIds ?? []),
]

export function useAlternativeState() {
  const [sourceExerciseIds, setSourceExerciseIds] = useStoredIds(
    'developer.alternative.sourceExerciseIds',
  )
  const [newAlternativeIds, setNewAlternatives] = useStoredIds(
    'developer.alternative.newAlternatives',
  )
  return {
    sourceExerciseIds,
    setSourceExerciseIds,
    newAlternativeIds,
    setNewAlternatives,
    // Replaces the source list, whereas addAlternative puts its picks ahead of those already
    // stored.
    selectAlternative: (picked: ExerciseDto[]) =>
      setSourceExerciseIds(distinct(withAlternatives(picked))),
    addAlternative: (picked: ExerciseDto[]) =>
      setNewAlternatives(distinct([...withAlternatives(picked), ...newAlternativeIds])),
  }
}
