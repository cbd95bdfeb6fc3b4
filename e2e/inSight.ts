import { expect, type Locator, type Page } from '@playwright/test'

export const expectScreen = (page: Page, name: string | RegExp) =>
  expect(page.locator('html')).toHaveAttribute('data-screen', name)

/** The screens beneath stay in the page, with buttons of the same names. */
export const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true }).filter({ visible: true })
