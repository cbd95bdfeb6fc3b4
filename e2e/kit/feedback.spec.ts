/*
 * Drives toasts by mouse and dialogs by mouse and keyboard, starting each test from a fresh load
 * of the gallery's Feedback section. What a dialog returned is read from the element "answers",
 * which tells a given answer from a dismissed one. The test of two prompts also takes over the
 * page's clock, so that two clicks can follow each other at a set pace.
 */
import { expect, type Locator, test } from '@playwright/test'
import { restingBox, stopClock } from '../waiting'

test.beforeEach(({ page }) => page.goto('/gallery?section=Feedback'))

/**
 * Pulls from the middle of the target straight down, or up if the distance is negative. The box is
 * measured anew on each call, so a second drag still starts on a target that has moved.
 */
async function drag(target: Locator, distance: number) {
  const { mouse } = target.page()
  const { x, y, width, height } = await restingBox(target)
  await mouse.move(x + width / 2, y + height / 2)
  await mouse.down()
  await mouse.move(x + width / 2, y + height / 2 + distance, { steps: 10 })
  await mouse.up()
}

test('toasts wait for each other and can be thrown out', async ({ page }) => {
  const toast = page.getByTestId('toastTouchableContainer')
  await page.getByRole('button', { name: 'Lasting' }).click()
  await page.getByRole('button', { name: 'Success' }).click()
  await expect(toast).toContainText('The workout could not be sent')

  // Neither drag presses the link on which it begins.
  const link = toast.getByRole('button', { name: 'Report' })
  await drag(link, 60)
  await expect(toast).toContainText('The workout could not be sent')
  // Down by 60 pixels left the toast in place, up by 60 throws it out. Only then may the second
  // one show, though it was asked for before either drag.
  await drag(link, -60)
  await expect(toast).toContainText('Workout saved')
  await expect(toast).toBeHidden()
})

test('a prompt is answered by the keyboard and gives the focus back', async ({ page }) => {
  const rename = page.getByRole('button', { name: 'Rename' })
  const answers = page.getByTestId('answers')
  await rename.focus()
  await page.keyboard.press('Enter')
  await expect(page.getByRole('alertdialog', { name: 'Enter Folder Name' })).toBeVisible()
  await expect(page.getByRole('alertdialog').getByRole('textbox')).toBeFocused()
  await page.keyboard.type('Legs')
  await page.keyboard.press('Enter')
  await expect(answers).toHaveText('named "Legs"')
  await expect(rename).toBeFocused()

  // This reopens the prompt without a click, which works only because the focus is back on the
  // button.
  await page.keyboard.press('Enter')
  await expect(page.getByRole('alertdialog').getByRole('textbox')).toBeFocused()
  await page.keyboard.type('Arms')
  await page.keyboard.press('Escape')
  await expect(page.getByRole('alertdialog')).toBeHidden()
  await expect(answers).toHaveText('named "Legs"')
})

test('the later of two prompts lies on top, and a double click answers only that one', async ({
  page,
}) => {
  // The hook has already loaded the page with real timers. The reload gives it a fresh start on
  // the installed clock.
  await page.clock.install()
  await page.reload()
  await page.getByRole('button', { name: 'Two at once' }).click()
  const second = page.getByRole('alertdialog', { name: 'Second' })
  await second.getByRole('textbox').fill('b')
  const first = page.getByRole('alertdialog', { name: 'First' })
  await second.getByRole('button', { name: 'OK' }).hover()
  await stopClock(page)
  await second.getByRole('button', { name: 'OK' }).click()
  // Only 200 ms pass on the page between the two clicks, as in a double click.
  await page.clock.runFor(200)
  await expect(second).toBeHidden()
  await first.getByRole('button', { name: 'OK' }).click()
  await page.clock.resume()

  // Filling the box needs the first prompt to be open still, so the click before must not have
  // answered it.
  await first.getByRole('textbox').fill('a')
  await first.getByRole('button', { name: 'OK' }).click({ delay: 250 })
  await expect(page.getByTestId('answers')).toHaveText('second "b", first "a"')
})

test('a key that is pressed in haste destroys nothing', async ({ page }) => {
  await page.getByRole('button', { name: 'Discard' }).click()
  const dialog = page.getByRole('alertdialog', { name: 'Discard workout?' })
  // The focus starts on the harmless answer, so an early Enter cancels.
  await expect(dialog.getByRole('button', { name: 'Cancel' })).toBeFocused()
  await page.keyboard.press('Tab')
  await expect(dialog.getByRole('button', { name: 'Discard' })).toBeFocused()
  await page.keyboard.press('Tab')
  await expect(dialog.getByRole('button', { name: 'Cancel' }), 'stays inside').toBeFocused()
  await page.keyboard.press('Enter')
  await expect(page.getByTestId('answers')).toHaveText('cancelled')
})
