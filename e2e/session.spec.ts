/*
 * Drives the app in a browser through signing in, staying signed in and signing out. A test makes
 * its account on the backend, then either answers the provider's pop-up by hand or starts from the
 * signIn fixture. What follows is checked on the screen and partly in the browser's storage. The
 * profile tab shows that somebody is signed in, the Google button that nobody is. Tests that
 * provoke refused requests first allow the console errors these cause.
 */
import type { Page } from '@playwright/test'
import { readStorage, writeSnapshot } from './browserStorage'
import { type Account, expect, signUp, test } from './fixtures'
import { signInByHand } from './signIn'
import { startUpEnded, watchPushes } from './waiting'
import { cutBackend } from './workoutSteps'

async function openSettings(page: Page) {
  await page.getByTestId('tab-profile-button').click()
  await page.getByTestId('settings-button').click()
}

/**
 * The tab alone would not tell whose session it is, so the stored user data must contain the
 * account's id too. It is polled because the write may come later than the screen.
 */
async function expectSignedIn(page: Page, { id }: Account) {
  await expect(page.getByTestId('tab-profile-button')).toBeVisible()
  await expect.poll(async () => (await readStorage(page))['user-storage']).toContain(id)
}

/**
 * Reads the storage as it is at the moment of the call. A test that needs the tokens after signing
 * out has to take them before.
 */
const storedSession = async (page: Page) =>
  JSON.parse((await readStorage(page))['auth-storage'] ?? '')

test('a signed-in user stays in after a reload, with or without the backend', async ({ page }) => {
  const me = await signUp()
  await page.goto('/')
  await signInByHand(page, me)
  await expectSignedIn(page, me)
  await page.reload()
  await expectSignedIn(page, me)
  await cutBackend(page)
  await page.reload()
  await expectSignedIn(page, me)
})

test('signing in and out holds for every window', async ({ page, context }) => {
  const me = await signUp()
  const other = await context.newPage()
  const pushes = watchPushes(other)
  await other.goto('/')
  await page.goto('/')
  await signInByHand(page, me)
  await openSettings(page)
  // Nobody has touched this window. It shares its storage with the other one and has to pick up
  // the sign-in by itself.
  await expectSignedIn(other, me)

  // Unsaved changes there must not keep the page, whose memory is full of the old user's data.
  await other.getByRole('button', { name: 'New Routine' }).click()
  await other.getByPlaceholder('Routine name').fill('Push')
  // A mark on the live document. Loading the page anew builds a body without it, so its absence
  // below proves a real reload and not just a change of screen.
  await other.evaluate(() => {
    document.body.dataset.user = 'old'
  })
  // Dismissing the question whether to leave keeps a page open, so a window that asked about the
  // unsaved routine would stay and fail the test.
  other.on('dialog', (question) => question.dismiss())
  // Asked for later, its channel would be refused, which is an error in the console.
  await pushes.subscribed()
  await page.getByText('Log Out').click()
  await expect(other.locator('[data-user=old]')).toHaveCount(0)
  await expect(other.getByTestId('google-auth-button')).toBeVisible()
})

test('an expired access token is renewed unseen', async ({ page, signIn, consoleErrors }) => {
  consoleErrors.allow(/status of 401/)
  await signIn()
  await page.goto('/health')
  const stored = await storedSession(page)
  // One more character spoils the access token, while the refresh token beside it stays good.
  stored.state.token.token += 'x'
  await writeSnapshot(page, 'auth-storage', JSON.stringify(stored))

  // Set up before the steps that cause it, because an answer that has already come is not waited
  // for. A 401 from the same address is passed over, so only a request with a renewed token ends
  // the wait.
  const library = page.waitForResponse(
    (response) => response.url().includes('/Exercise') && response.status() === 200,
  )
  await page.goto('/')
  await openSettings(page)
  await page.getByText('Select language').click()
  await page.getByText('Deutsch').click()
  await library
  await expect(page.getByRole('heading', { name: 'Einstellungen' })).toBeVisible()
})

test('a session that the backend has ended leads back to the sign-in screen, which says why', async ({
  page,
  signIn,
  consoleErrors,
}) => {
  consoleErrors.allow(/status of 401/)
  const me = await signIn()
  await page.goto('/')
  await openSettings(page)
  await page.getByText('Select language').click()
  // A request left over from the start-up could otherwise meet the refusal, and the change of
  // language would no longer be what brings it out.
  await startUpEnded(page)
  const { token } = (await storedSession(page)).state
  // This ends the session on the backend only. The browser keeps its copy of the tokens and does
  // not know yet.
  await me.api.account.accountTokenRevokePost(token.refreshToken)
  // An access token outlives the end of its login, until it expires.
  await page.route('**', (route) =>
    route.continue({ headers: { ...route.request().headers(), authorization: 'Bearer expired' } }),
  )
  await page.getByText('Deutsch').click()
  await expect(page.getByTestId('google-auth-button')).toBeVisible()
  await expect(page.getByText('Bitte melde dich wieder an.')).toBeVisible()
})

test('a wrong password leads back to its field', async ({ page, consoleErrors }) => {
  consoleErrors.allow(/status of 4\d\d .*\/identity\//)
  const { email } = await signUp()
  await page.goto('/')
  const popup = await signInByHand(page, { email, password: 'a wrong password' })
  await expect(popup.getByRole('alert')).toBeVisible()
  await expect(popup.getByLabel('Password')).toBeFocused()
  await expect(popup.getByText(/^Forgotten your password\?/)).toBeVisible()
  await popup.close()
  await expect(page.getByTestId('google-auth-button')).toBeVisible()
})

test('whoever presses the button of the other provider is told so', async ({
  page,
  consoleErrors,
}) => {
  consoleErrors.allow(/status of 404 .*\/identity\//)
  const me = await signUp()
  await page.goto('/')
  const popup = await signInByHand(page, me, 'apple')
  await expect(popup.getByRole('alert')).toHaveText('This account signs in with Google.')
  await popup.close()
  await expect(page.getByTestId('google-auth-button')).toBeVisible()
})

test('without a connection the user is told so', async ({ page }) => {
  await page.goto('/')
  // The route covers this page and not the pop-up, so the provider's form can still be answered
  // and the failure comes from the app's own call.
  await page.route('**/Account/auth/**', (route) => route.abort())
  await signInByHand(page, await signUp())
  await expect(page.getByText('Network Error')).toBeVisible()
  await page.getByRole('button', { name: 'Close' }).click()
  await expect(page.getByTestId('google-auth-button')).toBeVisible()
})

test('signing out leaves nothing of the user in the browser', async ({ page }) => {
  const me = await signUp({ history: true })
  await page.goto('/')
  await signInByHand(page, me)
  await startUpEnded(page)
  await openSettings(page)
  const { token } = (await storedSession(page)).state

  await page.getByText('Log Out').click()
  await expect(page.getByTestId('google-auth-button')).toBeVisible()
  // Joins the values of all keys, so a trace is found wherever it lies.
  const after = async () => Object.values(await readStorage(page)).join()
  for (const trace of [me.id, me.email, me.user.userName, token.token, token.refreshToken]) {
    await expect.poll(after).not.toContain(trace)
  }
})

test('the same in Arabic, from right to left', async ({ openBrowser }) => {
  const me = await signUp()
  const page = await openBrowser(me, { locale: 'ar-EG' })
  await page.goto('/')
  await openSettings(page)
  await expect(page.getByRole('heading', { name: 'الإعدادات' })).toBeVisible()
  const icon = await page.getByTestId('tab-profile-button').boundingBox()
  expect(icon?.x).toBeGreaterThan(200)
  await page.getByText('تسجيل الخروج').click()
  await expect(page.getByTestId('google-auth-button')).toBeVisible()
})
