import { expect, type Page } from '@playwright/test'
import type { ExerciseDto, WorkoutDto } from '#/api'
import { randomId } from '#/utils/ids'
import { max, range } from '#/utils/lists'
import { getDefaultMetricForExercise } from '#/workout/arithmetic/metrics'
import { markSuperset } from '#/workout/arithmetic/supersets'
import { createRow, createSet } from '#/workout/state/building'
import { workoutInitState } from '#/workout/state/initialState'
import type { WorkoutSetState } from '#/workout/state/types'
import type { Account } from './accounts'
import { writeSnapshot } from './browserStorage'
import { expectScreen } from './inSight'
import { startUpEnded } from './waiting'

export const RUNNING_WORKOUT = '/classic/training/new-workout'

type Value = 'weight' | 'reps' | 'time' | 'band'

/** Exercises and sets are counted from 0. */
export const cell = (page: Page, value: Value, exercise: number, set: number) =>
  page.getByTestId(`${value}-input-e${exercise}-s${set}`)

export const setRow = (page: Page, exercise: number, set: number) =>
  page.getByTestId(`set-row-e${exercise}-s${set}`)

export const exerciseRow = (page: Page, exercise: number) =>
  page.getByTestId(`exercise-row-e${exercise}`)

export const openExerciseOptions = (page: Page, exercise: number) =>
  exerciseRow(page, exercise).getByTestId('workout-exercise-options').click()

type Start = 'start-new-workout' | 'repeat-routine' | 'repeat-workout' | 'start-rep-max-test'

/** From the first screen, through its sheet. */
export async function startWorkout(page: Page, way: Start = 'start-new-workout') {
  await startUpEnded(page)
  await page.getByTestId('start-workout-button').click()
  await page.getByTestId(`${way}-button`).click()
}

/** Finishes the running workout and saves it as it is. */
export async function finishWorkout(page: Page) {
  await page.getByTestId('finish-workout-button').click()
  await page.getByTestId('submit-workout-button').click()
  await expectScreen(page, 'WorkoutSummary')
}

/** Keeps the app from its backend until the function it gives is called. Scripts still come. */
export async function cutBackend(page: Page) {
  let isCut = true
  await page.route('**', (route) =>
    isCut && ['fetch', 'xhr'].includes(route.request().resourceType())
      ? route.abort('internetdisconnected')
      : route.continue(),
  )
  return () => {
    isCut = false
  }
}

/** The newest workout at the backend, once that has so many. */
export async function storedWorkout({ api }: Account, count = 1) {
  await expect.poll(() => api.workouts.workoutGet(), { timeout: 30_000 }).toHaveLength(count)
  return max(await api.workouts.workoutGet(), ({ startedAt }) => startedAt)!
}

export const setsOf = ({ workoutExercises }: WorkoutDto) =>
  workoutExercises.flatMap(({ sets }) => sets.map(({ weight, reps }) => `${weight}x${reps}`))

/** On the keyboard of the screen: "62.5⏎8⏎". */
export async function tapKeys(page: Page, keys: string) {
  const names: Record<string, string> = { '⏎': 'submit', '⌫': 'backspace', '+': 'increment' }
  for (const key of keys) await page.getByTestId(`workout-keyboard-${names[key] ?? key}`).click()
}

/** The same on a hardware keyboard. */
export async function typeKeys(page: Page, keys: string) {
  const names: Record<string, string> = { '⏎': 'Enter', '⌫': 'Backspace', '⇥': 'Tab' }
  for (const key of keys) await page.keyboard.press(names[key] ?? key)
}

/** An exercise of a running workout. Those of a list within the list form a superset. */
export interface PlannedRow {
  exercise: ExerciseDto
  sets: number | Partial<WorkoutSetState>[]
}

/** Finds the exercises of the library by their English names. */
export async function loadLibrary({ api }: Account) {
  const all = await api.exercises.exerciseGet()
  return (name: string) => all.find(({ translations }) => translations.en === name)!
}

/** Opens the app with a running workout, for tests that are not about how it came to be. */
export async function resumeWorkout(page: Page, rows: (PlannedRow | PlannedRow[])[]) {
  const exercises = rows.flatMap((entry) => {
    const block = [entry].flat().map(buildRow)
    if (block.length > 1) markSuperset(block)
    return block
  })
  const workout = {
    ...workoutInitState.workout,
    id: randomId(),
    name: 'Push',
    startedAt: Date.now(),
    exercises: exercises.map((row, index) => ({ ...row, sequence: index + 1 })),
  }
  // A page of the app's origin on which the app doesn't run.
  await page.goto('/health')
  const snapshot = { version: 0, state: { workout, inProgress: true } }
  await writeSnapshot(page, 'workout-storage', JSON.stringify(snapshot))
  await page.goto(RUNNING_WORKOUT)
  await (rows.length > 0 ? setRow(page, 0, 0) : page.getByTestId('add-exercise-button')).waitFor()
  await startUpEnded(page)
}

/** With one exercise of each kind. */
export async function resumeSampleWorkout(page: Page, account: Account) {
  const find = await loadLibrary(account)
  const planned = (name: string) => ({ exercise: find(name), sets: 2 })
  await resumeWorkout(page, [
    planned('Barbell Bench Press'),
    [planned('Dumbbell Bench Press'), planned('Band Pull-Apart')],
    planned('Plank'),
  ])
}

function buildRow({ exercise, sets }: PlannedRow) {
  const row = createRow(randomId, {
    exerciseId: exercise.id,
    units: exercise.units,
    metric: getDefaultMetricForExercise(exercise),
    isSuperset: false,
    sequence: 0,
  })
  const values = typeof sets === 'number' ? range(sets).map(() => ({})) : sets
  return {
    ...row,
    sets: values.map((set, index) => ({ ...createSet(randomId, index + 1), ...set })),
  }
}
