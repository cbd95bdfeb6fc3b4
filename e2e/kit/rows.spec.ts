/*
 * Drives form rows, controls and date wheels in a browser and checks what they show after taps,
 * keys, wheel turns and typing. Every test starts on a fresh load of the Rows section of the
 * gallery, so the sample values there, such as 31/01/2024, are what the expected results are
 * counted from. The date tests open a row, turn the wheels in its dialog, and read the outcome
 * from the row again.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../fixtures'

test.beforeEach(({ page }) => page.goto('/gallery?section=Rows'))

/**
 * The name matches as a part, so a row is still found when its button also names the value it
 * holds.
 */
const formRow = (page: Page, name: string) => page.getByTestId('form').getByRole('button', { name })
const wheel = (page: Page, name: string) => page.getByRole('spinbutton', { name })

test('controls answer to taps and keys, and not in a disabled group', async ({ page }) => {
  const rows = page.getByTestId('controls')
  // The text is pressed and not the switch, so this also proves that the label belongs to it. One
  // press turns the switch off, so it starts on.
  await rows.getByText('Rest timer').click()
  await expect(rows.getByRole('switch')).not.toBeChecked()
  await expect(rows.getByRole('switch')).toHaveAccessibleName('Rest timer Starts after each set')
  await rows.getByRole('checkbox').press(' ')
  await expect(rows.getByRole('checkbox')).toBeChecked()
  await rows.getByRole('radio', { name: 'RIR' }).click()
  await expect(rows.getByRole('radio', { checked: true })).toHaveText('RIR')
  await rows.getByRole('radio', { name: 'RIR' }).press('ArrowDown')
  await expect(rows.getByRole('radio', { checked: true })).toHaveText('RPE')

  const disabled = page.getByTestId(/^disabled/)
  // Without force, Playwright would wait for a disabled control to become enabled. The press has
  // to arrive for the unchanged switch below to prove anything.
  await disabled.getByText('Rest timer').click({ force: true })
  await expect(disabled.getByRole('switch')).toBeChecked()
  await expect(disabled.getByRole('slider')).toBeDisabled()
})

test('a slider reports while it moves, and completes when it is let go', async ({ page }) => {
  const rows = page.getByTestId('controls')
  const slider = rows.getByRole('slider', { name: 'Increment' })
  await slider.hover()
  await page.mouse.down()
  // Pressing the middle already shows 5, while 2.5 stays saved until the mouse is let go.
  await expect(slider).toHaveAttribute('aria-valuetext', '5')
  await expect(rows).toContainText('Saved: 2.5')
  await page.mouse.up()
  await expect(rows).toContainText('Saved: 5')
  // A key needs no release of a thumb to be saved: one step takes 5 to 5.5.
  await slider.press('ArrowRight')
  await expect(rows).toContainText('Saved: 5.5')
})

test('a field of several lines grows and shrinks with its text', async ({ page }) => {
  const field = page.getByRole('textbox', { name: 'Description' })
  const height = async () => (await field.boundingBox())?.height
  await field.fill('one\ntwo\nthree')
  await expect.poll(height).toBeGreaterThan(80)
  await field.fill('one')
  // The exact height of one line, so that a field which only ever grows would fail.
  await expect.poll(height).toBe(50)
})

test('date wheels turn by scrolling, tapping and typing, within their bounds', async ({ page }) => {
  await formRow(page, 'Day').click()
  await wheel(page, 'Month').getByText('February').click()
  // The days follow the month: in 2024 February ends at 29.
  await expect(wheel(page, 'Day')).toHaveAttribute('aria-valuetext', '29')
  await wheel(page, 'Month').hover()
  // A row is 44 pixels high, so 88 pixels turn two rows, from February to April.
  await page.mouse.wheel(0, 2 * 44)
  await expect(wheel(page, 'Month')).toHaveAttribute('aria-valuetext', 'April')
  // The last year of this row is 2025, and its last day 10 March. April would lie beyond, so the
  // month falls back to March and the day to 10, and both stay when 1987 is typed.
  await wheel(page, 'Year').press('End')
  await expect(wheel(page, 'Month')).toHaveAttribute('aria-valuetext', 'March')
  await wheel(page, 'Year').pressSequentially('1987')
  await page.getByRole('button', { name: 'Done' }).click()
  await expect(formRow(page, 'Day')).toContainText('10/03/1987')

  // The wheels of "Day" end before that year.
  await formRow(page, 'Start').click()
  // Both rows edit one date. "Start" may go further than "Day", so opening "Day" and confirming
  // brings the date back to its own bound, 10/03/2025.
  await wheel(page, 'Year').press('End')
  await page.getByRole('button', { name: 'Done' }).click()
  await formRow(page, 'Day').click()
  await page.getByRole('button', { name: 'Done' }).click()
  await expect(formRow(page, 'Day')).toContainText('10/03/2025')
})

test('a date is typed as it is written: a day before the month that has it, a month as a number', async ({
  page,
}) => {
  // The cases build on each other, as the page is not loaded again. The second starts from
  // 30/11/1987, and 29 February exists only once 2024 is typed, so the 29 must outlast the month.
  // The third types no year and keeps 2024.
  for (const [keys, date] of [
    [['30', '11', '1987'], '30/11/1987'],
    [['29', 'feb', '2024'], '29/02/2024'],
    [['03', '1'], '03/01/2024'],
  ] as const) {
    await formRow(page, 'Day').click()
    await wheel(page, 'Day').focus()
    for (const part of keys) {
      await page.keyboard.type(part)
      await page.keyboard.press('Tab')
    }
    await page.getByRole('button', { name: 'Done' }).click()
    await expect(formRow(page, 'Day')).toContainText(date)
  }
})

test('a date in an input row does not open again when the focus comes back', async ({ page }) => {
  await formRow(page, 'Start').press('Enter')
  await wheel(page, 'Minute').press('ArrowDown')
  // Escape closes the wheels but keeps what they were turned to, here 18:31.
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(formRow(page, 'Start')).toBeFocused()
  await expect(formRow(page, 'Start')).toContainText('31/01/2024 18:31')
})

test('values are chosen from a menu and from sheets', async ({ page }) => {
  await formRow(page, 'Unit').click()
  await page.getByRole('menuitem', { name: 'lb' }).click()
  await expect(formRow(page, 'Unit')).toContainText('lb')

  await formRow(page, 'Main muscle').click()
  // A single choice closes its sheet by itself.
  await page.getByRole('checkbox', { name: 'Legs' }).click()
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(formRow(page, 'Main muscle')).toContainText('Legs')

  // This row starts without a value.
  await formRow(page, 'Other muscles').click()
  // The second press on "Chest" takes it back, which leaves Legs and Back.
  for (const name of ['Legs', 'Chest', 'Back', 'Chest']) {
    await page.getByRole('checkbox', { name }).click()
  }
  await page.keyboard.press('Escape')
  await expect(formRow(page, 'Other muscles')).toContainText('Legs, Back')
})
