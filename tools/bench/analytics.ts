/*
 * Measures how long four views of the analytics take from press to paint, on phones with a long
 * log. visitAnalytics walks through the app once and returns one time per view, and the names of
 * those times are the keys that `compare` is asked for.
 */
import type { Page } from '@playwright/test'
import { pressToPaint } from './painting'
import { byTurns, lifterPhones, restart, startApp } from './phones'
import type { Result } from './results'

export async function benchAnalytics(): Promise<Result[]> {
  await using app = await startApp()
  const compare = await byTurns(await lifterPhones(app), visitAnalytics)
  return [
    ...compare('opening', 'Opening the analytics of 5,000 workouts'),
    ...compare('changing', 'Changing their period to a year'),
    ...compare('bodyPart', 'Opening the volume of a body part'),
    ...compare('statistics', 'Opening the statistics'),
  ]
}

async function visitAnalytics(page: Page) {
  // Starts each visit from the same point. The steps after it depend on their order, as every
  // goBack leaves the view opened before.
  await restart(page)
  const volumeCard = '[data-testid="comparison-Workout volume"]'
  const opening = await pressToPaint(page.getByTestId('tab-analytics-button'), volumeCard)

  await page.locator(volumeCard).click()
  const year = page.getByRole('radio', { name: 'Year' })
  // Waits until the last radio is the checked one, so this holds only while the year is the last
  // choice.
  const changing = await pressToPaint(year, '[role="radio"][aria-checked="true"]:last-child')

  await page.goBack()
  const legs = page.getByTestId('comparison-Legs').filter({ visible: true })
  const bodyPart = await pressToPaint(legs, '[data-testid="body-part-workout"]')

  await page.goBack()
  await page.getByTestId('tab-profile-button').click()
  const reps = '[data-testid="statistics.total_reps"]'
  const statistics = await pressToPaint(page.getByTestId('statistics-button'), reps)
  return { opening, changing, bodyPart, statistics }
}
