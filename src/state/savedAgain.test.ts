/*
 * Runs the app's stores against a test backend and loses, holds or delays their requests, to show
 * that a save sent again is stored once and that a late request doesn't undo a newer one. The
 * table of forms gives every kind of record the same few operations on one number, so that one
 * test body serves them all. A rule for the line takes only the next request that matches, so it
 * has to be set before the save that is to meet it. Every test signs up a new person, whose
 * records start out empty.
 */
import { expect, it } from 'vitest'
import { changeWeightUnit, updateConsent, updatePublicProfile } from '#/auth/accountActions'
import { randomId } from '#/utils/ids'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import type { Person } from '../../server/testing/backend'
import { plan, press } from '../../server/testing/fixtures'
import { useTrainingBandStore } from './bands/bandStore'
import { useMeasurementStore } from './body/measurementStore'
import { usePupilStore } from './coach/pupilStore'
import { useWorkoutPlanApiStore } from './plans/planStore'
import { startTestSession } from './testSession'

/**
 * Awaited at the top level, so that the backend runs and `fetch` is replaced before a test starts.
 * The hooks that it registers then hold for the whole file.
 */
const { signUp, signIn, delay, hold } = await startTestSession()

/**
 * Getters, not snapshots: each call reads the state of that moment, so what was fetched a line
 * earlier is seen.
 */
const bands = useTrainingBandStore.getState
const body = useMeasurementStore.getState
const exercises = useExerciseStore.getState
const plans = useWorkoutPlanApiStore.getState
const pupils = usePupilStore.getState

interface Form {
  /** Saves a new record with the value, under the form's key. */
  save(value: number, key: string): Promise<unknown>
  /** The values that the backend then has. */
  stored(): Promise<unknown[]>
  /** Saves the only record that is held with another value. */
  edit?(value: number): Promise<unknown>
}

/**
 * `satisfies` checks the entries against Form but keeps their own types, so `forms['body
 * weight'].edit` can be called without a check for undefined.
 */
const forms = {
  exercise: {
    // The number is kept as text in the name and comes back as text, which is why the shared tests
    // map the results with Number.
    save: (value, key) => exercises().createAsync({ ...press, lang: { en: String(value) } }, key),
    async stored() {
      await exercises().fetchAsync()
      return Object.values(exercises().exercises).map(({ translations }) => translations.en)
    },
  },
  plan: {
    save: (value, key) => plans().createAsync(plan({ name: { en: String(value) } }), null, key),
    stored: async () => (await plans().fetchAsync()).map(({ name }) => name.en),
    // Takes the plan from the store's own list, so that list has to be filled before.
    edit: (value) =>
      plans().updateAsync({ ...plans().myWorkoutPlans[0]!, name: { en: String(value) } }),
  },
  'body weight': {
    save: (weight, key) => body().addWeight({ weight, goal: null }, key),
    async stored() {
      await body().fetchWeightMeasurements()
      return body().weightHistory.map(({ weight }) => weight)
    },
    edit: (weight) => body().updateWeight({ ...body().weightHistory[0]!, weight }),
  },
  measurement: {
    save: (value, key) => body().addBodyMeasurement('WAIST', value, key),
    async stored() {
      await body().fetchBodyMeasurement()
      return body().measurementHistory.map(({ circumference }) => circumference)
    },
  },
  band: {
    save: (weight, key) => bands().createBand({ name: 'Band', color: 'red', weight }, key),
    async stored() {
      await bands().fetchBands()
      return Object.values(bands().trainingBands).map(({ weight }) => weight)
    },
    edit: (weight) => bands().updateBand({ ...Object.values(bands().trainingBands)[0]!, weight }),
  },
  pupil: {
    save: (value, key) =>
      pupils().createPupilAsync({ trainerPupilInfo: { pupilName: String(value) } }, key),
    stored: async () => (await pupils().fetchPupilsAsync()).map(({ pupilName }) => pupilName),
    edit: (value) =>
      pupils().updatePupilAsync(pupils().coops[0]!.pupilId, {
        trainerPupilInfo: { pupilName: String(value) },
      }),
  },
} satisfies Record<string, Form>

it.each(Object.entries(forms))(
  'a new %s that is changed after its answer got lost is stored once, as it was saved last',
  async (_, { save, stored }) => {
    signIn(await signUp('coach_free'))
    const key = randomId()
    // Both attempts reach the backend under one key, but the app hears of neither: to it, 80 and
    // 81 have both failed.
    for (const value of [80, 81]) {
      const answer = hold(/POST/)
      // Not awaited yet, as it can't settle before the answer is let go. Waiting for `handled`
      // first makes sure that the backend is done with the request when the answer gets lost.
      const saving = save(value, key)
      await answer.handled
      answer.lose()
      await expect(saving).rejects.toThrow()
    }
    // Key and value are those of the first attempt. If this were taken for a mere repeat of it,
    // the 81 from the second would stay.
    await save(80, key)
    expect((await stored()).map(Number)).toEqual([80])
    await save(90, randomId())
    // Sorted, so that the order in which a store lists its records doesn't matter. As text, 80
    // still comes before 90.
    expect((await stored()).map(Number).sort()).toEqual([80, 90])
  },
)

it('what a form that was closed after a lost answer had is not stored again by the next one', async () => {
  signIn(await signUp())
  const { save, stored } = forms.measurement
  const answer = hold(/POST/)
  const saving = save(80, randomId())
  await answer.handled
  answer.lose()
  await expect(saving).rejects.toThrow()
  // Another key with the same value: as the first save had no answer, this one must not add a
  // second record.
  await save(80, randomId())
  expect(await stored()).toEqual([80])
  // The save before was answered, so the same value now means a second measurement.
  await save(80, randomId())
  expect(await stored()).toEqual([80, 80])
})

it('an attempt that arrives after a later one of the same form changes nothing', async () => {
  signIn(await signUp())
  const { save, stored } = forms['body weight']
  const key = randomId()
  // The first save fails at once in the app, while its request is kept back. The rule is used up
  // by then, so 81 goes straight through.
  const first = delay(/POST/)
  await expect(save(80, key)).rejects.toThrow()
  await save(81, key)
  // Waits for the backend's answer too, so the check below comes after the late request was
  // handled.
  await first.deliver()
  expect(await stored()).toEqual([81])
})

// Leaves out the forms without `edit`. The filter doesn't narrow the type, hence the `!` at the
// calls.
it.each(Object.entries<Form>(forms).filter(([, { edit }]) => edit))(
  'an edit of a %s that arrives after a newer one changes nothing',
  async (_, { save, stored, edit }) => {
    signIn(await signUp('coach_free'))
    await save(80, randomId())
    // Fetches the record into the store, since `edit` takes it from there.
    await stored()
    const first = delay(/PUT/)
    await expect(edit!(81)).rejects.toThrow()
    await edit!(82)
    await first.deliver()
    expect((await stored()).map(Number)).toEqual([82])
  },
)

it.each([
  {
    setting: 'the public profile',
    set: updatePublicProfile,
    // Asks the backend and not the app's stores, which could show a choice that was never saved.
    stored: ({ user }: Person) => user.userGet().then(({ isPublicProfile }) => isPublicProfile),
  },
  {
    setting: 'a consent',
    set: (value: boolean) => updateConsent('MARKETING', value),
    stored: ({ user }: Person) => user.userGet().then(({ userConsent }) => userConsent.marketing),
  },
  {
    setting: 'the weight unit',
    set: (value: boolean) => changeWeightUnit(value ? 'LB' : 'KG'),
    stored: ({ user }: Person) => user.userGet().then(({ weightUnit }) => weightUnit === 'LB'),
  },
])('a choice of $setting that arrives after a newer one changes nothing', async (choice) => {
  const me = await signUp()
  signIn(me)
  const first = delay(/PUT/)
  // Doesn't reject although its request is given up, unlike the edits of records above, so it is
  // simply awaited.
  await choice.set(true)
  await choice.set(false)
  await first.deliver()
  expect(await choice.stored(me)).toBe(false)
})

it('what is set for one thing does not count as older than what is set for another', async () => {
  const me = await signUp()
  signIn(me)
  const first = delay(/PUT/)
  await updateConsent('MARKETING', true)
  await updateConsent('SPECIAL_OFFERS', true)
  // The marketing consent now arrives after a newer request. If age were judged across all
  // settings, it would be dropped as outdated.
  await first.deliver()
  const { userConsent } = await me.user.userGet()
  expect(userConsent).toMatchObject({ marketing: true, specialOffers: true })
})

it('an edit that is made once more counts, for another device may have undone it', async () => {
  const me = await signUp()
  signIn(me)
  const { save, stored, edit } = forms['body weight']
  await save(80, randomId())
  await edit(81)
  const { id } = body().weightHistory[0]!
  // Plays the other device: the change goes to the backend directly, and the app's store doesn't
  // hear of it.
  await me.weights.weightMeasurementPut({ id, weight: 82 })
  // The same value as in the last edit made here. If it were skipped as unchanged, or taken for a
  // repeat, the backend would keep 82.
  await edit(81)
  expect(await stored()).toEqual([81])
})
