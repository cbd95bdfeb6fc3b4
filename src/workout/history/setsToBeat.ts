import type { WorkoutDto } from '#/api'
import { distinctByKey, groupBy } from '#/utils/lists'
import { oncePerObject } from '#/utils/oncePerObject'
import type { SetValues } from '../arithmetic/repMax'
import { useExerciseStore } from '../exercises/exerciseStore'
import { unsentItems } from '../queue/queueStore'
import { type History, useWorkoutLogStore } from './historyStore'
import { SyncUtils } from './syncUtils'

/** Logged sets of an exercise, the user's best ever among them. */
export function setsToBeat(exerciseId: string): readonly SetValues[] {
  const { oldMapping } = useExerciseStore.getState()
  const rows = rowsWithBest()(oldMapping)(useWorkoutLogStore.getState())
  return rows[oldMapping[exerciseId] ?? exerciseId]?.flatMap(({ sets }) => sets) ?? []
}

/**
 * The present records and the given workouts. These keep the ids they were logged with, but merged
 * exercises have their records in common.
 */
const recordsAnd = (isIncluded: (workout: WorkoutDto) => boolean) =>
  oncePerObject((oldMapping: Record<string, string>) =>
    oncePerObject(({ history, progresses }: History) => {
      const keptId = (row: { exerciseId: string }) => oldMapping[row.exerciseId] ?? row.exerciseId
      // The first of an exercise is its current one.
      const records = distinctByKey(progresses, keptId).map(({ exerciseId, set }) => ({
        exerciseId,
        sets: [set],
      }))
      const included = history.filter(isIncluded).flatMap((log) => log.workoutExercises)
      return groupBy([...records, ...included], keptId)
    }),
  )

/** With what the backend has not looked through for records yet: offline, the last workout too. */
const recordsAndUnsent = recordsAnd(SyncUtils.needSync)
const recordsAndAll = recordsAnd(() => true)

/** The best set left by a deleted or corrected record can be in any workout, and is not marked yet. */
function rowsWithBest() {
  const isCorrected = unsentItems().some(
    ({ operation: { entity, type } }) => entity === 'workout' && type !== 'create',
  )
  return isCorrected ? recordsAndAll : recordsAndUnsent
}
