/*
 * Checks sheets: how they open, close by pull, button, backdrop or Escape, pass on the focus, and
 * grow. Each test opens a sheet from its button in the Sheets section of the gallery and compares
 * the whole text of the log, so an additional entry fails as much as a wrong one. Pulls go through
 * the shared pointer helpers, with the mouse or with touch events.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../fixtures'
import { centerOf, pull } from './pointer'

// The browser has to take part in touch for the pulls by finger.
test.use({ hasTouch: true })
test.beforeEach(({ page }) => page.goto('/gallery?section=Sheets'))

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

test('a question that follows from an answer is shown, and nothing is cancelled', async ({
  page,
}) => {
  await button(page, 'Question').click()
  await expect(page.getByRole('dialog').getByRole('button')).toHaveText(['', 'Archive', 'Delete'])
  // "Delete" opens a further question. Were its sheet counted as cancelled on the way, the log
  // would not read "deleted" alone.
  await button(page, 'Delete').click()
  await button(page, 'Yes').click()
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(page.getByTestId('log')).toHaveText('deleted')
  await expect(button(page, 'Question')).toBeFocused()
})

for (const by of ['mouse', 'finger'] as const) {
  test(`pulled down by ${by}, a question is cancelled; a short pull presses nothing`, async ({
    page,
  }) => {
    await button(page, 'Question').click()
    // The short pull begins on a button, where letting go could count as a press.
    await pull(button(page, 'Archive'), by, { y: 30 })
    // The check below passes at once on a sheet that is just about to leave, so it gets the time
    // to do so first.
    await page.waitForTimeout(400)
    await expect(page.getByRole('dialog')).toBeVisible()
    await pull(page.getByRole('heading', { name: 'Push day' }), by, { y: 170 })
    await expect(page.getByRole('dialog')).toBeHidden()
    await expect(page.getByTestId('log')).toHaveText('cancelled')
  })
}

for (const { opener, entry, log } of [
  { opener: 'Question', entry: 'Archive', log: 'archived' },
  { opener: 'Post', entry: 'Share', log: 'shared' },
  { opener: 'One metric', entry: 'Time', log: 'Time' },
]) {
  test(`a double tap on "${entry}" counts once`, async ({ page }) => {
    await button(page, opener).click()
    // Waits for the sheet to rest and then taps a fixed point, so the second tap lands there even
    // if the sheet is already leaving.
    const { x, y } = await centerOf(page.getByRole('dialog').getByText(entry))
    await page.mouse.dblclick(x, y)
    await expect(page.getByRole('dialog')).toBeHidden()
    await expect(page.getByTestId('log')).toHaveText(log)
  })
}

test('a choice of several stays open and follows its owner', async ({ page }) => {
  await button(page, 'Several metrics').click()
  await page.getByRole('checkbox', { name: 'Time' }).click()
  // "Weight" is ticked from the start, so this press unticks it. Only "Time" remains, and two rows
  // would fail the check, as it expects a single one.
  await page.getByRole('checkbox', { name: 'Weight' }).click()
  await expect(page.getByRole('checkbox', { checked: true })).toHaveText(/Time/)
  // Near the corner, because the sheet may cover the middle of its backdrop.
  await page.getByTestId('sheet-backdrop').click({ position: { x: 5, y: 5 } })
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('a sheet closes without a pull', async ({ page }) => {
  await button(page, 'Question').click()
  await button(page, 'Close').click()
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(page.getByTestId('log')).toHaveText('cancelled')
})

test('stacked sheets keep the focus and close one by one with Escape', async ({ page }) => {
  await button(page, 'Notes').press('Enter')
  await expect(page.getByRole('dialog')).toBeFocused()
  // The focus goes round within the sheet: backwards from the sheet itself to its last button, and
  // forwards from there to the first.
  await page.keyboard.press('Shift+Tab')
  await expect(button(page, 'More')).toBeFocused()
  await page.keyboard.press('Tab')
  await expect(button(page, 'Done')).toBeFocused()

  await button(page, 'More').press('Enter')
  // Asked for by name, as two sheets are open now. Escape closes the upper one alone and gives the
  // focus back to the button that opened it.
  await expect(page.getByRole('dialog', { name: 'Push day' })).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(button(page, 'More')).toBeFocused()

  const note = page.getByRole('textbox')
  await note.fill('ad')
  // Puts the caret between "a" and "d". If it jumped to the end after a letter, "bc" would make
  // "abdc".
  await note.press('ArrowLeft')
  await page.keyboard.type('bc')
  await expect(note).toHaveValue('abcd')
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(button(page, 'Notes')).toBeFocused()
})

test('a sheet grows with its content, up to the window, and keeps a readable width', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1280, height: 450 })
  await button(page, 'Notes').click()
  const box = async () => (await page.getByRole('dialog').boundingBox())!
  const before = await box()
  // The sheet is centred: (1280 - 560) / 2 = 360.
  expect(before).toMatchObject({ x: 360, width: 560 })
  // Seven more sets are too much for a window 450 high, so the content has to scroll while "Done"
  // stays in sight.
  for (let set = 2; set <= 8; set++) await button(page, 'Add set').click()
  await expect.poll(async () => (await box()).height).toBeGreaterThan(before.height)
  await page.getByText('Set 8').scrollIntoViewIfNeeded()
  await expect(page.getByText('Set 8')).toBeInViewport({ ratio: 1 })
  await expect(button(page, 'Done')).toBeInViewport({ ratio: 1 })
})

test('a finger scrolls a long list in a sheet, and its grabber closes it', async ({ page }) => {
  await button(page, 'Contacts').click()
  // Exact, or "Contact 7" would also match a longer number that begins with 7. The pull upwards
  // must move the list and leave the sheet open.
  await pull(page.getByText('Contact 7', { exact: true }), 'finger', { y: -250 })
  await expect(page.getByText('Contact 1', { exact: true })).not.toBeInViewport()
  await pull(page.getByTestId('sheet-handle'), 'finger', { y: 200 })
  await expect(page.getByRole('dialog')).toBeHidden()
})
