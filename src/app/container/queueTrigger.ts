import { sessionSignal } from '#/auth/session'
import { getCurrentUserId } from '#/auth/userStore'
import { network } from '#/platform/network'
import { storage } from '#/platform/storage'
import { errorReporter } from '#/services/logging/errorReporter'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { all } from '#/utils/subscriptions'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { isConfirmed } from '#/workout/queue/fetching'
import { useQueueStore } from '#/workout/queue/queueStore'
import type { Entity } from '#/workout/queue/types'
import { useRoutineStore } from '#/workout/routines/routineStore'
import { historyRestored } from '../restored'

export function isOnline() {
  const { connected, reachable } = network.state()
  return connected && reachable
}

/** Starts the queue whenever it can run. */
export function keepQueueRunning() {
  function run() {
    const { queue, processQueue } = useQueueStore.getState()
    if (isOnline() && !globalMMKV.getBoolean(MMKVKeys.OFFLINE_SIMULATION))
      processQueue().catch(errorReporter.capture)
    else if (queue.length > 0) storage.protect()
  }

  run()
  return all(
    useQueueStore.subscribe(({ queue }, previous) => {
      // Not at once: whoever has changed the queue is still in the middle of it.
      if (queue !== previous.queue) queueMicrotask(run)
    }),
    network.onChange(run),
    globalMMKV.onChange(run),
  )
}

export const recordLists: Record<Entity, () => Promise<unknown>> = {
  routine: () => useRoutineStore.getState().fetchAll(),
  workout: () => useWorkoutLogStore.getState().fetchAll(),
  'program-session': () => usePlanSessionStore.getState().fetchSessionsAsync(),
}

/** Sends what waits. Resolves to whether the backend then has all that the user has made. */
export async function recordsConfirmed() {
  const session = sessionSignal()
  async function compare() {
    await queueSent()
    return !session.aborted && isConfirmed(fetchMade)
  }
  await historyRestored()
  // What the first lists lack is sent before the second are asked for.
  return (await compare()) || compare()
}

async function fetchMade() {
  // Sends the user's own exercises again, if need be.
  await useExerciseStore.getState().refreshAsync()
  await Promise.all(Object.values(recordLists).map((fetch) => fetch()))
}

/** Resolves when nothing of the user's waits any more, or when there is no way to send it. */
function queueSent() {
  return new Promise<void>((resolve) => {
    const stop = all(useQueueStore.subscribe(check), network.onChange(check))
    check()

    function check() {
      const user = getCurrentUserId()
      const isWaiting = useQueueStore.getState().queue.some(({ userId }) => userId === user)
      if (isWaiting && isOnline()) return
      stop()
      resolve()
    }
  })
}
