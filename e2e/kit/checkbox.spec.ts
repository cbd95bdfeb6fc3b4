/*
 * Flips the box of one set in the gallery by click, space bar and Enter in turn, then measures
 * that box, which must be exactly 44 by 44 pixels.
 */
import { expect, test } from '@playwright/test'

test('a set is marked as done by a tap and by keys', async ({ page }) => {
  await page.goto('/gallery?section=Checkbox')
  const sets = page.getByTestId('sets')
  const warmUp = sets.getByRole('checkbox', { name: 'Done W' })
  await warmUp.click()
  await expect(warmUp).toBeChecked()
  await warmUp.press(' ')
  await expect(warmUp).not.toBeChecked()
  await warmUp.press('Enter')
  await expect(warmUp).toBeChecked()
  // Nothing here touches this box: it has to be checked whatever was done to its neighbour.
  await expect(sets.getByRole('checkbox', { name: 'Done 1' })).toBeChecked()
})

test('a thumb has 44 points to hit', async ({ page }) => {
  await page.goto('/gallery?section=Checkbox')
  const box = await page.getByRole('checkbox', { name: 'Done W' }).boundingBox()
  expect(box).toMatchObject({ width: 44, height: 44 })
})
