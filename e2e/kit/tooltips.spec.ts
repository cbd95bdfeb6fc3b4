/*
 * Checks when tooltips open, close and stay away, using the Tooltips section of the gallery. What
 * was closed or pressed is read from the log there. Where nothing is supposed to happen, a test
 * waits a moment first, since a check for an unchanged state would pass too early.
 */
import { expect, test } from '../fixtures'

test.beforeEach(({ page }) => page.goto('/gallery?section=Tooltips'))

test('a tooltip closes at a touch beside it, unless it waits for its cross', async ({ page }) => {
  const tooltip = page.getByRole('tooltip')
  const anchor = page.getByRole('button', { name: 'RIR' })
  await anchor.click()
  // A touch on the tooltip itself is not beside it and leaves it open.
  await tooltip.click()
  await expect(anchor).toHaveAttribute('aria-expanded', 'true')
  await anchor.click()
  await expect(tooltip).toBeHidden()
  await expect(page.getByTestId('log')).toHaveText('closed RIR')

  await page.getByRole('button', { name: 'RPE' }).click()
  await expect(tooltip).toBeInViewport({ ratio: 1 })
  // This tooltip must ignore the touch. It is still there to be pressed after the pause, and the
  // log gains "more" but no second "closed".
  await page.mouse.click(200, 800)
  await page.waitForTimeout(400)
  await tooltip.getByRole('button', { name: 'Find out more' }).click()
  await expect(tooltip).toBeHidden()
  await expect(page.getByTestId('log')).toHaveText('closed RIR, more')
})

test('a long press and a right click explain a button without pressing it', async ({ page }) => {
  const button = page.getByRole('button', { name: 'Effort' })
  for (const press of [{ delay: 700 }, { button: 'right' }] as const) {
    await button.click(press)
    // The tooltip has to outlast the release of the button, not just appear while it is held.
    await page.waitForTimeout(400)
    await expect(page.getByRole('tooltip')).toContainText('Perceived effort')
    await page.keyboard.press('Escape')
    await expect(page.getByRole('tooltip')).toBeHidden()
  }
  // Only this plain press is logged, so the long press and the right click have pressed nothing.
  await button.click()
  await expect(page.getByTestId('log')).toHaveText('pressed')
})

test('a one-time tooltip waits for its screen, and shows only once', async ({ page }) => {
  const tooltip = page.getByRole('tooltip')
  async function leaveAndReturn() {
    await page.getByRole('button', { name: 'Become a coach' }).click()
    // Long enough for a tooltip to turn up on the wrong screen.
    await page.waitForTimeout(600)
    await expect(tooltip).toBeHidden()
    await page.getByRole('button', { name: 'Come back' }).click()
  }
  await leaveAndReturn()
  await expect(tooltip).toHaveText('Your trainees are here')
  await page.mouse.click(200, 800)
  await expect(tooltip).toBeHidden()

  // That it was shown must survive a reload. The wait after the return gives it the chance to
  // appear wrongly again.
  await page.reload()
  await leaveAndReturn()
  await page.waitForTimeout(600)
  await expect(tooltip).toBeHidden()
})
