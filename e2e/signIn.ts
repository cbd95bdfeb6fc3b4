import type { Page } from '@playwright/test'

/** As a person does it: presses the button and answers the provider's page in the pop-up. */
export async function signInByHand(
  page: Page,
  { email, password }: { email: string; password: string },
  provider: 'apple' | 'google' = 'google',
) {
  const opening = page.waitForEvent('popup')
  await page.getByTestId(`${provider}-auth-button`).click()
  const popup = await opening
  await popup.getByLabel('E-mail address').fill(email)
  await popup.getByLabel('Password').fill(password)
  await popup.getByRole('button', { name: 'Sign in', exact: true }).click()
  return popup
}
