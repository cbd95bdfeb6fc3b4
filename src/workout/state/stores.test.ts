/*
 * Checks the workout stores together with what surrounds them: storage, history, exercises, toasts
 * and the lock screen. The tests dispatch to the shared running store, or to an editor with a
 * state of its own, and look at the effects outside the reducer. Since these stores outlive a
 * single test, whatever a test puts into the history or the queue it also clears at its end.
 * Record tests replace the workout, ask for a check and count the entries in `progresses`.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { en } from '#/localization/dictionaries/en'
import { i18n } from '#/localization/i18n'
import { haptics } from '#/platform/haptics'
import { storage } from '#/platform/storage'
import { toastRequests } from '#/services/feedback/toast'
import { useFirstDownload } from '#/services/firstDownload'
import { errorReporter } from '#/services/logging/errorReporter'
import { useExerciseStore } from '../exercises/exerciseStore'
import { testExercise } from '../exercises/testExercise'
import { useWorkoutLogStore } from '../history/historyStore'
import { testWorkout } from '../history/testWorkout'
import { useQueueStore } from '../queue/queueStore'
import { surroundings } from '../surroundings'
import { setProgresAlertFlag } from '../triggers'
import { WorkoutUtils } from '../write/workoutUtils'
import { emptyWorkout } from './initialState'
import { useWorkoutStore } from './stores'
import { printState, testState } from './testState'
import { createWorkoutEditor } from './workoutEditors'

// Undoes the spies and the workout only. History, queue, exercises and the download flag are left
// as the test set them.
afterEach(() => {
  vi.restoreAllMocks()
  useWorkoutStore.dispatch({ type: '@workout/RESET' })
})

it('forgets the plan day of the last workout when an editor opens another one', () => {
  const sessionMeta = { blockSequence: 1, weekSequence: 2, daySequence: 3 }
  useWorkoutStore.dispatch({ type: '@workout/CREATE', workout: emptyWorkout, sessionMeta })
  useWorkoutStore.dispatch({ type: '@workout/RESET' })
  // The reset alone keeps the plan day, so it is the loading of another workout that has to clear
  // it.
  expect(useWorkoutStore.getState().planSession).toEqual(sessionMeta)
  const workout = testWorkout({ id: 'log', records: [] })
  useWorkoutStore.dispatch({ type: '@workout/LOAD_WORKOUT_DTO', workout })
  expect(useWorkoutStore.getState().planSession).toBeNull()
})

it('keeps all of the running workout on the device', () => {
  const sessionMeta = { blockSequence: 1, weekSequence: 2, daySequence: 3 }
  useWorkoutStore.dispatch({ type: '@workout/CREATE', workout: emptyWorkout, sessionMeta })
  // Everything but these two has to be found in storage. A field that is added to the state but
  // not stored makes the comparison fail.
  const { appState: _ofThisWindow, dispatch: _method, ...running } = useWorkoutStore.getState()
  // Read directly after the dispatch, so the state has to be written without waiting.
  const stored = JSON.parse(storage.stateStorage.getItem('workout-storage')!)
  expect(stored.state).toEqual(running)
})

it('survives the record check of a row that went with its only set', () => {
  useWorkoutStore.setState(testState('bench 100x8!', 'squat -'))
  // The squat row has a single set and goes with it. The second action then points to a row that
  // no longer exists and must neither throw nor touch the bench.
  const last = { exerciseIndex: 1, setIndex: 0 }
  useWorkoutStore.dispatch({ type: '@workout/REMOVE_SET', ...last })
  useWorkoutStore.dispatch({ type: '@workout/CHECK_EXERCISE_PROGRESS', ...last })
  expect(printState(useWorkoutStore.getState())).toEqual(['bench 100x8!'])
})

it('announces a new record, unless the user wants no toast', () => {
  i18n.dictionary = en
  const exercise = testExercise({ id: 'bench', translations: { en: 'Bench press' } })
  useExerciseStore.getState().update(exercise)
  const vibrate = vi.spyOn(haptics, 'vibrate')
  const toasts: unknown[] = []
  const stop = toastRequests.on('show', ({ text }) => toasts.push(text))
  // The flag silences the toast only: the record is noted and the device vibrates in both rounds,
  // hence two vibrations but one text. The order leaves the flag switched on afterwards.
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

function recordsOf(row: string) {
  useExerciseStore.getState().update(testExercise({ id: 'bench' }))
  // Each call starts from a fresh workout, so records of an earlier call are not counted again.
  // That lets `map` try several rows against the same history.
  useWorkoutStore.setState(testState(row))
  useWorkoutStore.dispatch({ type: '@workout/CHECK_EXERCISE_PROGRESS', exerciseIndex: 0 })
  return useWorkoutStore.getState().progresses.length
}

// The same row is checked twice and only the flag changes, so the missing record can be put down
// to the download. The second half also switches the flag off for the tests that follow.
it('announces no record while the history is still on its way to a new device', () => {
  const isDownloading = (isRunning: boolean) => useFirstDownload.setState({ isRunning })
  isDownloading(true)
  expect(recordsOf('bench 100x5')).toBe(0)
  isDownloading(false)
  expect(recordsOf('bench 100x5')).toBe(1)
})

it('announces no record that was beaten in a workout which is still to be sent', () => {
  const log = testWorkout({ id: 'log', records: ['bench'] })
  // The set is not marked as a best, yet it has to count: 100 for 5 is no record against it, and
  // 105 for 5 is.
  log.workoutExercises[0]!.sets[0]!.isRepMaxBest = false
  useWorkoutLogStore.getState().sync(log, 'log')
  expect(['bench 100x5', 'bench 105x5'].map(recordsOf)).toEqual([0, 1])
  useWorkoutLogStore.getState().reset()
})

// With 120 deleted, the best left is the 100 that was never marked as one. No record for 100 shows
// that it still counts, and a record for 105 shows that 120 no longer does.
it('announces no record below the second best after the best was deleted offline', () => {
  for (const weight of [100, 120]) {
    const log = testWorkout({ id: String(weight), syncedAt: 1, records: ['bench'] })
    Object.assign(log.workoutExercises[0]!.sets[0]!, { weight, isRepMaxBest: weight === 120 })
    useWorkoutLogStore.getState().sync(log, log.id)
  }
  WorkoutUtils.remove(testWorkout({ id: '120' }))
  expect(['bench 100x5', 'bench 105x5'].map(recordsOf)).toEqual([0, 1])
  useQueueStore.getState().clearQueue()
  useWorkoutLogStore.getState().reset()
})

it('announces no record that was beaten before the exercise was merged', () => {
  useWorkoutLogStore.getState().sync(testWorkout({ id: 'log', records: ['press'] }), 'log')
  // Until the merge is known, the log belongs to another exercise, and even 90 for 5 is a record.
  // Once `press` leads to `bench`, 100 for 5 is none any more.
  expect(recordsOf('bench 90x5')).toBe(1)
  useExerciseStore.setState({ oldMapping: { press: 'bench' } })
  expect(['bench 100x5', 'bench 105x5'].map(recordsOf)).toEqual([0, 1])
  useWorkoutLogStore.getState().reset()
})

// An open set with a rest of 90 would start the activity, and a workout with no set left would
// stop it. An editor may do neither.
it.each([
  { call: 'startActivity', next: ' -@90' },
  { call: 'stopActivity', next: '' },
] as const)('leaves $call to the running workout', ({ call, next }) => {
  vi.useFakeTimers()
  const lockScreen = vi.spyOn(surroundings, call)
  useExerciseStore.getState().update(testExercise({ id: 'bench' }))
  const editor = createWorkoutEditor()
  editor.setState(testState(`bench 100x8${next}`))
  const type = '@workout/SCHEDULE_TIMER'
  editor.dispatch({ type, exerciseIndex: 0, setIndex: 0 })
  // The call would come from a timer, so without this line the expectation would hold even if the
  // editor did reach the lock screen.
  vi.runOnlyPendingTimers()
  vi.useRealTimers()
  expect(lockScreen).not.toHaveBeenCalled()
})

// The same two situations in the running workout, where the call is made and throws.
it.each([
  { call: 'startActivity', next: ' -@90' },
  { call: 'stopActivity', next: '' },
] as const)('keeps a set even when the lock screen fails at $call', ({ call, next }) => {
  vi.useFakeTimers()
  const capture = vi.spyOn(errorReporter, 'capture').mockReturnValue()
  const failure = new Error('No such module')
  vi.spyOn(surroundings, call).mockImplementation(() => {
    throw failure
  })
  useExerciseStore.getState().update(testExercise({ id: 'bench' }))
  useWorkoutStore.setState(testState(`bench 100x8${next}`))
  const type = '@workout/SCHEDULE_TIMER'
  useWorkoutStore.dispatch({ type, exerciseIndex: 0, setIndex: 0 })
  vi.runAllTimers()
  vi.useRealTimers()
  // The set is printed as finished, so the error did not undo the change, and the very error that
  // was thrown reaches the reporter.
  expect(printState(useWorkoutStore.getState())).toEqual([`bench 100x8!${next}`])
  expect(capture).toHaveBeenCalledWith(failure)
})
