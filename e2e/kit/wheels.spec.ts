/*
 * Checks wheels, the slider, the ruler and the keyboard-less inputs of the gallery by the values
 * they report. Each test loads the section it needs, moves a control by drag, tap or key, and
 * compares the list of reports, in which the values stand in the order they came. A value too many
 * therefore fails as well as a missing one.
 */
import type { Locator, Page } from '@playwright/test'
import { expect, test } from '../fixtures'
import { restingBox } from '../waiting'

const reportsOf = (page: Page, name: string) => page.getByTestId(name).getByTestId('reports')

/** Moves the mouse from the middle of something, by one way after the other. */
async function drag(target: Locator, ways: [x: number, y: number][]) {
  const { mouse } = target.page()
  await target.hover()
  const box = await restingBox(target)
  // The point is carried along, so each way starts where the one before ended, all in a single
  // press.
  let [x, y] = [box.x + box.width / 2, box.y + box.height / 2]
  await mouse.move(x, y)
  await mouse.down()
  for (const way of ways) {
    x += way[0]
    y += way[1]
    await mouse.move(x, y, { steps: 12 })
  }
  // Otherwise it would be a fling.
  await target.page().waitForTimeout(400)
  await mouse.up()
}

test('a live wheel reports every row of a drag, and of a tap only the last', async ({ page }) => {
  await page.goto('/gallery?section=Wheels')
  const wheel = page.getByRole('spinbutton', { name: 'Days' })
  await drag(wheel, [[0, -190]])
  await expect(reportsOf(page, 'live')).toHaveText('11 12 13')
  // A tap on the row already chosen reports nothing.
  await wheel.click()
  // Goes from 13 to 15 and reports only 15, not the 14 it passes. The mouse stays over the wheel,
  // which the turn by mouse wheel below needs.
  await wheel.click({ position: { x: 100, y: 270 } })
  await wheel.press('ArrowUp')
  await page.mouse.wheel(0, 100)
  await expect(reportsOf(page, 'live')).toHaveText('11 12 13 15 14 15')
})

test('the wheels of a body weight build on each other', async ({ page }) => {
  await page.goto('/gallery?section=Wheels')
  await page.getByRole('spinbutton', { name: 'Tenths' }).press('PageDown')
  // The tenths were changed just before, to 80.5. If this wheel still counted from the old weight,
  // the half would be missing from 81.5.
  await drag(page.getByRole('spinbutton', { name: 'Weight' }), [[0, -100]])
  await expect(reportsOf(page, 'body weight')).toHaveText('80.5 81.5')
})

test('a wheel on its first row hands a pull downwards to its sheet', async ({ page }) => {
  await page.goto('/gallery?section=Wheels')
  const open = page.getByRole('button', { name: 'Choose the rest' })
  const wheel = page.getByRole('spinbutton', { name: 'Rest time' })
  await open.click()
  // One press that goes up first and then down past the start. The wheel has already taken this
  // drag, so it returns to 0 and the sheet stays open.
  await drag(wheel, [
    [0, -90],
    [0, 200],
  ])
  await expect(reportsOf(page, 'rest')).toHaveText('0')
  // A new press that starts on the first row and goes down moves the sheet instead, and closes it.
  await drag(wheel, [[0, 200]])
  await expect(wheel).toBeHidden()

  await open.click()
  await drag(wheel, [[0, -165]])
  // Also a pull downwards, but away from the first row it only turns the wheel, from 60000 to
  // 30000.
  await drag(wheel, [[0, 85]])
  await expect(reportsOf(page, 'rest')).toHaveText('0 60000 30000')
  await page.keyboard.press('Escape')
  await expect(wheel).toBeHidden()
  await open.click()
  // Escape keeps the value: 30000 milliseconds are 0:30.
  await expect(wheel).toHaveAttribute('aria-valuetext', '0:30')
})

test('the slider reports each segment once, and a disabled one returns', async ({ page }) => {
  await page.goto('/gallery?section=Slider and ruler')
  await drag(page.getByTestId('disabled slider').getByRole('slider'), [[50, 0]])
  // Only the last report counts here: wherever the thumb went, it ends at 0.
  await expect(reportsOf(page, 'disabled slider')).toHaveText(/ 0$/)
  const thumb = page.getByTestId('slider').getByRole('slider')
  await drag(thumb, [[372, 0]])
  await thumb.press('ArrowLeft')
  await expect(reportsOf(page, 'slider')).toHaveText('1 2 3 4 5 6 7 8 9 8')
})

test('the ruler reads the millimetre under its pointer', async ({ page }) => {
  await page.goto('/gallery?section=Slider and ruler')
  await drag(page.getByTestId('ruler-scale'), [[-123, 0]])
  await expect(page.getByTestId('ruler').getByRole('status')).toHaveText('51.2 cm')
  // The drag may report values on its way, but the last one has to be what the status shows.
  await expect(reportsOf(page, 'ruler')).toHaveText(/51\.2$/)
})

test('one keyboard-less sheet is open at most, and none beside a text field', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 1400 })
  await page.goto('/gallery?section=Keyboard-less inputs')
  const field = page.getByPlaceholder('Input 1')
  await field.click()
  await page.getByRole('button', { name: 'Sheet 1' }).click()
  await expect(field).not.toBeFocused()
  await page.getByRole('button', { name: 'Sheet 2' }).click()
  // The second sheet takes the place of the first and does not lie on top of it.
  await expect(page.getByRole('dialog')).toHaveCount(1)
  await expect(page.getByRole('dialog')).toHaveAccessibleName('Sheet 2')
  await field.click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
})
