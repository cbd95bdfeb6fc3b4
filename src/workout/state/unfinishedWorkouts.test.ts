/*
 * Checks what becomes of a running workout when its user leaves and returns, and what is kept of a
 * damaged one. Both tests work on the same stores and storage, so one begins with what the other
 * has left there.
 */
import { expect, it, vi } from 'vitest'
import { storage } from '#/platform/storage'
import { surroundings } from '../surroundings'
import { workoutInitState } from './initialState'
import { useNewRoutineStore, useWorkoutStore } from './stores'
import { printState, testState } from './testState'
import { openWorkouts } from './unfinishedWorkouts'

it.each([
  {
    name: 'comes back with its owner',
    isDeleted: false,
    back: ['bench 100x8!'],
  },
  { name: 'goes with its account', isDeleted: true, back: [] },
])('a running workout $name', ({ isDeleted, back }) => {
  useWorkoutStore.setState({ ...testState('bench 100x8!'), appState: 'background' })
  useNewRoutineStore.setState(testState('squat -'))
  // Its name lacks the prefix of interrupted workouts, so it must outlast even the deletion of the
  // account.
  storage.stateStorage.setItem('unsent', 'changes')
  const clearLockScreen = vi.spyOn(surroundings, 'stopActivity')
  openWorkouts.reset({ userId: 'ann', isDeleted })
  expect(clearLockScreen).toHaveBeenCalledOnce()
  const left = [useWorkoutStore, useNewRoutineStore].map((store) => printState(store.getState()))
  expect(left).toEqual([[], []])

  // The copy is stored under its owner's id: another user finds nothing.
  openWorkouts.restore?.('bob')
  expect(useWorkoutStore.getState().inProgress).toBe(false)
  openWorkouts.restore?.('ann')
  expect(printState(useWorkoutStore.getState())).toEqual(back)
  // The copy was put aside without `appState`, so "background" can't return with it.
  expect(useWorkoutStore.getState()).toMatchObject({ inProgress: !isDeleted, appState: 'active' })
  expect(storage.stateStorage.getItem('unsent')).toBe('changes')

  // At every later start, too, which must not undo what has happened since.
  useWorkoutStore.dispatch({ type: '@workout/GIVE_UP_WORKOUT' })
  // Restoring has removed the copy, so a second call finds none.
  openWorkouts.restore?.('ann')
  expect(useWorkoutStore.getState().inProgress).toBe(false)
})

it('takes only the good rest of an interrupted workout', () => {
  const { workout } = testState('squat -', 'row -', 'bench 100x8!')
  const [squat, row] = workout.exercises
  // Two rows get a flaw in their only set: here an object where text or null belongs, next a
  // previous result without `units`. Neither row returns, and bench moves up from third to number
  // 1.
  Object.assign(squat!.sets[0]!, { goal: { reps: {}, weight: null } })
  Object.assign(row!.sets[0]!, { prevResult: { reps: '8', weight: '60', bandWeights: [] } })
  const damaged = { ...workoutInitState, workout, progresses: null, timer: 7 }
  storage.stateStorage.setItem('interrupted-workout.ann', JSON.stringify(damaged))
  openWorkouts.restore?.('ann')
  expect(printState(useWorkoutStore.getState())).toEqual(['bench 100x8!'])
  expect(useWorkoutStore.getState()).toMatchObject({
    workout: { exercises: [{ sequence: 1 }] },
    progresses: [],
    timer: { started: false },
  })
})
