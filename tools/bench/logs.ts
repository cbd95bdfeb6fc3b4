import type { Page } from '@playwright/test'
import { range } from '#/utils/lists'
import { pressToPaint, restart, withPhones } from './phones'
import { median, type Result } from './results'

export const benchLogs = () =>
  withPhones(async ({ short, long }): Promise<Result[]> => {
    const shortTimes = []
    const longTimes = []
    // By turns, so that both meet the same machine.
    for (const _ of range(5)) {
      shortTimes.push(await openLogs(short))
      longTimes.push(await openLogs(long))
    }
    const time = median(longTimes)
    const blank = await long.getByTestId('workout-log-list').evaluate(countBlankFrames)
    return [
      { name: 'Opening the logs of 5,000 workouts', value: time, unit: 'ms' },
      { name: 'The same, against 50', value: time / median(shortTimes), unit: 'times', goal: 2 },
      { name: 'Frames of a fast scroll with a blank row', value: blank, unit: '', goal: 0 },
    ]
  })

/** From the press until the first rows have been painted, in an app that has just started. */
async function openLogs(page: Page) {
  await restart(page)
  return pressToPaint(page.getByTestId('tab-logs-button'), '[data-testid="workout-log-row"]')
}

/** Scrolls ten screens a second, and looks at each frame for a place that shows nothing. */
async function countBlankFrames(frame: HTMLElement) {
  const list = [frame, ...frame.querySelectorAll('div')].find(
    (element) => getComputedStyle(element).overflowY === 'auto',
  )!
  const { top, left, width, height } = list.getBoundingClientRect()
  const shows = (y: number) =>
    document
      .elementFromPoint(left + width / 2, y)
      ?.closest('[data-testid="workout-log-row"], [data-testid="workout-log-month"]')
  let blank = 0
  for (let step = 0; step < 300; step++) {
    list.scrollTop += height / 6
    await new Promise(requestAnimationFrame)
    const places = [0.2, 0.4, 0.6, 0.8].map((share) => top + height * share)
    // One of two neighbouring points may meet the line between two rows.
    if (places.some((y) => !shows(y) && !shows(y + 3))) blank++
  }
  if (list.scrollTop < height) throw new Error('The list has not moved.')
  return blank
}
