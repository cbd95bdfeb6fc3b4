/*
 * Builds training plans with the generator, from single units over weeks to blocks of several
 * weeks, and checks what ends up in the plan draft, the backend or a started workout. The small
 * locators and `choose`, `add` and `openMicrocycle` carry most tests to the point where they begin
 * to differ. Several tests leave a step and return to it, because what is kept, what is dropped
 * and when the app asks first are the rules at stake. The last test follows the administrators'
 * questionnaire from the start hub and back to it.
 */
import type { Locator, Page } from '@playwright/test'
import { pickExercises } from './exerciseSteps'
import { expect, signUp, test } from './fixtures'
import { button, expectScreen } from './inSight'
import { restingBox } from './waiting'
import { cell, exerciseRow, setRow, tapKeys, typeKeys } from './workoutSteps'

const BENCH = 'Barbell Bench Press'
const [PULL_UP, PLANK] = ['Pull-Up', 'Plank']

/**
 * Restricts a locator to what is on view. Elements of a hidden tab or screen can stay in the
 * document, and a second match would make a strict action fail or shift the indexes.
 */
const shown = { visible: true }
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).filter(shown)
const titles = (page: Page) => page.getByTestId('exercise-list-element').filter(shown)
const row = (page: Page, exercise: number, set: number) => setRow(page, exercise, set).filter(shown)
const entry = (page: Page, name: string) => page.getByRole('group', { name, exact: true })
const prompt = (page: Page) => page.getByRole('alertdialog').getByRole('textbox')

/**
 * An array is matched in order, so this checks the sequence of the exercises and not just their
 * presence.
 */
const expectExercises = (page: Page, names: string[]) => expect(titles(page)).toContainText(names)

/**
 * Takes the last button of that name, as the same name can occur more than once on the page. The
 * choice is matched exactly, so that a longer entry containing the same words is not picked.
 */
async function choose(page: Page, menu: string, choice: string) {
  await button(page, menu).last().click()
  await page.getByRole('menu').getByText(choice, { exact: true }).click()
}

async function add(page: Page, names: string[], way = 'Add Exercise') {
  await choose(page, 'Add', way)
  await pickExercises(page, names)
}

/**
 * Leaves the page on the step after the number of units, where exercises can be added.
 */
async function openMicrocycle(page: Page, units: number) {
  await page.goto('/classic/training/new-plan')
  await choose(page, 'Add Week', 'Create microcycle')
  await page
    .getByRole('radio', { name: String(units) })
    .filter(shown)
    .click()
  await button(page, 'Next').click()
}

/** With the mouse: holds `handle` until its entry has lifted, and drops it on the top of `to`. */
async function dragUp(entry: Locator, handle: Locator, to: Locator) {
  const { mouse } = entry.page()
  // A browser reports a plain scale as this matrix. The last two zeros mean that the entry is not
  // shifted either, so a scale of 1 is reached only when it has come to rest.
  const expectScale = (scale: number) =>
    expect(entry).toHaveCSS('transform', `matrix(${scale}, 0, 0, ${scale}, 0, 0)`)
  await handle.hover()
  await mouse.down()
  // The entry lifts only after it has been held for a while. Moving before that would not be a
  // drag.
  await expectScale(1.04)
  // Measured after the lift, so that the drop aims at where the target is now.
  const { x, y, width } = await restingBox(to)
  // The steps send moves along the way, so the list can follow the pointer as it would a hand.
  await mouse.move(x + width / 2, y, { steps: 15 })
  await mouse.up()
  await expectScale(1)
}

test('a microcycle becomes a template, a mesocycle, a plan and a workout', async ({
  page,
  signIn,
}) => {
  test.slow()
  const me = await signUp()
  await me.api.user.userPut({ weightUnit: 'LB' })
  await signIn(me)
  await openMicrocycle(page, 2)
  await page.getByPlaceholder('Unit name').fill('Push')
  await add(page, [BENCH])
  await button(row(page, 0, 0), /^Sets/).click()
  // ⌫ clears the digits of the default and ⏎ goes to the next field: 2 sets, 5 to 6 repetitions, a
  // rest of 130, a tempo of 31 and a last field of 2. The rest is read as 1:30 and arrives as
  // 90,000 ms; the tempo is completed to 31X0.
  await typeKeys(page, '⌫2⏎⌫5⏎⌫⌫6⏎⌫⌫⌫130⏎31⏎2')
  await button(row(page, 0, 0), /^Extra weight/).click()
  await tapKeys(page, '42.5')
  await choose(page, 'Add Set', 'Warm up')
  // Unit 2 is still empty, and a week with an empty unit cannot be saved.
  await expect(button(page, 'Save')).toBeDisabled()
  await tab(page, 'Unit 2').click()
  await add(page, [PULL_UP])
  await page.goBack()
  await button(page, 'Save as template').click()
  await prompt(page).fill('Two days')
  await prompt(page).press('Enter')
  await expectScreen(page, 'PlanCycleGenerator')

  // Empties the page's memory, so the template has to be loaded from where it was saved.
  await page.reload()
  await page.getByPlaceholder('Plan name').fill('Generated')
  await choose(page, 'Add Block', 'Create mesocycle')
  await button(page, 'Load from template').click()
  await button(page, /Two days/).click()
  await page.getByRole('radio', { name: '4' }).filter(shown).click()
  await button(page, 'Next').click()
  await expectScreen(page, 'MesocycleDetails')
  await tab(page, 'Unit 2').click()
  await tab(page, 'Week 4').click()
  // Changing the week keeps the chosen unit. The parameters loaded next therefore land in unit 2
  // of week 4, and nowhere else.
  await expect(tab(page, 'Unit 2')).toHaveAttribute('aria-selected', 'true')
  await choose(page, 'More options', 'Load workout parameters')
  await button(page, /^Strength/).click()
  await expectScreen(page, 'MesocycleDetails')
  // The second press is not for the "Save" of the plan, which comes in under the finger.
  await button(page, 'Save').dblclick()
  await expectScreen(page, 'NewWorkoutPlan')
  await button(page, 'Save').click()

  await expectScreen(page, 'TrenvoScreen')
  // The answer can also hold featured plans, so the account's own is picked out.
  const plan = (await me.api.plans.workoutProgramGet()).find(({ isFeatured }) => !isFeatured)!
  const warmUp = { type: 'WARM_UP', minReps: 10, maxReps: 15, minRestTimeMs: 60_000 }
  const main = {
    minReps: 5,
    maxReps: 6,
    minRestTimeMs: 90_000,
    tempo: '31X0',
    goalPercent: 2,
    additionalWeight: 19.2777,
  }
  const push = { name: 'Push', exercises: [{ sets: [warmUp, warmUp, main, main] }] }
  // Describes unit 2 by its number of sets and their maximum. `toMatchObject` compares the lengths
  // of arrays, so a wrong number of sets fails even though the filled entries are all alike. Three
  // weeks keep 3 sets of 12, and the fourth has the loaded 5 sets of 6.
  const week = (sets: number, maxReps: number) => ({
    days: [push, { exercises: [{ sets: Array(sets).fill({ maxReps }) }] }],
  })
  expect(plan.blocks).toMatchObject([
    { weeks: [week(3, 12), week(3, 12), week(3, 12), week(5, 6)] },
  ])

  await button(page, /^Generated /).click()
  await button(page, 'Start Workout Plan').click()
  await expectScreen(page, 'OneRepMaxTest')
  await button(page, 'Skip').click()
  await expectScreen(page, 'NewWorkout')
  // Two warm-up sets and two main sets. The warm-ups come first although they were added last, so
  // cell 0 shows 10-15 and cell 3 shows 5-6.
  await expect(page.getByTestId(/^reps-input/)).toHaveCount(4)
  await expect(cell(page, 'reps', 0, 0)).toHaveText('10-15')
  await expect(cell(page, 'reps', 0, 3)).toHaveText('5-6')
})

test('weeks that were changed by hand outlast the way back, and go only after a question', async ({
  page,
  signIn,
}) => {
  test.slow()
  await signIn()
  await page.goto('/classic/training/new-plan')
  await choose(page, 'Add Block', 'Create mesocycle')
  await button(page, 'Next').click()
  await add(page, [BENCH])
  await button(page, 'Next').click()
  await expectScreen(page, 'MesocycleDetails')
  // A locator looks its element up anew on each use, so this one serves on every later screen.
  const sets = button(row(page, 0, 0), /^Sets/)
  await sets.click()
  await typeKeys(page, '⌫5')
  await button(page, 'Cancel').click()
  await expectScreen(page, 'MicrocycleDetails')
  await button(page, 'Next').click()
  // Going back and forward without changing the week before leaves the hand-made 5 in place.
  await expect(sets).toHaveText('5')

  await page.goBack()
  // Another choice of length means that the weeks must be built anew. That would lose the 5, hence
  // the question, and after the answer the sets are back at 3.
  await page.getByRole('radio', { name: '4' }).filter(shown).click()
  await button(page, 'Next').click()
  await button(page, 'Discard changes').click()
  await expect(tab(page, 'Week 4')).toBeVisible()
  await expect(sets).toHaveText('3')
})

test('leaving a template asks only once it was changed', async ({ page, signIn }) => {
  test.slow()
  await signIn()
  await openMicrocycle(page, 1)
  await add(page, [BENCH])
  await choose(page, 'More options', 'Save as template')
  await prompt(page).fill('Bench')
  await prompt(page).press('Enter')
  await expect(page.getByText('Template saved!').first()).toBeVisible()
  // Nothing has changed since the template was saved, so this leaves at once, without a question.
  await button(page, 'Cancel').click()
  await expectScreen(page, 'NewWorkoutPlan')

  await choose(page, 'Add Week', 'Create microcycle')
  await button(page, 'Load from template').click()
  await button(page, /Bench/).click()
  const sets = button(row(page, 0, 0), /^Sets/)
  // Both rounds change 3 sets to 5 and leave. The order matters: discarding must leave the
  // template at 3 for the second round, which then writes the 5 into it.
  for (const { answer, kept } of [
    { answer: 'Discard changes', kept: '3' },
    { answer: 'Update', kept: '5' },
  ]) {
    await sets.click()
    await typeKeys(page, '⌫5')
    await button(page, 'Cancel').click()
    await button(page, answer).click()
    await button(page, 'Bench').click()
    await button(page, /MICROCYCLE/).click()
    await expect(sets).toHaveText(kept)
  }
  await button(page, /^Split sets/).click()
  await button(page, 'Cancel').click()
  await button(page, 'Save as new template').click()
  // The name of the loaded template is only a suggestion. Under a new name the changes become a
  // template of their own, and 'Bench' stays in the list.
  await expect(prompt(page)).toHaveValue('Bench')
  await prompt(page).fill('Singles')
  await prompt(page).press('Enter')
  await button(page, 'Singles').click()
  await expect(button(page, /MICROCYCLE/)).toContainText(['Singles', 'Bench'])
  // The list reads Singles, Bench, so the last of these buttons belongs to Bench. It is pressed by
  // keyboard here.
  await button(page, 'Delete').last().press('Enter')
  await button(page.getByRole('dialog'), 'Delete').click()
  await expect(button(page, /MICROCYCLE/)).toContainText(['Singles'])
  await page.goBack()
  await expect(button(page, 'Load from template')).toBeVisible()
})

test('marked exercises are copied and removed, and the week is saved', async ({ page, signIn }) => {
  test.slow()
  await signIn()
  await openMicrocycle(page, 2)
  await add(page, [BENCH, PULL_UP, PLANK], 'Add Superset')
  await choose(page, 'More options', 'Select exercises')
  await button(page, 'All').click()
  // Takes the mark off again, which leaves the bench press and the plank to be copied.
  await page.getByRole('checkbox', { name: PULL_UP }).click()
  await expect(button(row(page, 0, 0), /^Sets/)).toBeDisabled()
  await button(page, 'Copy').click()
  await button(page, /^Unit 2/).click()
  await choose(page, 'More options', 'Select exercises')
  // Copying does not change the open unit, so this removes the bench press from unit 1. What
  // remains there is the pull-up with the plank, while unit 2 holds the copied pair.
  await page.getByRole('checkbox', { name: BENCH }).click()
  await button(page, 'Delete').click()
  await button(page, 'Save').click()
  await expectScreen(page, 'NewWorkoutPlan')
  await expect(page.getByTestId('draft-day')).toContainText([
    new RegExp(`SUPERSET1. ${PULL_UP}.*2. ${PLANK}`),
    new RegExp(`SUPERSET1. ${BENCH}.*2. ${PLANK}`),
  ])
})

test('a day is generated from a type, dragged into order and swiped', async ({ page, signIn }) => {
  test.slow()
  await page.setViewportSize({ width: 390, height: 1400 })
  await signIn()
  await page.goto('/classic/training/new-plan')
  await choose(page, 'Add Week', 'Add empty week')
  await button(page, 'Add Workout').click()
  await button(page, /^Generate/).click()
  await button(page, /^Power/).click()
  await button(page, 'Add Exercise').click()
  await pickExercises(page, [BENCH])
  await button(page, 'Add Superset').click()
  await pickExercises(page, [PULL_UP, PLANK])
  await page.getByPlaceholder('Unit name').fill('Power day')
  await button(page, 'Cancel').click()
  // Another type would replace the unit that was begun, so the app asks first. Escape declines,
  // and returning to Power finds the draft with its name.
  await button(page, /^Strength/).click()
  await expect(button(page, 'Discard changes')).toBeVisible()
  await page.keyboard.press('Escape')
  await button(page, /^Power/).click()
  await expectScreen(page, 'UnitGenerator')
  await expect(page.getByPlaceholder('Unit name')).toHaveValue('Power day')

  // The handle is the title, but what lifts is the group around it, so both are passed. This move
  // stays within the superset.
  await dragUp(entry(page, PLANK), titles(page).nth(2), titles(page).nth(1))
  await expectExercises(page, [BENCH, PLANK, PULL_UP])
  // Held by its heading, the superset moves as a whole and keeps its inner order.
  await dragUp(
    entry(page, 'Superset'),
    page.getByText('SUPERSET', { exact: true }),
    titles(page).first(),
  )
  await expectExercises(page, [PLANK, PULL_UP, BENCH])
  await titles(page).first().press('Alt+ArrowDown')
  await expectExercises(page, [PULL_UP, PLANK, BENCH])

  await button(exerciseRow(page, 2), /^Split sets/).click()
  // After the split each of the three sets has a row of its own, and only the last gets a maximum
  // of 5. Merging then joins neighbours that are alike: two sets of 1-3 and one of 1-5, shown as 2
  // and 1.
  await button(row(page, 2, 2), /^Maximum/).click()
  await typeKeys(page, '⌫5')
  await button(exerciseRow(page, 2), /^Merge sets/).click()
  await expect(button(exerciseRow(page, 2), /^Sets/)).toHaveText(['2', '1'])
  await button(row(page, 2, 0), /^Sets/).click()
  // Leaves the number of sets empty. The day must still be saved, with the ranges of both rows in
  // its summary.
  await typeKeys(page, '⌫')

  const { y } = await restingBox(titles(page).nth(1))
  await page.mouse.move(300, y + 20)
  await page.mouse.down()
  // A swipe of 180 pixels to the left, level with the title of the plank, brings out the Delete
  // button of that entry.
  await page.mouse.move(120, y + 20, { steps: 8 })
  await page.mouse.up()
  await button(entry(page, PLANK), 'Delete').last().click()
  await button(page, 'Save').click()
  await expectScreen(page, 'NewWorkoutPlan')
  await expect(page.getByTestId('draft-day')).toContainText(/Power.*Pull-Up.*Bench Press1-3, 1-5$/)
})

test("the administrators' questionnaire ends on the start hub", async ({ page, signIn }) => {
  await signIn({ role: 'administrator' })
  await page.goto('/classic/training')
  await page.getByTestId('start-workout-button').click()
  await button(page, /^Matched routine/).click()
  // The answers are given in the order of the steps; the repeated 'Continue' stands for three
  // steps in a row.
  for (const answer of [
    'Slim down',
    'Getting leaner',
    'Core',
    'Continue',
    'Continue',
    'Continue',
    'At home',
  ]) {
    await button(page, answer).click()
  }
  // End jumps to the highest value of the wheel, which is six days.
  await page.getByRole('spinbutton', { name: 'Days per week' }).press('End')
  await expect(page.getByText(/^Six days/)).toBeVisible()
  await button(page, 'Next').click()
  await expect(button(page, /sets x \d+ reps/).first()).toBeVisible()
  await button(page, 'Get routine').click()
  await expectScreen(page, 'TrenvoScreen')
})
