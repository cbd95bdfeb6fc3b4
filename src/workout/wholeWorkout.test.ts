/*
 * Follows one workout through three runs of the app against a real test backend. Each run gets
 * fresh stores, and the `device` map is what carries data from one to the next. The first run
 * starts the workout, the second finishes it and hands it over for saving, and the third works off
 * the queue. Only then are the backend's answer and the local history compared.
 */
import { afterAll, expect, it, vi } from 'vitest'
import type { SocialAuthDto } from '#/api'
import { startTestBackend } from '../../server/testing/backend'
import { press } from '../../server/testing/fixtures'
import type { WorkoutAction } from './state/workoutReducer'

/**
 * Started once while the module loads, since `startApp` needs its address.
 */
const backend = await startTestBackend()
afterAll(backend.stop)

/** Starts the app; what earlier runs have left on the device is still there. */
async function startApp({ token, user }: SocialAuthDto, device: Map<string, string>) {
  // Makes the imports below load new module instances, so nothing held in memory survives from an
  // earlier run.
  vi.resetModules()
  const { storage } = await import('#/platform/storage')
  // The storage is filled before the stores are imported, so that they find the saved data when
  // they start.
  for (const [name, text] of device) storage.stateStorage.setItem(name, text)
  // From here on writes go to `device` instead of the storage, which is how the next run gets to
  // see them.
  vi.spyOn(storage.stateStorage, 'setItem').mockImplementation((name, text) =>
    device.set(name, text),
  )

  const { configureApi } = await import('#/api')
  const { useAuthStore } = await import('#/auth/authStore')
  const { useUserStore } = await import('#/auth/userStore')
  const { WorkoutActions } = await import('./actions')
  const { useExerciseStore } = await import('./exercises/exerciseStore')
  const { useWorkoutLogStore } = await import('./history/historyStore')
  const { useQueueStore } = await import('./queue/queueStore')
  const { useWorkoutStore } = await import('./state/stores')
  const { mapWorkoutStateToCreateWorkout } = await import('./wire/workoutMapping')
  const { WorkoutUtils } = await import('./write/workoutUtils')
  configureApi({ basePath: backend.url })
  useAuthStore.dispatch({ type: '@auth/REFRESH_TOKEN_SUC', payload: token })
  useUserStore.getState().setUser(user)
  return {
    WorkoutActions,
    WorkoutUtils,
    mapWorkoutStateToCreateWorkout,
    exercises: useExerciseStore.getState,
    log: useWorkoutLogStore.getState,
    queue: useQueueStore.getState,
    workout: useWorkoutStore.getState,
    send: (...actions: WorkoutAction[]) => actions.forEach(useWorkoutStore.dispatch),
  }
}

/** What the panel sends when a set has been done. */
function done(
  exerciseIndex: number,
  setIndex: number,
  weight: string,
  reps: string,
): WorkoutAction[] {
  const set = { exerciseIndex, setIndex }
  return [
    { type: '@workout/SET_WEIGHT', ...set, weight },
    { type: '@workout/SET_REPS', ...set, reps },
    { type: '@workout/SCHEDULE_TIMER', ...set },
    { type: '@workout/CHECK_EXERCISE_PROGRESS', exerciseIndex },
  ]
}

it('carries a workout from the first set to the backend, offline and across restarts', async () => {
  const ann = await backend.signUp('ann')
  const names = ['Bench press', 'Curl', 'Dip']
  // The exercises must exist on the backend before the first run fetches them.
  for (const en of names) await ann.exercises.exercisePost({ ...press, lang: { en } })
  const device = new Map<string, string>()

  const gym = await startApp(ann.auth, device)
  await gym.exercises().fetchAsync()
  // Gives a list, which is the form that `ADD_EXERCISES` takes.
  const find = (name: string) =>
    Object.values(gym.exercises().exercises).filter(({ translations }) => translations.en === name)
  const [bench, curl, dip] = names.map(find)
  await gym.WorkoutActions.startNewWorkout()
  const added = { type: '@workout/ADD_EXERCISES', history: [], autofillSetsEnabled: true } as const
  // Bench becomes row 0 and gets a second set; curl and dip become rows 1 and 2, joined as a
  // superset. The rest time is set before the first set is done, so the timer starts with these 90
  // seconds. The weight is typed with a decimal comma and has to arrive as 102.5.
  gym.send(
    { ...added, exercises: bench!, isSuperset: false },
    { ...added, exercises: [...curl!, ...dip!], isSuperset: true },
    { type: '@workout/ADD_SET', exerciseIndex: 0 },
    { type: '@workout/SET_EXERCISE_GOAL_TIMERS', exerciseIndex: 0, restTimeMs: 90_000 },
    ...done(0, 0, '102,5', '5'),
  )
  expect(gym.workout().timer).toMatchObject({ started: true, restTime: 90_000 })

  const later = await startApp(ann.auth, device)
  // The running timer has to come back from the device exactly as it was.
  expect(later.workout().timer).toEqual(gym.workout().timer)
  later.send(...done(0, 1, '100', '5'), ...done(1, 0, '20', '8'), ...done(2, 0, '10', '8'))
  // Mapped before the reset, which ends the workout that this is read from.
  const finished = later.mapWorkoutStateToCreateWorkout(later.workout())
  later.WorkoutUtils.create(finished)
  later.send({ type: '@workout/RESET' })

  const home = await startApp(ann.auth, device)
  expect(home.workout().inProgress).toBe(false)
  // Awaited, because the backend is asked for the workout right after.
  await home.queue().processQueue()
  const [logged] = await ann.workouts.workoutGet()
  expect(home.log().history).toEqual([logged])
  const sets = logged!.workoutExercises.map((row) =>
    row.sets.map(({ weight, isProgress, isRepMaxBest }) => ({ weight, isProgress, isRepMaxBest })),
  )
  // Bench at 102.5 for 5 is a record, and the later 100 for 5 doesn't beat it. Curl and dip have
  // no earlier result, so their first sets are records too.
  const record = { isProgress: true, isRepMaxBest: true }
  expect(sets).toEqual([
    [
      { weight: 102.5, ...record },
      { weight: 100, isProgress: false, isRepMaxBest: false },
    ],
    [{ weight: 20, ...record }],
    [{ weight: 10, ...record }],
  ])
  // Bench is a plain row, curl opens the superset and dip continues it.
  expect(logged?.workoutExercises.map(({ supersetStarts }) => supersetStarts)).toEqual([
    undefined,
    true,
    false,
  ])
})
