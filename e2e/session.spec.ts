import { expect, test } from '@playwright/test'
import { readStorage, writeSnapshot } from './browserStorage'
import { coach, signIn, signInAsCoach } from './signIn'

test('a signed-in user stays in after a reload, with or without the backend', async ({ page }) => {
  await signInAsCoach(page)
  await expect(page.getByText(coach.name)).toBeVisible()
  await page.reload()
  await expect(page.getByText(coach.name)).toBeVisible()
  const { origin } = new URL(page.url())
  await page.route(
    (url) => url.origin !== origin,
    (route) => route.abort(),
  )
  await page.reload()
  await expect(page.getByText(coach.name)).toBeVisible()
})

test('signing in and out holds for every window', async ({ page, context }) => {
  const other = await context.newPage()
  await other.goto('/')
  await signInAsCoach(page)
  await other.getByTestId('tab-profile-button').click()
  await expect(other.getByText(coach.name)).toBeVisible()
  await page.getByText('Log Out').click()
  await expect(other.getByTestId('google-auth-button')).toBeVisible()
})

test('an expired access token is renewed unseen', async ({ page }) => {
  await signInAsCoach(page)
  await expect(page.getByText(coach.name)).toBeVisible()
  const stored = JSON.parse((await readStorage(page))['auth-storage'] ?? '')
  stored.state.token.token += 'x'
  await writeSnapshot(page, 'auth-storage', JSON.stringify(stored))
  await page.reload()

  const library = page.waitForResponse(
    (response) => response.url().includes('/Exercise') && response.status() === 200,
  )
  await page.getByText('Select language').click()
  await page.getByText('Deutsch').click()
  await library
  await expect(page.getByRole('heading', { name: 'Sprache wählen' })).toBeVisible()
})

test('a session that the backend has ended leads back to the sign-in screen', async ({ page }) => {
  await signInAsCoach(page)
  await expect(page.getByText(coach.name)).toBeVisible()
  const stored = JSON.parse((await readStorage(page))['auth-storage'] ?? '')
  stored.state.token.token += 'x'
  stored.state.token.refreshToken += 'x'
  await writeSnapshot(page, 'auth-storage', JSON.stringify(stored))
  await page.reload()

  await page.getByText('Select language').click()
  await page.getByText('Deutsch').click()
  await expect(page.getByTestId('google-auth-button')).toBeVisible()
})

test('a wrong password stays on the sign-in page', async ({ page }) => {
  await page.goto('/')
  const popup = await signIn(page, { ...coach, password: 'a wrong password' })
  await expect(popup.getByRole('alert')).toBeVisible()
  await popup.close()
  await expect(page.getByTestId('google-auth-button')).toBeVisible()
})

test('without a connection the user is told so', async ({ page }) => {
  await page.goto('/')
  await page.route('**/Account/auth/**', (route) => route.abort())
  await signIn(page, coach)
  await expect(page.getByText('Network Error')).toBeVisible()
  await page.getByRole('button', { name: 'Close' }).click()
  await expect(page.getByTestId('google-auth-button')).toBeVisible()
})

test('signing out leaves nothing of the user in the browser', async ({ page }) => {
  await signInAsCoach(page)
  const before = await readStorage(page)
  const { token } = JSON.parse(before['auth-storage'] ?? '').state
  const { user } = JSON.parse(before['user-storage'] ?? '').state

  await page.getByText('Log Out').click()
  await expect(page.getByTestId('google-auth-button')).toBeVisible()
  const after = Object.values(await readStorage(page)).join()
  for (const trace of [user.id, user.email, user.userName, token.token, token.refreshToken]) {
    expect(after).not.toContain(trace)
  }
})

test('the same in Arabic, from right to left', async ({ browser }) => {
  const context = await browser.newContext({ locale: 'ar-EG' })
  const page = await context.newPage()
  await signInAsCoach(page)
  await expect(page.getByText('الملف الشخصي').first()).toBeVisible()
  const icon = await page.getByTestId('tab-profile-button').boundingBox()
  expect(icon?.x).toBeGreaterThan(200)
  await page.getByText('تسجيل الخروج').click()
  await expect(page.getByTestId('google-auth-button')).toBeVisible()
})
