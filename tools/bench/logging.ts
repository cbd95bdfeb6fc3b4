import type { Locator, Page } from '@playwright/test'
import { range } from '#/utils/lists'
import { addHistory } from './backend/fill'
import { type App, rest, startApp } from './phones'
import type { Result } from './results'

declare global {
  interface Window {
    nextPaint: Promise<number>
  }
}

const SLOWED_BY = 4
const PRESSES = 60

/** From a key or a checkbox to the screen. */
export async function benchLogging(): Promise<Result[]> {
  await using app = await startApp()
  process.env.APP_URL = app.url
  const small = await measure(app, { exercises: 1, workouts: 0 })
  const large = await measure(app, { exercises: 15, workouts: 5000 })
  return (['Key', 'Checkbox'] as const).flatMap((name) => [
    { name: `${name} to paint, 95th percentile`, value: large[name], unit: 'ms', goal: 50 },
    {
      name: 'The same beside one exercise, no history',
      value: large[name] / small[name],
      unit: 'times',
      goal: 1.5,
    },
  ])
}

async function measure(app: App, size: { exercises: number; workouts: number }) {
  // They read the server's address as they load.
  const { signUp } = await import('../../e2e/accounts')
  const { storeSession } = await import('../../e2e/browserStorage')
  const { cell, resumeWorkout, setRow } = await import('../../e2e/workoutSteps')

  const account = await signUp()
  const library = await account.api.exercises.exerciseGet()
  const weighted = library.filter(({ units }) => units.join() === 'WEIGHT,REPS')
  app.fill((services) => addHistory(services, account.id, size.workouts))
  await using context = await app.browser.newContext({
    baseURL: app.url,
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
    serviceWorkers: 'block',
  })
  await storeSession(context, account)
  const page = await context.newPage()
  const rows = weighted.slice(0, size.exercises).map((exercise) => ({ exercise, sets: 5 }))
  await Promise.all([page.waitForResponse('/Workout'), resumeWorkout(page, rows)])
  await rest(page)
  // The list draws one exercise after the other, and all of them are to count.
  await setRow(page, size.exercises - 1, 4).waitFor()

  await cell(page, 'weight', 0, 2).click()
  const keys = ['6', '2', 'backspace', 'backspace']
  const Key = await slowest(page, (index) =>
    page.getByTestId(`workout-keyboard-${keys[index % keys.length]}`),
  )

  await page.getByRole('button', { name: 'SET', exact: true }).first().click()
  await page.getByRole('switch').click()
  const Checkbox = await slowest(page, (index) => setRow(page, 0, index % 5).getByRole('checkbox'))
  return { Key, Checkbox }
}

/** The 95th percentile of so many presses, on a slowed processor. */
async function slowest(page: Page, target: (index: number) => Locator) {
  const processor = await page.context().newCDPSession(page)
  await processor.send('Emulation.setCPUThrottlingRate', { rate: SLOWED_BY })
  const times: number[] = []
  for (const index of range(PRESSES)) {
    await page.evaluate(timeNextPress)
    await target(index).click({ delay: 80 })
    times.push(await page.evaluate(() => window.nextPaint))
  }
  await processor.send('Emulation.setCPUThrottlingRate', { rate: 1 })
  return times.sort((a, b) => a - b)[Math.floor(PRESSES * 0.95)]!
}

/** A message that is posted in an animation frame arrives when that frame has been painted. */
function timeNextPress() {
  window.nextPaint = new Promise((resolve) => {
    function afterRelease({ timeStamp }: Event) {
      const { port1, port2 } = new MessageChannel()
      port1.onmessage = () => resolve(performance.now() - timeStamp)
      requestAnimationFrame(() => port2.postMessage(null))
    }
    addEventListener('pointerup', afterRelease, { capture: true, once: true })
  })
}
