/*
 * Walks new users through the first questions in both designs, classic and short, and checks the
 * record that is sent to the backend at the end. Accounts are made in the sign-in popup. In the
 * classic flow the sign-up comes before the questions; in the short flow it comes after them, or
 * not at all for a user who is signed in already. The rest covers lost answers, ways back, the
 * popup's language and a backend that is down.
 */
import type { Page } from '@playwright/test'
import { randomId } from '#/utils/ids'
import { samplePerson } from './accounts'
import { readStorage } from './browserStorage'
import { PASSWORD } from './environment'
import { pickExercises } from './exerciseSteps'
import { expect, test } from './fixtures'
import { expectScreen } from './inSight'
import { cell, finishWorkout, setsOf, startWorkout, storedWorkout, tapKeys } from './workoutSteps'

// The time zone is pinned because the birth date is sent as an instant: midnight of 1 January 1999
// in Warsaw is 23:00 UTC on the day before.
test.use({ viewport: { width: 360, height: 740 }, timezoneId: 'Europe/Warsaw' })

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
/**
 * Matches only the start of the name, as a picked goal carries its rank behind it, such as
 * "Building strength, 2".
 */
const card = (page: Page, name: string) =>
  page.getByRole('checkbox', { name: new RegExp(`^${name}`) })
const nameField = (page: Page) => page.getByRole('textbox')

const expectStep = (page: Page, place: string) =>
  expect(page.getByText(`STEP ${place}`).filter({ visible: true })).toHaveCount(1)

const newName = () => `nora.${randomId().slice(0, 8)}`

/**
 * To be called before the page is opened, since a route catches only requests made after it is
 * set.
 */
const chooseShortDesign = (page: Page) =>
  page.route('**/remote-config.json', (to) => to.fulfill({ json: { onboarding_design: 'v3' } }))

/**
 * Each screen is awaited before the next step back, so the names must be in the order in which
 * they reappear.
 */
async function goBackTo(page: Page, ...screens: string[]) {
  for (const screen of screens) {
    await page.goBack()
    await expectScreen(page, screen)
  }
}

async function openSignInPage(page: Page) {
  // The wait begins before the press, or a popup that opens quickly would be missed.
  const opening = page.waitForEvent('popup')
  // Pressed twice, as on a slow phone: the second press must not leave a page of its own behind.
  await page.getByTestId('google-auth-button').dblclick()
  return opening
}

/**
 * Ends with the press and does not wait for the popup to close, so callers wait for what the app
 * shows or sends next.
 */
async function register(page: Page, email: string) {
  const popup = await openSignInPage(page)
  await button(popup, 'New here? Create an account').click()
  await popup.getByLabel('E-mail address').fill(email)
  await popup.getByLabel('Password').fill(PASSWORD)
  await button(popup, 'Create account').click()
}

/** Gives the record that the press sends. */
async function sentBy(page: Page, press: () => Promise<unknown>) {
  // The wait is set up before the press runs and ends when the request is sent, so it says nothing
  // of the answer.
  const [request] = await Promise.all([page.waitForRequest('**/Account/onboarding'), press()])
  return request.postDataJSON()
}

/** Presses "Next" before the wheel has come to rest. */
async function turnYearAndHurryOn(page: Page) {
  const next = await button(page, 'Next').elementHandle()
  // Scroll and press run inside the page, a few frames apart, because a round trip from the test
  // between them would give the wheel time to settle.
  await page.getByRole('spinbutton', { name: 'Year' }).evaluate(async (wheel, next) => {
    const nextFrame = () => new Promise(requestAnimationFrame)
    wheel.scrollTop -= 44
    await nextFrame()
    await nextFrame()
    next?.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }))
    await nextFrame()
    next?.dispatchEvent(new MouseEvent('click', { bubbles: true }))
  }, next)
}

async function logFirstSet(page: Page, email: string) {
  await startWorkout(page)
  await page.getByTestId('add-exercise-button').click()
  await pickExercises(page, ['Barbell Bench Press'])
  await cell(page, 'weight', 0, 0).click()
  await tapKeys(page, '45⏎8⏎')
  await finishWorkout(page)
  expect(setsOf(await storedWorkout(await samplePerson(email)))).toEqual(['45x8'])
}

test('a new lifter answers the classic questions and logs a first set', async ({
  page,
  context,
}) => {
  const name = newName()
  await page.goto('/')
  await register(page, `${name}@example.com`)
  await button(page, 'Press to start').click()
  // The popup has closed by now, and the double press has left no second one.
  expect(context.pages()).toEqual([page])
  await expectStep(page, '1 OF 9')
  await card(page, 'Trainer').click()
  // A trainer has 6 steps and a lifter 9, so the total follows the first answer, and Back must
  // allow another one.
  await expectStep(page, '2 OF 6')
  await button(page, 'Back').click()
  await card(page, 'User').click()
  await button(page, 'gender female').click()
  await card(page, 'Powerlifting').click()
  await card(page, 'Beginner').click()

  await expect(button(page, 'Next')).toBeDisabled()
  // The second press on "Gain muscle" takes it away again. Picked in the order 1, 2, 3, the goals
  // then close up: "Building strength" moves from 3 to 2, and only two goals are sent.
  for (const goal of ['Improving health', 'Gain muscle', 'Building strength', 'Gain muscle']) {
    await card(page, goal).click()
  }
  await expect(card(page, 'Building strength, 2')).toBeChecked()
  // Goals are step 5, so the second press of the double click must not carry on past step 6.
  await button(page, 'Next').dblclick({ delay: 50 })
  await expectStep(page, '6 OF 9')
  await turnYearAndHurryOn(page)

  const weight = page.getByRole('textbox', { name: 'Weight' })
  await expect(weight).toBeFocused()
  await weight.fill('')
  await page.getByRole('radio', { name: 'LB' }).click()
  await expect(weight).toHaveAttribute('placeholder', 'lb')
  await expect(weight).toHaveValue('')
  await expect(button(page, 'Next')).toBeDisabled()
  // A decimal comma is accepted. 181.9 lb × 0.45359237 is 82.508 kg, which step 8 proposes as the
  // goal and shows rounded as 82.51.
  await weight.fill('181,9')
  await button(page, 'Next').click()
  await expectStep(page, '8 OF 9')
  await page.getByRole('radio', { name: 'KG' }).click()
  await expect(weight).toHaveValue('82.51')
  // From an Arabic keyboard.
  await weight.fill('٧٨')
  // Leaving the field rewrites the digits as 78, and Enter then goes on to the next step.
  await weight.blur()
  await expect(weight).toHaveValue('78')
  await weight.press('Enter')

  await expectStep(page, '9 OF 9')
  await expect(nameField(page)).toBeFocused()
  await nameField(page).fill('jonas.berg')
  await expect(page.getByRole('alert')).toBeVisible()
  await expect(button(page, 'Finish')).toBeDisabled()
  // Offline, the name cannot be checked. Once the network is back, the click on "Finish" waits
  // until the button is enabled.
  await page.context().setOffline(true)
  await nameField(page).fill(name)
  await expect(page.getByText('No Internet connection')).toBeVisible()
  await page.context().setOffline(false)
  expect(await sentBy(page, () => button(page, 'Finish').click())).toEqual({
    accountType: 'USER',
    gender: 'Female',
    preferedWorkout: 'POWERLIFTING',
    workoutLevel: 'BEGINNER',
    motivations: ['IMPROVE_HEALTH', 'BUILDING_STRENGTH'],
    dateBirth: '1998-12-31T23:00:00.000Z',
    weight: expect.closeTo(82.508, 2),
    goalWeight: 78,
    fullName: name,
  })
  await logFirstSet(page, `${name}@example.com`)
})

test('"Try for free" leads through the questions and the sign-up to a first set', async ({
  page,
}) => {
  const name = newName()
  await chooseShortDesign(page)
  await page.goto('/')
  await button(page, 'Try for free').click()
  await expectScreen(page, 'Ov3AccountType')
  await goBackTo(page, 'Auth')
  // At once: the button does not come in a second time.
  await expect(button(page, 'Try for free')).toBeInViewport({ timeout: 2000 })
  await button(page, 'Try for free').click()
  await card(page, 'Trainer').click()
  await button(page, 'gender female').click()
  await card(page, 'Online').click()
  await expectScreen(page, 'Ov3Services')
  await goBackTo(page, 'Ov3OperatingMode', 'Ov3Gender', 'Ov3AccountType')
  await expect(card(page, 'Trainer')).toBeChecked()

  // Changing to "User" must leave the trainer's answers behind: the record below has no operating
  // mode or services.
  await card(page, 'User').click()
  await button(page, 'gender male').click()
  await expect(nameField(page)).toBeFocused()
  await expect(button(page, 'Next')).toHaveCount(0)
  await nameField(page).fill(name)
  await button(page, 'Next').click()
  await expect(page.getByText(`Hello, ${name}!`)).toBeVisible()
  await page.getByRole('link', { name: 'Privacy Policy' }).click()
  await expectScreen(page, 'PrivacyPolicy')
  await goBackTo(page, 'Ov3SignUp')

  // Here the sign-up itself makes the app send the answers, so the whole of register is the press.
  const sent = await sentBy(page, () => register(page, `${name}@example.com`))
  expect(sent).toEqual({ accountType: 'USER', gender: 'Male', fullName: name })
  await logFirstSet(page, `${name}@example.com`)
})

test('Back leads from the ways to sign in to the first buttons', async ({ page }) => {
  await chooseShortDesign(page)
  await page.goto('/')
  // The second round shows that going back left nothing that would hinder the same way again.
  for (const _ of ['once', 'again']) {
    await button(page, 'Already have an account? Log in').click()
    await expect(page.getByTestId('google-auth-button')).toBeVisible()
    await page.goBack()
    await expect(button(page, 'Try for free')).toBeInViewport()
    await expect(page.getByTestId('google-auth-button')).toHaveCount(0)
  }
})

test('answers that do not arrive after the sign-up are kept for another try', async ({ page }) => {
  const name = newName()
  await chooseShortDesign(page)
  await page.goto('/')
  await button(page, 'Try for free').click()
  await card(page, 'User').click()
  await button(page, 'gender female').click()
  await nameField(page).fill(name)
  await button(page, 'Next').click()
  // Only the first request is lost; the one after the retry passes. It is set before the sign-up,
  // which sends the answers by itself.
  await page.route('**/Account/onboarding', (route) => route.abort(), { times: 1 })
  await register(page, `${name}@example.com`)
  await button(page, 'Close').click()

  // The name is entered again, while the account type and gender come from the kept answers.
  await nameField(page).fill(name)
  const sent = await sentBy(page, () => button(page, 'Next').click())
  expect(sent).toEqual({ accountType: 'USER', gender: 'Female', fullName: name })
  await expect(page.getByTestId('start-workout-button')).toBeVisible()
})

test('who has signed in already ends the short questions without a sign-up', async ({
  page,
  signIn,
}) => {
  await signIn({ onboarded: false })
  await chooseShortDesign(page)
  await page.goto('/')
  await card(page, 'Trainer').click()
  await button(page, 'gender female').click()
  await card(page, 'Online').click()
  await card(page, 'Diet plan').click()
  await button(page, 'Next').click()
  await nameField(page).fill(newName())
  await button(page, 'Next').click()
  await expect(page.getByTestId('tab-pupils-button')).toBeVisible()
})

for (const design of ['classic', 'short']) {
  test(`who has begun a second account by mistake gets out of the ${design} questions`, async ({
    page,
    signIn,
  }) => {
    await signIn({ onboarded: false })
    // The classic design is what the app shows when its remote config is not replaced.
    if (design === 'short') await chooseShortDesign(page)
    await page.goto('/')
    await button(page, 'Log Out').click()
    await expectScreen(page, 'Auth')
  })
}

test('a new trainer becomes a coach only when the backend has agreed', async ({ page, signIn }) => {
  const me = await signIn({ onboarded: false })
  await page.goto('/')
  await button(page, 'Press to start').click()
  await card(page, 'Trainer').click()
  await expectStep(page, '2 OF 6')
  await card(page, 'Hybrid').click()
  await expect(button(page, 'Next')).toBeDisabled()
  await card(page, 'Training plan').click()
  await card(page, 'Consultation').click()
  await button(page, 'Next').click()
  await button(page, 'gender male').click()
  await button(page, 'Next').click()
  await expectStep(page, '6 OF 6')
  await nameField(page).fill(newName())

  await page.route('**/Account/onboarding', (route) => route.abort(), { times: 1 })
  // Before the name is known to be free.
  await nameField(page).press('Enter')
  await expect(page.getByText('Unexpected error')).toBeVisible()
  // Read only after the error is shown, when the attempt is over. Neither mark of a coach may be
  // in storage then.
  expect(Object.values(await readStorage(page)).join()).not.toMatch(/coach_free|"isCoachView":true/)

  await button(page, 'Finish').click()
  await expect(page.getByTestId('tab-pupils-button')).toBeVisible()
  expect(await me.api.user.userGet()).toMatchObject({
    operatingMode: 'HYBRID',
    services: ['TRAINING_PLAN', 'CONSULTATION'],
  })
})

test('the sign-in page speaks the language of the app', async ({ openBrowser, consoleErrors }) => {
  // The wrong password below is answered with status 400, which the browser puts on its console.
  consoleErrors.allow(/status of 400/)
  const page = await openBrowser(undefined, { locale: 'ar-EG' })
  await page.goto('/')
  const popup = await openSignInPage(page)
  await expect(popup.getByLabel('البريد الإلكتروني')).toBeFocused()
  await expect(popup.locator('html')).toHaveAttribute('dir', 'rtl')
  await popup.keyboard.type(`${newName()}@example.com`)
  await popup.getByLabel('كلمة المرور').fill('a wrong password')
  await popup.keyboard.press('Enter')
  await expect(popup.getByRole('alert')).toContainText('غير صحيحة')
})

test('with the backend down the app says so, and leaves no page open', async ({
  page,
  context,
}) => {
  await page.goto('/')
  await page.getByTestId('google-auth-button').waitFor()
  // Set on the context so that it holds for the popup too, and only after the button is there, so
  // that the start of the app is not disturbed.
  await context.route('**/identity/**', (route) => route.abort())
  await page.getByTestId('google-auth-button').click()
  await expect(page.getByText('Network Error')).toBeVisible()
  await expect.poll(() => context.pages().length).toBe(1)
})
