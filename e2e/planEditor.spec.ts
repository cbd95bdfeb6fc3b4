/*
 * Takes the plan editor from an empty draft to a stored plan, and through its conflicts: another
 * device saving in between, an answer that never arrives, a failed upload, a page about to be
 * closed. Tests that begin with a saved plan mostly get it from editSavedPlan, which marks each
 * day by its repetitions, so that its stored function can tell where days ended up after they were
 * moved, copied or deleted. What counts there is the backend's state, not the screen alone.
 */
import type { Locator, Page, Route } from '@playwright/test'
import { range } from '#/utils/lists'
import { testBlocks, testPlanRow } from '#/workout/plans/testPlan'
import { plan as planCommand } from '../server/testing/fixtures'
import { pickExercises } from './exerciseSteps'
import { type Account, expect, signUp, test } from './fixtures'
import { button, expectScreen } from './inSight'
import { watchRedraws } from './redraws'
import { startUpEnded } from './waiting'
import { cell, loadLibrary, openExerciseOptions, setRow, typeKeys } from './workoutSteps'

const BENCH = 'Barbell Bench Press'

const days = (page: Page) => page.getByTestId('draft-day')
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).filter({ visible: true })

/** Opens the menu of a tab or a day. */
async function choose(target: Locator, entry: string, how: 'left' | 'right' = 'right') {
  await target.click({ button: how })
  await target.page().getByRole('menuitem', { name: entry }).click()
}

async function addDay(page: Page, way: string | RegExp) {
  await button(page, 'Add Workout').click()
  await button(page.getByRole('dialog'), way).click()
}

/** Opens the editor of a saved plan with so many days in each week, and exercises and sets. */
async function editSavedPlan(page: Page, me: Account, daysOfWeeks = [2, 1], size = 1) {
  const bench = (await loadLibrary(me))(BENCH)
  const blocks = testBlocks([daysOfWeeks], (day) =>
    range(size).map(() => testPlanRow(bench.id, size, { maxReps: day })),
  )
  const plan = await me.api.plans.workoutProgramPost(planCommand({ name: { en: 'Bench' }, blocks }))
  async function edit() {
    await choose(button(page, 'More options').first(), 'Edit', 'left')
    await expectScreen(page, 'EditWorkoutPlan')
  }
  await page.goto(`/classic/training/plan/${plan.id}`)
  await startUpEnded(page)
  await edit()

  /** The days of each week as the backend has them, known by their repetitions. */
  async function stored() {
    const { blocks } = await me.api.plans.workoutProgramIdGet(plan.id)
    const weeks = blocks.flatMap((block) => block.weeks)
    // A day without exercises or sets gives undefined. The weeks of all blocks stand in one list,
    // so the limits between blocks are not seen.
    return weeks.map(({ days }) => days.map(({ exercises }) => exercises[0]?.sets[0]?.maxReps))
  }
  return { edit, stored }
}

/** The backend has the plan, but its answer gets lost. */
async function saveUnheard(page: Page) {
  // fetch lets the request reach the backend, and only then abort cuts off the reply. The pattern
  // ends at "program", so a photo's upload is untouched, and times: 1 lets the next save through.
  const loseAnswer = (route: Route) => route.fetch().then(() => route.abort())
  await page.route('**/workout/program', loseAnswer, { times: 1 })
  await button(page, 'Save').click()
  await expect(page.getByText('No internet connection')).toBeVisible()
}

test('a plan of two weeks is built across a reload, saved, and proposes weights', async ({
  page,
  signIn,
}) => {
  test.slow()
  const me = await signUp()
  await me.api.user.userPut({ weightUnit: 'LB' })
  await signIn(me)
  await page.goto('/classic/training/my-workout-plan-list')
  await button(page, 'Add').click()
  await button(page, 'Save').click()
  await button(page, 'OK').click()
  await expect(page.getByPlaceholder('Plan name')).toBeFocused()
  await page.keyboard.type('Two weeks')

  await choose(button(page, 'Add Week'), 'Add empty week', 'left')
  await addDay(page, 'Create an empty unit')
  await page.getByPlaceholder('Workout Name').fill('Push')
  await page.getByTestId('add-exercise-button').click()
  await pickExercises(page, [BENCH])
  await button(setRow(page, 0, 0), /^Minimum/).click()
  // Each ⏎ goes on to the next field: minimum 10, maximum 8, one field passed over, tempo 31,
  // reserve 2. The maximum is below the minimum, which the message checked below needs.
  await typeKeys(page, '10⏎8⏎⏎31⏎2')
  await button(setRow(page, 0, 0), /^Extra weight/).click()
  await typeKeys(page, '45')
  await expect(page.getByText('Max value must be greater than min value')).toBeVisible()

  // Even a draft that cannot be saved must outlive a reload.
  await page.reload()
  await expect(days(page)).toContainText('10-8 RIR 2+45lb')
  await button(page, 'Save').click()
  // OK leads straight to the faulty set, so its row can be used without opening the day.
  await button(page, 'OK').click()
  await button(setRow(page, 0, 0), /^Maximum/).click()
  await typeKeys(page, '⌫12')
  await page.getByTestId('header-back').filter({ visible: true }).click()
  // The clone is made after the correction, so both weeks carry 10 to 12 repetitions.
  await choose(tab(page, 'Week 1'), 'Clone')
  await expect(tab(page, 'Week 2')).toHaveAttribute('aria-selected', 'true')
  await button(page, 'Save').click()
  await expectScreen(page, 'MyWorkoutPlanList')

  const [plan] = await me.api.plans.workoutProgramGet()
  // Weights are stored in kilograms: 45 lb × 0.45359237 is 20.41166, kept as 20.4117. The typed 31
  // comes back as 31X0, and goalPercent holds the 2 repetitions in reserve.
  const set = { minReps: 10, maxReps: 12, tempo: '31X0', goalPercent: 2, additionalWeight: 20.4117 }
  const week = (sequence: number) => ({
    sequence,
    days: [{ sequence, name: 'Push', exercises: [{ sets: [set] }] }],
  })
  expect(plan?.blocks).toMatchObject([{ weeks: [week(1), week(2)] }])

  await button(page, 'Add').click()
  await expect(page.getByPlaceholder('Plan name')).toHaveValue('')
  await button(page, 'Cancel').click()
  await button(page, /^Two weeks/).click()
  await button(page, 'Start Workout Plan').click()
  await button(page, /^reps:/).click()
  await typeKeys(page, '1⏎200⏎')
  await button(page, 'Start Workout Plan').click()
  // 136 lb for ten repetitions with two in reserve, and the extra 45 once.
  await expect(cell(page, 'weight', 0, 0)).toHaveText('181')
})

test('an editor takes over what another device has saved, and its own change undoes none of it', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  const { stored } = await editSavedPlan(page, me, [1])
  // The day is opened over the editor, so the other change comes while the editor is not in front
  // and is seen on the way back.
  await days(page).click()
  const [plan] = await me.api.plans.workoutProgramGet()
  const [day] = plan!.blocks[0]!.weeks[0]!.days
  // The other device's version has two days with the same exercises, so both read as 1.
  const blocks = testBlocks([[2]], () => day!.exercises)
  await me.api.plans.workoutProgramPut({ ...planCommand({ blocks }), id: plan!.id })
  await page.goBack()
  await expect(days(page)).toHaveCount(2)

  // Only the name is changed here. Saving must send the days just taken over, not the single day
  // the editor began with.
  await page.getByPlaceholder('Plan name').fill('Bench again')
  await button(page, 'Save').click()
  await expectScreen(page, 'WorkoutPlanDetails')
  expect(await stored()).toEqual([[1, 1]])
})

test('saving tells once that another device has changed the plan, and keeps what was typed', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  const { stored } = await editSavedPlan(page, me, [1])
  const name = page.getByPlaceholder('Plan name')
  // Typed before the other change arrives, so the editor has something of its own to lose.
  await name.fill('Mine')
  const [plan] = await me.api.plans.workoutProgramGet()
  const blocks = testBlocks([[2]], () => plan!.blocks[0]!.weeks[0]!.days[0]!.exercises)
  await me.api.plans.workoutProgramPut({ ...planCommand({ blocks }), id: plan!.id })

  await button(page, 'Save').click()
  await expect(page.getByText('This plan was changed elsewhere')).toBeVisible()
  await expect(name).toHaveValue('Mine')
  // The refused save has written nothing. The second one, from the dialog, puts the single day in
  // place of the two.
  expect(await stored()).toEqual([[1, 1]])
  await button(page.getByRole('dialog'), 'Save').click()
  await expectScreen(page, 'WorkoutPlanDetails')
  expect(await stored()).toEqual([[1]])
})

test('a draft that was saved unheard and becomes another plan leaves the first alone', async ({
  page,
  signIn,
}) => {
  const admin = await signIn({ role: 'administrator' })
  await page.goto('/classic/training/workout-plan-list')
  await choose(page.getByTestId('Ultimate Beginner').filter({ visible: true }), 'Clone')
  const name = page.getByPlaceholder('Plan name')
  await name.fill('First')
  // The backend now has "First", though the app takes the save as failed. If the next draft went
  // on under the same identity, "Second" would overwrite it.
  await saveUnheard(page)
  await page.goto('/classic/training/my-workout-plan-list')
  await button(page, 'Add').click()
  await name.fill('Second')
  await button(page, 'Save').click()
  await expectScreen(page, 'MyWorkoutPlanList')
  const plans = await admin.api.plans.workoutProgramGet()
  const names = plans.map(({ name }) => name.en)
  expect(names).toEqual(expect.arrayContaining(['First', 'Second']))
})

test('a plan whose saving was answered unheard is not said to be changed elsewhere', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  const { stored } = await editSavedPlan(page, me, [1])
  const name = page.getByPlaceholder('Plan name')
  await name.fill('Mine')
  // After this the stored plan is newer than the one the editor loaded, just as with another
  // device, but the change is the editor's own.
  await saveUnheard(page)
  await name.fill('Mine too')
  await page.keyboard.press('Escape')
  await button(page, 'Save').click()
  // Reaching the details after one press shows that no question came in between.
  await expectScreen(page, 'WorkoutPlanDetails')
  expect(await stored()).toEqual([[1]])
})

test('days are moved, copied and reordered in a saved plan', async ({ page, signIn }) => {
  test.slow()
  const { stored } = await editSavedPlan(page, await signIn())
  await choose(tab(page, 'Week 1'), 'Move Workouts')
  await page.getByRole('checkbox', { name: 'Workout 1' }).click()
  await button(page, 'Next').click()
  await page.getByRole('checkbox', { name: 'Week 2' }).click()
  await expectScreen(page, 'EditWorkoutPlan')

  await addDay(page, 'Copy from current plan')
  for (const name of ['Block 1', 'Week 2', 'Workout 2']) await button(page, name).click()
  await expectScreen(page, 'EditWorkoutPlan')
  await button(page, 'Reorder workouts').click()
  await page.getByRole('group', { name: '1. Workout 1' }).press('Alt+ArrowDown')
  await button(page, 'Reorder workouts').click()

  await days(page).last().click()
  // From the last day of a week, Next goes over into the following week.
  await button(page, 'Next').click()
  await expect(page.getByRole('heading', { name: 'Block 1, Week 2' })).toBeVisible()
  await openExerciseOptions(page, 0)
  await button(page, 'Delete Exercise').click()
  await page.goBack()
  await button(page, 'Save').click()
  await expectScreen(page, 'WorkoutPlanDetails')
  // Day 1 is now in week 2, and day 3 was copied to week 1. The emptied day reads as undefined,
  // while the copy keeps its 3, so the two share no exercises.
  expect(await stored()).toEqual([
    [3, 2],
    [undefined, 1],
  ])
})

test('a key in a set redraws that row alone', async ({ page, signIn }) => {
  const redrawsDuring = await watchRedraws(page)
  // Two exercises of two sets each, so that there are other rows which could be redrawn.
  await editSavedPlan(page, await signIn(), [1], 2)
  await days(page).click()
  await expect(setRow(page, 1, 1)).toBeVisible()
  const maximum = button(setRow(page, 0, 1), /^Maximum/)
  await maximum.click()
  // These keys come before the count starts, so that opening the field and its first change are
  // not counted.
  await typeKeys(page, '12')
  await expect(maximum).toHaveText('12')

  const redraws = await redrawsDuring(() => typeKeys(page, '3'))
  const rows = Object.keys(redraws).filter((place) => /-row-/.test(place))
  expect(rows.sort()).toEqual(['exercise-row-e0', 'set-row-e0-s1'])
  // Only the list of the set rows runs, not the titles and buttons around it.
  expect(redraws['exercise-row-e0']).toBeLessThan(10)
})

test('the page scrolls under a day that is held at its edge', async ({ page, signIn }) => {
  await editSavedPlan(page, await signIn(), [9])
  const lastDay = page.getByText('9. Workout 9')
  await button(page, 'Reorder workouts').click()
  await page.getByTestId('drag-handle').first().hover()
  await expect(lastDay).not.toBeInViewport()
  await page.mouse.down()
  const { width, height } = page.viewportSize()!
  // The mouse stays down through all tries. Each try moves it towards the bottom edge again and
  // gives the list a second to bring the last day in.
  await expect(async () => {
    for (const above of [100, 40]) await page.mouse.move(width - 30, height - above, { steps: 5 })
    await expect(lastDay).toBeInViewport({ timeout: 1000 })
  }).toPass()
  await page.mouse.up()
})

test('a week goes to another block, and a cleared plan stays the same plan', async ({
  page,
  signIn,
}) => {
  test.slow()
  const me = await signIn()
  const { edit, stored } = await editSavedPlan(page, me)
  await choose(tab(page, 'Block 1'), 'Clone')
  await choose(tab(page, 'Block 1'), 'Move Weeks')
  await page.getByRole('checkbox', { name: 'Week 1' }).click()
  await button(page, 'Next').click()
  await page.getByRole('checkbox', { name: 'Block 2' }).click()
  await button(page, 'Save').click()
  await expectScreen(page, 'WorkoutPlanDetails')
  // Cloning gives two blocks of [[1, 2], [3]]. Block 1 then loses its first week, which is put at
  // the end of block 2: [3] stays alone, followed by [1, 2], [3], [1, 2].
  expect(await stored()).toEqual([[3], [1, 2], [3], [1, 2]])

  await edit()
  await choose(button(page, 'More options').last(), 'Clear', 'left')
  await button(page, 'Clear').click()
  await page.getByPlaceholder('Plan name').fill('Anew')
  await choose(button(page, 'Add Week'), 'Add empty week', 'left')
  await addDay(page, 'Create an empty unit')
  await expectScreen(page, 'EditWorkoutPlanWorkout')
  await page.goBack()
  await button(page, 'Save').click()
  await expect(page.getByRole('heading', { name: 'Anew' })).toBeVisible()
  // stored asks by the first id, so this also shows that the cleared plan was saved in its old
  // place. One week with one empty day reads as [[undefined]].
  expect(await stored()).toEqual([[undefined]])
})

test('a plan is saved although its photo is not', async ({ page, signIn }) => {
  await signIn({ role: 'administrator' })
  await page.route('**/workout/program/*/image', (route) => route.abort())
  await page.goto('/classic/training/workout-plan-list')
  await choose(page.getByTestId('Ultimate Beginner').filter({ visible: true }), 'Clone')
  await expectScreen(page, 'NewWorkoutPlan')
  await choose(button(page, 'More options').last(), 'Administrator view', 'left')
  const picker = page.waitForEvent('filechooser')
  await button(page, 'Add photo').click()
  await (await picker).setFiles('server/startingData/pictures/barbell.webp')
  await expect(button(page, 'Change photo')).toBeVisible()
  await button(page, 'Save').click()
  await expect(page.getByText('its photo could not be uploaded').first()).toBeVisible()
  await expectScreen(page, 'WorkoutPlanList')
})

test('changes are lost neither to Back, nor to a closed page, nor to a failed save', async ({
  page,
  context,
  signIn,
}) => {
  test.slow()
  const { edit, stored } = await editSavedPlan(page, await signIn())
  // Nothing is changed yet, so Cancel leaves without a question.
  await button(page, 'Cancel').click()
  await expectScreen(page, 'WorkoutPlanDetails')

  await edit()
  await choose(days(page).first(), 'Delete')
  await expect(days(page)).toHaveCount(1)
  await page.goBack()
  await expect(button(page, 'Discard changes')).toBeVisible()
  // Escape closes the question and keeps the draft, which the next steps still need.
  await page.keyboard.press('Escape')
  const question = page.waitForEvent('dialog')
  // With runBeforeUnload the page may ask before it closes, and close does not wait for the end.
  // Dismissing the dialog keeps the page open for the steps below.
  await page.close({ runBeforeUnload: true })
  await (await question).dismiss()
  await context.setOffline(true)
  await button(page, 'Save').click()
  await expect(
    page.getByText('An error occurred while saving the workout plan.').first(),
  ).toBeVisible()
  await expect(days(page)).toHaveCount(1)

  await context.setOffline(false)
  await page.goBack()
  await button(page, 'Discard changes').click()
  await expectScreen(page, 'WorkoutPlanDetails')
  expect(await stored()).toEqual([[1, 2], [3]])
})

test('another load indicator asks before it costs intensities, and the chosen one changes none', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  const bench = (await loadLibrary(me))(BENCH)
  const blocks = testBlocks([[1]], () => [testPlanRow(bench.id, 1, { goalPercent: 80 })])
  const command = planCommand({ name: { en: 'Bench' }, loadIndicator: 'ONE_RM', blocks })
  const { id } = await me.api.plans.workoutProgramPost(command)
  await page.goto(`/classic/training/plan/${id}`)
  await startUpEnded(page)
  await choose(button(page, 'More options').first(), 'Edit', 'left')
  async function choosePlanned(indicator: string) {
    await button(page, /^Load Indicator/).click()
    await page.getByRole('dialog').getByText(indicator, { exact: true }).click()
  }

  // 1RM is what the plan has already, so nothing is asked and 80% stays.
  await choosePlanned('1RM')
  await expect(days(page)).toContainText('80%')
  await choosePlanned('RPE')
  await expect(page.getByText("can't be converted to RPE")).toBeVisible()
  // Escape refuses the change, so the intensity must still be there; Continue further down accepts
  // the loss.
  await page.keyboard.press('Escape')
  await expect(days(page)).toContainText('80%')
  await choosePlanned('RPE')
  await button(page, 'Continue').click()
  await expect(days(page)).not.toContainText('80')
})

test('days are copied from a log and from a routine', async ({ page, signIn }) => {
  test.slow()
  const me = await signIn({ history: true })
  const [routine] = await me.api.routines.routineGet()
  await page.goto('/classic/training/new-plan')
  await choose(button(page, 'Add Week'), 'Add empty week', 'left')
  await addDay(page, /^Copy from Routine/)
  await page.getByText(routine!.name, { exact: true }).filter({ visible: true }).click()
  // Given a list, toContainText also demands that there is exactly one day.
  await expect(days(page)).toContainText([`1. ${routine!.name}`])
  await addDay(page, /^Copy from Workout Log/)
  await page.getByTestId('workout-log-row').filter({ visible: true }).first().click()
  await expect(days(page).nth(1)).toContainText(/\d+, \d+/)
})

test("an administrator's clone of a featured plan is an own plan", async ({ page, signIn }) => {
  const admin = await signIn({ role: 'administrator' })
  await page.goto('/classic/training/workout-plan-list')
  const featured = page.getByTestId('Ultimate Beginner').filter({ visible: true })
  await choose(featured, 'Clone')
  const name = page.getByPlaceholder('Plan name')
  await name.clear()
  // Not the name that the plan has in another language.
  await expect(name).toHaveValue('')
  await name.fill('My beginning')
  await button(page, 'Save').click()
  await expectScreen(page, 'WorkoutPlanList')
  const plans = await admin.api.plans.workoutProgramGet()
  const clone = plans.find(({ name }) => name.en === 'My beginning')
  // A clone must drop the featured mark and belong to the one who made it, while the featured plan
  // stays in the list.
  expect(clone).toMatchObject({ isFeatured: false, userId: admin.id })
  await expect(featured).toBeVisible()
})

test('a coach draws up a plan beside the list of trainees', async ({ openBrowser }) => {
  // Viewport and screen are both set to a desktop size, where the list of trainees has room beside
  // the editor.
  const viewport = { width: 1280, height: 800 }
  const page = await openBrowser(await signUp({ role: 'coach' }), { viewport, screen: viewport })
  await page.goto('/coach/pupils/new-plan')
  await expect(page.getByText('Add your first trainee')).toBeVisible()
  await choose(button(page, 'Add Week'), 'Add empty week', 'left')
  await addDay(page, /^Generate/)
  await button(page, /^Power/).click()
  await button(page, 'Add Exercise').click()
  await pickExercises(page, [BENCH])
  await button(page, 'Save').last().click()
  await expectScreen(page, 'NewWorkoutPlan')
  // The plan has not been saved yet, so this copies from the draft itself.
  await addDay(page, 'Copy from current plan')
  await button(page, 'Block 1').click()
  await button(page, 'Week 1').click()
  await button(page, /^Power/).click()
  await expectScreen(page, 'NewWorkoutPlan')
  await expect(days(page)).toHaveCount(2)
})
