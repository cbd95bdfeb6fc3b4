import { storage } from '#/platform/storage'

/** Longer than from one key to the next. */
const PAUSE = 400

/** Puts a write off until nobody has asked for it for a moment, or until the app is left. */
export function atNextPause(write: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined

  function writeIfDue() {
    if (timer === undefined) return
    clearTimeout(timer)
    timer = undefined
    write()
  }

  storage.onLeaving(writeIfDue)
  return () => {
    clearTimeout(timer)
    timer = setTimeout(writeIfDue, PAUSE)
  }
}
