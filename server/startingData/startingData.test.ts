/*
 * Checks the starting data on two levels. The first tests read the library, the featured plans and
 * the routines directly and look for contradictions within them. The later ones start a real
 * backend on a temporary folder, sign in over HTTP and compare what the client gets. Those share
 * `newSettings` for the folder and `signIn` for the way from a password to a client with a token.
 */
import { mkdtempSync, readFileSync, rmSync, statSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, it, onTestFinished } from 'vitest'
import { TrainerInvitationStatus, WeightType } from '#/api'
import { Consts } from '#/services/constants'
import { distinct, groupBy, max, sumObj } from '#/utils/lists'
import { convertIntensity, percentOf1RM } from '#/workout/arithmetic/intensityScales'
import { GetBodyPart } from '#/workout/muscles/muscleGroups'
import { catalogueTexts } from '../areas/plans/catalogueTexts'
import { startBackend } from '../backend'
import { dataFiles } from '../host/dataFolder'
import { readSecret } from '../host/secrets'
import { readSettings } from '../host/settings'
import { library } from '../library/library'
import { createClient } from '../testing/client'
import { administrator, coach } from './accounts'
import { featuredPlans } from './plans/featuredPlans'
import { featuredRoutines } from './routines'
import { lifter } from './sample/people'

const exercises = Object.values(library)

it('has exercises for the whole body, under the part that each trains most', () => {
  const groups = Object.entries(groupBy(exercises, ({ bodyPart }) => bodyPart))
  // The numbers add up to the 120 exercises that a new database is expected to hold below. Adding
  // an exercise means changing both places.
  expect(Object.fromEntries(groups.map(([part, { length }]) => [part, length]))).toEqual({
    CHEST: 14,
    BACK: 20,
    SHOULDERS: 16,
    LEGS: 24,
    BICEPS: 10,
    TRICEPS: 10,
    FOREARMS: 5,
    ABS: 13,
    GLUTEUS: 8,
  })
  // Adds up the shares of the muscles that belong to the same body part and takes the part with
  // the largest sum. Several small shares in one part can thus outweigh a single bigger one
  // elsewhere.
  const misplaced = exercises.filter(({ bodyPart, exerciseMuscles }) => {
    const shares = Object.entries(exerciseMuscles)
    const sums = sumObj(shares.map(([muscle, share]) => ({ [GetBodyPart(muscle)!]: share })))
    return max(Object.entries(sums), ([, sum]) => sum)?.[0] !== bodyPart
  })
  expect(misplaced).toEqual([])
})

it('measures each exercise in a way that the app offers, and uses all of them', () => {
  const kinds = Object.entries(Consts.unitOfMeasure)
  // Units must match in number and order, as they are compared as joined text. An exercise that
  // fits no kind gives undefined, which then stands in the list and fails the comparison.
  const kindOf = ({ units, weightType }: (typeof exercises)[number]) =>
    kinds.find(
      ([, kind]) =>
        kind.units.join() === units.join() && kind.weightTypes.some((type) => type === weightType),
    )?.[0]
  // Equal lists prove both directions: no exercise outside the kinds, and no kind without an
  // exercise.
  expect(distinct(exercises.map(kindOf)).sort()).toEqual(kinds.map(([name]) => name).sort())
  expect(distinct(exercises.map(({ weightType }) => weightType)).sort()).toEqual(
    Object.values(WeightType).sort(),
  )
})

it('offers alternatives both ways, and only such as are measured alike', () => {
  const isTimed = ({ units }: (typeof exercises)[number]) => units.includes('TIME')
  for (const exercise of exercises) {
    // Every member must hold the very same list, in the same order. As that list contains the
    // member itself, each of them names the whole group, its own id included.
    const group = exercise.alternativeExerciseIds
    for (const other of exercises.filter(({ id }) => group?.includes(id))) {
      expect(other.alternativeExerciseIds, other.translations.en).toEqual(group)
      expect(isTimed(other), other.translations.en).toBe(isTimed(exercise))
    }
  }
  // Without any alternatives the loop would have nothing to check and would pass.
  expect(library.pullUp.alternativeExerciseIds).toContain(library.latPulldown.id)
})

it('gives an exercise the same id in every new database', () => {
  // Written out, because comparing the library with itself would pass however the ids were made.
  expect(library.benchPress.id).toBe('4b4abaab-38cd-5b69-909d-c54a1aa7beb2')
})

it('plans only sets whose weight the app can work out and a person can lift', () => {
  for (const { loadIndicator, blocks } of featuredPlans()) {
    const days = blocks.flatMap(({ weeks }) => weeks.flatMap(({ days }) => days))
    const sets = days.flatMap(({ exercises }) => exercises.flatMap(({ sets }) => sets))
    // A set without an intensity can't be impossible. For the others, `most` is the share of the
    // one-repetition maximum that `maxReps` allow at full effort, and a goal in ONE_RM must not
    // exceed it. Other scales are converted to RPE, and both ends of the repetition range must
    // then have a percentage.
    const impossible = sets.filter(({ goalPercent, minReps, maxReps }) => {
      if (!goalPercent) return false
      const most = percentOf1RM(maxReps!, 10) ?? 0
      if (loadIndicator === 'ONE_RM') return goalPercent > most
      const rpe = convertIntensity({ from: loadIndicator, to: 'RPE', value: goalPercent })
      return !percentOf1RM(minReps!, rpe) || !percentOf1RM(maxReps!, rpe)
    })
    expect(impossible).toEqual([])
  }
})

it('has in every language what a plan or a routine holds in one text only', () => {
  const days = featuredPlans().flatMap(({ blocks }) =>
    blocks.flatMap(({ weeks }) => weeks.flatMap(({ days }) => days)),
  )
  const texts = [
    ...days.flatMap(({ name, exercises }) => [name, ...exercises.map(({ notes }) => notes)]),
    ...featuredRoutines().flatMap(({ routine }) => [routine.name, routine.notes]),
  ]
  // Fails for a text without translations as well as for translations whose text is no longer
  // used. Missing notes are filtered out first.
  expect(distinct(texts.filter(Boolean)).sort()).toEqual(Object.keys(catalogueTexts).sort())
})

function newSettings(env: Record<string, string>) {
  // Each call gets a folder of its own, and port 0 lets the system choose a free one. Vitest runs
  // `onTestFinished` callbacks in reverse order, so a backend whose `stop` is registered later is
  // stopped before its folder goes.
  const dataDir = mkdtempSync(join(tmpdir(), 'trenvo-'))
  onTestFinished(() => rmSync(dataDir, { recursive: true }))
  return { ...readSettings(env), port: 0, dataDir }
}

/**
 * Takes two steps, as in the app: the password buys an identity token, and that one buys the
 * account's token, which the returned client sends.
 */
async function signIn(url: string, email: string, password: string) {
  const response = await fetch(`${url}/identity/google`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ email, password }),
  })
  const { idToken } = await response.json()
  const { token } = await createClient(url).account.accountAuthGooglePost(idToken, 'LOGIN')
  return createClient(url, token.token)
}

it('fills a new database once, and lets the coach in', async () => {
  // Pictures keep their addresses, though each start finds another port.
  const settings = newSettings({ SAMPLE_PEOPLE: 'off', PUBLIC_URL: 'https://trenvo.example' })

  async function visit() {
    const { url, stop } = await startBackend(settings, { log: () => {} })
    const client = await signIn(url, coach.email, readSecret(settings, 'coachPassword'))
    const content = {
      user: await client.user.userGet(),
      pupils: await client.coaching.trainerPupilGet(),
      exercises: await client.exercises.exerciseGet(),
      routines: (await client.featuredRoutines.featuredRoutineGet()).map(({ routine }) => routine),
      plans: await client.plans.workoutProgramGet(),
    }
    // Has to finish before the next start, which opens the same folder.
    await stop()
    return content
  }

  const first = await visit()
  // The mask leaves only the permission bits of the mode: the owner may read and write, others
  // nothing.
  expect(statSync(dataFiles(settings.dataDir).secrets).mode & 0o777).toBe(0o600)
  expect(first.user).toMatchObject({ userName: 'maja.lindqvist', passedOnboarding: true })
  expect(first.pupils).toEqual([])
  expect(first.exercises).toHaveLength(120)
  expect(first.exercises.find(({ id }) => id === library.pullUp.id)).toMatchObject({
    ...library.pullUp,
    usedCount: 7100,
  })
  expect(first.routines).toHaveLength(6)
  expect(first.plans.map(({ name }) => name.en)).toEqual([
    'Ultimate Beginner',
    'Upper Lower Muscle Builder',
    'Strength Peak',
  ])
  // A second start on the same folder must neither add anything twice nor change it.
  expect(await visit()).toEqual(first)

  // In a new file, passwords that the accounts don't have would let nobody in.
  const { secrets } = dataFiles(settings.dataDir)
  expect(readFileSync(secrets, 'utf8')).toMatch(/"(administrator|coach)Password"/)
  // The database stays while its secrets go. The next start must make new keys, but no passwords,
  // since the accounts already exist with their old ones.
  rmSync(secrets)
  await (await startBackend(settings, { log: () => {} })).stop()
  expect(Object.keys(JSON.parse(readFileSync(secrets, 'utf8')))).toEqual([
    'forAnotherPassword',
    'tokenKey',
    'realtimeSecret',
    'identityKey',
  ])
})

it('tells by which words people search, whatever administrators make of the names', async () => {
  const settings = newSettings({ SAMPLE_PEOPLE: 'off' })
  const { url, stop } = await startBackend(settings, { log: () => {} })
  onTestFinished(stop)
  const { exercises } = await signIn(
    url,
    administrator.email,
    readSecret(settings, 'administratorPassword'),
  )
  const before = await exercises.exerciseIdGet(library.pullUp.id)
  expect(before.searchWords).toMatchObject({ de: expect.stringContaining('Rücken') })
  const translations = { en: 'Bar Pull' }
  // Sends a new name together with other search words. The answer must have the name, but the
  // search words from before, as these come from the library and not from the request.
  const sent = { ...before, translations, searchWords: { en: 'something old' } }
  const { searchWords } = before
  expect(await exercises.exercisePut(sent)).toMatchObject({ translations, searchWords })
})

it('has a lifter with half a year of training, and pupils in every state', async () => {
  const settings = newSettings({ SAMPLE_PASSWORD: 'sample password' })
  const { url, stop } = await startBackend(settings, { log: () => {} })
  onTestFinished(stop)
  const jonas = await signIn(url, lifter.email, 'sample password')
  const maja = await signIn(url, coach.email, readSecret(settings, 'coachPassword'))

  const workouts = await jonas.workouts.workoutGet()
  // In days. Workouts come newest first, so the first is yesterday's and the last about 181 days
  // old.
  const daysAgo = workouts.map(({ createdAt }) => (Date.now() - createdAt) / 86_400_000)
  expect(daysAgo[0]).toSatisfy((days) => days > 0 && days < 2)
  expect(daysAgo.at(-1)).toBeGreaterThan(175)
  // `sampleTraining` sends every count of records as 0, so a higher one shows that the backend has
  // found them itself.
  expect(workouts.slice(0, 4).some(({ repMaxBestCount }) => repMaxBestCount > 0)).toBe(true)
  const sets = workouts.flatMap((it) => it.workoutExercises.flatMap(({ sets }) => sets))
  // Negated as a whole, so that NaN or a missing number is caught, too.
  expect(sets.filter(({ reps, weight }) => !(reps > 0 && weight >= 0))).toEqual([])

  // The app sends what it has fetched when it is edited.
  await jonas.workouts.v2WorkoutPut(workouts[0]!)
  const [session] = await jonas.planSessions.v2WorkoutProgramSessionGet()
  // The last day of the plan is also the latest workout of all, as the last one at home was two
  // days earlier.
  expect(session!.workoutProgramDaySessions.at(-1)!.workoutId).toBe(workouts[0]!.id)
  const plan = await jonas.plans.workoutProgramIdGet(session!.workoutPlanId)
  expect(plan.assignments).toHaveLength(1)

  const pupils = await maja.coaching.trainerPupilGet()
  // Each status has to occur at least once, so a new one needs a sample pupil.
  expect(distinct(pupils.map(({ invitationStatus }) => invitationStatus)).sort()).toEqual(
    Object.values(TrainerInvitationStatus).sort(),
  )
})
