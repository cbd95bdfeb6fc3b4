/*
 * Runs the real stores against a test backend to check what happens when fetched lists meet the
 * records on the device. The first test gives the device a confirmed history that the backend
 * lacks and drains the queue until all of it is back. The second feeds in ids that plain objects
 * inherit as property names.
 */
import { expect, it } from 'vitest'
import { startTestSession } from '#/state/testSession'
import { range } from '#/utils/lists'
import { planSession, workout } from '../../../server/testing/fixtures'
import { useExerciseStore } from '../exercises/exerciseStore'
import { useWorkoutLogStore } from '../history/historyStore'
import { setsToBeat } from '../history/setsToBeat'
import { usePlanSessionStore } from '../plans/planSessionStore'
import { useRoutineStore } from '../routines/routineStore'
import { isConfirmed } from './fetching'
import { useQueueStore } from './queueStore'

const session = await startTestSession()

it('brings a long history back in parts, with few questions for all of it', async () => {
  const ann = await session.signUp()
  session.signIn(ann)
  const days = range(210)
  // The newest comes first. With syncedAt 1000 each counts as confirmed once, and 1000 is more
  // than the 0 assumed for an unlisted record, so all 210 are due to be sent again.
  const history = days.map((day) => workout({}, { startedAt: 1000 - day, syncedAt: 1000 }))
  useWorkoutLogStore.setState({ history })
  let longest = 0
  const stop = useQueueStore.subscribe(({ queue }) => {
    longest = Math.max(longest, queue.length)
  })
  const fetchLists = async () => {
    await useRoutineStore.getState().fetchAll()
    await usePlanSessionStore.getState().fetchSessionsAsync()
    await useWorkoutLogStore.getState().fetchAll()
  }
  expect(await isConfirmed(fetchLists)).toBe(false)
  await expect
    .poll(
      async () => {
        await useQueueStore.getState().processQueue()
        return ann.workouts.workoutGet()
      },
      { timeout: 30_000 },
    )
    .toHaveLength(days.length)
  stop()
  expect(await isConfirmed(fetchLists)).toBe(true)
  // The parts are 100, 100 and 10, so the queue never holds more than one full part.
  expect(longest).toBe(100)
  expect(session.requests.filter((request) => /equalize/.test(request)).length).toBeLessThan(5)
})

// A lookup in a plain object finds an inherited value under these names, where an unknown id must
// give undefined.
it.each(['constructor', '__proto__'])('takes %s for an unknown id like any other', async (id) => {
  const ann = await session.signUp()
  session.signIn(ann)
  await ann.workouts.v2WorkoutPost(workout({ [id]: [[60, 5]] }))
  await ann.planSessions.v2WorkoutProgramSessionPost(planSession({ workoutPlanId: id }))
  await useWorkoutLogStore.getState().fetchAll()
  await usePlanSessionStore.getState().fetchSessionsAsync()
  expect(useExerciseStore.getState().exercises[id]).toBeUndefined()
  expect(setsToBeat(id)).toEqual([])
  expect(usePlanSessionStore.getState().workoutPlanSessions[id]).toHaveLength(1)
})
