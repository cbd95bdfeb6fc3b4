/*
 * Times single presses that lead to heavy screens, on a slowed processor, and finds the longest
 * task that blocks the page meanwhile. One account gets everything that the screens need: a long
 * history, a chat, a feed and a workout in progress. The table of presses says where each button
 * is and what must appear; every entry is visited once unmeasured and then three times for the
 * median.
 */
import type { Locator, Page } from '@playwright/test'
import { range } from '#/utils/lists'
import { signUp } from '../../e2e/accounts'
import { resumeWorkout } from '../../e2e/workoutSteps'
import { addHistory, exerciseIds } from './backend/fill'
import { addChat } from './chat'
import { longHistory } from './history'
import { pressToPaint, slowedDown } from './painting'
import { type App, rest, restart, startApp } from './phones'
import { median, type Result } from './results'

/** In milliseconds, on a cheap phone. A longer block would keep the next press waiting, too. */
const [PAINT, BLOCK] = [400, 200]

/** So few that each has a long history. */
const trained = exerciseIds.slice(0, 20)

interface Press {
  name: string
  /** Where the button is. */
  address: string
  /** What has to happen there first. */
  prepare?: (page: Page) => Promise<void>
  /**
   * A function, because the table is built before there is a page.
   */
  button: (page: Page) => Locator
  /**
   * A selector that must match nothing visible before the press: pressToPaint throws if it does.
   */
  awaited: string
}

const presses: Press[] = [
  {
    name: 'Returning to the 12th exercise of a workout',
    address: '/classic/training',
    // Indexes count from 0, so this is the fourth set of the twelfth exercise, the last one that
    // phoneOfLifter puts into the workout.
    button: (page) => page.getByTestId('return-to-workout-button'),
    awaited: '[data-testid=set-row-e11-s3]',
  },
  {
    name: '"Discard invalid sets" to its form',
    address: '/classic/training/new-workout',
    async prepare(page) {
      await page.getByTestId('add-set-button').last().click()
      await page.getByTestId('finish-workout-button').click()
    },
    button: (page) => page.getByRole('button', { name: 'Discard invalid sets' }),
    awaited: '[data-testid=submit-workout-button]',
  },
  {
    name: 'The history of an exercise',
    address: `/exercise/${trained[0]}`,
    button: (page) => page.getByRole('button', { name: 'Show exercise statistics' }),
    awaited: '[data-testid=history-chart]',
  },
  {
    name: 'The statistics',
    address: '/classic/profile',
    button: (page) => page.getByTestId('statistics-button'),
    awaited: '[data-testid="statistics.total_reps"]',
  },
  {
    name: 'A feed of 50 posts',
    address: '/classic/profile',
    button: (page) => page.getByRole('button', { name: 'Feed' }),
    awaited: '[role=article]',
  },
  {
    name: 'A chat of 400 messages',
    address: '/classic/messages',
    button: (page) => page.getByTestId('chat-row'),
    awaited: '[data-testid=message]',
  },
]

/** The presses that draw the most. */
export async function benchPresses(): Promise<Result[]> {
  await using app = await startApp()
  const page = await phoneOfLifter(app)
  const results: Result[] = []
  for (const press of presses) {
    await restart(page, press.address)
    // The first time also waits for the code of the screen.
    await visit(page, press)
    // These go on in the same running app, without a restart, so the code of the screen is already
    // loaded.
    const visits: Awaited<ReturnType<typeof visit>>[] = []
    for (const _ of range(3)) visits.push(await visit(page, press))
    const usual = (what: 'paint' | 'block') => median(visits.map((times) => times[what]))
    results.push(
      { name: press.name, value: usual('paint'), unit: 'ms', goal: PAINT },
      { name: 'Its longest block', value: usual('block'), unit: 'ms', goal: BLOCK },
    )
  }
  return results
}

/**
 * Expects the page at the address of the press and goes back there at the end, so that visits can
 * follow each other. The watch begins after the preparation, whose own presses therefore do not
 * count.
 */
async function visit(page: Page, { prepare, button, awaited }: Press) {
  await prepare?.(page)
  const blocks = await watchBlocks(page)
  const paint = await slowedDown(page, async () => {
    const time = await pressToPaint(button(page), awaited)
    // Still slowed down and watched, so a block that comes after the paint counts as well, though
    // not towards the paint time.
    await rest(page)
    return time
  })
  // The 0 covers a visit without long tasks, where Math.max of nothing would be -Infinity.
  const block = Math.max(0, ...(await blocks.jsonValue()))
  await page.goBack()
  await page.waitForTimeout(500)
  return { paint, block }
}

/**
 * Writes all records before the phone is made, so that the app finds them when it starts. The
 * workout in progress comes last, as it needs the page.
 */
async function phoneOfLifter(app: App) {
  const lifter = await signUp()
  // Each workout has six different exercises out of the 20, and they come up equally often: 1,000
  // workouts give each exercise 300 entries.
  app.fill((services) => addHistory(services, lifter.id, 1000, trained))
  await addChat(app, lifter, 400)
  const friend = await signUp()
  // The feed is filled by another account, which makes its profile public before it posts its 50
  // workouts.
  await friend.api.account.accountSettingsPublicProfilePut(true)
  for (const workout of longHistory(50, trained)) await friend.api.workouts.v2WorkoutPost(workout)
  const page = await app.phoneOf(lifter)

  const library = await lifter.api.exercises.exerciseGet()
  const weighted = library.filter(({ units }) => units.join() === 'WEIGHT,REPS')
  const done = { weight: '60', reps: '8', wasDone: true }
  const rows = weighted
    .slice(0, 12)
    .map((exercise) => ({ exercise, sets: [done, done, done, done] }))
  await resumeWorkout(page, rows)
  return page
}

/** Whatever keeps the page from answering for more than 50 ms. */
const watchBlocks = (page: Page) =>
  page.evaluateHandle(() => {
    // The handle points to this array inside the page. The observer goes on adding to it, and the
    // caller reads it only when the visit's work is done.
    const found: number[] = []
    const watch = new PerformanceObserver((list) =>
      found.push(...list.getEntries().map(({ duration }) => duration)),
    )
    watch.observe({ type: 'longtask' })
    return found
  })
