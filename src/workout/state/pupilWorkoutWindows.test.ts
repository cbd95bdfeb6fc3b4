/*
 * Plays a second window that shares the storage: it changes the stored workout of a pupil, then
 * calls the listener by hand and looks at what the editor of this window has become.
 */
import { expect, it, vi } from 'vitest'
import { storage } from '#/platform/storage'
import { printState, testState } from './testState'
import { openEditors } from './workoutEditors'

const listen = vi.spyOn(storage.stateStorage, 'onForeignChange')
/**
 * Imported only after the spy is in place, since the listener is registered while the module
 * loads; a static import would run first.
 */
const { pupilWorkouts } = await import('./unfinishedWorkouts')
const [announce] = listen.mock.lastCall!

const editor = pupilWorkouts.createEditor()
openEditors.push(editor)

const NAME = 'interrupted-workout./ida'

function log(rows: string[]) {
  const state = testState(...rows)
  const own = { pupilId: 'ida', reservedIds: { workoutId: 'reserved' } }
  editor.setState({ ...state, workout: { ...state.workout, ...own } })
  return storage.stateStorage.getItem(NAME)!
}

it.each([
  { name: 'logs on', here: 'bench -', there: ['bench 100x8'] },
  { name: 'removes its last exercise', here: 'bench 100x8', there: [] },
  { name: 'has saved it', here: 'bench 100x8', isOver: true },
  { name: 'has saved it while this one slept', here: 'bench -', isAnother: true },
])("a pupil's workout when another window $name", (given) => {
  const { here, there, isOver = false, isAnother = false } = given
  // The other window's state passes through the same editor just to get its stored text. The state
  // of this window is then logged over it, before the text is put back as the foreign change.
  const written = there && log(there)
  log([here])
  if (written) storage.stateStorage.setItem(NAME, written)
  else storage.stateStorage.removeItem(NAME)
  announce([NAME])
  const { workout, inProgress } = editor.getState()
  expect(printState({ workout })).toEqual(there ?? [here])
  expect(inProgress).toBe(!isOver)
  expect(workout.reservedIds?.workoutId !== 'reserved').toBe(isAnother)
})
