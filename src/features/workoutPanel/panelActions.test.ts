import { beforeEach, expect, it, vi } from 'vitest'
import { logger } from '#/services/logging/logger'
import { setWorkoutFlag } from '#/state/preferences/workoutFlags'
import { toMap } from '#/utils/lists'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { testExercise } from '#/workout/exercises/testExercise'
import { useWorkoutStore as store } from '#/workout/state/stores'
import { printState, testState } from '#/workout/state/testState'
import { useWorkoutLocalSettings } from '#/workout/trainingSettings'
import { createPanelActions } from './panelActions'

const config = { ...useWorkoutLocalSettings.getState().settings, checkProgressEnabled: true }
const actions = createPanelActions(store, config)
const first = { exerciseIndex: 0, setIndex: 0 }
const library = ['bench', 'curl'].map((id) => testExercise({ id }))

beforeEach(() => {
  useExerciseStore.setState({ exercises: toMap(library, ({ id }) => id) })
})

const steps = {
  'leaving the weight': () => actions.leaveCell(first, 'WEIGHT'),
  'leaving the repetitions': () => actions.leaveCell(first, 'REPS'),
  'leaving the time': () => actions.leaveCell(first, 'TIME'),
  'submitting the weight': () => actions.submitCell(first, 'WEIGHT'),
  'submitting the repetitions': () => actions.submitCell(first, 'REPS'),
  'the checkbox': () => actions.toggleDone(first),
  'a missing previous result': () => actions.copyPrevious(first),
}

it.each<[keyof typeof steps, isAutomatic: boolean, before: string, after: string]>([
  ['leaving the weight', true, '60x', '60x'],
  ['leaving the weight', true, '60x8', '60x8!'],
  ['leaving the repetitions', true, '60x8', '60x8!'],
  ['leaving the repetitions', false, '60x8', '60x8'],
  ['leaving the time', true, 'x45000', 'x45000'],
  ['leaving the weight', true, 'x8!', 'x8!'],
  ['leaving the weight', true, '-!', '-'],
  ['leaving the weight', true, '0x!', '0x'],
  ['submitting the weight', false, 'x8', '0x8'],
  ['submitting the weight', true, 'x8', '0x8!'],
  ['submitting the repetitions', false, '60x8', '60x8!'],
  ['the checkbox', false, '-', '0x0!'],
  ['the checkbox', false, '60x8!', '60x8'],
  ['a missing previous result', true, '60x', '60x'],
])('%s, approving by itself: %s, makes %s into %s', (step, isAutomatic, before, after) => {
  setWorkoutFlag('autoApproveSets', isAutomatic)
  store.setState(testState(`bench ${before}`))
  steps[step]()
  expect(printState(store.getState())).toEqual([`bench ${after}`])
})

it('checks no other exercise for a record after removing an only set', () => {
  const error = vi.spyOn(logger, 'error')
  store.setState(testState('bench 60x8', 'curl 20x8'))
  actions.removeSet(first)
  expect(store.getState().progresses).toEqual([])
  actions.removeSet(first)
  expect(error).not.toHaveBeenCalled()
})

it('hands the record on when its set is removed', () => {
  store.setState(testState('bench 100x8 60x8'))
  actions.removeSet(first)
  expect(store.getState().progresses).toMatchObject([{ set: { weight: 60 } }])
})

it.each([
  { name: 'another', successor: testExercise({ id: 'new' }) },
  {
    name: 'one that is measured otherwise',
    successor: testExercise({ id: 'new', units: ['TIME'] }),
  },
])('keeps all that a row holds when its exercise was merged into $name', ({ successor }) => {
  const state = testState('old 60x8! -')
  const [row] = state.workout.exercises
  Object.assign(row!, { notes: 'Seat on 4' })
  Object.assign(row!.sets[1]!, { goal: { reps: '8', weight: '60' } })
  store.setState(state)
  actions.replaceMerged(0, successor)
  expect(store.getState().workout.exercises).toEqual([{ ...row, exerciseId: 'new' }])
})

it('copies the rest from the exercise above, if there is one', () => {
  store.setState(testState('bench -@60 -@90', 'curl -'))
  actions.copyRest(first)
  actions.copyRest({ exerciseIndex: 1, setIndex: 0 })
  expect(printState(store.getState())).toEqual(['bench -@60 -@90', 'curl -@90'])
})

it('replaces the exercise it was asked to, though another window has moved or removed it', () => {
  const state = testState('bench 60x8!', 'curl 20x8!')
  const [bench, curl] = state.workout.exercises.map((row, index) => ({ ...row, key: `${index}` }))
  store.setState({ ...state, workout: { ...state.workout, exercises: [curl!] } })
  const press = testExercise({ id: 'press' })
  actions.changeExercise(bench!.key, press)
  expect(printState(store.getState())).toEqual(['curl 20x8!'])
  actions.changeExercise(curl!.key, press)
  expect(printState(store.getState())).toEqual(['press 20x8!'])
})
