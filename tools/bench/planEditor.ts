/*
 * Measures the plan editor with a large plan: opening it, changing week or block, opening a day,
 * scrolling and typing. The plan is saved through the API, turned into a stored draft in this
 * process and copied into the browser's storage. Five visits then each start the app anew and find
 * that draft, and their times are pooled into the results.
 */
import { expect, type Page } from '@playwright/test'
import type { WorkoutProgramDto } from '#/api'
import { storage } from '#/platform/storage'
import { useNewWorkoutProgramStore } from '#/state/plans/draft/draftStores'
import { range, sum } from '#/utils/lists'
import { testBlocks, testPlanRow } from '#/workout/plans/testPlan'
import { signUp } from '../../e2e/accounts'
import { writeSnapshot } from '../../e2e/browserStorage'
import { plan } from '../../server/testing/fixtures'
import { exerciseIds } from './backend/fill'
import { blankFrames, keysToPaint, NO_WAIT, pressToPaint, TWO_FRAMES } from './painting'
import { rest, restart, startApp } from './phones'
import { median, nearlyWorst, type Result } from './results'

/**
 * Shifts by one exercise a day: day 0 takes the ids 0 to 7, day 1 the ids 1 to 8.
 */
const rowsOf = (day: number) =>
  range(8).map((row) => testPlanRow(exerciseIds[day + row]!, 4, { minReps: 8, maxReps: 12 }))

/**
 * Four blocks of four weeks with five days each: 80 days.
 */
const fourBlocks = testBlocks(
  range(4).map(() => [5, 5, 5, 5]),
  rowsOf,
)

const DAY = '[data-testid="draft-day"]'

export async function benchPlanEditor(): Promise<Result[]> {
  await using app = await startApp()
  const lifter = await signUp()
  const saved = await lifter.api.plans.workoutProgramPost(plan({ blocks: fourBlocks }))
  const page = await app.phoneOf(lifter)
  await leaveAsDraft(page, saved)
  const visits: Awaited<ReturnType<typeof visitEditor>>[] = []
  for (const _ of range(5)) visits.push(await visitEditor(page))

  const row = (name: string, value: number, goal = NO_WAIT) => ({ name, value, unit: 'ms', goal })
  // Flattens single numbers and lists alike: five visits give five values for "opening" but
  // fifteen for "tabs".
  const all = (step: keyof (typeof visits)[number]) => visits.flatMap((times) => times[step])
  return [
    row('Opening a plan of 80 days in the editor', median(all('opening'))),
    row('Another week or block of it', median(all('tabs'))),
    row('Opening one of its days', median(all('day'))),
    {
      name: 'Frames of a fast scroll with a blank row',
      value: sum(all('blank')),
      unit: '',
      goal: 0,
    },
    row('A key in a set, 95th percentile', nearlyWorst(all('keys')), TWO_FRAMES),
  ]
}

/** The draft of a new plan is the harder case: it is kept on the device. */
async function leaveAsDraft(page: Page, saved: WorkoutProgramDto) {
  // The key under which the draft's store saves itself; the app in the browser reads the same one.
  const name = 'workout-program-creator-storage'
  useNewWorkoutProgramStore.getState().loadWorkoutProgramDto(saved)
  // The store may save a moment after it has loaded the plan, so this waits until there is
  // something to copy.
  await expect.poll(() => storage.stateStorage.getItem(name)).not.toBeNull()
  await writeSnapshot(page, name, storage.stateStorage.getItem(name)!)
}

async function visitEditor(page: Page) {
  await restart(page, '/classic/training/my-workout-plan-list')
  const opening = await pressToPaint(page.getByRole('button', { name: 'Add', exact: true }), DAY)

  const tabs: number[] = []
  // The first day that each tab shows, counted through the whole plan. Week 2 begins after five
  // days, with 6; Block 2 after twenty, with 21; its Week 3 another ten days later, with 31.
  for (const [name, day] of [
    ['Week 2', 6],
    ['Block 2', 21],
    ['Week 3', 31],
  ] as const) {
    // Days are on the screen before the press as well, so only the text tells the new ones from
    // the old.
    tabs.push(await pressToPaint(page.getByRole('tab', { name }), DAY, `Workout ${day}`))
  }

  const set = '[data-testid="set-row-e0-s0"]'
  const day = await pressToPaint(page.locator(DAY).first(), set)
  await rest(page)
  const blank = await blankFrames('[data-testid^="exercise-row"]', page)
  await page.locator(set).getByRole('button', { name: 'Minimum' }).click()
  await rest(page)
  // Both digits are deleted again, so each of the five rounds starts from the same value. That
  // makes 20 keys a visit and 100 in all for the percentile.
  const typing = range(5).flatMap(() => ['1', '0', 'Backspace', 'Backspace'])
  return { opening, tabs, day, blank, keys: await keysToPaint(page, typing) }
}
