// The app without its screens. Bundled, and run anew at every start of a device.
import './installWorld'
import type { SocialAuthDto } from '#/api'
import { recordLists } from '#/app/container/queueTrigger'
import { historyRestored, restoreUserData } from '#/app/restored'
import { userData } from '#/app/userData'
import { beginSession } from '#/auth/beginSession'
import { signedInUser } from '#/auth/session'
import { logout } from '#/auth/signOut'
import { setUserData } from '#/auth/userData'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { unsentItems, useQueueStore } from '#/workout/queue/queueStore'
import type { Entity, QueuedRecord } from '#/workout/queue/types'
import { useRoutineStore } from '#/workout/routines/routineStore'
import { writeRecord } from '#/workout/write/writeRecord'

// Runs whenever the bundle is evaluated, so every start of a device restores its data from the
// disk before anybody gets hold of `app`.
setUserData(userData)
restoreUserData()
// Not awaited: `app` is available at once, while the history may still be on its way.
void historyRestored()

export const app = {
  user: () => signedInUser(),
  signIn: (payload: SocialAuthDto) =>
    beginSession(payload.user, { type: '@auth/USER_AUTHORIZE_SUC', payload }),
  signOut: () => logout(),
  write: writeRecord,
  // The simulation comes to rest only when this is 0 on each device with a user.
  unsent: () => unsentItems().length,
  send: () => useQueueStore.getState().processQueue(),
  createExercise: useExerciseStore.getState().createAsync,
  fetchLibrary: useExerciseStore.getState().refreshAsync,
  fetchWorkout: (id: string) => useWorkoutLogStore.getState().fetchSingle(id),
  fetch: recordLists,
  // Sessions are kept in groups, so they are flattened to give all three kinds the same form.
  shown: (): Record<Entity, QueuedRecord[]> => ({
    workout: useWorkoutLogStore.getState().history,
    routine: useRoutineStore.getState().routines,
    'program-session': Object.values(usePlanSessionStore.getState().workoutPlanSessions).flat(),
  }),
}

/**
 * Other modules import the type alone. The running app comes from the bundle, with its own stores
 * for each start.
 */
export type App = typeof app
