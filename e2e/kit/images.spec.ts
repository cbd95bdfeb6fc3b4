/*
 * Serves the same picture first as a failed request and then as a valid SVG, and expects the
 * inline preview only in the first case.
 */
import { expect, test } from '@playwright/test'

test('the small version of a picture stands in unless the full one has loaded', async ({
  page,
}) => {
  const preview = page.getByTestId('full picture missing').locator('img[src^=data]')

  await page.route('**/missing.png', (route) => route.abort())
  await page.goto('/gallery?section=Images')
  await expect(preview).toBeVisible()

  const body = '<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>'
  // Of two routes that match, Playwright asks the one added last, so this overrides the abort.
  await page.route('**/missing.png', (route) => {
    return route.fulfill({ contentType: 'image/svg+xml', body })
  })
  await page.reload()
  await expect(page.getByTestId('full picture missing')).toBeVisible()
  await expect(preview).toHaveCount(0)
})
