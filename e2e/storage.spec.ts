/*
 * Tests how the app deals with storage that fails, is damaged or belongs to someone else. Some
 * tests replace browser methods with ones that throw before the app loads; others write snapshots
 * by hand from the health page and then open the app. The results are read from the screen, from
 * the stored entries and from the backend through the signed-in user's own client.
 */
import { randomId } from '#/utils/ids'
import { testWorkout } from '#/workout/history/testWorkout'
import { readStorage, writeSnapshot } from './browserStorage'
import { expect, test } from './fixtures'

/**
 * These functions run inside the browser, so they can't refer to anything else in this module. The
 * first makes every opening of a database fail; the second lets it open and fails on each put.
 */
const failures = {
  opened: () => {
    IDBFactory.prototype.open = () => {
      throw new Error('No database here')
    }
  },
  written: () => {
    IDBObjectStore.prototype.put = () => {
      throw new Error('No database here')
    }
  },
}

for (const [what, breakDatabase] of Object.entries(failures)) {
  test(`the user is told when the database can't be ${what}`, async ({
    page,
    signIn,
    consoleErrors,
  }) => {
    consoleErrors.allow(/No database here/)
    await signIn()
    await page.goto('/health')
    await readStorage(page)
    // An init script takes effect from the next navigation on, so the sign-in and the reading
    // before it still have a working database.
    await page.addInitScript(breakDatabase)
    await page.goto('/')
    await expect(page.getByText('Nothing is being saved on this device')).toBeVisible()
    await page.getByRole('button', { name: 'OK' }).click()
    // Either button will do: what counts is that the app can be used once the message is closed.
    await expect(page.getByTestId(/google-auth-button|start-workout-button/)).toBeVisible()
  })
}

test('a setting that finds no room on the device counts until the page is left', async ({
  page,
  signIn,
}) => {
  await signIn()
  await page.addInitScript(() => {
    // Replaced on the prototype, the method fails for the local and the session storage alike.
    Storage.prototype.setItem = () => {
      throw new DOMException('No room here', 'QuotaExceededError')
    }
  })
  await page.goto('/')
  await page.getByTestId('tab-profile-button').click()
  await page.getByTestId('settings-button').click()
  await page.getByText('Select language').click()
  await page.getByText('Deutsch').click()
  // The German heading proves that the choice took effect although it couldn't be written.
  await expect(page.getByRole('heading', { name: 'Einstellungen' })).toBeVisible()
})

test("an unsent workout outlives a damaged queue, and a stranger's stays here", async ({
  page,
  signIn,
  consoleErrors,
}) => {
  consoleErrors.allow(/wrong shape/, /status of 404/)
  const me = await signIn()
  const workout = testWorkout({ id: randomId(), records: [] })
  const routine = { id: randomId(), name: 'Not mine', createdAt: 1, exercises: [] }
  const snapshots = {
    'api-queue-storage': { version: 1, state: { queue: null, failedOperations: [null] } },
    // The whole history as one text, as older versions kept it.
    'history-storage': { version: 0, state: { history: [workout], progresses: [] } },
    'routine-storage': { version: 0, owner: 'a stranger', state: { routines: [routine] } },
  }
  // The snapshots have to be in place before the app starts, so they are written from this page
  // and not from the start page.
  await page.goto('/health')
  for (const [name, snapshot] of Object.entries(snapshots)) {
    await writeSnapshot(page, name, JSON.stringify(snapshot))
  }

  await page.goto('/')
  // Once the workout has reached the backend, the stored entries can be compared: the history must
  // now have an entry of its own for this workout.
  await expect.poll(() => me.api.workouts.workoutGet()).toMatchObject([{ id: workout.id }])
  const stored = await readStorage(page)
  expect(stored[`history-storage/${workout.id}`]).toContain(workout.name)
  expect(Object.values(stored).join()).not.toContain(routine.name)
  expect(await me.api.routines.routineGet()).toEqual([])
})

for (const { whose, owner, sent } of [
  { whose: "the user's own is sent", owner: undefined, sent: 1 },
  { whose: "a stranger's is removed", owner: 'a stranger', sent: 0 },
]) {
  test(`of the workouts that are read after the first screen, ${whose}`, async ({
    page,
    signIn,
    consoleErrors,
  }) => {
    consoleErrors.allow(/status of 404/)
    const me = await signIn()
    const workout = testWorkout({ id: randomId(), records: [] })
    const name = `history-storage/${workout.id}`
    await page.goto('/health')
    // JSON leaves out an undefined owner, so the user's own snapshot names no owner at all.
    await writeSnapshot(page, name, JSON.stringify({ owner, state: { history: [workout] } }))

    await Promise.all([page.waitForResponse('/Workout'), page.goto('/')])
    // With sent at 1 the entry has to stay, with 0 it has to disappear.
    await expect.poll(async () => name in (await readStorage(page))).toBe(sent > 0)
    await expect.poll(() => me.api.workouts.workoutGet()).toHaveLength(sent)
  })
}
