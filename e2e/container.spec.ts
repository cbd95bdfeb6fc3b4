/*
 * Drives the app in a real browser against a running backend, setting up most data through an
 * account's API client and then judging what the screen, the browser storage or the backend shows.
 * Tests that need the app to start in a given state open a page first, write a snapshot into its
 * storage and only then load the app. Routes that alter or refuse traffic, and waits for events,
 * are set up before the step that causes the traffic. Notifications come from a helper that adds
 * one post and one new commenter at each call.
 */
import { randomId } from '#/utils/ids'
import { testWorkout } from '#/workout/history/testWorkout'
import { emptyWorkout } from '#/workout/state/initialState'
import { readStorage, writeSnapshot } from './browserStorage'
import { type Account, expect, signUp, test } from './fixtures'
import { expectScreen } from './inSight'
import { startUpEnded, watchPushes } from './waiting'
import { cutBackend } from './workoutSteps'

const NOTIFICATIONS = '/classic/profile/notifications'

const newWorkout = () => testWorkout({ id: randomId(), name: 'In the basement', records: [] })

/**
 * The profile is made public first, then a workout is posted and a newly signed-up friend comments
 * on it. Each call uses a new post and a new friend, so repeated calls add rows: the refresh test
 * counts 1, 2 and 3.
 */
async function commentOn(author: Account) {
  await author.api.account.accountSettingsPublicProfilePut(true)
  const workout = await author.api.workouts.v2WorkoutPost(newWorkout())
  const post = await author.api.posts.postsWorkoutIdPost(workout.id)
  const friend = await signUp()
  await friend.api.comments.postsPostIdCommentsPost(post.id, 'Strong!')
}

test('a workout saved without a network reaches the backend and a second browser', async ({
  page,
  signIn,
  openBrowser,
}) => {
  // Two starts of the app, and the wait for the next probe of the backend.
  test.slow()
  const me = await signIn()
  const reconnect = await cutBackend(page)
  // Browser storage belongs to an origin, so a page of the app's address must be open before the
  // snapshot can be written.
  await page.goto('/health')
  const operation = { type: 'create', entity: 'workout', payload: newWorkout() }
  const state = { queue: [{ key: 'saved', operation, retries: 0, userId: me.id }] }
  await writeSnapshot(page, 'api-queue-storage', JSON.stringify({ version: 1, state }))

  // The wait begins before the navigation, because a request that failed early would otherwise go
  // unnoticed and the test would hang.
  const refreshFails = page.waitForEvent('requestfailed', (sent) => sent.url().includes('refresh'))
  await page.goto('/')
  await refreshFails
  // Shows that the workout is still held back. Without this check, the poll after reconnecting
  // could pass for a workout that had been sent at once.
  expect(await me.api.workouts.workoutGet()).toEqual([])

  reconnect()
  await expect.poll(() => me.api.workouts.workoutGet(), { timeout: 20_000 }).toHaveLength(1)

  const other = await openBrowser(me)
  await other.goto('/classic/logs')
  await expect.poll(async () => JSON.stringify(await readStorage(other))).toContain('basement')
})

test('a comment arrives as a notification, which stays read and stays deleted', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  const pushes = watchPushes(page)
  await page.goto(NOTIFICATIONS)
  await expect(page.getByText('No notifications')).toBeVisible()
  // The comment must not be made before the page listens for pushes, or it could be missed.
  await pushes.subscribed()
  await startUpEnded(page)

  await commentOn(me)
  const row = page.getByRole('button', { name: /commented/ })
  const badge = page.getByTestId('tab-profile-button').getByText('1')
  await expect(row).toBeVisible()
  await expect(badge).toBeVisible()

  await page.getByRole('button', { name: 'More options' }).click()
  await page.getByRole('menuitem', { name: 'Mark all as read' }).click()
  await expect(badge).toBeHidden()
  await page.getByRole('button', { name: 'Mark as unread' }).press('Enter')
  await expect(badge).toBeVisible()

  await page.getByRole('button', { name: 'Delete' }).press('Enter')
  await expect(row).toBeHidden()
  // The row may vanish before the backend has handled the deletion, so the backend's own list of
  // ids is polled.
  const kept = async () => (await me.api.notifications.notificationGet()).orderedNotificationIds
  await expect.poll(kept).toEqual([])
})

test('the network is not blamed for what the backend refuses', async ({
  page,
  signIn,
  consoleErrors,
}) => {
  consoleErrors.allow(/status of 500/)
  await signIn()
  await page.route('**/Notification', (route) => route.fulfill({ status: 500 }))
  await page.goto(NOTIFICATIONS)
  await expect(page.getByText('Something went wrong')).toBeVisible()
  // The faked 500 is lifted before the retry, so the second request reaches the backend, where a
  // new account has no notifications.
  await page.unroute('**/Notification')
  await page.getByRole('button', { name: 'Try again' }).click()
  await expect(page.getByText('No notifications')).toBeVisible()
})

test('a list is refreshed by mouse and by keyboard', async ({ page, signIn }) => {
  const me = await signIn()
  // No pushes, so that only a fetch can bring news.
  await page.routeWebSocket(/./, () => {})
  await commentOn(me)
  await page.goto(NOTIFICATIONS)
  const rows = page.getByRole('button', { name: /commented/ })
  await expect(rows).toHaveCount(1)
  await startUpEnded(page)

  await commentOn(me)
  await rows.hover()
  await page.mouse.down()
  const { x, y, width } = (await rows.boundingBox())!
  // The pull starts at the middle of the row and ends 200 pixels below its top edge. The 8 steps
  // give the page a series of moves, as a real drag would, instead of one jump.
  await page.mouse.move(x + width / 2, y + 200, { steps: 8 })
  await page.mouse.up()
  await expect(rows).toHaveCount(2)
  // The row is itself a button, so this makes sure that the pull did not count as a press that
  // opens it.
  await expectScreen(page, 'Notifications')

  await commentOn(me)
  await page.getByRole('button', { name: 'Refresh' }).press('Enter')
  await expect(rows).toHaveCount(3)
})

test('a screen that throws shows the crash screen, and the running workout outlives it', async ({
  page,
  signIn,
  consoleErrors,
}) => {
  test.slow()
  consoleErrors.allow(/Objects are not valid as a React child|Minified React error #31/)
  await commentOn(await signIn())
  await page.goto('/health')
  const workout = { ...emptyWorkout, name: 'Heavy day', startedAt: Date.now() }
  const running = { version: 0, state: { inProgress: true, workout } }
  await writeSnapshot(page, 'workout-storage', JSON.stringify(running))
  // The real answer is fetched and only the first comment's content is replaced by an object,
  // which React refuses to render as a child. Index 0 exists because a comment was made above.
  await page.route('**/Notification', async (route) => {
    const json = await (await route.fetch()).json()
    json.commentNotifications[0].content = { cannot: 'be drawn' }
    await route.fulfill({ json })
  })
  await page.goto(NOTIFICATIONS)

  const crash = page.getByTestId('crash-screen')
  await expect(crash).toContainText('Math Exception')
  // The button is found by its accessible name while its label is absent from the text of the
  // crash screen.
  await expect(crash).not.toContainText('Reload app')
  await crash.getByRole('button', { name: 'Reload app' }).click()
  await expectScreen(page, 'TrenvoScreen')
  await page.goto('/classic/training/new-workout')
  await expect(page.getByRole('heading', { name: 'Heavy day' })).toBeVisible()
})

test('notifications are asked for in answer to a press, as Firefox and Safari demand', async ({
  page,
  signIn,
}) => {
  await signIn()
  const asked: boolean[] = []
  await page.exposeFunction('noteQuestion', (isAnswer: boolean) => void asked.push(isAnswer))
  // The script runs before the app's own code. The permission reads as undecided, so there is
  // something to ask for, and each request reports whether the browser counts it as following a
  // user's action.
  await page.addInitScript(`
    Object.defineProperty(Notification, 'permission', { get: () => 'default' })
    Notification.requestPermission = async () => noteQuestion(navigator.userActivation.isActive)
  `)
  await page.goto('/')
  await page.waitForLoadState('networkidle')
  expect(asked).toEqual([])
  await page.getByRole('tab', { name: 'Logs' }).click()
  await expect.poll(() => asked).toContain(true)
  // One request outside a press would leave a false in the list, even if a later one was made
  // properly.
  expect(asked).not.toContain(false)
})
