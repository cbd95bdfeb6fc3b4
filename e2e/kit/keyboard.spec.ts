/*
 * Types sample workouts into the app's own keyboard by tap, raw touch, synthetic click and
 * hardware key, and reads the results from the cells. A hook opens a fresh sample on an installed
 * clock, which runs on by itself until a test pauses it or skips ahead for countdowns and rests.
 * Cells are found by test ids that end in the number of the set, counted from 0, so weight-0-1
 * lies one set below weight-0-0. The focused cell is the one with aria-current.
 */
import type { Locator, Page } from '@playwright/test'
import { INTERVAL_MS } from '#/ui/components/gestures/doubleTap'
import { expect, test } from '../fixtures'
import { restingBox } from '../waiting'

test.use({ viewport: { width: 360, height: 640 }, hasTouch: true })

test.beforeEach(async ({ page }) => {
  await page.clock.install()
  await page.goto('/gallery?section=Workout keyboard')
  await button(page, 'Log a sample workout').click()
  // Where the button was, cells come up: a tap there would be the second half of a double one.
  await page.waitForTimeout(INTERVAL_MS)
})

/**
 * The hook above may use this, as it runs only after the whole module has been evaluated.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const focusedCell = (page: Page) => page.locator('[aria-current=true]')

/**
 * Keys are parted by spaces and each is the end of a test id: "1 0 hide" taps three keys, while
 * "10" would look for a single one.
 */
async function tapKeys(page: Page, keys: string) {
  for (const key of keys.split(' ')) await page.getByTestId(`workout-keyboard-${key}`).tap()
}

async function expectCells(page: Page, texts: Record<string, string>) {
  for (const [id, text] of Object.entries(texts))
    await expect(page.getByTestId(id)).toHaveText(text)
}

/** Nothing lies over it, and the list has not cut it off. */
async function expectInSight(page: Page, cell: Locator) {
  await expect(page.getByTestId('workout-keyboard')).toBeInViewport({ ratio: 0.99 })
  await expect(cell).toBeInViewport({ ratio: 0.99 })
  // Both boxes may still be moving, so they are measured together and again until the cell ends
  // above the rest timer. A box that is missing throws and is retried as well.
  await expect(async () => {
    const box = (await cell.boundingBox())!
    expect(box.y + box.height).toBeLessThan((await page.getByTestId('rest-timer').boundingBox())!.y)
  }).toPass()
}

test('a set is logged by taps, and the next one copies it', async ({ page }) => {
  await page.getByTestId('weight-0-0').tap()
  await expect(button(page, 'Copy from the set above')).toBeDisabled()
  // Pounds are stored as kilograms, from which "62." comes back without its point.
  await tapKeys(page, '6 2 .')
  await expect(focusedCell(page), 'the key of the point has just gone').toBeFocused()
  // Backspace takes 62.5 back to "62.", and the next 5 restores it. Had the point been lost, the
  // cell would read 625.
  await tapKeys(page, '5 backspace 5')
  await expectCells(page, { 'weight-0-0': '62.5' })
  // The increment makes 65 of 62.5, and submit leads on to the repetitions. The third digit must
  // have no effect there: the copy below shows 12, not 123.
  await tapKeys(page, 'increment submit 1 2 3 rpe')
  await page.getByTestId('rpe-keyboard-2').tap()
  await expect(page.getByText('You could do 2 more repetitions')).toBeVisible()
  await tapKeys(page, 'submit')
  await button(page, 'Copy from the set above').tap()
  await expectCells(page, { 'weight-0-1': '65', 'reps-0-1': '12', 'effort-0-1': '@2' })

  await page.getByTestId('tempo-0-1').tap()
  // Two digits are enough, the cell completes them to 31X0.
  await tapKeys(page, '3 1 hide')
  await expectCells(page, { 'tempo-0-1': '31X0' })
  await expect(page.getByTestId('workout-keyboard')).toBeHidden()
})

test('a thumb that knows its key need not wait for the keyboard', async ({ page }) => {
  await page.getByTestId('weight-0-0').tap()
  // The place of the key is noted while the keyboard is up, for the tap made before it is back.
  const { x, y } = await restingBox(page.getByTestId('workout-keyboard-5'))
  await tapKeys(page, 'hide')
  await expect(page.getByTestId('workout-keyboard')).toBeHidden()
  // With the clock stopped, the keyboard can't slide in.
  await page.clock.pauseAt(Date.now() + 3_600_000)
  await page.getByTestId('weight-0-0').tap()
  // A tap at bare coordinates doesn't wait for the key to be there, as a tap through its locator
  // would.
  await page.touchscreen.tap(x + 20, y + 20)
  await page.clock.resume()
  await expectCells(page, { 'weight-0-0': '5' })
})

test('two thumbs may overlap, and a thumb may slide, but not away', async ({ page }) => {
  await page.getByTestId('weight-0-0').tap()
  await expectInSight(page, focusedCell(page))
  const touches = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Finger[]) =>
    touches.send('Input.dispatchTouchEvent', { type, touchPoints })
  type Finger = Awaited<ReturnType<typeof on>>
  async function on(id: number) {
    const { x, y } = await restingBox(page.getByTestId(`workout-keyboard-${id}`))
    return { id, x: x + 20, y: y + 20 }
  }
  const [one, two, five] = [await on(1), await on(2), await on(5)]
  // The first finger lifts while the second is down, and the second slides 40 pixels before it
  // lifts: both keys count. The 5 slides 120 pixels up and away and must not. With the final 0
  // this gives 120, not 1250.
  await touch('touchStart', one)
  await touch('touchStart', one, two)
  await touch('touchEnd', one)
  await touch('touchMove', { ...two, x: two.x + 40 })
  await touch('touchEnd')
  await touch('touchStart', five)
  await touch('touchMove', { ...five, y: five.y - 120 })
  await touch('touchEnd')
  await tapKeys(page, '0')
  await expectCells(page, { 'weight-0-0': '120' })
})

test('a screen reader presses a key once, with a made-up pointer or without', async ({ page }) => {
  await page.getByTestId('weight-0-0').tap()
  // Three ways to press, one digit each. A bare click comes first, then one that claims a mouse,
  // then a full pointer sequence with its click. Were the last counted twice, the cell would read
  // 7255.
  await page.getByTestId('workout-keyboard-7').evaluate((key: HTMLElement) => key.click())
  // A click without a pointer, but like that of a mouse.
  await page.getByTestId('workout-keyboard-2').dispatchEvent('click', { detail: 1 })
  await page.getByTestId('workout-keyboard-5').evaluate((key: HTMLElement) => {
    const { x, y } = key.getBoundingClientRect()
    for (const type of ['pointerdown', 'pointerup']) {
      key.dispatchEvent(new PointerEvent(type, { bubbles: true, clientX: x, clientY: y }))
    }
    key.click()
  })
  await expectCells(page, { 'weight-0-0': '725' })
})

test('a workout is typed on a hardware keyboard, with overlapping keys', async ({ page }) => {
  await page.getByTestId('weight-0-0').press('Enter')
  // All four keys are down before the first is released, and they come up in reverse. The cells
  // must follow the order of pressing: 95, then 8.
  for (const key of ['9', '5', 'Enter', '8']) await page.keyboard.down(key)
  for (const key of ['8', 'Enter', '5', '9']) await page.keyboard.up(key)
  // The leading Enter leaves the repetitions for the next set, and the comma is taken as a decimal
  // point.
  await page.keyboard.type('\n97,5\n6\n')
  await expectCells(page, { 'weight-0-0': '95', 'reps-0-0': '8', 'weight-0-1': '97.5' })
  // Submitting alternates between exercises 1 and 2, set by set, so 21 lands in weight-2-0 before
  // 12 lands in weight-1-1. Times are read from the right: 75 becomes 01:15, and 130 is 1:30
  // rather than 130 seconds.
  await page.keyboard.type('11\n1\n21\n2\n12\n3\n22\n4\n75\n130\n13\n15')
  await expectCells(page, {
    'weight-2-0': '21',
    'weight-1-1': '12',
    'time-3-0': '01:15',
    'time-3-1': '01:30',
    'band-4-0': '30',
    'reps-4-0': '15',
  })

  await page.keyboard.press('Tab')
  await page.keyboard.type('1.5')
  await expectCells(page, { 'effort-4-0': '@1.5' })
  await page.keyboard.press('Escape')
  await expect(page.getByTestId('workout-keyboard')).toBeHidden()
})

test('the focused cell stays in sight, even where the list has not drawn it', async ({ page }) => {
  await page.getByTestId('time-3-1').tap()
  await expectInSight(page, page.getByTestId('time-3-1'))
  // The last cell is not in the page yet, so the jump has to bring it there before it can take the
  // focus.
  await expect(page.getByTestId('weight-29-1')).toHaveCount(0)
  await button(page, 'To the last set').tap()
  await expect(focusedCell(page)).toHaveAttribute('data-testid', 'weight-29-1')
  await expectInSight(page, focusedCell(page))
  await page.setViewportSize({ width: 640, height: 460 })
  await expectInSight(page, focusedCell(page))
})

test('a countdown locks the keys and writes the time done', async ({ page }) => {
  await page.getByTestId('time-3-0').tap()
  await tapKeys(page, '1 0 0')
  await button(page, 'Start').tap()
  await expect(button(page, 'Done')).toBeDisabled()
  await expect(page.getByTestId('workout-keyboard-dimming')).toHaveCSS('opacity', '1')
  await page.clock.fastForward(20_000)
  await button(page, 'Pause').tap()
  // Shows the time done, not the time left. The last digit is open because the clock also runs
  // between the steps.
  await expect(page.getByTestId('time-3-0')).toHaveText(/00:2\d/)
  await expect(button(page, 'Done')).toBeEnabled()
  await expect(button(page, 'Hide keyboard')).toBeDisabled()
  await button(page, 'Start').tap()
  // Together 80 seconds have gone by, but the time written stops at the minute that was set.
  await page.clock.fastForward(60_000)
  await expectCells(page, { 'time-3-0': '01:00' })
  await expect(page.getByTestId('workout-keyboard-dimming')).toHaveCSS('opacity', '0')
})

test('the rest timer counts into overtime, and changes the rest of the next set', async ({
  page,
}) => {
  const clock = page.getByTestId('rest-clock')
  await page.getByTestId('weight-0-0').tap()
  await page.keyboard.type('95\n8\n')
  await button(page, 'Rest 15 seconds longer').tap()
  await expect(clock).toHaveText(/1:[34]\d/)
  // The longer rest is written to the next set, from 1:30 to 1:45, while the set just done keeps
  // its own.
  await expectCells(page, { 'rest-0-0': '1:30', 'rest-0-1': '1:45' })
  // 110 seconds are more than the 105 of the rest, so the clock must have passed zero and show a
  // minus.
  await page.clock.fastForward(110_000)
  await expect(clock).toHaveText(/-0:[012]\d/)

  await clock.tap()
  await expect(focusedCell(page)).toHaveAttribute('data-testid', 'rest-0-1')
  await expect(page.getByTestId('rest-timer')).toHaveCSS('width', '360px')
  const wheel = page.getByRole('spinbutton', { name: 'Rest time' })
  await tapKeys(page, 'increment')
  await expect(wheel).toHaveAttribute('aria-valuetext', '2:00')
  // Down on the wheel means a longer rest: 2:00 becomes 2:15.
  await wheel.press('ArrowDown')
  await expectCells(page, { 'rest-0-1': '2:15' })
})

test('the last seconds of a rest are counted down once', async ({ page }) => {
  let beeps = 0
  await page.exposeFunction('beep', () => beeps++)
  // An assignment yields the function itself, and Playwright calls a function that an evaluated
  // string yields. The "void" prevents that stray beep.
  await page.evaluate('void (AudioBufferSourceNode.prototype.start = () => beep())')
  // The real method throws on a source that was never started, and none is started any more.
  await page.evaluate('void (AudioBufferSourceNode.prototype.stop = () => {})')
  await button(page, 'Rest 15 seconds longer').click()
  // Skips only part of the rest, so that its last seconds pass at normal speed and each beep gets
  // its turn. The wait for the minus sign therefore needs more than the usual timeout.
  await page.clock.fastForward(8000)
  await expect(page.getByTestId('rest-clock')).toHaveText(/^-/, { timeout: 15_000 })
  await expect.poll(() => beeps).toBe(3)
})
