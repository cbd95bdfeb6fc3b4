/*
 * Checks how weights, measurements, bands and training settings are stored and read back, by way
 * of the API. Two people are signed up once for all tests: Anna owns the records, and Bert tries
 * to touch them. Each test uses another kind of record, so what one leaves behind doesn't disturb
 * the lists of the next.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { type Person, refusal, startTestBackend } from '../../testing/backend'

let backend: Awaited<ReturnType<typeof startTestBackend>>
let anna: Person
let bert: Person
beforeAll(async () => {
  backend = await startTestBackend()
  anna = await backend.signUp('anna')
  bert = await backend.signUp('bert')
})
afterAll(() => backend.stop())

it('lists weights by their date, and clears what a change leaves out', async () => {
  const createdAt = new Date('2026-01-02T03:04:05.678Z')
  const { weights } = anna
  const present = await weights.weightMeasurementPost({ weight: 80 })
  const past = await weights.weightMeasurementPost({ weight: 82, goal: 75, bodyfat: 20, createdAt })
  expect(past).toMatchObject({ createdAt: createdAt.getTime(), goal: 75, bodyfat: 20 })
  // The older weight was added last but is listed last as well, so the date decides, newest first,
  // and not the order of entry.
  expect(await weights.weightMeasurementGet()).toEqual([present, past])

  const changed = await weights.weightMeasurementPut({ id: past.id, weight: 81 })
  // A goal that is left out becomes null and the body fat disappears, while the date stays as it
  // was.
  expect(changed).toEqual({ ...past, weight: 81, goal: null, bodyfat: undefined })
  await weights.weightMeasurementDelete(present.id)
  // Deleting the same weight twice must succeed, so a client may repeat the request.
  await weights.weightMeasurementDelete(present.id)
  expect(await weights.weightMeasurementGet()).toEqual([changed])

  const moved = await weights.weightMeasurementPut({ id: past.id, createdAt: new Date(1000) })
  // A weight that is left out is kept, unlike the goal and the body fat.
  expect(moved).toMatchObject({ weight: 81, createdAt: 1000 })
})

it('stamps measurements itself', async () => {
  const { measurements, id } = anna
  const { now } = backend.time
  const chest = await measurements.bodyMeasurementPost({ bodyPart: 'CHEST', circumference: 100 })
  // The time comes from the backend's own clock, which stands still here, so it can be compared
  // exactly.
  expect(chest.createdAt).toBe(now)
  const createdAt = new Date(now - 1000)
  // A later change may bring its own time: it is sent as a Date and comes back in milliseconds.
  const changed = { ...chest, circumference: 101, createdAt }
  await measurements.bodyMeasurementPut(changed)
  const expected = [{ ...changed, createdAt: now - 1000 }]
  expect(await measurements.bodyMeasurementGet()).toEqual(expected)
  expect(await measurements.v2MeasurementsUserIdGet(id)).toEqual(expected)
})

it('keeps bands of the same weight apart, oldest first', async () => {
  const band = { name: 'Red', weight: 10, color: '#ff0000' }
  const red = await anna.bands.trainingBandPost(band)
  const blue = await anna.bands.trainingBandPost({ ...band, name: 'Blue' })
  expect(await refusal(bert.bands.trainingBandPut({ ...band, id: red.id }))).toBe('403 forbidden')
  expect(await refusal(bert.bands.trainingBandDelete(red.id))).toBe('403 forbidden')
  const changed = await anna.bands.trainingBandPut({ ...band, id: red.id, weight: 12 })
  // The changed band keeps its place before the younger one, and Bert's refused attempts have left
  // no trace.
  expect(await anna.bands.trainingBandGet()).toEqual([changed, blue])
  await anna.bands.trainingBandDelete(red.id)
  expect(await anna.bands.trainingBandGet()).toEqual([blue])
})

it('stores training settings whole', async () => {
  const settings = await anna.trainingSettings.trainingSettingsGet()
  // The whole object is sent, with two values changed. Reading it back through the user shows that
  // both endpoints give the same settings.
  const changed = { ...settings, goalVisible: false, autofillSetsEnabled: true }
  await anna.trainingSettings.trainingSettingsPut(changed)
  expect((await anna.user.userGet()).trainingSettings).toEqual(changed)
})
