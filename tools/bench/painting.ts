import type { Locator, Page } from '@playwright/test'

/** In milliseconds: what typing may take, and what an answer to a press may before it feels like a wait. */
export const TWO_FRAMES = 33
export const NO_WAIT = 200

/** From the press until what the selector finds has been painted, with this text in it. */
export async function pressToPaint(button: Locator, selector: string, text = '') {
  // It waits until the screen of the button has come to rest.
  await button.click({ trial: true })
  return button.evaluate(timePress, { selector, text })
}

async function timePress(button: HTMLElement, awaited: { selector: string; text: string }) {
  function isDrawn() {
    const found = document.querySelector(awaited.selector)
    return (
      found?.textContent.includes(awaited.text) && found.checkVisibility({ opacityProperty: true })
    )
  }
  if (isDrawn()) throw new Error(`${awaited.selector} is there before the press.`)
  const start = performance.now()
  button.click()
  while (!isDrawn()) {
    if (performance.now() - start > 10_000) throw new Error(`${awaited.selector} has not come.`)
    await new Promise(requestAnimationFrame)
  }
  await new Promise(requestAnimationFrame)
  return performance.now() - start
}

/** Does the work on a processor as slow as a cheap phone's. */
export async function slowedDown<T>(page: Page, work: () => Promise<T>): Promise<T> {
  const processor = await page.context().newCDPSession(page)
  await processor.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  try {
    return await work()
  } finally {
    await processor.send('Emulation.setCPUThrottlingRate', { rate: 1 })
  }
}

/** From each key to the next paint, at the pace of somebody who types quickly. */
export async function keysToPaint(page: Page, keys: readonly string[]) {
  const times = await page.evaluateHandle(() => {
    const found: number[] = []
    // A message that is posted in an animation frame arrives when that frame has been painted.
    function afterKey({ timeStamp }: Event) {
      const { port1, port2 } = new MessageChannel()
      port1.onmessage = () => found.push(performance.now() - timeStamp)
      requestAnimationFrame(() => port2.postMessage(null))
    }
    addEventListener('keydown', afterKey, { capture: true })
    return found
  })
  for (const key of keys) await page.keyboard.press(key, { delay: 150 })
  return times.jsonValue()
}

/** Scrolls ten screens a second, and counts the frames in which a place shows none of the rows. */
export const blankFrames = (rowSelector: string, page: Page) =>
  page
    .locator(rowSelector)
    .filter({ visible: true })
    .first()
    .evaluate(async (row, rows) => {
      let list = row
      const scrolls = () => getComputedStyle(list).overflowY === 'auto'
      while (!scrolls() || list.scrollHeight <= list.clientHeight) list = list.parentElement!
      const { top, left, width, height } = list.getBoundingClientRect()
      const shows = (y: number) => document.elementFromPoint(left + width / 2, y)?.closest(rows)
      const hasMore = () => list.scrollTop + 2 * height < list.scrollHeight
      let blank = 0
      for (let step = 0; step < 300 && hasMore(); step++) {
        list.scrollTop += height / 6
        await new Promise(requestAnimationFrame)
        const places = [0.2, 0.4, 0.6, 0.8].map((share) => top + height * share)
        // One of two neighbouring points may meet the line between two rows.
        if (places.some((y) => !shows(y) && !shows(y + 3))) blank++
      }
      if (list.scrollTop < height) throw new Error('The list has not moved.')
      return blank
    }, rowSelector)
