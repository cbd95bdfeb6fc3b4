/*
 * Runs the band store within a test session, with a new user and an emptied store before each
 * test. What `held` gives joins each key to its band's name: `10blue` means that blue is kept
 * under the power 10, while an identifier in front marks a second band of one power.
 */
import { beforeEach, expect, it } from 'vitest'
import { startTestSession } from '../testSession'
import { useTrainingBandStore } from './bandStore'

const { signUp, signIn, hold } = await startTestSession()
const { createBand, updateBand, deleteBand, fetchBands, reset } = useTrainingBandStore.getState()
const create = (name: string, weight: number) => createBand({ name, weight, color: '#ff0000' })
const held = () =>
  Object.entries(useTrainingBandStore.getState().trainingBands).map(([at, { name }]) => at + name)

beforeEach(async () => {
  signIn(await signUp())
  reset()
})

it('moves a band to its new power, and spares another of the same power when deleting', async () => {
  const [red, green] = [await create('red', 10), await create('green', 5)]
  await updateBand({ ...green, weight: 20 })
  // Red has the key 10 already, so blue goes under its identifier until red is deleted and the 10
  // falls to blue.
  await create('blue', 10)
  await deleteBand(red)
  expect(held()).toEqual(['10blue', '20green'])
})

it('shows both bands of one power that two devices have made', async () => {
  const me = await signUp()
  signIn(me)
  await create('red', 2.5)
  // Posted past the store, as a second device would do it, so the store learns of blue only by
  // fetching.
  const { id } = await me.bands.trainingBandPost({ name: 'blue', weight: 2.5, color: '#0000ff' })
  await fetchBands()
  expect(held()).toEqual(['2.5red', `${id}blue`])
})

it('keeps what was created and deleted while a fetch was under way', async () => {
  const red = await create('red', 10)
  const answer = hold(/GET \/TrainingBand/)
  const fetching = fetchBands()
  await answer.handled
  await Promise.all([create('green', 5), deleteBand(red)])
  answer.release()
  await fetching
  expect(held()).toEqual(['5green'])
})
