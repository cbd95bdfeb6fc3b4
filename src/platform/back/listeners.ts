import type { Back } from './types'

const listeners: (() => boolean)[] = []

/** For a browser, which keeps no such list itself. */
export const onBack: Back['onBack'] = (listener) => {
  // A function of its own, so that the same listener can sign in twice.
  const entry = () => listener()
  listeners.push(entry)
  return () => {
    if (listeners.includes(entry)) listeners.splice(listeners.indexOf(entry), 1)
  }
}

/** Asks the listeners, the newest first. True if one of them has taken the step. */
export const offerBack = () => listeners.toReversed().some((listener) => listener())
