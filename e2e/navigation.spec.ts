import type { Page } from '@playwright/test'
import { expect, signUp, test } from './fixtures'
import { signInByHand } from './signIn'

const expectScreen = (page: Page, name: string) =>
  expect(page.locator('html')).toHaveAttribute('data-screen', name)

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

  await page.reload()
  await expectScreen(page, 'LanguageList')
  for (const screen of ['Settings', 'Profile', 'TrainingHistory', 'TrenvoScreen']) {
    await page.goBack()
    await expectScreen(page, screen)
  }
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
  await row.click()
  await page.getByRole('button', { name: /back/i }).click()
  await expect(row).toBeFocused()
  await expect(page).toHaveURL('/classic/profile')
  await page.goBack()
  await expectScreen(page, 'TrenvoScreen')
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

  const stranger = await openBrowser()
  await stranger.goto('/coach/plans')
  await signInByHand(stranger, coach)
  await expectScreen(stranger, 'CoachPlans')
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
  await expect(hint).toBeHidden()

  await page.goBack()
  await expectScreen(page, 'TrenvoScreen')
  await chats.click()
  await expect(hint).toBeVisible()
})
