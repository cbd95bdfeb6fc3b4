import type { Page } from '@playwright/test'

export const coach = {
  email: 'coach@trenvo.example',
  name: 'Maja Lindqvist',
  // The backend of the browser tests is started with it.
  password: 'a password for tests',
}

/** Presses the button and answers the provider's page in the pop-up. */
export async function signIn(page: Page, { email, password }: { email: string; password: string }) {
  const opening = page.waitForEvent('popup')
  await page.getByTestId('google-auth-button').click()
  const popup = await opening
  await popup.getByLabel('E-mail address').fill(email)
  await popup.getByLabel('Password').fill(password)
  await popup.getByRole('button', { name: 'Sign in', exact: true }).click()
  return popup
}

export async function signInAsCoach(page: Page) {
  await page.goto('/')
  await signIn(page, coach)
  await page.getByTestId('tab-profile-button').click()
}
