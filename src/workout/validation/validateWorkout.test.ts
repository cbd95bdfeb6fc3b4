/*
 * Runs `validateWorkout` on workouts written as short text rows and checks what would be logged,
 * which input gets the focus and whether errors show. `state`, `answer` and `meanwhile` are
 * shared: each case sets them first, the dialog host reads them when a question opens, and
 * `dispatch` writes the reducer's result back to `state`. The expectations follow without waiting,
 * so question, answer and callback all happen within the one call.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { en } from '#/localization/dictionaries/en'
import { i18n } from '#/localization/i18n'
import { dialogs } from '#/platform/dialogs'
import { emptyGoal } from '../state/building'
import { printState, run, testState } from '../state/testState'
import type { WorkoutState } from '../state/types'
import type { WorkoutAction } from '../state/workoutReducer'
import { headless, surround } from '../surroundings'
import { withoutIncompleteSets } from './incompleteSets'
import { validateWorkout } from './validateWorkout'

const focusInput = vi.fn()
let state = testState()
let answer: string | undefined
/** What another window makes of the workout while the question stands open. */
let meanwhile: string[] | undefined

// Buttons are found by their text, so the dictionary has to be the English one that the `answer`
// values are written in.
beforeAll(() => {
  i18n.dictionary = en
  surround({ ...headless, focusInput })
  dialogs.setHost(({ buttons = [] }) => {
    // The swap comes before the press, so the button's handler meets a workout other than the one
    // the question was about.
    if (meanwhile) state = testState(...meanwhile)
    buttons.find(({ text }) => text === answer)?.onPress?.()
  })
})

// Each case compares the whole list of calls, so calls of the case before must be gone.
beforeEach(() => focusInput.mockClear())

// `focus` holds the indexes of exercise, set and input. With 'squat 100x8 100x' as the second row,
// the second set lacks its repetitions, which gives [1, 1, 1]. A case without `after` expects its
// rows unchanged.
it.each([
  { name: 'goes on at once when all is there', rows: ['bench 100x8'], isValid: true },
  {
    name: 'shows what is missing when nothing is there',
    rows: ['bench - -', 'squat 100x'],
    answer: 'OK',
    focus: [0, 0, 0],
  },
  { name: 'has nothing to save without sets', rows: [], answer: 'OK' },
  {
    name: 'shows the first missing value',
    rows: ['bench 100x8', 'squat 100x8 100x'],
    answer: 'Back to the sets',
    focus: [1, 1, 1],
  },
  {
    name: 'asks for a weight where the last time had one',
    rows: ['bench 100x8 x10'],
    lastWeight: '100',
    answer: 'Back to the sets',
    focus: [0, 1, 0],
  },
  {
    name: 'logs repetitions alone once that was asked',
    rows: ['bench 100x8 x10'],
    lastWeight: '100',
    answer: 'Discard invalid sets',
    after: ['bench 100x8 0x10'],
    isValid: true,
  },
  {
    name: 'logs no empty sets and rows, and no weights without repetitions',
    rows: ['bench 100x8 - 100x', 'squat - x10', 'row 50x8 -'],
    answer: 'Discard invalid sets',
    after: ['bench 100x8', 'squat 0x10', 'row 50x8'],
    isValid: true,
  },
  {
    name: 'logs the rest of a superset as a plain row',
    rows: ['[curl 20x8', 'dip -]'],
    answer: 'Discard invalid sets',
    after: ['curl 20x8'],
    isValid: true,
  },
  {
    name: 'logs the sets that were done meanwhile in another window',
    rows: ['bench 100x8 - -'],
    meanwhile: ['bench 100x8 100x7 -'],
    answer: 'Discard invalid sets',
    after: ['bench 100x8 100x7'],
    isValid: true,
  },
  {
    name: 'leaves a workout alone that was finished meanwhile in another window',
    rows: ['bench 100x8 -'],
    meanwhile: [],
    answer: 'Discard invalid sets',
    after: [],
  },
  {
    name: 'takes the goal for a missing weight, never for missing repetitions',
    rows: ['bench 100x8 x9 95x'],
    goal: { ...emptyGoal(), weight: '90', reps: '12' },
    answer: 'Discard invalid sets',
    after: ['bench 100x8 90x9'],
    isValid: true,
  },
])('$name', ({ rows, after = rows, goal = null, focus, isValid = false, ...given }) => {
  ;({ answer, meanwhile } = given)
  const onValid = vi.fn()
  state = testState(...rows)
  // Without `lastWeight` the previous weight is null, and repetitions typed alone are then
  // accepted without a question.
  const last = { reps: '8', weight: given.lastWeight ?? null, bandWeights: [], units: [] }
  for (const { sets } of state.workout.exercises) {
    for (const set of sets) Object.assign(set, { goal, prevResult: last })
  }
  // `validateWorkout` reads the state again after it dispatches, so each result has to be stored
  // before the next read.
  const dispatch = (action: WorkoutAction) => {
    state = run(state, action).state
  }
  validateWorkout({ getState: () => state, dispatch }, onValid)
  expect(onValid).toHaveBeenCalledTimes(isValid ? 1 : 0)
  const countSets = ({ workout }: WorkoutState) => workout.exercises.map(({ sets }) => sets.length)
  // Discarding removes nothing from the workout itself; `withoutIncompleteSets` leaves the sets
  // out of what is logged.
  expect(countSets(state)).toEqual(countSets(testState(...(meanwhile ?? rows))))
  const saved = isValid ? withoutIncompleteSets(state.workout) : state.workout
  expect(printState({ workout: saved })).toEqual(after)
  // Rows that remain are numbered from 1 without gaps, even when others were dropped.
  expect(saved.exercises.map(({ sequence }) => sequence)).toEqual(after.map((_, i) => i + 1))
  expect(focusInput.mock.calls).toEqual(focus ? [focus] : [])
  expect(state.workoutState.showErrors).toBe(Boolean(focus))
})
