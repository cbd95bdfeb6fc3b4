/*
 * Sends routine, folder and featured routine requests to a started test backend through the
 * clients of signed-up users. All tests share that backend, its clock and the users anna and bert,
 * so what one test stores is still there for the next. A new test that compares a whole list has
 * to allow for what earlier ones left in it.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import type { CreateFeaturedRoutine } from '#/api'
import { type Person, refusal, startTestBackend } from '../../testing/backend'
import { picture, routine, workout } from '../../testing/fixtures'

/**
 * Thirty days in milliseconds, 2,592,000,000.
 */
const month = 30 * 86_400_000

let backend: Awaited<ReturnType<typeof startTestBackend>>
let anna: Person
let bert: Person
beforeAll(async () => {
  backend = await startTestBackend()
  anna = await backend.signUp('anna')
  bert = await backend.signUp('bert')
})
afterAll(() => backend.stop())

it('takes a routine once, also when another user has its id', async () => {
  const sent = routine()
  const stored = await anna.routines.v2RoutinePost(sent)
  expect(stored).toMatchObject({ userId: anna.id, syncedAt: backend.time.now })
  // Sending the same routine again, as after a lost answer, gives back the stored one.
  expect(await anna.routines.v2RoutinePost(sent)).toEqual(stored)
  await bert.routines.v2RoutinePost(sent)
  const [other, ...none] = await bert.routines.routineGet()
  // Bert gets the routine under another id, and the empty rest proves that it is his only one.
  expect([other?.id === sent.id, other?.userId, none]).toEqual([false, bert.id, []])
})

it('keeps the routines of a deleted folder', async () => {
  const folder = await anna.routines.routineFolderPost({ name: 'Push' })
  await anna.routines.routineFolderPut({ id: folder.id, name: 'Pull' })
  expect(await anna.routines.routineGroupGet()).toEqual([{ id: folder.id, name: 'Pull' }])

  const { id: routineId } = await anna.routines.v2RoutinePost(routine())
  // Bert owns neither the routine nor the folder. The routine is checked first, hence 403 and not
  // 404.
  const foreign = bert.routines.routineFolderMovePut({ routineId, groupId: folder.id })
  expect(await refusal(foreign)).toBe('403 forbidden')
  const moved = await anna.routines.routineFolderMovePut({ routineId, groupId: folder.id })
  expect(moved).toMatchObject({ id: routineId, routineGroupId: folder.id })

  const renaming = bert.routines.routineFolderPut({ id: folder.id, name: 'Mine' })
  expect(await refusal(renaming)).toBe('404 not_found')
  // Deleting a foreign folder is not refused; the two checks below show that it changed nothing.
  await bert.routines.routineFolderDelete({ id: folder.id })
  expect(await anna.routines.routineGroupGet()).toEqual([{ id: folder.id, name: 'Pull' }])
  expect(await anna.routines.routineIdGet(routineId)).toEqual(moved)
  const legs = await anna.routines.routineFolderPost({ name: 'Legs' })
  // Lies in another folder and must come through the deletion below unchanged.
  const elsewhere = await anna.routines.v2RoutinePost(routine({ routineGroupId: legs.id }))
  await anna.routines.routineFolderDelete({ id: folder.id })
  expect(await anna.routines.routineGroupGet()).toEqual([legs])
  expect((await anna.routines.routineIdGet(routineId)).routineGroupId).toBeUndefined()
  expect(await anna.routines.routineIdGet(elsewhere.id)).toEqual(elsewhere)
})

it('leaves no trace of a deleted routine in logged workouts', async () => {
  const { id: routineId } = await anna.routines.v2RoutinePost(routine())
  const logged = await anna.workouts.v2WorkoutPost(workout({}, { routineId }))
  await anna.routines.routineDelete(routineId)
  // The second deletion finds nothing and must pass without an error.
  await anna.routines.routineDelete(routineId)
  // toEqual treats an undefined property like a missing one, so this expects the workout as logged
  // but without its routineId.
  expect(await anna.workouts.workoutIdGet(logged.id)).toEqual({ ...logged, routineId: undefined })
})

it('offers featured routines to everybody, with a picture from the start', async () => {
  const { featuredRoutines } = await backend.signUp('admin', 'admin')
  const command: CreateFeaturedRoutine = {
    isPublic: true,
    advancementLevel: 'BEGINNER',
    workoutType: 'FITNESS',
    workoutGoal: 'MORE_MUSCLES',
    routine: { name: 'First steps', exercises: [] },
  }
  const created = await featuredRoutines.featuredRoutinePost(command)
  expect(created).toMatchObject({ isNew: true, routine: { name: 'First steps' } })
  // No picture has been uploaded yet, so this is the plain one.
  expect((await fetch(created.image.uri)).headers.get('content-type')).toBe('image/png')

  const image = await featuredRoutines.featuredRoutineIdImagePost(created.id, picture)
  const renamed = { ...command, id: created.id, routine: { name: 'Next steps', exercises: [] } }
  const changed = await featuredRoutines.featuredRoutinePut(renamed)
  // Logged workouts name the routine by its id.
  expect(changed).toMatchObject({ image, routine: { name: 'Next steps', id: created.routine.id } })
  expect(await bert.featuredRoutines.featuredRoutineGet()).toEqual([changed])
  // Bert is not an owner; he may read the routine because it is featured.
  expect(await bert.routines.routineIdGet(created.routine.id)).toEqual(changed.routine)

  // After 90 days the routine must no longer count as new. The clock belongs to the whole backend,
  // so it is put back below.
  backend.time.now += 3 * month
  const later = await backend.signUp('later')
  expect(await later.featuredRoutines.featuredRoutineGet()).toMatchObject([{ isNew: false }])
  backend.time.now -= 3 * month
  await featuredRoutines.featuredRoutineDelete(created.id)
  expect(await bert.featuredRoutines.featuredRoutineGet()).toEqual([])
})
