import { expect, it } from 'vitest'
import type { ExerciseDto, WorkoutDto } from '#/api'
import { testExercise } from '../exercises/testExercise'
import { testSet, testWorkout } from '../history/testWorkout'
import { printState, run, testState } from './testState'

/** A workout with one exercise, done with these weights. */
function logged(exerciseId: string, weights: number[], fields: Partial<WorkoutDto> = {}) {
  const workout = testWorkout({ id: 'log', records: [exerciseId], ...fields })
  const sets = weights.map((weight, index) =>
    testSet({ sequence: index + 1, weight, timer: 60_000 }),
  )
  const [row] = workout.workoutExercises
  return {
    ...workout,
    workoutExercises: [{ ...row!, metric: 'REPS_DIFF' as const, notes: 'Slow', sets }],
  }
}

const history = [
  logged('curl', [20, 22, 24], { startedAt: 900 }),
  logged('dip', [5, 5, 5, 5, 5], { startedAt: 800 }),
  logged('curl', [18], { startedAt: 700 }),
]

const goals = (sets: { goal: { weight?: string | null } | null }[]) =>
  sets.map(({ goal }) => goal?.weight ?? '-').join(' ')

it.each([
  { name: 'with the sets of its last log', picked: 'curl', goals: ['20 22 24'], dates: [900] },
  {
    name: 'twice, with its last two logs',
    picked: 'curl curl',
    goals: ['20 22 24', '18'],
    dates: [900, 700],
  },
  {
    name: 'with one empty set when sets are not filled in',
    picked: 'curl',
    isEmpty: true,
    goals: ['-'],
    dates: [null],
  },
  { name: 'that was never done', picked: 'row', goals: ['-'], dates: [null] },
])('adds an exercise $name', ({ picked, isEmpty, ...expected }) => {
  const exercises = picked.split(' ').map((id) => testExercise({ id }))
  const type = '@workout/ADD_EXERCISES'
  const payload = { exercises, history, isSuperset: false, exerciseIndex: 1 }
  const before = testState('squat -', 'bench -')
  const { state } = run(before, { type, ...payload, autofillSetsEnabled: !isEmpty })

  const rows = state.workout.exercises
  expect(rows.map(({ exerciseId }) => exerciseId)).toEqual(['squat', ...picked.split(' '), 'bench'])
  expect(rows.map(({ sequence }) => sequence)).toEqual(rows.map((_, index) => index + 1))
  const added = rows.slice(1, -1)
  expect(added.map(({ sets }) => goals(sets))).toEqual(expected.goals)
  expect(added.map(({ goalDateTime }) => goalDateTime)).toEqual(expected.dates)
  const isKnown = picked !== 'row'
  expect(added[0]?.metric).toBe(isKnown ? 'REPS_DIFF' : 'ONE_REP_MAX')
  expect(added[0]?.notes).toBe(isKnown ? 'Slow' : undefined)
})

it('adds a superset whose members all have the sets of the longest log', () => {
  const exercises = ['curl', 'dip'].map((id) => testExercise({ id }))
  const type = '@workout/ADD_EXERCISES'
  const payload = { exercises, history, isSuperset: true, autofillSetsEnabled: true }
  const { state } = run(testState(), { type, ...payload })
  expect(printState(state)).toEqual(['[curl -@60 -@60 -@60 - -', 'dip -@60 -@60 -@60 -@60 -@60]'])
  const [curl, dip] = state.workout.exercises
  expect(goals(curl!.sets)).toBe('20 22 24 - -')
  expect([curl, dip].map((row) => row?.sets[0]?.goal?.timer)).toEqual([null, 60_000])
})

it('adds members to a superset, which ends with the last of them', () => {
  const before = testState('[curl - - -', 'dip - - - -]', 'bench -')
  const type = '@workout/ADD_EXERCISES_TO_SUPERSET'
  const payload = { exercises: [testExercise({ id: 'row' })], history, autofillSetsEnabled: false }
  const { state } = run(before, { type, exerciseIndex: 1, ...payload })
  const after = ['[curl - - -', '+dip - - - -', 'row - - - -]', 'bench -']
  expect(printState(state)).toEqual(after)
})

it('knows how an exercise was done under the name that it had before a merge', () => {
  const exercises = [testExercise({ id: 'barbell curl' })]
  const successors = { curl: 'barbell curl' }
  const added = { exercises, history, isSuperset: false, autofillSetsEnabled: true }
  const { state } = run(testState(), { type: '@workout/ADD_EXERCISES', ...added }, { successors })
  expect(state.workout.exercises.map(({ sets }) => goals(sets))).toEqual(['20 22 24'])
})

const repsOnly: Partial<ExerciseDto> = { units: ['REPS'] }

it.each([
  {
    name: 'clears what the new exercise can not read',
    to: testExercise({ id: 'curl', ...repsOnly }),
    log: [logged('curl', [20])],
    after: 'curl - -',
    previous: ['20', undefined],
    goals: '- -',
  },
  {
    name: 'takes previous results from the last log as far as they go',
    to: testExercise({ id: 'curl' }),
    log: [logged('curl', [20])],
    after: 'curl 100x8! 90x8',
    previous: ['20', undefined],
    goals: '95 -',
  },
  {
    name: 'keeps what a plan day asks for',
    to: testExercise({ id: 'curl' }),
    isPlanDay: true,
    after: 'curl 100x8! 90x8',
    goals: '95 95',
  },
])('another exercise $name', ({ to, log = [], isPlanDay, after, ...expected }) => {
  const before = testState('bench 100x8! 90x8')
  if (isPlanDay) before.planSession = { blockSequence: 1, weekSequence: 1, daySequence: 1 }
  for (const set of before.workout.exercises[0]!.sets) {
    set.goal = { weight: '95' }
    set.prevResult = { weight: '90', reps: '8', bandWeights: [], units: [] }
  }
  const action = { type: '@workout/CHANGE_EXERCISE', exerciseIndex: 0, newExercise: to } as const
  const { state } = run(before, action, { history: () => log })
  expect(printState(state)).toEqual([after])
  const { sets, units } = state.workout.exercises[0]!
  expect(goals(sets)).toBe(expected.goals)
  expect(sets.map(({ prevResult }) => prevResult?.weight)).toEqual(
    expected.previous ?? [undefined, undefined],
  )
  expect(units).toEqual(to.units)
})

it('moves a member within its superset', () => {
  const before = testState('bench -', '[curl -', '+dip -', 'row -]')
  const payload = { fromIndexes: [0], toIndexes: [2] } as const
  const type = '@workout/MOVE_SUPERSET_EXERCISE'
  const { state } = run(before, { type, supersetIndex: 2, payload })
  expect(printState(state)).toEqual(['bench -', '[dip -', '+row -', 'curl -]'])
})
