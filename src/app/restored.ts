import { resumeSession } from '#/auth/beginSession'
import { sessionSignal, signedInUser } from '#/auth/session'
import { restoreLateHistory, useWorkoutLogStore } from '#/workout/history/historyStore'

let firstSession: AbortSignal | undefined
let restoring: Promise<void> | undefined

/** Makes the stores the signed-in user's. */
export function restoreUserData() {
  resumeSession()
  firstSession = sessionSignal()
}

/**
 * Years of workouts take long to read, so the first screen is drawn without them. Whatever reads or
 * fetches workouts waits for this: every other screen, the start of a routine, and the sync.
 */
export function historyRestored() {
  restoring ??= restoreLateHistory().then(() => {
    // A sign-out meanwhile has emptied every store but that of the logged workouts.
    if (firstSession?.aborted && !signedInUser()) useWorkoutLogStore.getState().reset()
    // The workouts may be a stranger's, or older than what waits in the queue.
    resumeSession()
  })
  return restoring
}
