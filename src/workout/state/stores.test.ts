import { afterEach, expect, it, vi } from 'vitest'
import { resetUserData, restoreUserData } from '#/auth/userData'
import { en } from '#/localization/dictionaries/en'
import { i18n } from '#/localization/i18n'
import { haptics } from '#/platform/haptics'
import { toastRequests } from '#/services/feedback/toast'
import { errorReporter } from '#/services/logging/errorReporter'
import { useExerciseStore } from '../exercises/exerciseStore'
import { testExercise } from '../exercises/testExercise'
import { surroundings } from '../surroundings'
import { setProgresAlertFlag } from '../triggers'
import { useNewRoutineStore, useWorkoutStore } from './stores'
import { printState, testState } from './testState'

afterEach(() => {
  vi.restoreAllMocks()
  useWorkoutStore.dispatch({ type: '@workout/RESET' })
})

it.each([
  {
    name: 'comes back after the backend has ended the session',
    isForced: true,
    back: ['bench 100x8!'],
  },
  { name: 'goes when the user signs out', isForced: false, back: [] },
])('a running workout $name', ({ isForced, back }) => {
  useWorkoutStore.setState(testState('bench 100x8!'))
  useNewRoutineStore.setState(testState('squat -'))
  resetUserData({ userId: 'ann', isForced })
  const left = [useWorkoutStore, useNewRoutineStore].map((store) => printState(store.getState()))
  expect(left).toEqual([[], []])

  restoreUserData('bob')
  expect(useWorkoutStore.getState().inProgress).toBe(false)
  restoreUserData('ann')
  expect(printState(useWorkoutStore.getState())).toEqual(back)
  expect(useWorkoutStore.getState().inProgress).toBe(isForced)
})

it('announces a new record, unless the user wants no toast', () => {
  i18n.dictionary = en
  const exercise = testExercise({ id: 'bench', translations: { en: 'Bench press' } })
  useExerciseStore.getState().update(exercise)
  const vibrate = vi.spyOn(haptics, 'vibrate')
  const toasts: unknown[] = []
  const stop = toastRequests.on('show', ({ text }) => toasts.push(text))
  for (const isWanted of [false, true]) {
    setProgresAlertFlag(isWanted)
    useWorkoutStore.setState(testState('bench 100x5'))
    useWorkoutStore.dispatch({ type: '@workout/CHECK_EXERCISE_PROGRESS', exerciseIndex: 0 })
    expect(useWorkoutStore.getState().progresses).toHaveLength(1)
  }
  stop()
  expect(toasts).toEqual(['New record: 1RM 116 kg\nBench press'])
  expect(vibrate).toHaveBeenCalledTimes(2)
})

it('keeps a set even when the lock screen fails', () => {
  const capture = vi.spyOn(errorReporter, 'capture').mockReturnValue()
  const failure = new Error('No such module')
  vi.spyOn(surroundings, 'stopActivity').mockImplementation(() => {
    throw failure
  })
  useWorkoutStore.setState(testState('bench 100x8'))
  const type = '@workout/SCHEDULE_TIMER'
  useWorkoutStore.dispatch({ type, exerciseIndex: 0, setIndex: 0, autoTimerEnabled: true })
  expect(printState(useWorkoutStore.getState())).toEqual(['bench 100x8!'])
  expect(capture).toHaveBeenCalledWith(failure)
})
