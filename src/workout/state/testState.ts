/*
 * Gives tests a short text form for workouts and a way to play actions on them without a store.
 * Rows of text are parsed into a full state, actions are folded through the reducer in fixed
 * surroundings, and the outcome can be printed in the same form for comparison. Effects are
 * collected and returned, not carried out, and the numbering is checked once after the last action
 * of a call.
 */
import { testExercise } from '../exercises/testExercise'
import { createRow, createSet } from './building'
import type { WorkoutContext, WorkoutEffect } from './context'
import { workoutInitState } from './initialState'
import type { WorkoutExerciseState, WorkoutSetState, WorkoutState } from './types'
import { type WorkoutAction, workoutReducer } from './workoutReducer'

export const NOW = 1_000_000

/**
 * A running workout, one text for each row: "bench 100x8! -@90" has a done set and an empty one with
 * 90 seconds of rest before it. "[curl -" and "dip -]" are the ends of a superset.
 */
export function testState(...rows: string[]): WorkoutState {
  const exercises = rows.map(parseRow)
  return {
    ...workoutInitState,
    inProgress: true,
    workout: { ...workoutInitState.workout, exercises },
  }
}

function parseRow(text: string, index: number): WorkoutExerciseState {
  // The marks of a superset come off first, or they would stick to the exercise or to a set: "dip
  // -]" gives "dip" and the one set "-".
  const [exerciseId = '', ...sets] = text.replace(/[[\]+]/g, '').split(' ')
  // A "+" marks a member between the ends. Its `supersetStarts` is null as on a plain row, so
  // `isSuperset` alone tells the two apart.
  const isMember = /[[\]+]/.test(text)
  const row = createRow(() => `row-${exerciseId}`, {
    exerciseId,
    metric: 'ONE_REP_MAX',
    units: ['WEIGHT', 'REPS'],
    isSuperset: isMember,
    supersetStarts: isMember ? text.startsWith('[') || (text.endsWith(']') ? false : null) : null,
    sequence: index + 1,
  })
  return { ...row, sets: sets.map((set, position) => parseSet(exerciseId, set, position + 1)) }
}

function parseSet(exerciseId: string, text: string, sequence: number): WorkoutSetState {
  const [, weight, reps, done, rest] = /^([\d.]*)[x-]([\d]*)(!?)(?:@(\d+))?$/.exec(text)!
  return {
    ...createSet(() => `${exerciseId}-${sequence}`, sequence),
    weight: weight || null,
    reps: reps || null,
    wasDone: done === '!',
    timer: rest ? Number(rest) * 1000 : undefined,
  }
}

/** The rows in the form of `testState`. */
export function printState({ workout }: Pick<WorkoutState, 'workout'>): string[] {
  return workout.exercises.map((row) => {
    const start = row.isSuperset && row.supersetStarts === true ? '[' : ''
    const middle = row.isSuperset && row.supersetStarts === null ? '+' : ''
    const end = row.isSuperset && row.supersetStarts === false ? ']' : ''
    return `${start}${middle}${[row.exerciseId, ...row.sets.map(printSet)].join(' ')}${end}`
  })
}

function printSet({ weight, reps, wasDone, timer }: WorkoutSetState): string {
  const values = weight || reps ? `${weight ?? ''}x${reps ?? ''}` : '-'
  return `${values}${wasDone ? '!' : ''}${timer ? `@${timer / 1000}` : ''}`
}

/** Sends actions to a workout; every exercise is weighted and known. */
export function run(
  state: WorkoutState,
  actions: WorkoutAction | WorkoutAction[],
  context: Partial<WorkoutContext> = {},
) {
  const effects: WorkoutEffect[] = []
  let ids = 0
  const whole: WorkoutContext = {
    now: NOW,
    // The count starts again with each call, so two calls on the same workout can hand out the
    // same key.
    newId: () => `new-${++ids}`,
    exercise: (id) => testExercise({ id }),
    successors: {},
    bodyWeight: undefined,
    hasBands: () => true,
    hasHistory: true,
    setsToBeat: () => [],
    history: () => [],
    suggestsResults: false,
    startsRests: true,
    weightUnit: 'KG',
    emit: (effect) => effects.push(effect),
    ...context,
  }
  const result = [actions].flat().reduce((now, action) => workoutReducer(now, action, whole), state)
  requireNumbers(result)
  return { state: result, effects }
}

/** Whatever happens to a workout, its rows and their sets are numbered from 1. */
function requireNumbers({ workout: { exercises } }: WorkoutState) {
  // Rows are checked as one list and the sets of each row as another: sets numbered 1, 3 fail with
  // "Numbered 1, 3".
  for (const list of [exercises, ...exercises.map(({ sets }) => sets)]) {
    const numbers = list.map(({ sequence }) => sequence)
    if (numbers.some((number, index) => number !== index + 1)) {
      throw new Error(`Numbered ${numbers.join(', ')}`)
    }
  }
}
