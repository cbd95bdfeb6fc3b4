import { afterAll, expect, it, vi } from 'vitest'
import { ExerciseMetric, SetType, type SocialAuthDto } from '#/api'
import { startTestBackend } from '../../../server/testing/backend'
import { press } from '../../../server/testing/fixtures'
import { testWorkout } from '../history/testWorkout'
import { emptyWorkout, workoutInitState } from '../state/initialState'
import type { WorkoutState } from '../state/types'
import { mapWorkoutStateToCreateWorkout } from '../wire/workoutMapping'

const backend = await startTestBackend()
afterAll(backend.stop)

/** Starts the app for a signed-in user, with what an earlier run has left on the device. */
async function startApp({ token, user }: SocialAuthDto, stored: Record<string, string> = {}) {
  vi.resetModules()
  const { stateStorage } = (await import('#/platform/storage')).storage
  for (const [name, text] of Object.entries(stored)) stateStorage.setItem(name, text)
  const { WorkoutUtils } = await import('./workoutUtils')
  const { useQueueStore } = await import('../queue/queueStore')
  const { restoreLateHistory, useWorkoutLogStore } = await import('../history/historyStore')
  const { useAuthStore } = await import('#/auth/authStore')
  const { useUserStore } = await import('#/auth/userStore')
  const { configureApi } = await import('#/api')
  configureApi({ basePath: backend.url })
  useAuthStore.dispatch({ type: '@auth/REFRESH_TOKEN_SUC', payload: token })
  useUserStore.getState().setUser(user)
  await restoreLateHistory()
  const { queuedChanges } = await import('../queue/queuedChanges')
  queuedChanges.restore?.(user.id)
  return {
    WorkoutUtils,
    queue: useQueueStore.getState,
    log: useWorkoutLogStore.getState,
    snapshots: () =>
      Object.fromEntries(stateStorage.names().map((name) => [name, stateStorage.getItem(name)!])),
  }
}

/** A running workout, as the user has typed it. */
function typedWorkout(exerciseId: string, weights: string[]): WorkoutState {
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
    damage: () => '{"version":1,"state":{"queue":null,"failedOperations":null}}',
  },
  {
    name: 'blocked',
    damage: (text: string) => text.replace('"operation":', '"operation":null,"x":'),
  },
])(
  'sends what was never confirmed although the stored queue is $name',
  async ({ name, damage }) => {
    const dora = await backend.signUp(name)
    const offline = await startApp(dora.auth)
    offline.WorkoutUtils.create(testWorkout({ id: name }))
    const stored = offline.snapshots()
    const entry = Object.keys(stored).find((key) => key.startsWith('api-queue-storage/'))!
    stored[entry] = damage(stored[entry]!)

    vi.spyOn(console, 'error').mockReturnValue()
    const app = await startApp(dora.auth, stored)
    await app.queue().processQueue()
    expect(await dora.workouts.workoutGet()).toEqual(app.log().history)
    expect(app.log().history).toMatchObject([{ id: name, syncedAt: expect.any(Number) }])
  },
)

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
  const correctSet = (setIndex: number, weight: string) => {
    const set = { exerciseIndex: 0, setIndex }
    editor.dispatch({ type: '@workout/SET_WEIGHT', ...set, weight })
    app.WorkoutUtils.update(editor.getState())
  }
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
