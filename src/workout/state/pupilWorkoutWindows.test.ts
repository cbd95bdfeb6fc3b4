import { expect, it, vi } from 'vitest'
import { storage } from '#/platform/storage'
import { useEditWorkoutStore } from './stores'
import { printState, testState } from './testState'

const listen = vi.spyOn(storage.stateStorage, 'onForeignChange')
await import('./unfinishedWorkouts')
const [announce] = listen.mock.lastCall!

const NAME = 'interrupted-workout./ida'

function log(rows: string[]) {
  const state = testState(...rows)
  const own = { pupilId: 'ida', reservedIds: { workoutId: 'reserved' } }
  useEditWorkoutStore.setState({ ...state, workout: { ...state.workout, ...own } })
  return storage.stateStorage.getItem(NAME)!
}

it.each([
  { name: 'logs on', here: 'bench -', there: ['bench 100x8'] },
  { name: 'removes its last exercise', here: 'bench 100x8', there: [] },
  { name: 'has saved it', here: 'bench 100x8', isOver: true },
  { name: 'has saved it while this one slept', here: 'bench -', isAnother: true },
])("a pupil's workout when another window $name", (given) => {
  const { here, there, isOver = false, isAnother = false } = given
  const written = there && log(there)
  log([here])
  if (written) storage.stateStorage.setItem(NAME, written)
  else storage.stateStorage.removeItem(NAME)
  announce([NAME])
  const { workout, inProgress } = useEditWorkoutStore.getState()
  expect(printState({ workout })).toEqual(there ?? [here])
  expect(inProgress).toBe(!isOver)
  expect(workout.reservedIds?.workoutId !== 'reserved').toBe(isAnother)
})
