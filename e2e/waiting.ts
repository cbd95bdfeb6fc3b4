import { expect, type Locator, type Page } from '@playwright/test'

/**
 * For tests that are not about the start: its answers would change the screen under them. Beware, a
 * page takes whatever Playwright runs in it for a press of the user (Playwright 1.66).
 */
export async function startUpEnded(page: Page) {
  // On a slow machine the network also rests before the app asks.
  await page.waitForFunction(() => 'settings\\downloaded_for' in localStorage)
  await page.waitForLoadState('networkidle')
}

/** Notes what the backend pushes. Call it before `goto`: a push that nobody hears is lost. */
export function watchPushes(page: Page) {
  const frames: string[] = []
  page.on('websocket', (socket) =>
    socket.on('framereceived', ({ payload }) => frames.push(String(payload))),
  )
  // What the last page has heard doesn't count for the next.
  page.on('request', (request) => {
    if (request.isNavigationRequest()) frames.length = 0
  })
  const arrived = (pattern: RegExp) =>
    expect.poll(() => frames).toContainEqual(expect.stringMatching(pattern))
  return { arrived, subscribed: (channel = 'user') => arrived(RegExp(`succeeded.*${channel}`)) }
}

/** Holds the page's timers, so that a short state lasts. Needs `clock.install` before `goto`. */
export const stopClock = async (page: Page) =>
  page.clock.pauseAt((await page.evaluate(() => Date.now())) + 60_000)

/** Where an element lies once it has stopped moving. It is not scrolled to. */
export async function restingBox(element: Locator) {
  await element.waitFor()
  return element.evaluate(async (node) => {
    let [last, stillFrames] = ['', 0]
    while (stillFrames < 5) {
      await new Promise(requestAnimationFrame)
      const now = JSON.stringify(node.getBoundingClientRect())
      stillFrames = now === last ? stillFrames + 1 : 0
      last = now
    }
    const { x, y, width, height } = node.getBoundingClientRect()
    return { x, y, width, height }
  })
}
