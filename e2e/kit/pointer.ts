import type { Locator } from '@playwright/test'
import { restingBox } from '../waiting'

export async function centerOf(element: Locator) {
  // Scrolls to it, and waits until nothing lies over it.
  await element.hover({ trial: true })
  const { x, y, width, height } = await restingBox(element)
  return { x: x + width / 2, y: y + height / 2 }
}

/** Pulls an element by its middle, and rests before letting go, so that it is no fling. */
export async function pull(element: Locator, by: 'mouse' | 'finger', { x = 0, y = 0 }) {
  const page = element.page()
  const from = await centerOf(element)
  const steps = Array.from({ length: 10 }, (_, step) => ({
    x: from.x + (x * (step + 1)) / 10,
    y: from.y + (y * (step + 1)) / 10,
  }))
  if (by === 'mouse') {
    await page.mouse.move(from.x, from.y)
    await page.mouse.down()
    for (const step of steps) await page.mouse.move(step.x, step.y)
    await page.waitForTimeout(150)
    return page.mouse.up()
  }
  const screen = await page.context().newCDPSession(page)
  // With times of its own, or the finger would be as slow as the machine.
  let timestamp = Date.now() / 1000
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: (typeof from)[]) =>
    screen.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp })
  await touch('touchStart', from)
  for (const step of steps) {
    timestamp += 0.01
    await touch('touchMove', step)
  }
  timestamp += 0.15
  await touch('touchEnd')
}
