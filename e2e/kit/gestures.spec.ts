/*
 * Plays swipes, drags, folds and pinches in the gallery's Gestures section, and the keys that do
 * the same work. Swipes run once by mouse and once by finger through a shared helper. The pinch is
 * sent as raw touch events over the DevTools protocol, since Playwright's touchscreen can only
 * tap.
 */
import { expect, test } from '../fixtures'
import { centerOf, pull } from './pointer'

test.use({ hasTouch: true })
test.beforeEach(({ page }) => page.goto('/gallery?section=Gestures'))

for (const by of ['mouse', 'finger'] as const) {
  test(`rows swiped by ${by} open one at a time, and fire their left action`, async ({ page }) => {
    const row = (name: string) => page.getByRole('button', { name, exact: true })
    await pull(row('Set 1'), by, { x: -80 })
    await expect(row('Delete Set 1')).toBeInViewport({ ratio: 1 })
    await pull(row('Set 2'), by, { x: -80 })
    // Opening the second row must close the first. A sliver below a twentieth of the button may
    // still show.
    await expect(row('Delete Set 1')).not.toBeInViewport({ ratio: 0.05 })
    await row('Delete Set 2').click()
    await expect(row('Set 2')).toBeHidden()

    // Of these two pulls just one may count, as the log names Set 3 a single time.
    await pull(row('Set 3'), by, { x: 25 })
    await pull(row('Set 3'), by, { x: 90 })
    await expect(row('Repeat Set 3')).not.toBeInViewport({ ratio: 0.05 })
    await pull(row('Notification').getByTestId('nav-image'), by, { x: 90 })
    await row('Read').click()
    await expect(page.getByTestId('log')).toHaveText('repeated Set 3, read')
  })
}

test('the keyboard reaches what a swipe uncovers, and a new layout stops no removal', async ({
  page,
}) => {
  await page.getByRole('button', { name: 'Set 1', exact: true }).focus()
  await page.keyboard.press('Tab')
  await expect(page.getByRole('button', { name: 'Repeat Set 1' })).toBeInViewport({ ratio: 1 })
  await page.keyboard.press('Tab')
  await expect(page.getByRole('button', { name: 'Delete Set 1' })).toBeInViewport({ ratio: 1 })
  await page.keyboard.press('Enter')
  // The layout changes right after the key, without waiting for the row to go.
  await page.setViewportSize({ width: 360, height: 800 })
  await expect(page.getByText('Set 1')).toBeHidden()
})

test('sections fold for a drag, and unfold when it ends or never begins', async ({ page }) => {
  const days = page.getByTestId('sections that fold during a drag')
  const details = days.getByText('Six exercises').last()
  await expect(details).toBeVisible()
  await days.scrollIntoViewIfNeeded()
  const { x, y } = await centerOf(days.getByText('Push'))

  await page.mouse.click(x, y, { delay: 620 })
  // The press was let go without a move. A fold that came late would escape the next check without
  // this pause, as the details are visible at first anyway.
  await page.waitForTimeout(900)
  await expect(details).toBeVisible()

  // The mouse still rests where it clicked. The button now stays down until the sections have
  // folded and the day has grown by the factor 1.04, and only then does the drag begin.
  await page.mouse.down()
  await expect(details).toBeHidden()
  // The day lifts once the sections have folded.
  await expect(days.getByRole('group').first()).toHaveCSS('transform', /^matrix\(1\.04,/)
  await page.mouse.move(x, y + 45, { steps: 10 })
  await page.mouse.up()
  await expect(days.getByRole('group')).toHaveText([/Pull/, /Push/, /Legs/])
  await expect(details).toBeVisible()
})

test('a folded section is out of reach, also after a restart', async ({ page }) => {
  const header = page.getByRole('button', { name: 'Strength' })
  await expect(page.getByText('Peaking')).toBeVisible()
  await header.click()
  await expect(page.getByText('Peaking')).toBeHidden()
  await page.reload()
  // One click unfolds the section only if the fold outlived the reload. Otherwise the click would
  // fold it and hide the text.
  await header.click()
  await expect(page.getByText('Peaking')).toBeVisible()
})

test('what two fingers zoom, keys zoom too, within its bounds', async ({ page }) => {
  const logo = page.getByRole('img', { name: 'Trenvo' })
  const width = async () => Math.round((await logo.boundingBox())!.width)
  const { x, y } = await centerOf(logo)
  const screen = await page.context().newCDPSession(page)
  // Two points level with the middle of the logo, each the given gap away from it. Moving from 20
  // to 156 spreads them from 40 to 312 pixels, nearly eightfold, yet the width must stop at 400.
  const fingers = (gap: number) => [x - gap, x + gap].map((x, id) => ({ x, y, id }))
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: fingers(20) })
  for (let gap = 24; gap < 160; gap += 4) {
    await screen.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: fingers(gap) })
  }
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  await expect.poll(width).toBeGreaterThan(300)
  await expect.poll(width).toBeLessThanOrEqual(400)

  // Ten presses have to end at exactly 200, the lower bound.
  for (let step = 0; step < 10; step++)
    await page.getByTestId('pinch').locator('[tabindex="0"]').press('-')
  await expect.poll(width).toBe(200)
})
