/*
 * Runs submitWorkout and checkWorkout against the app's stores and checks what ends up in the
 * history, the routines and the plan sessions. A test starts a workout with run, submits it and
 * reads the stores back. Those stores are shared by all tests here, so they are emptied before
 * each one. Some tests submit the same workout repeatedly, which works because submitWorkout
 * leaves it running.
 */
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest'
import type { RoutineExerciseDto } from '#/api'
import { en } from '#/localization/dictionaries/en'
import { i18n } from '#/localization/i18n'
import { dialogs } from '#/platform/dialogs'
import { errorReporter } from '#/services/logging/errorReporter'
import { WorkoutPlanSessionQueue } from '#/state/plans/sessionQueue'
import { WorkoutCreator } from '#/workout/creation/workoutCreator'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { testExercise } from '#/workout/exercises/testExercise'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { useQueueStore } from '#/workout/queue/queueStore'
import { useRoutineStore } from '#/workout/routines/routineStore'
import { testRoutine, testRoutineRow } from '#/workout/routines/testRoutine'
import { useWorkoutStore } from '#/workout/state/stores'
import { testState } from '#/workout/state/testState'
import type { CurrentWorkout, PlanSessionMeta } from '#/workout/state/types'
import { headless, surround } from '#/workout/surroundings'
import { RoutineUtils } from '#/workout/write/routineUtils'
import { WorkoutUtils } from '#/workout/write/workoutUtils'
import { checkWorkout } from './questions'
import { submitWorkout } from './submitWorkout'

/**
 * The daySequence of 2 is what the tests look for as dayNumber 2 in the stored session.
 */
const DAY = { blockSequence: 1, weekSequence: 1, daySequence: 2 }
const HOUR = 3_600_000

/**
 * Starts a workout with three finished bench sets. The changes are spread last, so they can
 * replace any field, even the exercises.
 */
function run(changes: Partial<CurrentWorkout>, sessionMeta?: PlanSessionMeta) {
  // The last set beats the first by only 0.01, which is enough to tell which of the two became the
  // baseline.
  const { workout } = testState('bench 100x1! 60x5! 100.01x1!')
  useWorkoutStore.dispatch({
    type: '@workout/CREATE',
    workout: { ...workout, name: 'Push', startedAt: Date.now(), ...changes },
    sessionMeta,
  })
}

const history = () => useWorkoutLogStore.getState().history
const sessions = () => usePlanSessionStore.getState().workoutPlanSessions.plan ?? []

beforeAll(() => {
  i18n.dictionary = en
  surround(headless)
  // The exercise store is not among those reset before each test, so registering these once is
  // enough.
  for (const id of ['bench', 'squat']) useExerciseStore.getState().update(testExercise({ id }))
})

beforeEach(() => {
  useQueueStore.getState().clearQueue()
  for (const store of [useWorkoutLogStore, useRoutineStore, usePlanSessionStore]) {
    store.getState().reset()
  }
})

afterEach(() => {
  vi.restoreAllMocks()
  vi.useRealTimers()
})

it('opens a session with the day in it, and the later of two best sets as its baseline', () => {
  run({ workoutPlanId: 'plan' }, DAY)
  const { id } = submitWorkout({ updatesResults: true })
  // toMatchObject ignores extra fields but compares the lengths of arrays, so this also demands
  // exactly one session, one baseline and one day.
  expect(sessions()).toMatchObject([
    {
      progresses: [{ exerciseId: 'bench', weight: 100.01, reps: 1 }],
      workoutProgramDaySessions: [{ workoutId: id, dayNumber: 2 }],
    },
  ])
})

it('saves a plan workout that has lost its day, and reports that', () => {
  const capture = vi.spyOn(errorReporter, 'capture').mockImplementation(() => {})
  // Without DAY there is no planSession: submitWorkout reports it, still saves the log and skips
  // the plan, hence one log and no session.
  run({ workoutPlanId: 'plan' })
  submitWorkout({ updatesResults: true })
  expect(capture).toHaveBeenCalledWith(new Error('Plan session is null'))
  expect([history().length, sessions().length]).toEqual([1, 0])
})

it.each([
  { name: 'a new routine', newRoutineName: 'Mine', notes: [null, undefined] },
  { name: 'a successor', newRoutineName: 'Mine', routineId: 'push' },
  { name: 'the routine that takes the results', routineId: 'push' },
])('no note of the day goes into $name', (given) => {
  // The default stands for the routine's own notes and applies where a case gives none. Only the
  // first case, which has no routine to inherit from, expects empty ones.
  const { routineId, newRoutineName, notes = ['Rest long', 'Elbows in'] } = given
  const exercises = [testRoutineRow('bench', [{}, {}, {}], { notes: 'Elbows in' })]
  useRoutineStore.setState({
    routines: [testRoutine({ id: 'push', notes: 'Rest long', exercises })],
  })
  run({ routineId, notes: 'Could not sleep' })
  const note = { exerciseIndex: 0, notes: 'Shoulder hurts' }
  useWorkoutStore.dispatch({ type: '@workout/SET_EXERCISE_NOTES', ...note })
  const log = submitWorkout({ updatesResults: true, newRoutineName })
  // The log leads to the routine in question: the newly made one in the first two cases, push in
  // the third.
  const routine = useRoutineStore.getState().routines.find(({ id }) => id === log.routineId)
  expect([routine?.notes, routine?.exercises[0]?.notes]).toEqual(notes)
  expect(log.notes).toBe('Could not sleep')
})

it('an older workout changes no aims that a newer one has set', () => {
  const exercises = [testRoutineRow('bench', [{}, {}, {}])]
  useRoutineStore.setState({ routines: [testRoutine({ id: 'push', exercises })] })
  run({ routineId: 'push' })
  submitWorkout({ updatesResults: true })
  const lastMonth = testState('bench 40x5! 40x5! 40x5!').workout.exercises
  // 700 hours are about 29 days, so this workout starts long before the one just saved.
  // hasNewerLog then keeps its 40x5 out of the routine.
  run({ routineId: 'push', startedAt: Date.now() - 700 * HOUR, exercises: lastMonth })
  submitWorkout({ updatesResults: true })
  const [routine] = useRoutineStore.getState().routines
  expect(routine?.exercises[0]?.sets.map(({ weight }) => weight)).toEqual([100, 60, 100.01])
  // Only the aims are left alone; the older log is still linked to the routine.
  expect(history().map(({ routineId }) => routineId)).toEqual(['push', 'push'])
})

it('stores nothing twice after a failure, and keeps what was logged in between', () => {
  const choice = { updatesResults: true, newRoutineName: 'Mine' }
  run({ workoutPlanId: 'plan' }, DAY)
  // Fails once, in the last step of submitWorkout, when the routine and the log are already
  // stored. Later calls reach the real method.
  vi.spyOn(WorkoutPlanSessionQueue, 'updateSession').mockImplementationOnce(() => {
    throw new Error('full')
  })
  expect(() => submitWorkout(choice)).toThrow('full')

  const { exercises } = testState('bench 100x1! 60x5! 100x1! 50x12!').workout
  // Replaces the exercises only, so the ids reserved by the failed attempt stay in the workout and
  // the next call can find its results.
  useWorkoutStore.setState(({ workout }) => ({ workout: { ...workout, exercises } }))
  submitWorkout(choice)
  // Carries no new name, yet stays with the routine made before: settleRoutine looks for the
  // reserved id before it looks at the choice.
  submitWorkout({ updatesResults: true })

  const { routines } = useRoutineStore.getState()
  expect(routines).toHaveLength(1)
  expect(history()).toMatchObject([{ routineId: routines[0]!.id }])
  // The fourth set was logged after the failure; it is here because a log that is found gets
  // updated, not skipped.
  expect(history()[0]!.workoutExercises[0]!.sets).toHaveLength(4)
  expect(sessions()).toMatchObject([{ workoutProgramDaySessions: [{ dayNumber: 2 }] }])
})

it('saves anew what was deleted after a failure: the backend takes no id twice', () => {
  const choice = { updatesResults: true, newRoutineName: 'Mine' }
  run({})
  const first = submitWorkout(choice)
  // With log and routine gone, the reserved ids match nothing, so the second call must draw new
  // ones for both.
  WorkoutUtils.remove(first)
  RoutineUtils.remove(useRoutineStore.getState().routines[0]!)
  const second = submitWorkout(choice)
  expect(second.id).not.toBe(first.id)
  expect(second.routineId).not.toBe(first.routineId)
  expect(history()).toMatchObject([{ id: second.id, routineId: second.routineId }])
})

it.each([{ name: 'the routine' }, { name: 'its successor', newRoutineName: 'Mine' }])(
  'what was left undone is not logged, and stays in $name',
  async ({ newRoutineName }) => {
    const asked = [testRoutineRow('bench', [{ weight: 80, maxReps: 5 }])]
    asked.push(testRoutineRow('squat', [{ weight: 100 }, { weight: 100 }], { sequence: 2 }))
    const routine = testRoutine({ exercises: asked })
    RoutineUtils.create(routine)
    run(await WorkoutCreator.createRoutineWorkout(routine))
    const first = { exerciseIndex: 0, setIndex: 0 }
    // Only the bench set is filled in. The two squat sets stay undone, so the log has bench alone
    // while the routine keeps both exercises.
    useWorkoutStore.dispatch([
      { type: '@workout/SET_WEIGHT', ...first, weight: '85' },
      { type: '@workout/SET_REPS', ...first, reps: '5' },
    ])

    const log = submitWorkout({ updatesResults: true, newRoutineName })
    expect(log.workoutExercises.map(({ exerciseId }) => exerciseId)).toEqual(['bench'])
    const { routines } = useRoutineStore.getState()
    const linked = routines.find(({ id }) => id === log.routineId)!
    expect(linked.name).toBe(newRoutineName ?? 'Push')
    // Prints a row as "squat 100 100", so that exercise, number of sets and weights are compared
    // in one go.
    const print = ({ exerciseId, sets }: RoutineExerciseDto) =>
      [exerciseId, ...sets.map(({ weight }) => weight)].join(' ')
    expect(linked.exercises.map(print)).toEqual(['bench 85', 'squat 100 100'])
  },
)

it('a set that the routine gets while its workout runs is still there afterwards', async () => {
  const exercises = [testRoutineRow('bench', [{ weight: 80, maxReps: 5 }])]
  const routine = testRoutine({ exercises })
  RoutineUtils.create(routine)
  run(await WorkoutCreator.createRoutineWorkout(routine))
  // Added after the workout was created from the routine, so the running workout knows nothing of
  // this second set.
  const sets = [...exercises[0]!.sets, { sequence: 2, type: 'NORMAL', weight: 60 } as const]
  RoutineUtils.update({ ...routine, exercises: [{ ...exercises[0]!, sets }] })
  const first = { exerciseIndex: 0, setIndex: 0 }
  useWorkoutStore.dispatch([
    { type: '@workout/SET_WEIGHT', ...first, weight: '85' },
    { type: '@workout/SET_REPS', ...first, reps: '5' },
  ])
  expect(submitWorkout({ updatesResults: true }).routineId).toBe(routine.id)
  const [row] = useRoutineStore.getState().routines[0]!.exercises
  // The 85 comes from the workout, the 60 from the edit made meanwhile.
  expect(row?.sets.map(({ weight }) => weight)).toEqual([85, 60])
})

it.each([{ name: 'for a day' }, { name: 'for a new routine', newRoutineName: 'Mine' }])(
  'an exercise that was exchanged $name hides the last time of none',
  async ({ newRoutineName }) => {
    const rows = ['bench', 'squat'].map((id) => testRoutineRow(id, [{ weight: 80, maxReps: 5 }]))
    const routine = testRoutine({ exercises: rows })
    RoutineUtils.create(routine)
    run(await WorkoutCreator.createRoutineWorkout(routine))
    const type = '@workout/CHANGE_EXERCISE'
    // Squat gives way to press, and both exercises then get a finished set of 85x5.
    useWorkoutStore.dispatch([
      { type: '@workout/SET_EXERCISE_NOTES', exerciseIndex: 0, notes: 'Seat 4' },
      { type, exerciseIndex: 1, newExercise: testExercise({ id: 'press' }) },
      ...[0, 1].flatMap((exerciseIndex) => [
        { type: '@workout/SET_WEIGHT', exerciseIndex, setIndex: 0, weight: '85' } as const,
        { type: '@workout/SET_REPS', exerciseIndex, setIndex: 0, reps: '5' } as const,
      ]),
    ])
    const log = submitWorkout({ updatesResults: true, newRoutineName })
    // An exchanged exercise cuts the link to the old routine: the log gets null, or the id of the
    // new routine if one was named.
    expect(log.routineId).not.toBe(routine.id)
    // Starts the old routine again: bench must still show its note and last weight, although the
    // log no longer belongs to this routine.
    const { exercises } = await WorkoutCreator.createRoutineWorkout(routine)
    expect(exercises[0]).toMatchObject({
      notes: 'Seat 4',
      sets: [{ prevResult: { weight: '85' } }],
    })
  },
)

/**
 * Both texts are compared word for word with dialog titles from the English dictionary set in
 * beforeAll.
 */
const NAME = 'Workout name is required'
const LENGTH = 'Workout cannot be longer than 12 hours.'

// Exactly 12 hours pass and one millisecond more is refused. A case without savedAs expects no log
// at all.
it.each([
  { name: 'Push', ago: 12 * HOUR, answers: [], asked: [], savedAs: 'Push' },
  { name: 'Push', ago: 12 * HOUR + 1, answers: [], asked: [LENGTH] },
  { name: ' ', ago: HOUR, answers: [' ', ' Legs '], asked: [NAME, NAME], savedAs: 'Legs' },
  { name: '', ago: 13 * HOUR, answers: ['Legs'], asked: [NAME, LENGTH] },
])('checks "$name", begun $ago ms ago', ({ name, ago, answers, asked, savedAs }) => {
  // Also stops the clock. Otherwise time could pass between run and the check, and the case of
  // exactly 12 hours would be refused.
  vi.useFakeTimers()
  const titles: string[] = []
  dialogs.setHost(({ title, onText }) => {
    titles.push(title)
    // The title is pushed first, so the first question takes answers[0], the second answers[1].
    onText?.(answers[titles.length - 1]!)
  })
  run({ name, startedAt: Date.now() - ago })
  checkWorkout(() => submitWorkout({ updatesResults: true }))
  // Covers the longest pause before a repeated question; without it the second request for a name
  // would never come.
  vi.advanceTimersByTime(500)
  expect(titles).toEqual(asked)
  expect(history()[0]?.name).toBe(savedAs)
})
