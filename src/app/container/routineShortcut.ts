/*
 * Listens for invoked shortcuts and starts the routine whose id one carries; without an id or a
 * signed-in user, nothing happens.
 */
import { signedInUser } from '#/auth/session'
import { shortcuts } from '#/platform/shortcuts'
import { errorReporter } from '#/services/logging/errorReporter'

/** Starts the routine that the user asks for by voice. */
export function followRoutineShortcut() {
  return shortcuts.onInvoke(({ userInfo }) => {
    const routineId = userInfo?.routineId
    // A failed import is reported here too.
    if (routineId && signedInUser()) start(routineId).catch(errorReporter.capture)
  })
}

async function start(routineId: string) {
  const { WorkoutActions } = await import('#/workout/actions')
  await WorkoutActions.startNewRoutineWorkout(routineId)
}
