/*
 * Times the opening of the workout logs with 50 and with 5,000 workouts, then scrolls through the
 * longer ones.
 */
import { blankFrames, pressToPaint } from './painting'
import { byTurns, lifterPhones, restart, startApp } from './phones'
import type { Result } from './results'

const ROW = '[data-testid="workout-log-row"]'
const MONTH = '[data-testid="workout-log-month"]'

export async function benchLogs(): Promise<Result[]> {
  await using app = await startApp()
  const phones = await lifterPhones(app)
  const compare = await byTurns(phones, async (page) => {
    await restart(page)
    return { opening: await pressToPaint(page.getByTestId('tab-logs-button'), ROW) }
  })
  // Month headings count as content, too: a place on the screen is blank only if it shows neither
  // them nor a row.
  const blank = await blankFrames(`${ROW}, ${MONTH}`, phones.long)
  return [
    ...compare('opening', 'Opening the logs of 5,000 workouts'),
    { name: 'Frames of a fast scroll with a blank row', value: blank, unit: '', goal: 0 },
  ]
}
