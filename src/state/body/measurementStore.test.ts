/*
 * Takes the measurement store through its promises: a notice when the goal is reached, changes
 * that show at once and are undone on failure, workout records recounted for a new body weight,
 * and unusable numbers refused. Each test starts with a new user and two weights, 80 at time 2000
 * and 82 at time 1000, and the expected lists build on these, newest first.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { Api } from '#/api'
import { endSession } from '#/auth/session'
import { notifications } from '#/platform/notifications'
import { randomId } from '#/utils/ids'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { testSet, testWorkout } from '#/workout/history/testWorkout'
import { startTestSession } from '../testSession'
import { useMeasurementStore } from './measurementStore'

const { signUp, signIn, cut, requests } = await startTestSession()
const store = useMeasurementStore.getState
const weights = () => store().weightHistory.map(({ weight }) => weight)
const newest = () => store().weightHistory[0]!

beforeEach(async () => {
  signIn(await signUp())
  store().reset()
  // The newer weight is added first, so the expected order has to come from the dates and not from
  // the order of adding.
  await store().addWeight({ weight: 80, goal: 75, date: 2000 })
  await store().addWeight({ weight: 82, goal: 75, date: 1000 })
})

it('congratulates on the goal, but only once the entry is stored', async () => {
  const show = vi.spyOn(notifications, 'show')
  // The request for 74 is the one that fails, so the single notice must come from 75, which meets
  // the goal exactly.
  cut(/POST/)
  await expect(store().addWeight({ weight: 74, goal: 75 })).rejects.toThrow('offline')
  await store().addWeight({ weight: 75, goal: 75 })
  expect(show.mock.calls).toMatchObject([[{ id: '320' }]])
  expect(weights()).toEqual([75, 80, 82])
})

it.each([
  { name: 'change', act: () => store().updateWeight({ ...newest(), weight: 9 }), shown: [9, 82] },
  { name: 'deletion', act: () => store().deleteWeight(newest()), shown: [82] },
])('shows a $name at once and takes it back when it fails', async ({ act, shown }) => {
  cut(/WeightMeasurement/)
  const acting = act()
  // Read before `acting` is awaited: the change has to be in the store by the time the call
  // returns its promise.
  expect(weights()).toEqual(shown)
  await expect(acting).rejects.toThrow('offline')
  expect(weights()).toEqual([80, 82])
})

it('brings a measurement back that could not be deleted', async () => {
  await store().addBodyMeasurement('CHEST', 100)
  const [entry] = store().measurementHistory
  cut(/DELETE/)
  await expect(store().deleteBodyMeasurement(entry!.id)).rejects.toThrow('offline')
  expect(store().measurementHistory).toEqual([entry])
})

it('shows the records that count by the new body weight', async () => {
  const { id: exerciseId } = await Api.Exercise.exercisePost({
    lang: { en: 'Pull-Up' },
    bodyPart: 'BACK',
    weightType: 'BODYWEIGHT',
    weightInvolvementPercent: 100,
    units: ['WEIGHT', 'REPS'],
    exerciseMuscles: [],
    isPublic: false,
    isVerified: false,
  })
  // The earlier workout has 12 repetitions with nothing added, the later one 8 with 10 added.
  // Which is better depends on the body weight, because the exercise involves all of it.
  for (const [startedAt, weight, reps] of [
    [1, 0, 12],
    [2, 10, 8],
  ] as const) {
    const workout = testWorkout({ id: randomId(), startedAt })
    const [row] = workout.workoutExercises
    const sets = [testSet({ id: randomId(), weight, reps })]
    const workoutExercises = [{ ...row!, id: randomId(), exerciseId, sets }]
    await Api.Workout.v2WorkoutPost({ ...workout, workoutExercises })
  }
  const records = () =>
    useWorkoutLogStore.getState().history.map(({ repMaxBestCount }) => repMaxBestCount)
  await store().updateWeight({ ...newest(), weight: 50 })
  // At 50 the added 10 outweighs the four repetitions fewer, so both workouts count a best. At 150
  // it no longer does, and the later workout, listed first, drops to 0. Deleting the 150 makes 50
  // the newest weight again. Each check polls, as the recount may end after the store's own
  // promise.
  await vi.waitFor(() => expect(records()).toEqual([1, 1]))
  await store().addWeight({ weight: 150, goal: 75 })
  await vi.waitFor(() => expect(records()).toEqual([0, 1]))
  await store().deleteWeight(newest())
  await vi.waitFor(() => expect(records()).toEqual([1, 1]))
})

it('puts nothing back after a sign-out', async () => {
  // Left unawaited, so the session ends while the deletion is under way. Its failure must not
  // refill the list that `reset` has emptied.
  const deleting = store().deleteWeight(newest())
  endSession()
  store().reset()
  await expect(deleting).rejects.toThrow()
  expect(weights()).toEqual([])
})

// NaN is listed because every comparison with it is false, so a test for `value <= 0` alone would
// let it pass.
it.each([0, -1, Number.NaN, Number.POSITIVE_INFINITY])('does not send %d', async (value) => {
  // Drops the requests that `beforeEach` caused, emptying the same array instead of replacing it.
  requests.length = 0
  await expect(store().addWeight({ weight: value, goal: 0 })).rejects.toThrow(RangeError)
  await expect(store().addBodyMeasurement('HIP', value)).rejects.toThrow(RangeError)
  expect(requests).toEqual([])
})
