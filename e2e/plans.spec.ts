/*
 * Plays through the life of a training plan in a browser: it is found, started, corrected,
 * resumed, cloned, sent and deleted. The tests prepare plans, sessions and logs through the api
 * client of an account, load the plan's page with open(), act there as a user does, and compare
 * the result with the screen or with what the server holds. What a test wants to find on the page
 * has to be posted before that load. Several expected weights follow from the two goals of
 * addBenchPlan(), 70 and 80 % of a maximum.
 */
import type { Page } from '@playwright/test'
import type { WorkoutProgramDto } from '#/api'
import { testBlocks, testDaySessions, testPlanRow } from '#/workout/plans/testPlan'
import { plan as planCommand, planSession, workout } from '../server/testing/fixtures'
import { type Account, expect, signUp, test } from './fixtures'
import { button, expectScreen } from './inSight'
import { startUpEnded } from './waiting'
import { cell, loadLibrary, setRow, typeKeys } from './workoutSteps'

/**
 * Goes to the plan by its address rather than by clicks, so a test can call it a second time to
 * get out of a workout it has just begun.
 */
async function open(page: Page, { id }: WorkoutProgramDto) {
  await page.goto(`/classic/training/plan/${id}`)
  await startUpEnded(page)
}

/**
 * Asks the server, not the page. Tests that have just clicked poll it, as the screen can change
 * before the new status is stored. An account without sessions gives [].
 */
const statuses = async ({ api }: Account) =>
  (await api.planSessions.v2WorkoutProgramSessionGet()).map(({ planStatus }) => planStatus)

/** Two weeks of one day: five repetitions of the bench press at 70 %, then at 80 %. */
async function addBenchPlan(me: Account) {
  const bench = (await loadLibrary(me))('Barbell Bench Press')
  // The day counts on from week to week, which gives 60 + 10 * 1 = 70 in week 1 and 60 + 10 * 2 =
  // 80 in week 2.
  const blocks = testBlocks([[1, 1]], (day) => [
    testPlanRow(bench.id, 1, { minReps: 5, maxReps: 5, goalPercent: 60 + 10 * day }),
  ])
  const command = planCommand({ name: { en: 'Bench' }, loadIndicator: 'ONE_RM', blocks })
  return { bench, plan: await me.api.plans.workoutProgramPost(command) }
}

test('a featured plan is found in the catalogue and started', async ({ page, signIn }) => {
  const me = await signIn()
  await page.goto('/classic/training/workout-plan-list')
  await startUpEnded(page)
  // The capitals check that case doesn't matter. The plan that doesn't match has to vanish, or the
  // next click would say nothing about the filter.
  await page.getByPlaceholder('Search').fill('BEGINNER')
  await expect(page.getByRole('button', { name: 'Strength Peak' })).toBeHidden()
  await page.getByRole('button', { name: 'Ultimate Beginner' }).click()
  await button(page, 'Start Workout Plan').click()
  await expectScreen(page, 'NewWorkout')
  await expect.poll(() => statuses(me)).toEqual(['Active'])
})

test('any day starts from the sheet, with weights from the baseline', async ({ page, signIn }) => {
  const me = await signIn()
  const { plan, bench } = await addBenchPlan(me)
  // A single repetition at 110 kg makes 110 the maximum itself, with no estimate in between.
  const progresses = [{ exerciseId: bench.id, weight: 110, reps: 1, createdAt: 1 }]
  await me.api.planSessions.v2WorkoutProgramSessionPost(
    planSession({ workoutPlanId: plan.id, progresses }),
  )
  await open(page, plan)
  await expect(page.getByText('PLAN STARTED').visible()).toBeVisible()
  await button(page, 'More options').last().click()
  const sheet = page.getByRole('dialog')
  await sheet.getByRole('tab', { name: 'Week 2' }).click()
  await sheet.getByRole('button', { name: 'Workout 2' }).click()
  // 80 % of 110 is 88. The first week would give 77, so the figure also proves which day was
  // started.
  await expect(cell(page, 'weight', 0, 0)).toHaveText('88')

  await open(page, plan)
  await button(page, 'Return to current Workout').click()
  await expectScreen(page, 'NewWorkout')
})

test('a baseline that was typed wrong is corrected after days were done', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  const { plan, bench } = await addBenchPlan(me)
  // The first day counts as done, so the correction has to reach a day in the middle of a running
  // session.
  await me.api.planSessions.v2WorkoutProgramSessionPost(
    planSession({
      workoutPlanId: plan.id,
      progresses: [{ exerciseId: bench.id, weight: 8.75, reps: 7, createdAt: 1 }],
      workoutProgramDaySessions: testDaySessions('1 1 1'),
    }),
  )
  await open(page, plan)
  await page.getByRole('img', { name: 'Active' }).click({ button: 'right' })
  await page.getByRole('menuitem', { name: '1RM Test' }).click()
  await expect(button(page, 'reps: 7')).toBeVisible()
  await button(page, 'Weight: 8.75 kg').click()
  // Four deletions clear the four characters of 8.75.
  await typeKeys(page, '⌫⌫⌫⌫87.5⏎')
  await expect(page.getByText('~ 1RM 107kg')).toBeVisible()
  // Leaving with an unsaved correction must ask first. Escape closes the question and keeps the
  // correction, which the save below needs.
  await page.goBack()
  await expect(button(page, 'Discard changes')).toBeVisible()
  await page.keyboard.press('Escape')
  // The second click must do no harm: the page has to stay where the next workout can be started.
  await button(page, 'Save').dblclick()
  // The second day comes next. 0.8 * 107 is 85.6, which the cell shows rounded to 85.5.
  await button(page, /^Start next workout/i).click()
  // 80 % of 107.
  await expect(cell(page, 'weight', 0, 0)).toHaveText('85.5')
})

test('a plan counts with the maximum that was typed, or that a rated set lets expect', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  const { plan, bench } = await addBenchPlan(me)
  const log = workout({ [bench.id]: [[88, 5]] })
  // The rating has to be on the set before the log is posted, and the log posted before the plan
  // opens, for the form to suggest a maximum from it.
  log.workoutExercises[0]!.sets[0]!.rpe = 8.5
  await me.api.workouts.v2WorkoutPost(log)
  await open(page, plan)
  await button(page, 'Start Workout Plan').click()
  await button(page, /^reps/).click()
  // With one repetition the weight asked for is the maximum, so the hint can name 107 kg directly.
  await typeKeys(page, '1')
  await expect(page.getByText('@1RM: 107 kg')).toBeVisible()
  // Enter moves on to the weight. The typed 115 wins over the suggested 107, and there is nothing
  // to accept.
  await typeKeys(page, '⏎115')
  await expect(page.getByText('~ 1RM 115kg')).toBeVisible()
  await expect(button(page, 'Accept')).toBeHidden()

  // Emptying the field brings the suggestion back.
  await typeKeys(page, '⌫⌫⌫')
  await button(page, 'Accept').click()
  await expect(page.getByText('~ 1RM 107kg')).toBeVisible()
  // Week 1 asks for 70 %: 0.7 * 107 is 74.9, shown as 75.
  await button(page, 'Hide keyboard').click()
  await button(page, 'Start Workout Plan').click()
  // 70 % of 107.
  await expect(cell(page, 'weight', 0, 0)).toHaveText('75')
})

test('a plan opens at the day done last that is still in it', async ({ page, signIn }) => {
  const me = await signIn()
  const { plan } = await addBenchPlan(me)
  // Days count from 1 in this plan, so '0 0 0' matches none and must be passed over, though it is
  // listed last. That leaves the day in week 2.
  const workoutProgramDaySessions = testDaySessions('1 2 2', '0 0 0')
  await me.api.planSessions.v2WorkoutProgramSessionPost(
    planSession({ workoutPlanId: plan.id, workoutProgramDaySessions }),
  )
  await open(page, plan)
  await expect(page.getByRole('tab', { name: 'Week 2' })).toHaveAttribute('aria-selected', 'true')
})

test('a day that went otherwise last time can go that way again', async ({ page, signIn }) => {
  const me = await signIn()
  const { plan, bench } = await addBenchPlan(me)
  // 77 kg is the planned set, 70 % of 110, and 60 x 8 was done in addition. The day session below
  // needs the id of this log.
  const log = await me.api.workouts.v2WorkoutPost(
    workout({
      [bench.id]: [
        [60, 8],
        [77, 5],
      ],
    }),
  )
  const session = planSession({
    workoutPlanId: plan.id,
    progresses: [{ exerciseId: bench.id, weight: 110, reps: 1, createdAt: 1 }],
    workoutProgramDaySessions: testDaySessions('1 1 1').map((day) => ({
      ...day,
      workoutId: log.id,
    })),
  })
  await me.api.planSessions.v2WorkoutProgramSessionPost(session)
  await open(page, plan)
  await page
    .getByRole('button', { name: /1 Workout/ })
    .first()
    .click()
  await expect(page.getByTestId('workout-log-row')).toHaveCount(1)
  await page.goBack()

  // Cancelling must not settle the question: the second press has to offer the choice again.
  await button(page, 'Start Next Workout').click()
  await button(page, 'Cancel').click()
  await button(page, 'Start Next Workout').click()
  await button(page, 'Continue with last workout').click()
  // The planned set stays the last.
  await expect(cell(page, 'weight', 0, 1)).toHaveText('88')
  // The extra set is taken over in front, so the planned one sits at index 1 with 80 % of 110,
  // next to what was done in its place last time.
  await expect(setRow(page, 0, 1)).toContainText('77 x 5')
})

for (const { column, goal, shown } of [
  { column: 'tempo', goal: { tempo: '31X0' }, shown: '31X0' },
  { column: 'intensity scale', goal: { goalPercent: 8 }, shown: '@2' },
]) {
  test(`a plan offers the hidden column for its ${column}`, async ({ page, signIn }) => {
    const me = await signIn()
    const bench = (await loadLibrary(me))('Barbell Bench Press')
    const blocks = testBlocks([[1]], () => [
      testPlanRow(bench.id, 1, { minReps: 5, maxReps: 5, ...goal }),
    ])
    const plan = await me.api.plans.workoutProgramPost(
      planCommand({ loadIndicator: 'RPE', blocks }),
    )
    const progresses = [{ exerciseId: bench.id, weight: 110, reps: 1, createdAt: 1 }]
    await me.api.planSessions.v2WorkoutProgramSessionPost(
      planSession({ workoutPlanId: plan.id, progresses }),
    )
    // An init script runs before the page's own scripts on later navigations, so it has to be
    // added before open() for the app to start with the setting.
    await page.addInitScript(() =>
      localStorage.setItem('settings\\workout_settings.show_rpe', 'false'),
    )
    await open(page, plan)
    await button(page, 'Start Next Workout').click()
    await button(page, `Enable ${column}`).click()
    await expect(setRow(page, 0, 0)).toContainText(shown)
  })
}

test('a session is abandoned, resumed and removed', async ({ page, signIn }) => {
  const me = await signIn()
  const { plan } = await addBenchPlan(me)
  await me.api.planSessions.v2WorkoutProgramSessionPost(planSession({ workoutPlanId: plan.id }))
  await open(page, plan)
  // The picture is named after the status, so looking for it also waits until the page shows the
  // result of the previous step.
  async function choose(status: string, entry: string) {
    await page.getByRole('img', { name: status }).click({ button: 'right' })
    await page.getByRole('menuitem', { name: entry }).click()
  }

  await choose('Active', 'Abandon session')
  await button(page, 'Abandon').click()
  await expect(button(page, 'Start Workout Plan')).toBeVisible()
  await choose('Abandoned', 'Resume session')
  await choose('Active', 'Abandon session')
  await button(page, 'Abandon').click()
  await expect.poll(() => statuses(me)).toEqual(['Abandoned'])
  await choose('Abandoned', 'Remove session')
  await button(page, 'Delete').click()
  await expect.poll(() => statuses(me)).toEqual([])
})

test('a plan is cloned, given a photo and deleted', async ({ page, context, signIn }) => {
  const me = await signIn()
  await addBenchPlan(me)
  await page.goto('/classic/training/my-workout-plan-list')
  // Without exact, 'Bench' would match longer names that contain it too, such as that of the copy
  // made below.
  await page.getByText('Bench', { exact: true }).visible().click()
  async function choose(entry: string) {
    await button(page, 'More options').first().click()
    await page.getByRole('menuitem', { name: entry }).click()
  }

  // Holds the clone request until answer() is called. Later requests to this address pass at once,
  // as the promise stays resolved.
  const { promise: isHeld, resolve: answer } = Promise.withResolvers<void>()
  await page.route('**/workout/program', (route) => isHeld.then(() => route.continue()))
  await choose('Clone')
  // The spinner proves that the request is under way. Going back now must not lose the copy, whose
  // page still has to open.
  await page.getByTestId('modal-spinner').waitFor()
  await page.goBack()
  answer()
  await expect(page.getByRole('heading', { name: 'Bench Copy 1' })).toBeVisible()
  // This wait and the one for the upload begin before the action that triggers them, or the event
  // could pass unheard.
  const picker = page.waitForEvent('filechooser')
  await choose('Add photo')
  const uploaded = page.waitForEvent('requestfinished', (sent) => sent.url().endsWith('/image'))
  await (await picker).setFiles('server/startingData/pictures/barbell.webp')
  await uploaded
  // Reads the first plan of the list, so the check depends on the copy being listed there.
  const photo = async () => (await me.api.plans.workoutProgramGet())[0]?.image
  await expect.poll(photo).toBeTruthy()

  // The failed removal must leave the entry usable, so that the same choice succeeds once the
  // network is back.
  await context.setOffline(true)
  await choose('Remove photo')
  await expect(page.getByText('Unexpected error').first()).toBeVisible()
  await context.setOffline(false)
  await choose('Remove photo')
  await expect.poll(photo).toBeFalsy()

  await choose('Delete')
  await button(page, 'Delete').click()
  await expectScreen(page, 'MyWorkoutPlanList')
  await expect(page.getByText('Bench Copy 1')).toHaveCount(0)
  await expect(page.getByText('Bench', { exact: true }).visible()).toBeVisible()
})

test("a plan sent to a friend is shown to them, but isn't theirs", async ({
  page,
  signIn,
  openBrowser,
}) => {
  test.slow()
  const [me, friend] = [await signIn(), await signUp()]
  const { plan } = await addBenchPlan(me)
  // The friend is picked by name in the dialog for sending, so the chat between the two is created
  // first.
  await me.api.chats.chatCreatePost({ participantIds: [me.id, friend.id] })
  await open(page, plan)
  await button(page, 'More options').first().click()
  await page.getByRole('menuitem', { name: 'Send' }).click()
  await page
    .getByRole('dialog')
    .getByText(friend.user.displayName || friend.user.userName)
    .first()
    .click()
  await expect(page.getByText('Workout program has been sent')).toBeVisible()

  const other = await openBrowser(friend)
  await open(other, plan)
  await expect(button(other, 'Start Workout Plan')).toBeVisible()
  await button(other, 'More options').first().click()
  // An array has to match in number and order, so this also rules out entries to edit or delete
  // the plan.
  await expect(other.getByRole('menuitem')).toHaveText([/Clone/, /Send/])
  await other.goto('/classic/training/my-workout-plan-list')
  await expect(other.getByText('Start Planning').filter({ visible: true })).toBeVisible()
})
