/*
 * Uses the settings screens as a person would and looks for the effect elsewhere: in a downloaded
 * file, in the browser's storage, in a new login to the backend or on another screen. openSetting
 * is the usual way in, and row, toggle and choice find the controls by their accessible names.
 * Several tests reload the page after a change, so that what they check comes from what was kept
 * and not from the memory of the page.
 */
import { readFile } from 'node:fs/promises'
import type { Page } from '@playwright/test'
import dayjs from 'dayjs'
import { workout } from '../server/testing/fixtures'
import { samplePerson } from './accounts'
import { readStorage, WHATS_NEW_SHOWN } from './browserStorage'
import { expect, signUp, test } from './fixtures'
import { expectScreen } from './inSight'
import { signInByHand } from './signIn'
import { startUpEnded } from './waiting'
import { loadLibrary } from './workoutSteps'

/**
 * A string matches any part of the accessible name, in any letter case. A pattern such as /^Start
 * Date/ suits a row whose name goes on with its value.
 */
const row = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const toggle = (page: Page, name: string) => page.getByRole('switch', { name })
/**
 * Wants the whole name, unlike the two above, so that a short one such as 'Old' cannot pick a
 * choice that merely contains it.
 */
const choice = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true })

async function openSetting(page: Page, name: string | RegExp) {
  await page.goto('/classic/profile/settings')
  await startUpEnded(page)
  await row(page, name).click()
}

/**
 * Listens for the download before pressing, since it may start at once.
 */
async function exportedLines(page: Page, button: string | RegExp) {
  const download = page.waitForEvent('download')
  await row(page, button).click()
  const file = await download
  expect(file.suggestedFilename()).toBe('Trenvo.csv')
  const text = await readFile(await file.path(), 'utf8')
  // A set's line begins with date and time, like "2020-03-15 12:00:00,". The match ends at that
  // comma, so the sets of one workout all give the same text. Without a match the result is null,
  // which becomes an empty list.
  return { header: text.split('\n')[0], sets: text.match(/^\d{4}-\d\d-\d\d [\d:]{8},/gm) ?? [] }
}

test('the export holds the whole history, or the days that were picked', async ({
  page,
  signIn,
}) => {
  const me = await signIn({ history: true })
  const bench = (await loadLibrary(me))('Barbell Bench Press')
  // The wheels open at the date of the oldest workout. Below its month there has to be another.
  const startedAt = dayjs('2020-03-15T12:00').valueOf()
  await me.api.workouts.v2WorkoutPost(workout({ [bench.id]: [[60, 5]] }, { startedAt }))
  const workouts = await me.api.workouts.workoutGet()
  const setsOf = (list: typeof workouts) =>
    list.flatMap(({ workoutExercises }) => workoutExercises.flatMap(({ sets }) => sets))
  await openSetting(page, 'Export workout data')

  // The number in the name is a check as well: with another count on the button, the row is not
  // found.
  const whole = await exportedLines(page, `Export ${workouts.length} workouts`)
  expect(whole.header).toMatch(/^\uFEFFDate,Workout Name,/)
  expect(whole.sets).toHaveLength(setsOf(workouts).length)
  // The set removes repeated beginnings, which leaves one for each workout.
  expect(new Set(whole.sets).size).toBe(workouts.length)

  // The strict comparison leaves out the workout added above, which started exactly at startedAt.
  const picked = workouts.filter((each) => each.startedAt > startedAt)
  await row(page, /^Start Date/).click()
  // One step down the wheel goes a month forward: 15.03.2020 becomes 15.04.2020, and the workout
  // of March falls out of the range.
  await page.getByRole('spinbutton', { name: /month/i }).press('ArrowDown')
  await expect(page.getByText('15.04.2020')).toBeVisible()
  await page.keyboard.press('Escape')
  const part = await exportedLines(page, `Export ${picked.length} workouts`)
  expect(part.sets).toHaveLength(setsOf(picked).length)
})

test('an empty account has nothing to export', async ({ page, signIn }) => {
  await signIn()
  await openSetting(page, 'Export workout data')
  await expect(page.getByText('No data to export')).toBeVisible()
  await expect(row(page, 'Export 0 workouts')).toBeDisabled()
})

test('reminders are scheduled, kept and told to the backend and to devices far away', async ({
  page,
  signIn,
  openBrowser,
}) => {
  // Noon and three minutes of the next day, in milliseconds and in the time zone of the test
  // process. It is a function so that it can be asked again at the end.
  const tomorrow = () => dayjs().add(1, 'day').startOf('day').hour(12).minute(3).valueOf()
  const atFirst = tomorrow()
  const me = await signIn()
  await openSetting(page, /Notifications/)
  await toggle(page, 'Progress notifications').click()
  await row(page, /^Reminder time/)
    .first()
    .click()
  // Three steps of one minute lead from 12:00 to the 12:03 that tomorrow() expects.
  for (let step = 0; step < 3; step++) {
    await page.getByRole('spinbutton', { name: /minute/i }).press('ArrowDown')
  }
  await page.keyboard.press('Escape')
  await row(page, /^Repeat/)
    .first()
    .click()
  await expect(page.getByRole('heading', { name: 'Weight' })).toBeVisible()
  await choice(page, 'Everyday').click()
  // A locator is looked up at each use, so this one still serves after the reload.
  const measurement = toggle(page, 'Notifications').last()
  await measurement.click()

  // The page may show a change before the backend has it, hence the polling. Each round logs in
  // again and reads the settings that come with the answer.
  await expect
    .poll(async () => (await me.logIn()).notificationSettings)
    .toMatchObject({ weight: { enabled: true, period: 'DAILY' }, measurement: { enabled: false } })
  await page.reload()
  await expect(toggle(page, 'Progress notifications')).not.toBeChecked()
  await expect(measurement).not.toBeChecked()
  await expect(page.getByText('12:03')).toBeVisible()
  const schedule = JSON.parse((await readStorage(page))['notifications\\schedule'] ?? '')
  // Matching an array also compares its length, so there is exactly one reminder: the measurement,
  // switched off, has left none.
  expect(schedule).toMatchObject([{ note: { id: '300' }, trigger: { repeat: 'daily' } }])
  // They differ if midnight has come meanwhile.
  expect([atFirst, tomorrow()]).toContain(schedule[0].trigger.at)

  // In another time zone the reminder keeps its time on the clock: it must still read 12:03 and
  // not the same instant converted to Los Angeles.
  const farAway = await openBrowser(undefined, { timezoneId: 'America/Los_Angeles' })
  await farAway.goto('/')
  await signInByHand(farAway, me)
  await startUpEnded(farAway)
  await openSetting(farAway, /Notifications/)
  await expect(farAway.getByText('12:03')).toBeVisible()
})

test('a theme belongs to the appearance in which it was chosen', async ({ page, signIn }) => {
  const tick = (name: string) => choice(page, name).screenshot()
  await signIn()
  await openSetting(page, 'Themes')
  await expect(choice(page, 'Black')).toBeDisabled()
  await expect(choice(page, 'Cyber')).toHaveCount(0)

  await page.emulateMedia({ colorScheme: 'dark' })
  await expect(choice(page, 'Light (default)')).toBeDisabled()
  // Whether by its tick or its colours, the picture of this choice has to change once another dark
  // theme is chosen.
  const before = await tick('Black')
  await choice(page, 'Mystic Neon').click()
  await expect.poll(() => tick('Black')).not.toEqual(before)
  const onCard = await choice(page, 'Old').boundingBox()
  await choice(page, 'Old').click()

  await page.reload()
  // Three choices are ticked together: the dark theme, the light one that was left alone, and
  // 'Old', which replaces neither.
  for (const name of ['Mystic Neon', 'Light (default)', 'Old']) {
    await expect(choice(page, name)).toBeChecked()
  }
  // 'Old' changes the layout too: the same row has to be wider than it was before the choice. It
  // may have no box for a moment after the reload, so the width is polled.
  await expect
    .poll(async () => (await choice(page, 'Old').boundingBox())?.width)
    .toBeGreaterThan(onCard!.width)
})

test('the log shows only what its switches allow', async ({ page, signIn }) => {
  await signIn(await samplePerson('lifter@trenvo.example'))
  const rows = page.getByTestId('workout-log-row')
  // The \b on both sides keeps 'vol' from being found inside a longer word.
  const details = [/Bench Press/i, /1rm/i, /\bvol\b/i]
  await page.goto('/classic/logs')
  for (const hasText of details) await expect(rows.filter({ hasText })).not.toHaveCount(0)

  await openSetting(page, 'Logs Settings')
  // all() does not wait for elements to appear, so the count comes first. It also makes the test
  // fail here when a switch is added or removed.
  await expect(page.getByRole('switch')).toHaveCount(6)
  for (const each of await page.getByRole('switch').all()) await each.click()
  await page.goto('/classic/logs')
  // Without a visible row, the counts of 0 below would be met by a list that has not loaded yet.
  await expect(rows.first()).toBeVisible()
  for (const hasText of details) await expect(rows.filter({ hasText })).toHaveCount(0)
})

test('another language can keep the names of exercises in English', async ({ page, signIn }) => {
  test.slow()
  await signIn(await samplePerson('lifter@trenvo.example'))
  const rows = page.getByTestId('workout-log-row')
  await openSetting(page, 'Select language')
  // While the app is in English there is nothing to keep in English, so the switch is offered only
  // after another language has been chosen.
  await expect(page.getByRole('switch')).toHaveCount(0)
  await choice(page, 'Deutsch').click()
  await expect(page.getByRole('heading', { name: 'Einstellungen' })).toBeVisible()
  await page.goto('/classic/logs')
  await expect(rows.filter({ hasText: /Bankdrücken/ })).not.toHaveCount(0)

  await page.goto('/classic/profile/language-list')
  await expectScreen(page, 'LanguageList')
  // The switch reloads the page. Waiting and clicking start together, so that a quick reload
  // cannot slip by.
  await Promise.all([page.waitForEvent('load'), page.getByRole('switch').click()])
  await page.getByTestId('tab-logs-button').click()
  await expect(rows.filter({ hasText: /Bench Press/i })).not.toHaveCount(0)
})

test('a privacy switch shows what the backend has', async ({ page, context, signIn }) => {
  const me = await signIn()
  // Read and not assumed, so the test holds whichever way a new profile starts.
  const wasPublic = me.user.isPublicProfile
  await openSetting(page, 'Privacy')
  const [isPublic, news] = [toggle(page, 'Public Profile'), toggle(page, 'Application news')]
  await isPublic.click()
  await news.click()
  await expect.poll(me.logIn).toMatchObject({
    user: { isPublicProfile: !wasPublic },
    userConsents: { applicationNews: true, monthlyReports: false },
  })
  await page.reload()
  await expect(isPublic).toBeChecked({ checked: !wasPublic })
  await expect(news).toBeChecked()

  // Going offline earlier could break requests of the start-up as well, and their message might be
  // taken for that of the switch.
  await startUpEnded(page)
  await context.setOffline(true)
  await news.click()
  await expect(page.getByTestId('toastText')).toBeVisible()
  // The press would have turned it off. As the backend never heard of it, the switch has to stand
  // at on again.
  await expect(news).toBeChecked()
})

test('a beta feature stays on until all are disabled', async ({ page, signIn }) => {
  await signIn()
  await page.goto('/betas')
  await expect(row(page, 'Disable All')).toBeDisabled()
  await toggle(page, 'Chat').click()
  await page.reload()
  await expect(toggle(page, 'Chat')).toBeChecked()
  await row(page, 'Disable All').click()
  await expect(toggle(page, 'Chat')).not.toBeChecked()
})

for (const role of ['lifter', 'coach'] as const) {
  test(`the release sheet comes once, when nothing covers a ${role}'s tabs`, async ({
    page,
    signIn,
  }) => {
    await signIn({ role })
    await page.goto('/health')
    // With the flag at 'false' the sheet is due. It is written before the app's next page is
    // opened, so that page starts with it.
    await page.evaluate((key) => localStorage.setItem(key, 'false'), WHATS_NEW_SHOWN)
    await page.goto('/betas')
    await expectScreen(page, 'Betas')
    // That something does not appear cannot be waited for. The sheet gets a second and a half in
    // which it could wrongly come up over this screen, which has no tabs.
    await page.waitForTimeout(1500)
    await expectScreen(page, 'Betas')

    await page.getByTestId('header-back').click()
    await expect(page.getByTestId('whats-new-title')).toHaveText("What's new in Trenvo")
    await expect(page.getByText('New Exercise Library')).toBeVisible()
    await expect(page.getByTestId('continue')).toBeInViewport()
    await page.getByTestId('continue').click()
    const first = role === 'coach' ? 'PupilList' : 'TrenvoScreen'
    await expectScreen(page, first)
    await page.reload()
    await expectScreen(page, first)
    // A count of 0 would be met at once by a page that is still about to show the sheet, hence the
    // pause.
    await page.waitForTimeout(1500)
    await expect(page.getByTestId('whats-new-title')).toHaveCount(0)
  })
}

test('the menu leads to the legal pages and the licences', async ({ page, signIn }) => {
  await signIn()
  await page.goto('/classic/profile/settings')
  await expect(page.getByText(/^Trenvo v4\.2\.0 \(/)).toBeVisible()
  await row(page, 'Information').click()
  // The two legal texts are shown inside an iframe, which locators of the page do not reach into.
  // The list of libraries belongs to the app's own page.
  const frame = page.frameLocator('iframe')
  for (const [name, text] of [
    ['Privacy Policy', frame.getByText('What this installation stores')],
    ['Terms of Service', frame.getByText('No terms have been supplied')],
    ['Open Source Libraries', page.getByText('babel/runtime', { exact: true })],
  ] as const) {
    await row(page, name).click()
    await expect(text).toBeVisible()
    await page.goBack()
  }
})

test("on a tablet a coach's settings take each other's place beside the menu", async ({
  openBrowser,
}) => {
  const viewport = { width: 1280, height: 800 }
  const page = await openBrowser(await signUp({ role: 'coach' }), { viewport, screen: viewport })
  await page.goto('/coach/settings')
  await expect(page.getByText('Track your progress!')).toBeVisible()
  await page.keyboard.press('Escape')
  await page.getByText('Help', { exact: true }).click()
  await expect(row(page, 'Recalculate Records')).toBeVisible()
  await row(page, 'Themes').click()
  await expect(choice(page, 'Old')).toBeVisible()
  // The menu is still there beside the themes. There is no way back to press, because the themes
  // took the place of the help instead of opening on top of it.
  await expect(row(page, 'Log Out')).toBeVisible()
  await expect(page.getByTestId('header-back')).toHaveCount(0)
})
