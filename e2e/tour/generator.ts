/*
 * Reaches the screens that generate plans, workouts and routines, most of which have to be walked
 * to through the ones before. Small steps are chained into longer ones, and each longer chain
 * starts with a shorter one, so a change to an early step affects every stop built on it.
 */
import type { generatorRoutes } from '#/app/routes/generator'
import type { Stop, Tour, Visit } from './stop'

type Step = (visit: Visit) => Promise<unknown>

/**
 * Each step waits for the one before, whose screen it needs. The result is a step again, so chains
 * can be nested.
 */
const inTurn =
  (steps: Step[]): Step =>
  async (visit) => {
    for (const step of steps) await step(visit)
  }

const pressing = (...keys: Parameters<Visit['press']>[0][]) =>
  inTurn(
    keys.map(
      (key) =>
        ({ press }) =>
          press(key),
    ),
  )

const inNewPlan = (...steps: Step[]): Stop => ({
  at: '/classic/training/new-plan',
  steps: inTurn(steps),
})

/**
 * Ticks the first two exercises, whichever they are, and confirms.
 */
const pickTwo: Step = async ({ page }) => {
  for (const index of [0, 1]) await page.getByRole('checkbox').nth(index).click()
  await page.getByTestId('add-exercises').click()
}

const firstStep = pressing('workout_blocks.add_block', 'workout_blocks.create_mesocycle')
const emptyMicrocycle = inTurn([firstStep, pressing('common.button.next')])
const microcycle = inTurn([emptyMicrocycle, pressing('exercise.add_exercise'), pickTwo])

/**
 * The template is saved first so that there is one to load. Enter is pressed in the dialog without
 * typing a name.
 */
const savedTemplate = inTurn([
  microcycle,
  pressing('common.button.cancel', 'cycles_gen.save_as_template_button'),
  ({ page }) => page.getByRole('alertdialog').getByRole('textbox').press('Enter'),
])

/**
 * The exact match keeps longer texts that contain the same words from being clicked.
 */
const workoutTypes = inTurn([
  pressing(
    'workout_blocks.add_week',
    'workout_blocks.add_empty_week',
    'workout_blocks.add_workout',
  ),
  ({ page, t }) => page.getByText(t('new_workout_sheet.generate_schema'), { exact: true }).click(),
])

/**
 * The order is that of the questions; the three Continue answers leave height, weight and age as
 * they are.
 */
const answers = [
  'Build Muscle',
  'Getting stronger',
  'Legs',
  'Continue',
  'Continue',
  'Continue',
  'At home',
]

/**
 * The count says how many questions are answered before the stop. With 2, 'Matched routine',
 * 'Build Muscle' and 'Getting stronger' are clicked, which leads to TRFocus; 0 stops at the first
 * question and 7 answers the whole list. Hidden buttons are left out because a click needs exactly
 * one match.
 */
const answering = (count: number, ...then: Step[]): Stop => ({
  as: 'administrator',
  at: '/classic/training',
  steps: inTurn([
    ({ page }) => page.getByTestId('start-workout-button').click(),
    ...['Matched routine', ...answers.slice(0, count)].map(
      (name): Step =>
        ({ page }) =>
          page.getByRole('button', { name }).filter({ visible: true }).click(),
    ),
    ...then,
  ]),
})

export const generatorTour: Tour<typeof generatorRoutes> = {
  PlanCycleGenerator: inNewPlan(firstStep),
  PlanCycleTemplates: inNewPlan(savedTemplate, pressing('common.load_from_template')),
  MicrocycleDetails: inNewPlan(microcycle),
  MesocycleDetails: inNewPlan(microcycle, pressing('common.button.next')),
  ParametersList: inNewPlan(
    emptyMicrocycle,
    pressing('common.more_options', 'cycles_gen.load_workout_parameters'),
  ),
  UnitGeneratorWorkoutType: inNewPlan(workoutTypes),
  UnitGenerator: inNewPlan(
    workoutTypes,
    ({ page, t }) => page.getByText(t('workout_generator.workout_types.strength.title')).click(),
    pressing('workout.add_superset'),
    pickTwo,
  ),
  SinglePlanUnit: { at: '/classic/training/single-plan-unit' },
  TROverallGoal: answering(0),
  TRSpecificGoal: answering(1),
  TRFocus: answering(2),
  TRHeight: answering(3),
  TRWeight: answering(4),
  TRAge: answering(5),
  TRTrainingPlace: answering(6),
  TRDaysPerWeek: answering(7),
  TRSummary: answering(7, pressing('common.button.next')),
}
