/*
 * Runs the app's stores and its queue against a real test backend and compares what both hold in
 * the end. startApp plays one run of the app: it loads the modules afresh, and a second call with
 * the snapshots of the first is a restart. A test writes through WorkoutUtils or RoutineUtils,
 * which only fills the queue, and then awaits processQueue before it looks at the backend. Other
 * devices are played by calling the signed-up user's client directly.
 */
import { afterAll, expect, it, vi } from 'vitest'
import { ExerciseMetric, type RoutineExerciseDto, SetType, type SocialAuthDto } from '#/api'
import { randomId } from '#/utils/ids'
import { startTestBackend } from '../../../server/testing/backend'
import { press } from '../../../server/testing/fixtures'
import { testWorkout } from '../history/testWorkout'
import { testRoutine, testRoutineRow } from '../routines/testRoutine'
import { emptyWorkout, workoutInitState } from '../state/initialState'
import type { WorkoutState } from '../state/types'
import { mapWorkoutStateToCreateWorkout } from '../wire/workoutMapping'

/**
 * One backend serves all tests here, so each test signs up users of its own. A name used twice
 * would bring the data of two tests together.
 */
const backend = await startTestBackend()
afterAll(backend.stop)

/** Starts the app for a signed-in user, with what an earlier run has left on the device. */
async function startApp({ token, user }: SocialAuthDto, stored: Record<string, string> = {}) {
  // Makes the imports below evaluate their modules again, so that no store keeps what an earlier
  // run had in memory. That is why they are imported here and not at the top.
  vi.resetModules()
  const { stateStorage } = (await import('#/platform/storage')).storage
  // Has to come before the stores are imported, so that they find the entries when they load.
  for (const [name, text] of Object.entries(stored)) stateStorage.setItem(name, text)
  const { WorkoutUtils } = await import('./workoutUtils')
  const { RoutineUtils } = await import('./routineUtils')
  const { useRoutineStore } = await import('../routines/routineStore')
  const { useQueueStore } = await import('../queue/queueStore')
  const { restoreLateHistory, useWorkoutLogStore } = await import('../history/historyStore')
  const { useAuthStore } = await import('#/auth/authStore')
  const { useUserStore } = await import('#/auth/userStore')
  const { configureApi } = await import('#/api')
  // The freshly loaded API module knows nothing of the address that an earlier run was given.
  configureApi({ basePath: backend.url })
  useAuthStore.dispatch({ type: '@auth/REFRESH_TOKEN_SUC', payload: token })
  useUserStore.getState().setUser(user)
  await restoreLateHistory()
  const { queuedChanges } = await import('../queue/queuedChanges')
  // Takes the user's id, so the user has to be known by now. It runs after the late history is
  // restored.
  queuedChanges.restore?.(user.id)
  return {
    WorkoutUtils,
    RoutineUtils,
    // These are functions, because the state has to be read anew after each step and not once at
    // the start.
    routines: () => useRoutineStore.getState().routines,
    queue: useQueueStore.getState,
    log: useWorkoutLogStore.getState,
    // Copies every stored entry as text, ready to be passed to the next startApp as `stored`.
    snapshots: () =>
      Object.fromEntries(stateStorage.names().map((name) => [name, stateStorage.getItem(name)!])),
  }
}

/** A running workout, as the user has typed it. */
function typedWorkout(exerciseId: string, weights: string[]): WorkoutState {
  // Weights and reps stay text, as in the input fields. The keys count from 0 and the sequence
  // from 1: the first set is `set-0` with sequence 1.
  const sets = weights.map((weight, index) => ({
    key: `set-${index}`,
    sequence: index + 1,
    type: SetType.NORMAL,
    wasDone: true,
    reps: '5',
    weight,
    rpe: null,
    bandWeights: [],
    goal: null,
  }))
  const row = {
    key: 'row',
    exerciseId,
    metric: ExerciseMetric.NOT_SET,
    units: press.units!,
    isSuperset: false,
    supersetStarts: null,
    sequence: 1,
    sets,
  }
  return { ...workoutInitState, workout: { ...emptyWorkout, startedAt: 1, exercises: [row] } }
}

// Nothing is sent in the first run, so the second has only the snapshots to go by. The typed
// '102,5' must arrive as 102.5, and with five reps in every set it is the one record among 80,
// 102.5 and 90.
it('sends a workout after a restart, and gets its records back', async () => {
  const ann = await backend.signUp('ann')
  const exercise = await ann.exercises.exercisePost(press)
  const offline = await startApp(ann.auth)
  const workout = typedWorkout(exercise.id, ['80', '102,5', '90'])
  offline.WorkoutUtils.create(mapWorkoutStateToCreateWorkout(workout))

  const app = await startApp(ann.auth, offline.snapshots())
  expect(app.log().history).toHaveLength(1)
  await app.queue().processQueue()
  expect(app.queue().queue).toEqual([])
  expect(app.log().progresses.map(({ set }) => set.weight)).toEqual([102.5])
  expect(app.log().history).toEqual(await ann.workouts.workoutGet())
})

// Bob's workout already has the id w2 when Cleo's device sends its own under that id. Her first
// edit is queued before the backend answers, the second is made afterwards but still carries the
// old id. Both have to reach the same workout, and Bob's must stay as it was.
it('goes on with a workout whose id the backend had to change', async () => {
  const [bob, cleo] = [await backend.signUp('bob'), await backend.signUp('cleo')]
  const workout = testWorkout({ id: 'w2' })
  await bob.workouts.v2WorkoutPost(workout)

  const app = await startApp(cleo.auth)
  app.WorkoutUtils.create(workout)
  app.WorkoutUtils.update({ ...workout, name: 'Edited offline' })
  await app.queue().processQueue()
  app.WorkoutUtils.update({ ...workout, name: 'Edited in a screen opened before' })
  await app.queue().processQueue()

  const stored = await cleo.workouts.workoutGet()
  expect(stored.map(({ name }) => name)).toEqual(['Edited in a screen opened before'])
  expect(app.log().history).toEqual(stored)
  expect(await bob.workouts.workoutGet()).toMatchObject([{ id: 'w2', name: 'Legs' }])
})

it.each([
  { name: 'cut', damage: (text: string) => text.slice(0, 100) },
  {
    name: 'listless',
    // Readable JSON of the expected outline, but with null in place of both lists.
    damage: () => '{"version":1,"state":{"queue":null,"failedOperations":null}}',
  },
  {
    name: 'blocked',
    // Replaces the first match only: that entry loses its operation, which moves to a key nobody
    // reads.
    damage: (text: string) => text.replace('"operation":', '"operation":null,"x":'),
  },
])(
  'sends what was never confirmed although the stored queue is $name',
  async ({ name, damage }) => {
    const dora = await backend.signUp(name)
    const offline = await startApp(dora.auth)
    offline.WorkoutUtils.create(testWorkout({ id: name }))
    const stored = offline.snapshots()
    // Only the entry of the queue is damaged. The rest of the snapshot is handed on unchanged.
    const entry = Object.keys(stored).find((key) => key.startsWith('api-queue-storage/'))!
    stored[entry] = damage(stored[entry]!)

    vi.spyOn(console, 'error').mockReturnValue()
    const app = await startApp(dora.auth, stored)
    await app.queue().processQueue()
    expect(await dora.workouts.workoutGet()).toEqual(app.log().history)
    expect(app.log().history).toMatchObject([{ id: name, syncedAt: expect.any(Number) }])
  },
)

// Both sides start from three sets of 80. Elsewhere the first becomes 70 and notes are added,
// while the device sets the second to 85 and the third to 90 and back to 80. The merge gives 70,
// 85 and 80, with the notes kept.
it('keeps what somebody else has corrected in the same workout', async () => {
  const eric = await backend.signUp('eric')
  const { id } = await eric.exercises.exercisePost(press)
  const app = await startApp(eric.auth)
  const { useExerciseStore } = await import('../exercises/exerciseStore')
  const { editorOf, openEditors } = await import('../state/workoutEditors')
  await useExerciseStore.getState().getOrFetchAsync(id)
  const typed = typedWorkout(id, ['80', '80', '80'])
  app.WorkoutUtils.create(mapWorkoutStateToCreateWorkout(typed))
  await app.queue().processQueue()

  const [logged] = app.log().history
  const editor = editorOf(logged!)
  openEditors.push(editor)
  // Saves after every single correction, as the whole state of the editor. That state has no `id`
  // at its top level, so the update maps it first and sends its base along.
  const correctSet = (setIndex: number, weight: string) => {
    const set = { exerciseIndex: 0, setIndex }
    editor.dispatch({ type: '@workout/SET_WEIGHT', ...set, weight })
    app.WorkoutUtils.update(editor.getState())
  }
  // A deep copy, because `logged` is sent as the base below and must still say 80.
  const theirs = structuredClone(logged!)
  theirs.workoutExercises[0]!.sets[0]!.weight = 70
  await eric.workouts.v2WorkoutPut({ ...theirs, notes: 'Slowly', base: logged })

  correctSet(1, '85')
  correctSet(2, '90')
  correctSet(2, '80')
  await app.queue().processQueue()
  const [stored] = await eric.workouts.workoutGet()
  expect(app.log().history).toEqual([stored])
  expect(stored!.notes).toBe('Slowly')
  expect(stored!.workoutExercises[0]!.sets.map(({ weight }) => weight)).toEqual([70, 85, 80])
})

// The device always writes bench 85 81 76 and squat 105 over bench 80 80 75 and squat 100. If the
// second bench set was deleted elsewhere, its 81 is dropped and 85 76 remains. If the whole
// routine is gone, results leave it gone, while an edit by hand brings all of it back.
it.each([
  { removed: 'a set', left: 'bench 80 75, squat 100', after: 'bench 85 76, squat 105' },
  { removed: 'an exercise', left: 'squat 100', after: 'squat 105' },
  { removed: 'the routine', after: undefined },
  { removed: 'the routine', isByHand: true, after: 'bench 85 81 76, squat 105' },
])('$removed, deleted elsewhere, comes back with an edit by hand alone', async (given) => {
  const { left, isByHand, after } = given
  const fay = await backend.signUp(`fay${randomId()}`)
  // Reads 'bench 80 75, squat 100' as two rows with sequences 1 and 2, the first with two sets.
  // `print` below turns a row back into the same text.
  const read = (text: string) =>
    text.split(', ').map((row, index) => {
      const [exerciseId = '', ...weights] = row.split(' ')
      const sets = weights.map((weight) => ({ weight: Number(weight) }))
      return testRoutineRow(exerciseId, sets, { sequence: index + 1 })
    })
  const print = ({ exerciseId, sets }: RoutineExerciseDto) =>
    [exerciseId, ...sets.map(({ weight }) => weight)].join(' ')

  const app = await startApp(fay.auth)
  const exercises = read('bench 80 80 75, squat 100')
  app.RoutineUtils.create(testRoutine({ id: randomId(), exercises }))
  await app.queue().processQueue()
  const base = app.routines()[0]!
  if (left) await fay.routines.v2RoutinePut({ ...base, exercises: read(left), base })
  else await fay.routines.routineDelete(base.id)

  // Both can be taken off the object, since neither uses `this`.
  const { update, updateResults } = app.RoutineUtils
  const write = isByHand ? update : updateResults
  write({ ...base, exercises: read('bench 85 81 76, squat 105') })
  app.WorkoutUtils.create(testWorkout({ id: randomId(), routineId: base.id }))
  await app.queue().processQueue()

  const [stored] = await fay.routines.routineGet()
  expect(stored?.exercises.map(print).join(', ')).toBe(after)
  expect(app.routines()).toEqual(stored ? [stored] : [])
  // A workout must not point to a routine that is gone: without a stored routine, its `routineId`
  // is expected to be undefined.
  expect(app.log().history).toMatchObject([{ routineId: stored?.id }])
})
