/*
 * Plays workouts through from start to summary in a phone-sized browser and then asks the backend
 * what arrived. The helpers type sets, open the finish form and submit it, while the API client of
 * the account prepares routines, plans and settings beforehand and reads the results afterwards.
 * Since the summary also opens without a connection, a test takes the stored workout, not the
 * screen, as proof of arrival. The later tests cover what surrounds a workout: the one-rep-max
 * test, the training settings and the resistance bands.
 */
import type { Page } from '@playwright/test'
import { testBlocks, testPlanRow } from '#/workout/plans/testPlan'
import { testRoutineRow } from '#/workout/routines/testRoutine'
import { plan as planCommand, routine, workout } from '../server/testing/fixtures'
import { pickExercises } from './exerciseSteps'
import { expect, signUp, test } from './fixtures'
import { button, expectScreen } from './inSight'
import {
  cell,
  cutBackend,
  finishWorkout,
  loadLibrary,
  resumeWorkout,
  setsOf,
  startWorkout,
  storedWorkout,
  tapKeys,
} from './workoutSteps'

test.use({ viewport: { width: 360, height: 740 } })

const BENCH = 'Barbell Bench Press'
const HUB = '/classic/training'

/**
 * Fills in from the first set of the exercise. Each ⏎ moves on to the next field, so '85⏎5⏎' gives
 * 85 x 5, and further keys run on into the set that follows, even one of the next exercise.
 */
async function logSet(page: Page, exercise: number, keys: string) {
  await cell(page, 'weight', exercise, 0).click()
  await tapKeys(page, keys)
}

async function addExercise(page: Page, name: string) {
  await page.getByTestId('add-exercise-button').click()
  await pickExercises(page, [name])
}

/**
 * Opens the finish form only. Nothing is submitted until `save`, so a test can still change the
 * form or go back to the workout in between.
 */
const finish = (page: Page) => page.getByTestId('finish-workout-button').click()

/**
 * The summary also appears while the backend is cut off, so a return from here does not mean that
 * the workout has arrived. Wait with `storedWorkout` before reading anything that depends on it.
 */
async function save(page: Page) {
  await page.getByTestId('submit-workout-button').click()
  await expectScreen(page, 'WorkoutSummary')
}

test('a workout that is finished offline arrives once, with its numbers', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  await page.goto(HUB)
  await startWorkout(page)
  await addExercise(page, BENCH)
  await logSet(page, 0, '62.5⏎8')
  await page.getByTestId('add-set-button').click()
  await tapKeys(page, '70⏎5⏎')
  await page.goBack()
  await page.getByTestId('return-to-workout-button').click()
  await finish(page)
  // Waits for the form, so that the connection is cut between opening it and submitting it.
  await expect(page.getByPlaceholder('Workout Name')).toBeFocused()

  const reconnect = await cutBackend(page)
  await page.getByPlaceholder('Workout Name').fill(' Heavy day ')
  await page.getByTestId('notes-input').fill('Felt good')
  // Both clicks happen in one go inside the page, before it can react to the first by leaving the
  // form. Two Playwright clicks would leave it time to do so, and would not show that a hasty
  // double tap stores one workout.
  await page.getByTestId('submit-workout-button').evaluate((save: HTMLElement) => {
    save.click()
    save.click()
  })
  await expectScreen(page, 'WorkoutSummary')
  await page.goBack()
  await expect(page.getByTestId('start-workout-button')).toBeVisible()
  // The API client does not go through the page's cut connection, so this answer is real: the
  // backend has no workout yet.
  expect(await me.api.workouts.workoutGet()).toEqual([])

  reconnect()
  // The reload discards what the page holds in memory, so a workout that has not been sent by then
  // must come from what the browser has kept.
  await page.reload()
  const stored = await storedWorkout(me)
  // The name was typed as ' Heavy day ' and is stored without the outer spaces.
  expect(stored).toMatchObject({ name: 'Heavy day', notes: 'Felt good' })
  expect(setsOf(stored)).toEqual(['62.5x8', '70x5'])
})

/**
 * Each routine starts with a bench press of 80, and the workout logs 85. `weights` lists, by
 * routine name, the first weight of each exercise afterwards: [85] was updated, [80] was not.
 * `adds` puts a second exercise into the workout, `press` picks a choice on the finish form, and a
 * missing `linked` means that the stored workout belongs to none of the routines.
 */
const outcomes = [
  { name: 'takes the results', weights: { Push: [85] }, linked: 'Push' },
  { name: 'is left alone', press: 'switch', weights: { Push: [80] }, linked: 'Push' },
  { name: 'loses a workout with other exercises', adds: true, weights: { Push: [85] } },
  {
    name: 'gets a successor',
    adds: true,
    press: 'create',
    weights: { Push: [80], 'Push B': [85, 20] },
    linked: 'Push B',
  },
]

for (const { name, adds, press, weights, linked } of outcomes) {
  test(`the routine ${name}`, async ({ page, signIn }) => {
    const me = await signIn()
    const bench = (await loadLibrary(me))(BENCH)
    const exercises = [testRoutineRow(bench.id, [{ weight: 80, maxReps: 5 }])]
    await me.api.routines.v2RoutinePost(routine({ name: 'Push', exercises }))
    await page.goto(HUB)
    await startWorkout(page, 'repeat-routine')
    await page.getByTestId('my-routine-item').filter({ visible: true }).click()
    if (adds) await addExercise(page, 'Dumbbell Bench Press')
    // With an added exercise the keys run on into it: 85 x 5 for the bench press, then 20 x 10 for
    // the dumbbells. That 20 is the second weight expected of 'Push B'.
    await logSet(page, 0, adds ? '85⏎5⏎20⏎10⏎' : '85⏎5⏎')
    await finish(page)

    if (adds) await expect(page.getByText('Added 1 exercise.')).toBeVisible()
    if (press === 'switch') await page.getByRole('switch', { name: 'Update all results' }).click()
    if (press === 'create') {
      await button(page, 'Create a new Routine').click()
      await page.getByRole('alertdialog').getByRole('textbox').fill('Push B')
      await button(page.getByRole('alertdialog'), 'Save').click()
    }
    await save(page)

    // The routine goes to the backend before its workout.
    const stored = await storedWorkout(me)
    // Needs no polling, because the wait for the workout above covers the routine too.
    const routines = await me.api.routines.routineGet()
    const targets = routines.map(({ name, exercises }) => [
      name,
      exercises.map(({ sets }) => sets[0]!.weight),
    ])
    expect(Object.fromEntries(targets)).toEqual(weights)
    // Without a match `find` gives undefined, which is just what an outcome without `linked`
    // expects.
    expect(routines.find(({ id }) => id === stored.routineId)?.name).toBe(linked)
  })
}

// The squat of the routine is never logged. Its empty sets are discarded from the workout, and
// that must not count as removing the exercise from the routine.
test('what was left undone is no change of the routine, and is still there after a look back', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  const find = await loadLibrary(me)
  const squat = find('Barbell Back Squat')
  const exercises = [
    testRoutineRow(find(BENCH).id, [{ weight: 80, maxReps: 5 }]),
    testRoutineRow(squat.id, [{ weight: 100, maxReps: 5 }], { sequence: 2 }),
  ]
  await me.api.routines.v2RoutinePost(routine({ name: 'Push', exercises }))
  await page.goto(HUB)
  await startWorkout(page, 'repeat-routine')
  await page.getByTestId('my-routine-item').filter({ visible: true }).click()
  await logSet(page, 0, '85⏎5⏎')
  // The first round finishes, looks at the form and goes back to the workout. The second finishes
  // again and stays on the form, ready for `save`.
  for (const isLast of [false, true]) {
    await finish(page)
    await button(page, 'Discard invalid sets').click()
    await expect(page.getByRole('switch', { name: 'Update all results' })).toBeVisible()
    // `toBeHidden` also passes when the text does not exist yet, so it means something only after
    // the switch above has shown that the form is there.
    await expect(page.getByText(/Removed|Order of the exercises/)).toBeHidden()
    if (isLast) break
    await page.goBack()
    // The discarding was for the form alone: back in the workout, the squat still has its planned
    // 100.
    await expect(cell(page, 'weight', 1, 0)).toHaveText('100')
  }
  await save(page)

  const stored = await storedWorkout(me)
  expect(setsOf(stored)).toEqual(['85x5'])
  const [linked] = await me.api.routines.routineGet()
  expect(linked!.id).toBe(stored.routineId)
  // The bench press takes the logged 85, and the squat keeps its 100 although the stored workout
  // has no set of it.
  expect(linked!.exercises.map(({ sets }) => sets[0]!.weight)).toEqual([85, 100])
})

test('a featured routine is cloned, with the notes and the length of its workout', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  const featured = (await me.api.featuredRoutines.featuredRoutineGet())[0]!.routine
  const choose = async (entry: string) => {
    await button(page, 'More options').first().click()
    await page.getByRole('menuitem', { name: entry }).click()
  }
  // Has to come before the page loads, so that the app starts on the controlled clock. Time then
  // runs on by itself until `fastForward` makes it jump.
  await page.clock.install()
  await page.goto(HUB)
  await page.getByText(featured.name).click()
  await button(page, 'Start Workout').click()
  await logSet(page, 0, '20⏎12⏎')
  await choose('Edit notes')
  await page.getByRole('textbox').fill('Slept badly')
  await page.goBack()
  await choose('Finish Workout')
  await button(page, 'Discard invalid sets').click()
  // Who talks at the bar before saving sees the workout grow.
  await page.clock.fastForward('46:00')
  const duration = page.getByTestId('duration_time_input')
  // The jump is 46 minutes, and the seconds that the test itself takes may add one more.
  await expect(duration).toContainText(/4[67]min/)
  await page.getByTestId('start_date_input').click()
  // Moves the start by a year. The duration must stay with the minutes that have passed instead of
  // growing along with the date.
  await page.getByRole('spinbutton', { name: 'Year' }).press('ArrowUp')
  await page.keyboard.press('Escape')
  // The anchor ties the minutes directly to the label, so hours in front of them would fail the
  // match.
  await expect(duration).toContainText(/^Duration Time4[678]min/)

  // The wheel opens at 45 minutes, the row nearest to the time that has passed.
  await duration.click()
  // One row down from 45 is 50, the duration expected in the stored workout.
  await page.getByRole('spinbutton', { name: 'Duration Time' }).press('ArrowDown')
  await page.keyboard.press('Escape')
  await expect(page.getByRole('heading', { name: 'Clone Routine' })).toBeVisible()
  await button(page, 'Create a new Routine').click()
  // The dialog is saved as it opens, so the clone carries the name of the featured routine.
  await button(page.getByRole('alertdialog'), 'Save').click()
  await save(page)

  const stored = await storedWorkout(me)
  expect(stored).toMatchObject({ notes: 'Slept badly', durationInMinutes: 50 })
  expect(await me.api.routines.routineGet()).toMatchObject([
    { id: stored.routineId, name: featured.name },
  ])
})

test('a plan begins with the test, and is completed day by day', async ({
  page,
  openBrowser,
  signIn,
}) => {
  const me = await signIn()
  const bench = (await loadLibrary(me))(BENCH)
  const blocks = testBlocks([[1, 1]], () => [
    testPlanRow(bench.id, 1, { minReps: 5, maxReps: 5, goalPercent: 70 }),
  ])
  const plan = await me.api.plans.workoutProgramPost(
    planCommand({ name: { en: 'Bench' }, loadIndicator: 'ONE_RM', blocks }),
  )
  await page.goto(HUB)
  await page.getByText('Bench', { exact: true }).click()
  await button(page, 'Start Workout Plan').click()
  await button(page, /^reps:/).click()
  // This form begins with the repetitions: one repetition at 100 makes a one-rep max of 100. The
  // plan asks for 70 percent of it, hence the 70 in the first cell.
  await tapKeys(page, '1⏎100⏎')
  await button(page, 'Start Workout Plan').click()
  await expect(cell(page, 'weight', 0, 0)).toHaveText('70')
  const reconnect = await cutBackend(page)
  await logSet(page, 0, '72.5⏎5⏎')
  await finishWorkout(page)
  reconnect()
  await page.reload()

  const stored = await storedWorkout(me)
  // The session of the plan is polled by itself, as a stored workout does not yet prove that its
  // day has been marked as done.
  await expect
    .poll(() => me.api.planSessions.v2WorkoutProgramSessionGet())
    .toMatchObject([
      {
        progresses: [{ weight: 100, reps: 1 }],
        workoutProgramDaySessions: [{ workoutId: stored.id, weekNumber: 1, dayNumber: 1 }],
      },
    ])

  // A second browser shares only the account with the first, so the progress that it shows must
  // come from the backend.
  const tablet = await openBrowser(me)
  await tablet.goto(`${HUB}/plan/${plan.id}`)
  await expect(tablet.getByText('DAY: 1/2').filter({ visible: true })).toBeVisible()
  await button(tablet, /^Start/).click()
  await logSet(tablet, 0, '75⏎5⏎')
  await finishWorkout(tablet)
  await expect
    .poll(() => me.api.planSessions.v2WorkoutProgramSessionGet())
    .toMatchObject([{ planStatus: 'Completed' }])
})

test('the one-rep-max test takes a logged set, in pounds', async ({ page, signIn }) => {
  // The account is made without the browser, so that the unit and the logged workout are in place
  // before the app first loads.
  const me = await signUp()
  await me.api.user.userPut({ weightUnit: 'LB' })
  const bench = (await loadLibrary(me))(BENCH)
  // The API takes kilograms whatever unit the user has chosen: 100 kg is offered below as 220.46
  // lb.
  await me.api.workouts.v2WorkoutPost(workout({ [bench.id]: [[100, 5]] }))
  await signIn(me)
  await page.goto(HUB)
  await startWorkout(page, 'start-rep-max-test')
  await page.getByRole('searchbox').fill(BENCH)
  await button(page, BENCH).click()
  await expect(button(page, 'Next')).toBeDisabled()
  await button(page, 'Accept').click()
  await expect(button(page, 'Weight: 220.46 lb')).toBeVisible()
  // 116 kg. Worked out from the pounds it would be 255.
  await expect(page.getByText('~ 1RM 256lb')).toBeVisible()

  // On a low screen the page has made room for the keyboard, and takes it back.
  await page.setViewportSize({ width: 360, height: 560 })
  const description = page.getByText(/^1RM assessment/)
  await button(page, 'Weight: 220.46 lb').click()
  // With a ratio of 1 the negated check passes as soon as part of the text is out of view. After
  // the keyboard has closed, the text must be in view completely.
  await expect(description).not.toBeInViewport({ ratio: 1 })
  await button(page, 'Hide keyboard').click()
  await expect(description).toBeInViewport({ ratio: 1 })
  await button(page, 'Next').click()
  await expect(cell(page, 'weight', 0, 0)).toHaveText('77')
  await page.goBack()
  await expectScreen(page, 'TrenvoScreen')
})

test('pull-ups are tested by their repetitions, and lead to the weight to add', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  // Body weight counts as part of the load: 8 repetitions at 80 kg give a one-rep max of 100 kg.
  // The ninth set at that maximum therefore needs 100 - 80 = 20 kg on top, while the first is done
  // without extra weight.
  await me.api.weights.weightMeasurementPost({ weight: 80 })
  await page.goto(HUB)
  await startWorkout(page, 'start-rep-max-test')
  await page.getByRole('searchbox').fill('Pull-Up')
  await button(page, 'Pull-Up').click()
  await button(page, /^reps:/).click()
  await tapKeys(page, '8')
  await expect(page.getByText('~ 1RM 100kg')).toBeVisible()
  await button(page, 'Hide keyboard').click()
  await button(page, 'Next').click()
  await expect(cell(page, 'weight', 0, 0)).toHaveText('0')
  await expect(cell(page, 'weight', 0, 8)).toHaveText('20')
})

test('the settings make room for a column, and reach the backend', async ({ page, signIn }) => {
  const me = await signIn()
  await resumeWorkout(page, [])
  await button(page, 'More options').click()
  await page.getByRole('menuitem', { name: 'Settings' }).click()
  await page.getByRole('switch', { name: 'Automatic Timer' }).click()
  // `autoWorkoutNavigation` was not touched; it is checked to show that saving one setting leaves
  // the other as it was.
  await expect
    .poll(() => me.api.trainingSettings.trainingSettingsGet())
    .toMatchObject({ autoTimerEnabled: false, autoWorkoutNavigation: true })
  await page.getByRole('switch', { name: 'Show tempo' }).click()
  await button(page, 'OK').click()
  await expectScreen(page, 'NewWorkout')
  await expect(page.getByRole('dialog').getByRole('switch', { name: 'Show tempo' })).toBeVisible()
})

test('a band is added after a failure, renamed and deleted', async ({
  page,
  signIn,
  consoleErrors,
}) => {
  // The aborted save below makes the app log an error, and an error in the console that is not
  // allowed fails the test at its end.
  consoleErrors.allow(/fetch/i)
  const me = await signUp()
  await me.api.user.userPut({ weightUnit: 'LB' })
  await signIn(me)
  await page.goto('/classic/profile/training-band-list')
  await button(page, 'Add').click()
  await page.getByPlaceholder('Band name').fill('Red')
  await page.getByPlaceholder('Band power (LB)').fill('15')
  await expect(button(page, 'Save')).toBeDisabled()
  await button(page, 'Choose a band color').click()
  // The lower left corner of the color field is black, which is why the band is expected as rgb(0,
  // 0, 0).
  await page.getByLabel(/Saturation/).click({ position: { x: 5, y: 195 } })
  await page.keyboard.press('Escape')
  // Aborts a single request. The first Save fails, and the second, from the same form, gets
  // through.
  await page.route(/TrainingBand/, (route) => route.abort('internetdisconnected'), { times: 1 })
  await button(page, 'Save').click()
  await expect(page.getByText('Unexpected error')).toBeVisible()
  await button(page, 'Save').click()

  await button(page, /^Red\s*15 lb/).click()
  await button(page, 'Edit').click()
  await page.getByPlaceholder('Band name').fill('Black')
  await button(page, 'Save').click()
  await button(page, /^Black\s*15 lb/).click()
  expect(await me.api.bands.trainingBandGet()).toMatchObject([
    { name: 'Black', weight: 15 * 0.45359237, color: 'rgb(0, 0, 0)' },
  ])
  await button(page, 'Delete').click()
  await button(page.getByRole('alertdialog'), 'Delete').click()
  await expect(page.getByText('No resistance bands.')).toBeVisible()
})

test('a band of a fraction is saved whole, and a second one of its power not at all', async ({
  page,
  signIn,
}) => {
  const me = await signUp()
  const color = 'rgb(0, 0, 0)'
  for (const [name, weight] of [
    ['Red', 2.5],
    ['Blue', 5],
  ] as const) {
    await me.api.bands.trainingBandPost({ name, weight, color })
  }
  await signIn(me)
  await page.goto('/classic/profile/training-band-list')
  await button(page, /^Blue/).click()
  await button(page, 'Edit').click()
  const power = page.getByRole('textbox', { name: /^Band power/ })
  // A decimal comma and a trailing zero: '2,50' must be read as 2.5 and so clash with the band
  // Red.
  await power.fill('2,50')
  await button(page, 'Save').click()
  await expect(page.getByText('You already have a band with this power.')).toBeVisible()
  await power.fill('')
  // Types key by key, so the field passes through the unfinished '12,' on its way. `fill` would
  // set the whole text at once and skip that state.
  await power.pressSequentially('12,25')
  await button(page, 'Save').click()
  await expect(button(page, /^Blue\s*12.25 kg/)).toBeVisible()
  await expect(button(page, /^Red\s*2.5 kg/)).toBeVisible()
  // The list must match in length too, so this also shows that editing has not created a third
  // band.
  expect(await me.api.bands.trainingBandGet()).toMatchObject([{ weight: 2.5 }, { weight: 12.25 }])
})
