/*
 * Covers the tools for developers and administrators: who may open them, and what each does to the
 * device, the backend and other users. Most tests sign in as administrator, open a tool by its
 * address and work it through short helpers for buttons, menus and dialogs. Results are read from
 * the screen, from the browser storage flattened into one string, or from the API of the account
 * concerned. A second account or browser stands in for the person at the receiving end.
 */
import type { Page } from '@playwright/test'
import manifest from '../package.json' with { type: 'json' }
import { readStorage } from './browserStorage'
import { type Account, expect, signUp, test } from './fixtures'
import { expectScreen } from './inSight'
import { developerTour } from './tour/developer'
import { watchPushes } from './waiting'
import { finishWorkout, loadLibrary, RUNNING_WORKOUT } from './workoutSteps'

// The test that copies a workout reads the clipboard back from within the page, which the browser
// allows only with these permissions.
test.use({ permissions: ['clipboard-read', 'clipboard-write'] })

const tool = (path: string) => `/classic/profile/${path}`
/**
 * Several matching buttons may be in the page at once, and the last one is taken. A string must
 * match the whole name, while for a regular expression Playwright ignores the exact option.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click()
const choose = (page: Page, name: string | RegExp) => page.getByRole('menuitem', { name }).click()
/**
 * Values that are JSON themselves are escaped once more here, so the tests look for plain words or
 * ids and not for fragments with quotes.
 */
const stored = async (page: Page) => JSON.stringify(await readStorage(page))

async function answer(page: Page, text: string) {
  await page.getByRole('alertdialog').getByRole('textbox').fill(text)
  await press(page, 'OK')
}

/**
 * Logs the account in anew through the API and hands its refresh token to the tool. The user on
 * the page must still be allowed to open that tool, so this works from an administrator and not
 * from an ordinary user.
 */
async function switchTo(page: Page, account: Account) {
  await page.goto(tool('change-user-context'))
  await page.getByPlaceholder('Token').fill((await account.logIn()).token.refreshToken)
  await press(page, 'Switch Context')
  await expectScreen(page, 'TrenvoScreen')
}

/** Starts a workout of one finished set by pasting it. */
async function pasteWorkout(page: Page, account: Account, name: string) {
  const exercise = (await loadLibrary(account))('Barbell Bench Press')
  const set = { key: crypto.randomUUID(), sequence: 1, type: 'NORMAL', wasDone: true, goal: null }
  const sets = [{ ...set, reps: '5', weight: '60', rpe: null, bandWeights: [] }]
  const row = { key: 'row', exerciseId: exercise.id, sequence: 1, isSuperset: false, sets }
  const exercises = [{ ...row, metric: 'NOT_SET', units: ['WEIGHT', 'REPS'] }]
  await page.goto(tool('developer-settings'))
  await press(page, 'Load Workout from JSON')
  await answer(page, JSON.stringify({ name, startedAt: Date.now(), exercises }))
  // Callers load another address right after this, which restarts the app, so the workout must
  // have reached the storage first.
  await expect.poll(() => stored(page)).toContain(name)
}

test('an ordinary user reaches no tool by its address', async ({ page, signIn }) => {
  // Each address is a full load of the app, and the loop goes through all of them one after
  // another.
  test.setTimeout(180_000)
  await signIn()
  const elsewhere = ['adminAnalytics', 'exercise-developer', 'exercise-merger']
  elsewhere.push('exercise-analytics', 'alternative-exercise-manager')
  const addresses = Object.values(developerTour).map(({ at }) => String(at))
  for (const address of [...addresses, ...elsewhere.map(tool)]) {
    await page.goto(address)
    await expectScreen(page, 'TrenvoScreen')
  }
})

test('the menu is searched by its rows, and copies and loads the workout', async ({
  page,
  signIn,
}) => {
  const admin = await signIn({ role: 'administrator' })
  await pasteWorkout(page, admin, 'Pasted legs')

  await page.getByRole('searchbox').fill('ACTIONS')
  await expect(page.getByText('Device Info')).toBeVisible()
  await expect(page.getByText('ACTIONS')).toBeHidden()
  await page.getByRole('searchbox').fill('USER')
  // The search ignores case: USER finds three rows, and three of the four group headings stay with
  // the results.
  await expect(page.getByRole('button', { name: /user/i })).toHaveCount(3)
  await expect(page.getByText(/^(ANALYTICS|UTILITIES|SANDBOX|ACTIONS)$/)).toHaveCount(3)

  await page.getByRole('searchbox').fill('json')
  await press(page, 'Load Workout from JSON')
  // The exercise in this text has no fields at all. The refusal must also leave the running
  // workout alone, which the copy further down proves by still holding the name Pasted legs.
  await answer(page, '{"name": "Broken", "exercises": [{}]}')
  await expect(page.getByText('Invalid workout')).toBeVisible()
  await press(page, /ok|close/i)
  await press(page, 'Copy Workout to JSON')
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toContain('Pasted')
})

test('a refused token changes nothing; a good one switches the account for good', async ({
  page,
  signIn,
  consoleErrors,
}) => {
  consoleErrors.allow(/status of 40[01]/)
  const admin = await signIn({ role: 'administrator' })
  await pasteWorkout(page, admin, 'Left behind')
  await page.goto(tool('change-user-context'))
  const field = page.getByPlaceholder('Token')
  await expect(field).toHaveAttribute('type', 'password')
  await field.fill('nobody-has-this-token')
  await press(page, 'Switch Context')
  await expect(page.getByText(/went wrong|unexpected/i).first()).toBeVisible()
  await expectScreen(page, 'ChangeUserContext')
  // A refused token must not be kept on the device either.
  expect(await stored(page)).not.toContain('nobody-has-this-token')

  const lifter = await signUp({ history: true })
  // This id is known to the backend alone until the switch, so finding it in the storage shows
  // that the lifter's own data has been loaded.
  const [newest] = await lifter.api.workouts.workoutGet()
  await switchTo(page, lifter)
  await expect.poll(() => stored(page)).toContain(newest?.id)
  await expect(page.getByText('Left behind')).toBeHidden()
  // A full load proves that the switch outlives a restart. The lifter has no right to this screen
  // and lands on the start screen, where an administrator would have stayed.
  await page.goto(tool('developer-settings'))
  await expectScreen(page, 'TrenvoScreen')
  expect((await readStorage(page))['user-storage']).toContain(lifter.id)
})

test('simulated offline holds the queue back, which waits for its owner', async ({
  page,
  signIn,
}) => {
  const admin = await signIn({ role: 'administrator' })
  // The time makes the name unlike that of other runs, so a search for it in the backend's list or
  // in the storage finds this workout only.
  const name = `Held back ${Date.now()}`
  const isSent = async ({ api }: Account) =>
    JSON.stringify(await api.workouts.workoutGet()).includes(name)
  await page.goto(tool('offline-mode'))
  // The simulation has to be on before the workout is finished, or the workout would be sent
  // straight away.
  await page.getByRole('switch').click()
  await pasteWorkout(page, admin, name)
  await page.goto(RUNNING_WORKOUT)
  await finishWorkout(page)
  await page.goto(tool('offline-mode'))
  // Label and number are separate pieces of text with no space between them, so a queue of one
  // reads as Queue length1.
  await expect(page.getByTestId('queue-length')).toHaveText('Queue length1')
  await expect(page.getByText('workout', { exact: true })).toBeVisible()
  expect(await isSent(admin)).toBe(false)

  const other = await signUp()
  await switchTo(page, other)
  // The simulation must be gone before the last check. Otherwise the workout would be held back by
  // the simulation, and the check would say nothing about whose it is.
  await expect.poll(() => stored(page)).not.toContain('offlineSimulation')
  // The entry stays in the storage after the change of account, yet it is not sent in the name of
  // the new one.
  expect(await stored(page)).toContain(name)
  expect(await isSent(other)).toBe(false)
})

test('the live queue empties when the simulation ends, as it does with the role', async ({
  page,
  signIn,
}) => {
  const admin = await signIn({ role: 'administrator' })
  await page.goto(tool('offline-mode'))
  await page.getByRole('switch').click()
  await pasteWorkout(page, admin, 'Sent late')
  await page.goto(RUNNING_WORKOUT)
  await finishWorkout(page)
  await page.goto(tool('offline-mode'))
  await expect(page.getByTestId('queue-length')).toHaveText('Queue length1')
  await page.getByRole('switch').click()
  // The page is not reloaded, so the count has to fall on the open screen as the queue is sent.
  await expect(page.getByTestId('queue-length')).toHaveText('Queue length0')

  // Switched on once more, so that clearing the rights has a simulation to end.
  await page.getByRole('switch').click()
  await page.goto('/classic/profile/settings')
  await press(page, 'Developer Settings')
  await press(page, 'Store Manager')
  expect(await stored(page)).toContain('offlineSimulation')
  await press(page, 'Clear Rights')
  await expectScreen(page, 'Settings')
  await expect(page.getByText('Developer Settings')).toBeHidden()
  await expect.poll(() => stored(page)).not.toContain('offlineSimulation')
})

test('a push reaches the chosen user', async ({ page, signIn, openBrowser }) => {
  await signIn({ role: 'administrator' })
  const lifter = await signUp()
  const phone = await openBrowser(lifter)
  const pushes = watchPushes(phone)
  await phone.goto('/')
  // A push sent before the other browser has subscribed could be missed.
  await pushes.subscribed()

  await page.goto(tool('notification-playground'))
  await press(page, 'Send Push')
  await expect(page.getByText('Title or body are required')).toBeVisible()
  await press(page, 'Betas Invitation Template')
  await press(page, 'Search User')
  await page.getByRole('searchbox').fill(lifter.user.userName ?? '')
  await page
    .getByText(lifter.user.userName ?? '')
    .first()
    .click()
  await press(page, 'Send Push')
  await expect(page.getByText('Push sent successfully')).toBeVisible()
  // The lookahead lets title and address come in either order, but both must be in the same
  // message.
  await pushes.arrived(/(?=.*Beta Invitation).*trenvo:\/\/betas/)
})

test('a welcome that fails keeps its text, and is sent once in the end', async ({
  page,
  signIn,
}) => {
  await signIn({ role: 'administrator' })
  const coach = await signUp({ role: 'coach' })
  const row = page.getByRole('button', { name: coach.user.userName ?? '' })
  await page.goto(tool('welcome-coach'))
  await press(page, 'More options')
  await choose(page, 'Add Template Collection')
  await answer(page, 'Hello')
  // A dialog's answer counts a moment after the dialog has gone, and until then the row has no menu.
  await expect.poll(() => stored(page)).toContain('Hello')
  await row.click()
  await choose(page, /Send Hello Message/)
  await press(page, 'Create New Template')
  // The placeholder is filled in before sending: the text field later begins with Welcome, coach.
  // because the coach's user name starts that way.
  await page.getByRole('textbox').fill('Welcome, {username}!')
  await press(page, 'Save')
  await row.click()
  await choose(page, /Has Localized Template/)

  // Only the first attempt is cut off. The second press of Send goes through without removing the
  // route.
  await page.route('**/send*', (route) => route.abort(), { times: 1 })
  await press(page, 'Send')
  await expect(page.getByText(/went wrong|unexpected/i).first()).toBeVisible()
  await expect(page.getByRole('textbox')).toHaveValue(/^Welcome, coach\./)
  await press(page, 'Send')
  await expect(page.getByText('Message Sent')).toBeVisible()
  await expectScreen(page, 'WelcomeCoach')
  await expect(row).toBeHidden()
  const [chat] = await coach.api.chats.chatUserChatsUserIdGet(coach.id)
  // Send was pressed twice, but the chat must hold a single message.
  expect(await coach.api.chats.chatChatIdMessagesGet(chat?.id ?? '')).toHaveLength(1)
})

test('a raised minimum version tells an old app to update', async ({
  page,
  signIn,
  openBrowser,
}) => {
  // Only this browser's app is old: all others that share the backend stay above the minimum.
  const oldApp = await openBrowser()
  // Finds the app's own version in the scripts, with or without escaped quotes, and keeps
  // everything before the number as the first group. If the manifest said 1.2.3, version:"1.2.3"
  // would become version:"0.1.0".
  const ownVersion = new RegExp(`(version\\\\*"?: ?\\\\*")${manifest.version}`, 'g')
  await oldApp.route('**/*.js', async (route) => {
    const response = await route.fetch()
    await route.fulfill({
      response,
      body: (await response.text()).replace(ownVersion, (_, key) => `${key}0.1.0`),
    })
  })

  await signIn({ role: 'administrator' })
  await page.goto(tool('version-manager'))
  await page.getByLabel('Current Version').fill('0.3.0')
  // The altered app reports 0.1.0, which lies below this minimum of 0.2.0 but above the 0.0.1
  // given for iOS.
  await page.getByLabel('Minimum Android Version').fill('0.2.0')
  await page.getByLabel('Minimum iOS Version').fill('0.0.1')
  await press(page, 'Add new Version Requirements')
  const card = page.getByTestId('version-0.3.0')
  await expect(card.last()).toContainText('Android min Version 0.2.0')

  await oldApp.goto('/')
  await expect(oldApp.getByText('Update Required')).toBeVisible()

  // Tests the removal and also takes the requirement off the shared backend again.
  await card.first().getByRole('button', { name: 'Delete' }).press('Enter')
  await press(page, 'Remove')
  await expect(card).toHaveCount(0)
})

test('the counters are polled only while they are shown', async ({ page, signIn }) => {
  await signIn({ role: 'administrator' })
  let totalUsers = 1234
  let requests = 0
  // The handler reads the total at the time of each request, so raising the variable changes the
  // next answer and no new route is needed.
  await page.route('**/counter_summary', (route) => {
    requests++
    return route.fulfill({ json: { totalUsers, usersWithWorkout: 7 } })
  })
  // Installed before the page loads, so that the app's timers run on the controlled clock from the
  // start.
  await page.clock.install()
  await page.goto(tool('developer-settings'))
  await press(page, 'Users Counter')
  await expect(page.getByRole('img', { name: '1234' })).toBeVisible()
  totalUsers++
  await page.clock.fastForward(4000)
  await expect(page.getByRole('img', { name: '1235' })).toBeVisible()

  await page.getByTestId('header-back').last().click()
  await expectScreen(page, 'DeveloperSettings')
  // A poll that went out just before leaving has arrived by the time another screen is open.
  await press(page, 'Components Library')
  await expectScreen(page, 'ComponentLibrary')
  const atLeaving = requests
  // A jump of 4000 was enough for a new poll above, so 9000 would bring one if polling went on.
  await page.clock.fastForward(9000)
  await press(page, 'Toast Sandbox')
  // Opening one more screen gives a stray request time to arrive and be counted before the
  // comparison.
  await expectScreen(page, 'ToastManager')
  expect(requests).toBe(atLeaving)
})
