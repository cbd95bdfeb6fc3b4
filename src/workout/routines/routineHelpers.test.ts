/*
 * Checks how a workout is compared with its routine and how its results become the routine's new
 * targets. Workouts and routines are written as short texts, read into records, put through
 * routineHelpers and printed back, so that a case shows its whole result in one line. The first
 * tests work on plain records. The later ones write undone and added sets into the text, let the
 * workout's reducer make them, or give the workout a routineAtStart that differs from the routine
 * stored now.
 */
import { expect, it } from 'vitest'
import type { RoutineDto, RoutineSetDto, SetType } from '#/api'
import { testSet } from '../history/testWorkout'
import { parseRows } from '../rows/testRows'
import { createRow, createSet } from '../state/building'
import { emptyWorkout } from '../state/initialState'
import { run, testState } from '../state/testState'
import type { WorkoutAction } from '../state/workoutReducer'
import { routineHelpers } from './routineHelpers'
import { testRoutine, testRoutineRow } from './testRoutine'

/**
 * parseRows calls the name of a row its key, while checkoutRoutineDiff matches rows by exerciseId.
 * Of the sets it reads no more than their number.
 */
const rows = (text: string) => ({
  exercises: parseRows(text).map(({ key, sets }) => ({ exerciseId: key, sets })),
})

/**
 * The diff of a workout that changed nothing. Cases spread their differences over it, so toEqual
 * also fails on a count that should have stayed 0.
 */
const same = {
  addsExercises: 0,
  removesExercises: 0,
  addsSets: 0,
  removesSets: 0,
  reorderExercises: false,
}

// Order is judged by the places of the routine. Without b, "a b c" has c in its second place and
// nothing in its third, so leaving one out counts as reordering, while one more at the end does
// not. In the last case the first two rows of a take the routine's two in turn, with 3 sets for 3
// and 2 for 1, and the third is left over as an added exercise.
it.each([
  ['nothing changed', 'a:3 b', 'a:3 b', {}],
  ['one left out', 'a b c', 'a c', { removesExercises: 1, reorderExercises: true }],
  ['one more at the end', 'a b', 'a b c:4', { addsExercises: 1 }],
  ['two swapped', 'a:2 b', 'b a:2', { reorderExercises: true }],
  ['sets that do not cancel out', 'a:3 b:3', 'a:5 b:2', { addsSets: 2, removesSets: 1 }],
  [
    'a repeated exercise done once',
    'a:3 a:2',
    'a:3',
    { removesExercises: 1, reorderExercises: true },
  ],
  [
    'a repeated exercise, row by row',
    'a:3 b a:1',
    'a:3 b a:2 a',
    { addsSets: 1, addsExercises: 1 },
  ],
])('compares a workout with its routine: %s', (_, routine, workout, changes) => {
  // The table has the routine before the workout; the function takes them the other way round.
  const diff = routineHelpers.checkoutRoutineDiff(rows(workout), rows(routine))
  expect(diff).toEqual({ ...same, ...changes })
})

it('makes the results the targets, and keeps the rest of the routine', () => {
  // The 5 in reps is what toRoutineSet compares the 8 with. As they differ, the whole range of 5
  // to 7 gives way to a maxReps of 8.
  const planned = testRoutineRow('bench', [{ minReps: 5, maxReps: 7, reps: 5 }], {
    units: ['REPS'],
  })
  const routine = testRoutine({ routineGroupId: 'gym', createdAt: 42, exercises: [planned] })
  // Results are texts as typed, here with a decimal comma. The second set has no partner in the
  // routine, which holds a single one, and its 0 repetitions without a weight still count as done.
  const sets = [
    { reps: '8', weight: '82,5', timer: 90_000 },
    { reps: '0', weight: null },
  ].map((set, place) => ({ ...createSet(() => 'set', place + 1), ...set }))
  const exercises = [{ ...createRow(() => 'row', planned), sets }]

  const updated = routineHelpers.updateRoutineResults({ ...emptyWorkout, exercises }, routine)
  expect(updated).toMatchObject({
    id: 'routine',
    name: 'Push',
    routineGroupId: 'gym',
    createdAt: 42,
  })
  const common = { type: 'NORMAL', reps: null }
  // toEqual passes over undefined fields, but a minReps of 5 left from the old range would fail
  // here.
  expect(updated.exercises[0]?.sets).toEqual([
    { ...common, sequence: 1, maxReps: 8, weight: 82.5, timer: 90_000, maxRestTimeMs: 90_000 },
    { ...common, sequence: 2, maxReps: 0, weight: null },
  ])
})

/**
 * "bench 80x8 ?75x10, press<bench ?60x5": what has a question mark was left undone, and the press has
 * taken its sets from the bench. "D40x12" is a drop set, "+75x8" one that was added. Routines can have "75x8-10".
 */
const readRows = (text: string) =>
  text.split(', ').map((row) => {
    const [ids = '', ...sets] = row.split(' ')
    const [exerciseId = '', partOf] = ids.split('<')
    const values = sets.map((set) => {
      // Takes off the leading marks as one run, so "?D40x12" leaves 40 and 12. The numbers stay
      // texts, and "x12" gives an empty weight.
      const [weight = '', reps = ''] = set.replace(/[?+D]+/, '').split('x')
      const type: SetType = set.includes('D') ? 'DROPSET' : 'NORMAL'
      const goal = set.startsWith('+') ? { isAdded: true } : null
      return { isUndone: set.startsWith('?'), type, goal, weight, reps }
    })
    return { exerciseId, partOf, values }
  })

const readRoutine = (text: string) =>
  testRoutine({
    exercises: readRows(text).map(({ exerciseId, values }) =>
      testRoutineRow(
        exerciseId,
        values.map(({ type, weight, reps }) => {
          // "8-10" is turned round to a maxReps of 10 and a minReps of 8. A lone "8" becomes the
          // maxReps and leaves minReps undefined.
          const [maxReps, minReps] = reps.split('-').map(Number).toReversed()
          // An empty text would convert to 0, which is a weight like another; null leaves it open.
          return { type, weight: weight ? +weight : null, minReps, maxReps }
        }),
      ),
    ),
  })

const printSet = ({ type, weight, minReps, maxReps }: RoutineSetDto) =>
  `${type === 'NORMAL' ? '' : type[0]}${weight ?? ''}x${minReps ? `${minReps}-` : ''}${maxReps}`

const printRoutine = ({ exercises }: RoutineDto) =>
  exercises.map(({ exerciseId, sets }) => [exerciseId, ...sets.map(printSet)].join(' ')).join(', ')

/**
 * An undone set has its numbers in its goal and none entered, and by that goal ownSets still finds
 * its target. A done one has them as results. That the sets share one id does no harm, because
 * ownSets looks them up by the object itself.
 */
const readWorkout = (text: string) => ({
  ...emptyWorkout,
  exercises: readRows(text).map(({ exerciseId, partOf, values }, index) => ({
    ...createRow(() => exerciseId, testRoutineRow(exerciseId, [])),
    partOf,
    sequence: index + 1,
    sets: values.map(({ isUndone, type, goal, ...value }, place) => ({
      ...createSet(() => 'set', place + 1),
      type,
      ...(isUndone ? { goal: value } : { goal, ...value }),
    })),
  })),
})

// With the routine's exercises all there, the workout's rows are taken: once the 40x9 is removed,
// the goals 80x8 and 75x10 pair with the second and third set, and the first one goes. If an
// exercise was added or is missing, the routine's rows are walked instead, so press 90x5 is
// dropped and squat keeps its 100x5. A bench with nothing but added sets pairs them like planned
// ones, so 82x8 and 82x7 replace both 80x8. Cases without changes expect the diff to be empty.
it.each([
  {
    name: 'what was left undone as it was',
    routine: 'bench 80x8 80x8 75x8-10, squat 100x5',
    workout: 'bench 82x8 ?80x8 ?75x10, squat ?100x5',
    after: 'bench 82x8 80x8 75x8-10, squat 100x5',
  },
  {
    name: 'it also behind a warm-up that was taken out',
    routine: 'bench 40x9 80x8 75x10, squat 100x5',
    workout: 'bench ?80x8 ?75x10, squat 105x5',
    changes: { removesSets: 1 },
    after: 'bench 80x8 75x10, squat 105x5',
  },
  {
    name: 'it also where the routine leaves the weight open',
    routine: 'bench x12 x10 x8, squat 100x5',
    workout: 'bench ?45x10 ?45x8, squat 105x5',
    changes: { removesSets: 1 },
    after: 'bench x10 x8, squat 105x5',
  },
  {
    name: 'nothing that was added and left undone',
    routine: 'bench 80x8, squat 100x5',
    workout: 'bench 82x8 ?82x8, dip ?10x9, squat 105x5',
    after: 'bench 82x8, squat 105x5',
  },
  {
    name: 'an exercise that was replaced for a day, and the results of the others',
    routine: 'bench 80x8, squat 100x5, row 60x8',
    workout: 'bench 82x8, press 90x5, row 65x8',
    changes: { addsExercises: 1, removesExercises: 1, reorderExercises: true },
    after: 'bench 82x8, squat 100x5, row 65x8',
  },
  {
    name: 'the results of an exercise that was removed and added anew',
    routine: 'bench 80x8 80x8, squat 100x5',
    workout: 'press 90x5, bench +82x8 +82x7',
    changes: { addsExercises: 1, removesExercises: 1, reorderExercises: true },
    after: 'bench 82x8 82x7, squat 100x5',
  },
  {
    name: 'all sets of an exercise that was replaced after the first one',
    routine: 'bench 40x9 80x8 75x10',
    workout: 'bench 42x9, press 90x5 90x5',
    changes: { addsExercises: 1, removesSets: 2 },
    after: 'bench 42x9 80x8 75x10',
  },
  {
    name: 'all sets of an exercise that gave them to one that was not done',
    routine: 'bench 40x9 80x8 75x10',
    workout: 'bench 42x9, press<bench ?90x5 ?90x5',
    after: 'bench 42x9 80x8 75x10',
  },
  {
    name: 'the results of an exercise whose superset was parted',
    routine: 'bench 60x8 60x8, row 50x8 50x8',
    workout: 'bench 62x8, row 52x8, bench<bench 65x8, press<row 90x5',
    changes: { addsExercises: 1, removesSets: 1 },
    after: 'bench 62x8 65x8, row 52x8 50x8',
  },
])('a routine has $name', ({ changes, after, ...texts }) => {
  const [routine, workout] = [readRoutine(texts.routine), readWorkout(texts.workout)]
  // A planned set that was left undone is no departure from the routine, so it does not count as
  // removed.
  expect(routineHelpers.findChanges(workout, routine)).toEqual({ ...same, ...changes })
  expect(printRoutine(routineHelpers.updateRoutineResults(workout, routine))).toBe(after)
})

/**
 * Enters 62x9 through the reducer, so that goals and the marks of added sets are the reducer's
 * own.
 */
const done = (setIndex: number): WorkoutAction[] => [
  { type: '@workout/SET_WEIGHT', exerciseIndex: 0, setIndex, weight: '62' },
  { type: '@workout/SET_REPS', exerciseIndex: 0, setIndex, reps: '9' },
]
const add: WorkoutAction = { type: '@workout/ADD_SET', exerciseIndex: 0 }
const second = { exerciseIndex: 0, setIndex: 1 }
const addAbove: WorkoutAction = { type: '@workout/ADD_SET_ABOVE', ...second }
const remove: WorkoutAction = { type: '@workout/REMOVE_SET', ...second }
const last = testSet({ weight: 60, reps: 6, rpe: 8 })
/**
 * Four earlier sets cover the three planned ones and the added one at index 3.
 */
const suggested = (setIndex: number): WorkoutAction[] => [
  { type: '@workout/LOAD_PREVIOUS', exerciseIndex: 0, sets: Array(4).fill(last), startedAt: 1 },
  { type: '@workout/SET_REPS', exerciseIndex: 0, setIndex, reps: '5' },
  { type: '@workout/SET_RPE', exerciseIndex: 0, setIndex, rpe: 9 },
]
/**
 * Index 3 is the set that ADD_SET puts behind three planned ones.
 */
const warmUp: WorkoutAction = {
  type: '@workout/SET_WORKOUT_SET_TYPE',
  exerciseIndex: 0,
  setIndex: 3,
  setType: 'WARM_UP',
}

// The number of sets cannot tell an added one from a planned one. After 50x8 is removed and
// another set added, there are three again, yet the second stands for 60x6 and the third for none
// in the routine; done, it ends up as 62x9 behind 40x10 and 60x6. Left undone, an added set is
// dropped, even in the place of the removed drop set.
it.each([
  { name: 'undone sets', sets: '40x10 50x8 60x6', actions: done(0), after: '62x9 50x8 60x6' },
  {
    name: 'an undone drop set beside an added one',
    sets: '60x8 D40x12',
    actions: [...done(0), add],
    after: '62x9 D40x12',
  },
  {
    name: 'the first sets if only the last one was done and another added',
    sets: '40x10 50x8 60x6',
    actions: [...done(2), add],
    after: '40x10 50x8 62x9',
  },
  {
    name: 'undone sets around those that were done',
    sets: '40x10 60x8 50x10',
    actions: [...done(1), add, ...done(3)],
    after: '40x10 62x9 50x10 62x9',
  },
  {
    name: 'no undone set that was added as a warm-up',
    sets: '60x8 60x8 60x8',
    actions: [...done(0), add, warmUp],
    after: '62x9 60x8 60x8',
  },
  {
    name: 'no undone set that was added in the place of a removed one',
    sets: '60x8 D40x12',
    actions: [...done(0), remove, add],
    after: '62x9',
  },
  {
    name: 'undone sets below one that was added above them',
    sets: '40x10 50x8 60x6',
    actions: [...done(0), addAbove, ...done(1)],
    after: '62x9 62x9 50x8 60x6',
  },
  {
    name: 'undone sets where one was removed and another added',
    sets: '40x10 50x8 60x6',
    actions: [remove, add, ...done(2)],
    after: '40x10 60x6 62x9',
  },
  {
    name: 'undone sets beside an added one whose weight was suggested',
    sets: '40x10 50x8 60x6',
    actions: [...done(0), add, ...suggested(3), ...done(3)],
    after: '62x9 50x8 60x6 62x9',
  },
])('a routine keeps $name', ({ sets, actions, after }) => {
  // Puts a "?" before each set, so the workout starts with the whole routine undone.
  const workout = readWorkout(`bench ?${sets.replaceAll(' ', ' ?')}`)
  const { state } = run({ ...testState(), workout }, actions, { suggestsResults: true })
  const updated = routineHelpers.updateRoutineResults(state.workout, readRoutine(`bench ${sets}`))
  expect(printRoutine(updated)).toBe(`bench ${after}`)
})

// The routine was changed while the workout was under way. Results are worked out against the
// routine at the start, then joined with the one stored now. In the third case the workout drops
// 40x9 and turns 75x10 into 77x10, and the 60x12 that came in meanwhile follows them.
it.each([
  {
    name: 'a set, which the workout has not removed',
    start: 'bench 80x8 80x8',
    now: 'bench 80x8 80x8 60x12',
    workout: 'bench 82x8 80x8',
    after: 'bench 82x8 80x8 60x12',
  },
  {
    name: 'a set, as the workout has done',
    start: 'bench 80x8 80x8',
    now: 'bench 80x8 80x8 60x12',
    workout: 'bench 82x8 82x8 50x15',
    changes: { addsSets: 1 },
    after: 'bench 82x8 82x8 60x12 50x15',
  },
  {
    name: 'a set where the workout has removed one',
    start: 'bench 40x9 80x8 75x10',
    now: 'bench 40x9 80x8 75x10 60x12',
    workout: 'bench 80x8 77x10',
    changes: { removesSets: 1 },
    after: 'bench 80x8 77x10 60x12',
  },
  {
    name: 'an exercise, and the workout their order',
    start: 'bench 80x8, squat 100x5',
    now: 'bench 80x8, squat 100x5, dip 10x9',
    workout: 'squat 105x5, bench 80x8',
    changes: { reorderExercises: true },
    after: 'squat 105x5, bench 80x8, dip 10x9',
  },
])('a routine that has got $name, keeps it', ({ changes, after, ...texts }) => {
  const routineAtStart = readRoutine(texts.start)
  const workout = { ...readWorkout(texts.workout), routineAtStart }
  const routine = readRoutine(texts.now)
  // Counted from the start: in the second case 3 sets against 2 give an addsSets of 1, where the
  // present routine with its 3 sets would give 0.
  expect(routineHelpers.findChanges(workout, routine)).toEqual({ ...same, ...changes })
  expect(printRoutine(routineHelpers.updateRoutineResults(workout, routine))).toBe(after)
})

it('a routine keeps the rest and the weight that it has got since a workout began', () => {
  const set = { weight: 80, reps: 8, maxRestTimeMs: 90_000 }
  const at = (...sets: object[]) => testRoutine({ exercises: [testRoutineRow('bench', sets)] })
  const { exercises } = readWorkout('bench 80x8 82x8')
  // The timer has to equal the rest of the routine at the start, or toRoutineSet takes it for one
  // that the workout changed.
  for (const done of exercises[0]!.sets) Object.assign(done, { timer: 90_000 })
  const workout = { ...emptyWorkout, exercises, routineAtStart: at(set, set) }
  const changed = { weight: 85, maxReps: 10, maxRestTimeMs: 120_000 }
  const [row] = routineHelpers.updateRoutineResults(workout, at(changed, changed)).exercises
  // The first set was done as asked, so the stored 85, 10 and 120_000 stand. In the second, 80
  // became 82 and wins over 85, while its 8 repetitions were as asked and leave the 10 alone.
  expect(row?.sets).toMatchObject([changed, { ...changed, weight: 82 }])
})
