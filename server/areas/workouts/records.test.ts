/*
 * Checks which sets are marked as personal records, and that the marks stay right when workouts
 * are added, changed, moved or deleted, exercises are merged or body weight changes. An admin
 * creates the exercises, and each test logs workouts as a new user, so histories do not mix. The
 * marks of a history are turned into short words per set, oldest workout first, and compared with
 * what is expected. Most scenarios write the past out of order, because later workouts must then
 * be judged again.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest'
import type { CreateExercise, WorkoutDto } from '#/api'
import { range } from '#/utils/lists'
import { type Person, startTestBackend } from '../../testing/backend'
import { press, workout } from '../../testing/fixtures'

const day = 86_400_000

let backend: Awaited<ReturnType<typeof startTestBackend>>
let admin: Person
let anna: Person
let count = 0
beforeAll(async () => {
  backend = await startTestBackend()
  admin = await backend.signUp('admin', 'admin')
})
afterAll(() => backend.stop())
beforeEach(async () => {
  anna = await backend.signUp(`anna${count++}`)
})

const create = async (changes: Partial<CreateExercise> = {}) =>
  (await admin.exercises.exercisePost({ ...press, ...changes })).id

/**
 * The order of these entries is the order of the words in the expected texts, such as '1rm volume
 * weight reps'.
 */
const names = {
  isRepMaxBest: '1rm',
  isVolumeBest: 'volume',
  isWeightBest: 'weight',
  isRepsBest: 'reps',
} as const

/** What each set of each workout is the best in, oldest first. */
const records = (history: WorkoutDto[]) =>
  history
    .toSorted((a, b) => a.startedAt - b.startedAt)
    .map(({ workoutExercises }) =>
      workoutExercises.flatMap(({ sets }) =>
        sets.map((set) =>
          Object.entries(names)
            .filter(([flag]) => set[flag as keyof typeof names])
            .map(([, name]) => name)
            .join(' '),
        ),
      ),
    )

/**
 * Days count from the start of 1970; fractions and negative numbers work too, and some tests use
 * them.
 */
async function log(sets: Parameters<typeof workout>[0], onDay: number) {
  return anna.workouts.v2WorkoutPost(workout(sets, { startedAt: onDay * day }))
}

const history = async () => records(await anna.workouts.workoutGet())

// In the first workout 60 × 8 makes a volume of 480 and 50 × 10 makes 500, so volume and
// repetitions go to the third set. The second set only equals the first and gets nothing. On day 3
// the 90 has no repetitions and was never lifted, so 70 keeps the weight record.
it('marks the first of the best sets, when it beats all earlier workouts', async () => {
  const id = await create()
  const first = await log(
    {
      [id]: [
        [60, 8],
        [60, 8],
        [50, 10],
      ],
    },
    1,
  )
  await log({ [id]: [[60, 8]] }, 2)
  await log(
    {
      [id]: [
        [70, 5],
        [90, 0],
      ],
    },
    3,
  )
  expect(await history()).toEqual([['1rm weight', '', 'volume reps'], [''], ['1rm weight', '']])
  expect(first).toMatchObject({ repMaxBestCount: 1, volumeBestCount: 1, repsBestCount: 1 })
})

it('prefers the greater volume of equal one-rep maxes, also where that was judged otherwise', async () => {
  const id = await create()
  const expected = [['1rm volume weight reps'], ['1rm volume reps'], ['']]
  await log({ [id]: [[10, 10]] }, 1)
  await log({ [id]: [[10, 11]] }, 2)
  expect(await history()).toEqual(expected.slice(0, 2))
  // Puts the logs into a state judged by other rules: the second one holds volume and repetitions,
  // but not the one-rep max. An empty best makes the next review start from the beginning of the
  // history, so logging a third workout also corrects the second.
  backend.database.exec(`
    UPDATE exerciseLogs SET best = NULL;
    UPDATE exerciseLogs SET holders = '[null,0,null,0]' WHERE startedAt = ${2 * day}`)
  await log({ [id]: [[10, 11]] }, 3)
  expect(await history()).toEqual(expected)
})

describe('when the past changes', () => {
  let id: string
  let logged: WorkoutDto[]
  // Before each change, day 10 holds all four records, day 20 equals it and holds none, and day 30
  // holds one-rep max and weight.
  beforeEach(async () => {
    id = await create()
    logged = [
      await log({ [id]: [[60, 8]] }, 10),
      await log({ [id]: [[60, 8]] }, 20),
      await log({ [id]: [[70, 5]] }, 30),
    ]
  })

  const all = '1rm volume weight reps'

  it.each([
    {
      name: 'a workout logged late takes records away, also between two milliseconds',
      // This start lies half a millisecond past a whole one, while the logs keep whole
      // milliseconds. 80 × 5 beats the later 70 × 5 in one-rep max and weight, but its volume of
      // 400 stays below 480.
      change: () => log({ [id]: [[80, 5]] }, 15 + 0.5 / day),
      expected: [[all], ['1rm weight'], [''], ['']],
    },
    {
      name: 'a raised weight takes records away',
      change: () => {
        const changed = workout({ [id]: [[90, 9]] }, { startedAt: 10 * day, id: logged[0]!.id })
        return anna.workouts.v2WorkoutPut(changed)
      },
      expected: [[all], [''], ['']],
    },
    {
      name: 'a deleted workout gives them back',
      change: () => anna.workouts.workoutDelete(logged[0]!.id),
      expected: [[all], ['1rm weight']],
    },
    {
      name: 'a workout moved to another day is judged there',
      // On day 5 the 70 × 5 comes first and takes everything; 60 × 8 then still wins with 480
      // against 350 in volume and 8 against 5 repetitions.
      change: () => anna.workouts.v2WorkoutPut({ ...logged[2]!, startedAt: 5 * day }),
      expected: [[all], ['volume reps'], ['']],
    },
    {
      name: 'a workout moved past others leaves its records to them',
      // With day 10 moved to day 25, the equal workout of day 20 becomes the first and takes all
      // four.
      change: () => anna.workouts.v2WorkoutPut({ ...logged[0]!, startedAt: 25 * day }),
      expected: [[all], [''], ['1rm weight']],
    },
    {
      name: 'a workout moved past others still counts for later ones',
      change: async () => {
        await anna.workouts.v2WorkoutPut({ ...logged[1]!, startedAt: 40 * day })
        await log({ [id]: [[60, 8]] }, 50)
      },
      expected: [[all], ['1rm weight'], [''], ['']],
    },
  ])('$name', async ({ change, expected }) => {
    await change()
    const workouts = await anna.workouts.workoutGet()
    expect(records(workouts)).toEqual(expected)
    // The history comes newest first, and the expectations are written oldest first.
    const counts = workouts.toReversed().map(({ repMaxBestCount }) => repMaxBestCount)
    const marked = expected.map((sets) => sets.filter((set) => set.includes('1rm')).length)
    expect(counts).toEqual(marked)
  })
})

// The 230 logs exceed the 100 that are reviewed at once, so the review needs several turns. Pairs
// share a start time, so a page must continue by time and workout id together.
it('judges a long history to its end', async () => {
  const id = await create()
  // Two a day, at the same time.
  for (const index of range(230)) await log({ [id]: [[index, 5]] }, Math.floor(index / 2))
  const risen = await history()
  // A day before all others, 1000 × 5 leaves nothing for the rest: their weights are lower and
  // their repetitions equal.
  const heaviest = await log({ [id]: [[1000, 5]] }, -1)
  expect((await history()).slice(1).flat().join('')).toBe('')
  await anna.workouts.workoutDelete(heaviest.id)
  expect(await history()).toEqual(risen)
})

it('counts merged exercises as one until they are separated', async () => {
  const [old, kept] = [await create(), await create()]
  await log({ [old]: [[100, 5]] }, 1)
  await log({ [kept]: [[80, 5]] }, 2)
  const apart = await history()

  // Counted as one exercise, 80 × 5 now comes after 100 × 5 and loses its marks.
  await admin.exercises.mergePost({ from: [old], to: kept })
  expect((await history())[1]).toEqual([''])
  expect((await anna.exercises.exerciseIdGet(kept)).usedCount).toBe(2)

  // Merging the old exercise into a new one takes it away from the kept one, so both histories
  // stand apart again.
  await admin.exercises.mergePost({ from: [old], to: await create() })
  expect(await history()).toEqual(apart)

  await admin.exercises.mergeIdDelete(old)
  expect(await history()).toEqual(apart)
})

it('weighs the body at its newest weight, and never rewards assistance', async () => {
  const pullUp = {
    units: ['REPS'],
    weightInvolvementPercent: 100,
    weightType: 'BODYWEIGHT',
  } as const
  const assisted = { ...pullUp, units: ['WEIGHT', 'REPS'], weightType: 'ASSISTED_WEIGHT' } as const
  const [free, helped] = [
    await create({ ...pullUp, units: ['REPS'] }),
    await create({ ...assisted, units: ['WEIGHT', 'REPS'] }),
  ]
  // No body weight is known yet, so only repetitions count; the greater assistance of 60 on day 2
  // earns nothing.
  await log({ [helped]: [[30, 5]] }, 1)
  await log({ [helped]: [[60, 5]] }, 2)
  expect(await history()).toEqual([['reps'], ['']])
  for (const { id } of await anna.workouts.workoutGet()) await anna.workouts.workoutDelete(id)

  await anna.weights.weightMeasurementPost({ weight: 80 })
  await log({ [free]: [[0, 5]], [helped]: [[30, 5]] }, 1)
  // Day 1 is judged again at 90, so the free sets of both days are equal. Assistance of 30, 40 and
  // 20 leaves 60, 50 and 70, which is why day 3 wins and day 2 does not.
  await anna.weights.weightMeasurementPost({ weight: 90 })
  await log({ [free]: [[0, 5]], [helped]: [[40, 5]] }, 2)
  await log({ [helped]: [[20, 5]] }, 3)
  expect(await history()).toEqual([
    ['1rm volume reps', '1rm volume reps'],
    ['', ''],
    ['1rm volume'],
  ])
})

it('judges a history anew when its exercise counts the body differently', async () => {
  const id = await create({ weightType: 'BODYWEIGHT', weightInvolvementPercent: 100 })
  await anna.weights.weightMeasurementPost({ weight: 80 })
  await log({ [id]: [[0, 10]] }, 1)
  await log({ [id]: [[20, 5]] }, 2)
  expect(await history()).toEqual([['1rm volume reps'], ['1rm weight']])
  const exercise = await admin.exercises.exerciseIdGet(id)
  // With the whole body counted, the loads were 80 × 10 and 100 × 5. Without it they are 0 × 10
  // and 20 × 5, so the first workout keeps only its repetitions.
  await admin.exercises.exercisePut({ ...exercise, weightInvolvementPercent: 0 })
  expect(await history()).toEqual([['reps'], ['1rm volume weight']])
})

it('comes to the same records whatever the order in which a history was written', async () => {
  const ids = [await create(), await create({ weightInvolvementPercent: 50 }), await create()]
  // A fixed sequence that looks random.
  let seed = 7
  const random = (limit: number) => {
    seed = (seed * 16807) % 2147483647
    return seed % limit
  }
  const sets = () =>
    Object.fromEntries(
      ids
        .filter(() => random(3) > 0)
        .map((id) => [id, [[random(9) * 10, random(8)]] as [number, number][]]),
    )
  for (let step = 0; step < 80; step++) {
    const stored = await anna.workouts.workoutGet()
    // With an empty history the limit is 1, because a remainder by zero would give NaN; the choice
    // is then undefined and a workout is logged.
    const chosen = stored[random(stored.length || 1)]
    // Adding the step keeps start times distinct, so that no tie has to be settled by workout id.
    const startedAt = random(25) * day + step
    if (!chosen || random(4) > 1) await anna.workouts.v2WorkoutPost(workout(sets(), { startedAt }))
    else if (random(2)) await anna.workouts.workoutDelete(chosen.id)
    else await anna.workouts.v2WorkoutPut({ ...workout(sets(), { startedAt }), id: chosen.id })
    if (step % 20 === 0) await anna.weights.weightMeasurementPost({ weight: 60 + random(40) })
  }
  const written = await anna.workouts.workoutGet()

  const bert = await backend.signUp('bert')
  // The newest weight alone is enough for the second user, since a whole history is judged at it.
  const { weight } = (await anna.weights.weightMeasurementGet())[0]!
  await bert.weights.weightMeasurementPost({ weight })
  // Written oldest first, so every workout is judged once in its final order, unlike the shuffled
  // history it is compared with.
  for (const workout of written.toReversed()) await bert.workouts.v2WorkoutPost(workout)
  expect(records(await bert.workouts.workoutGet())).toEqual(records(written))
  // A full review must change nothing if the step-by-step ones have left no mark behind.
  expect(await anna.workouts.workoutEqualizeProgressesV2Post()).toEqual(written)
})
