/*
 * Drives the training history in a browser and checks the outcome on the screen, through the
 * backend's API, or both. Each test signs in an account and opens a page under `LOGS`. Most first
 * put workouts on the backend with `log`, which bypasses the page. From there the small helpers
 * find rows and menus by their visible text, so the names given to workouts double as their keys
 * within a test. What reaches the backend after a click is polled for, as the screen may be ahead
 * of it.
 */
import { readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import type { WorkoutDto } from '#/api'
import { library } from '../server/library/library'
import { workout } from '../server/testing/fixtures'
import { type Account, expect, signUp, test } from './fixtures'
import { expectScreen } from './inSight'
import { cell, typeKeys } from './workoutSteps'

const DAY = 86_400_000
const LOGS = '/classic/logs'
/**
 * Found by its English name, so renaming the exercise in the library leaves this undefined, and
 * `log` then throws at `bench.id`.
 */
const bench = Object.values(library).find((e) => e.translations.en === 'Barbell Bench Press')!

/**
 * Playwright applies `exact` to strings only. A regular expression such as /^Push \d/ still
 * matches a longer name.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true })
const rows = (page: Page) => page.getByTestId('workout-log-row')
/**
 * `hasText` with a string matches any part of the text and ignores case, so 'Push' also finds
 * 'Heavy push'. Names within one test must differ enough for that.
 */
const row = (page: Page, name: string) => rows(page).filter({ hasText: name })
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })

/** Two sets of eight on the bench. */
function log({ api }: Account, name: string, kg: number, daysAgo: number, more?: object) {
  // Weight, then repetitions: 80 gives two sets of 80 kg x 8.
  const set: [number, number] = [kg, 8]
  // `more` is spread last, so it can add fields and also override the name or the start.
  const changes: Partial<WorkoutDto> = { name, startedAt: Date.now() - daysAgo * DAY, ...more }
  return api.workouts.v2WorkoutPost(workout({ [bench.id]: [set, set] }, changes))
}

/**
 * Screens beneath stay in the page with their own 'More options', hence the last one in the
 * document. The menu item is matched by part of its name.
 */
async function choose(page: Page, action: string) {
  await button(page, 'More options').last().click()
  await page.getByRole('menuitem', { name: action }).click()
}

/**
 * The click fails if the name matches two rows, since Playwright acts only on a single match.
 */
async function chooseOnRow(page: Page, name: string, action: string) {
  await row(page, name).click({ button: 'right' })
  await page.getByRole('menuitem', { name: action }).click()
}

test('a workout is found by the calendar, edited, shared, repeated and deleted', async ({
  page,
  context,
  signIn,
}) => {
  test.slow()
  // Reading the clipboard from `page.evaluate` further down needs the permission.
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  const me = await signIn()
  await log(me, 'Before', 80, 3)
  // A length of zero is easily mistaken for a missing one. The step after the edit checks that it
  // is still 0.
  const logged = await log(me, 'Push', 80, 1, { durationInMinutes: 0 })
  await page.goto(LOGS)
  await button(page, 'Calendar').click()
  await button(page, /^Push \d/).click()
  await expect(heading(page, 'Push')).toBeVisible()
  // Both workouts are 80 kg x 8 so far, so the later one has beaten nothing.
  await expect(heading(page, 'Achievements')).toBeHidden()

  await test.step('the edit sets a record, which comes from the backend', async () => {
    await choose(page, 'Edit Workout')
    await cell(page, 'weight', 0, 0).click()
    // The cell holds 80: the backspace leaves 8, and typing 2.5 after it makes 82.5.
    await typeKeys(page, '⌫2.5')
    await button(page, 'Save').click()
    await expect(page.getByRole('cell', { name: '82.5 x 8' })).toBeVisible()
    await expect(heading(page, 'Achievements')).toBeVisible()
    // The edit must leave alone what it did not touch: the time of creation and the length of
    // zero.
    const { createdAt } = logged
    expect(await me.api.workouts.workoutIdGet(logged.id)).toMatchObject({
      createdAt,
      durationInMinutes: 0,
    })
  })

  // Only the first set was raised: 82.5 x 8 = 660 kg against 80 x 8 = 640 kg, a gain of 20. The
  // second set is unchanged, so the exercise goes from 1,280 to 1,300 kg and shows the same gain.
  await test.step('the summary compares it with last time', async () => {
    await page.getByTestId('workout-mini-summary').click()
    await expect(page.getByTestId('workout-records')).toContainText('82.5 kg x 8')
    await expect(page.getByText('Previous workout: 3 days ago')).toBeVisible()
    // The first set, and the whole exercise.
    await expect(page.getByRole('img', { name: '+20 kg' })).toHaveCount(2)
  })

  await test.step('the text is copied and the card saved', async () => {
    await button(page, 'Share').click()
    await expectScreen(page, 'ShareSummary')
    await button(page, 'Share').click()
    await expect(page.getByText('Workout has been copied')).toBeVisible()
    expect(await page.evaluate(() => navigator.clipboard.readText())).toContain('82.5 kg x 8')
    // The wait begins before the click, or a quick download could be over before anybody listens
    // for it.
    const saving = page.waitForEvent('download')
    await button(page, 'OK').click()
    const picture = readFileSync(await (await saving).path())
    // Bytes 1 to 3 of a PNG file spell its name; byte 0 is not a letter and is skipped.
    expect(picture.toString('latin1', 1, 4)).toBe('PNG')
    // An empty picture of this size packs into a few kilobytes.
    expect(picture.length).toBeGreaterThan(100_000)
  })

  await page.goto(LOGS)
  await chooseOnRow(page, 'Push', 'Repeat Workout')
  await expectScreen(page, 'NewWorkout')
  await expect(page.getByText('82.5 x 8')).toBeVisible()

  await page.goto(LOGS)
  await row(page, 'Push').click()
  await choose(page, 'Remove Workout')
  await button(page, 'Delete').click()
  await expectScreen(page, 'TrainingHistory')
  // An array demands exactly as many rows as it has entries, so this also proves that 'Push' is
  // gone.
  await expect(rows(page)).toHaveText([/Before/])
  await expect(row(page, 'Before'), 'it has taken the place of the other').toBeFocused()
  await expect.poll(() => me.api.workouts.workoutGet()).toHaveLength(1)
})

test('a calendar that is left open turns to the new month by itself', async ({ page, signIn }) => {
  await signIn()
  // The clock has to be in place before the page loads, so that the app starts at the false time.
  // Months count from 0, so 11 is December.
  await page.clock.install({ time: new Date(2026, 11, 31, 23, 58) })
  await page.goto(LOGS)
  await button(page, 'Calendar').click()
  await expect(heading(page, 'December 2026')).toBeVisible()
  // Minutes and seconds: 23:58 plus three minutes is 00:01 on the first of January.
  await page.clock.fastForward('03:00')
  await expect(heading(page, 'January 2027')).toBeVisible()
})

test('an edit and a deletion made offline reach a second browser', async ({
  page,
  context,
  signIn,
  openBrowser,
  consoleErrors,
}) => {
  test.slow()
  // So the backend tells the second browser that the workout which it misses was deleted.
  consoleErrors.allow(/status of 410/)
  const me = await signIn()
  await log(me, 'Mistake', 60, 2)
  await log(me, 'Push', 80, 1)
  const other = await openBrowser(me)
  await other.goto(LOGS)
  // The second browser must hold both workouts before anything changes. Otherwise it would have no
  // deletion to learn of later.
  await expect(rows(other)).toHaveCount(2)
  await page.goto(LOGS)
  // Tests run without the service worker, which would have the editor's script at hand.
  await chooseOnRow(page, 'Push', 'Edit Workout')
  await expect(cell(page, 'reps', 0, 1)).toBeVisible()

  await context.setOffline(true)
  await page.getByPlaceholder('Workout name').fill('Heavy push')
  // The new set is left unfilled, which makes saving ask about invalid sets. Discarding them
  // leaves the two logged ones, hence '2 x Barbell' below.
  await button(page, 'Add Set').click()
  await button(page, 'Save').click()
  await button(page, 'Discard invalid sets').click()
  await chooseOnRow(page, 'Mistake', 'Remove Workout')
  await button(page, 'Delete').click()
  await expect(rows(page)).toHaveText([/Heavy push.*2 x Barbell/])
  const unsent = page.getByRole('img', { name: 'Data is not synchronized' })
  await expect(unsent).toBeVisible()

  // Nobody presses anything here: the edit and the deletion have to leave by themselves once the
  // network is back.
  await context.setOffline(false)
  await expect(unsent).toBeHidden()
  await expect.poll(() => me.api.workouts.workoutGet()).toHaveLength(1)
  // The title of the month, which sticks, must not cover it.
  await button(other, 'Refresh').focus()
  await button(other, 'Refresh').click()
  await expect(rows(other)).toHaveText([/Heavy push.*2 x Barbell/])
})

test('an edit outlasts those that were begun over it, and goes on in a second editor', async ({
  page,
  signIn,
}) => {
  test.slow()
  const me = await signIn()
  await log(me, 'Before', 80, 3)
  await log(me, 'Push', 85, 1)
  // Several editors are open on top of each other in this test, each with such a field; only the
  // one in sight is meant.
  const name = page.getByPlaceholder('Workout name').filter({ visible: true })
  // Goes from an editor to the chart of its exercise, on to the details of a workout listed there,
  // and into an editor for that one. This puts three more screens on the stack.
  async function editFromHistory(workout: string) {
    await page.getByTestId('workout-exercise-history').filter({ visible: true }).click()
    await button(page, new RegExp(`^${workout}`)).click()
    await choose(page, 'Edit Workout')
  }
  // Undoes `editFromHistory` one screen at a time, so the order is the reverse of the way in.
  async function goBackToEditor() {
    for (const screen of ['WorkoutDetails', 'ExerciseChart', 'EditWorkout']) {
      await page.goBack()
      await expectScreen(page, screen)
    }
  }

  await page.goto(LOGS)
  await chooseOnRow(page, 'Push', 'Edit Workout')
  await name.fill('Heavy push')
  await editFromHistory('Before')
  await expect(name).toHaveValue('Before')
  await name.fill('Light push')
  // The chart still lists the workout as 'Push', because its new name is not saved yet. The second
  // editor for it nevertheless opens with 'Heavy push'.
  await editFromHistory('Push')
  await expect(name).toHaveValue('Heavy push')
  await goBackToEditor()
  await expect(name).toHaveValue('Light push')
  await page.goBack()
  // Discards the edit of 'Before' only. Two more steps back, over the chart, lie the first editor
  // and its unsaved 'Heavy push'.
  await button(page, 'Discard changes').click()
  await expectScreen(page, 'WorkoutDetails')
  await page.goBack()
  await page.goBack()
  await expect(name).toHaveValue('Heavy push')
})

test('corrections of a workout are lost on no way out, and its length is one of them', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  await log(me, 'Push', 80, 1)
  await page.goto(LOGS)
  await chooseOnRow(page, 'Push', 'Edit Workout')
  const name = page.getByPlaceholder('Workout name')
  await name.fill('Pull')
  // Typing the old name again leaves nothing to lose, so going back must not ask.
  await name.fill('Push')
  await page.goBack()
  await expectScreen(page, 'TrainingHistory')

  await chooseOnRow(page, 'Push', 'Edit Workout')
  await page.getByTestId('duration_time_input').click()
  await page.getByRole('spinbutton', { name: 'Duration Time' }).press('ArrowDown')
  await page.keyboard.press('Escape')
  await expect(page.getByTestId('duration_time_input')).toContainText('1hr 5min')
  // Escape answers the question by staying, so the second way out starts from the same editor with
  // the same correction.
  for (const leave of [() => page.goBack(), () => button(page, 'Cancel').click()]) {
    await leave()
    await expect(button(page, 'Discard changes')).toBeVisible()
    await page.keyboard.press('Escape')
  }
  // Closing with `runBeforeUnload` makes the browser itself ask. Dismissing that dialog keeps the
  // page open, and the correction can still be saved.
  const question = page.waitForEvent('dialog')
  await page.close({ runBeforeUnload: true })
  await (await question).dismiss()
  await button(page, 'Save').click()
  await expectScreen(page, 'TrainingHistory')
  await expect
    .poll(() => me.api.workouts.workoutGet())
    .toMatchObject([{ name: 'Push', durationInMinutes: 65 }])
})

test('an editor begins with what another device has changed, and leaves the user in their cell', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  const logged = await log(me, 'Push', 80, 1)
  await page.goto(LOGS)
  // The old version has to be on this device before the other one changes it.
  await expect(row(page, 'Push')).toBeVisible()
  await me.api.workouts.v2WorkoutPut({ ...logged, name: 'Heavy push', updatedAt: Date.now() })
  // Holds back requests for a single workout until the test resolves it, so the user is surely in
  // a cell before the newer version arrives.
  const slowNetwork = Promise.withResolvers<void>()
  await page.route('**/Workout/*', async (route) => {
    await slowNetwork.promise
    await route.continue()
  })
  await chooseOnRow(page, 'Push', 'Edit Workout')
  const weight = cell(page, 'weight', 0, 0)
  await weight.click()
  slowNetwork.resolve()
  await expect(page.getByPlaceholder('Workout name')).toHaveValue('Heavy push')
  // There is no second click on the cell: the keys must land in the one chosen before the name
  // changed. Again 80 becomes 8, then 82.5.
  await typeKeys(page, '⌫2.5')
  await expect(weight).toHaveText('82.5')
})

test('a workout is saved as a routine, to which its menu then leads', async ({ page, signIn }) => {
  test.slow()
  const me = await signIn()
  const logged = await log(me, 'Push', 80, 1)
  await page.goto(LOGS)
  await expect(row(page, 'Push')).toBeVisible()
  // On another device, of which this one has not heard.
  await me.api.workouts.v2WorkoutPut({ ...logged, notes: 'Slowly', updatedAt: Date.now() })
  await chooseOnRow(page, 'Push', 'Save as routine')
  await expectScreen(page, 'RoutineDetails')
  await expect(page.getByText('8 reps')).toBeVisible()
  // Linking the workout to its new routine must not overwrite the notes from the other device with
  // the older copy held here.
  await expect
    .poll(() => me.api.workouts.workoutGet())
    .toMatchObject([{ notes: 'Slowly', routineId: expect.any(String) }])

  await page.goto(LOGS)
  await chooseOnRow(page, 'Push', 'Go to Routine')
  await expect(button(page, /PR x/)).toHaveCount(1)

  await page.goto(LOGS)
  await chooseOnRow(page, 'Push', 'Start Routine')
  await expectScreen(page, 'NewWorkout')
  await expect(page.getByText('80 x 8')).toHaveCount(2)
})

test('the editor stays closed while an exercise of the workout cannot be had', async ({
  page,
  signIn,
}) => {
  await log(await signIn(), 'Push', 80, 1)
  // Aborts data requests only. Scripts whose address contains the same word must still load, or
  // the app itself would break.
  await page.route(/\/exercise/i, (route) =>
    route.request().resourceType() === 'fetch' ? route.abort() : route.continue(),
  )
  await page.goto(LOGS)
  // Without the library, the start of the app fetches no history.
  await button(page, 'Refresh').press('Enter')
  await chooseOnRow(page, 'Push', 'Edit Workout')
  await expect(page.getByText('Exercise not found')).toBeVisible()
  await expectScreen(page, 'TrainingHistory')
})

test('quick typing into the search is drawn on a slow device', async ({ page, signIn }) => {
  await signIn({ history: true })
  await page.goto(LOGS)
  await expect(rows(page).first()).toBeVisible()
  const search = page.getByPlaceholder('Search')
  // Throttling goes through the DevTools protocol, which only Chromium offers. A rate of 6 makes
  // the processor six times slower.
  const processor = await page.context().newCDPSession(page)
  await processor.send('Emulation.setCPUThrottlingRate', { rate: 6 })
  for (const text of ['bench day', 'routine', 'bench day', 'routine']) {
    await search.press('ControlOrMeta+A')
    await search.pressSequentially(text, { delay: 30 })
    // 'bench day' becomes /bench|day/i, so no row may be left with neither word. An empty list
    // would pass too, which is why a visible row is asked for next.
    await expect(
      rows(page).filter({ hasNotText: new RegExp(text.replace(' ', '|'), 'i') }),
    ).toHaveCount(0)
    await expect(rows(page).first()).toBeVisible()
  }
})

test('a search shows its newest finds first, however far the list was scrolled', async ({
  page,
  signIn,
}) => {
  // Started just now, so it is expected at the top of the list.
  await log(await signIn({ history: true }), 'Pull today', 80, 0)
  await page.goto(LOGS)
  await expect(row(page, 'Pull today')).toBeInViewport()
  await rows(page).last().scrollIntoViewIfNeeded()
  await expect(row(page, 'Pull today')).not.toBeInViewport()
  await page.getByPlaceholder('Search').fill('pull')
  await expect(row(page, 'Pull today')).toBeInViewport()
})

test('a search narrows the list, and the details still step through all of it', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  await log(me, 'Old push', 70, 70)
  await log(me, 'Legs', 75, 35)
  await log(me, 'New push', 80, 1)
  await page.goto(LOGS)
  await page.getByPlaceholder('Search').fill('pull')
  await expect(page.getByText('No results.')).toBeVisible()
  await page.getByPlaceholder('Search').fill('push')
  await expect(rows(page)).toHaveCount(2)
  await row(page, 'New push').click()

  // 'Legs' is hidden by the search, yet it comes next, being between the two others in time.
  await button(page, 'Next').click()
  await expect(heading(page, 'Legs')).toBeVisible()
  await button(page, 'Next').click()
  await expect(heading(page, 'Old push')).toBeVisible()
  await expect(button(page, 'Next')).toBeDisabled()
  // A single step back leaves the details although 'Next' was pressed twice, so stepping must not
  // pile up entries in the browser's history.
  await page.goBack()
  await expectScreen(page, 'TrainingHistory')
})

test("somebody else's workout is shown, and stays out of the history", async ({
  page,
  signIn,
  consoleErrors,
}) => {
  const me = await signIn()
  const friend = await signUp()
  // Never sent to anybody, unlike the next one, whose id goes into a chat message. That message is
  // what lets the recipient open it.
  const secret = await log(friend, 'Secret', 90, 2)
  const sent = await log(friend, 'Sent to me', 100, 1)
  const chat = await friend.api.chats.chatCreatePost({ participantIds: [friend.id, me.id] })
  await friend.api.chats.chatChatIdSendMessagePost(chat.id, {
    senderId: friend.id,
    contentType: 'Workout',
    content: sent.id,
  })

  await page.goto(`${LOGS}/workout/${sent.id}`)
  await expect(heading(page, 'Sent to me')).toBeVisible()
  await expect(button(page, 'More options')).toBeHidden()
  await page.getByTestId('header-back').click()
  await expect(page.getByText('No Workouts')).toBeVisible()

  // The backend refuses the unsent workout with a 403, which the browser reports in its console.
  consoleErrors.allow(/403/)
  await page.goto(`${LOGS}/workout/${secret.id}`)
  await expect(page.getByText('Workout not found')).toBeVisible()
})

test('a workout is said to be sent only once it is in the chat', async ({ page, signIn }) => {
  const me = await signIn()
  const friend = await signUp({ answers: { fullName: 'Ann Friend' } })
  const chat = await me.api.chats.chatCreatePost({ participantIds: [friend.id, me.id] })
  const hello = { senderId: me.id, contentType: 'Text', content: 'Hello' } as const
  await me.api.chats.chatChatIdSendMessagePost(chat.id, hello)
  await log(me, 'Push', 80, 1)
  await page.goto(LOGS)
  async function send() {
    await chooseOnRow(page, 'Push', 'Send ...')
    await button(page, /Ann Friend/).click()
  }

  // Fails the first attempt only; the handler is used up after that, and the second `send` reaches
  // the backend.
  await page.route(/send-?message/i, (route) => route.abort(), { times: 1 })
  await send()
  await expect(page.getByText('Failed to send message')).toBeVisible()
  // The list of recipients closes after a failure as well, so trying again starts from the row.
  await expect(button(page, /Ann Friend/)).toBeHidden()
  await send()
  await expect(page.getByText('Workout has been sent')).toBeVisible()
})
