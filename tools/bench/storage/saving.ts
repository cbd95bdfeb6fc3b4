import { storage } from '#/platform/storage'
import { randomId } from '#/utils/ids'
import { range } from '#/utils/lists'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { useQueueStore } from '#/workout/queue/queueStore'
import { shelves } from '#/workout/queue/shelves'
import { WorkoutUtils } from '#/workout/write/workoutUtils'
import { longHistory } from '../history'
import { duration } from '../results'

export { restoreLateHistory } from '#/workout/history/historyStore'

const exerciseIds = range(300).map(randomId)
/** One save is too short for a browser's clock. */
const BATCH = 10
const ROUNDS = 20

/** Every fifth workout holds a record. */
function workouts(count: number) {
  const history = longHistory(count, exerciseIds)
  for (const [index, { workoutExercises }] of history.entries()) {
    workoutExercises[0]!.sets[0]!.isRepMaxBest = index % 5 === 0
  }
  return history
}

/** It reads after all writes before it. */
export const untilStored = () => storage.alone('api-queue-storage', async () => {})

export const count = () => useWorkoutLogStore.getState().history.length

export function fill(count: number) {
  const history = workouts(count)
  return duration(() => shelves.workout?.replace(history))
}

async function save(count: number) {
  const finished = workouts(count).map((workout) => ({ ...workout, startedAt: Date.now() }))
  const time = await duration(async () => {
    for (const workout of finished) {
      WorkoutUtils.create(workout)
      await untilStored()
      useQueueStore.getState().clearQueue()
    }
  })
  return { finished, time: time / count }
}

export const saveOne = async () => (await save(1)).time

/** Leaves the history as long as it was. */
export async function quickestSave() {
  const times: number[] = []
  for (const _ of range(ROUNDS)) {
    const { finished, time } = await save(BATCH)
    times.push(time)
    finished.forEach(useWorkoutLogStore.getState().delete)
  }
  // A busy machine and cold code only ever add to it.
  return Math.min(...times)
}
