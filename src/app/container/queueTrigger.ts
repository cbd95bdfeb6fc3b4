import { getCurrentUserId } from '#/auth/userStore'
import { network } from '#/platform/network'
import { storage } from '#/platform/storage'
import { errorReporter } from '#/services/logging/errorReporter'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { all } from '#/utils/subscriptions'
import { useQueueStore } from '#/workout/queue/queueStore'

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

/** Resolves when nothing of the user's waits any more, or when there is no way to send it. */
export function queueSent() {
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
