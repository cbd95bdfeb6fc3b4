import { distinctByKey, groupBy } from '#/utils/lists'
import { oncePerObject } from '#/utils/oncePerObject'
import type { SetValues } from '../arithmetic/repMax'
import { useExerciseStore } from '../exercises/exerciseStore'
import { type History, useWorkoutLogStore } from './historyStore'
import { SyncUtils } from './syncUtils'

/** Among them is the best that the user has ever logged of the exercise. */
export function setsToBeat(exerciseId: string): readonly SetValues[] {
  const { oldMapping } = useExerciseStore.getState()
  const rows = rowsByExercise(oldMapping)(useWorkoutLogStore.getState())
  return rows[oldMapping[exerciseId] ?? exerciseId]?.flatMap(({ sets }) => sets) ?? []
}

/**
 * The present records, and whole workouts that the backend has not looked through for records yet:
 * offline, the one before counts too. Workouts keep the ids they were logged with, but merged
 * exercises have their records in common.
 */
const rowsByExercise = oncePerObject((oldMapping: Record<string, string>) =>
  oncePerObject(({ history, progresses }: History) => {
    const keptId = ({ exerciseId }: { exerciseId: string }) => oldMapping[exerciseId] ?? exerciseId
    // The first of an exercise is its current one.
    const records = distinctByKey(progresses, keptId).map(({ exerciseId, set }) => ({
      exerciseId,
      sets: [set],
    }))
    const unjudged = history.filter(SyncUtils.needSync).flatMap((log) => log.workoutExercises)
    return groupBy([...records, ...unjudged], keptId)
  }),
)
