/*
 * Drives the body and calculator screens of the profile as a user would, then checks the page and,
 * for weights and measurements, what the backend has stored. Each test signs in to an account and
 * often prepares or reads data through its API client, past the app. Requests are cut off or held
 * back to see what a form does in the meantime. The small helpers at the top find controls by
 * their accessible names, so a changed label breaks the tests that use it.
 */
import type { Locator, Page } from '@playwright/test'
import { expect, signUp, test } from './fixtures'
import { pull } from './kit/pointer'
import { tapKeys } from './workoutSteps'

const PROFILE = '/classic/profile'

/**
 * Exact names matter, since "Weight" would otherwise also match "Enter Weight" and "Barbell
 * Weight".
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })
const record = (page: Page, hasText: string) => page.getByTestId('record-row').filter({ hasText })

/**
 * A right click opens the row's menu. The dialog is looked up on the whole page, because it need
 * not lie inside the row.
 */
async function choose(row: Locator, action: string) {
  await row.click({ button: 'right' })
  await row.page().getByRole('dialog').getByRole('button', { name: action }).click()
}

test('a weight is added, changed and deleted, and a failure loses nothing', async ({
  page,
  context,
  signIn,
}) => {
  test.slow()
  const me = await signIn()
  // A second in the past, so that the weight added through the form is the newer of the two.
  const createdAt = new Date(Date.now() - 1000)
  await me.api.weights.weightMeasurementPost({ weight: 80, goal: 75, createdAt })
  // Counts on the backend listing the newest weight first.
  const stored = async () => (await me.api.weights.weightMeasurementGet())[0]
  const added = record(page, '15% BF')
  const failure = page.getByText('Unexpected error')
  await page.goto(`${PROFILE}/weight`)
  await expect(record(page, '80 kg')).toBeVisible()

  await button(page, 'Add').click()
  // The goal is taken over from the last weight. The weight itself starts empty, which keeps Save
  // disabled.
  await expect(field(page, 'Goal')).toHaveValue('75')
  await expect(button(page, 'Save')).toBeDisabled()
  await field(page, 'Weight').pressSequentially('77,8')
  // This click marks the whole number, so the typing replaces 77,8 instead of adding to it.
  await field(page, 'Weight').click()
  await page.keyboard.type('78,5')
  // This one leaves the number unmarked: Backspace takes a single character and not the whole
  // entry.
  await field(page, 'Weight').click()
  await page.keyboard.press('Backspace')
  await expect(field(page, 'Weight')).toHaveValue('78,')
  await page.keyboard.type('5')
  await field(page, 'Goal').click()
  await page.keyboard.type('.5')
  await expect(field(page, 'Goal')).toHaveValue('75.5')
  // That each round replaces the number, and doesn't extend it, shows in the goal of 75 stored
  // below.
  for (const goal of ['74', '75']) {
    // The second press meets a number that is marked already.
    await field(page, 'Goal').click()
    await field(page, 'Goal').click()
    await page.keyboard.type(goal)
  }
  await field(page, 'Body fat level').fill('15')
  await context.route('**/WeightMeasurement*', (route) => route.abort())
  await button(page, 'Save').click()
  await expect(failure).toBeVisible()
  // After the failure the form is still open with its entry, so Enter can send the same values
  // again.
  await expect(field(page, 'Weight')).toHaveValue('78,5')
  await context.unrouteAll()
  await field(page, 'Weight').press('Enter')
  // 78.5 - 80 = -1.5 since the last weight, and 75 - 78.5 = -3.5 to the goal.
  await expect(added).toContainText(/-1.5 kg.*-3.5 kg.*to goal.*78.5 kg.*15% BF/)
  await expect(added).toBeInViewport()
  await expect.poll(stored).toMatchObject({ weight: 78.5, goal: 75, bodyfat: 15 })

  await choose(added, 'Edit')
  await field(page, 'Weight').fill('75')
  await button(page, 'Save').click()
  await expect(added).toContainText('GOAL ACHIEVED!')
  await expect.poll(stored).toMatchObject({ weight: 75 })

  // The first message has to be gone, or the check after the failed deletion would find the old
  // one.
  await expect(failure).toBeHidden({ timeout: 15_000 })
  await context.route('**/WeightMeasurement*', (route) => route.abort())
  await choose(added, 'Delete')
  await expect(failure).toBeVisible()
  await expect(added).toContainText('GOAL ACHIEVED!')
  await context.unrouteAll()
  await choose(added, 'Delete')
  // With the newer weight deleted, the first in the list is the 80 kg from the start.
  await expect.poll(stored).toMatchObject({ weight: 80 })

  await choose(record(page, '80 kg'), 'Edit')
  await page.getByRole('button', { name: /Date$/ }).click()
  // ArrowUp leads to the year before, as the check below expects.
  await page.getByRole('spinbutton', { name: 'Year' }).press('ArrowUp')
  await button(page, 'Done').click()
  await button(page, 'Save').click()
  await expect
    .poll(async () => new Date((await stored())!.createdAt).getFullYear())
    .toBe(createdAt.getFullYear() - 1)
})

test('a form that is saved while the user is in another tab is closed on return', async ({
  page,
  signIn,
}) => {
  await signIn()
  await page.goto(`${PROFILE}/weight`)
  await button(page, 'Add').click()
  await field(page, 'Weight').fill('80')
  const { promise: isElsewhere, resolve: answer } = Promise.withResolvers<void>()
  // The saving hangs on this promise until the user is in another tab. Once it is resolved, later
  // requests pass at once.
  await page.route('**/WeightMeasurement*', (route) => isElsewhere.then(() => route.continue()))
  await button(page, 'Save').click()
  await page.getByRole('tab', { name: 'Logs' }).click()
  // Listening starts before the answer is let go, as the response could otherwise slip by unseen.
  // The method tells the saving from the reading of the list.
  const saved = page.waitForResponse((response) => response.request().method() === 'POST')
  answer()
  await saved
  await page.getByRole('tab', { name: 'Profile' }).click()
  await expect(record(page, '80 kg')).toBeVisible()
  await expect(field(page, 'Weight')).toBeHidden()
})

test('a form that was left open in the evening dates the weight of the morning', async ({
  page,
  signIn,
}) => {
  await signIn()
  // The clock is set before the page loads, so the app starts on it. Month 11 is December; eight
  // hours after 23:00 it is 07:00 on 1 January.
  await page.clock.install({ time: new Date(2026, 11, 31, 23) })
  await page.goto(`${PROFILE}/weight`)
  await button(page, 'Add').click()
  const date = page.getByRole('button', { name: /Date$/ })
  await expect(date).toContainText('31 December')
  await page.clock.fastForward('08:00:00')
  await expect(date).toContainText('1 January')
})

test('what the coach has weighed shows without a restart', async ({ page, signIn }) => {
  const me = await signIn()
  // The app must have its empty list before the weight is posted. Otherwise its first request
  // could already bring the weight, and the test would prove nothing.
  await Promise.all([page.waitForResponse('**/WeightMeasurement'), page.goto(PROFILE)])
  await me.api.weights.weightMeasurementPost({ weight: 80, goal: 75 })
  await button(page, 'Weight').click()
  await expect(record(page, '80 kg')).toBeVisible()
})

test('in pounds the chart is in pounds, and so are the plates', async ({ page, signIn }) => {
  const me = await signUp()
  // The unit is changed before the sign-in, so the app meets an account that already uses pounds.
  await me.api.user.userPut({ weightUnit: 'LB' })
  await signIn(me)
  await me.api.weights.weightMeasurementPost({ weight: 80, goal: 75 })
  await page.goto(`${PROFILE}/weight`)
  await expect(page.getByRole('img', { name: /^Weight/ })).toContainText('170')
  await button(page, 'Add').click()
  await field(page, 'Weight').fill('180')
  await field(page, 'Goal').fill('')
  await button(page, 'Save').click()
  // The 80 kg are about 176.4 lb, and 180 - 176.4 = 3.6. With the goal emptied, the row has no
  // distance to show.
  await expect(record(page, '180 lb')).toContainText('3.6 lb')
  await expect(record(page, '180 lb')).not.toContainText('to goal')
  await page.goto(`${PROFILE}/load-bar-tab`)
  await field(page, 'Enter Weight').fill('134')
  await expect(page.getByTestId('bar-calculation')).toHaveText('44 (Barbell) + 90 = 134')
})

test('sites are measured, hidden and put in order', async ({ page, signIn }) => {
  const me = await signIn()
  await page.goto(`${PROFILE}/body-measure-menu`)
  // The dash stands for a site that has no measurement yet.
  await button(page, 'Left biceps: -').click()
  await page.getByPlaceholder('cm').fill('0')
  await expect(button(page, 'Save')).toBeDisabled()
  await page.getByPlaceholder('cm').fill('41,5')
  await button(page, 'Save').click()
  await expect(button(page, 'Left biceps: 41.5 cm')).toBeVisible()
  await expect
    .poll(() => me.api.measurements.bodyMeasurementGet())
    .toMatchObject([{ bodyPart: 'LEFT_BICEPS', circumference: 41.5 }])

  await button(page, 'Edit').click()
  await button(page, 'Right biceps').click()
  // Pulled upwards by 90 pixels, the wrist becomes the second of the pressed buttons, which are
  // the sites that stay visible.
  await pull(page.getByTestId('drag-handle-WRIST'), 'mouse', { y: -90 })
  await expect(page.getByRole('button', { pressed: true }).nth(1)).toContainText('Wrist')
  await button(page, 'OK').click()
  // Order and hidden sites must outlast a fresh start of the app.
  await page.reload()
  await expect(button(page, 'Wrist: -')).toBeVisible()
  await expect(button(page, 'Right biceps: -')).toBeHidden()

  await button(page, 'Left biceps: 41.5 cm').click()
  const size = page.viewportSize()!
  // A narrow window stands in for the zoom. The ratio of 1 asks for the whole button in view, not
  // just an edge of it.
  await page.setViewportSize({ width: 160, height: 422 })
  await expect(button(page, 'Add'), 'zoomed to twice its size').toBeInViewport({ ratio: 1 })
  // The steps that follow need the usual size again.
  await page.setViewportSize(size)
  await choose(record(page, '41.5 cm'), 'Delete')
  await expect.poll(() => me.api.measurements.bodyMeasurementGet()).toEqual([])
  // Next follows the order chosen above, so the wrist comes right after the left biceps.
  await button(page, 'Next').click()
  await expect(page.getByRole('heading', { name: 'Wrist' })).toBeVisible()
})

test('the bar is loaded from the plates that are owned', async ({ page, signIn }) => {
  await signIn()
  await page.goto(`${PROFILE}/load-bar-tab`)
  const calculation = page.getByTestId('bar-calculation')
  await field(page, 'Enter Weight').fill('200')
  await expect(page.getByText('Available weight is 129 kg')).toBeVisible()

  await page.getByTestId('load-the-bar-edit').click()
  // No 25 is owned at first, and a count can't go below zero.
  await expect(page.getByTestId('plate-25-decrement')).toBeDisabled()
  await page.getByTestId('plate-25-increment').click({ clickCount: 7 })
  await field(page, 'Barbell Weight').fill('15')
  await page.goBack()
  // 200 - 15 leaves 185, or 92.5 a side: 75 in plates of 25, then 15 and 2.5. The sums shown count
  // both sides.
  await expect(calculation).toHaveText('15 (Barbell) + 150 + 30 + 5 = 200')
  await field(page, 'Enter Weight').fill('400')
  await expect(page.getByText(/many plates/)).toBeVisible()
  // A weight that can't be loaded brings the message and leaves the last result standing.
  await expect(calculation).toHaveText('15 (Barbell) + 150 + 30 + 5 = 200')

  await page.getByTestId('calculate-manually-button').click()
  const total = page.getByTestId('bar-total')
  await page.getByTestId('plate-20').click({ clickCount: 3 })
  await page.getByTestId('plate-5').click()
  // Each press loads both sides: 20 for the bar + 2 × (3 × 20 + 5) = 150. The 15 entered above
  // doesn't count here.
  await expect(total).toHaveText('150 KG')
  await button(page, 'Delete 20 KG').first().click()
  await button(page, 'Undo').click()
  // Undo takes off the plate added last and doesn't bring back the deleted one: 150 - 40 = 110,
  // then without the pair of 5 it is 100.
  await expect(total).toHaveText('100 KG')
  await page.getByTestId('plate-25').click({ clickCount: 5 })
  // Two 20s and five 25s make seven a side. The eighth plate is refused, and the total stays at
  // 100 + 5 × 50 = 350.
  await page.getByTestId('plate-25').click()
  await expect(page.getByRole('alertdialog')).toContainText('many plates')
  await expect(total).toHaveText('350 KG')
})

test('the one-rep max follows the chosen formula, which is kept', async ({ page, signIn }) => {
  await signIn()
  await page.goto(`${PROFILE}/one-rep-max-calculator`)
  await field(page, 'Repetitions').fill('5')
  await field(page, 'Weight').fill('100')
  await expect(page.getByTestId('percent-95')).toContainText('110.2 kg')
  await page.getByRole('button', { name: 'Formula' }).click()
  await page.getByRole('checkbox', { name: 'Epley' }).click()
  // Epley gives 100 × (1 + 5 / 30) = 116.7. The 110.2 before it was 95 percent of about 116.0, so
  // another formula applied until now.
  await expect(page.getByTestId('percent-100')).toContainText('116.7 kg')
  await page.reload()
  await expect(page.getByRole('button', { name: 'Formula' })).toContainText('Epley')
})

test('the last set gives the weights for each effort', async ({ page, signIn }) => {
  await signIn()
  await page.goto(`${PROFILE}/rir-rpe-calculator`)
  await page.getByRole('button', { name: /^Weight:/ }).click()
  // The ⏎ leads on from the weight to the repetitions, where 13 is above the limit of 12. Two ⌫
  // then clear it for the 5.
  await tapKeys(page, '100⏎13')
  await expect(page.getByText('cannot exceed 12')).toBeVisible()
  await tapKeys(page, '⌫⌫5⏎')
  await page.getByTestId('rpe-keyboard-2').click()

  await page.getByRole('button', { name: 'Minimum weight increment' }).click()
  await page.getByRole('checkbox', { name: '2.5' }).click()
  await page.getByRole('radio', { name: '3', exact: true }).click()
  const hardest = page.getByRole('row').nth(1).getByRole('cell')
  // Row 0 is the heading. The last cell is a weight in whole steps of the chosen 2.5: 45 × 2.5 =
  // 112.5.
  await expect(hardest).toHaveText(['0', '92.2', '112.5'])

  await page.getByRole('button', { name: /^Intensity/ }).click()
  await page.getByRole('checkbox', { name: /^RPE/ }).click()
  await expect(button(page, 'RPE: 8')).toBeVisible()
  // Just the scale changes, to 10 minus the repetitions in reserve: 2 becomes RPE 8 and 0 becomes
  // 10. Percentage and weight stay the same.
  await expect(hardest).toHaveText(['10', '92.2', '112.5'])
})
