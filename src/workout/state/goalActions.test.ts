/*
 * Runs the goal actions on small workouts written as text, and compares the printed rows and the
 * goals or previous results of their sets. The logs are shorter, older or in other units than the
 * rows, since most rules here are about what happens to a set without a fitting counterpart.
 */
import { expect, it } from 'vitest'
import type { SetUnit } from '#/api'
import { testExercise } from '../exercises/testExercise'
import { testSet, testWorkout } from '../history/testWorkout'
import { printState, run, testState } from './testState'
import type { PreviousResult } from './types'

const sets = [
  testSet({ weight: 100, reps: 8, timer: 60_000, rpe: 8 }),
  testSet({ weight: 105, reps: 6, timer: 0 }),
]

it.each([
  {
    name: 'goals of a workout',
    config: { isEditMode: false, isRoutineMode: false },
    after: 'bench 50x5!@60 - -',
    goals: ['100', '105', '105'],
  },
  {
    name: 'values of a routine',
    config: { isEditMode: true, isRoutineMode: true },
    after: 'bench 100x8!@60 105x6 -',
    goals: [undefined, undefined, undefined],
  },
  {
    name: 'as many sets as it has, when asked to',
    config: { isEditMode: false, isRoutineMode: false },
    addNewSets: true,
    after: 'bench 50x5!@60 -',
    goals: ['100', '105'],
  },
])('a chosen log becomes the $name', ({ config, addNewSets, after, goals }) => {
  const before = { ...testState('bench 50x5! -@90 -@90'), config }
  const { state } = run(before, { type: '@workout/LOAD_GOAL', exerciseIndex: 0, sets, addNewSets })
  expect(printState(state)).toEqual([after])
  expect(state.workout.exercises[0]?.sets.map(({ goal }) => goal?.weight)).toEqual(goals)
})

it('the latest goals come from the workout that began last, and keep ranges of a plan', () => {
  const before = testState('bench -@90 -@90', 'squat -')
  before.workout.exercises[0]!.sets[0]!.goal = { minReps: '8', maxReps: '12' }
  const log = (startedAt: number, weight: number) => {
    const workout = testWorkout({ id: `${startedAt}`, startedAt, records: ['bench'] })
    workout.workoutExercises[0]!.sets = [testSet({ weight, timer: 60_000 }), testSet({ weight })]
    return workout
  }
  // Deliberately out of order: the goals must be the 100 of the workout begun at 3, neither the 80
  // that comes first nor the 90 that comes last.
  const history = [log(1, 80), log(3, 100), log(2, 90)]
  const { state } = run(before, { type: '@workout/LOAD_LATEST_GOALS', history })
  const [bench, squat] = state.workout.exercises
  // The first set takes the logged rest of 60 seconds and keeps the 12 of its planned range. The
  // second was logged without a rest and keeps its own 90.
  expect(bench?.sets).toMatchObject([
    { timer: 60_000, goal: { weight: '100', maxReps: '12' } },
    { timer: 90_000, goal: { weight: '100' } },
  ])
  // The very same object is expected, not just an equal one: a row without a log is not written
  // to.
  expect(squat).toBe(before.workout.exercises[1])
})

it('takes no latest goals from a log in other units, and for each of two rows those of its own', () => {
  // The log holds bench twice, and the workout has its two bench rows around the plank. The first
  // must get 100 and the second 60, not both the same log.
  const history = [testWorkout({ id: 'log', records: ['plank', 'bench', 'bench'] })]
  const [plank, heavy, light] = history[0]!.workoutExercises
  plank!.units = ['TIME']
  heavy!.sets = [testSet({ weight: 100 })]
  light!.sets = [testSet({ weight: 60 })]
  const before = testState('bench -', 'plank -', 'bench -')
  const { state } = run(before, { type: '@workout/LOAD_LATEST_GOALS', history })
  const goals = state.workout.exercises.map(({ sets }) => sets[0]?.goal?.weight)
  expect(goals).toEqual(['100', undefined, '60'])
})

it.each([
  {
    name: 'as last time',
    last: { weight: '60', reps: '8', rpe: 9, bandWeights: [20, 40] },
    after: '60x8',
    rpe: 9,
    bands: [20, 40],
  },
  { name: 'with 0 for what is missing', last: { weight: '60' }, after: '60x0', rpe: 7 },
  {
    name: 'not, when the units have changed',
    last: { weight: '60' },
    hasNewUnits: true,
    after: '-',
    rpe: 7,
  },
])('does a set $name', ({ last, hasNewUnits, after, rpe, bands = [] }) => {
  const before = testState('bench -')
  const set = before.workout.exercises[0]!.sets[0]!
  // The row itself is measured in weight and repetitions, so a previous result in repetitions
  // alone no longer fits, and the set must keep even its rpe of 7.
  const units: SetUnit[] = hasNewUnits ? ['REPS'] : ['WEIGHT', 'REPS']
  const prevResult: PreviousResult = { reps: null, bandWeights: [], ...last, units }
  Object.assign(set, { rpe: 7, prevResult })
  const action = { type: '@workout/SET_GOAL_RESULTS', exerciseIndex: 0, setIndex: 0 } as const
  const { state } = run(before, action)
  expect(printState(state)).toEqual([`bench ${after}`])
  expect(state.workout.exercises[0]?.sets[0]).toMatchObject({ rpe, bandWeights: bands })
  // An exercise that can't be found throws in all three cases, instead of passing for one whose
  // units have changed.
  expect(() => run(before, action, { exercise: () => undefined })).toThrow(/does not found: bench/)
})

it('loads previous results in the units that the row has today', () => {
  const type = '@workout/LOAD_PREVIOUS'
  const { state } = run(testState('bench - - -'), { type, exerciseIndex: 0, sets, startedAt: 5 })
  const [row] = state.workout.exercises
  expect(row?.goalDateTime).toBe(5)
  const previous = row?.sets.map(({ prevResult }) => prevResult)
  // The third set has no logged counterpart. It still gets a previous result, with an empty weight
  // but with the row's units.
  expect(previous).toMatchObject([{ weight: '100', rpe: 8 }, { weight: '105' }, { weight: null }])
  expect(previous?.[2]?.units).toEqual(testExercise({}).units)
})
