import { expect, it } from 'vitest'
import { testExercise } from '../exercises/testExercise'
import { testSet, testWorkout } from '../history/testWorkout'
import { emptyGoal } from '../state/building'
import { run, testState } from '../state/testState'
import type { WorkoutState } from '../state/types'
import type { WorkoutAction } from '../state/workoutReducer'
import { aimsFor } from './setAims'

/** "40x10" for each set of the first exercise: what its cells show in grey. */
const aims = ({ workout }: WorkoutState) =>
  workout.exercises[0]!.sets.map(({ goal }) => `${goal?.weight ?? 0}x${goal?.reps ?? 0}`).join(' ')

/** "W20x10" is a warm-up. */
const setsOf = (text: string) =>
  text.split(' ').map((set) => {
    const [weight, reps] = set.replace('W', '').split('x').map(Number)
    return testSet({ type: set.startsWith('W') ? 'WARM_UP' : 'NORMAL', weight, reps })
  })

it.each([
  { name: 'the weight of the last time', planned: { reps: '12' }, aims: '45x12 50x12 50x12' },
  { name: 'the planned weight', planned: { weight: '60' }, aims: '60x10 60x8 60x8' },
  { name: 'a planned range', planned: { minReps: '8', maxReps: '12' }, aims: '45x- 50x- 50x-' },
  { name: 'nothing in other units', units: ['TIME' as const], aims: '-x- -x- -x-' },
  { name: 'no warm-up', last: 'W20x10 45x10 50x8', aims: '45x10 50x8 50x8' },
  {
    name: 'a warm-up as one itself',
    last: 'W20x10 45x10',
    asked: 'W W -',
    aims: '20x10 20x10 45x10',
  },
  { name: 'nothing as the first warm-up', asked: 'W - -', aims: '-x- 45x10 50x8' },
])('a set aims at $name', ({ planned, aims, last = '45x10 50x8', asked = '- - -', ...given }) => {
  const { units } = testExercise({})
  const sets = setsOf(asked)
  const goals = sets.map((_, index) => {
    const log = { units, sets: setsOf(last) }
    return aimsFor({ units, ...given }, log, sets, index, { ...emptyGoal(), ...planned })
  })
  expect(goals.map(({ weight, reps }) => `${weight ?? '-'}x${reps ?? '-'}`).join(' ')).toBe(aims)
})

const typed = (setIndex: number, weight: string, reps: string): WorkoutAction[] => [
  { type: '@workout/SET_WEIGHT', exerciseIndex: 0, setIndex, weight },
  { type: '@workout/SET_REPS', exerciseIndex: 0, setIndex, reps },
  { type: '@workout/FOLLOW_SETS_ABOVE', exerciseIndex: 0 },
]
const more = { type: '@workout/ADD_SET', exerciseIndex: 0 } as const

it.each([
  { name: 'what was typed above', actions: typed(0, '40', '10'), after: '0x0 40x10 40x10' },
  {
    name: 'each correction of it',
    actions: [...typed(0, '4', '1'), ...typed(0, '40', '10'), ...typed(1, '45', '8')],
    after: '0x0 40x10 45x8',
  },
  {
    name: 'nothing else once it was read and pressed',
    actions: [
      ...typed(0, '40', '10'),
      ...typed(1, '45', '8').map((action) => ({ ...action, chosen: 2 })),
    ],
    after: '0x0 40x10 40x10',
  },
  {
    name: 'it as an added set',
    actions: [more, ...typed(2, '40', '10')],
    after: '0x0 0x0 0x0 40x10',
  },
  {
    name: 'only its weight, if repetitions are planned',
    planned: { reps: '12' },
    actions: [...typed(0, '40', '12'), ...typed(1, '45', '8')],
    after: '0x12 40x12 45x12',
  },
  {
    name: 'its own aims',
    planned: { weight: '40', reps: '12' },
    actions: [...typed(0, '40', '12'), ...typed(1, '45', '8')],
    after: '40x12 40x12 40x12',
  },
])('an empty set follows $name', ({ actions, planned, after }) => {
  const state = testState('bench - - -')
  for (const set of state.workout.exercises[0]!.sets) set.goal = { ...emptyGoal(), ...planned }
  expect(aims(run(state, actions).state)).toBe(after)
})

it('an added set has its own last result', () => {
  const log = testWorkout({ id: 'log', records: ['bench'], startedAt: 900 })
  log.workoutExercises[0]!.sets = setsOf('W20x10 45x10 50x8')
  const exercises = [testExercise({ id: 'bench' })]
  const picked = { exercises, history: [log], isSuperset: false, autofillSetsEnabled: false }
  const add = { type: '@workout/ADD_EXERCISES', ...picked } as const
  const warmUp = { type: '@workout/SET_WORKOUT_SET_TYPE', exerciseIndex: 0, setIndex: 0 } as const
  const lastResults = (actions: WorkoutAction[]) =>
    run(testState(), actions, { history: () => [log] })
      .state.workout.exercises[0]!.sets.map(({ prevResult }) => prevResult?.weight ?? '-')
      .join(' ')
  expect(lastResults([add, more, more])).toBe('45 50 -')
  expect(lastResults([add, more, more, { ...warmUp, setType: 'WARM_UP' }])).toBe('20 45 50')
})
