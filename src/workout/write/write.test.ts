/*
 * Checks the writing of workouts and routines in the stores and the queue, with the API calls that
 * matter mocked. The clock stands at 5000 and the user is ann unless a test changes that, so
 * expected times can be given exactly. Promises that a test resolves itself stand for slow
 * answers: they let an edit or a removal happen while a request is under way.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { Api, type WorkoutDto } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { analytics } from '#/platform/analytics'
import { errorReporter } from '#/services/logging/errorReporter'
import { useWorkoutLogStore } from '../history/historyStore'
import { testWorkout } from '../history/testWorkout'
import { queuedChanges } from '../queue/queuedChanges'
import { useQueueStore } from '../queue/queueStore'
import { useRoutineStore } from '../routines/routineStore'
import { emptyWorkout } from '../state/initialState'
import { useWorkoutStore } from '../state/stores'
import { surroundings } from '../surroundings'
import { RoutineUtils } from './routineUtils'
import { WorkoutUtils } from './workoutUtils'

const history = () => useWorkoutLogStore.getState().history
/**
 * Can be taken once for all tests, because the setState below merges its fields and leaves the
 * actions in place.
 */
const { processQueue } = useQueueStore.getState()

beforeEach(() => {
  vi.useFakeTimers({ now: 5000 })
  useUserStore.getState().setUser({ id: 'ann' })
  // The stores live as long as this module, so whatever one test leaves in them would reach the
  // next.
  useQueueStore.setState({ queue: [], failedOperations: [], idConflicts: {} })
  useWorkoutLogStore.getState().reset()
  // Reads the log when it is called, not when it is mocked, so it answers with the workouts of
  // that moment.
  vi.spyOn(Api.Workout, 'workoutEqualizeProgressesV2Post').mockImplementation(async () => history())
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

/** A backend that answers a create only when told to. */
function slowBackend() {
  // The test holds the resolver, and so decides what happens before the creation is confirmed.
  const answer = Promise.withResolvers<WorkoutDto>()
  vi.spyOn(Api.Workout, 'v2WorkoutPost').mockReturnValue(answer.promise)
  vi.spyOn(Api.Workout, 'v2WorkoutPut').mockImplementation(async (workout) => ({
    ...workout,
    syncedAt: 9000,
  }))
  vi.spyOn(Api.Workout, 'workoutDelete').mockResolvedValue()
  return answer
}

it('keeps an edit that is newer than the answer to the creation', async () => {
  const answer = slowBackend()
  const workout = testWorkout({ id: 'w1' })
  WorkoutUtils.create(workout)
  // Not awaited yet: the creation is under way, and its answer is held back while the edit is
  // made.
  const run = processQueue()
  WorkoutUtils.update({ ...workout, name: 'Edited' })
  const seen: unknown[] = []
  const unsubscribe = useWorkoutLogStore.subscribe(() => {
    // Records each change of the log, since the state between the two answers matters as much as
    // the last one.
    seen.push(history().map(({ id, name, syncedAt }) => [id, name, syncedAt]))
  })
  answer.resolve({ ...workout, id: 'server-1', syncedAt: 8000 })
  await run
  unsubscribe()
  // The creation is answered with 8000, but the edit was made at 5000 and is not sent yet. So the
  // log takes the new id and keeps the edited name, with 4999 as the time of syncing, just below
  // that of the edit. Only the answer to the edit brings 9000.
  expect(seen.slice(0, 2)).toEqual([[['server-1', 'Edited', 4999]], [['server-1', 'Edited', 9000]]])
})

it('keeps a workout deleted that the backend confirms or lists afterwards', async () => {
  const answer = slowBackend()
  const workout = testWorkout({ id: 'w2' })
  WorkoutUtils.create(workout)
  const run = processQueue()
  // The list is asked for before the removal and arrives after it, still containing the workout.
  const list = Promise.withResolvers<WorkoutDto[]>()
  vi.spyOn(Api.Workout, 'workoutGet').mockReturnValue(list.promise)
  const fetching = useWorkoutLogStore.getState().fetchAll()
  WorkoutUtils.remove(workout)
  answer.resolve({ ...workout, syncedAt: 8000 })
  await run
  expect(Api.Workout.workoutDelete).toHaveBeenCalledWith('w2', expect.any(String))
  // Comes after the queue has run, when no waiting deletion is left that could explain why the
  // workout stays away.
  list.resolve([workout])
  await fetching
  expect(history()).toEqual([])
})

it('shows a workout that was never sent again as soon as its user is back', () => {
  WorkoutUtils.create(testWorkout({ id: 'w3' }))
  WorkoutUtils.update(testWorkout({ id: 'w3', name: 'Edited' }))
  // Empties the log but not the queue, from which the workout has to come back, with the edit
  // applied to the creation.
  useWorkoutLogStore.getState().reset()
  const signIn = (id: string) => {
    useUserStore.getState().setUser({ id })
    queuedChanges.restore?.(id)
  }
  // Another user signs in first, and must not see what ann has waiting.
  signIn('bob')
  expect(history()).toEqual([])
  signIn('ann')
  expect(history().map(({ name }) => name)).toEqual(['Edited'])
})

it('forgets what waited to be sent to an account that is deleted', () => {
  for (const id of ['bob', 'ann']) {
    useUserStore.getState().setUser({ id })
    WorkoutUtils.create(testWorkout({ id: `of ${id}` }))
  }
  const waiting = () => useQueueStore.getState().queue.map(({ operation }) => operation.payload.id)
  // Without `isDeleted` nothing is lost, as the user may come back. With it, the operations of
  // that user go and those of others stay.
  queuedChanges.reset({ userId: 'ann' })
  expect(waiting()).toEqual(['of bob', 'of ann'])
  queuedChanges.reset({ userId: 'ann', isDeleted: true })
  expect(waiting()).toEqual(['of bob'])
})

it('gives an edited record new content, but keeps its past and the edited object', () => {
  const stored = { createdAt: 1, syncedAt: 2 }
  const routine = { id: 'r1', name: 'Push', exercises: [] }
  useWorkoutLogStore.getState().sync(testWorkout({ id: 'w4', ...stored }), 'w4')
  useRoutineStore.getState().sync({ ...routine, ...stored }, 'r1')

  // Frozen, so that writing to the passed object would throw. The `createdAt` of 4000 must give
  // way to the stored 1.
  const editedWorkout = Object.freeze(testWorkout({ id: 'w4', name: 'New', createdAt: 4000 }))
  const editedRoutine = Object.freeze({ ...routine, name: 'New', createdAt: 4000 })
  WorkoutUtils.update(editedWorkout)
  RoutineUtils.update(editedRoutine)

  const expected = { name: 'New', ...stored, updatedAt: 5000 }
  expect(history()).toEqual([expect.objectContaining(expected)])
  expect(useRoutineStore.getState().routines).toEqual([expect.objectContaining(expected)])
  const payloads = useQueueStore.getState().queue.map(({ operation }) => operation.payload)
  // What is queued has to equal what the stores show, in the order of writing: first the workout,
  // then the routine.
  expect(payloads).toEqual([...history(), ...useRoutineStore.getState().routines])
})

// Each row drops the strongest origin of the row before, which shows the order in which they
// count.
it.each([
  { from: { routineId: 'r', workoutPlanId: 'p', parentWorkoutId: 'w' }, workoutType: 'routine' },
  { from: { workoutPlanId: 'p', parentWorkoutId: 'w' }, workoutType: 'plan' },
  { from: { parentWorkoutId: 'w' }, workoutType: 'repeat' },
  { from: {}, workoutType: 'custom' },
])('reports a finished $workoutType workout', ({ from, workoutType }) => {
  const logEvent = vi.spyOn(analytics, 'logEvent')
  vi.setSystemTime(new Date(2026, 0, 1))
  useUserStore.getState().setUser({ dateBirth: new Date(1990, 11, 31) })
  WorkoutUtils.create(testWorkout({ id: 'w5', ...from }))
  // The age is a difference of years, 2026 - 1990 = 36. The duration is 60 minutes of 60,000 ms
  // each.
  const details = { workoutType, workoutCount: 1, age: 36, durationTimestampMillis: 3_600_000 }
  expect(logEvent).toHaveBeenCalledWith('finish_workout', expect.objectContaining(details))
})

it('saves a finished workout even when nothing around it works', () => {
  const capture = vi.spyOn(errorReporter, 'capture').mockReturnValue()
  const failure = new Error('The lock screen is gone.')
  // Fails in the middle of what follows the writing. The failure must be reported and not thrown,
  // with the workout already in the log and in the queue.
  vi.spyOn(surroundings, 'stopActivity').mockImplementation(() => {
    throw failure
  })
  WorkoutUtils.create(testWorkout({ id: 'w6' }))
  expect(capture).toHaveBeenCalledWith(failure)
  expect(history()).toHaveLength(1)
  expect(useQueueStore.getState().queue).toHaveLength(1)
})

// The logged workout loses its `routineId` altogether, while the running one gets null.
it('takes a removed routine out of the workouts that came from it', () => {
  const routine = { id: 'r2', name: 'Push', createdAt: 1, exercises: [] }
  RoutineUtils.create(routine)
  WorkoutUtils.create(testWorkout({ id: 'w7', routineId: 'r2' }))
  useWorkoutStore.setState({ inProgress: true, workout: { ...emptyWorkout, routineId: 'r2' } })
  RoutineUtils.remove(routine)
  expect(useRoutineStore.getState().routines).not.toContain(routine)
  expect(history()[0]?.routineId).toBeUndefined()
  expect(useWorkoutStore.getState().workout.routineId).toBeNull()
})
