/*
 * Scrolls, drags and reorders the gallery's lists and compares what is on screen with the order of
 * the elements in the page. The hook waits until the launch screen is gone, because raw mouse
 * moves and lookups by coordinates would meet it instead of the list. Drags share one helper,
 * which can pause between pressing and moving.
 */
import { expect, type Locator, type Page, test } from '@playwright/test'
import { restingBox } from '../waiting'

test.beforeEach(async ({ page }) => {
  await page.goto('/gallery?section=Lists')
  await expect(page.locator('#launch-screen')).toHaveCount(0)
})

test('a long list shows its rows wherever it is scrolled to, and a new one at its top', async ({
  page,
}) => {
  const list = page.getByTestId('5,000 workouts')
  const rows = list.getByRole('button', { name: / sets, / })
  await expect(rows.first()).toBeVisible()

  for (const offset of [150_000, 340_000, 60_000, 0]) {
    await rows.first().evaluate((row, top) => {
      let scroller = row.parentElement
      // Climbs from a row to the first ancestor that can scroll by 10,000 pixels or more, passing
      // by those that overflow only slightly.
      while (scroller && scroller.scrollHeight - scroller.clientHeight < 10_000) {
        scroller = scroller.parentElement
      }
      scroller?.scrollTo({ top })
    }, offset)
    await expect.poll(() => rowAtMiddle(list)).toMatch(/ sets, /)
    await expect.poll(() => isReadInOrder(rows)).toBe(true)
  }

  await list.getByRole('button', { name: 'Add workout' }).click()
  await expect(list.getByText('Just now')).toBeInViewport()
})

/** Whether the Tab key and screen readers come to the rows in the order in which they are seen. */
const isReadInOrder = (rows: Locator) =>
  rows.evaluateAll((found) => {
    const tops = found.map((row) => row.getBoundingClientRect().top)
    // Compares the order in the page with the order on screen: tops of 0, 80, 160 pass, while 160,
    // 0, 80 fail at the second row. Equal tops fail too.
    return tops.every((top, index) => index === 0 || top > tops[index - 1]!)
  })

async function rowAtMiddle(list: Locator) {
  const { x, y, width, height } = (await list.boundingBox())!
  // Gives an empty string where no button lies at that point, so a blank stretch of the list fails
  // the match. The caller polls, as rows may be drawn a little after the scroll.
  return list.evaluate(
    (_, [left, top]) =>
      document.elementFromPoint(left!, top!)?.closest('button')?.textContent ?? '',
    [x + width / 3, y + height / 2],
  )
}

test('a list goes to a section far away and keeps its header in sight', async ({ page }) => {
  const list = page.getByTestId('5,000 workouts by month')
  const header = list.getByText('Month 200', { exact: true }).last()
  await list.hover()
  await list.getByRole('button', { name: 'Go to month 200' }).click()
  await expect(header).toBeInViewport()

  // The wheel turns whatever is under the mouse, so the pointer has to be over the list again.
  await list.hover()
  await page.mouse.wheel(0, 600)
  await expect(header).toBeInViewport()
})

test('a carousel follows the mouse and comes to rest at a card, which that does not press', async ({
  page,
}) => {
  const carousel = page.getByTestId('carousel')
  await carousel.scrollIntoViewIfNeeded()
  const cards = carousel.getByRole('button')
  const start = await restingBox(cards.first())

  await drag(page, start, { x: -150, y: 0 })

  // The second card must stop exactly where the first one began.
  await expect.poll(async () => (await cards.nth(1).boundingBox())?.x).toBe(start.x)
  await expect(carousel).not.toContainText('Opened')
  await cards.nth(1).click()
  await expect(cards.nth(1)).toContainText('Opened')
})

test('a row moves by drag and by keyboard', async ({ page }) => {
  const rows = page.getByTestId('draggable rows').getByRole('button')
  const chest = rows.filter({ hasText: 'Chest' })
  await chest.scrollIntoViewIfNeeded()
  // Given an array, toContainText allows further rows but insists on this order.
  await expect(rows).toContainText(['Neck', 'Shoulders', 'Chest', 'Biceps'])

  const color = await chest.evaluate((row) => getComputedStyle(row).backgroundColor)
  const lifted = () => expect(chest).not.toHaveCSS('background-color', color)
  // Moves only after the colour shows that the row has been lifted. Going up 110 pixels takes it
  // past two rows.
  await drag(page, await restingBox(chest), { x: 0, y: -110 }, lifted)
  await expect(rows).toContainText(['Chest', 'Neck', 'Shoulders', 'Biceps'])

  await chest.focus()
  await page.keyboard.press('Alt+ArrowDown')
  await expect(rows).toContainText(['Neck', 'Chest', 'Shoulders', 'Biceps'])
  await expect(chest).toBeFocused()
})

interface Point {
  x: number
  y: number
}

/**
 * Grips 20 pixels inside the corner of the given box. The optional hold runs with the button down,
 * before the first move.
 */
async function drag(page: Page, from: Point, by: Point, hold?: () => Promise<void>) {
  const [x, y] = [from.x + 20, from.y + 20]
  await page.mouse.move(x, y)
  await page.mouse.down()
  await hold?.()
  await page.mouse.move(x + by.x, y + by.y, { steps: 10 })
  // Without a rest the carousel takes it for a fling, and the rows have not made room yet.
  await page.waitForTimeout(200)
  await page.mouse.up()
}
