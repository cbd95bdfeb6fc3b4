/*
 * Logs workouts the way a person in the gym does, and checks what is shown, where the focus goes
 * and what the server stores. A typical test signs in, loads the exercises, resumes a workout with
 * planned sets, fills its cells by the app's own keys or hardware keys, and finishes. Exercises
 * and sets count from 0, so cell 'weight', 0, 1 is the second set of the first exercise. Stored
 * sets read as weight x repetitions, with a held time in milliseconds in place of the repetitions.
 * Scripts, routes and clocks have to be in place before the page load that needs them.
 */
import type { Locator, Page } from '@playwright/test'
import { range } from '#/utils/lists'
import { sampleBands } from '../server/startingData/sample/body'
import { workout } from '../server/testing/fixtures'
import { pickExercises } from './exerciseSteps'
import { expect, signUp, test } from './fixtures'
import { expectScreen } from './inSight'
import { pull } from './kit/pointer'
import { watchRedraws } from './redraws'
import { restingBox, startUpEnded, stopClock } from './waiting'
import {
  cell,
  cutBackend,
  exerciseRow,
  finishWorkout,
  loadLibrary,
  openExerciseOptions,
  type PlannedRow,
  RUNNING_WORKOUT,
  resumeSampleWorkout,
  resumeWorkout,
  setRow,
  setsOf,
  startWorkout,
  storedWorkout,
  tapKeys,
  typeKeys,
} from './workoutSteps'

// The swipes are centred on half of this width, and the check of the thumb's room cuts off at 360.
test.use({ viewport: { width: 360, height: 740 } })

const BENCH = 'Barbell Bench Press'

/**
 * Exact only applies to a string. A pattern has to bring its own ^ and $, or it matches parts of a
 * name.
 */
const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true })

/**
 * This is the cell the workout keyboard writes to. The browser's own focus is another matter, and
 * is checked with toBeFocused.
 */
const expectFocus = (input: Locator) => expect(input).toHaveAttribute('aria-current', 'true')

/** Between the header and the rest timer, which rides on the keyboard. */
async function expectFocusInSight(page: Page, input: Locator) {
  await expectFocus(input)
  // Both places move while the list scrolls and the keyboard rises, so the whole comparison is
  // repeated. A box that is missing for a moment throws, and is tried again too.
  await expect(async () => {
    const { y, height } = (await input.boundingBox())!
    expect(y).toBeGreaterThan(64)
    expect(y + height).toBeLessThan((await page.getByTestId('rest-timer').boundingBox())!.y)
  }).toPass()
}

/** Towards the start it uncovers "Delete", towards the end it opens the options. */
async function swipe(page: Page, row: Locator, by: number) {
  await row.scrollIntoViewIfNeeded()
  const { y } = await restingBox(row)
  // Half of the way lies on each side of the middle, 180: by 200 it goes from 80 to 280, by -200
  // from 280 to 80.
  await page.mouse.move(180 - by / 2, y + 20)
  await page.mouse.down()
  await page.mouse.move(180 + by / 2, y + 20, { steps: 8 })
  await page.mouse.up()
}

/** All places in which the set is painted from now on. */
const watchPlaces = (page: Page, exercise: number, set: number) =>
  page.evaluateHandle((id) => {
    // A set keeps each place once, so a row that never moves leaves exactly one entry however many
    // frames are painted.
    const places = new Set<number>()
    requestAnimationFrame(function note() {
      const row = document.querySelector(`[data-testid=${id}]`)
      if (row) places.add(row.getBoundingClientRect().y)
      requestAnimationFrame(note)
    })
    // Returned at once, while the loop goes on filling it. It lives in the page and is lost when
    // the page is loaded anew.
    return places
  }, `set-row-e${exercise}-s${set}`)

async function add(page: Page, kind: 'exercise' | 'superset', names: string[]) {
  await page.getByTestId(`add-${kind}-button`).click()
  await pickExercises(page, names)
}

test('a whole workout by taps, in kilograms', async ({ page, signIn }) => {
  const me = await signIn()
  const find = await loadLibrary(me)
  // A day ago, with 80 kg for 5. The same today is no record, but 81.25 kg for 5 is.
  const last = workout({ [find(BENCH).id]: [[80, 5]] }, { startedAt: Date.now() - 86_400_000 })
  last.workoutExercises[0]!.metric = 'ONE_REP_MAX'
  await me.api.workouts.v2WorkoutPost(last)
  for (const band of sampleBands) await me.api.bands.trainingBandPost(band)
  await page.goto('/')
  await startWorkout(page)

  await add(page, 'exercise', [BENCH])
  await cell(page, 'weight', 0, 0).click()
  await tapKeys(page, '80⏎5')
  // Nobody confirmed the 5 repetitions. Adding a set completes this one and leads on to the new
  // weight.
  await page.getByTestId('add-set-button').click()
  await expectFocus(cell(page, 'weight', 0, 1))
  await expect(page.getByRole('img', { name: /New record/ })).toHaveCount(0)
  // The + raises the 80 taken from the set before to 81.25. The first ⏎ goes on to the repetitions
  // and the second accepts the 5 suggested there.
  await tapKeys(page, '+⏎⏎')
  await expect(setRow(page, 0, 1).getByRole('img', { name: /New record/ })).toBeVisible()

  await add(page, 'superset', ['Dumbbell Bench Press', 'Band Pull-Apart'])
  // One press gives both exercises of the superset a second set.
  await exerciseRow(page, 2).getByTestId('add-set-button').click()
  await add(page, 'exercise', ['Plank'])
  const band = (name: string) =>
    page.getByTestId('workout-keyboard').getByLabel(name, { exact: true })
  // Within the superset the keyboard alternates: first set of the one, first set of the other,
  // then the second set of each. Two bands add up, here 10 + 5 = 15.
  await cell(page, 'weight', 1, 0).click()
  await tapKeys(page, '22.5⏎10⏎')
  await band('10 kg').click()
  await band('5 kg').click()
  await tapKeys(page, '⏎15⏎')
  await expectFocus(cell(page, 'weight', 1, 1))
  await tapKeys(page, '24⏎8⏎')
  await band('20 kg').click()
  // For a time, digits fill minutes and seconds: 130 is 01:30 and is stored as 90000.
  await tapKeys(page, '⏎12⏎130⏎')

  await expect(page.getByTestId(/-input-e/)).toHaveText(
    '80 5 81.25 5 22.5 10 24 8 15 15 20 12 01:30'.split(' '),
  )
  await expect(button(page, /^Set \w+: Done$/)).toHaveCount(7)

  // The workout is finished while the server is out of reach, and has to arrive once the
  // connection is back.
  const reconnect = await cutBackend(page)
  await finishWorkout(page)
  reconnect()
  expect(setsOf(await storedWorkout(me, 2))).toEqual(
    '80x5 81.25x5 22.5x10 24x8 15x15 20x12 0x90000'.split(' '),
  )
  await expect(page.getByTestId('workout-records')).toContainText('81.25 kg')
})

test('whoever types only repetitions is led to no weight', async ({ page, signIn }) => {
  const me = await signIn()
  const find = await loadLibrary(me)
  const suggested = { goal: { weight: '50', reps: null } }
  await resumeWorkout(page, [
    { exercise: find('Crunch'), sets: 1 },
    { exercise: find('Push-Up'), sets: 2 },
    { exercise: find(BENCH), sets: [suggested, suggested] },
  ])
  await cell(page, 'reps', 0, 0).click()
  // No ⏎ stops at a weight, as these two exercises have been given repetitions alone.
  await tapKeys(page, '100⏎15⏎')
  // The second set is still open, so 12 goes there and 10 into the added one.
  await exerciseRow(page, 1).getByTestId('add-set-button').click()
  await tapKeys(page, '12⏎10⏎')
  await expectFocus(cell(page, 'weight', 2, 0))
  // Only repetitions are typed, yet the suggested 50 kg are stored with them. From here ⏎ passes
  // from repetitions to repetitions.
  await cell(page, 'reps', 2, 0).click()
  await tapKeys(page, '10⏎8⏎')
  await finishWorkout(page)
  expect(setsOf(await storedWorkout(me))).toEqual('0x100 0x15 0x12 0x10 50x10 50x8'.split(' '))
})

test('a weight that is typed after the repetitions still finds its set', async ({
  page,
  signIn,
}) => {
  const exercise = (await loadLibrary(await signIn()))(BENCH)
  await resumeWorkout(page, [{ exercise, sets: [{}, {}, { goal: { weight: '60' } }, {}] }])
  for (const set of [0, 1, 2]) {
    await cell(page, 'reps', 0, set).click()
    await tapKeys(page, '5')
  }
  await cell(page, 'weight', 0, 0).click()
  // The repetitions are there already, so ⏎ skips them and goes to the next weight that is
  // missing.
  await tapKeys(page, '60⏎62.5')
  // The suggested weight gives way to a typed one.
  await cell(page, 'weight', 0, 2).click()
  // Deletes both digits of the suggested 60 before typing.
  await tapKeys(page, '⌫⌫65')
  await cell(page, 'reps', 0, 3).click()
  // There was none today.
  await tapKeys(page, '4⏎⏎')
  await expect(page.getByTestId(/-input-e/)).toHaveText('60 5 62.5 5 65 5 0 4'.split(' '))
  await expect(button(page, /^Set \w+: Done$/)).toHaveCount(4)
})

test('a value that is pressed is typed anew, and ✓ leads on to what is to be done', async ({
  page,
  signIn,
}) => {
  const find = await loadLibrary(await signIn())
  const done = { weight: '61.5', reps: '5', wasDone: true }
  await resumeWorkout(page, [
    { exercise: find('Plank'), sets: [{ reps: '50000', wasDone: true }] },
    { exercise: find(BENCH), sets: [done, { ...done, weight: '61' }, done, {}] },
  ])
  await cell(page, 'time', 0, 0).click()
  // Replaces the 50 seconds that were there. Sixty seconds are shown as 01:00.
  await tapKeys(page, '60')
  await cell(page, 'weight', 1, 0).click()
  // The sets between are done, so ⏎ passes over them to the fourth, the only open one.
  await tapKeys(page, '45⏎')
  await expectFocus(cell(page, 'weight', 1, 3))
  await cell(page, 'reps', 1, 0).click()
  await tapKeys(page, '8')
  // Pressing the cell once more begins anew, or the 8 would become 810.
  await cell(page, 'reps', 1, 0).click()
  await tapKeys(page, '10')
  // The other keys go on from the value.
  await cell(page, 'weight', 1, 1).click()
  // A point continues the value, so 61 becomes 61.5, and ⇥ moves to the repetitions beside it.
  await typeKeys(page, '.5⇥12')
  await cell(page, 'weight', 1, 2).click()
  // Deleting continues the value as well: 61.5 loses its 5 and becomes 61.7. The rest goes into
  // the open set.
  await tapKeys(page, '⌫7⏎20⏎8')
  await expect(page.getByTestId(/-input-e/)).toHaveText(
    '01:00 45 10 61.5 12 61.7 5 20 8'.split(' '),
  )
})

test('repetitions without the weight of the last time lead to it', async ({ page, signIn }) => {
  const exercise = (await loadLibrary(await signIn()))(BENCH)
  const { units } = exercise
  const prevResult = { weight: '45', reps: '8', bandWeights: [], units }
  await resumeWorkout(page, [{ exercise, sets: [{ prevResult }, { prevResult }, {}] }])
  await cell(page, 'reps', 0, 0).click()
  // Last time there was a weight, so ⏎ asks for it before the set is done. A second ⏎, with
  // nothing typed, is enough.
  await tapKeys(page, '10⏎')
  await expectFocus(cell(page, 'weight', 0, 0))
  await tapKeys(page, '⏎')
  await expect(button(page, 'Set 1: Done')).toBeVisible()
  // Whoever began with the repetitions is led to the repetitions of the next set, not to its
  // weight.
  await expectFocus(cell(page, 'reps', 0, 1))
})

test('a whole workout by hardware keys, in pounds', async ({ page, signIn }) => {
  // The account is made first, so that its unit is already pounds when the page signs in.
  const me = await signUp()
  await me.api.user.userPut({ weightUnit: 'LB' })
  for (const band of sampleBands) await me.api.bands.trainingBandPost(band)
  await resumeSampleWorkout(page, await signIn(me))

  await cell(page, 'weight', 0, 0).press('Enter')
  // ⌫ takes the 5 from 62.5 and the next key puts it back, so the point must survive in between.
  await typeKeys(page, '62.5⌫5⇥8⏎225⇥3⏎')
  // A digit chooses a band, the heaviest first.
  await typeKeys(page, '50⏎10⏎23⏎15⏎55⏎9⏎1⏎12⏎45⏎100⏎')

  await expect(page.getByTestId(/-input-e/)).toHaveText(
    '62.5 8 225 3 50 10 55 9 33.07 15 44.09 12 00:45 01:00'.split(' '),
  )

  await finishWorkout(page)
  // Stored in kilograms: 62.5 lb are 28.3495 kg. The bands come back as a plain 15 and 20, without
  // a loss from the conversion.
  expect(setsOf(await storedWorkout(me))).toEqual(
    '28.3495x8 102.0583x3 22.6796x10 24.9476x9 15x15 20x12 0x45000 0x60000'.split(' '),
  )
})

test('a band that is gone can be taken from a set', async ({ page, signIn }) => {
  const me = await signIn()
  await me.api.bands.trainingBandPost(sampleBands[0]!)
  const exercise = (await loadLibrary(me))('Band Pull-Apart')
  // The set holds a band of 12 kg that the account does not have.
  await resumeWorkout(page, [{ exercise, sets: [{ weight: '12', bandWeights: [12], reps: '9' }] }])
  await cell(page, 'band', 0, 0).click()
  await page.getByRole('checkbox', { name: '12 kg', checked: true }).click()
  await expect(cell(page, 'band', 0, 0)).toHaveText('0')
  // The list offers such a band only as long as it is ticked. Once taken off, it cannot be chosen
  // again.
  await expect(page.getByRole('checkbox', { name: '12 kg' })).toHaveCount(0)
})

test('a band that is made in the middle of a set is chosen there', async ({ page, signIn }) => {
  const me = await signIn()
  await me.api.bands.trainingBandPost(sampleBands[0]!)
  const exercise = (await loadLibrary(me))('Band Pull-Apart')
  const { weight } = sampleBands[0]!
  // The set suggests the existing band, which the new one has to replace: 17 is stored, not the
  // sum of both.
  const goal = { weight: String(weight), reps: '8', bandWeights: [weight] }
  await resumeWorkout(page, [{ exercise, sets: [{ goal }] }])
  await cell(page, 'band', 0, 0).click()
  await button(page, 'New resistance band').click()
  await page.getByPlaceholder('Band name').fill('Green')
  await page.getByPlaceholder('Power').fill('17')
  await button(page, /^Choose a band color/).click()
  // Closes the choice of colour, so that "Save" can be reached.
  await page.keyboard.press('Escape')
  await button(page, 'Save').click()
  // The first ⏎ leaves the band, the second accepts the 8 repetitions suggested.
  await tapKeys(page, '⏎⏎')
  await finishWorkout(page)
  expect(setsOf(await storedWorkout(me))).toEqual(['17x8'])
})

test('a reload loses neither a digit nor the rest', async ({ page, signIn }) => {
  const find = await loadLibrary(await signIn())
  await resumeWorkout(page, [{ exercise: find(BENCH), sets: [{}, { timer: 180_000 }] }])
  await cell(page, 'weight', 0, 0).click()
  // The last digit is not confirmed, and the reload follows at once, so the typed values must be
  // kept without waiting for ⏎.
  await tapKeys(page, '62.5⏎1')
  await page.reload()
  await expect(cell(page, 'weight', 0, 0)).toHaveText('62.5')

  await cell(page, 'reps', 0, 0).click()
  await tapKeys(page, '10⏎')
  // The rest lasts three minutes. 2:58 does not match yet, so some of it has passed before the
  // reload.
  await expect(page.getByTestId('rest-clock')).toHaveText(/2:5[0-7]/)
  await page.reload()
  await expect(cell(page, 'reps', 0, 0)).toHaveText('10')
  await expect(button(page, 'Set 1: Done')).toBeVisible()
  // Loading takes time as well, so any clock from 2:57 down to 2:00 is right.
  await expect(page.getByTestId('rest-clock')).toHaveText(/2:([0-4]\d|5[0-7])/)
})

test('whoever returns to a workout finds the next set', async ({ page, signIn }) => {
  const exercise = (await loadLibrary(await signIn()))(BENCH)
  const done = Array.from({ length: 8 }, () => ({ weight: '60', reps: '8', wasDone: true }))
  await resumeWorkout(page, [
    { exercise, sets: done },
    { exercise, sets: done },
    { exercise, sets: [...done, {}] },
    { exercise, sets: 3 },
  ])
  // Leaves within the app, without loading a page, so the watcher set up next is still running on
  // return.
  await button(page, 'Back').click()
  // Has to start before the return, or the first painted frames would be missed.
  const places = await watchPlaces(page, 2, 8)
  await page.getByTestId('return-to-workout-button').click()
  await expect(cell(page, 'weight', 2, 8)).toBeInViewport()
  // The exercises further up come after it, and push nothing away.
  await setRow(page, 0, 0).waitFor()
  await restingBox(setRow(page, 2, 8))
  expect(await places.evaluate((all) => [...all])).toHaveLength(1)
})

test('of several windows, one that may sound ends the rest with it', async ({
  page,
  context,
  signIn,
}) => {
  const exercise = (await loadLibrary(await signIn()))(BENCH)
  let sounds = 0
  // Exposed to the whole context, so all windows add to the same counter.
  await context.exposeFunction('noteSound', () => {
    sounds++
  })
  // Replaces the playing of a sound by a note of it, in every page opened from here on. The
  // workout is therefore resumed only afterwards.
  await context.addInitScript(`AudioBufferSourceNode.prototype.start = noteSound`)
  await context.clock.install()
  await resumeWorkout(page, [{ exercise, sets: [{ wasDone: true }, {}] }])
  const second = await context.newPage()
  await second.goto(RUNNING_WORKOUT)
  await startUpEnded(second)
  // A browser lets a page sound only once somebody has touched it. These two get a press, while
  // the third window below is left untouched.
  for (const window of [page, second]) await window.getByTestId('header-subtitle').first().click()
  const untouched = await context.newPage()
  await untouched.goto(RUNNING_WORKOUT)
  await untouched.waitForLoadState('networkidle')

  // On a slow machine the rest would end before it is seen.
  await stopClock(page)
  await page.getByRole('button', { name: 'Rest 15 seconds longer' }).click()
  // The rest was prolonged in the first window, and the second must follow.
  await expect(second.getByTestId('rest-clock')).toHaveText(/0:1\d/)
  // Further than the clock had left, so the rest is over in all windows. Three of them are open,
  // and yet one sound is to be heard.
  await context.clock.fastForward(20_000)
  for (const window of [page, second]) {
    await expect(window.getByText('Your rest time is up!')).toBeVisible()
  }
  expect(sounds).toBe(1)
})

test('a hold ends the rest before it, and sounds once at its own end', async ({ page, signIn }) => {
  const exercise = (await loadLibrary(await signIn()))('Plank')
  let sounds = 0
  // Counts instead of playing. Both this and the script have to be in place before the workout is
  // loaded.
  await page.exposeFunction('noteSound', () => {
    sounds++
  })
  await page.addInitScript(`AudioBufferSourceNode.prototype.start = noteSound`)
  await page.clock.install()
  await resumeWorkout(page, [{ exercise, sets: [{ reps: '45000', wasDone: true }, {}] }])
  await cell(page, 'time', 0, 1).click()
  await tapKeys(page, '45')
  // On a slow machine the rest would end before the hold begins.
  await stopClock(page)
  // Makes sure that a rest is still running which the hold can end.
  await button(page, 'Rest 15 seconds longer').click()
  await button(page, 'Start').click()
  await expect(page.getByTestId('rest-clock')).toHaveText('0:00')
  // 40 of the 45 seconds: neither the ended rest nor the hold may have sounded yet.
  await page.clock.runFor(40_000)
  expect(sounds).toBe(0)
  // Makes 46 seconds in all, just past the end of the hold.
  await page.clock.runFor(6000)
  await expect(page.getByText('Time is up!')).toBeVisible()
  expect(sounds).toBe(1)
})

test('leaving the workout also leaves the cell, and the rest begins', async ({ page, signIn }) => {
  const exercise = (await loadLibrary(await signIn()))(BENCH)
  await resumeWorkout(page, [{ exercise, sets: [{}, { timer: 180_000 }] }])
  await cell(page, 'weight', 0, 0).click()
  // The last ⏎ is missing on purpose, as leaving has to complete the set in its place.
  await tapKeys(page, '80⏎5')
  await page.getByTestId('header-back').click()
  await expect(page).not.toHaveURL(RUNNING_WORKOUT)
  // Loads the app anew, so the finished set and its rest have to come from what was stored.
  await page.goto(RUNNING_WORKOUT)
  await expect(button(page, 'Set 1: Done')).toBeVisible()
  await expect(page.getByTestId('rest-clock')).toHaveText(/2:\d\d/)
})

test('whoever types without looking changes no set that is logged', async ({ page, signIn }) => {
  const find = await loadLibrary(await signIn())
  const done = { weight: '60', reps: '8', wasDone: true }
  await resumeWorkout(page, [
    { exercise: find(BENCH), sets: [done, done, {}] },
    { exercise: find('Plank'), sets: [{ reps: '45000', wasDone: true }, {}] },
  ])
  await cell(page, 'weight', 0, 0).click()
  // The logged 60 becomes 65. The next digits must not run into the logged sets, so ⏎ leads to the
  // open third one, which gets 75.
  await tapKeys(page, '⌫5⏎75⏎')
  await cell(page, 'reps', 0, 1).click()
  // The same from the repetitions: 8 becomes 9, and 5 goes to the third set. The next ⏎ passes the
  // logged hold and stops at the open one.
  await tapKeys(page, '⌫9⏎5⏎')
  await expectFocus(cell(page, 'time', 1, 1))
  const addSet = exerciseRow(page, 0).getByTestId('add-set-button')
  await addSet.click()
  // Elsewhere on the button, and the list scrolls before the press ends.
  await addSet.hover({ position: { x: 20, y: 20 } })
  await page.mouse.down()
  await page.mouse.wheel(0, 5)
  // Lets the list scroll while the button is still held.
  await page.waitForTimeout(100)
  await page.mouse.up()
  // Fills two added sets, so the press during the scroll has counted as well.
  await tapKeys(page, '80⏎3⏎85⏎2')
  await add(page, 'exercise', ['Crunch'])
  // These digits belong to the new exercise, and the open hold keeps its 00:00.
  await tapKeys(page, '20')
  await expect(page.getByTestId(/-input-e/)).toHaveText(
    '65 8 60 9 75 5 80 3 85 2 00:45 00:00 20'.split(' '),
  )
})

test('a double tap on "Done" completes one set, and the stopwatch stays for the next', async ({
  page,
  signIn,
}) => {
  const find = await loadLibrary(await signIn())
  // Each second set has a goal, so it could be completed without typing. A second "Done" that got
  // through would do just that.
  await resumeWorkout(page, [
    { exercise: find('Plank'), sets: [{}, { goal: { reps: '60000' } }] },
    { exercise: find('Crunch'), sets: [{}, { goal: { reps: '20' } }] },
    { exercise: find('Push-Up'), sets: [{ goal: { reps: '8' } }, { goal: { reps: '9' } }] },
  ])
  const keyboard = page.getByTestId('workout-keyboard')
  await cell(page, 'time', 0, 0).click()
  for (const key of ['Stopwatch', 'Start', 'Pause']) await button(keyboard, key).click()
  await button(keyboard, 'Done').dblclick()
  await expect(cell(page, 'time', 0, 1)).toHaveAttribute('aria-current', 'true')
  await button(keyboard, 'Timer').click()
  // Starts in the second hold and goes on to the crunches, whose set is completed by the double
  // tap below.
  await tapKeys(page, '45⏎25')
  await button(keyboard, 'RIR').click()
  await button(keyboard, 'Done').dblclick()
  // Two holds and one set of crunches. A fourth would come from the second tap.
  await expect(button(page, /^Set \w+: Done$/)).toHaveCount(3)
  await tapKeys(page, '15')
  await expect(page.getByTestId(/^(time|reps)-input-e[01]/)).toHaveText([
    '00:01',
    '00:45',
    '25',
    '15',
  ])

  // Whoever chooses the next cell means it, however soon.
  for (const set of [0, 1]) {
    await cell(page, 'reps', 2, set).click()
    await button(keyboard, 'Done').click()
  }
  // All six sets: the 15 typed above was completed when the next cell was chosen.
  await expect(button(page, /^Set \w+: Done$/)).toHaveCount(6)
})

test('what the clock or + has written is typed anew', async ({ page, signIn }) => {
  const find = await loadLibrary(await signIn())
  await resumeWorkout(page, [
    { exercise: find('Plank'), sets: 2 },
    { exercise: find(BENCH), sets: 1 },
  ])
  const keyboard = page.getByTestId('workout-keyboard')
  await cell(page, 'time', 0, 0).click()
  // A hold of two seconds, short enough to wait for its end.
  await tapKeys(page, '2')
  await button(keyboard, 'Start').click()
  // Without "Pause" the clock has run out. Only then are the next digits typed, and they must
  // replace its value: 00:50, not something that goes on from the 2.
  await expect(button(keyboard, 'Pause')).toHaveCount(0)
  await tapKeys(page, '50⏎')
  for (const key of ['Stopwatch', 'Start', 'Pause']) await button(keyboard, key).click()
  await cell(page, 'time', 0, 1).click()
  await tapKeys(page, '41⏎')
  // After + the value counts as written, so 75 replaces it where it would otherwise be appended.
  await tapKeys(page, '72.5+75⏎8⏎')
  await expect(page.getByTestId(/-input-e/)).toHaveText(['00:50', '00:41', '75', '8'])
})

test('the keyboard never covers its cell, and Back closes it first', async ({ page, signIn }) => {
  await resumeSampleWorkout(page, await signIn())
  await cell(page, 'weight', 0, 0).click()
  // Confirms cell after cell through the whole sample workout until only the very last one is
  // left.
  await typeKeys(page, '⏎'.repeat(13))
  const last = cell(page, 'time', 3, 1)
  await expectFocusInSight(page, last)

  // The first step back only closes the keyboard and stays at the address. The second one leaves
  // the workout.
  await page.goBack()
  await expect(last).toHaveAttribute('aria-current', 'false')
  await expect(page).toHaveURL(RUNNING_WORKOUT)
  await page.goBack()
  await expect(page).not.toHaveURL(RUNNING_WORKOUT)
})

test('on a low screen the rest timer covers neither the cell nor "Add Set"', async ({
  page,
  signIn,
}) => {
  const exercise = (await loadLibrary(await signIn()))(BENCH)
  await resumeWorkout(page, [{ exercise, sets: 4 }])
  const weight = cell(page, 'weight', 0, 3)
  await weight.click()
  for (const [size, inSight] of [
    [{ width: 360, height: 560 }, page.getByTestId('add-set-button')],
    [{ width: 740, height: 360 }, weight],
    [{ width: 568, height: 320 }, weight],
  ] as const) {
    // The size changes while the cell is in use, so the list has to scroll anew each time.
    await page.setViewportSize(size)
    await expect(async () => {
      const { y, height } = await restingBox(inSight)
      // Either of the two may lie higher, so what has to stay in sight is compared with both.
      const covers = ['rest-timer', 'workout-keyboard'].map((id) =>
        restingBox(page.getByTestId(id)),
      )
      expect(y).toBeGreaterThan(60)
      for (const cover of await Promise.all(covers)) expect(y + height).toBeLessThan(cover.y)
    }).toPass({ timeout: 5000 })
  }
})

test("on a phone on its side, the system's buttons lie beside the sets", async ({
  page,
  signIn,
}) => {
  const width = 720
  const covered = 48
  await page.setViewportSize({ width, height: 360 })
  const devtools = await page.context().newCDPSession(page)
  // Pretends that the system covers 48 pixels on the right, so the row has to end at 720 - 48 =
  // 672.
  await devtools.send('Emulation.setSafeAreaInsetsOverride', { insets: { right: covered } })
  const exercise = (await loadLibrary(await signIn()))(BENCH)
  await resumeWorkout(page, [{ exercise, sets: 1 }])
  const row = await restingBox(page.getByTestId('set-row-e0-s0'))
  expect(row.x + row.width).toBe(width - covered)
})

test('a small phone that shows everything twice as large has room for a set', async ({
  page,
  signIn,
}) => {
  // Half of 320 x 568 in each direction, which is what remains when everything is twice as large.
  await page.setViewportSize({ width: 160, height: 284 })
  const exercise = (await loadLibrary(await signIn()))(BENCH)
  await resumeWorkout(page, [{ exercise, sets: 4 }])
  const reps = cell(page, 'reps', 0, 3)
  await reps.click()
  await expect(reps).toBeInViewport({ ratio: 1 })
  await page.getByRole('button', { name: '7', exact: true }).click()
  await expect(reps).toHaveText('7')
  const { y, height } = await restingBox(reps)
  expect(y + height).toBeLessThan((await restingBox(page.getByTestId('workout-keyboard'))).y)
})

test('the rest timer lies over no set, with the keyboard or without', async ({ page, signIn }) => {
  const exercise = (await loadLibrary(await signIn()))(BENCH)
  await resumeWorkout(page, [{ exercise, sets: 20 }])
  const expectNoSetBeside = async () => {
    const { y, height } = await restingBox(page.getByTestId('rest-timer'))
    // Looks at the upper and the lower edge of the timer, near the left side of the window. What
    // is found there must not belong to the list.
    for (const at of [y, y + height]) {
      const row = await page.evaluate(
        (at) => document.elementFromPoint(20, at)?.closest('[data-testid=scrollView]'),
        at,
      )
      // Null and undefined both mean that no list was met.
      expect(row).toBeFalsy()
    }
  }
  await expectNoSetBeside()
  await cell(page, 'weight', 0, 0).click()
  await expectNoSetBeside()
})

const tickByHand = (page: Page) =>
  page.addInitScript(() => {
    // Runs before the scripts of each page, so the setting is there when the app starts, and again
    // after a reload. It has to be called before the workout is loaded.
    localStorage.setItem('settings\\workout_settings.auto_approve_sets', 'false')
  })

test('a last result is taken over and left, and 10 is corrected to 12', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  const exercise = (await loadLibrary(me))(BENCH)
  const { units } = exercise
  const prevResult = { weight: '60', reps: '8', bandWeights: [], units }
  await resumeWorkout(page, [{ exercise, sets: [{ prevResult }, { prevResult }] }])
  await cell(page, 'weight', 0, 0).click()
  // One press takes over 60 x 8 and leads to the second set, where the next keys arrive without
  // another tap.
  await button(setRow(page, 0, 0), /^Previous Result: 60/).click()
  await tapKeys(page, '62⏎10⏎')
  await cell(page, 'reps', 0, 1).click()
  // Replaces the 10, though the set was already complete.
  await tapKeys(page, '12⏎')
  await finishWorkout(page)
  expect(setsOf(await storedWorkout(me))).toEqual(['60x8', '62x12'])
})

test('a tick leads on to the next set, and can be taken back', async ({ page, signIn }) => {
  await tickByHand(page)
  const me = await signIn()
  const planned = { goal: { weight: '60', reps: '8' } }
  const exercise = (await loadLibrary(me))(BENCH)
  await resumeWorkout(page, [{ exercise, sets: [planned, planned, planned] }])
  const box = (set: number) => setRow(page, 0, set).getByRole('checkbox')
  await cell(page, 'weight', 0, 0).click()
  await tapKeys(page, '70')
  await box(0).click()
  // No cell was pressed in between: the tick has led on to the second set.
  await tapKeys(page, '75')
  await box(1).click()
  await box(2).click()
  await page.reload()
  // The tick has survived the reload, so this press takes it back. The third set is then not done,
  // and is discarded at the end.
  await box(2).click()

  await page.getByTestId('finish-workout-button').click()
  await button(page, 'Discard invalid sets').click()
  await page.getByTestId('submit-workout-button').click()
  // The 8 repetitions were never typed. Ticking accepts the goal.
  expect(setsOf(await storedWorkout(me))).toEqual(['70x8', '75x8'])
})

test('where sets are ticked by hand, a thumb has 44 points', async ({ page, signIn }) => {
  await tickByHand(page)
  const exercise = (await loadLibrary(await signIn()))(BENCH)
  await resumeWorkout(page, [{ exercise, sets: 1 }])
  const box = await restingBox(page.getByRole('checkbox'))
  // Only what lies inside the window counts. A box from 316 to 370 would have 44 points, not 54.
  const inWindow = Math.min(box.x + box.width, 360) - box.x
  expect([inWindow, box.height]).toEqual([44, 44])
})

test('a link finds the next set, however far down it is', async ({ page, signIn }) => {
  const exercise = (await loadLibrary(await signIn()))(BENCH)
  const done = { weight: '60', reps: '8', wasDone: true }
  const finished = { exercise, sets: [done, done, done] }
  // Four pairs that are finished take the places 0 to 7, so the last pair is 8 and 9. The first
  // round of 9 has a weight but no repetitions, and comes before the second round of 8. Hence the
  // cell expected below.
  await resumeWorkout(page, [
    ...range(4).map(() => [finished, finished]),
    [
      { exercise, sets: [done, {}] },
      { exercise, sets: [{ weight: '60' }, {}] },
    ],
  ])
  await page.goto(`${RUNNING_WORKOUT}?autoFocus=true`)
  await expectFocusInSight(page, cell(page, 'reps', 9, 0))
})

test('a key redraws its own row, and the rest only its timer', async ({ page, signIn }) => {
  // The watch has to be set up before the workout is loaded.
  const redrawsDuring = await watchRedraws(page)
  const exercise = (await loadLibrary(await signIn()))(BENCH)
  const sets = [{}, { timer: 180_000 }, {}]
  await resumeWorkout(page, [
    { exercise, sets },
    { exercise, sets },
  ])
  await cell(page, 'weight', 0, 0).click()
  // The first set is done, so a rest is running, and the 6 has already begun the second weight.
  // The key measured next only changes a value.
  await tapKeys(page, '60⏎8⏎6')
  // Keeps the places that are rows of exercises or sets, and leaves out the timer, the keyboard
  // and the like.
  const rowsOf = (redraws: object) => Object.keys(redraws).filter((place) => /-row-/.test(place))

  const byKey = await redrawsDuring(() => tapKeys(page, '5'))
  expect(rowsOf(byKey).sort()).toEqual(['exercise-row-e0', 'set-row-e0-s1'])
  // Only the list of the set rows runs, not the titles and buttons around it.
  expect(byKey['exercise-row-e0']).toBeLessThan(10)

  const clock = page.getByTestId('rest-clock')
  // Measures until the clock shows another text than at the start, which is at least one tick.
  const byClock = await redrawsDuring(async () =>
    expect(clock).not.toHaveText((await clock.textContent())!),
  )
  expect(rowsOf(byClock)).toEqual([])
  // Without this, a watch that sees nothing would pass too.
  expect(byClock['rest-timer']).toBeGreaterThan(0)
})

test('columns are traded, and the keyboard finds its way through them', async ({
  page,
  signIn,
}) => {
  const find = await loadLibrary(await signIn())
  const goal = { weight: '50', reps: '10' }
  await resumeWorkout(page, [{ exercise: find(BENCH), sets: [{ goal }, {}, {}] }])

  await button(page, 'SET').click()
  await page.getByRole('switch').click()
  const done = setRow(page, 0, 0).getByRole('checkbox')
  // Before the tick, the 50 kg are announced as a goal. After it they are the value of the set.
  await expect(cell(page, 'weight', 0, 0)).toHaveAccessibleName('Weight, Goal: 50 kg')
  await done.click()
  await expect(done).toBeChecked()
  await expect(cell(page, 'weight', 0, 0)).toHaveAccessibleName('Weight: 50 kg')

  await page.getByTestId('workout-exercise-intensity').click()
  await page.getByRole('switch').click()
  await page.getByRole('checkbox', { name: 'RPE' }).click()
  await cell(page, 'weight', 0, 1).click()
  // With the new column, the keyboard stops at a third cell in each set, here for the 9.
  await typeKeys(page, '55⏎8⏎9⏎')
  await expect(button(setRow(page, 0, 1), 'RPE: 9')).toBeVisible()
  await expectFocus(cell(page, 'weight', 0, 2))

  await page.getByTestId('workout-exercise-metrics').click()
  await page.getByTestId('TOTAL_VOLUME').click()
  // Weight times repetitions: 50 x 10 = 500 and 55 x 8 = 440. The open set counts 0.
  await expect(page.getByTestId('metric-cell')).toHaveText(['500', '440', '0'])
})

test('sets and exercises are changed by swiping', async ({ page, signIn }) => {
  const me = await signIn()
  const find = await loadLibrary(me)
  const json = await me.api.exercises.exerciseGet()
  // An alternative that no longer matches an exercise must not disturb the one that does.
  json.find(({ id }) => id === find(BENCH).id)!.alternativeExerciseIds = [
    'unknown',
    find('Dumbbell Bench Press').id,
  ]
  await page.route('/Exercise?*', (route) => route.fulfill({ json }))
  await resumeWorkout(page, [
    { exercise: find(BENCH), sets: [{ weight: '60' }, { weight: '70' }] },
    { exercise: find('Plank'), sets: 1 },
  ])
  await swipe(page, setRow(page, 0, 1), 200)
  // The new set goes between the two, so the 70 moves from the second place to the third.
  await button(page, 'Add Set above').click()
  await expect(cell(page, 'weight', 0, 2)).toHaveText('70')
  await expect(page.getByRole('dialog')).toBeHidden()

  await swipe(page, setRow(page, 0, 0), -200)
  await button(setRow(page, 0, 0), 'Delete').click()
  // The first row is gone, and the 60 that is left belongs to the added set.
  await expect(page.getByTestId(/weight-input/)).toHaveText(['60', '70'])
  await cell(page, 'weight', 0, 0).click({ button: 'right' })
  await button(page, 'Remove set').click()
  await expect(page.getByTestId(/weight-input/)).toHaveText(['70'])

  await swipe(page, exerciseRow(page, 0), 200)
  await page.getByTestId('replace_with_an_alternative_exercise').click()
  await button(page.getByTestId('alternative-exercises-list'), /^Dumbbell Bench Press/).click()
  await expect(exerciseRow(page, 0)).toContainText('Dumbbell Bench Press')
  await expect(page.getByRole('dialog')).toHaveCount(0)

  await openExerciseOptions(page, 0)
  await button(page, 'Delete Exercise').click()
  await expect(exerciseRow(page, 0)).toContainText('Plank')
})

test('a machine that is taken after the first set keeps it', async ({ page, signIn }) => {
  const me = await signIn()
  const exercise = (await loadLibrary(me))('Lat Pulldown')
  await resumeWorkout(page, [{ exercise, sets: 3 }])
  // Works on the first exercise of the workout each time, also after another has been put behind
  // it.
  async function changeTo(name: string) {
    await openExerciseOptions(page, 0)
    await button(page, 'Change exercise').click()
    await button(page, 'Remove filters').click()
    await page.getByRole('searchbox').fill(name)
    await button(page, RegExp(`^${name}`)).click()
  }
  await cell(page, 'weight', 0, 0).click()
  await tapKeys(page, '55⏎10⏎')
  await changeTo('Pull-Up')
  await button(page.getByRole('alertdialog', { name: /Pull-Up/ }), 'No').click()
  // The finished set stays with the old exercise, and its two open sets have moved to the new one.
  await expect(setRow(page, 0, 1)).toHaveCount(0)
  await expect(setRow(page, 1, 1)).toBeVisible()
  for (const set of [0, 1]) {
    await cell(page, 'reps', 1, set).click()
    await tapKeys(page, '8⏎')
  }
  // The first exercise again, now with nothing but its finished set. It stays, and the new
  // exercise comes right after it, in place 1.
  await changeTo('Plank')
  await cell(page, 'time', 1, 0).click()
  await tapKeys(page, '100⏎')
  await finishWorkout(page)

  const log = await storedWorkout(me)
  expect(log.workoutExercises).toHaveLength(3)
  expect(setsOf(log)).toEqual(['55x10', '0x60000', '0x8', '0x8'])
})

test('an earlier workout gives targets and previous results', async ({ page, signIn }) => {
  const find = await loadLibrary(await signIn({ history: true }))
  await resumeWorkout(page, [{ exercise: find(BENCH), sets: 1 }])
  const newest = page.getByTestId('logged-exercise').first()

  await page.getByTestId('workout-exercise-current-results').click()
  await button(page, 'Set target').click()
  await newest.click()
  await button(page, /^yes$/i).click()
  // Only one set was planned, so the second and its weight come from the earlier workout.
  await expect(cell(page, 'weight', 0, 1)).not.toHaveText('0')

  await page.getByTestId('workout-exercise-previous-results').click()
  await button(page, 'Change results').click()
  await newest.click()
  // Pressing the previous result fills the set and completes it at once.
  await button(setRow(page, 0, 1), /^Previous Result: \d/).click()
  await expect(button(setRow(page, 0, 1), /: Done$/)).toBeVisible()
})

test('typed values are heard, and the focus goes to what is missing or comes next', async ({
  page,
  signIn,
}) => {
  const find = await loadLibrary(await signIn())
  const sets: PlannedRow['sets'] = [{ type: 'WARM_UP' }, { type: 'WARM_UP' }, {}]
  const planned = [BENCH, 'Plank'].map((name) => ({ exercise: find(name), sets }))
  await resumeWorkout(page, planned)
  const within = (name: string) => page.getByRole('group', { name, exact: true })

  // Watches before the first key is pressed and collects every text, because the region only holds
  // the latest.
  const heard = await page.locator('#announcement').evaluateHandle((region) => {
    const texts: (string | null)[] = []
    new MutationObserver(() => texts.push(region.textContent)).observe(region, { childList: true })
    return texts
  })
  await cell(page, 'weight', 0, 0).click()
  await tapKeys(page, '8⏎8⏎8⏎')
  // Three confirmed values make three texts, with nothing announced twice and nothing for the
  // empty cell that follows.
  const once = ['Weight: 8 kg', 'Repetitions: 8', 'Weight: 8 kg']
  await expect.poll(() => heard.jsonValue()).toEqual(once)
  // The second warm-up has a weight but no repetitions, so going back has to lead to exactly that
  // cell.
  await page.getByTestId('finish-workout-button').click()
  await button(page, 'Back to the sets').press('Enter')
  await expect(cell(page, 'reps', 0, 1)).toBeFocused()

  // Both exercises have a set of this name, so the first is taken.
  await button(within('Warm up 2'), 'More options').first().press('Enter')
  await button(page, 'Remove set').press('Enter')
  // The removed row held the focus. It must pass to the row that follows and not get lost.
  await expect(within('Set 1').first().and(page.locator(':focus-within'))).toBeVisible()
  await openExerciseOptions(page, 0)
  await button(page, 'Delete Exercise').press('Enter')
  await expect(within('Plank').and(page.locator(':focus-within'))).toBeVisible()

  await page.getByTestId('add-exercise-button').click()
  await page.getByRole('searchbox').fill('zzz')
  await expect(page.getByRole('alert')).toHaveText('Exercise not found')
})

test('no key reaches the set beneath an update that is loading', async ({ page, signIn }) => {
  const answered = Promise.withResolvers<void>()
  // Demands a version far above any installed one, so the app insists on an update.
  const minimum = { minAndroidAppVersion: '99.0.0', minIosAppVersion: '99.0.0' }
  // As on a slow line.
  await page.addInitScript(() => {
    // The registration never ends, so the update keeps loading and its spinner stays for the
    // check.
    navigator.serviceWorker.register = () => new Promise(() => {})
  })
  await resumeSampleWorkout(page, await signIn())
  await page.route('**/VersionInfo/latest', async (route) => {
    // Holds the answer back until the cell is open and has its first digits, so the update appears
    // in the middle of typing.
    await answered.promise
    await route.fulfill({ json: { currentVersion: '99.0.0', ...minimum } })
  })
  await page.reload()
  await cell(page, 'weight', 0, 0).click()
  await typeKeys(page, '62')
  answered.resolve()
  await button(page, 'Update').click()
  await expect(page.getByTestId('modal-spinner')).toBeVisible()
  // This key must go nowhere, or the weight would become 625.
  await typeKeys(page, '5')
  await expect(cell(page, 'weight', 0, 0)).toHaveText('62')
})

test('a superset is dragged as one, and rows also move by a press', async ({ page, signIn }) => {
  await resumeSampleWorkout(page, await signIn())
  await button(page, 'Reorder Exercises').click()
  // The second handle is that of the superset, as its exercises share one.
  await page.getByTestId('drag-handle').nth(1).hover()
  // Measured before the press, since the rows move during the drag.
  const { x, y } = await restingBox(page.getByTestId('drag-handle').first())
  await page.mouse.down()
  await page.mouse.move(x + 20, y, { steps: 20 })
  await page.mouse.up()
  await expect(exerciseRow(page, 0)).toContainText('Dumbbell Bench Press')
  await expect(exerciseRow(page, 1)).toContainText('Band Pull-Apart')
  await expect(exerciseRow(page, 2)).toContainText(BENCH)

  const up = button(page, `Move up: ${BENCH}`)
  await up.press('Enter')
  await expect(exerciseRow(page, 0)).toContainText(BENCH)
  // At the top it can go no higher, but the button keeps the focus, so whoever uses keys does not
  // lose their place.
  await expect(up).toBeDisabled()
  await expect(up).toBeFocused()
})

test('a workout that was given up is gone, and so is its address', async ({ page, signIn }) => {
  await resumeSampleWorkout(page, await signIn())
  await page.locator('[aria-haspopup=menu][aria-label="More options"]').click()
  await page.getByRole('menuitem', { name: 'Remove Workout' }).click()
  await button(page.getByRole('dialog'), 'Delete').click()
  await expectScreen(page, 'TrenvoScreen')
  // The old address must not bring the workout back either.
  await page.goto(RUNNING_WORKOUT)
  await expectScreen(page, 'TrenvoScreen')
})

test('notes open at once, and are cleared only after a question', async ({ page, signIn }) => {
  const find = await loadLibrary(await signIn())
  await resumeWorkout(page, [{ exercise: find(BENCH), sets: 1 }])
  const notes = page.getByRole('textbox', { name: 'Notes' })
  await button(page, 'Notes').click()
  // Typed without pressing the field, so opening the notes must also focus them.
  await page.keyboard.type('Seat on 5')
  // Over a text the mouse selects, and swipes no exercise.
  await pull(notes, 'mouse', { x: -190 })
  await expect(button(exerciseRow(page, 0), 'Delete').last()).not.toBeInViewport()
  // Replaces what the mouse has selected. Had the pull selected nothing, the old text would still
  // be there.
  await page.keyboard.type('Seat on 4')
  await expect(notes).toHaveValue('Seat on 4')

  await button(page, 'Clear notes').click()
  await expect(page.getByRole('dialog')).toContainText('Seat on 4')
  // Escape answers the question with no, and the text stays.
  await page.keyboard.press('Escape')
  await expect(notes).toHaveValue('Seat on 4')
  // The row and the question each have a button of this name, so both are looked for in their own
  // place.
  await button(exerciseRow(page, 0), 'Clear notes').click()
  await button(page.getByRole('dialog'), 'Clear notes').click()
  await expect(notes).toBeHidden()
})
