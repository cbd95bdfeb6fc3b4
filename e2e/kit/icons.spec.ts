/*
 * Checks which icon fonts the page requests and which icons are flipped in a right-to-left
 * language.
 */
import { expect, type Locator, test } from '@playwright/test'

/**
 * A horizontal flip makes the first number of the computed matrix -1.
 */
const isMirrored = (icon: Locator) =>
  icon.evaluate((element) => new DOMMatrix(getComputedStyle(element).transform).a === -1)

test('only the icon fonts in use are loaded', async ({ page }) => {
  const fonts = new Set<string>()
  // Listens before the page opens, so that no early request is missed.
  page.on('request', (request) => {
    const font = /(\w+)\.\w+\.ttf$/.exec(request.url())?.[1]
    if (font) fonts.add(font)
  })
  await page.goto('/gallery?section=Buttons')
  await expect(page.getByTestId('leftIcon').first()).not.toBeEmpty()
  await expect.poll(() => [...fonts]).toEqual(['MaterialCommunityIcons'])
})

test('icons are mirrored for languages written from the right, check marks are not', async ({
  page,
}) => {
  await page.addInitScript(() => localStorage.setItem('settings\\language', 'ar'))
  await page.goto('/gallery?section=Icons')
  // The flip is read once without retrying, so the icon must be drawn first.
  await expect(page.getByTestId('check mark')).not.toBeEmpty()
  expect(await isMirrored(page.getByTestId('icon arrowRight'))).toBe(true)
  expect(await isMirrored(page.getByTestId('check mark'))).toBe(false)
})
