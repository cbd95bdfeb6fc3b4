/*
 * Checks the gallery's tabs, expandable texts, bottom bar and photo field in the layout a browser
 * really gives them. Position, height and focus are therefore compared as well as text. The
 * locators are looked up afresh at each use, so `selected` means whichever tab is selected at that
 * moment.
 */
import { expect, test } from '../fixtures'

test('tabs open at the first selection, and follow adding and deleting', async ({ page }) => {
  await page.goto('/gallery?section=Tabs')
  const weeks = page.getByTestId('weeks')
  const selected = weeks.getByRole('tab', { selected: true })
  await expect(selected).toContainText('Week 4')
  // A ratio of 1 asks for the whole tab, not just an edge of it.
  await expect(selected).toBeInViewport({ ratio: 1 })

  await weeks.getByTestId('tabs-end').click()
  await expect(weeks.getByText('Add week')).toBeInViewport({ ratio: 1 })
  await weeks.getByText('Add week').click()
  await expect(weeks).toContainText('Training of week 9')
  // Week 9 was selected by being added. Deleting it leaves no tab after it, so the selection falls
  // to week 8.
  await selected.click({ button: 'right' })
  await page.getByRole('menuitem', { name: 'Delete' }).click()
  await expect(weeks).toContainText('Training of week 8')
})

test('Tab stops at the selected tab alone, and the arrow keys select', async ({ page }) => {
  await page.goto('/gallery?section=Tabs')
  const weeks = page.getByTestId('weeks')
  const selected = weeks.getByRole('tab', { selected: true })
  await selected.press('ArrowRight')
  await expect(weeks).toContainText('Training of week 5')
  await expect(selected).toBeFocused()
  // The unselected tabs that follow week 5 are passed over, and Shift+Tab comes back to the
  // selected one rather than to the last.
  await selected.press('Tab')
  await expect(weeks.getByRole('button', { name: 'Add week' })).toBeFocused()
  await page.keyboard.press('Shift+Tab')
  await expect(selected).toBeFocused()
})

test('only a text that is cut offers more', async ({ page }) => {
  await page.goto('/gallery?section=Cards')
  const text = page.getByTestId('long text')
  const more = text.getByRole('button', { name: 'show more' })
  await expect(more).toBeVisible()
  await expect(page.getByTestId('short text').getByRole('button')).toBeHidden()
  // The height while cut is the measure for the next check: opened, the text must be over 50
  // pixels taller.
  const cut = (await text.boundingBox())!.height
  await more.click()
  await expect.poll(async () => (await text.boundingBox())!.height).toBeGreaterThan(cut + 50)

  const { width, height } = page.viewportSize()!
  // The width changes while the text is open, when nothing is cut. Closing it must still bring the
  // offer back.
  await page.setViewportSize({ width: width + 100, height })
  await text.getByRole('button', { name: 'show less' }).click()
  await expect(more).toBeVisible()

  // With some fonts it takes more than 1,600 points.
  await page.setViewportSize({ width: 2400, height })
  await expect(more).toBeHidden()
  // Back at the first width the text is cut again, so the offer has to follow the width in both
  // directions.
  await page.setViewportSize({ width, height })
  await expect(more).toBeVisible()
})

test('the bottom bar steps aside for the workout keyboard', async ({ page }) => {
  await page.goto('/gallery?section=Cards')
  const keyboard = page.getByTestId('bottom bar').getByRole('button', { name: 'Workout keyboard' })
  await keyboard.click()
  // Also the copy that fades out.
  await expect(page.getByRole('toolbar', { includeHidden: true })).toHaveCount(0)
  // The same button brings the bar back, and its own buttons must work again.
  await keyboard.click()
  await page.getByRole('toolbar').getByRole('button', { name: 'Add' }).click()
  await expect(page.getByTestId('log')).toHaveText('add')
})

test('a photo field takes a picture and gives it up again', async ({ page }) => {
  await page.goto('/gallery?section=Media')
  // Listening starts before the click that opens the chooser, or the event could be missed.
  const chooser = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: 'Add photo' }).click()
  await (await chooser).setFiles('assets/images/favicon.png')
  await page.getByRole('button', { name: 'Change photo' }).click()
  await page.getByRole('button', { name: 'Remove photo' }).click()
  await expect(page.getByRole('button', { name: 'Add photo' })).toBeVisible()
})
