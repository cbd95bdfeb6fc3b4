/*
 * Tests WorkoutCreator by the workouts that it makes from routines, repeated logs, plan days and
 * one-rep-max results, and by the routine that it makes from a workout. Each test starts with the
 * same four exercises, an empty history and no toasts. The user store carries over, so a test that
 * changes the unit puts it back. Requests fail, which leaves the library as the source of
 * exercises.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest'
import type { RoutineDto, RoutineSetDto, WorkoutDto, WorkoutProgramSetDto } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { en } from '#/localization/dictionaries/en'
import { i18n } from '#/localization/i18n'
import { toastRequests } from '#/services/feedback/toast'
import { toMap } from '#/utils/lists'
import { units } from '../arithmetic/units'
import { useExerciseStore } from '../exercises/exerciseStore'
import { testExercise } from '../exercises/testExercise'
import { useWorkoutLogStore } from '../history/historyStore'
import { testSet, testWorkout } from '../history/testWorkout'
import { workoutInitState } from '../state/initialState'
import { printState, run } from '../state/testState'
import type { CurrentWorkout } from '../state/types'
import { surroundings } from '../surroundings'
import { WorkoutCreator } from './workoutCreator'

/**
 * The logged rows of the helpers are in weight and repetitions, so pull-up and carry act as
 * exercises whose units have changed since.
 */
const library = [
  testExercise({ id: 'bench' }),
  testExercise({ id: 'squat' }),
  testExercise({ id: 'pull-up', units: ['REPS'] }),
  testExercise({ id: 'carry', units: ['WEIGHT', 'TIME'] }),
]
const toasts: (string | undefined)[] = []

beforeAll(() => {
  i18n.dictionary = en
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('offline')))
  toastRequests.on('show', ({ text }) => toasts.push(text))
})
afterAll(vi.unstubAllGlobals)

beforeEach(() => {
  useExerciseStore.setState({ exercises: toMap(library, ({ id }) => id) })
  useWorkoutLogStore.setState({ history: [], progresses: [] })
  toasts.length = 0
})

/** A log of one exercise for each entry, with one set of that weight. */
function log(id: string, weights: Record<string, number>, fields: Partial<WorkoutDto> = {}) {
  const workout = testWorkout({ id, records: Object.keys(weights), ...fields })
  for (const row of workout.workoutExercises) {
    row.sets = [testSet({ weight: weights[row.exerciseId], reps: 5, timer: 90_000, rpe: 8 })]
  }
  return workout
}

/**
 * A routine with one set per exercise. The rows share one array of sets, so changing a set through
 * one row changes it for the others.
 */
function routineOf(exerciseIds: string[], set: Partial<RoutineSetDto> = {}): RoutineDto {
  const rows = testWorkout({ id: 'log', records: exerciseIds }).workoutExercises
  const sets: RoutineSetDto[] = [{ sequence: 1, type: 'NORMAL', ...set }]
  return {
    id: 'routine',
    name: 'Push',
    createdAt: 0,
    exercises: rows.map((row) => ({ ...row, sets })),
  }
}

/**
 * For each exercise, the previous weight of its first set, as text, and the start of the log that
 * it comes from.
 */
const previous = ({ exercises }: CurrentWorkout) =>
  exercises.map(({ sets, goalDateTime }) => [sets[0]?.prevResult?.weight, goalDateTime])

/**
 * By their times, older comes first, then own, then newer; own alone belongs to the routine. They
 * are made while the module loads, since the table below uses them.
 */
const own = log('own', { bench: 80 }, { startedAt: 200, routineId: 'routine' })
const newer = log('newer', { bench: 100 }, { startedAt: 300 })
const older = log('older', { squat: 120 }, { startedAt: 100 })
const nothing = [null, undefined]

// In the first case the routine's own log gives 80 for bench although a newer workout has 100; it
// has no squat, so that comes from another log. In the second, squat comes from an earlier log of
// the routine. A chosen log excludes the others: bench stays without a result although the history
// has one.
it.each([
  {
    name: 'its own last log, and from others for what it never had',
    history: [newer, own, older],
    expected: [
      ['80', 200],
      ['120', 100],
    ],
  },
  {
    name: 'its log before that for what was left undone',
    history: [own, newer, log('before', { squat: 110 }, { startedAt: 50, routineId: 'routine' })],
    expected: [
      ['80', 200],
      ['110', 50],
    ],
  },
  {
    name: "each exercise's last log before its first time",
    history: [newer, older],
    expected: [
      ['100', 300],
      ['120', 100],
    ],
  },
  {
    name: 'the log that was chosen',
    history: [own],
    chosen: older,
    expected: [nothing, ['120', 100]],
  },
])('a routine takes previous results from $name', async ({ history, chosen, expected }) => {
  useWorkoutLogStore.setState({ history })
  const routine = routineOf(['bench', 'squat'])
  expect(previous(await WorkoutCreator.createRoutineWorkout(routine, chosen))).toEqual(expected)
})

it('an exercise that is there twice has the results of each', async () => {
  const twice = testWorkout({ id: 'twice', records: ['bench', 'bench'], startedAt: 200 })
  const [heavy, light] = twice.workoutExercises
  // Rows have to be matched by their occurrence and not by the id alone: the first bench gets 100,
  // the second 70, from a plan as from a routine.
  heavy!.sets = [testSet({ weight: 100 })]
  light!.sets = [testSet({ weight: 70 })]
  const ofPlan = WorkoutCreator.createWorkoutFromPlan({
    workoutExercises: [heavy!, light!].map((row) => ({ ...row, startedAt: 200 })),
    workoutPlan: plan,
    nextWorkoutDay: { sequence: 1, exercises: routineOf(['bench', 'bench']).exercises },
    session: { ...session, progresses: [] },
    updateSetsAndExercises: false,
  })
  const ofRoutine = WorkoutCreator.createRoutineWorkout(routineOf(['bench', 'bench']), twice)
  for (const workout of await Promise.all([ofPlan, ofRoutine])) {
    expect(previous(workout)).toEqual([
      ['100', 200],
      ['70', 200],
    ])
  }
})

// A set from the editor has maxReps and maxRestTimeMs, one from a logged workout reps and timer.
// Where reps and maxReps are both there, reps is the goal.
it.each([
  { name: 'its editor', set: { maxReps: 10, maxRestTimeMs: 90_000 }, goal: '10', rest: 90_000 },
  {
    name: 'a logged workout',
    set: { reps: 8, maxReps: 12, timer: 60_000 },
    goal: '8',
    rest: 60_000,
  },
])('a routine aims at what $name has stored', async ({ set, goal, rest }) => {
  const workout = await WorkoutCreator.createRoutineWorkout(routineOf(['bench'], set))
  expect(workout).toMatchObject({ id: null, routineId: 'routine', name: 'Push', notes: null })
  expect(workout.exercises[0]?.sets).toMatchObject([
    { reps: null, timer: rest, goal: { reps: goal } },
  ])
})

it('aims at nothing that a routine has stored in other units', async () => {
  const routine = routineOf(['carry'], { maxReps: 8, weight: 60 })
  // Carry is measured in time, which is kept in reps as milliseconds: 8 stored repetitions would
  // become 8 ms.
  const { exercises } = await WorkoutCreator.createRoutineWorkout(routine)
  expect(exercises[0]?.sets[0]?.goal).toMatchObject({ reps: null, weight: null })
})

it('says so when an exercise can not be had, and mends the superset that it leaves', async () => {
  const routine = routineOf(['bench', 'gone', 'squat'])
  // Bench and the missing exercise form a superset, squat is plain. Without its partner bench has
  // to become plain too, and the sequence has to close the gap.
  const marks = [true, false, null]
  routine.exercises.forEach((row, index) => {
    row.supersetStarts = marks[index]
    row.isSuperset = index < 2
  })
  const workout = await WorkoutCreator.createRoutineWorkout(routine)
  expect(printState({ workout })).toEqual(['bench -', 'squat -'])
  expect(workout.exercises.map(({ sequence }) => sequence)).toEqual([1, 2])
  expect(toasts).toEqual(['Exercise not found'])
})

it('repeats a log, without goals where a unit is another now', async () => {
  const done = log(
    'done',
    { bench: 100, 'pull-up': 0, carry: 40 },
    { startedAt: 200, name: 'Push' },
  )
  const workout = await WorkoutCreator.createRepeatedTraining(done)
  expect(workout).toMatchObject({ name: 'Push', parentWorkoutId: 'done', routineId: null })
  expect(printState({ workout })).toEqual(['bench -@90', 'pull-up -@90', 'carry -@90'])
  const [bench, pullUp, carry] = workout.exercises.map(({ sets }) => sets[0])
  expect(bench).toMatchObject({ goal: { weight: '100', reps: '5' }, prevResult: { rpe: 8 } })
  // Pull-up still counts repetitions, but its list of units is no longer the logged one, so the
  // goal goes while the previous result stays.
  expect(pullUp).toMatchObject({ goal: { reps: null }, prevResult: { reps: '5' } })
  expect(carry).toMatchObject({
    goal: { weight: null, reps: null },
    prevResult: { units: ['WEIGHT', 'REPS'] },
  })
  expect(workout.exercises[1]?.units).toEqual(['REPS'])
})

it('a repeated set that was a warm-up leaves its last result to the next one', async () => {
  const done = log('done', { bench: 60 }, { startedAt: 200 })
  done.workoutExercises[0]!.sets = [10, 8].map((reps) => testSet({ weight: 60, reps }))
  const workout = await WorkoutCreator.createRepeatedTraining(done)
  const type = '@workout/SET_WORKOUT_SET_TYPE'
  const mark = { type, exerciseIndex: 0, setIndex: 0, setType: 'WARM_UP' } as const
  const { state } = run({ ...workoutInitState, workout }, mark, { history: () => [done] })
  // The second set was logged with 8 repetitions. Once the first is a warm-up, the second is the
  // first working set and aims at the 10 logged before it.
  expect(state.workout.exercises[0]?.sets[1]?.goal).toMatchObject({ weight: '60', reps: '10' })
})

it("takes the aims from a friend's log, and previous results from one's own last time", async () => {
  const friends = log('friends', { bench: 140, squat: 180 }, { startedAt: 400 })
  // The second argument is the user's own history. Squat is in neither of its logs, so it has the
  // friend's 180 as its goal and no previous result.
  const workout = await WorkoutCreator.createRepeatedTraining(friends, [newer, own])
  expect(workout.exercises.map(({ sets }) => sets[0]?.goal?.weight)).toEqual(['140', '180'])
  expect(previous(workout)).toEqual([['100', 300], nothing])
})

it('leads a one-rep-max test up to the expected weight', async () => {
  const result = { exerciseId: 'bench', reps: 5, weight: 75, oneRepMax: 87 }
  const { exercises } = await WorkoutCreator.createRepMaxWorkout([result])
  const sets = exercises[0]!.sets
  // The shares of 87 are 30, 40, 50, 60, 70, 80, 90, 96 and 100 percent, rounded to a tenth: 87 *
  // 0.96 = 83.52 gives 83.5.
  expect(sets.map(({ goal }) => `${goal?.weight}x${goal?.reps}`).join(' ')).toBe(
    '26.1x8 34.8x6 43.5x4 52.2x2 60.9x1 69.6x1 78.3x1 83.5x1 87x1',
  )
  expect([sets[0]?.timer, sets[8]?.timer]).toEqual([60_000, 300_000])
  expect(sets.filter(({ type }) => type === 'WARM_UP')).toHaveLength(6)
})

it('leaves to the body what it weighs in a one-rep-max test', async () => {
  const exercise = testExercise({ weightType: 'BODYWEIGHT', weightInvolvementPercent: 100 })
  useExerciseStore.setState({ exercises: { [exercise.id]: exercise } })
  // This answers one call only; a second reading of the body weight would get the real function's
  // value.
  vi.spyOn(surroundings, 'bodyWeight').mockReturnValueOnce(80)
  const result = { exerciseId: exercise.id, reps: 5, weight: 20, oneRepMax: 116 }
  const { exercises } = await WorkoutCreator.createRepMaxWorkout([result])
  const weights = exercises[0]!.sets.map(({ goal }) => goal?.weight)
  // The same shares of 116, less the 80 of the body and never below zero: 60 percent is 69.6 and
  // leaves 0, 70 percent is 81.2 and leaves 1.2.
  expect(weights).toEqual(['0', '0', '0', '0', '1.2', '12.8', '24.4', '31.4', '36'])
})

it('leads a lifter who counts in pounds over whole ones', async () => {
  useUserStore.getState().setUser({ weightUnit: 'LB' })
  const result = { exerciseId: 'bench', reps: 1, weight: 102.1, oneRepMax: 102.1 }
  const { exercises } = await WorkoutCreator.createRepMaxWorkout([result])
  // Put back before the check, so that a failure there does not leave pounds to the tests that
  // follow.
  useUserStore.getState().setUser({ weightUnit: 'KG' })
  const weights = exercises[0]!.sets.map(({ goal }) => units.kgToLb(Number(goal?.weight)))
  // 102.1 kg are 225.09 lb, and 30 percent of that, 67.5, becomes 68. The goals are stored in
  // kilograms, so they have to be exact enough to turn back into whole pounds.
  expect(weights).toEqual([68, 90, 113, 135, 158, 180, 203, 216, 225])
})

// With progress the one-rep max is 100: 80 percent and 2.5 extra make 82.5, and RPE 8 at 5
// repetitions, which is 81 percent, makes 81. Without it a percentage gives nothing and the
// additional weight is the whole goal; with neither, the 90 of the last log is. Equal bounds
// become one number of repetitions, different ones a range.
it.each([
  {
    set: { minReps: 8, maxReps: 12 },
    goal: { reps: null, minReps: '8', maxReps: '12', weight: '90' },
  },
  { set: { minReps: 10, maxReps: 10 }, goal: { reps: '10', minReps: null, maxReps: null } },
  { set: { minReps: 5 }, goal: { reps: null, minReps: '5', maxReps: null } },
  { set: { goalPercent: 80, additionalWeight: 2.5 }, progress: true, goal: { weight: '82.5' } },
  {
    set: { goalPercent: 8, maxReps: 5 },
    loadIndicator: 'RPE' as const,
    progress: true,
    goal: { weight: '81' },
  },
  { set: { additionalWeight: 2.5 }, goal: { weight: '2.5' } },
  { set: { goalPercent: 80, additionalWeight: 60 }, goal: { weight: '60' } },
  {
    set: { goalPercent: 0, additionalWeight: 60 },
    loadIndicator: 'RIR' as const,
    goal: { weight: '60' },
  },
  { set: { minReps: 1200 }, exercise: 'pull-up', goal: { minReps: null }, metric: 'NOT_SET' },
  { set: { minReps: 8, maxReps: 8 }, exercise: 'carry', goal: { reps: null } },
])('a plan day with $set aims at $goal', async ({ set, progress, goal, ...given }) => {
  const { exercise = 'bench', metric = 'ONE_REP_MAX', loadIndicator = 'ONE_RM' } = given
  const sets: WorkoutProgramSetDto[] = [
    { sequence: 1, type: 'NORMAL', minRestTimeMs: 60_000, ...set },
  ]
  const [row] = testWorkout({ id: 'log', records: [exercise] }).workoutExercises
  // The last log holds bench whatever exercise is planned, so the checks for notes and previous
  // results depend on the exercise.
  const [last] = log('last', { bench: 90 }).workoutExercises
  const workout = await WorkoutCreator.createWorkoutFromPlan({
    workoutExercises: [{ ...last!, notes: 'Seat 4', startedAt: 200 }],
    workoutPlan: { ...plan, loadIndicator },
    nextWorkoutDay: { sequence: 3, exercises: [{ ...row!, notes: '', sets }] },
    session: {
      ...session,
      progresses: progress ? [{ exerciseId: 'bench', reps: 1, weight: 100, createdAt: 0 }] : [],
    },
    updateSetsAndExercises: false,
  })
  expect(workout).toMatchObject({ name: 'Strength - Workout 3', workoutPlanId: 'plan' })
  expect(workout.exercises[0]).toMatchObject({
    metric,
    notes: exercise === 'bench' ? 'Seat 4' : undefined,
    sets: [{ timer: 60_000, goal }],
  })
  if (exercise === 'bench') expect(previous(workout)).toEqual([['90', 200]])
})

it('a day that goes on with another exercise still knows what was planned', async () => {
  const sets = [{ sequence: 1, type: 'NORMAL' as const, goalPercent: 80, maxReps: 5 }]
  const [row] = testWorkout({ id: 'log', records: ['bench'] }).workoutExercises
  // The last log has squat where the plan has bench. With updateSetsAndExercises the logged
  // exercise wins, and its 120 becomes the goal.
  const [squat] = log('last', { squat: 120 }).workoutExercises
  const workout = await WorkoutCreator.createWorkoutFromPlan({
    workoutExercises: [{ ...squat!, startedAt: 200 }],
    workoutPlan: { ...plan, loadIndicator: 'ONE_RM' },
    nextWorkoutDay: { sequence: 3, exercises: [{ ...row!, notes: '', sets }] },
    session: {
      ...session,
      progresses: [{ exerciseId: 'bench', reps: 1, weight: 100, createdAt: 0 }],
    },
    updateSetsAndExercises: true,
  })
  const weights = ({ exercises }: CurrentWorkout) =>
    exercises.map(({ exerciseId, sets }) => [exerciseId, sets[0]?.goal?.weight])
  expect(weights(workout)).toEqual([['squat', '120']])
  const newExercise = testExercise({ id: 'bench' })
  // Changing back to bench has to bring 80 percent of 100, so the workout must carry the planned
  // sets along with the squat.
  const back = { type: '@workout/CHANGE_EXERCISE', exerciseIndex: 0, newExercise } as const
  expect(weights(run({ ...workoutInitState, workout }, back).state.workout)).toEqual([
    ['bench', '80'],
  ])
})

/**
 * Declared after tests that use it, which works because their bodies run once the module has
 * loaded. A table for it.each is read at once and could not refer to it from above.
 */
const plan = {
  id: 'plan',
  name: { en: 'Strength' },
  description: {},
  blocks: [],
  createdAt: 0,
  isNew: false,
  isFeatured: false,
  advancementLevels: [],
  workoutTypes: [],
  workoutGoals: [],
  preferredGender: 'Female' as const,
  userId: 'ann',
}

const session = {
  id: 'session',
  workoutPlanId: 'plan',
  createdAt: 0,
  userId: 'ann',
  planStatus: 'Active' as const,
  workoutProgramDaySessions: [],
}

it('makes a routine of a workout', async () => {
  useUserStore.getState().setUser({ id: '5b0f5a36-8c3c-4b4f-9d4c-0d5d2b1f3c11', userName: 'ann' })
  const workout = await WorkoutCreator.createRoutineWorkout(routineOf(['bench'], { timer: 90_000 }))
  // Typed texts are converted on the way: 8 repetitions become maxReps, the comma in 62,5 a
  // decimal point, and the tempo 31 is filled up to 31X0. Blank notes become null.
  Object.assign(workout.exercises[0]!.sets[0]!, { reps: '8', weight: '62,5', tempo: '31' })
  const make = () => WorkoutCreator.createRoutineFromWorkout({ ...workout, notes: ' ' })
  const routine = make()
  expect(routine).toMatchObject({ name: 'Push', notes: null })
  expect(routine.exercises[0]?.sets).toMatchObject([
    { maxReps: 8, weight: 62.5, maxRestTimeMs: 90_000, tempo: '31X0', reps: null },
  ])
  expect(make().id).not.toBe(routine.id)
})
