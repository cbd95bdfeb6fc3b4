/*
 * Plays a coach at work in a browser: assigning plans, logging and correcting workouts, weighing,
 * taking notes and writing to pupils, in narrow windows and in wide ones that show a list beside
 * the page. The tests build coaches, lifters and their relations through api clients and go to a
 * pupil with openPupil(). The same clients then act as a second device, whose changes must reach
 * the open page. Results are checked on the screen and often on the server as well. The small
 * helpers at the top pick visible elements, as several screens can be in the page at once.
 */
import type { Locator, Page } from '@playwright/test'
import { DATE_IN_MILIS } from '#/utils/dates'
import { range } from '#/utils/lists'
import { femaleFront } from '#/visualization/drawings/femaleFront'
import { testBlocks, testPlanRow } from '#/workout/plans/testPlan'
import { plan, workout } from '../server/testing/fixtures'
import { pickExercises } from './exerciseSteps'
import { type Account, expect, signUp, test } from './fixtures'
import { logUnseen } from './history'
import { expectScreen } from './inSight'
import { startUpEnded, watchPushes } from './waiting'
import {
  cell,
  cutBackend,
  loadLibrary,
  openExerciseOptions,
  setsOf,
  storedWorkout,
  typeKeys,
} from './workoutSteps'

const BENCH = 'Barbell Bench Press'

/**
 * The last visible match is taken because the list of pupils stands earlier in the page than the
 * pane beside it. Playwright ignores exact when the name is a RegExp; for a string it asks for the
 * whole name in the same case.
 */
const shown = (page: Page, role: 'button' | 'tab' | 'switch', name: string | RegExp) =>
  page.getByRole(role, { name, exact: true }).filter({ visible: true }).last()
const press = (page: Page, name: string | RegExp) => shown(page, 'button', name).click()
const openTab = (page: Page, name: string) => shown(page, 'tab', name).click()
/**
 * Without exact a part of the name is enough and case doesn't matter, so 'Add workout' and 'Add
 * Workout' find the same entry.
 */
const choose = (page: Page, name: string) => page.getByRole('menuitem', { name }).click()
const all = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true })

async function openPupil(page: Page, id: string) {
  // Watching begins before the page loads, or the subscription could be missed. Waiting for it
  // lets a test change something on the server right after this call and expect the page to hear
  // of it.
  const pushes = watchPushes(page)
  await page.goto(`/coach/pupils/profile/${id}`)
  await pushes.subscribed()
  await startUpEnded(page)
}

async function fromMenu(page: Page, entry: string) {
  // Beside a pane the list of pupils has a menu too, and has it earlier.
  const isSplit = page.viewportSize()!.width >= 600
  // press() takes the last button that exists at that moment. Without waiting for the second one,
  // it could open the menu of the list while the pane is still loading.
  if (isSplit) await page.getByRole('button', { name: 'More options' }).nth(1).waitFor()
  await press(page, 'More options')
  await choose(page, entry)
}

/**
 * The invitation returns the id of the relation, and the lifter accepts by that id. The returned
 * account is therefore a full pupil, not one who is still waiting for acceptance.
 */
async function coachedLifter(coach: Account) {
  const lifter = await signUp()
  const { id } = await coach.api.coaching.trainerPupilInvitePost({ pupilId: lifter.id })
  await lifter.api.coaching.trainerInvitationRelationIdAcceptPost(id)
  return lifter
}

async function addPlan(coach: Account, name: string) {
  const bench = (await loadLibrary(coach))(BENCH)
  // [[2]] is one week of two days. The row has repetitions but no goal for the weight, so no
  // maximum is asked for.
  const blocks = testBlocks([[2]], () => [testPlanRow(bench.id, 1, { minReps: 5, maxReps: 5 })])
  return coach.api.plans.workoutProgramPost(plan({ name: { en: name }, blocks }))
}

/**
 * The server lists featured plans as well, which would spoil the counts of what was assigned or
 * copied.
 */
const ownPlans = async ({ api }: Account) =>
  (await api.plans.workoutProgramGet()).filter(({ isFeatured }) => !isFeatured)

/**
 * Starts at the weight of the first set, and Enter moves on to the repetitions: '60⏎5⏎' gives 60 x
 * 5. A set that has a weight already needs deletions first.
 */
async function typeSet(page: Page, keys: string) {
  await cell(page, 'weight', 0, 0).click()
  await typeKeys(page, keys)
}

/** The text of what lies over everything else near the top of the list. */
const textAtTop = (list: Locator) =>
  list.evaluate((element) => {
    // Both calls measure from the corner of the viewport, so the point lies 30 px to the right of
    // the list's corner and 20 px below it. If nothing is there, the result is undefined.
    const { x, y } = element.getBoundingClientRect()
    return document.elementFromPoint(x + 30, y + 20)?.textContent
  })

// One width is below the 600 px that fromMenu() takes as the limit for two panes, the other above
// it, so the same steps run in both layouts.
for (const [device, viewport] of [
  ['phone', { width: 390, height: 844 }],
  ['laptop', { width: 1280, height: 800 }],
] as const) {
  test.describe(`on a ${device}`, () => {
    test.use({ viewport })

    test('a coach assigns a copy of a plan and logs its first day', async ({ page, signIn }) => {
      test.slow()
      const coach = await signIn({ role: 'coach' })
      const lifter = await coachedLifter(coach)
      // The gender is set on the lifter, so that the figure in the workout can show whose body is
      // drawn: the pupil's, not the coach's.
      await lifter.api.user.userPut({ gender: 'Female' })
      const original = await addPlan(coach, 'Bench')
      await openPupil(page, lifter.id)

      await press(page, 'Assign workout plan')
      await press(page, /^Bench/)
      await press(page, /Add notes/i)
      await page.getByRole('textbox', { name: 'Notes' }).fill('Slowly')
      await press(page, 'Save')
      await expect(shown(page, 'button', /Slowly/)).toBeVisible()
      // The notes belong to an assignment that isn't submitted yet, so going back must ask. Escape
      // stays on the form with the notes in place.
      await page.goBack()
      await expect(shown(page, 'button', 'Discard changes')).toBeVisible()
      await page.keyboard.press('Escape')
      await shown(page, 'switch', 'Make a copy').click()
      // Only the first request to assign is cut off, because of times: 1. The retry must not copy
      // the plan a second time: the coach should own 2 plans, the original and one copy, where
      // another copy would make 3.
      await page.route('**/workout-plan/assign', (route) => route.abort(), { times: 1 })
      await press(page, 'Submit')
      await expect(page.getByTestId('toastText')).toContainText('Unexpected error')
      await press(page, 'Submit')
      await expect(shown(page, 'tab', 'Overview')).toBeVisible()
      expect(await ownPlans(coach)).toHaveLength(2)
      const [assigned] = await ownPlans(lifter)
      expect(assigned).toMatchObject({ assignments: [{ notes: 'Slowly' }] })
      expect(assigned?.id).not.toBe(original.id)

      await press(page, /Bench/)
      await press(page, /^Start workout\s+\S+ 1/i)
      await typeSet(page, '60⏎5⏎')
      // The drawing is recognised by its viewBox, read from the drawing itself so that the two
      // can't drift apart.
      const herFigure = page.locator(`svg[viewBox="${femaleFront.viewBox.join(' ')}"]`)
      await expect(herFigure.filter({ visible: true })).toBeVisible()
      // The typed set must outlive a reload. Starting the same day again then offers a way back to
      // it instead of an empty workout.
      await page.reload()
      await press(page, /^Start workout\s+\S+ 1/i)
      await press(page, 'Return to current Workout')
      await press(page, 'Save')
      await expectScreen(page, 'WorkoutPlanDetails')
      const logged = await storedWorkout(lifter)
      expect(setsOf(logged)).toEqual(['60x5'])
      // Saving must also tie day 1 of the plan to this very workout. The session is polled, as it
      // may be stored after the log.
      await expect
        .poll(() => lifter.api.planSessions.v2WorkoutProgramSessionGet())
        .toMatchObject([{ workoutProgramDaySessions: [{ workoutId: logged.id, dayNumber: 1 }] }])
      // The log belongs to the lifter, even though the coach typed it.
      expect(await coach.api.workouts.workoutGet()).toEqual([])

      await openPupil(page, lifter.id)
      await shown(page, 'button', /Bench/).click({ button: 'right' })
      await choose(page, 'Edit notes')
      await page.getByRole('textbox').fill('Faster')
      // Holds the request so that the step back surely falls into the time of saving. Once the
      // notes are stored there is nothing left to discard, and the question has to go away by
      // itself.
      const asked = Promise.withResolvers<void>()
      await page.route('**/workout-plan/notes', (route) =>
        asked.promise.then(() => route.continue()),
      )
      await press(page, 'Save')
      await page.goBack()
      await expect(shown(page, 'button', 'Discard changes')).toBeVisible()
      asked.resolve()
      await expect(shown(page, 'button', 'Discard changes')).toBeHidden()
      await expect
        .poll(() => ownPlans(lifter))
        .toMatchObject([{ assignments: [{ notes: 'Faster' }] }])
      await shown(page, 'button', /Bench/).click({ button: 'right' })
      await choose(page, 'Unpin plan')
      await expect(shown(page, 'button', 'Assign workout plan')).toBeVisible()
    })

    test('the details close when their pupil is deleted', async ({ page, signIn }) => {
      const { api } = await signIn({ role: 'coach' })
      const command = { trainerPupilInfo: { pupilName: 'Ida' }, userInfo: {} }
      const { pupilId } = await api.coaching.trainerPost(command)
      await api.coaching.trainerPupilPupilIdArchivePut(pupilId)
      await openPupil(page, pupilId)
      await shown(page, 'tab', 'Overview').waitFor()
      await fromMenu(page, 'Delete')
      await press(page, 'Delete')
      await expect.poll(() => api.coaching.trainerPupilGet()).toEqual([])
      // The page must close with the deletion. If it stayed, it would belong to a pupil who no
      // longer exists and could end in the message checked next.
      await expect(shown(page, 'tab', 'Overview')).toBeHidden()
      await expect(page.getByText('User not found')).toBeHidden()
    })

    test("a lifter's workout arrives, and is corrected and repeated", async ({ page, signIn }) => {
      test.slow()
      const coach = await signIn({ role: 'coach' })
      const lifter = await coachedLifter(coach)
      const bench = (await loadLibrary(coach))(BENCH)
      await openPupil(page, lifter.id)
      await openTab(page, 'Logs')
      // The list is seen empty first, so the row clicked below must have arrived while the page
      // was open.
      await expect(all(page, 'pupil-workout-list')).toContainText('No results')

      const startedAt = Date.now() - DATE_IN_MILIS.ONE_DAY
      await lifter.api.workouts.v2WorkoutPost(workout({ [bench.id]: [[60, 5]] }, { startedAt }))
      await all(page, 'workout-log-row').click()
      await fromMenu(page, 'Edit workout')
      const logged = await storedWorkout(lifter)
      // The lifter renames the workout while the coach has the form open. Nothing has been typed
      // there yet, so the form has to take over the new name.
      await lifter.api.workouts.v2WorkoutPut({ ...logged, name: 'Heavy', updatedAt: Date.now() })
      await expect(page.getByPlaceholder('Workout name')).toHaveValue('Heavy')
      // One deletion turns 60 into 6, and the 5 makes it 65.
      await typeSet(page, '⌫5⏎')
      // The first step back closes the keyboard and stays on the form. The second would leave the
      // form with unsaved changes, so it must ask.
      await page.goBack()
      await expect(page.getByTestId('workout-keyboard')).toBeHidden()
      await page.goBack()
      await expect(page.getByRole('button', { name: 'Discard changes' })).toBeVisible()
      await page.keyboard.press('Escape')
      await press(page, 'Save')
      await expect.poll(async () => setsOf(await storedWorkout(lifter))).toEqual(['65x5'])
      const corrected = await storedWorkout(lifter)
      // The change builds on the corrected workout, so it carries 65x5 along. The open page has to
      // show the new notes without a reload.
      await lifter.api.workouts.v2WorkoutPut({ ...corrected, notes: 'Easy', updatedAt: Date.now() })
      await expect(page.getByText('Easy').last()).toBeVisible()

      await fromMenu(page, 'Repeat workout')
      await typeSet(page, '70⏎3⏎')
      // The save fails while the backend is cut off, and the typed set has to stay. The second
      // press must then store one workout: the lifter ends up with 2, the original and the
      // repeated one.
      const reconnect = await cutBackend(page)
      await press(page, 'Save')
      await expect(page.getByTestId('toastText')).toContainText('Unexpected error')
      reconnect()
      await press(page, 'Save')
      const repeated = await storedWorkout(lifter, 2)
      expect(setsOf(repeated)).toEqual(['70x3'])
      // The page has to move on to the new workout's address, or a later edit would hit the one
      // that was repeated.
      await expect(page, 'not the old log').toHaveURL(RegExp(repeated.id))
      await all(page, 'header-back').last().click()
      await expect(all(page, 'workout-log-row')).toHaveCount(2)

      await fromMenu(page, 'Add workout')
      await page.getByTestId('add-exercise-button').click()
      await pickExercises(page, [BENCH])
      const row = page.getByTestId('set-row-e0-s0')
      // The set is filled in from the last workout, 70x3, before anything is typed.
      await expect(row).toContainText('70')
      await page.reload()
      await fromMenu(page, 'Add workout')
      await press(page, 'Return to current Workout')
      await expect(row).toContainText('70')
      await page.goBack()
      await fromMenu(page, 'Add workout')
      // Starting anew drops the draft that has just survived a reload, so its exercise must be
      // gone.
      await press(page, 'Start new Workout')
      await expect(page.getByTestId('add-exercise-button')).toBeVisible()
      await expect(row).toBeHidden()
    })
  })
}

test('a coach of two pupils at once leaves the workout of each, and finds it on their page', async ({
  page,
  signIn,
}) => {
  const { api } = await signIn({ role: 'coach' })
  const add = (pupilName: string) =>
    api.coaching.trainerPost({ trainerPupilInfo: { pupilName }, userInfo: {} })
  const [ida, eve] = [await add('Ida'), await add('Eve')]
  for (const [{ pupilId }, keys] of [
    [ida, '50⏎8⏎'],
    [eve, '60⏎5⏎'],
  ] as const) {
    await openPupil(page, pupilId)
    // In the second round the first pupil's workout is still unfinished, yet it must not be
    // offered on this page.
    await expect(all(page, 'return-to-workout-button')).toBeHidden()
    await fromMenu(page, 'Add workout')
    await press(page, 'Add Exercise')
    await pickExercises(page, [BENCH])
    await typeSet(page, keys)
    // Cancel leaves the workout but keeps what was typed, which both returns below depend on.
    await press(page, 'Cancel')
    await expectScreen(page, 'PupilDetails')
  }
  // The loop ended on the second pupil's page, hence 60. Saving finishes this workout and leaves
  // the other pupil's 50 alone.
  await press(page, 'Return to Workout')
  await expect(cell(page, 'weight', 0, 0)).toHaveText('60')
  await press(page, 'Save')
  await expectScreen(page, 'PupilDetails')
  await expect(all(page, 'return-to-workout-button')).toBeHidden()

  await openPupil(page, ida.pupilId)
  await press(page, 'Return to Workout')
  await expect(cell(page, 'weight', 0, 0)).toHaveText('50')
  await press(page, 'Cancel')
  await fromMenu(page, 'Add workout')
  // The new workout replaces the one with 50 kg, and cancelling it while empty leaves nothing to
  // return to. Adding a workout after that opens the form straight away, with no question.
  await press(page, 'Start new Workout')
  await press(page, 'Cancel')
  await expect(all(page, 'return-to-workout-button')).toBeHidden()
  await fromMenu(page, 'Add workout')
  await expectScreen(page, 'NewPupilWorkout')
})

test("a pupil's new workout is one in two windows, whose views are their own", async ({
  page,
  context,
  signIn,
}) => {
  test.slow()
  const coach = await signIn({ role: 'coach' })
  const lifter = await coachedLifter(coach)
  // A second page of the same context shares the browser's storage with the first, as two windows
  // of one user do.
  const other = await context.newPage()
  await openPupil(page, lifter.id)
  await fromMenu(page, 'Add workout')
  await page.getByTestId('add-exercise-button').click()
  await pickExercises(page, [BENCH])
  await typeSet(page, '70⏎8⏎')

  // The second window starts in the classic view, and the first has to remain in the coach's.
  await other.goto('/classic/training')
  await expectScreen(other, 'TrenvoScreen')
  await openPupil(other, lifter.id)
  await fromMenu(other, 'Add workout')
  await press(other, 'Return to current Workout')
  // The windows take turns: set 1 is typed in the second window and read in the first, set 2 the
  // other way round. Waiting for the set to show up on the other side keeps the next turn from
  // starting on an old list.
  for (const [set, from, to, keys] of [
    [1, other, page, '71⏎7⏎'],
    [2, page, other, '72⏎6⏎'],
  ] as const) {
    await from.getByTestId('add-set-button').click()
    await cell(from, 'weight', 0, set).click()
    await typeKeys(from, keys)
    // at(-2) is the character before the last Enter, '7' in '71⏎7⏎', so it holds for repetitions
    // of one digit.
    await expect(cell(to, 'reps', 0, set)).toHaveText(keys.at(-2)!)
  }
  // One save must close the workout in both windows and store the sets that were typed in either.
  await press(other, 'Save')
  for (const window of [other, page]) await expectScreen(window, 'PupilDetails')
  expect(setsOf(await storedWorkout(lifter))).toEqual(['70x8', '71x7', '72x6'])
})

test('a long log is paged to its oldest workout', async ({ page, signIn }) => {
  test.slow()
  const coach = await signIn({ role: 'coach' })
  const lifter = await coachedLifter(coach)
  const bench = (await loadLibrary(coach))(BENCH)
  // Day 0 is the newest and Day 54 the oldest. So many don't come with the first load, and the end
  // has to be reached by paging.
  const workouts = range(55).map((day) => {
    const fields = { name: `Day ${day}`, startedAt: Date.now() - day * DATE_IN_MILIS.ONE_DAY }
    return workout({ [bench.id]: [[60, 5]] }, fields)
  })
  await logUnseen(lifter.api, workouts)
  await openPupil(page, lifter.id)
  await openTab(page, 'Logs')
  await expect(page.getByText('Day 0')).toBeVisible()

  await openTab(page, 'Overview')
  // Set up before the workout is posted, or the answer could come first. It matches the fetch of a
  // single workout by its id, made here while the log is behind another tab.
  const arrival = page.waitForResponse(/\/Workout\/[\w-]+$/)
  await lifter.api.workouts.v2WorkoutPost(workout({ [bench.id]: [[60, 5]] }, { name: 'Extra' }))
  await arrival
  await openTab(page, 'Logs')
  await expect(page.getByText('Extra')).toBeVisible()
  // Back on the tab, the list must stand at its top, where the heading of the current month lies
  // over the rows.
  const thisMonth = new Date().toLocaleString('en', { month: 'long' })
  await expect.poll(() => textAtTop(all(page, 'pupil-workout-list'))).toContain(thisMonth)

  // Scrolling loads more rows and so moves the end further away, hence the repeated rounds. The
  // pointer has to be over the list for the wheel to act on it, and the short timeout keeps a
  // fruitless round brief.
  await expect(async () => {
    await all(page, 'pupil-workout-list').hover()
    await page.mouse.wheel(0, 2000)
    await expect(page.getByText('Day 54')).toBeVisible({ timeout: 500 })
  }).toPass()
})

test("an exercise of a pupil's workout leads to the pupil's whole history", async ({
  page,
  signIn,
}) => {
  test.slow()
  const coach = await signIn({ role: 'coach' })
  const lifter = await coachedLifter(coach)
  const exercise = await loadLibrary(coach)
  const log = (name: string, done: string, daysAgo: number) => {
    const startedAt = Date.now() - daysAgo * DATE_IN_MILIS.ONE_DAY
    return workout({ [exercise(done).id]: [[60, 5]] }, { name, startedAt })
  }
  // The first workout is not on the page of the log that is loaded by itself.
  const between = range(50).map((day) => log('Rows', 'Seated Cable Row', day + 1))
  // The bench press is in the newest workout and in the one 60 days ago, with 50 others on days 1
  // to 50 between them. A history drawn from the loaded part of the log would lack 'First'.
  await logUnseen(lifter.api, [log('Latest', BENCH, 0), ...between, log('First', BENCH, 60)])

  await openPupil(page, lifter.id)
  await openTab(page, 'Logs')
  await all(page, 'workout-log-row').filter({ hasText: 'Latest' }).click()
  await press(page, BENCH)
  await expectScreen(page, 'ExerciseDetails')
  // The reload takes away what the log had in memory, so the exercise page must fetch the pupil's
  // history on its own.
  await page.reload()
  await press(page, 'Historical Data')
  await expect(shown(page, 'button', /^Latest/)).toBeVisible()
  await expect(shown(page, 'button', /^First/)).toBeVisible()

  // The address names the pupil, so that the chart doesn't fall back to the coach's own data. The
  // three ways below, from the workout, from the options in the form and from the list of
  // exercises, must lead to this same address.
  const chart = `/exercise-chart/${exercise(BENCH).id}?pupilId=${lifter.id}`
  // Two steps back reach the workout and one forward the exercise, which must still know whose it
  // is.
  await page.goBack()
  await page.goBack()
  await expectScreen(page, 'PupilWorkoutDetails')
  await page.goForward()
  await press(page, 'Historical Data')
  await expect(page).toHaveURL(chart)

  await page.goBack()
  await page.goBack()
  await fromMenu(page, 'Edit workout')
  await openExerciseOptions(page, 0)
  await press(page, 'Exercise Details')
  await press(page, 'Historical Data')
  await expect(page).toHaveURL(chart)

  await page.goBack()
  await page.goBack()
  await press(page, 'Add Exercise')
  await press(page, `Details: ${BENCH}`)
  await press(page, 'Historical Data')
  await expect(page).toHaveURL(chart)
})

test("Forward, to a list that can't be opened again, leaves a pupil's workout open", async ({
  page,
  signIn,
}) => {
  const coach = await signIn({ role: 'coach' })
  await openPupil(page, (await coachedLifter(coach)).id)
  await fromMenu(page, 'Add Workout')
  await press(page, 'Add Exercise')
  await expectScreen(page, 'ExerciseList')
  await page.goBack()
  await expectScreen(page, 'NewPupilWorkout')

  // Reads the depth that is kept with the browser's current history entry. Seeing the old value
  // again after goForward() shows that the browser itself went back, and not merely that the right
  // screen is drawn.
  const depth = () => page.evaluate(() => history.state.depth)
  const shownDepth = await depth()
  await page.goForward()
  await expect.poll(depth, 'the browser is led back').toBe(shownDepth)
  await expectScreen(page, 'NewPupilWorkout')
})

test("the summary of a pupil's workout counts the pupil's body, also after a reload", async ({
  page,
  signIn,
}) => {
  const coach = await signIn({ role: 'coach' })
  const lifter = await coachedLifter(coach)
  const pullUp = (await loadLibrary(coach))('Pull-Up')
  // The pull-ups are logged with 0 kg, so the total comes from the body alone: 80 * 10 = 800 kg.
  // No weight is entered for the coach, which tells the two apart.
  await lifter.api.weights.weightMeasurementPost({ weight: 80, createdAt: new Date() })
  await logUnseen(lifter.api, [workout({ [pullUp.id]: [[0, 10]] })])
  await openPupil(page, lifter.id)
  await openTab(page, 'Logs')
  await all(page, 'workout-log-row').click()
  await all(page, 'workout-mini-summary').click()
  await expectScreen(page, 'WorkoutSummary')
  const total = page.getByText('800 kg').filter({ visible: true }).first()
  await expect(total).toBeVisible()
  await page.reload()
  await expect(total).toBeVisible()
})

test('weights are paged, added, changed and deleted, and a site is measured', async ({
  page,
  signIn,
}) => {
  test.slow()
  const lifter = await coachedLifter(await signIn({ role: 'coach' }))
  // The weights rise into the past: 80 kg yesterday, 81 the day before, and 104 as the oldest.
  // Finding 104 therefore means that the list was paged to its end.
  for (const day of range(25)) {
    const createdAt = new Date(Date.now() - (day + 1) * DATE_IN_MILIS.ONE_DAY)
    await lifter.api.weights.weightMeasurementPost({ weight: 80 + day, goal: 75, createdAt })
  }
  await openPupil(page, lifter.id)
  await openTab(page, 'Weight')
  const rows = all(page, 'record-row')
  await expect(async () => {
    await all(page, 'pupil-weight-list').hover()
    await page.mouse.wheel(0, 2000)
    await expect(rows.filter({ hasText: '104 kg' })).toBeVisible({ timeout: 500 })
  }).toPass()
  await page.mouse.wheel(0, -5000)

  await fromMenu(page, 'Add bodyweight')
  // A decimal comma must be accepted; the row shows the value with a point.
  await page.getByRole('textbox', { name: 'Weight' }).fill('79,5')
  await press(page, 'Save')
  await rows.filter({ hasText: '79.5 kg' }).click({ button: 'right' })
  await press(page, 'Edit')
  await page.getByRole('textbox', { name: 'Weight' }).fill('78.5')
  await press(page, 'Save')
  await rows.filter({ hasText: '80 kg' }).click({ button: 'right' })
  await press(page, 'Delete')
  await expect(rows.filter({ hasText: '80 kg' })).toHaveCount(0)
  // The newest entry is the changed one, with the goal of 75 that was never typed into the form
  // and comes from the earlier entries. 81 follows it directly because 80 was deleted.
  const newest = async () =>
    (await lifter.api.weights.weightMeasurementBrowseGet(lifter.id)).items.slice(0, 2)
  await expect.poll(newest).toMatchObject([{ weight: 78.5, goal: 75 }, { weight: 81 }])

  await openTab(page, 'Body Measurement')
  // The site is measured twice, and the later value of 88.5 must be the one shown.
  for (const centimetres of ['90', '88.5']) {
    await press(page, /^Waist/)
    await press(page, /^Add measurement/i)
    await page.getByRole('textbox', { name: 'Waist' }).fill(centimetres)
    await press(page, 'Save')
  }
  await expect(shown(page, 'button', /^Waist/)).toContainText('88.5 cm')
  await page.reload()
  await openTab(page, 'Body Measurement')
  await expect(shown(page, 'button', /^Waist/)).toContainText('88.5 cm')
})

test('the tabs follow the relation, and its end is "not found"', async ({
  page,
  signIn,
  consoleErrors,
}) => {
  const [coach, lifter] = [await signIn({ role: 'coach' }), await signUp()]
  const { id } = await coach.api.coaching.trainerPupilInvitePost({ pupilId: lifter.id })
  await openPupil(page, lifter.id)
  await shown(page, 'tab', 'Overview').waitFor()
  await expect(page.getByText('Waiting for acceptance')).toBeVisible()
  await expect(shown(page, 'tab', 'Weight')).toBeHidden()

  // Accepting happens away from the open page, which must gain the tab without a reload.
  await lifter.api.coaching.trainerInvitationRelationIdAcceptPost(id)
  await expect(shown(page, 'tab', 'Weight')).toBeVisible()

  // Writes as the same coach would on another device, so the open page knows nothing of it
  // beforehand.
  const noteOnPhone = (notes: string) =>
    coach.api.coaching.trainerPupilPupilIdPut(lifter.id, {
      trainerPupilInfo: { notes },
      userInfo: {},
    })
  await noteOnPhone('Noted on the phone')
  // The new note must be there when the pupil is opened again from the list. The second note
  // checks the same for a page that was merely hidden behind another tab.
  await all(page, 'header-back').last().click()
  await all(page, 'pupil-row').click()
  await expect(page.getByText('Noted on the phone').last()).toBeVisible()
  await openTab(page, 'Plans')
  await noteOnPhone('Noted later')
  await openTab(page, 'Trainees')
  await expect(page.getByText('Noted later').last()).toBeVisible()

  // Ended on another device: this one starts with the relation that it has kept.
  consoleErrors.allow(/403/)
  await coach.api.coaching.trainerPupilPupilIdDelete(lifter.id)
  await page.reload()
  await expect(page.getByText('User not found')).toBeVisible()
})

test('a plan of the own coach is passed on as a copy', async ({ page, signIn }) => {
  // The signed-in coach is a pupil as well, and gets from the other coach the plan that is to be
  // passed on.
  const [head, coach] = [await signUp({ role: 'coach' }), await signIn({ role: 'coach' })]
  const { id } = await head.api.coaching.trainerPupilInvitePost({ pupilId: coach.id })
  await coach.api.coaching.trainerInvitationRelationIdAcceptPost(id)
  const { id: workoutPlanId } = await addPlan(head, 'Bench')
  await head.api.coaching.trainerPupilWorkoutPlanAssignPut({ pupilId: coach.id, workoutPlanId })
  const lifter = await coachedLifter(coach)
  await openPupil(page, lifter.id)
  await press(page, 'Assign workout plan')
  await press(page, /^Bench/)
  await press(page, 'Submit')
  // The lifter's plan belongs to the coach who passed it on, not to the one who wrote it. That
  // makes it a copy, though the switch for copying isn't touched here.
  await expect.poll(() => ownPlans(lifter)).toMatchObject([{ userId: coach.id }])
})

test('a plan can be assigned to a pupil who registers while the coach chooses it', async ({
  page,
  signIn,
}) => {
  const coach = await signIn({ role: 'coach' })
  await addPlan(coach, 'Bench')
  const command = { trainerPupilInfo: { pupilName: 'Ida' }, userInfo: {} }
  const { id, pupilId } = await coach.api.coaching.trainerPost(command)
  // The link stands for the relation, not for a particular account, so whoever signs up with it
  // can become this pupil.
  const link = await coach.api.coaching.trainerGenerateInvitationLinkPost(id)
  const pushes = watchPushes(page)
  await openPupil(page, pupilId)
  await press(page, 'Assign workout plan')

  // The account is left before onboarding, because the token of the invitation is handed in during
  // that step. After accepting, the pupil has the newcomer's id, while the page was opened with
  // the former one.
  const newcomer = await signUp({ onboarded: false })
  const trainerInvitationToken = new URL(link).searchParams.get('invitation')
  await newcomer.api.account.accountOnboardingPut({ trainerInvitationToken })
  await newcomer.api.coaching.trainerInvitationRelationIdAcceptPost(id)
  // Waits until word of the newcomer has reached the browser; otherwise the plan could be chosen
  // too early, and the change of id wouldn't be tried.
  await pushes.arrived(RegExp(newcomer.id))
  await press(page, /^Bench/)
  await press(page, 'Submit')
  await expect.poll(() => ownPlans(newcomer)).toMatchObject([{ userId: coach.id }])
})

test("a pupil's plan opens in a tab that a reload has brought back", async ({ page, signIn }) => {
  const coach = await signIn({ role: 'coach' })
  const { id: pupilId } = await coachedLifter(coach)
  const { id: workoutPlanId } = await addPlan(coach, 'Bench')
  await coach.api.coaching.trainerPupilWorkoutPlanAssignPut({ pupilId, workoutPlanId })
  await openPupil(page, pupilId)
  // Visiting this tab gives it a screen that the reload has to bring back. The pupil's plan then
  // opens above it, which is why the way back passes 'CoachPlans' before the pupil.
  await openTab(page, 'Plans')
  await expectScreen(page, 'CoachPlans')
  await openTab(page, 'Trainees')
  await page.reload()
  await press(page, /^Bench/)
  await expectScreen(page, 'WorkoutPlanDetails')
  // The second reload starts from what the first one restored, so a loss that builds up over
  // reloads would show.
  for (const _ of range(2)) {
    await page.reload()
    await expectScreen(page, 'WorkoutPlanDetails')
  }
  for (const screen of ['CoachPlans', 'PupilDetails']) {
    await page.goBack()
    await expectScreen(page, screen)
  }
})

test('plans are sorted into folders, searched and shown as cards', async ({ page, signIn }) => {
  test.slow()
  const coach = await signIn({ role: 'coach' })
  for (const name of ['Bench', 'Squat', 'Pull', 'Push', 'Legs']) await addPlan(coach, name)
  await page.goto('/coach/plans')
  await startUpEnded(page)
  // Needs exactly one text field on the page, as Playwright refuses to fill an ambiguous match.
  // The search field doesn't get in the way, since its role is searchbox.
  const answer = async (text: string) => {
    await page.getByRole('textbox').fill(text)
    await page.keyboard.press('Enter')
  }

  await press(page, 'Add')
  await choose(page, 'Create new folder')
  await answer('Power')
  await shown(page, 'button', /^Bench/).click({ button: 'right' })
  await choose(page, 'Move to folder')
  await page.getByRole('checkbox', { name: 'Power' }).click()
  await shown(page, 'button', 'Power').click({ button: 'right' })
  await choose(page, 'Rename folder')
  await answer('Strength')

  await press(page, 'Switch view')
  await choose(page, 'Switch view')
  await page.getByText('Cards').click()
  // Part of the name in lower case is enough. None of the other four plans contains 'ben', so the
  // group without a folder has nothing to show and must disappear.
  await page.getByRole('searchbox').fill('ben')
  const folder = page.getByRole('group', { name: 'Strength' })
  await expect(folder).toContainText('Bench')
  await expect(page.getByRole('group', { name: 'No folder' })).toBeHidden()

  await folder.getByRole('button', { name: 'More options' }).click()
  // Deleting a folder must spare its plans: Bench moves to the group without a folder, which comes
  // back although the search is still on.
  await choose(page, 'Delete folder')
  await press(page, 'Delete')
  await expect(page.getByRole('group', { name: 'No folder' })).toContainText('Bench')
})

test('news open beside their list, which stays', async ({ page, signIn }) => {
  await page.setViewportSize({ width: 1280, height: 800 })
  const coach = await signIn({ role: 'coach' })
  const lifters = [await coachedLifter(coach), await coachedLifter(coach)]
  await page.goto('/coach/pupils')
  await press(page, 'Notifications')
  // The second notice is clicked without a step back, which works because the list has stayed
  // beside the first pupil's page.
  for (const { user } of lifters) {
    await page.getByText(`${user.userName} accepted`).click()
    await expect(page.getByRole('button', { name: user.email! }).last()).toBeVisible()
  }
})

test("a link to a pupil's workout marks the pupil, whose page is the way back", async ({
  page,
  signIn,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 })
  const lifter = await coachedLifter(await signIn({ role: 'coach' }))
  const logged = workout({ [(await loadLibrary(lifter))(BENCH).id]: [[50, 5]] })
  await logUnseen(lifter.api, [logged])
  await page.goto(`/coach/pupils/workout/${lifter.id}/${logged.id}`)
  await expectScreen(page, 'PupilWorkoutDetails')
  await expect(page.getByTestId('pupil-row')).toHaveAttribute('aria-current', 'true')
  // The workout was reached by its address and no pupil's page was opened before it, so Back can't
  // rely on the history and must know which screen belongs above this one.
  await press(page, 'Back')
  await expectScreen(page, 'PupilDetails')
})

test("a form that is chosen in the list takes the place of another pupil's page", async ({
  page,
  signIn,
}) => {
  await page.setViewportSize({ width: 820, height: 1180 })
  const { api } = await signIn({ role: 'coach' })
  // Both requests start at once and are awaited where their ids are needed. The ! further down
  // tells TypeScript that the elements exist, as two names give two promises.
  const [ida, eve] = ['Ida', 'Eve'].map((pupilName) =>
    api.coaching.trainerPost({ trainerPupilInfo: { pupilName }, userInfo: {} }),
  )
  await openPupil(page, (await ida!).pupilId)
  const { pupilId } = await eve!
  // The form is opened from the second pupil's row while the first one's page fills the pane. The
  // pane has to change hands completely, or the weight could be stored for the wrong pupil.
  await all(page, 'pupil-row').filter({ hasText: 'Eve' }).click({ button: 'right' })
  await choose(page, 'Add bodyweight')
  await expect(page.getByRole('heading', { name: 'Ida' })).toBeHidden()
  await page.getByRole('textbox', { name: 'Weight' }).fill('60')
  await all(page, 'pupil-row').filter({ hasText: 'Ida' }).click()
  await page.getByRole('button', { name: 'Discard changes' }).waitFor()
  await page.keyboard.press('Escape')
  await press(page, 'Save')
  await expect(page.getByRole('heading', { name: 'Eve' })).toBeVisible()
  const { items } = await api.weights.weightMeasurementBrowseGet(pupilId)
  expect(items).toMatchObject([{ weight: 60 }])

  await fromMenu(page, 'Edit')
  const notes = page.getByRole('textbox', { name: 'Notes' })
  await notes.fill('Shy')
  // Choosing another row would close the form, so it must ask first. Escape has to leave both the
  // form and its text as they were.
  await all(page, 'pupil-row').filter({ hasText: 'Ida' }).click()
  await page.getByRole('button', { name: 'Discard changes' }).waitFor()
  await page.keyboard.press('Escape')
  await expect(notes).toHaveValue('Shy')

  // Changing the view closes the form behind its tab.
  await openTab(page, 'Settings')
  await expect(page.getByText('Track your progress!')).toBeVisible()
  await page.keyboard.press('Escape')
  await press(page, 'Trenvo Classic')
  await page.getByRole('button', { name: 'Discard changes' }).waitFor()
  await page.keyboard.press('Escape')
  await openTab(page, 'Trainees')
  await expect(notes).toHaveValue('Shy')
})

test("a pupil's notes begin with what another device has written, and replace none of it", async ({
  page,
  signIn,
}) => {
  const { api } = await signIn({ role: 'coach' })
  const { pupilId } = await api.coaching.trainerPost({})
  const writeElsewhere = (notes: string) =>
    api.coaching.trainerPupilPupilIdPut(pupilId, { trainerPupilInfo: { pupilName: 'Ida', notes } })
  await openPupil(page, pupilId)
  // Written after the page was opened, so the button pressed next appears once the page has
  // learned of the note.
  await writeElsewhere('Knee')
  await press(page, /Knee/)
  const notes = page.getByRole('textbox', { name: 'Notes' })
  await expect(notes).toHaveValue('Knee')
  // The form began with 'Knee', which the other device now replaces before the coach saves. Saving
  // must join the newer note and the typed text rather than put one in place of the other.
  await writeElsewhere('Both knees')
  await notes.fill('Climbs')
  await press(page, 'Save')
  await expect(shown(page, 'button', /Both knees\s+Climbs/)).toBeVisible()

  await fromMenu(page, 'Edit')
  // Nothing has been typed into this form, so there is nothing to protect and it simply follows
  // the change.
  await writeElsewhere('Well again')
  await expect(notes).toHaveValue('Well again')
})

test('what a coach types outlives the relation, and goes to the one that takes its place', async ({
  page,
  signIn,
}) => {
  const [{ id: coachId, api }, lifter] = [await signIn({ role: 'coach' }), await signUp()]
  const written = await api.coaching.trainerPost({ trainerPupilInfo: { pupilName: 'Ida' } })
  const link = await api.coaching.trainerGenerateInvitationLinkPost(written.id)
  const pushes = watchPushes(page)
  const notes = page.getByRole('textbox', { name: 'Notes' })
  // Asks by the lifter's id, so it finds the notes under whichever relation joins the two at that
  // time.
  const expectSaved = (text: string) =>
    expect.poll(() => api.coaching.trainerPupilPupilIdGet(lifter.id)).toMatchObject({ notes: text })

  // The first relation is the lifter's own request, which ends as soon as it is withdrawn, here
  // while the form is open.
  await lifter.api.coaching.trainerTrainerRequestTrainerIdPost(coachId)
  await openPupil(page, lifter.id)
  await fromMenu(page, 'Edit')
  await notes.fill('Climbs')
  await lifter.api.coaching.trainerTrainerRequestTrainerIdDelete(coachId)
  // Without this wait the save could come before the page knows that the relation has ended.
  await pushes.arrived(/entity-behavior/)
  // The save fails, but the text has to stay in the form. A new request then gives it a relation
  // to be stored with, and the same button works.
  await press(page, 'Save')
  await expect(page.getByTestId('toastText')).toContainText('deleted meanwhile')
  await expect(notes).toHaveValue('Climbs')
  await lifter.api.coaching.trainerTrainerRequestTrainerIdPost(coachId)
  await press(page, 'Save')
  await expectSaved('Climbs')

  await press(page, /Climbs/)
  await notes.fill('Climbs well')
  // Now the lifter accepts the invitation made for the pupil entered at the start. That relation
  // replaces the request while the form is open, and the text must be saved to it.
  const trainerInvitationToken = new URL(link).searchParams.get('invitation')
  await lifter.api.account.accountOnboardingPut({ trainerInvitationToken })
  await lifter.api.coaching.trainerInvitationRelationIdAcceptPost(written.id)
  await pushes.arrived(/InvitationAccepted/)
  await press(page, 'Save')
  await expectSaved('Climbs well')
})

test("a pupil's chat opens beside the list, and follows the window's width", async ({
  page,
  signIn,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 })
  const lifter = await coachedLifter(await signIn({ role: 'coach' }))
  await openPupil(page, lifter.id)
  await expect(page.getByTestId('pupil-row')).toHaveAttribute('aria-current', 'true')
  await expect(page.getByTestId('tab-messages-button')).toHaveAttribute('href', '/coach/messages')
  await fromMenu(page, 'Send message')

  const list = page.getByRole('heading', { name: 'Chats' })
  const composer = page.getByRole('textbox', { name: 'Send message' })
  // The widths cross the limit in both directions. With visible: false the check is reversed, so
  // at 400 px the list has to be hidden while the chat stays on the screen.
  for (const width of [1280, 400, 820]) {
    await page.setViewportSize({ width, height: 800 })
    await expect(list).toBeVisible({ visible: width > 600 })
    await expect(composer).toBeVisible()
    await expectScreen(page, 'Chat')
  }
})

test('a form beside the list keeps what is typed while the window has no room for both', async ({
  page,
  signIn,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 })
  await signIn({ role: 'coach' })
  await page.goto('/coach/pupils/pupil-form')
  const list = page.getByRole('heading', { name: 'Trainees' })
  const name = page.getByRole('textbox', { name: "Pupil's name" })
  await name.fill('Ann')
  // The series ends narrow, so the step back is tried where the form has the whole screen. Once it
  // is discarded, the list must take its place.
  for (const width of [400, 1280, 400]) {
    await page.setViewportSize({ width, height: 800 })
    await expect(list).toBeVisible({ visible: width > 600 })
    await expect(name).toHaveValue('Ann')
  }
  await page.goBack()
  await press(page, 'Discard changes')
  await expect(list).toBeVisible()
})

test('a form beside the list outlives a narrow window behind another tab', async ({
  page,
  signIn,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 })
  await signIn({ role: 'coach' })
  await page.goto('/coach/pupils/pupil-form')
  const name = page.getByRole('textbox', { name: "Pupil's name" })
  await name.fill('Ann')
  await openTab(page, 'Plans')
  // The width changes while the form is out of sight behind another tab, and the name has to be
  // there when the tab is opened again.
  await page.setViewportSize({ width: 400, height: 800 })
  await openTab(page, 'Trainees')
  await expect(name).toHaveValue('Ann')
})

test('a search in the column of the list is still there when the window is wide again', async ({
  page,
  signIn,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 })
  const lifter = await coachedLifter(await signIn({ role: 'coach' }))
  await openPupil(page, lifter.id)
  // The search opens in the list's column, while the pupil stays in the pane.
  await press(page, 'Add')
  await choose(page, 'Find on Trenvo')
  const name = page.getByRole('searchbox')
  await name.fill('Ann')
  // In a narrow window the chosen pupil covers the search.
  await page.setViewportSize({ width: 400, height: 800 })
  await expect(name).toBeHidden()
  // Being covered must not reset the search, so the typed name is expected again as soon as there
  // is room for both.
  await page.setViewportSize({ width: 1280, height: 800 })
  await expect(name).toHaveValue('Ann')
})

test('a chosen pupil moves beside the list when a page that began narrow is reloaded', async ({
  page,
  signIn,
}) => {
  await page.setViewportSize({ width: 400, height: 800 })
  const lifter = await coachedLifter(await signIn({ role: 'coach' }))
  await openPupil(page, lifter.id)
  // The address was opened in a narrow window. Reloading after the widening makes the app start
  // wide with it, and it has to find places for both the list and the pupil.
  await page.setViewportSize({ width: 1280, height: 800 })
  await page.reload()
  await expect(page.getByTestId('pupil-row')).toHaveAttribute('aria-current', 'true')
  await expectScreen(page, 'PupilDetails')
})

test('a plan that is edited while one is picked for a pupil opens beside the list', async ({
  page,
  signIn,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 })
  const coach = await signIn({ role: 'coach' })
  await addPlan(coach, 'Bench')
  await openPupil(page, (await coachedLifter(coach)).id)
  await press(page, 'Assign workout plan')
  // The editor is opened from the menu of a plan in the picker, so it has to take the pane and
  // leave the row of the pupil in view.
  await shown(page, 'button', /^Bench/).click({ button: 'right' })
  await choose(page, 'Edit')
  await expectScreen(page, 'EditWorkoutPlan')
  await expect(page.getByTestId('pupil-row')).toBeVisible()

  // A second editor would begin with the saved plan, and both have one draft.
  await page.getByPlaceholder('Plan name').fill('Bench press')
  await openTab(page, 'Plans')
  // The same plan is now to be edited from the other tab. Escape declines, and the first editor
  // must still hold the name that was never saved.
  await shown(page, 'button', /^Bench/).click({ button: 'right' })
  await choose(page, 'Edit')
  await expect(page.getByText('Are you sure you want to discard changes')).toBeVisible()
  await page.keyboard.press('Escape')
  await openTab(page, 'Trainees')
  await expect(page.getByPlaceholder('Plan name')).toHaveValue('Bench press')
})
