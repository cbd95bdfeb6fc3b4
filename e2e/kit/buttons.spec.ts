/*
 * Works the buttons and spinners of the gallery by mouse, keyboard and script, and reads the
 * outcome mostly from counters that the gallery prints. Tests that look at a state which passes by
 * itself install a false clock before the page opens, stop it before the key press, and resume it
 * to let the work finish.
 */
import { expect, type Page, test } from '@playwright/test'
import { stopClock } from '../waiting'

const open = (page: Page, section: string) => page.goto(`/gallery?section=${section}`)
const card = (page: Page) => page.getByRole('button', { name: 'Push day' })

test('a touchable takes fingers, mouse, keyboard and screen readers', async ({ page }) => {
  await open(page, 'Buttons')

  await card(page).click()
  await expect(card(page)).toHaveCSS('outline-style', 'none')
  // As a screen reader does.
  await card(page).evaluate((button: HTMLElement) => button.click())

  // These go to the card because the mouse click left the focus on it. With that click and the
  // scripted one they make four presses.
  await page.keyboard.press('Enter')
  await page.keyboard.press('Space')
  await expect(card(page)).toHaveText(/4 presses, 0 long/)
  await expect(card(page)).toHaveCSS('outline-style', 'solid')

  // The context menu, by mouse or by keys, counts as a long press and must leave the four presses
  // as they were.
  await card(page).click({ button: 'right' })
  await page.keyboard.press('Shift+F10')
  await expect(card(page)).toHaveText(/4 presses, 2 long/)
})

test('a swipe does not press what it started on', async ({ page }) => {
  await open(page, 'Buttons')
  // Hovering scrolls the card into view, so the box measured next holds coordinates the mouse can
  // reach.
  await card(page).hover()
  const box = (await card(page).boundingBox())!

  await page.mouse.move(box.x + 200, box.y + 20)
  await page.mouse.down()
  await page.mouse.move(box.x + 100, box.y + 20, { steps: 5 })
  await page.mouse.up()

  // Had the swipe counted as well, this click would be the second press.
  await card(page).click()
  await expect(card(page)).toHaveText(/1 presses/)
})

test('a button takes no presses while it loads, and stays where the keyboard is', async ({
  page,
}) => {
  await page.clock.install()
  await open(page, 'Buttons')
  const button = page.getByRole('button', { name: 'Save workout' })
  await button.focus()
  await stopClock(page)
  await page.keyboard.press('Enter')
  // With the clock stopped the first save cannot end, so this press falls into the loading time.
  await page.keyboard.press('Enter')
  await expect(page.getByTestId('saving')).toContainText('1 saves')

  await page.clock.resume()
  await expect(button).toHaveAttribute('aria-busy', 'false')
  await page.keyboard.press('Enter')
  await expect(page.getByTestId('saving')).toContainText('2 saves')
})

test('a thumb beside a small button still hits it', async ({ page }) => {
  await open(page, 'Buttons')
  const button = page.getByTestId('small buttons').getByRole('button', { name: 'Save' }).first()
  // `elementFromPoint` finds nothing outside the viewport, so the button is scrolled into it
  // first. The point tested lies 7 pixels above its upper edge.
  await button.hover()
  const { x, y, width } = (await button.boundingBox())!
  const hit = await page.evaluate(
    ([left, top]) => document.elementFromPoint(left!, top!)?.closest('button')?.textContent,
    [x + width / 2, y - 7],
  )
  expect(hit).toBe('Save')
})

test('the global spinner keeps fingers and keys off the app, then gives the focus back', async ({
  page,
}) => {
  await page.clock.install()
  await open(page, 'Spinners')
  const button = page.getByRole('button', { name: 'Block the app' })
  await button.focus()
  await stopClock(page)
  await page.keyboard.press('Enter')
  await page.clock.runFor(500)

  await expect(page.getByTestId('modal-spinner')).toBeVisible()
  await page.keyboard.press('Tab')
  await expect(button).not.toBeFocused()

  await page.clock.resume()
  await expect(page.getByTestId('modal-spinner')).toBeHidden()
  await expect(button).toBeFocused()
})
