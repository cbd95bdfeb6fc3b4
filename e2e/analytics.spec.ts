/*
 * Compares the figures on the analytics screens with sums worked out separately from the backend's
 * raw workouts. A test signs in, ledgerOf fetches that account's data through its API client, and
 * the results are held against the bars and totals on the page. Unit and time zone have to be the
 * same on both sides, so the main test runs once for each entry of a small table. The remaining
 * tests cover the way from a chart to its details, who may see the administrators' figures and how
 * long these are kept, and the screens while workouts are still loading.
 */
import type { Page } from '@playwright/test'
import type { BodyPart } from '#/api'
import { samplePerson } from './accounts'
import { readStorage } from './browserStorage'
import { type Account, expect, signUp, test } from './fixtures'
import { expectScreen } from './inSight'

const DAY = 86_400_000
const ANALYTICS = '/classic/analytics'
const ADMIN_ANALYTICS = '/classic/profile/adminAnalytics'

/** The backend's sets with their volumes and dates, worked out with none of the app's code. */
async function ledgerOf({ api }: Account, timeZone: string, perKg = 1) {
  // The newest body weight counts for all workouts, however old they are. An account without a
  // weight fails here.
  const library = await api.exercises.exerciseGet()
  const weights = await api.weights.weightMeasurementGet()
  const body = weights.toSorted((a, b) => +b.createdAt - +a.createdAt)[0]!.weight
  // Swedish dates read like 2025-03-09, which Date.parse takes as midnight UTC. The comparisons
  // below depend on that form.
  const dateOf = (time: number) => new Date(time).toLocaleDateString('sv', { timeZone })

  const workouts = (await api.workouts.workoutGet()).map(({ startedAt, workoutExercises }) => ({
    startedAt,
    date: dateOf(startedAt),
    rows: workoutExercises.map(({ exerciseId, sets }) => {
      const exercise = library.find(({ id }) => id === exerciseId)!
      // The part of the body that is lifted along: at 80 kg and 50 percent, 40 kg.
      const carried = (body * (exercise.weightInvolvementPercent ?? 0)) / 100
      const volumes = sets.map(({ weight, reps }) => {
        if (exercise.units.includes('TIME')) return 0
        const added = exercise.weightType === 'ASSISTED_WEIGHT' ? -weight : weight
        // Help that exceeds the carried weight gives a load of zero, never a negative one.
        const load = Math.max(0, carried + added) * (exercise.doubledVolume ? 2 : 1)
        // Each set is rounded after the conversion, before anything is summed. Two sets of 60 kg ×
        // 5 in pounds are 661 + 661 = 1322, while rounding their sum would give 1323.
        return Math.round(load * reps * perKg)
      })
      return { bodyPart: exercise.bodyPart, volume: total(volumes) }
    }),
  }))

  // Dates of the calendar, counted in UTC, where no clock ever changes.
  const today = new Date(dateOf(Date.now()))
  // Sunday is day 0, so adding 6 modulo 7 counts the days since Monday: 2 for a Wednesday, 6 for a
  // Sunday.
  const monday = (back: number) => +today - (((today.getUTCDay() + 6) % 7) + 7 * back) * DAY
  // Date.UTC accepts a negative month: in January, one month back is month -1, December of the
  // year before.
  const first = (back: number) => Date.UTC(today.getUTCFullYear(), today.getUTCMonth() - back)
  // The last complete period comes first, then the one before it; the current one is left out. A
  // start belongs to its period and the next start does not, so no workout counts twice.
  const lastTwo = (startOf: (back: number) => number) =>
    [1, 2].map((back) =>
      workouts.filter(
        ({ date }) => Date.parse(date) >= startOf(back) && Date.parse(date) < startOf(back - 1),
      ),
    )
  return { workouts, weeks: lastTwo(monday), months: lastTwo(first) }
}

type Workouts = Awaited<ReturnType<typeof ledgerOf>>['workouts']

const total = (values: number[]) => values.reduce((a, b) => a + b, 0)

/**
 * Gives one volume per exercise, not per workout. An exercise with a volume of 0 still has its
 * entry, so the length tells whether a body part was trained at all.
 */
const volumesOf = (workouts: Workouts, only?: BodyPart) =>
  workouts
    .flatMap(({ rows }) => rows)
    .filter(({ bodyPart }) => !only || bodyPart === only)
    .map(({ volume }) => volume)

/**
 * A list of patterns also checks the number and order of the bars. The space after the number
 * keeps 12 from matching 123.
 */
async function expectBars(page: Page, title: string, values: number[]) {
  const bars = page
    .getByTestId(`comparison-${title}`)
    .filter({ visible: true })
    .getByTestId(/-bar$/)
  await expect(bars).toHaveText(
    values.map((value) => new RegExp(`^${value.toLocaleString('en')} `)),
  )
}

/**
 * The API's weights stay in kilograms whatever the user's unit is, hence the factor that ledgerOf
 * takes.
 */
async function lifterInPounds() {
  const account = await signUp({ history: true })
  await account.api.user.userPut({ weightUnit: 'LB' })
  return account
}

/**
 * The accounts come from functions, so that none is made before its test runs.
 */
const lifters = [
  { unit: 'kg', perKg: 1, zone: 'Europe/Berlin', who: () => samplePerson('lifter@trenvo.example') },
  // So far west that workouts fall on the day before.
  { unit: 'lb', perKg: 2.20462262, zone: 'Pacific/Pago_Pago', who: lifterInPounds },
]

for (const { unit, perKg, zone, who } of lifters) {
  test.describe(`in ${unit} and ${zone}`, () => {
    // The browser has to share the zone given to ledgerOf, or a workout near midnight could fall
    // into different weeks on the two sides.
    test.use({ timezoneId: zone })

    test('the figures are the sums of the logged sets', async ({ page, signIn }) => {
      test.slow()
      const { workouts, weeks, months } = await ledgerOf(await signIn(await who()), zone, perKg)
      const sumOf = (part: Workouts) => total(volumesOf(part))
      const printed = (part: Workouts) => `${sumOf(part).toLocaleString('en')} ${unit}`
      // Without this, an account with empty months would pass by comparing zeros.
      expect(months.map(sumOf)).not.toContain(0)

      await page.goto(ANALYTICS)
      await expectBars(page, 'Workout volume', months.map(sumOf))
      await expectBars(
        page,
        'Weekly',
        weeks.map(({ length }) => length),
      )
      await expectBars(
        page,
        'Monthly',
        months.map(({ length }) => length),
      )
      for (const [title, part] of [
        ['Legs', 'LEGS'],
        ['Back', 'BACK'],
      ] as const) {
        const sums = weeks.map((week) => total(volumesOf(week, part)))
        await expectBars(page, title, sums)
      }

      await page.getByTestId('comparison-Workout volume').click()
      // These periods run back from the present moment, not along the calendar, and a year has 360
      // days here.
      for (const [name, days] of [
        ['Year', 360],
        ['Week', 7],
        ['Month', 30],
      ] as const) {
        await page.getByRole('radio', { name }).click()
        const recent = workouts.filter(({ startedAt }) => startedAt > Date.now() - days * DAY)
        await expect(page.getByTestId('total-volume')).toHaveText(printed(recent))
      }

      await page.goto('/classic/profile/statistics')
      await expect(page.getByTestId('statistics.total_weight_lifted')).toContainText(
        printed(workouts),
      )
    })
  })
}

test('a muscle leads to its exercises, and a dot of a body part to its workout', async ({
  page,
  signIn,
}) => {
  test.slow()
  // The zone doesn't matter here: this test uses the start times and body parts, not the ledger's
  // dates.
  const { workouts } = await ledgerOf(
    await signIn(await samplePerson('lifter@trenvo.example')),
    'UTC',
  )
  await page.goto(ANALYTICS)
  await page
    .getByRole('button', { name: /pectoralis|chest/i })
    .first()
    .press('Enter')
  await expect(page.getByTestId('performed-exercise').first()).toContainText('Chest')
  await page.goBack()

  await page.getByTestId('comparison-Legs').click()
  const oldest = workouts
    .filter((workout) => volumesOf([workout], 'LEGS').length > 0)
    .toSorted((a, b) => a.startedAt - b.startedAt)[0]!
  const date = new Date(oldest.startedAt).toLocaleDateString('en-GB', { dateStyle: 'long' })
  const dots = page.getByRole('img', { name: date }).locator('path').last()
  // Each dot is a stroke of length .01, and the pattern takes the path's final one: "M12.5 40h.01"
  // gives 12.5 and 40. The test relies on that dot being the oldest workout's.
  const [, x, y] = /M([\d.]+) ([\d.]+)h\.01$/.exec((await dots.getAttribute('d'))!)!
  // The position counts from the button's corner, so the drawing's units must be the button's
  // pixels.
  await page
    .getByRole('button', { name: /\d{4}: / })
    .first()
    .click({ position: { x: Number(x), y: Number(y) } })
  await expect(page.getByTestId('body-part-workout').filter({ hasText: date })).toBeInViewport()
})

test("the administrators' figures are closed to others", async ({ page, signIn }) => {
  await signIn()
  await page.goto(ADMIN_ANALYTICS)
  await expectScreen(page, /Profile|TrenvoScreen/)
  // Checked after the screen is known, since the text is also absent from a page that has yet to
  // draw.
  await expect(page.getByText('Total Entities')).toHaveCount(0)
})

test("the administrators' figures outlast a failure, but not the session", async ({
  page,
  signIn,
  consoleErrors,
}) => {
  test.slow()
  consoleErrors.allow(/500|ResponseError/)
  await signIn({ role: 'administrator' })
  const users = page.getByText(/^Total Users: [1-9]/)
  await page.goto(ADMIN_ANALYTICS)
  await expect(users).toBeVisible()

  // Set after a first success, so that figures beside the error message must have been kept from
  // before the reload.
  await page.route('**/Admin/analytics/total', (route) => route.fulfill({ status: 500 }))
  await page.reload()
  await expect(page.getByTestId('toastText')).toBeVisible()
  await expect(users).toBeVisible()

  const cached = async () =>
    Object.keys(await readStorage(page)).filter((key) => /analytics\.(users|total)/.test(key))
  // Waiting for both entries gives the empty list after the logout its meaning.
  await expect.poll(cached).toHaveLength(2)
  await page.getByTestId('header-back').click()
  await page.getByTestId('settings-button').click()
  await page.getByText('Log Out').click()
  await expect.poll(cached).toEqual([])
})

test('nothing is counted while the workouts are still on their way', async ({ page, signIn }) => {
  const answered = Promise.withResolvers<void>()
  await signIn()
  // In place before the first page opens. Each later address loads the app anew, and its request
  // waits for the same promise.
  await page.route('**/Workout', async (route) => {
    await answered.promise
    await route.continue()
  })
  await page.goto('/classic/profile')
  await expect(page.getByRole('button', { name: 'Body Measurement' })).toContainText('Loading')
  const volumes = ['analytics', 'analytics/training-volume', 'analytics/body-part/LEGS']
  for (const address of [...volumes, 'profile/export-workout-data', 'profile/statistics']) {
    await page.goto(`/classic/${address}`)
    await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible()
  }
  answered.resolve()
  // A new account really has 0 workouts, but that number may appear only once the answer is in.
  await expect(page.getByTestId('workout.workouts')).toContainText('0')
})
