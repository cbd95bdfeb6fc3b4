/*
 * Runs the workout actions against the real stores, with the surroundings, the dialog host and the
 * signed-in user set up here. The surroundings write each opened screen to `navigate`, and the
 * dialog host records each alert and at once presses the button whose text equals `answer`. A test
 * therefore sets `answer` and the store first, then awaits the action, and last compares routes,
 * alerts and the printed workout. Workouts are written as short rows such as 'bench 100x8!', which
 * `testState` reads and `printState` gives back.
 */
import { beforeAll, beforeEach, expect, it, onTestFinished, vi } from 'vitest'
import type { FeaturedRoutineDto } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { en } from '#/localization/dictionaries/en'
import { i18n } from '#/localization/i18n'
import { dialogs } from '#/platform/dialogs'
import { actionSheetStore } from '#/services/feedback/actionSheet'
import { toastRequests } from '#/services/feedback/toast'
import { LocalNotifications } from '#/services/notifications/localNotifications'
import { WorkoutActions } from './actions'
import { useExerciseStore } from './exercises/exerciseStore'
import { testExercise } from './exercises/testExercise'
import { testWorkout } from './history/testWorkout'
import { useFeaturedRoutineStore } from './routines/featuredRoutineStore'
import { testRoutine } from './routines/testRoutine'
import { useWorkoutStore, type WorkoutStore } from './state/stores'
import { printState, testState } from './state/testState'
import { openWorkouts, pupilWorkouts } from './state/unfinishedWorkouts'
import { headless, surround, surroundings } from './surroundings'

/**
 * Gets the route's name first and what the screen was handed second, which `routes` and
 * `openedEditor` rely on.
 */
const navigate = vi.fn()
const alerts: string[] = []
let message: string | undefined
let answer: string | undefined

beforeAll(() => {
  i18n.dictionary = en
  // `headless` supplies the rest of the surroundings; only the screens that the tests look at are
  // replaced.
  surround({
    ...headless,
    showRunningWorkout: () => navigate('NewWorkout'),
    showWorkoutEditor: (opened) => navigate('EditWorkout', opened),
    showPupilWorkoutEditor: (opened) => navigate('NewPupilWorkout', opened),
    showSubmit: (workout) => navigate('WorkoutSubmit', { workout }),
  })
  // The squat is what `testWorkout` logs by default here, so repeating or editing that log finds
  // its exercise without loading.
  useExerciseStore.getState().update(testExercise({ id: 'squat' }))
  // Runs synchronously inside `dialogs.alert`. When no button bears the text of `answer`, nothing
  // is pressed and a question stays open, so an action that awaits it would not go on.
  dialogs.setHost(({ title, buttons = [], ...shown }) => {
    alerts.push(title)
    message = shown.message
    buttons.find(({ text }) => text === answer)?.onPress?.()
  })
})

beforeEach(() => {
  // With `isDeleted` the unsaved workouts of pupils are dropped as well; a plain sign-out would
  // keep them and let one test's workout raise a question in the next.
  openWorkouts.reset({ userId: 'coach', isDeleted: true })
  useUserStore.getState().setUser({ id: 'coach' })
  navigate.mockClear()
  alerts.length = 0
})

const running = () => printState(useWorkoutStore.getState())
/**
 * Fits only after a route that was handed an editor, which are 'EditWorkout' and
 * 'NewPupilWorkout'. 'NewWorkout' passes no second argument, so reading it here would throw.
 */
const openedEditor = (): WorkoutStore => navigate.mock.lastCall![1].editor
const routes = () => navigate.mock.calls.map(([route]) => route)

// Starting anew replaces the bench row by the repeated log, whose squat comes back without its
// values as 'squat -'. Both other answers leave the bench row alone, and they differ only in
// whether the running workout is shown.
it.each([
  { answer: 'Start new Workout', after: ['squat -'], to: ['NewWorkout'] },
  { answer: 'Return to current Workout', after: ['bench 100x8!'], to: ['NewWorkout'] },
  { answer: 'Cancel', after: ['bench 100x8!'], to: [] },
])('asks before it replaces a running workout: $answer', async (given) => {
  answer = given.answer
  useWorkoutStore.setState(testState('bench 100x8!'))
  await WorkoutActions.startNewWorkout(testWorkout({ id: 'log' }))
  expect(running()).toEqual(given.after)
  expect(routes()).toEqual(given.to)
  expect(alerts).toEqual(['Workout in progress'])
})

/** A coach logs it, and the app is ended before it is saved. */
async function logForPupil(...rows: string[]) {
  // The exercises are swapped inside the opened editor, so the workout keeps the pupil and the ids
  // it was created with. Nothing saves or finishes it, which leaves it behind as the unsaved one.
  await WorkoutActions.startPupilWorkout({ pupil: { id: 'ida' }, sessionMeta })
  const editor = openedEditor()
  const { workout } = editor.getState()
  const { exercises } = testState(...rows).workout
  const edited = { ...workout, exercises }
  editor.dispatch({ type: '@workout/SET_WORKOUT', workout: edited })
  // Forgets the screen opened by this preparation, so that a test's routes hold only what its own
  // steps open.
  navigate.mockClear()
  return edited
}
/**
 * Read by `logForPupil` above only when a test calls it, by which time the module has been
 * evaluated.
 */
const sessionMeta = { blockSequence: 1, weekSequence: 2, daySequence: 3 }

// `asksAgain` tells what a second start finds. After 'Start new Workout' the kept workout has
// given way to an empty one that raises no question, so one alert is all; after the other answers
// the logged one is still there and makes it two.
it.each([
  { answer: 'Start new Workout', isBack: false, to: ['NewPupilWorkout'], asksAgain: false },
  { answer: 'Return to current Workout', isBack: true, to: ['NewPupilWorkout'], asksAgain: true },
  { answer: 'Cancel', isBack: false, to: [], asksAgain: true },
])("asks before it replaces a pupil's unsaved workout: $answer", async (given) => {
  answer = given.answer
  const logged = await logForPupil('bench 100x8!', 'squat -')
  const start = () => WorkoutActions.startPupilWorkout({ pupil: { id: 'ida' } })
  await start()
  expect(routes()).toEqual(given.to)
  // Cancelling opens nothing, so there is no editor to look into.
  if (given.to.length > 0) {
    const { workout, planSession } = openedEditor().getState()
    const kept = { workout: logged, planSession: sessionMeta }
    // Coming back must restore the session's place in the plan along with the workout, since both
    // were given at the start.
    if (given.isBack) expect({ workout, planSession }).toEqual(kept)
    else expect(workout.exercises).toEqual([])
  }
  await start()
  expect(alerts).toHaveLength(given.asksAgain ? 2 : 1)
})

it("says which workout would be replaced, the user's own or a pupil's", async () => {
  answer = 'Cancel'
  // Two bench sets are complete, the third lacks its repetitions and the squat has no values, so
  // the question counts 2 finished sets.
  const { workout } = testState('bench 100x8! 100x8! 100x', 'squat -')
  // Months count from 0, so the 2 in the middle is March and the last one is the day.
  const startedAt = new Date(new Date().getFullYear(), 2, 2).getTime()
  useWorkoutStore.setState({ inProgress: true, workout: { ...workout, name: 'Push', startedAt } })
  await WorkoutActions.startNewWorkout()
  expect(message).toContain('on 2 March: Push\nFinished sets: 2\n')

  // The pupil's workout is named by its creator, so the name is taken from what was logged; one
  // complete bench set gives the count of 1.
  const { name } = await logForPupil('bench 100x8!', 'squat -')
  await WorkoutActions.startPupilWorkout({ pupil: { id: 'ida' } })
  expect(message).toContain(`: ${name}\nFinished sets: 1\n`)
})

// A kept workout belongs to one coach and one pupil. It outlives a sign-out but not a deleted
// account, it counts even without a finished set, and it follows the pupil when the id changes on
// registering.
it.each([
  { name: 'with another pupil', id: 'bob', isAsked: false },
  { name: 'as another coach', coach: 'carl', isAsked: false },
  { name: 'after a sign-out', isSignedOut: true, isAsked: true },
  { name: 'when the account was deleted', isSignedOut: true, isDeleted: true, isAsked: false },
  { name: 'when no set was ready', row: 'bench 100x', isAsked: true },
  { name: 'after the pupil has registered', id: 'account', isRegistered: true, isAsked: true },
])("a pupil's unsaved workout $name: asked $isAsked", async (given) => {
  const { id = 'ida', coach = 'coach', row = 'bench 100x8!', isSignedOut, isDeleted } = given
  await logForPupil(row)
  // Moves the kept workout from 'ida' to the new id, under which the start below then looks for
  // it.
  if (given.isRegistered) pupilWorkouts.rename('ida', id)
  // Comes before the user is set, so that the sign-in below meets what the sign-out has left.
  if (isSignedOut) openWorkouts.reset({ userId: 'coach', isDeleted })
  useUserStore.getState().setUser({ id: coach })
  await WorkoutActions.startPupilWorkout({ pupil: { id } })
  expect(alerts).toHaveLength(given.isAsked ? 1 : 0)
})

// A routine's start waits for the history before it asks. Holding that promise back lets another
// workout begin in between, and the question must then be about that one. Asked any earlier, it
// would have found nothing running, and the bench row would be lost.
it('asks also about a workout that began while the history was still being read', async () => {
  answer = 'Cancel'
  const history = Promise.withResolvers<void>()
  vi.spyOn(surroundings, 'historyRestored').mockReturnValueOnce(history.promise)
  const starting = WorkoutActions.startNewRoutineWorkout(testRoutine({}))
  // Goes through at once because it does not wait for the history. Nothing is running yet, so it
  // adds no alert to the single one expected below.
  await WorkoutActions.startNewWorkout()
  useWorkoutStore.setState(testState('bench 100x8!'))
  history.resolve()
  await starting
  expect(running()).toEqual(['bench 100x8!'])
  expect(alerts).toEqual(['Workout in progress'])
})

it('starts a featured routine that the user never saved, and no unknown one', async () => {
  const image = { uri: '', preview: '', previewBlur: 0 }
  const featured: FeaturedRoutineDto = {
    id: 'f',
    createdAt: 0,
    image,
    isNew: false,
    isPublic: true,
    advancementLevel: 'BEGINNER',
    workoutType: 'STRENGTH',
    workoutGoal: 'BUILDING_STRENGTH',
    routine: { id: 'featured', name: 'Legs', createdAt: 0, exercises: [] },
  }
  useFeaturedRoutineStore.setState({ routines: [featured] })
  // The unknown id ends in an alert without buttons, before anything is created or shown; that is
  // why the routes at the end hold a single entry.
  await WorkoutActions.startNewRoutineWorkout('gone')
  expect(alerts).toEqual(['Routine does not exists'])
  expect(useWorkoutStore.getState().inProgress).toBe(false)

  await WorkoutActions.startNewRoutineWorkout('featured')
  expect(useWorkoutStore.getState().workout).toMatchObject({ name: 'Legs', routineId: 'featured' })
  expect(routes()).toEqual(['NewWorkout'])
})

it('edits a log beside the running workout', async () => {
  // The running workout must come through unchanged, since the log is edited in a store of its
  // own.
  useWorkoutStore.setState(testState('bench 100x8!'))
  await WorkoutActions.editWorkout(testWorkout({ id: 'log' }))
  expect(printState(openedEditor().getState())).toEqual(['squat 100x5!'])
  expect(running()).toEqual(['bench 100x8!'])
  expect(routes()).toEqual(['EditWorkout'])
})

it('edits a log in the units in which it was logged', async () => {
  // The known exercise now measures time, while the log was made with repetitions. Taking the
  // units from the exercise would show the logged repetitions as something else.
  useExerciseStore.getState().update(testExercise({ id: 'carry', units: ['WEIGHT', 'TIME'] }))
  await WorkoutActions.editWorkout(testWorkout({ id: 'log', records: ['carry'] }))
  expect(openedEditor().getState().workout.exercises[0]?.units).toEqual(['WEIGHT', 'REPS'])
})

it('opens no log whose exercise cannot be had, and says so', async () => {
  const toast = vi.fn()
  // Handed to `onTestFinished` so that the listener is removed even when an expectation fails.
  onTestFinished(toastRequests.on('show', toast))
  // A rejected `fetch` is how a missing connection shows itself, so the unknown exercise 'gone'
  // cannot be loaded either.
  const offline = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('offline'))
  onTestFinished(() => offline.mockRestore())
  await WorkoutActions.editWorkout(testWorkout({ id: 'log', records: ['gone'] }))
  expect(toast).toHaveBeenCalledWith(expect.objectContaining({ text: 'Exercise not found' }))
  expect(routes()).toEqual([])
})

it('finishes a workout without taking out what was left undone', () => {
  // Takes the button's text from the dictionary, since the dialog host compares texts.
  answer = i18n.t('submit_workout.discard_invalid_sets')
  const rows = ['bench 100x8! -', 'squat -']
  useWorkoutStore.setState(testState(...rows))
  WorkoutActions.finishCurrentWorkout(useWorkoutStore)
  expect(routes()).toEqual(['WorkoutSubmit'])
  // Discarding the incomplete sets lets the workout through to the summary, but the store still
  // holds all rows, so a user who turns back finds them.
  expect(running()).toEqual(rows)
})

it('finishes a workout only when it has exercises', () => {
  // The reset before each test has left a workout without exercises, so this first call must stop
  // at the alert.
  WorkoutActions.finishCurrentWorkout(useWorkoutStore)
  expect(alerts).toEqual(['Cannot save an empty workout.'])
  useWorkoutStore.setState(testState('bench 100x8!'))
  WorkoutActions.finishCurrentWorkout(useWorkoutStore)
  expect(routes()).toEqual(['WorkoutSubmit'])
})

it('gives a workout up with all that was waiting for it', () => {
  const cancelNotifications = vi.spyOn(LocalNotifications, 'cancelAllNotifications')
  const stopActivity = vi.fn()
  // Spreads the present surroundings, not `headless`, so that the screens recorded by `navigate`
  // stay in place.
  surround({ ...surroundings, stopActivity })
  useWorkoutStore.setState(testState('bench 100x8!'))
  WorkoutActions.removeCurrentWorkout(useWorkoutStore)
  // The first option of the confirming sheet is the one that deletes; until it is pressed the
  // workout goes on.
  actionSheetStore.getState().shown?.options[0]?.onPress?.()
  expect(useWorkoutStore.getState().inProgress).toBe(false)
  expect(cancelNotifications).toHaveBeenCalledWith(['200', '100'])
  expect(stopActivity).toHaveBeenCalledOnce()
})
