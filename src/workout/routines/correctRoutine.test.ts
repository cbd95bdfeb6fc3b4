/*
 * Checks how a routine's aims follow when one of its logs is corrected or deleted. Each case
 * writes sets as short text: the routine gets its aims, up to three further workouts are logged
 * around the one named mistyped, and that one is then edited or removed through the same calls as
 * in the app. The change reaches the routine through the stores, and its sets are printed back to
 * text and compared.
 */
import { beforeEach, expect, it } from 'vitest'
import type { RoutineSetDto, WorkoutDto } from '#/api'
import { useExerciseStore } from '../exercises/exerciseStore'
import { testExercise } from '../exercises/testExercise'
import { useWorkoutLogStore } from '../history/historyStore'
import { testSet, testWorkout } from '../history/testWorkout'
import { editorOf } from '../state/workoutEditors'
import type { WorkoutAction } from '../state/workoutReducer'
import { WorkoutUtils } from '../write/workoutUtils'
import { useRoutineStore } from './routineStore'
import { testRoutine, testRoutineRow } from './testRoutine'

/** "W20x10 200x10" begins with a warm-up. With a rest of 60 seconds it is "20x8@60". */
const parse = (text: string) =>
  text.split(' ').map((set) => {
    // "W20x10" gives weight 20 and 10 reps. A rest can't be written here: it comes about through
    // an edit and is seen in print alone.
    const [weight, reps] = set.replace('W', '').split('x').map(Number)
    return { type: set.startsWith('W') ? ('WARM_UP' as const) : ('NORMAL' as const), weight, reps }
  })
const print = (sets: RoutineSetDto[] = []) =>
  sets
    .map(({ type, weight, maxReps, timer }) => {
      const rest = timer ? `@${timer / 1000}` : ''
      return `${type === 'WARM_UP' ? 'W' : ''}${weight}x${maxReps}${rest}`
    })
    .join(' ')

const own = { routineId: 'routine' }
/** With other exercises, too, it was the routine's last time. */
const changed = { changedRoutineId: 'routine' }

/**
 * Set ids are made of the log's id and the place, such as "mistyped-1". An edit keeps the id of a
 * set that stays, which is how its old and new numbers are matched.
 */
function log(
  id: string,
  startedAt: number,
  text: string,
  origin: Partial<WorkoutDto> = own,
  exercise = 'bench',
) {
  const workout = testWorkout({ id, startedAt, ...origin, records: [exercise] })
  workout.workoutExercises[0]!.sets = parse(text).map((set, place) =>
    testSet({ id: `${id}-${place}`, ...set }),
  )
  useWorkoutLogStore.getState().sync(workout, id)
  return workout
}

// Routines need no reset, as each case puts in a list with its own single routine.
beforeEach(() => {
  useExerciseStore.setState({
    exercises: { bench: testExercise({ id: 'bench' }), fly: testExercise({ id: 'fly' }) },
  })
  useWorkoutLogStore.getState().reset()
})

const first = { exerciseIndex: 0, setIndex: 0 }
const second = { exerciseIndex: 0, setIndex: 1 }
/**
 * The third place of the log is not always the routine's third. With "20x9 60x8 60x8" logged for
 * aims of "60x8 60x8", the leading 20x9 has no aims, so an entry here changes the routine's second
 * set.
 */
const third = { exerciseIndex: 0, setIndex: 2 }
/**
 * Turns the default log "20x10 200x10" into "20x10 20x8" with a rest of 60 seconds after the
 * second set. Aims that still say 200x10 follow to "20x8@60", while aims changed to 25x10 in the
 * meantime stay.
 */
const correction: WorkoutAction[] = [
  { type: '@workout/SET_WEIGHT', ...second, weight: '20' },
  { type: '@workout/SET_REPS', ...second, reps: '8' },
  { type: '@workout/SET_GOAL_TIMER', ...second, restTimeMs: 60_000 },
]
/**
 * With "15x10 18x9" logged before, the aims of the removed 200x10 take the second place of that
 * log and become 18x9.
 */
const removal: WorkoutAction = { type: '@workout/REMOVE_SET', ...second }
/**
 * From "40x10 50x8 60x6" with no log before, the aims of the removed 40x10 repeat the last set and
 * move behind it: "50x8 60x6 60x6".
 */
const removalOfFirst: WorkoutAction = { type: '@workout/REMOVE_SET', ...first }
/**
 * The reps are 9 in every case, so a set that took its aims from such an entry is easy to tell in
 * the expected text.
 */
const enter = (at: typeof first, weight: string): WorkoutAction[] => [
  { type: '@workout/SET_WEIGHT', ...at, weight },
  { type: '@workout/SET_REPS', ...at, reps: '9' },
]
/**
 * Away from bench, the log no longer counts for the routine's row, which then looks to the log
 * before. Towards bench, the log begins to count.
 */
const changeTo = (id: string): WorkoutAction => ({
  type: '@workout/CHANGE_EXERCISE',
  exerciseIndex: 0,
  newExercise: testExercise({ id }),
})

it.each<{
  name: string
  /**
   * The routine's sets before the change. Where they differ from the logged ones, the routine was
   * edited since or a set was left out.
   */
  aims: string
  /**
   * Left out where the aims must stay as they are.
   */
  expected?: string
  /**
   * A log of the same routine from before the mistyped one.
   */
  older?: string
  /**
   * As old as that, but done without any routine, so it counts behind the routine's own logs.
   */
  free?: string
  /**
   * Logged after the mistyped one, so it is the routine's last time both before and after the
   * correction, and nothing follows.
   */
  newer?: string
  /**
   * What the mistyped workout holds before it is edited, "20x10 200x10" by default.
   */
  logged?: string
  exercise?: string
  /**
   * Dispatched together to the editor, in this order; without them the default correction is made.
   */
  edits?: WorkoutAction[]
  /**
   * The log is removed instead of edited, so edits would have no effect.
   */
  isDeleted?: boolean
}>([
  { name: 'is corrected with its last log', aims: '20x10 200x10', expected: '20x10 20x8@60' },
  { name: 'keeps what it no longer has from the log', aims: '20x10 25x10' },
  {
    name: 'is corrected behind a set that was left out',
    aims: '20x10 20x10 200x10',
    expected: '20x10 20x10 20x8@60',
  },
  {
    name: 'is corrected behind it in the second of two equal sets',
    aims: '40x10 60x8 60x8',
    logged: '60x8 60x8',
    edits: enter(second, '65'),
    expected: '40x10 60x8 65x9',
  },
  { name: 'keeps the aims of a newer log', aims: '20x10 200x10', newer: '20x10 200x10' },
  {
    name: 'aims at the log before again where a set was taken out',
    aims: '20x10 200x10',
    older: '15x10 18x9',
    edits: [removal],
    expected: '20x10 18x9',
  },
  {
    name: 'aims at the log before again where another exercise was done',
    aims: '20x10 200x10',
    older: '15x10',
    edits: [changeTo('fly')],
    expected: '15x10',
  },
  {
    name: 'aims at the sets that are left around one that was taken out',
    aims: '20x10 200x10 30x8',
    logged: '20x10 200x10 30x8',
    older: '15x10 18x9',
    edits: [removal],
    expected: '20x10 30x8',
  },
  {
    name: 'keeps its aims where a forgotten set is added to the log',
    aims: '60x8 60x8 60x7',
    logged: '60x8 60x8 60x7',
    edits: [{ type: '@workout/ADD_SET_ABOVE', ...first }, ...enter(first, '20')],
  },
  {
    name: 'is corrected behind a set that was added to the log',
    aims: '60x8 60x8',
    logged: '20x9 60x8 60x8',
    edits: enter(third, '65'),
    expected: '60x8 65x9',
  },
  {
    name: 'repeats its last set where another was taken out of its only log',
    aims: '40x10 50x8 60x6',
    logged: '40x10 50x8 60x6',
    edits: [removalOfFirst],
    expected: '50x8 60x6 60x6',
  },
  {
    name: 'aims at the log before in the place of the set that was taken out',
    aims: '40x10 50x8 60x6',
    logged: '40x10 50x8 60x6',
    older: '38x10 48x8 58x6',
    edits: [removalOfFirst],
    expected: '38x10 50x8 60x6',
  },
  {
    name: 'keeps its warm-up where that was taken out',
    aims: 'W20x10 60x8 60x7',
    logged: 'W20x10 60x8 60x7',
    edits: [removalOfFirst],
  },
  {
    name: 'loses its warm-up if the log before has none either',
    aims: 'W20x10 60x8 60x7',
    logged: 'W20x10 60x8 60x7',
    older: '50x8 50x8',
    edits: [removalOfFirst],
    expected: '60x8 60x7',
  },
  {
    name: 'aims at a set that was added elsewhere than another was taken out',
    aims: '40x10 50x8 60x6',
    logged: '40x10 50x8 60x6',
    edits: [removalOfFirst, { type: '@workout/ADD_SET', exerciseIndex: 0 }, ...enter(third, '55')],
    expected: '50x8 60x6 55x9',
  },
  {
    name: 'keeps the order of what it no longer has from the log',
    aims: '62x8 60x8 57x8',
    logged: '60x8 57x8 55x8',
    edits: [
      { type: '@workout/REMOVE_SET', ...third },
      { type: '@workout/ADD_SET_ABOVE', ...first },
      ...enter(first, '65'),
    ],
  },
  {
    name: 'aims at its log once it names the right exercise',
    aims: '15x10 18x9',
    older: '15x10 18x9',
    exercise: 'fly',
    edits: [changeTo('bench')],
    expected: '20x10 200x10',
  },
  {
    name: 'keeps the sets that it had before its only log',
    aims: '20x10 200x10',
    free: '15x10',
    edits: [removal],
    expected: '20x10 20x10',
  },
  {
    name: 'aims at another workout if its only log was deleted',
    aims: '20x10 200x10',
    free: '15x10 18x9',
    isDeleted: true,
    expected: '15x10 18x9',
  },
  {
    name: 'aims at the log before a deleted one, but keeps what was changed since',
    aims: '20x10 30x10',
    older: '15x10 18x9',
    isDeleted: true,
    expected: '15x10 30x10',
  },
  {
    name: 'aims place by place at a log before that had no warm-up',
    aims: 'W20x10 60x8 60x7',
    logged: 'W20x10 60x8 60x7',
    older: '20x10 57x8 57x7',
    isDeleted: true,
    expected: 'W20x10 57x8 57x7',
  },
  { name: 'keeps its aims without a log before', aims: '20x10 200x10', isDeleted: true },
])('a routine $name', ({ aims, expected = aims, older, free, newer, ...change }) => {
  const { logged = '20x10 200x10', exercise } = change
  // A workout set has reps where a routine's has maxReps, so the parsed number moves over.
  const sets = parse(aims).map(({ reps, ...set }) => ({ ...set, maxReps: reps }))
  const exercises = [testRoutineRow('bench', sets)]
  useRoutineStore.setState({ routines: [testRoutine({ exercises })] })
  if (older) log('older', 500, older)
  if (free) log('free', 500, free, {})
  // Tied to the routine by changedRoutineId alone, so each case also shows that such a log counts
  // as its own. An undefined exercise falls back to bench.
  const mistyped = log('mistyped', 1000, logged, changed, exercise)
  if (newer) log('newer', 2000, newer)

  if (change.isDeleted) WorkoutUtils.remove(mistyped)
  else {
    // The editor works on its own state, and mistyped stays in the log until update is called with
    // the result; update then has both versions to compare.
    const editor = editorOf(mistyped)
    editor.dispatch(change.edits ?? correction)
    WorkoutUtils.update(editor.getState())
  }
  expect(print(useRoutineStore.getState().routines[0]?.exercises[0]?.sets)).toBe(expected)
})
