/*
 * Times the merging of fetched workouts into a history in this process, without a browser: first
 * the merge alone, then the store's whole fetch.
 */
import { Api } from '#/api'
import { randomId } from '#/utils/ids'
import { range } from '#/utils/lists'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { SyncUtils } from '#/workout/history/syncUtils'
import { longHistory } from './history'
import { duration, median, type Result, usualDuration } from './results'

export async function benchMerge(): Promise<Result[]> {
  const history = longHistory(5000, range(300).map(randomId))
  // Equal in content but made of other objects, as an answer from the server would be.
  const fetched = structuredClone(history)
  const merging = await usualDuration(() => SyncUtils.mergeEntities(history, fetched))

  const syncs: number[] = []
  for (const _ of range(5)) {
    const answer = structuredClone(history)
    // Stands in for the request, so that no network time counts; the copy is made before the clock
    // starts.
    Api.Workout.workoutGet = async () => answer
    syncs.push(await duration(useWorkoutLogStore.getState().fetchAll))
  }
  return [
    { name: 'Merging 5,000 fetched workouts', value: merging, unit: 'ms', goal: 50 },
    { name: 'The same with finding records and saving', value: median(syncs), unit: 'ms' },
  ]
}
