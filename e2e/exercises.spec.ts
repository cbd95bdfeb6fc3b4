/*
 * Follows exercises through the app: finding them in the library, adding them to a workout,
 * creating and editing them, reading their history, and the administrator's merging, grouping and
 * translating. Library entries and logged workouts are mostly created through the API, then the
 * test works on the page and checks the result on screen or in the backend. The library is shared,
 * so new exercises mostly get a random ending and are looked up by the name that came back.
 * Several tests change the backend after the page has loaded, to see whether the app notices.
 */
import type { Page } from '@playwright/test'
import { DATE_IN_MILIS } from '#/utils/dates'
import { randomId } from '#/utils/ids'
import { press, workout } from '../server/testing/fixtures'
import { pickExercises } from './exerciseSteps'
import { type Account, expect, signUp, test } from './fixtures'
import { expectScreen } from './inSight'
import { centerOf, pull } from './kit/pointer'
import { restingBox, startUpEnded } from './waiting'
import { exerciseRow, loadLibrary, openExerciseOptions, resumeWorkout } from './workoutSteps'

const LIBRARY = '/exercise-list'
const TOOLS = '/classic/profile'

/**
 * A string must match the whole accessible name. Where a button also shows a value or a count, the
 * tests pass a regular expression instead.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true })
const checkbox = (page: Page, name: string | RegExp) =>
  page.getByRole('checkbox', { name, exact: true })
const search = (page: Page, text: string) => page.getByRole('searchbox').fill(text)

/** All tests share the library, so each names its exercises anew. */
const unique = (name: string) => `${name} ${randomId().slice(0, 6)}`
/**
 * Returns the exercise as the backend stored it. Callers must take the name from its translations,
 * because the random ending is added here and is not known to them.
 */
const addExercise = ({ api }: Account, name: string, isVerified = false) =>
  api.exercises.exercisePost({ ...press, lang: { en: unique(name) }, isVerified })

/**
 * Plank takes row 0 of the running workout, so whatever a test adds afterwards starts at row 1.
 */
async function startWorkout(page: Page, account: Account) {
  const find = await loadLibrary(account)
  await resumeWorkout(page, [{ exercise: find('Plank'), sets: 1 }])
}

test('finds exercises by abbreviation and by muscle, and forgets the filters on leaving', async ({
  page,
  signIn,
}) => {
  await startWorkout(page, await signIn())
  await button(page, 'Add Exercise').click()
  // Both parts must fit: bp suits either bench press, but db fits only the dumbbell one.
  await search(page, 'db bp')
  await expect(checkbox(page, 'Dumbbell Bench Press')).toBeVisible()
  await expect(checkbox(page, 'Barbell Bench Press')).toBeHidden()

  // What the keyboard leaves of a phone that lies on its side.
  const upright = page.viewportSize()!
  await page.setViewportSize({ width: 667, height: 180 })
  // In a window only 180 pixels high, at least four fifths of the result must still be in view.
  await expect(checkbox(page, 'Dumbbell Bench Press')).toBeInViewport({ ratio: 0.8 })
  await page.setViewportSize(upright)
  // The text is cleared so that the muscle alone decides what is listed next.
  await search(page, '')

  await page.getByTestId('filter-button').click()
  await page.getByRole('radio').last().click()
  await page.getByTestId('turn-visualization').click()
  await button(page, 'Soleus muscle').press('Enter')
  await page.keyboard.press('Escape')
  await expect(checkbox(page, 'Seated Calf Raise')).toBeInViewport()
  await expect(checkbox(page, 'Barbell Bench Press')).toBeHidden()

  // Leaving the list and opening it again must start without the muscle filter.
  await page.goBack()
  await button(page, 'Add Exercise').click()
  await expect(page.getByText('No active filters')).toBeVisible()
})

test('another kind of exercise is found in place of the old one, and ✕ leaves the focus in the search', async ({
  page,
  signIn,
}) => {
  await startWorkout(page, await signIn())
  await openExerciseOptions(page, 0)
  await button(page, 'Change exercise').click()
  await page.getByRole('searchbox').fill('sqat')
  await button(page, 'Clear').click()
  // The keys go to whatever has the focus, so the text reaches the search field only if Clear has
  // left the focus there.
  await page.keyboard.type('leg press')
  await button(page, 'Leg Press').click()
  await expect(exerciseRow(page, 0)).toContainText('Leg Press')
})

test("an administrator's switch left on the device hides nothing from a lifter", async ({
  page,
  signIn,
}) => {
  const { api } = await signIn()
  // The lifter creates this exercise and so owns it. It is not public, which makes it one that the
  // switch below could hide.
  await api.exercises.exercisePost({ ...press, lang: { en: 'Secret Press' }, isPublic: false })
  await page.goto(LIBRARY)
  // The storage can be written only once a page of the app is open, and the reload then makes the
  // app start with the value in place.
  await page.evaluate(() =>
    localStorage.setItem('settings\\exercise_filters.hideNonPublic', 'true'),
  )
  await page.reload()
  await search(page, 'secret')
  await expect(button(page, 'Secret Press')).toBeVisible()
})

test('the list follows a finger over the letters', async ({ page, signIn }) => {
  await signIn()
  await page.goto(LIBRARY)
  await startUpEnded(page)
  await button(page, 'Sort').click()
  await checkbox(page, 'Alphabetically').first().click()
  await page.keyboard.press('Escape')
  const letters = page.getByRole('slider')
  const heading = (name: string) => page.getByRole('heading', { name, exact: true })

  await letters.hover({ trial: true })
  // The box is measured once and used for every later move, so the strip of letters must have
  // stopped moving by now.
  const { x, y, width, height } = await restingBox(letters)
  // The strip is divided into 26 equal bands, and 64.5 aims at the middle of one. D has code 68,
  // which gives 3.5: on a strip 520 pixels high that is 70 pixels down, halfway through the fourth
  // band from 60 to 80.
  const slideTo = (letter: string) =>
    page.mouse.move(x + width / 2, y + ((letter.charCodeAt(0) - 64.5) * height) / 26, { steps: 4 })
  await slideTo('D')
  await page.mouse.down()
  await expect(heading('D')).toBeInViewport()
  // The button is still held down, so this is one continuous slide from D to S and not a second
  // press.
  await slideTo('S')
  await expect(heading('S')).toBeInViewport()
  await page.mouse.up()
  await expect(letters).toHaveAttribute('aria-valuetext', 'S')

  await letters.press('l')
  await expect(heading('L')).toBeInViewport()
})

test('adds two as a superset in the order of their selection, one through its details', async ({
  page,
  signIn,
}) => {
  await startWorkout(page, await signIn())
  await button(page, 'Add Superset').click()
  await checkbox(page, 'Lat Pulldown').click()
  // A single exercise makes no superset, so the button stays locked until a second one is chosen.
  await expect(button(page, 'Add Superset (1)')).toBeDisabled()

  await search(page, 'back squat')
  // The chosen exercise stays listed and ticked although the new search text does not fit its
  // name.
  await expect(checkbox(page, 'Lat Pulldown')).toBeChecked()
  await button(page, 'Details: Barbell Back Squat').click()
  await button(page, 'Add').click()
  await button(page, 'Add Superset (2)').click()

  // The order is that of selection, although the second exercise was added by way of its details
  // screen.
  await expect(exerciseRow(page, 1)).toContainText('Lat Pulldown')
  await expect(exerciseRow(page, 2)).toContainText('Barbell Back Squat')
  await expect(page.getByText('SUPERSET', { exact: true })).toBeVisible()
})

test('a superset that loses a member to a merge is added plain', async ({ page, signIn }) => {
  const lifter = await signIn()
  const administrator = await signUp({ role: 'administrator' })
  const kept = await addExercise(administrator, 'Floor Press', true)
  const duplicate = await addExercise(lifter, 'Press On The Floor')
  await startWorkout(page, lifter)
  await button(page, 'Add Superset').click()
  await checkbox(page, 'Lat Pulldown').click()
  await search(page, duplicate.translations.en!)
  await checkbox(page, duplicate.translations.en!).click()

  // The merge happens on the backend while the page still shows the duplicate as selected. The
  // page learns of it through the refresh on the next line.
  await administrator.api.exercises.mergePost({ from: [duplicate.id], to: kept.id })
  await button(page, 'Refresh').press('Enter')
  // The count has dropped from two to one. The click waits for an enabled button, so here one
  // exercise may be added, unlike in a selection that never had a second.
  await button(page, 'Add Superset (1)').click()
  await expect(exerciseRow(page, 1)).toContainText('Lat Pulldown')
  // The exercise that was kept does not slip in for the lost one.
  await expect(exerciseRow(page, 2)).toBeHidden()
  await expect(page.getByText('SUPERSET', { exact: true })).toBeHidden()
})

test('creates an exercise with muscles and a second language, and edits it', async ({
  page,
  signIn,
  consoleErrors,
}) => {
  test.slow()
  const { api } = await signIn()
  const name = unique('Sandbag Curl')
  // Looks the exercise up by its unique name, since the form does not tell the test its id. The
  // result is undefined until a save has succeeded.
  const saved = async () =>
    (await api.exercises.exerciseGet()).find(({ translations }) => translations.en === name)
  // Saves while something is still missing and confirms the alert. OK leads on to the missing
  // choice, which is why each caller ticks a box right afterwards without opening anything.
  async function followAlert(title: string) {
    await button(page, 'Save').click()
    await expect(page.getByText(title)).toBeVisible()
    await button(page, 'OK').click()
  }
  await page.goto(LIBRARY)
  await search(page, name)
  await button(page, 'Add new Exercise').click()

  await followAlert('Select unit of measure')
  await checkbox(page, /^Weight, Repetitions/).click()
  await followAlert('Select weight type')
  await checkbox(page, 'Dumbbell').click()
  await followAlert('Select at least one muscle group')
  await checkbox(page, 'Biceps').click()
  // Only the first slider is moved. The other head of the biceps keeps the 50 that ticking the
  // group gave it, as the saved values show below.
  await page.getByRole('slider').first().fill('80')
  await page.goBack()
  await button(page, 'Add translation').click()
  await search(page, 'GERM')
  await button(page, 'German').click()
  // The new field has to take the focus by itself, because the German name is typed on the
  // keyboard without choosing a field.
  await expect(page.getByRole('textbox', { name: 'German' })).toBeFocused()
  await page.keyboard.type('Sandsackcurl')

  consoleErrors.allow(/status of 500/)
  // Only the first save fails. The form must survive it with everything that was entered, since
  // the second save repeats nothing but the press.
  await page.route('**/Exercise', (route) => route.fulfill({ status: 500 }), { times: 1 })
  await button(page, 'Save').click()
  await expect(page.getByText('Cannot save exercise')).toBeVisible()
  await button(page, 'Save').click()
  await button(page, name).click()
  expect(await saved()).toMatchObject({
    translations: { de: 'Sandsackcurl' },
    exerciseMuscles: { BICEPS_LONG_HEAD: 80, BICEPS_SHORT_HEAD: 50 },
    bodyPart: 'BICEPS',
    doubledVolume: true,
  })

  await button(page, 'Edit Exercise').click()
  await expect(button(page, /Unit of measure/)).toBeDisabled()
  await button(page, /Muscle Groups/).click()
  await button(page, 'Copy from another exercise').click()
  await search(page, 'seated calf')
  await button(page, 'Seated Calf Raise').click()
  // Copying replaces the muscles and does not add to them, so the biceps chosen earlier are gone.
  await expect(checkbox(page, 'Biceps')).not.toBeChecked()
  await page.goBack()
  await button(page, 'Save').click()
  await expectScreen(page, 'ExerciseDetails')
  await expect(page.getByText('Calves', { exact: true })).toBeVisible()
  // The body part follows the muscles, from BICEPS to LEGS, and the translation is untouched by
  // this edit.
  expect(await saved()).toMatchObject({ bodyPart: 'LEGS', translations: { de: 'Sandsackcurl' } })
})

test('editing an exercise undoes nothing that another device has changed in it', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  const { id } = await addExercise(me, 'Log Press')
  const stored = () => me.api.exercises.exerciseIdGet(id)
  await page.goto(`/exercise/${id}`)
  // The page must have loaded the old state before the other device changes it, or there would be
  // no outdated copy to test with.
  await startUpEnded(page)
  const name = unique('Viking Press')
  const change = { translations: { en: name }, exerciseMuscles: { SHOULDERS_FRONT_PART: 90 } }
  // The call takes a whole exercise, so the stored one is read first and the changed fields are
  // laid over it.
  await me.api.exercises.exercisePut({ ...(await stored()), ...change })

  await button(page, 'Edit Exercise').click()
  await button(page, 'Add translation').click()
  await button(page, 'German').click()
  await page.getByRole('textbox', { name: 'German' }).fill('Wikingerdrücken')
  // The form shows the name given by the other device, so it does not start from the copy that the
  // page loaded earlier.
  await expect(page.getByPlaceholder('Exercise name').first()).toHaveValue(name)
  await button(page, 'Save').click()
  await expectScreen(page, 'ExerciseDetails')
  const translations = { en: name, de: 'Wikingerdrücken' }
  // The later translations replace those inside the change, so this expects both names together
  // with the muscle value of 90 that the form was never asked to alter.
  expect(await stored()).toMatchObject({ ...change, translations })
})

test('the form locks what others have logged, and says why', async ({ page, signIn }) => {
  const [me, other] = [await signIn(), await signUp()]
  const { id } = await addExercise(me, 'Axle Press')
  await page.goto(`/exercise/${id}`)
  await startUpEnded(page)
  // Logged after the page has loaded, so the app has to find out about the lock when the form is
  // opened.
  await other.api.workouts.v2WorkoutPost(workout({ [id]: [[60, 5]] }))
  await button(page, 'Edit Exercise').click()
  await expect(page.getByText('Others already train with this exercise')).toBeVisible()
  await expect(page.getByPlaceholder('Exercise name').first()).not.toBeEditable()
  await expect(button(page, /Weight Type/)).toBeDisabled()

  // The muscles stay open to change even though name and weight type are locked, and the save
  // below must still go through.
  await button(page, /Muscle Groups/).click()
  await checkbox(page, 'Biceps').click()
  await page.goBack()
  await button(page, 'Save').click()
  await expectScreen(page, 'ExerciseDetails')
  expect(await me.api.exercises.exerciseIdGet(id)).toMatchObject({ bodyPart: 'BICEPS' })
})

/** From a list that the name is not in. */
async function fillNewExercise(page: Page, name: string) {
  // The search text also becomes the name of the new exercise, which is why the form's name field
  // is never filled in here.
  await search(page, name)
  await button(page, 'Add new Exercise').click()
  await button(page, /Unit of measure/).click()
  await checkbox(page, /^Time/).click()
  await button(page, /Muscle Groups/).click()
  await checkbox(page, 'Chest').click()
  // The muscles allow several choices and have to be left by going back, while choosing the unit
  // closes its list at once.
  await page.goBack()
}

test('an exercise created in a single choice is handed over, and form and list close', async ({
  page,
  signIn,
}) => {
  await signIn({ role: 'administrator' })
  const name = unique('Wall Sit')
  await page.goto(`${TOOLS}/exercise-merger`)
  await button(page, 'Select Oryginal Exercise').click()
  await fillNewExercise(page, name)
  await button(page, 'Save').click()

  // One save has to close two screens, the form and the list beneath it. The test itself does not
  // go back.
  await expectScreen(page, 'ExerciseMerger')
  await expect(button(page, name)).toBeVisible()
  await expect(page).toHaveURL(/exercise-merger$/)
})

test('a save whose answer never comes can be given up and repeated, and is stored once', async ({
  page,
  signIn,
}) => {
  const lifter = await signIn()
  const name = unique('Yoke Walk')
  await page.goto(LIBRARY)
  await fillNewExercise(page, name)
  // The request is passed on to the backend, but its answer is never given to the page. The
  // exercise is thus stored while the app goes on waiting.
  await page.route('**/Exercise', async (route) => void (await route.fetch()), { times: 1 })
  await button(page, 'Save').click()

  await page.getByTestId('modal-spinner').getByRole('button', { name: 'Cancel' }).click()
  await expect(page.getByText('No Internet connection')).toBeVisible()
  await button(page, 'Save').click()
  await expectScreen(page, 'ExerciseList')
  const library = await lifter.api.exercises.exerciseGet('EN')
  // Both saves reached the backend, the first one unseen by the app, and still there must be one
  // exercise of this name.
  expect(library.filter(({ translations }) => translations.en === name)).toHaveLength(1)
})

test('shows the history of an exercise, and remembers how', async ({ page, signIn }) => {
  const lifter = await signIn()
  const find = await loadLibrary(lifter)
  const { id } = find('Barbell Bench Press')
  // Only the workout of 200 days ago has a weight in the three hundreds or four hundreds. It falls
  // outside three months but inside a year, so axis labels of that size tell which period is
  // drawn.
  for (const [name, daysAgo, weight] of [
    ['Long ago', 200, 400],
    ['Last week', 7, 60],
    ['Yesterday', 1, 70],
  ] as const) {
    const startedAt = Date.now() - daysAgo * DATE_IN_MILIS.ONE_DAY
    await lifter.api.workouts.v2WorkoutPost(workout({ [id]: [[weight, 1]] }, { name, startedAt }))
  }
  async function toggleCurve(name: string) {
    await button(page, 'Chart Parameters').click()
    await page.getByRole('menu').getByText(name, { exact: true }).click()
  }
  const period = (name: string) => page.getByRole('radio', { name })
  const axisLabels = page.getByTestId('history-chart').getByText(/^[34]\d\d$/)

  await page.goto(`/exercise/${id}`)
  await button(page, 'Historical Data').click()
  await expect(button(page, /Long ago/)).toBeVisible()
  // Switching on one more curve than the chart allows brings up a warning, which has to be closed
  // before the menu can be used again.
  await toggleCurve('Best Weight')
  await expect(page.getByText('Too many curves on the chart')).toBeVisible()
  await page.getByRole('alertdialog').getByRole('button').click()

  await toggleCurve('Volume')
  await toggleCurve('Total Reps')
  await expect(page.getByText('Weight with 1RM')).toBeVisible()
  // With the shorter period the weight of 400 is left out, so the axis has no label from 300 to
  // 499.
  await expect(axisLabels).toHaveCount(0)
  await period('1y').click()
  // The year and the chosen curves must come back after a restart, which the labels on the next
  // line confirm.
  await page.reload()
  await expect(axisLabels.first()).toBeVisible()

  await button(page, /Yesterday/).click()
  await expectScreen(page, 'WorkoutDetails')
  await page.goto(`/exercise-chart/${find('Plank').id}`)
  // The period is remembered for each exercise by itself: Plank still has three months after the
  // bench press was set to a year.
  await expect(period('3m')).toBeChecked()
})

test('an administrator merges two exercises, and a logged workout follows', async ({
  page,
  signIn,
  openBrowser,
}) => {
  test.slow()
  const lifter = await signUp()
  const kept = await addExercise(await signIn({ role: 'administrator' }), 'Floor Press', true)
  const duplicate = await addExercise(lifter, 'Press On The Floor')
  const [keptName, duplicateName] = [kept.translations.en!, duplicate.translations.en!]
  await lifter.api.workouts.v2WorkoutPost(
    workout({ [duplicate.id]: [[60, 5]] }, { name: 'Floor day' }),
  )

  await page.goto(`${TOOLS}/exercise-developer`)
  await button(page, 'Exercise Merger').click()
  await button(page, 'Select Oryginal Exercise').click()
  await search(page, keptName)
  await button(page, keptName).click()
  await button(page, 'Add Old Exercise').click()
  await pickExercises(page, [duplicateName])

  // A smaller value means higher on the screen, so comparing two of these tells which exercise
  // stands on top.
  const topOf = async (name: string) => (await centerOf(button(page, name))).y
  // The first pull lifts the duplicate above the exercise to be kept, and the second puts them
  // back. After both, the merge again goes in the direction set up before.
  for (const [old, other] of [
    [duplicateName, keptName],
    [keptName, duplicateName],
  ] as const) {
    await pull(button(page, old), 'mouse', { x: 170 })
    await expect.poll(async () => (await topOf(old)) < (await topOf(other))).toBe(true)
  }

  await button(page, 'Approve').click()
  await expect(button(page, duplicateName)).toBeHidden()
  await expect(button(page, 'Approve')).toBeDisabled()
  await button(page, 'Back').click()
  await button(page, 'Exercise Analytics').click()
  await expect(button(page, keptName)).toBeVisible()
  await expect(button(page, duplicateName)).toBeHidden()

  const liftersPage = await openBrowser(lifter)
  await liftersPage.goto(`/exercise/${kept.id}`)
  await button(liftersPage, 'Historical Data').click()
  await button(liftersPage, /Floor day/).click()
  // The history is found under the kept exercise, but the logged workout still shows the name it
  // was trained under.
  await expect(button(liftersPage, duplicateName)).toBeVisible()
  // The app fetches the merged exercise because an old log still names it. The wait starts before
  // the navigation and ends before the search, since the duplicate could turn up in the list only
  // once this answer is there.
  const fetchedForLog = liftersPage.waitForResponse(`/Exercise/${duplicate.id}`)
  await liftersPage.goto(LIBRARY)
  await fetchedForLog
  await search(liftersPage, 'Floor')
  await expect(button(liftersPage, keptName)).toBeVisible()
  await expect(button(liftersPage, duplicateName)).toBeHidden()

  await button(page, keptName).click()
  await button(page, 'Manage Mapping').click()
  await expect(page.getByText(duplicate.id)).toBeVisible()
  await button(page, 'Delete').press('Enter')
  await button(page, 'Remove').click()
  // The mapping is keyed by the id of the exercise that was merged away, so its removal shows as a
  // missing key.
  await expect.poll(() => lifter.api.exercises.mergeGet()).not.toHaveProperty(duplicate.id)
})

test('an administrator groups alternatives, which the details then list', async ({
  page,
  signIn,
}) => {
  const administrator = await signIn({ role: 'administrator' })
  const first = await addExercise(administrator, 'Pin Press', true)
  const second = await addExercise(administrator, 'Board Press', true)
  await page.goto(`${TOOLS}/alternative-exercise-manager`)
  await button(page, 'Search for Exercise').click()
  await pickExercises(page, [first.translations.en!])
  await page.getByText(first.translations.en!).click({ button: 'right' })
  await page.getByRole('menuitem', { name: 'find alternatives' }).click()
  await expect(button(page, 'Submit')).toBeEnabled()
  // Reset must empty the selection as well, so the real grouping below starts by choosing the
  // first exercise again.
  await button(page, 'Reset').click()
  await expect(button(page, 'Submit')).toBeDisabled()

  await button(page, 'Search for Exercise').click()
  await pickExercises(page, [first.translations.en!])
  await button(page, 'Add Alternatives').click()
  await pickExercises(page, [second.translations.en!])
  await button(page, 'Submit').click()
  await expect(button(page, 'Submit')).toBeDisabled()
  await expect
    .poll(() => administrator.api.exercises.exerciseIdGet(first.id))
    .toMatchObject({ alternativeExerciseIds: expect.arrayContaining([second.id]) })

  await page.goto(`/exercise/${first.id}?onAdd=x`)
  await button(page, second.translations.en!).click()
  // The address is compared as a whole, so the onAdd parameter of the first exercise must not be
  // carried over to the second.
  await expect(page).toHaveURL(`/exercise/${second.id}`)
})

test('an administrator reviews what the AI service wrote before it is taken', async ({
  page,
  signIn,
}) => {
  const administrator = await signIn({ role: 'administrator' })
  const { id } = await addExercise(administrator, 'Spoto Press')
  // The service delivers its translations as JSON text inside a message, so the object is turned
  // into a string here and once more as part of the faked answer.
  const content = JSON.stringify({ pl: 'Wyciskanie.' })
  await page.route('**/chat/completions', (route) =>
    route.fulfill({ json: { choices: [{ message: { content } }] } }),
  )
  await page.goto(`/exercise/${id}`)
  await button(page, 'Edit Exercise').click()
  await button(page, /Description/).click()
  await page.getByRole('textbox', { name: 'en', exact: true }).fill('A paused press.')
  await button(page, 'Translate with AI').click()
  await page.locator('input[type=password]').fill('secret')
  await button(page, 'OK').click()
  // The first press only asked for the key. Entering it does not start the translation, so the
  // button is pressed again.
  await button(page, 'Translate with AI').click()

  await expect(button(page, 'Translate with AI')).toBeHidden()
  // Replaces the text from the faked answer, so that the stored description shows whether the
  // reviewed version was taken.
  await page.getByRole('textbox', { name: 'pl', exact: true }).fill('Wyciskanie z pauzą.')
  // Each save closes one screen and uncovers the next: the descriptions, then the form, then the
  // details. A button found only on the uncovered screen has to show before the next press, or
  // Save could hit the wrong one.
  for (const beneath of [/Edit Prompt/, /Unit of measure/, /Manage Mapping/]) {
    await button(page, 'Save').click()
    await expect(button(page, beneath)).toBeVisible()
  }
  const { descriptions } = await administrator.api.exercises.exerciseIdGet(id)
  // An exact comparison, so a leftover of the service's own wording or an extra language would
  // fail.
  expect(descriptions).toEqual({ en: 'A paused press.', pl: 'Wyciskanie z pauzą.' })
})
