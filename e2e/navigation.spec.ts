/*
 * Drives the app in a real browser through Playwright and checks that screen, address, history
 * entries and keyboard focus stay in step as a user moves about. The tests sign in through a
 * fixture, act by taps, reloads or links, and then ask expectScreen which screen is showing. Those
 * on Back count history entries: one Back too many or too few lands on a different screen and
 * fails. Those on links share expectLinks, which opens an address afresh and then takes the way
 * back.
 */
import { setTimeout } from 'node:timers/promises'
import type { Page } from '@playwright/test'
import { min } from '#/utils/lists'
import { expect, signUp, test } from './fixtures'
import { expectScreen } from './inSight'
import { signInByHand } from './signIn'
import { loadSample } from './tour/sample'
import { startUpEnded } from './waiting'
import { RUNNING_WORKOUT, resumeWorkout } from './workoutSteps'

test('a reload keeps the screen and its way back, and Back walks through the tabs', async ({
  page,
  signIn,
}) => {
  await signIn()
  await page.goto('/')
  await page.getByTestId('tab-logs-button').click()
  await page.getByTestId('tab-profile-button').click()
  await page.getByTestId('settings-button').click()
  await page.getByText('Select language').click()
  await expect(page).toHaveURL('/classic/profile/language-list')
  await expect(page).toHaveTitle('Select language · Trenvo')
  await expect(page.getByRole('heading', { name: 'Select language' })).toBeFocused()

  // The reload throws away what the page held in memory, so the four steps back below have to work
  // from what outlives it.
  await page.reload()
  await expectScreen(page, 'LanguageList')
  for (const screen of ['Settings', 'Profile', 'TrainingHistory', 'TrenvoScreen']) {
    await page.goBack()
    await expectScreen(page, screen)
  }
  // The loop ended on the first screen, so one step forward is the logs tab, not the language
  // list.
  await page.goForward()
  await expectScreen(page, 'TrainingHistory')
})

test("the header's arrow takes the browser's entry with it, and the focus comes back", async ({
  page,
  signIn,
}) => {
  await signIn()
  await page.goto('/')
  await page.getByTestId('tab-profile-button').click()
  const row = page.getByRole('button', { name: 'Settings' })
  await expect(page.getByText('Start Workout'), 'the Tab key would find it').toBeHidden()
  await row.click()
  const arrow = page.getByRole('button', { name: /back/i })
  await expect(arrow).toBeVisible()
  // boundingBox gives null for an element that isn't visible, so the wait above has to come first.
  const { width, height } = (await arrow.boundingBox())!
  // The shorter side decides: 60 by 44 passes, 60 by 40 fails.
  expect(Math.min(width, height), 'what a thumb has to hit').toBeGreaterThanOrEqual(44)
  await arrow.click()
  await expect(row).toBeFocused()
  await expect(page).toHaveURL('/classic/profile')
  // One Back from Profile must reach the first tab. Had the arrow added an entry instead of going
  // back, this would show Settings again.
  await page.goBack()
  await expectScreen(page, 'TrenvoScreen')

  const opener = page.getByRole('button', { name: 'Start Workout' })
  await opener.click()
  await page.getByRole('dialog').getByText('Repeat Workout from Log').click()
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(page.getByRole('heading', { level: 1 }), 'opened from a sheet').toBeFocused()
  await page.goBack()
  await expect(opener).toBeFocused()

  // The second round opens the same screen again, because focus has to move to the title on a
  // repeated visit too.
  for (const visit of ['first', 'second']) {
    await page.getByRole('button', { name: 'See All' }).last().click()
    await expect(page.getByRole('heading', { name: 'Workouts' }), visit).toBeFocused()
    await page.goBack()
  }
})

test('a browser that is slow to go back does not close the screen that was opened meanwhile', async ({
  page,
  signIn,
}) => {
  await signIn()
  // Registered before goto, so the slow version is in place before the app's own scripts run. Only
  // history.go is delayed, by a second, and it is bound because the native method fails without
  // history as its receiver.
  await page.addInitScript(() => {
    const go = history.go.bind(history)
    history.go = (steps) => void window.setTimeout(go, 1000, steps)
  })
  await page.goto('/')
  await page.getByTestId('tab-profile-button').click()
  await page.getByRole('button', { name: 'Settings' }).click()
  // Left without await on purpose: the listener must be there before the arrow is tapped, and
  // waiting here would hang, since nothing has gone back yet. It resolves 500 ms after popstate,
  // which gives the app time to react wrongly.
  const moved = page.evaluate(
    () =>
      new Promise((resolve) => addEventListener('popstate', () => window.setTimeout(resolve, 500))),
  )
  await page.getByRole('button', { name: /back/i }).click()
  // This tap falls within the second in which the arrow's step back is still pending.
  await page.getByTestId('tab-logs-button').click()
  await moved
  await expectScreen(page, 'TrainingHistory')
  await expect(page).toHaveURL('/classic/logs')
})

test('a tap from before Back, which a hanging page hears of only afterwards, opens nothing again', async ({
  page,
  signIn,
}) => {
  await signIn()
  await page.goto('/')
  await page.getByTestId('tab-profile-button').click()
  const row = page.getByRole('button', { name: 'Settings' })
  await row.click()
  await expectScreen(page, 'Settings')
  const tap = { bubbles: true, cancelable: true, detail: 1 }
  // An event's timeStamp is set when it is created, so this click is dated before the Back below
  // although it is dispatched after it. The handle keeps it alive in the page; a reload would lose
  // it.
  const late = await page.evaluateHandle((tap) => new MouseEvent('click', tap), tap)
  await page.goBack()
  await expectScreen(page, 'Profile')
  await row.evaluate((view, event) => view.dispatchEvent(event), late)
  // Had the late click opened Settings, this Back would only return to Profile.
  await page.goBack()
  await expectScreen(page, 'TrenvoScreen')
})

test('the focus waits for the title of a screen whose script comes late', async ({
  page,
  signIn,
}) => {
  await signIn()
  await page.goto('/classic/profile')
  await startUpEnded(page)
  // Set after start-up has ended, so that only scripts requested from now on are held for 1.5
  // seconds. The setTimeout here is the imported one, which returns a promise.
  await page.route('**/*.js', (route) => setTimeout(1500).then(() => route.continue()))
  await page.getByRole('button', { name: 'Settings' }).click()
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeFocused()
})

test('Back closes a sheet on the first screen, and only then leaves the app', async ({
  page,
  signIn,
}) => {
  await signIn()
  // Puts an entry before the app in the history, so that leaving the app has an address to check.
  await page.goto('/health')
  await page.goto('/')
  const sheet = page.getByRole('dialog')
  const openSheet = async () => {
    await page.getByRole('button', { name: 'Start Workout' }).click()
    await expect(sheet).toBeVisible()
  }
  for (const visit of ['first', 'second']) {
    await openSheet()
    await page.goBack()
    await expect(sheet, visit).toBeHidden()
    await expectScreen(page, 'TrenvoScreen')
  }
  // Closing with Escape must leave no entry behind, or the single Back below would stay in the app
  // instead of reaching /health.
  await openSheet()
  await page.keyboard.press('Escape')
  await expect(sheet).toBeHidden()
  await page.goBack()
  await expect(page).toHaveURL('/health')
})

test('a long list is still where it was when the screen above it closes', async ({
  page,
  signIn,
}) => {
  const { api } = await signIn({ history: true })
  const { startedAt } = min(await api.workouts.workoutGet(), (workout) => workout.startedAt)!
  const firstDay = new Date(startedAt).toLocaleDateString('en-GB', { dateStyle: 'long' })
  await page.goto('/classic/logs')
  const rows = page.getByTestId('workout-log-row')
  // The wheel acts on whatever lies under the pointer, so the pointer has to be over the list
  // first.
  await rows.first().hover()
  // Scrolls on by 3000 pixels per try until the oldest workout's day is in view. The space before
  // the day in the pattern keeps "3 March 2024" from matching "13 March 2024".
  await expect(async () => {
    await page.mouse.wheel(0, 3000)
    await expect(page.getByRole('button', { name: new RegExp(` ${firstDay}$`) })).toBeInViewport({
      timeout: 500,
    })
  }).toPass()
  // The tops of the rows that start on screen: -40, 120, 790 and 910 give 120 and 790.
  const place = () =>
    rows.evaluateAll((all) =>
      all.map((row) => row.getBoundingClientRect().top).filter((top) => top > 0 && top < 800),
    )
  const before = await place()
  // Taps 20 pixels into the lowest row that starts above 600: tops of 120, 330, 540 and 750 give a
  // tap at 560. At least one row has to start there, as Math.max of nothing is -Infinity.
  await page.mouse.click(200, 20 + Math.max(...before.filter((top) => top < 600)))
  await expectScreen(page, 'WorkoutDetails')
  await page.goBack()
  // Polled because the position may settle a moment after the screen closes, but in the end each
  // top must match exactly.
  await expect.poll(place).toEqual(before)
})

test('a link waits for the sign-in, and changes the view only for a coach', async ({
  page,
  signIn,
  openBrowser,
}) => {
  const coach = await signIn({ role: 'coach' })
  await page.goto('/classic/logs')
  await expectScreen(page, 'TrainingHistory')
  await page.goto('/coach/plans')
  await expectScreen(page, 'CoachPlans')

  const lifter = await openBrowser(await signUp())
  await lifter.goto('/coach/plans')
  await expectScreen(lifter, 'TrenvoScreen')

  // Opened without an account, so the link meets the sign-in first and must still lead to the
  // coach's screen afterwards.
  const stranger = await openBrowser()
  await stranger.goto('/coach/plans')
  await signInByHand(stranger, coach)
  await expectScreen(stranger, 'CoachPlans')
})

/** A link, the screen that it opens, and the one beneath. A tab's first screen has none. */
type Link = [path: string, screen: string, beneath?: string]

async function expectLinks(page: Page, links: Link[]) {
  // A locator is looked up anew at each use, so this one serves every link. The pattern is
  // anchored to match whole names only.
  const wayBack = page.getByRole('button', { name: /^(Back|Cancel|Continue)$/ })
  for (const [path, screen, beneath] of links) {
    await test.step(path, async () => {
      // Loads the app from the address alone, so the screen beneath has to be worked out from the
      // link, not from earlier taps.
      await page.goto(path)
      await expectScreen(page, screen)
      if (!beneath) return
      await wayBack.click()
      await expectScreen(page, beneath)
    })
  }
}

// The tour starts at the address of each tab.
test("a lifter's links start the app on their screens, with a way back", async ({
  page,
  signIn,
}) => {
  const { lifter, coach, workout, plan } = await loadSample()
  await signIn(lifter)
  await expectLinks(page, [
    ['/betas', 'Betas', 'TrenvoScreen'],
    ['/whatsNew', 'WhatsNew', 'TrenvoScreen'],
    [`/p/${coach.user.userName}`, 'PublicProfile', 'TrenvoScreen'],
    [`/exercise/${workout.workoutExercises[0]!.exerciseId}`, 'ExerciseDetails', 'TrenvoScreen'],
    ['/classic', 'TrenvoScreen'],
    ['/classic/profile/editProfile', 'EditProfile', 'Profile'],
    [`/classic/logs/workout/${workout.id}`, 'WorkoutDetails', 'TrainingHistory'],
    [`/classic/training/plan/${plan.id}`, 'WorkoutPlanDetails', 'TrenvoScreen'],
  ])
  await resumeWorkout(page, [])
  await expectLinks(page, [[`${RUNNING_WORKOUT}?autoFocus=true`, 'NewWorkout', 'TrenvoScreen']])
})

test("a coach's links start the app on their screens, with a way back", async ({
  page,
  signIn,
}) => {
  const { lifter, coach, workout, chat } = await loadSample()
  await signIn(coach)
  // The same /betas link lies above PupilList here, but above TrenvoScreen for a lifter.
  await expectLinks(page, [
    ['/coach', 'PupilList'],
    [`/coach/pupils/profile/${lifter.id}`, 'PupilDetails', 'PupilList'],
    [`/coach/pupils/workout/${lifter.id}/${workout.id}`, 'PupilWorkoutDetails', 'PupilList'],
    [`/coach/messages/chat/${chat.id}/Jonas%20Berg`, 'Chat', 'ChatList'],
    [`/classic/messages/chat/${chat.id}/Jonas%20Berg/${lifter.id}`, 'Chat', 'ChatList'],
    ['/betas', 'Betas', 'PupilList'],
  ])
})

test("an administrator's links start the app on their screens, with a way back", async ({
  page,
  signIn,
}) => {
  const [me, friend] = [await signIn({ role: 'administrator' }), await signUp()]
  const chat = await me.api.chats.chatCreatePost({ participantIds: [me.id, friend.id] })
  // %2F is an encoded slash: the name "A/B" has to stay one segment of the path instead of
  // splitting into two.
  await expectLinks(page, [
    ['/classic/profile/adminAnalytics', 'AdminAnalytics', 'Profile'],
    [`/classic/messages/chat/${chat.id}/A%2FB`, 'Chat', 'ChatList'],
  ])
})

test('Back closes an open sheet first, and hints come one at a time', async ({ page, signIn }) => {
  await signIn()
  await page.goto('/')
  const chats = page.getByTestId('tab-messages-button')
  const sheet = page.getByRole('dialog', { name: /Enable notifications/ })
  const hint = page.getByText('Complete profile', { exact: true })
  await chats.click()
  await expect(sheet).toBeVisible()

  await page.goBack()
  await expect(sheet).toBeHidden()
  await expect(page).toHaveURL('/classic/messages')
  // The hint stays away for the rest of this visit, even with the sheet closed, and shows on the
  // next one.
  await expect(hint).toBeHidden()

  await page.goBack()
  await expectScreen(page, 'TrenvoScreen')
  await chats.click()
  await expect(hint).toBeVisible()
})

test('quick taps press nothing that has only just appeared', async ({ page, signIn }) => {
  await signIn()
  await page.goto('/')
  await startUpEnded(page)
  // The second click of each pair lands when the next view may already be under the pointer, and
  // must not press anything there.
  await page.getByTestId('start-workout-button').dblclick({ delay: 50 })
  await page.getByTestId('start-new-workout-button').dblclick({ delay: 50 })
  await page.getByTestId('add-exercise-button').click({ clickCount: 3, delay: 150 })
  await expectScreen(page, 'ExerciseList')
  // Waits for the list first, since a count of zero checked boxes would also hold while it is
  // empty.
  await expect(page.getByRole('checkbox').first()).toBeVisible()
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(0)
})
