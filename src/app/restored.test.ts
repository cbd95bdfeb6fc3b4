/*
 * Checks who finds the logged workouts once the late history has been read. Each case plays three
 * runs of the app: one leaves a workout behind, the next changes the session before the history is
 * read, and the last shows that storage holds the same result as memory. Snapshots of the storage
 * are handed from run to run.
 */
import { expect, it, vi } from 'vitest'
import { testToken } from '#/auth/testServer'
import { testWorkout } from '#/workout/history/testWorkout'

const workout = testWorkout({ id: 'logged', startedAt: 1, syncedAt: 1 })

/** With what an earlier run has left on the device. */
async function startApp(stored: [string, string][] = []) {
  // Modules imported after this are new instances. Otherwise historyRestored() would return the
  // promise that an earlier run has kept.
  vi.resetModules()
  const { stateStorage } = (await import('#/platform/storage')).storage
  // Storage is filled before the stores are imported, so that a read during their import finds the
  // entries.
  for (const [name, text] of stored) stateStorage.setItem(name, text)
  const { useWorkoutLogStore } = await import('#/workout/history/historyStore')
  const { beginSession } = await import('#/auth/beginSession')
  const { logout } = await import('#/auth/signOut')
  const { setUserData } = await import('#/auth/userData')
  const { historyRestored, restoreUserData } = await import('./restored')
  setUserData((await import('./userData')).userData)
  restoreUserData()
  return {
    historyRestored,
    log: useWorkoutLogStore.getState,
    signIn: (id: string) =>
      beginSession({ id }, { type: '@auth/REFRESH_TOKEN_SUC', payload: testToken(id, 'new') }),
    signOut: (end = {}) => logout({ revoke: false, ...end }),
    snapshots: () =>
      stateStorage.names().map((name): [string, string] => [name, stateStorage.getItem(name)!]),
  }
}

async function leaveWorkout({ isRefused }: { isRefused: boolean }) {
  const app = await startApp()
  app.signIn('ann')
  await app.historyRestored()
  app.log().sync(workout, workout.id)
  // Unless the login was refused, the first run ends with ann still signed in.
  if (isRefused) await app.signOut({ isRefused })
  return app.snapshots()
}

it.each([
  { who: 'the user whose login was refused', isRefused: true, next: 'ann', found: [workout] },
  { who: 'somebody else', isRefused: false, next: 'bob', found: [] },
  { who: 'nobody, after a sign-out', isRefused: false, next: undefined, found: [] },
])('the workouts that are read after the first screen are there for $who', async (given) => {
  const app = await startApp(await leaveWorkout(given))
  // Nothing has asked for the late history yet.
  expect(app.log().history).toEqual([])
  if (given.next) app.signIn(given.next)
  else await app.signOut()
  // The session has changed before this first call, so the read begins under the new one.
  await app.historyRestored()
  expect(app.log().history).toEqual(given.found)
  const next = await startApp(app.snapshots())
  await next.historyRestored()
  expect(next.log().history).toEqual(given.found)
})
