/*
 * Drives the exercise endpoints as an administrator and two ordinary users on one backend, which
 * all tests share. What a test creates stays for the later ones, so they look for their own ids in
 * the library instead of comparing it whole. Outcomes are compared as strings: a status with its
 * code, or "accepted". Where no endpoint is used to reach a state, such as a lost row, the tests
 * write to the database directly.
 */
import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import { type ExerciseDto, underKey } from '#/api'
import { type Person, refusal, startTestBackend } from '../../testing/backend'
import { picture, press, workout } from '../../testing/fixtures'

let backend: Awaited<ReturnType<typeof startTestBackend>>
let admin: Person
let anna: Person
let bert: Person
beforeAll(async () => {
  backend = await startTestBackend()
  admin = await backend.signUp('admin', 'admin')
  anna = await backend.signUp('anna')
  bert = await backend.signUp('bert')
})
afterAll(() => backend.stop())

const libraryIds = async ({ exercises }: Person) =>
  (await exercises.exerciseGet()).map(({ id }) => id)

/**
 * Makes copies of one fixture as the administrator, one after another. The type says nothing about
 * the length, so callers cast the result to a tuple before taking it apart.
 */
const create = async (count: number) => {
  const ids: string[] = []
  while (ids.length < count) ids.push((await admin.exercises.exercisePost(press)).id)
  return ids
}

it('answers a new exercise in the form of the library', async () => {
  const exerciseMuscles = [{ muscle: 'CHEST_UPPER', involvement: 60 } as const]
  // Anna asks for a verified exercise, but is no administrator, so the answer must say false. The
  // muscles go in as a list of entries and come back as a map from muscle to involvement.
  const command = { ...press, isVerified: true, isPublic: false, exerciseMuscles }
  const stored = await anna.exercises.exercisePost(command)
  expect(stored).toMatchObject({
    translations: { en: 'Bench press' },
    exerciseMuscles: { CHEST_UPPER: 60 },
    addedBy: anna.id,
    isVerified: false,
    isPublic: false,
    doubledVolume: false,
    usedCount: 0,
  })
  expect(await libraryIds(anna)).toContain(stored.id)
  expect(await libraryIds(admin)).toContain(stored.id)
  // Bert neither made it nor is an administrator, so an exercise that is not public stays out of
  // his library.
  expect(await libraryIds(bert)).not.toContain(stored.id)
  // Shared workouts can name it.
  expect(await bert.exercises.exerciseIdGet(stored.id)).toEqual(stored)
})

it('describes exercises in the language of the reader and in English', async () => {
  const { id } = await admin.exercises.exercisePost(press)
  const descriptions = { en: 'Press.', de: 'Drücke.', pl: 'Wyciskaj.' }
  await admin.exercises.exercisePut({ ...(await admin.exercises.exerciseIdGet(id)), descriptions })
  // Uses fetch directly, to set the accept-language header. Both readers send "de", so a
  // difference between their answers comes from who they are.
  const languagesFor = async ({ auth }: Person) => {
    const headers = { authorization: `Bearer ${auth.token.token}`, 'accept-language': 'de' }
    const exercises = await (await fetch(`${backend.url}/Exercise`, { headers })).json()
    return Object.keys(exercises.find((one: ExerciseDto) => one.id === id).descriptions)
  }
  // The Polish text is left out for bert, but an administrator gets every language.
  expect(await languagesFor(bert)).toEqual(['en', 'de'])
  expect(await languagesFor(admin)).toEqual(['en', 'de', 'pl'])
})

describe('a changed exercise', () => {
  let before: ExerciseDto
  // Takes the answer to the administrator's upload as the starting point, so there is a picture
  // that a change could lose.
  beforeAll(async () => {
    const { id } = await anna.exercises.exercisePost(press)
    before = await admin.exercises.exerciseIdImagePut(id, picture)
  })
  // Only the translations are anna's to change. The other members try to drop the picture, pass
  // the exercise to somebody else, raise its count, hide it, verify it and change its units.
  const changes = {
    translations: { en: 'New' },
    image: undefined,
    addedBy: 'somebody',
    usedCount: 99,
    isPublic: false,
    isVerified: true,
    units: ['REPS'],
  } satisfies Partial<ExerciseDto>

  it('keeps what is not its author’s to change', async () => {
    expect(await refusal(bert.exercises.exercisePut(before))).toBe('403 forbidden')
    const changed = await anna.exercises.exercisePut({ ...before, ...changes })
    const expected = { ...before, translations: changes.translations, updatedAt: backend.time.now }
    expect(changed).toEqual(expected)
  })

  it('becomes verified, and with that public, through administrators', async () => {
    const { addedBy, image } = before
    const changed = await admin.exercises.exercisePut({ ...before, ...changes })
    // The changes ask for isPublic false together with isVerified true; verification wins, and the
    // exercise is public.
    const verified = { isVerified: true, isPublic: true, units: ['REPS'] }
    expect(changed).toMatchObject({ addedBy, image, usedCount: 0, ...verified })
  })
})

it.each([
  { name: 'a public exercise', isPublic: true },
  { name: 'an exercise of a coach and their pupils', isPublic: false },
])('keeps $name as others have logged it, but for administrators', async ({ isPublic }) => {
  const own = await anna.exercises.exercisePost({ ...press, isPublic })
  // Each attempt sends the exercise as first created plus the given changes, so one attempt does
  // not build on another.
  const change = (changes: Partial<ExerciseDto>, { exercises } = anna) =>
    refusal(exercises.exercisePut({ ...own, ...changes }))
  const log = (person: Person) => person.workouts.v2WorkoutPost(workout({ [own.id]: [[60, 8]] }))
  const changes: Partial<ExerciseDto>[] = [
    { translations: { en: 'Squat' } },
    { translations: { ...own.translations, de: 'Kniebeuge' } },
    { weightType: 'BAND' },
    { weightInvolvementPercent: 50 },
    { doubledVolume: true },
  ]

  await log(anna)
  // Anna's own log locks nothing. The empty change at the end restores the original, so that each
  // change tried after bert's log again differs from what is stored.
  for (const each of [...changes, {}]) expect(await change(each)).toBe('accepted')
  await log(bert)
  for (const each of changes) expect(await change(each)).toBe('403 forbidden')
  // An empty German name counts as none, so the names are unchanged, and the muscles may still
  // change on a locked exercise.
  const emptyField = { translations: { de: '', ...own.translations } }
  expect(await change({ ...emptyField, exerciseMuscles: { CHEST_UPPER: 60 } })).toBe('accepted')
  expect(await anna.exercises.exerciseIdGet(own.id)).toMatchObject({ isLocked: true })
  expect(await change({ weightType: 'BAND' }, admin)).toBe('accepted')
})

it('lets a foreign name that can no longer be changed become public', async () => {
  const setLanguage = backend.database.prepare(
    `UPDATE users SET body = json_set(body, '$.language', ?) WHERE id = ?`,
  )
  // With German as her language, anna can make an exercise that has only a German name.
  setLanguage.run('de', anna.id)
  const own = await anna.exercises.exercisePost({
    ...press,
    lang: { de: 'Drücken' },
    isPublic: false,
  })
  const publish = () => refusal(anna.exercises.exercisePut({ ...own, isPublic: true }))
  // Refused while she could still add a name; once bert's log has locked the names, the same
  // request must pass, or the exercise could never become public.
  expect(await publish()).toBe('400 invalid_request')
  await bert.workouts.v2WorkoutPost(workout({ [own.id]: [[60, 8]] }))
  expect(await publish()).toBe('accepted')
  // Anna is shared with the tests that follow, so her language is set back.
  setLanguage.run('en', anna.id)
})

it('takes an exercise back that a restored backup lacks, also for workouts that came first', async () => {
  const { id } = await anna.exercises.exercisePost({ ...press, isPublic: false })
  const logged = await anna.workouts.v2WorkoutPost(workout({ [id]: [[60, 8]] }))
  const before = await anna.exercises.exerciseIdGet(id)
  // Removes the exercise but leaves the workout, as when a backup lacks it. The progress is then
  // recalculated while the exercise is absent.
  backend.database.prepare('DELETE FROM exercises WHERE id = ?').run(id)
  await anna.workouts.workoutEqualizeProgressesV2Post()
  // Sending it again restores it under its old id, with the usedCount it had after the workout.
  // The claim to be verified is ignored, as it is for a new exercise.
  expect(await anna.exercises.exercisePut({ ...before, isVerified: true })).toEqual(before)
  expect(await anna.workouts.workoutIdGet(logged.id)).toEqual(logged)
})

it('merges exercises without chains, and brings them back', async () => {
  const [a, b, c] = (await create(3)) as [string, string, string]
  const { id: unlisted } = await anna.exercises.exercisePost({ ...press, isPublic: false })
  // An exercise can be merged neither into itself nor into one that is not public.
  for (const to of [a, unlisted]) {
    const merging = admin.exercises.mergePost({ from: [a, b], to })
    expect(await refusal(merging)).toBe('400 invalid_request')
  }
  await admin.exercises.mergePost({ from: [a], to: b })
  await admin.exercises.mergePost({ from: [b], to: c })
  // Merging b into c also redirects a, which had gone into b: both now lead straight to c, and one
  // lookup finds the exercise that stayed.
  expect(await anna.exercises.mergeGet()).toEqual({ [a]: c, [b]: c })
  expect(await libraryIds(anna)).not.toContain(a)
  expect((await anna.exercises.exerciseIdGet(a)).id).toBe(a)
  // Undoing the merge of a leaves that of b as it is.
  await admin.exercises.mergeIdDelete(a)
  expect(await anna.exercises.mergeGet()).toEqual({ [b]: c })
  expect(await libraryIds(anna)).toContain(a)
})

it('names a merged exercise as before, and counts it as the one that stayed', async () => {
  // Differs from the kept exercise in name and in doubledVolume, to show which of the two each
  // value comes from.
  const duplicate = { ...press, lang: { en: 'Presses' }, doubledVolume: true }
  const old = await anna.exercises.exercisePost(duplicate)
  const [kept] = (await create(1)) as [string]
  await admin.exercises.mergePost({ from: [old.id], to: kept })
  const { translations, doubledVolume } = await anna.exercises.exerciseIdGet(old.id)
  expect({ translations, doubledVolume }).toEqual({
    translations: { en: 'Presses' },
    doubledVolume: false,
  })
  // The whole record must come back, so merging may not overwrite the doubledVolume of its own.
  await admin.exercises.mergeIdDelete(old.id)
  expect(await anna.exercises.exerciseIdGet(old.id)).toEqual(old)
})

it('never lets logged times count as repetitions', async () => {
  const form = underKey(admin.exercises, 'form')
  const hold = await form.exercisePost({ ...press, units: ['TIME'] })
  const [kept] = (await create(1)) as [string]
  expect(await refusal(admin.exercises.mergePost({ from: [hold.id], to: kept }))).toBe(
    '400 invalid_request',
  )
  const counted: ExerciseDto = { ...hold, units: ['REPS'] }
  // Nothing is logged yet, so the units may change, and the next call changes them back.
  expect(await admin.exercises.exercisePut(counted)).toMatchObject({ units: ['REPS'] })
  await admin.exercises.exercisePut(hold)
  await anna.workouts.v2WorkoutPost(workout({ [hold.id]: [[0, 60_000]] }))
  // After one logged time even an administrator is refused, because the stored numbers would be
  // read as repetitions.
  expect(await refusal(admin.exercises.exercisePut(counted))).toBe('400 invalid_request')
  expect(await refusal(form.exercisePost({ ...press, units: ['REPS'] }))).toBe(
    '400 invalid_request',
  )
})

it('makes one group of alternatives out of those named', async () => {
  const [a, b, c] = (await create(3)) as [string, string, string]
  const groups = () =>
    Promise.all(
      [a, b, c].map(async (id) => (await anna.exercises.exerciseIdGet(id)).alternativeExerciseIds),
    )
  // The repeated a is dropped, and the order of first mention stays.
  expect(await admin.exercises.alternativesPut([a, b, a])).toEqual([a, b])
  expect(await groups()).toEqual([[a, b], [a, b], undefined])
  await admin.exercises.alternativesPut([b, c])
  // Moving b to a group with c leaves a alone, and a group of one is no group, so a has no
  // alternatives any more.
  expect(await groups()).toEqual([undefined, [b, c], [b, c]])
})
