/*
 * Measures how a coach's list of pupils copes with length, on one phone with 10 pupils and one
 * with 200. Both are filled first; then the time to the list is taken on each through `byTurns`,
 * and the long list alone is scrolled for blank rows.
 */
import type { Page } from '@playwright/test'
import { range } from '#/utils/lists'
import { signUp } from '../../e2e/accounts'
import { addHistory } from './backend/fill'
import { blankFrames } from './painting'
import { type App, byTurns, rest, startApp } from './phones'
import type { Result } from './results'

const ROW = '[data-testid="pupil-row"]'

export async function benchPupils(): Promise<Result[]> {
  await using app = await startApp()
  const phones = { short: await coachPhone(app, 10), long: await coachPhone(app, 200) }
  const compare = await byTurns(phones, async (page) => {
    await rest(page)
    return { start: await startToList(page) }
  })
  // At once, while the workouts of the pupils are still arriving.
  const blank = await blankFrames(ROW, phones.long)
  return [
    ...compare('start', 'From the start to the list of 200 pupils', 10),
    { name: 'Frames of a fast scroll with a blank row', value: blank, unit: '', goal: 0 },
  ]
}

/**
 * Each pupil gets 20 workouts, so the long phone's coach ends up with 200 × 20 = 4,000 of them.
 */
async function coachPhone(app: App, pupils: number) {
  const coach = await signUp({ role: 'coach' })
  for (const index of range(pupils)) {
    const userInfo = { fullName: `Pupil ${index}` }
    const { pupilId } = await coach.api.coaching.trainerPost({ userInfo })
    app.fill((services) => addHistory(services, pupilId, 20))
  }
  return app.phoneOf(coach)
}

async function startToList(page: Page) {
  await page.goto('/coach/pupils', { waitUntil: 'commit' })
  // The page reads its own clock, which starts with the navigation. A missing or hidden row gives
  // a falsy value, so the wait goes on.
  const shownAt = await page.waitForFunction(
    (row) => document.querySelector(row)?.checkVisibility() && performance.now(),
    ROW,
  )
  return Number(await shownAt.jsonValue())
}
