/*
 * Checks the full screens that are opened for a choice, an order, names or a note. Each test opens
 * one from the Screens section of the gallery, works in it, and reads what it handed back from the
 * "Answer:" text of the screen beneath. A choice starts with "Pull" ticked whenever it is opened,
 * which several expectations rely on.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../fixtures'

test.beforeEach(({ page }) => page.goto('/gallery?section=Screens'))

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const option = (page: Page, name: string) => page.getByRole('checkbox', { name })
const answer = (page: Page) => page.getByText(/^Answer:/)

test('a single choice goes back, and pressing the ticked row clears it', async ({ page }) => {
  // "Pull" is ticked on the second visit too, although the first one answered "Legs". Pressing it
  // therefore clears the choice and answers undefined.
  for (const [name, expected] of [
    ['Legs', 'Legs'],
    ['Pull', 'undefined'],
  ] as const) {
    await button(page, 'One choice').click()
    await option(page, name).click()
    // The text alone could also be read while another screen covers it. Being visible shows that
    // the choice went back.
    await expect(answer(page)).toBeVisible()
    await expect(answer(page)).toHaveText(`Answer: ${expected}`)
  }
})

test('several choices are submitted in the order of ticking, and never none', async ({ page }) => {
  await button(page, 'Several choices').click()
  // This unticks the only choice, so there is nothing to submit.
  await option(page, 'Pull').click()
  await expect(button(page, 'Submit')).toBeDisabled()
  await option(page, 'Legs').click()
  await option(page, 'Push').click()
  await button(page, 'Submit').click()
  await expect(answer(page)).toHaveText('Answer: Legs,Push')
})

test('rows are reordered by their handle and by keys', async ({ page }) => {
  await button(page, 'Order').click()
  const rows = page.getByRole('slider')
  const legs = rows.and(page.getByLabel('Legs'))
  await rows.and(page.getByLabel('Push')).getByTestId('drag-handle').hover()
  // Measured before the press, since the rows make way during the drag.
  const { x, y, width, height } = (await legs.boundingBox())!
  await page.mouse.down()
  // The drag ends low in the row of "Legs", at 80 % of its height, so that "Push" lands below it.
  await page.mouse.move(x + width - 30, y + height * 0.8, { steps: 20 })
  await page.mouse.up()
  await expect(rows).toHaveText([/Pull/, /Legs/, /Push/])
  await legs.press('ArrowUp')
  await expect(legs).toHaveAttribute('aria-valuetext', '1')
  await button(page, 'Save').click()
  await expect(answer(page)).toHaveText('Answer: Legs,Pull,Push')
})

test('each keystroke of an input is reported with its key', async ({ page }) => {
  await button(page, 'Names').click()
  // Types key by key, where fill would make one single change of it. The last report holds the
  // whole word along with its key.
  await page.getByPlaceholder('de').pressSequentially('Beine')
  await expect(answer(page)).toHaveText('Answer: de,Beine')
  await expect(page.getByPlaceholder('en')).toHaveValue('Legs')
})

test('a note that could not be saved stays, and can be saved again', async ({
  page,
  consoleErrors,
}) => {
  consoleErrors.allow(/The first attempt fails/)
  await button(page, 'Note').click()
  await expect(button(page, 'Save')).toBeDisabled()
  await page.getByRole('textbox').fill('Left knee')
  await button(page, 'Save').click()
  await expect(page.getByText('Unexpected error')).toBeVisible()
  await expect(page.getByRole('textbox')).toHaveValue('Left knee')
  await button(page, 'Save').click()
  await expect(answer(page)).toBeVisible()
  await expect(answer(page)).toHaveText('Answer: Left knee')
})

test('a long note stays in place as one types, also where fields do not grow by themselves', async ({
  page,
}) => {
  // An init script only runs on pages loaded after it, and the gallery is already open, hence the
  // reload. Every question about what the browser supports is then answered with no.
  await page.addInitScript(() => {
    CSS.supports = () => false
  })
  await page.reload()
  await button(page, 'Note').click()
  const note = page.getByRole('textbox')
  await note.fill('Left knee\n'.repeat(80))
  await note.press('End')
  await note.press('x')
  // Moves the caret into the middle of the text. The box is measured only afterwards, because the
  // arrow keys may scroll.
  for (let line = 0; line < 6; line++) await note.press('ArrowUp')
  const before = await note.boundingBox()
  await note.press('x')
  // The second "x" adds no line, so neither place nor size may change.
  expect(await note.boundingBox()).toEqual(before)
})
