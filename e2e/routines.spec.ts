/*
 * Drives the routine screens in a browser and compares them with what the backend stores. Most
 * tests sign in, prepare data through the account's API client, act on the page and then poll the
 * same client until the change arrives. That client does not go through the page, so it can also
 * play another device that changes something behind the app's back. Several tests hold, cut or
 * alter requests to fix the order in which the app and the backend learn of a change.
 */
import type { Page } from '@playwright/test'
import type { RoutineDto } from '#/api'
import { randomId } from '#/utils/ids'
import { testRoutine, testRoutineRow } from '#/workout/routines/testRoutine'
import { pickExercises } from './exerciseSteps'
import { type Account, expect, signUp, test } from './fixtures'
import { expectScreen } from './inSight'
import { startUpEnded } from './waiting'
import { cell, cutBackend, finishWorkout, loadLibrary, typeKeys } from './workoutSteps'

const LIST = '/classic/training/routine-list'
const BENCH = 'Barbell Bench Press'

/**
 * Names match by substring unless `exact` is set, so a short one such as "OK" could otherwise hit
 * a longer label.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
/**
 * Routines outside any folder are in a group as well, named "No folder".
 */
const folder = (page: Page, name: string) => page.getByRole('group', { name, exact: true })
/**
 * Gives undefined while the account has no routine. It looks at the first one alone, so it suits
 * tests whose account has a single routine.
 */
const saved = async ({ api }: Account) => (await api.routines.routineGet())[0]

/** From the header's menu, or from that of a folder. */
async function choose(page: Page, entry: string, within = page.locator('body')) {
  // The page can have one such button in its header and one for each folder. The first match is
  // the header's unless `within` narrows the search.
  await within.getByRole('button', { name: 'More options' }).first().click()
  // The entry is sought on the whole page, not inside `within`.
  await page.getByRole('menuitem', { name: entry }).click()
}

async function answer(page: Page, text: string) {
  await page.getByRole('alertdialog').getByRole('textbox').fill(text)
  await press(page, 'OK')
}

/**
 * By default the routine has one exercise with one set of 60 kg and 8 repetitions. `fields` is
 * spread last, so it can replace the exercises and even the id.
 */
async function addRoutine(me: Account, fields?: Partial<RoutineDto>) {
  const bench = (await loadLibrary(me))(BENCH)
  const exercises = [testRoutineRow(bench.id, [{ maxReps: 8, weight: 60 }])]
  return me.api.routines.v2RoutinePost(testRoutine({ id: randomId(), exercises, ...fields }))
}

test('a routine is made offline, put in a folder and started, and takes the results', async ({
  page,
  signIn,
}) => {
  // The app takes a while to notice that the backend is there again.
  test.slow()
  const me = await signIn()
  const gym = await me.api.routines.routineFolderPost({ name: 'Gym' })
  await page.goto(LIST)
  await expect(folder(page, 'Gym')).toContainText('Empty Folder')
  await choose(page, 'Create Routine')
  await press(page, 'Add Exercise')
  await pickExercises(page, [BENCH])

  // The exercise is picked while the backend can still be reached. From here until `reconnect`,
  // the page has to manage with what it holds.
  const reconnect = await cutBackend(page)
  await page.getByPlaceholder('Routine name').fill('Push')
  await cell(page, 'weight', 0, 0).click()
  // Enter moves on from the weight to the repetitions, so this sets 80 kg and 5.
  await typeKeys(page, '80⏎5')
  await press(page, 'Save')
  await folder(page, 'No folder').getByText('Push').click()
  await choose(page, 'Move to Folder')
  await page.getByRole('checkbox', { name: 'Gym' }).click()
  await expectScreen(page, 'RoutineDetails')
  await expect(page.getByText('80 kg', { exact: true })).toBeVisible()
  // The test's own client can still reach the backend, and finding nothing there shows that the
  // details on the screen came from the page itself.
  expect(await saved(me)).toBeUndefined()

  await page.getByTestId('start-routine').click()
  await expectScreen(page, 'NewWorkout')
  await expect(cell(page, 'weight', 0, 0)).toContainText('80')
  await cell(page, 'weight', 0, 0).click()
  // The comma is the decimal mark: the set becomes 82.5 kg with 6 repetitions, and these replace
  // the 80 and 5 of the routine.
  await typeKeys(page, '82,5⏎6⏎')
  await finishWorkout(page)

  reconnect()
  // One object has to show the creation, the move to the folder and the results together, whatever
  // the order in which they were sent.
  await expect
    .poll(() => saved(me), { timeout: 30_000 })
    .toMatchObject({
      name: 'Push',
      routineGroupId: gym.id,
      exercises: [{ sets: [{ maxReps: 6, weight: 82.5 }] }],
    })
})

test('an update asks before it drops a new routine whose editor is closed', async ({
  page,
  signIn,
}) => {
  await signIn()
  // Holds back the answer about versions until the editor is closed, so that the demand to update
  // meets a draft that is no longer on the screen.
  const isStarted = Promise.withResolvers<void>()
  await page.route('**/VersionInfo/latest', async (route) => {
    await isStarted.promise
    await route.fulfill({ json: { minAndroidAppVersion: '99', minIosAppVersion: '99' } })
  })
  await page.goto(LIST)
  await choose(page, 'Create Routine')
  await page.getByPlaceholder('Routine name').fill('Push')
  await press(page, 'Cancel')
  await expectScreen(page, 'RoutineList')
  isStarted.resolve()
  await press(page, 'Update')
  await expect(page.getByRole('button', { name: 'Discard changes' })).toBeVisible()
})

test('opening and saving a routine changes none of its targets and rests', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  // The first set has ranges and a weight, the second lacks the lower bounds and the weight. The
  // editor shows 12 for the range of 8 to 12, yet saving must keep the 8, and must not fill in
  // what is absent.
  const sets = [
    { minReps: 8, maxReps: 12, minRestTimeMs: 60_000, maxRestTimeMs: 90_000, weight: 82.5 },
    { maxReps: 5, maxRestTimeMs: 120_000 },
  ]
  const exercises = [testRoutineRow((await loadLibrary(me))(BENCH).id, sets)]
  const before = await addRoutine(me, { exercises })
  await page.goto(`/classic/training/routine/${before.id}`)
  await choose(page, 'Edit')
  await expect(cell(page, 'reps', 0, 0)).toContainText('12')
  await press(page, 'Save')

  await expectScreen(page, 'RoutineDetails')
  // The comparison means something only after the save has arrived; before that, the backend would
  // return the untouched routine.
  await expect.poll(async () => (await saved(me))?.updatedAt).not.toBe(before.updatedAt)
  const after = await saved(me)
  expect(after?.exercises).toEqual(before.exercises)
  expect(after?.createdAt).toBe(before.createdAt)
})

test('the editor of a routine begins with what another device has changed', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  const routine = await addRoutine(me)
  await page.goto(`/classic/training/routine/${routine.id}`)
  // The rename has to come after the start has ended, or the page might load the new name by
  // itself and the editor would have nothing to catch up on.
  await startUpEnded(page)
  await me.api.routines.v2RoutinePut({ ...routine, name: 'Renamed' })
  await choose(page, 'Edit')
  await expect(page.getByPlaceholder('Routine name')).toHaveValue('Renamed')
  await page.goBack()
  await choose(page, 'Edit')
  await cell(page, 'weight', 0, 0).click()
  // Backspace turns 60 into 6, and the 5 makes it 65.
  await typeKeys(page, '⌫5⏎')
  await press(page, 'Cancel')
  await expect(page.getByRole('button', { name: 'Discard changes' })).toBeVisible()
  // Escape closes the question and leaves the editor open with its changes, so they can still be
  // saved.
  await page.keyboard.press('Escape')
  await press(page, 'Save')
  await expect
    .poll(() => saved(me))
    .toMatchObject({ name: 'Renamed', exercises: [{ sets: [{ weight: 65 }] }] })
})

test('a finished workout undoes nothing that another device has changed in its routine', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  const routine = await addRoutine(me)
  await page.goto(`/classic/training/routine/${routine.id}`)
  await page.getByTestId('start-routine').click()
  await cell(page, 'weight', 0, 0).click()
  // The first Enter confirms 70 kg and the second passes over the repetitions, which stay as they
  // are.
  await typeKeys(page, '70⏎⏎')
  await me.api.routines.v2RoutinePut({ ...routine, name: 'Renamed' })

  // The wait begins before the click, since a quick response could otherwise be missed. Submitting
  // comes after it, when the routine with its new name has been fetched.
  const fetched = page.waitForResponse(/\/Routine$/)
  await page.getByTestId('finish-workout-button').click()
  await fetched
  await page.getByTestId('submit-workout-button').click()
  await expect
    .poll(() => saved(me))
    .toMatchObject({ name: 'Renamed', exercises: [{ sets: [{ weight: 70 }] }] })
})

test('a new routine is checked before saving, and outlasts closing but not discarding', async ({
  page,
  signIn,
}) => {
  await signIn()
  await page.goto(LIST)
  // A locator is looked up anew at each use, so this one serves every opening of the editor.
  const name = page.getByPlaceholder('Routine name')
  await press(page, 'Create Routine')
  await name.fill('Legs')
  const question = page.waitForEvent('dialog')
  // With `runBeforeUnload` the page may object to being closed. Dismissing its dialog keeps it
  // open, and the test goes on with the same page.
  await page.close({ runBeforeUnload: true })
  await (await question).dismiss()
  await press(page, 'Save')
  await expect(page.getByRole('alertdialog')).toContainText('Exercise is missing')
  await press(page, 'Close')
  // Cancelling keeps the draft, which is why "Legs" is there at the next opening. Discarding it
  // takes a second press in the dialog and leaves the name empty.
  await press(page, 'Cancel')

  await press(page, 'Create Routine')
  await expect(name).toHaveValue('Legs')
  await press(page, 'Discard')
  await page.getByRole('dialog').getByRole('button', { name: 'Discard' }).click()
  await press(page, 'Create Routine')
  await expect(name).toHaveValue('')
})

test('folders are made, renamed and deleted; routines cloned and deleted', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  await addRoutine(me)
  await page.goto(LIST)
  await startUpEnded(page)
  await choose(page, 'Create new Folder')
  await answer(page, 'Gym')
  await choose(page, 'Rename Folder', folder(page, 'Gym'))
  // A blank name must not be taken: the next step still finds the folder as "Gym".
  await answer(page, ' ')
  await choose(page, 'Rename Folder', folder(page, 'Gym'))
  await answer(page, 'Club')
  await expect(folder(page, 'Club')).toBeVisible()

  await folder(page, 'No folder').getByText('Push').click({ button: 'right' })
  await page.getByRole('menuitem', { name: 'Clone' }).click()
  await page.getByPlaceholder('Routine name').fill('Heavy')
  await press(page, 'Select Folder')
  await page.getByRole('checkbox', { name: 'Club' }).click()
  await press(page, 'Save')
  await expect(folder(page, 'Club')).toContainText('Heavy')

  await choose(page, 'Delete Folder', folder(page, 'Club'))
  await press(page, 'Delete')
  // Deleting the folder spares its routines, so "Heavy" has moved to the group without a folder.
  await folder(page, 'No folder').getByText('Heavy').click()
  await choose(page, 'Delete')
  await press(page, 'Delete')
  await expectScreen(page, 'RoutineList')
  // An array has to match in length too, so a leftover clone would fail here.
  await expect.poll(() => me.api.routines.routineGet()).toMatchObject([{ name: 'Push' }])
})

test('a folder that another device has deleted goes as soon as it is touched', async ({
  page,
  signIn,
  consoleErrors,
}) => {
  consoleErrors.allow(/status of 404/)
  const { api } = await signIn()
  const { id } = await api.routines.routineFolderPost({ name: 'Gym' })
  await page.goto(LIST)
  await startUpEnded(page)
  await api.routines.routineFolderDelete({ id })
  // The page has not heard of this folder. Its appearance below shows that the list was fetched
  // again, rather than just losing the entry that failed.
  await api.routines.routineFolderPost({ name: 'Home' })

  await choose(page, 'Rename Folder', folder(page, 'Gym'))
  await answer(page, 'Club')
  await expect(page.getByText('This has been deleted meanwhile')).toBeVisible()
  await expect(folder(page, 'Home')).toBeVisible()
  await expect(folder(page, 'Gym')).toHaveCount(0)
  await expect(page.getByRole('alertdialog')).toHaveCount(0)
})

test('the editor stays closed while an exercise of the routine cannot be had', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  const routine = await addRoutine(me)
  // Aborts just the data requests. Scripts and other resources whose address happens to contain
  // the word still load, as the app needs them.
  await page.route(/\/exercise/i, (route) =>
    route.request().resourceType() === 'fetch' ? route.abort() : route.continue(),
  )
  await page.goto(`/classic/training/routine/${routine.id}`)
  await choose(page, 'Edit')
  await expect(page.getByText('Exercise not found')).toBeVisible()
  await expectScreen(page, 'RoutineDetails')
})

test('a routine whose id is taken stays on the screen under the one it is given', async ({
  page,
  signIn,
}) => {
  test.slow()
  const me = await signIn()
  // The id belongs to a routine of another account, so the backend cannot give it to the clone.
  const { id: takenId } = await addRoutine(await signUp())
  await addRoutine(me)
  await page.goto(LIST)
  // The promise runs its callback at once, so `release` is the real resolver before anything can
  // call it.
  let release = () => {}
  const released = new Promise<void>((resolve) => (release = resolve))
  await page.route(
    /v2\/routine/i,
    async (route) => {
      // The first matching request waits for `release` and then goes out with the taken id in
      // place of its own. `times: 1` lets later requests pass unchanged.
      const sent = route.request().postDataJSON()
      await released
      await route.continue({ postData: { ...sent, id: takenId } })
    },
    { times: 1 },
  )
  await folder(page, 'No folder').getByText('Push').click({ button: 'right' })
  await page.getByRole('menuitem', { name: 'Clone' }).click()
  await page.getByPlaceholder('Routine name').fill('Heavy')
  await press(page, 'Save')
  // The clone is opened and edited under its provisional id while its creation is still held back.
  await folder(page, 'No folder').getByText('Heavy').click()
  await choose(page, 'Edit')
  await page.getByPlaceholder('Routine name').fill('Heavier')

  const answered = page.waitForResponse(/v2\/routine/i)
  release()
  await answered
  // The screen was opened under the old id, but saving has to reach the routine under the id from
  // the answer.
  await press(page, 'Save')
  await expect(page.getByRole('heading', { name: 'Heavier' })).toBeVisible()
  // Sorting makes the check independent of the order in which the backend lists them. Exactly two
  // names means that the edit renamed the clone and did not add a third routine.
  const names = async () => (await me.api.routines.routineGet()).map(({ name }) => name).sort()
  await expect.poll(names).toEqual(['Heavier', 'Push'])
  await page.getByTestId('header-back').last().click()
  await expect(folder(page, 'No folder').getByTestId('my-routine-item')).toHaveText([
    /Heavier/,
    /Push/,
  ])
})

test('a routine is sent to a chat', async ({ page, signIn }) => {
  const me = await signIn()
  const friend = await signUp({ answers: { fullName: 'Ann Friend' } })
  const chat = await me.api.chats.chatCreatePost({ participantIds: [friend.id, me.id] })
  const hello = { senderId: me.id, contentType: 'Text', content: 'Hello' } as const
  await me.api.chats.chatChatIdSendMessagePost(chat.id, hello)
  const { id } = await addRoutine(me)
  await page.goto(`/classic/training/routine/${id}`)
  await choose(page, 'Send ...')
  await page.getByRole('button', { name: 'Ann Friend' }).click()
  await expect(page.getByText('Routine has been sent')).toBeVisible()
  // The message carries the id of the routine as its content. It is read through the friend's
  // client, so it has reached the other side.
  expect(await friend.api.chats.chatUserChatsUserIdGet(friend.id)).toMatchObject([
    { lastMessage: { contentType: 'Routine', content: id } },
  ])
})

test('a featured routine is found and started', async ({ page, signIn }) => {
  const me = await signIn()
  // The test relies on the backend having at least one featured routine, and takes its name from
  // there.
  const { routine } = (await me.api.featuredRoutines.featuredRoutineGet())[0]!
  await page.goto('/')
  await expect(page.getByText(routine.name)).toBeVisible()
  await page.getByRole('button', { name: 'See All' }).last().click()
  await expectScreen(page, 'FeaturedRoutineList')
  // Typing the name in capitals checks that the search ignores case.
  await page.getByPlaceholder('Search').fill(routine.name.toUpperCase())
  await expect(page.getByRole('button', { name: 'NEW' })).toHaveCount(1)
  await page.getByRole('button', { name: routine.name }).click()
  await press(page, 'Start Workout')
  await expectScreen(page, 'NewWorkout')
  await expect(page.getByRole('heading', { name: routine.name })).toBeVisible()
  await expect(cell(page, 'reps', 0, 0)).toBeVisible()
})
