/*
 * Runs the routine stores against a test backend whose answers can be held back or cut off.
 * Routines are written on the device first and reach the backend when processQueue runs, while
 * folders are changed through the backend at once. The tests set these two paths against each
 * other and check that neither undoes what the other has done.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { spinnerVisibility } from '#/services/feedback/globalSpinner'
import { Toast } from '#/services/feedback/toast'
import { errorReporter } from '#/services/logging/errorReporter'
import { startTestSession } from '#/state/testSession'
import { randomId } from '#/utils/ids'
import { useQueueStore } from '../queue/queueStore'
import { workoutInitState } from '../state/initialState'
import { useWorkoutStore } from '../state/stores'
import { RoutineUtils } from '../write/routineUtils'
import { useFeaturedRoutineStore } from './featuredRoutineStore'
import { useRoutineStore } from './routineStore'
import { testRoutine } from './testRoutine'

const { signUp, signIn, hold, cut } = await startTestSession()
/**
 * Kept as a function, so that each call reads the state of that moment.
 */
const store = useRoutineStore.getState
const { processQueue } = useQueueStore.getState()
const folderNames = () => store().groups.map(({ name }) => name)

let me: Awaited<ReturnType<typeof signUp>>
beforeEach(async () => {
  me = await signUp()
  signIn(me)
  store().reset()
})

// Home was created last and therefore stands first. Renaming Gym leaves it second.
it('puts a new folder first, renames in place, and keeps one that could not be deleted', async () => {
  const gym = await store().createFolder('Gym')
  const home = await store().createFolder('Home')
  await store().updateFolder({ ...gym, name: 'Club' })
  cut(/DELETE/)
  // The folder is taken from the store after the backend has agreed, so a failed request leaves it
  // there. The spinner has to go all the same.
  await expect(store().deleteFolder(home.id)).rejects.toThrow()
  expect(folderNames()).toEqual(['Home', 'Club'])
  expect(spinnerVisibility.getState().visible).toBe(false)
})

it('keeps a folder that was made while the folders were being fetched', async () => {
  const answer = hold(/GET \/Routine\/group/)
  const fetching = store().fetchFolders()
  // The backend has answered before Gym exists, so the answer that is released later lacks it.
  // fetchFolders must add what changed since it asked.
  await answer.handled
  await store().createFolder('Gym')
  answer.release()
  await fetching
  expect(folderNames()).toEqual(['Gym'])
})

it.each([
  { name: 'that the backend has never seen', isKnown: false },
  { name: 'whose edit still waits', isKnown: true },
])('moves a routine $name, and loses neither', async ({ isKnown }) => {
  const folder = await store().createFolder('Gym')
  const routine = testRoutine({ id: randomId() })
  RoutineUtils.create(routine)
  // Sends the creation, so that the backend knows the routine and the edit alone is left waiting.
  // In both cases the move joins the unsent change.
  if (isKnown) await processQueue()
  RoutineUtils.update({ ...routine, name: 'Pull' })

  await store().moveRoutineToFolder(routine.id, folder.id)
  // The backend still has the old state here, which must not replace the waiting one.
  await store().fetchAll()
  const moved = [{ name: 'Pull', routineGroupId: folder.id }]
  expect(store().routines).toMatchObject(moved)
  await processQueue()
  expect(await me.routines.routineGet()).toMatchObject(moved)
})

it('does not bring back a routine that was deleted while it was being moved', async () => {
  const folder = await store().createFolder('Gym')
  const routine = testRoutine({ id: randomId() })
  RoutineUtils.create(routine)
  // With nothing left to send, the move goes straight to the backend, and its answer carries the
  // routine.
  await processQueue()
  const answer = hold(/folder\/move/)
  const moving = store().moveRoutineToFolder(routine.id, folder.id)
  await answer.handled
  RoutineUtils.remove(routine)
  answer.release()
  await moving
  expect(store().routines).toEqual([])
})

it('takes a routine that another device has deleted from the workout that is under way', async () => {
  const routine = testRoutine({ id: randomId() })
  RoutineUtils.create(routine)
  await processQueue()
  const workout = { ...workoutInitState.workout, routineId: routine.id }
  useWorkoutStore.dispatch({ type: '@workout/CREATE', workout })
  await store().fetchAll()
  // The first fetch still finds the routine, so the workout keeps it. Only the deletion on the
  // backend may detach it.
  expect(useWorkoutStore.getState().workout.routineId).toBe(routine.id)
  await me.routines.routineDelete(routine.id)
  await store().fetchAll()
  await processQueue()
  expect(useWorkoutStore.getState().workout.routineId).toBeNull()
})

it('counts a featured routine as saved when only its photo fails, and says so', async () => {
  signIn(await signUp('admin'))
  // Keeps the expected failure of the photo from being reported as an error.
  vi.spyOn(errorReporter, 'capture').mockReturnValueOnce()
  const warning = vi.spyOn(Toast, 'warning')
  cut(/\/image/)
  await useFeaturedRoutineStore.getState().createFeaturedRoutine(
    {
      isPublic: true,
      advancementLevel: 'BEGINNER',
      workoutType: 'FITNESS',
      workoutGoal: 'MORE_MUSCLES',
      routine: { name: 'First steps', exercises: [] },
    },
    { uri: 'data:image/png;base64,AAAA' },
  )
  expect(useFeaturedRoutineStore.getState().routines).toMatchObject([
    { routine: { name: 'First steps' } },
  ])
  expect(warning).toHaveBeenCalledOnce()
})
