import type { Page } from '@playwright/test'
import { range } from '#/utils/lists'
import { pressToPaint, restart, withPhones } from './phones'
import { median, type Result } from './results'

type Times = Awaited<ReturnType<typeof visitAnalytics>>

export const benchAnalytics = () =>
  withPhones(async ({ short, long }) => {
    const shortTimes: Times[] = []
    const longTimes: Times[] = []
    // By turns, so that both meet the same machine.
    for (const _ of range(5)) {
      shortTimes.push(await visitAnalytics(short))
      longTimes.push(await visitAnalytics(long))
    }

    function compare(name: string, step: keyof Times): Result[] {
      const usual = (visits: Times[]) => median(visits.map((times) => times[step]))
      const time = usual(longTimes)
      return [
        { name, value: time, unit: 'ms' },
        { name: 'The same, against 50', value: time / usual(shortTimes), unit: 'times', goal: 2 },
      ]
    }
    return [
      ...compare('Opening the analytics of 5,000 workouts', 'opening'),
      ...compare('Changing their period to a year', 'changing'),
    ]
  })

/** In an app that has just started, so that nothing is remembered from the visit before. */
async function visitAnalytics(page: Page) {
  await restart(page)
  const volumeCard = '[data-testid="comparison-Workout volume"]'
  const opening = await pressToPaint(page.getByTestId('tab-analytics-button'), volumeCard)

  await page.locator(volumeCard).click()
  const year = page.getByRole('radio', { name: 'Year' })
  await year.click({ trial: true })
  const changing = await pressToPaint(year, '[role="radio"][aria-checked="true"]:last-child')
  return { opening, changing }
}
