import { useSyncExternalStore } from 'react'
import { onReturn } from '#/platform/app/onReturn'
import type { Off } from '#/platform/common'
import { DATE_IN_MILIS } from '#/utils/dates'

const readers = new Set<() => void>()
let stop: Off | undefined

/** Looks every minute. One timer for all, or a long list would wake the device once for each row. */
export function watchMinutes(look: () => void): Off {
  readers.add(look)
  stop ??= start()
  return () => {
    readers.delete(look)
    if (readers.size > 0) return
    stop?.()
    stop = undefined
  }
}

function start(): Off {
  const lookAll = () => {
    for (const look of readers) look()
  }
  const timer = setInterval(lookAll, DATE_IN_MILIS.ONE_MIN)
  // Timers stand still while a device sleeps, and whoever wakes it looks at once.
  const stopListening = onReturn(lookAll)
  return () => {
    clearInterval(timer)
    stopListening()
  }
}

/** What `read` makes of the present time, for an app that stays open for weeks. */
export function useByTheMinute<Value extends string | number>(read: () => Value): Value {
  return useSyncExternalStore(watchMinutes, read)
}
