/*
 * Times a lifter's way through one workout on a slow connection and a slowed processor, from
 * opening the app to the summary. A first page loads everything and is closed; a second in the
 * same browser context then finds what the first one left. The steps on the second page build on
 * each other, so their order is fixed.
 */
import { type BrowserContext, expect, type Locator, type Page } from '@playwright/test'
import { testRoutine, testRoutineRow } from '#/workout/routines/testRoutine'
import { signUp } from '../../e2e/accounts'
import { storeSession } from '../../e2e/browserStorage'
import { cell, tapKeys } from '../../e2e/workoutSteps'
import { addHistory, exerciseIds } from './backend/fill'
import { rest, startApp } from './phones'
import type { Result } from './results'

/** A phone of few means in a basement. */
const line = {
  offline: false,
  latency: 400,
  downloadThroughput: 50_000,
  uploadThroughput: 50_000,
}
const SLOWED_BY = 4

/** In seconds, from the press to what it leads to. */
export async function benchWeakLine(): Promise<Result[]> {
  await using app = await startApp()
  const account = await signUp()
  app.fill((services) => addHistory(services, account.id, 970))
  // One exercise with one set: the weight and reps typed below complete the whole workout.
  const exercises = [testRoutineRow(exerciseIds[0]!, [{ weight: 60, reps: 8 }])]
  await account.api.routines.v2RoutinePost(testRoutine({ name: 'Basement', exercises }))

  const context = await app.browser.newContext({
    baseURL: app.url,
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
    // With one, the second visit has the whole app on the device.
    serviceWorkers: 'block',
  })
  // Stored before any page opens, so the first visit starts signed in.
  await storeSession(context, account)

  const results: Result[] = []
  // Takes the action as a function, so that the clock starts before it. Polling makes a result up
  // to about 50 ms too long. If nothing shows within 60 seconds, the poll throws and the benchmark
  // ends without results.
  async function time(name: string, goal: number, act: () => Promise<unknown>, shown: Locator) {
    const start = performance.now()
    await act()
    // `waitFor` looks only twice a second (Playwright 1.66).
    await expect.poll(() => shown.isVisible(), { intervals: [50], timeout: 60_000 }).toBe(true)
    results.push({ name, value: (performance.now() - start) / 1000, unit: 's', goal })
  }

  const open = (page: Page) => () => page.goto('/', { waitUntil: 'commit' })
  await using first = await slowPage(context)
  const routine = first.getByText('Basement').first()
  await time('New device: to its routines', 15, open(first), routine)
  // The first visit has to finish loading before it is closed, or the second would still have to
  // fetch the rest.
  await first.waitForLoadState('networkidle', { timeout: 90_000 })
  await rest(first)
  await first.close()

  await using page = await slowPage(context)
  const press = (id: string) => () => page.getByTestId(id).click()
  const start = page.getByTestId('start-workout-button')
  await time('Second visit: to the first screen', 3, open(page), start)
  await start.click()
  // Looked up only when clicked, by which time the list of routines is open.
  const choice = page.getByText('Basement').filter({ visible: true }).last()
  const isChosen = page.locator('html[data-screen=SelectRoutineWorkout]')
  await time('To the list of routines', 3, press('repeat-routine-button'), isChosen)
  const weight = cell(page, 'weight', 0, 0)
  await time('To the workout', 3, () => choice.click(), weight)
  await weight.click()
  await tapKeys(page, '60⏎8⏎')
  const submit = page.getByTestId('submit-workout-button')
  await time('To its end', 3, press('finish-workout-button'), submit)
  const summary = page.locator('html[data-screen=WorkoutSummary]')
  await time('To its summary', 3, press('submit-workout-button'), summary)
  return results
}

/**
 * The limits hold for one page, not for the context, so each page has to be made here. Throughput
 * is in bytes per second: at 50,000, a file of 500 KB takes ten seconds.
 */
async function slowPage(context: BrowserContext) {
  const page = await context.newPage()
  const session = await context.newCDPSession(page)
  await session.send('Network.emulateNetworkConditions', line)
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED_BY })
  return page
}
