import { setTimeout } from 'node:timers/promises'
import type { Locator, Page } from '@playwright/test'
import { range } from '#/utils/lists'
import { signUp } from '../../e2e/accounts'
import { storeSession } from '../../e2e/browserStorage'
import { cell, resumeWorkout, setRow } from '../../e2e/workoutSteps'
import { addHistory } from './backend/fill'
import { slowedDown } from './painting'
import { type App, type Pair, rest, startApp } from './phones'
import { nearlyWorst, type Result } from './results'

declare global {
  interface Window {
    nextPaint: Promise<number>
  }
}

const ROUNDS = 5
const PRESSES = 40
/** A quick thumb, in milliseconds. */
const [DOWN, UP] = [80, 150]

/** From a key or a checkbox to the screen. */
export async function benchLogging(): Promise<Result[]> {
  await using app = await startApp()
  const phones = {
    short: await openWorkout(app, { exercises: 1, workouts: 0 }),
    long: await openWorkout(app, { exercises: 15, workouts: 5000 }),
  }

  async function rows(name: string, targetsOn: (page: Page) => Locator[]) {
    const times: Pair<number[]> = { short: [], long: [] }
    // By turns, so that both meet the same machine.
    for (const _ of range(ROUNDS)) {
      for (const size of ['short', 'long'] as const) {
        times[size].push(...(await timePresses(phones[size], targetsOn(phones[size]))))
      }
    }
    const [short, long] = [nearlyWorst(times.short), nearlyWorst(times.long)]
    return [
      { name: `${name} to paint, 95th percentile`, value: long, unit: 'ms', goal: 50 },
      { name: 'Beside one exercise, no history', value: long / short, unit: 'times', goal: 1.5 },
    ]
  }

  for (const page of Object.values(phones)) await cell(page, 'weight', 0, 2).click()
  const keys = await rows('Key', (page) =>
    ['6', '2', 'backspace', 'backspace'].map((key) => page.getByTestId(`workout-keyboard-${key}`)),
  )
  for (const page of Object.values(phones)) {
    await page.getByRole('button', { name: 'SET', exact: true }).first().click()
    await page.getByRole('switch').click()
  }
  const checkboxes = await rows('Checkbox', (page) =>
    range(5).map((set) => setRow(page, 0, set).getByRole('checkbox')),
  )
  return [...keys, ...checkboxes]
}

async function openWorkout(app: App, size: { exercises: number; workouts: number }) {
  const account = await signUp()
  const library = await account.api.exercises.exerciseGet()
  const weighted = library.filter(({ units }) => units.join() === 'WEIGHT,REPS')
  app.fill((services) => addHistory(services, account.id, size.workouts))
  const page = await app.browser.newPage({
    baseURL: app.url,
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
    serviceWorkers: 'block',
  })
  await storeSession(page.context(), account)
  // With targets: a tick on an empty set would only lead to its missing value.
  const sets = range(5).map(() => ({ timer: 90_000, goal: { weight: '60', reps: '8' } }))
  const rows = weighted.slice(0, size.exercises).map((exercise) => ({ exercise, sets }))
  await Promise.all([page.waitForResponse('/Workout'), resumeWorkout(page, rows)])
  await rest(page)
  // The list draws one exercise after the other, and all of them are to count.
  await setRow(page, size.exercises - 1, 4).waitFor()
  return page
}

/** Presses the targets in turn, on a slowed processor. */
async function timePresses(page: Page, targets: Locator[]) {
  // By their place: the browser driver's own look at a target would run in the page, and count.
  const places: [number, number][] = []
  for (const target of targets) {
    await target.click({ trial: true })
    const { x, y, width, height } = (await target.boundingBox())!
    places.push([x + width / 2, y + height / 2])
  }
  const times: number[] = []
  await slowedDown(page, async () => {
    for (const index of range(PRESSES)) {
      await page.evaluate(timeNextPress)
      await page.mouse.click(...places[index % places.length]!, { delay: DOWN })
      times.push(await page.evaluate(() => window.nextPaint))
      await setTimeout(UP)
    }
  })
  return times
}

/** An urgent task that is posted in an animation frame runs when that frame has been painted. */
function timeNextPress() {
  const shown = () =>
    [...document.querySelectorAll('[data-testid^=set-row-e0] :is(button, [role=checkbox])')]
      .map(({ ariaLabel, ariaChecked }) => `${ariaLabel} ${ariaChecked}`)
      .join()
  const before = shown()
  window.nextPaint = new Promise((resolve, reject) => {
    function afterPaint(released: number) {
      const time = performance.now() - released
      if (shown() === before) reject(new Error('The frame after a press shows nothing of it.'))
      else resolve(time)
    }
    function afterRelease({ timeStamp }: Event) {
      requestAnimationFrame(() => {
        void scheduler.postTask(() => afterPaint(timeStamp), { priority: 'user-blocking' })
      })
    }
    addEventListener('pointerup', afterRelease, { capture: true, once: true })
  })
}
