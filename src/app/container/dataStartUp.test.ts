/*
 * Checks which requests the sync makes, and when, as users sign in and out and the network comes
 * and goes. A test signs somebody up, starts keepDataInSync and then reads the log of requests,
 * after cutting or holding some of them to fix the order of events. The store, the network state
 * and the clock are shared by the whole process, so afterEach stops the sync and signs out. Where
 * something must not happen, a test first waits a moment before it counts.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { Api } from '#/api'
import { useAuthStore } from '#/auth/authStore'
import { logout } from '#/auth/signOut'
import { setUserData } from '#/auth/userData'
import { app } from '#/platform/app'
import { setNetState } from '#/platform/network/standIn'
import { useFirstDownload } from '#/services/firstDownload'
import { errorReporter } from '#/services/logging/errorReporter'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { useChatStore } from '#/state/chat/chatStore'
import { usePupilWorkoutLog } from '#/state/coach/pupilWorkoutLog'
import { startTestSession } from '#/state/testSession'
import { DATE_IN_MILIS } from '#/utils/dates'
import { randomId } from '#/utils/ids'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { testExercise } from '#/workout/exercises/testExercise'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { testWorkout } from '#/workout/history/testWorkout'
import { useQueueStore } from '#/workout/queue/queueStore'
import { useWorkoutStore } from '#/workout/state/stores'
import { testState } from '#/workout/state/testState'
import { press } from '../../../server/testing/fixtures'
import { userData } from '../userData'
import { keepDataInSync } from './dataStartUp'

/** The routes of the tab in front, and who is told when they change. */
const navigation = vi.hoisted(() => ({ opened: ['Logs'], tell: () => {} }))
// The nesting copies a root, its tabs and the stack of the tab in front. The list is read at each
// call, so a test changes screens by replacing navigation.opened and then calling navigation.tell.
vi.mock('#/navigation/navigationService', () => ({
  navigationRef: {
    isReady: () => true,
    getRootState: () => ({
      routes: [{ state: { index: 0, routes: [{ state: { routes: navigation.opened } }] } }],
    }),
    addListener(_: 'state', listener: () => void) {
      navigation.tell = listener
      return () => {}
    },
  },
}))

const { requests, signUp, signIn, cut, hold } = await startTestSession()
// In the app configureServices does this, which does not run here.
setUserData(userData)
vi.spyOn(errorReporter, 'capture').mockImplementation(() => {})

const setOnline = (isOnline: boolean) => setNetState({ connected: isOnline, reachable: isOnline })
const count = (pattern: RegExp) => requests.filter((request) => pattern.test(request)).length
const asked = (pattern: RegExp) => expect.poll(() => count(pattern)).not.toBe(0)
/**
 * Real time, long enough for an unwanted request to show up in the log.
 */
const aMoment = () => new Promise((resolve) => setTimeout(resolve, 50))
const isDownloading = () => useFirstDownload.getState().isRunning
/**
 * Each change of the network wakes nextChance at once, so polling this function drives one retry
 * after another without the 15 seconds between them.
 */
function isDownloadingOnReturn() {
  setOnline(false)
  setOnline(true)
  return isDownloading()
}
const REFRESH = /token\/refresh/
const SAVE = /^POST \/v2\/Workout/i
const HISTORY = /^GET \/Workout$/i

/**
 * Does nothing at first, so afterEach can call it even when a test fails before its start.
 */
let stop = () => {}

/**
 * The onboarding is answered before the sign-in, and the user from that answer replaces the one of
 * the sign-up. Otherwise keepDataInSync would treat the person as a newcomer and fetch no history.
 */
async function start() {
  const person = await signUp()
  const { user } = await person.account.accountOnboardingPut({ fullName: 'Jonas' })
  signIn({ ...person, auth: { ...person.auth, user } })
  stop = keepDataInSync()
}

function saveWorkout() {
  const payload = testWorkout({ id: randomId(), records: [] })
  useQueueStore.getState().addOperationToQueue({ type: 'create', entity: 'workout', payload })
}

// The sync ends first, so that it does not react to the sign-out.
afterEach(async () => {
  stop()
  await logout({ revoke: false })
})

it('catches up when the network returns after a start without one', async () => {
  setOnline(false)
  cut(REFRESH)
  await start()
  saveWorkout()
  await aMoment()
  // The one request is the refresh that was cut. Without a renewed token neither the queue nor the
  // fetches start.
  expect(count(/./)).toBe(1)

  const refresh = hold(REFRESH)
  setOnline(true)
  await refresh.handled
  // The network is back but the refresh is still unanswered, and the queue runs only after
  // renewToken has succeeded.
  expect(count(SAVE)).toBe(0)
  refresh.release()
  await asked(SAVE)
  await asked(HISTORY)
  expect(count(REFRESH)).toBe(2)
})

it('starts later when the network around it has answered in the place of the backend', async () => {
  setOnline(true)
  // A 403 is not the 401 that ends renewToken, so it waits for its next chance instead of giving
  // up.
  const gate = new Response('Please sign in to the Wi-Fi', { status: 403 })
  vi.spyOn(Api.Account, 'accountTokenRefreshPost').mockRejectedValueOnce(gate)
  await start()
  await aMoment()
  expect(count(/./)).toBe(0)
  // The state was online all along, so only a change of it or the retry timer can wake the waiting
  // renewal.
  setOnline(false)
  setOnline(true)
  await asked(HISTORY)
})

it('sends the last workout before its user is signed out', async () => {
  setOnline(true)
  await start()
  await asked(HISTORY)
  const save = hold(SAVE)
  saveWorkout()
  await save.handled
  // Not awaited yet: the sign-out is to wait for the save, which is released only below.
  const leaving = logout()
  await aMoment()
  save.release()
  await leaving
  expect(useQueueStore.getState().queue).toEqual([])
})

it('holds the queue back during the offline simulation', async () => {
  setOnline(true)
  globalMMKV.set(MMKVKeys.OFFLINE_SIMULATION, true)
  await start()
  saveWorkout()
  await asked(HISTORY)
  expect(count(SAVE)).toBe(0)
  // Deleting the flag is enough, because keepQueueRunning also listens to this storage. History
  // was asked for above, since the flag holds back only the queue.
  globalMMKV.delete(MMKVKeys.OFFLINE_SIMULATION)
  await asked(SAVE)
})

it('without the library, leaves out only what names exercises', async () => {
  cut(/^GET \/Exercise\?/i)
  await start()
  await asked(/TrainingBand/i)
  await asked(/^PUT \/device\/info/)
  expect(count(HISTORY)).toBe(0)
})

it('asks for the routines of a new device while the library is on its way', async () => {
  const library = hold(/^GET \/Exercise\?/i)
  await start()
  await asked(/^GET \/Routine$/i)
  library.release()
})

it("fetches what a running workout names beside the library, such as a friend's exercise", async () => {
  setOnline(true)
  const friend = await signUp()
  // Private and somebody else's, so the user's own library does not bring it.
  const { id } = await friend.exercises.exercisePost({ ...press, isPublic: false })
  useWorkoutStore.setState(testState(`${id} 60x8!`))
  await start()
  await expect.poll(() => useExerciseStore.getState().exercises[id]).toMatchObject({ id })
})

const old = testWorkout({ id: 'old', records: ['merged'] })

it.each([
  { what: 'the log names', show: () => useWorkoutLogStore.setState({ history: [old] }) },
  {
    what: 'a message names',
    show: () => useChatStore.getState().setAttachment('chat', 'message', old),
  },
  { what: "a pupil's log names", show: () => usePupilWorkoutLog.getState().add('pupil', old) },
])('never lacks an exercise that only $what, such as a merged one', async ({ show }) => {
  setOnline(true)
  useExerciseStore.getState().update(testExercise({ id: 'merged' }))
  const library = hold(/^GET \/Exercise\?/i)
  // The answer with the history is held as well, so the store is checked after the library has
  // come but before the log is replaced.
  const history = hold(HISTORY)
  await start()
  await library.handled
  // The name turns up only while the library is on its way, so what to keep must be judged when
  // the answer arrives and not when it is asked for.
  show()
  library.release()
  await history.handled
  expect(useExerciseStore.getState().exercises).toHaveProperty('merged')
  history.release()
})

it('stops trying for a user who has left', async () => {
  setOnline(false)
  cut(REFRESH)
  await start()
  await aMoment()
  // The changed session aborts the run. That also resolves the pending nextChance, and the loop in
  // renewToken ends, so the count stays at the one refresh that was cut.
  useAuthStore.dispatch({ type: '@auth/RESET' })
  setOnline(true)
  await aMoment()
  expect(count(/./)).toBe(1)
})

it('fetches everything again after a while out of sight, offline or on the same screen', async () => {
  const onState = vi.spyOn(app, 'onState')
  setOnline(true)
  await start()
  await asked(HISTORY)
  const [tell] = onState.mock.lastCall!
  // Only the date is faked. The timers stay real, since polling and aMoment depend on them.
  vi.useFakeTimers({ toFake: ['Date'] })
  const wait = (minutes: number) => vi.setSystemTime(Date.now() + minutes * DATE_IN_MILIS.ONE_MIN)

  tell('background')
  wait(1)
  tell('active')
  await aMoment()
  // One minute away is less than the five of SHORT_ABSENCE, and the data is no older than that
  // either.
  expect(count(HISTORY)).toBe(1)

  tell('background')
  wait(10)
  // A device that wakes up finds its network only a moment later.
  setOnline(false)
  // Active but still offline, so the absence goes on counting from the change to the background.
  // The network's return then ends it after ten minutes.
  tell('active')
  setOnline(true)
  await expect.poll(() => count(HISTORY)).toBe(2)

  setOnline(false)
  wait(10)
  setOnline(true)
  await expect.poll(() => count(HISTORY)).toBe(3)

  // In view all the time, while the user trained with the phone.
  wait(10)
  // Two routes in the stack mean that the first screen of the tab is covered, so old data alone
  // starts nothing.
  navigation.opened = ['Logs', 'WorkoutDetails']
  navigation.tell()
  await aMoment()
  expect(count(HISTORY)).toBe(3)
  navigation.opened = ['Logs']
  useWorkoutStore.setState({ inProgress: true })
  navigation.tell()
  await aMoment()
  expect(count(HISTORY)).toBe(3)
  useWorkoutStore.setState({ inProgress: false })
  navigation.tell()
  // The second call finds data that the first has just marked as fresh, so the count rises by one
  // only.
  navigation.tell()
  await expect.poll(() => count(HISTORY)).toBe(4)

  // Put to sleep in view: only the network goes for a moment when the computer wakes up.
  wait(10)
  // The absence itself lasts no time, but the data is ten minutes old and thus past the five that
  // are allowed on a return.
  setOnline(false)
  setOnline(true)
  await expect.poll(() => count(HISTORY)).toBe(5)
  vi.useRealTimers()
})

it('asks nobody again what they have answered on another device', async () => {
  const onState = vi.spyOn(app, 'onState')
  setOnline(true)
  // Signed in without start(), which would answer the onboarding questions.
  const newcomer = await signUp()
  signIn(newcomer)
  stop = keepDataInSync()
  await asked(/^GET \/User$/)
  await newcomer.account.accountOnboardingPut({ fullName: 'Ingrid' })
  // Coming back fetches the user again. The onboarding now counts as passed, so the sync starts
  // over as for an onboarded user and asks for the history.
  onState.mock.lastCall![0]('active')
  await asked(HISTORY)
})

it('links the device to each user who signs in', async () => {
  await start()
  await asked(/^PUT \/device\/info/)
  await logout({ revoke: false })
  // The sync is not restarted in between, so it must notice the new user itself. This one is a
  // newcomer, whose device is linked as well.
  signIn(await signUp())
  await asked(/^PUT \/device\/info/)
})

it('calls no list empty before what it shows has come to a new device', async () => {
  setOnline(true)
  const history = hold(HISTORY)
  await start()
  await history.handled
  expect(isDownloading()).toBe(true)
  history.release()
  await expect.poll(isDownloading).toBe(false)

  stop()
  // The same user starts again on a device that has finished its first download, so nothing may be
  // reported as running, not even for a moment.
  stop = keepDataInSync()
  expect(isDownloading()).toBe(false)
})

it.each([
  ['library', /^GET \/Exercise\?/i],
  ['history', HISTORY],
  ['list of routines', /^GET \/Routine$/i],
  ['list of body weights', /^GET \/WeightMeasurement$/i],
])('asks again for a %s that was lost on its way to a new device', async (_, request) => {
  setOnline(true)
  cut(request)
  await start()
  await asked(/TrainingBand/i)
  await aMoment()
  // The lost answer keeps the download open, as the retry still waits for its next chance.
  expect(isDownloading()).toBe(true)

  await expect.poll(isDownloadingOnReturn).toBe(false)
  // Once lost and once repeated. What did arrive the first time, such as the training bands, is
  // not asked for again.
  expect(count(request)).toBe(2)
  expect(count(HISTORY)).not.toBe(0)
  expect(count(/TrainingBand/i)).toBe(1)
})

// A 500 is taken as an answer and not repeated. The other two count as lost: one first question
// and the 8 of MAX_RETRIES make 9.
it.each([
  ['the backend fails to give', new Response(null, { status: 500 }), 1],
  ['a proxy says is not there', new Response(null, { status: 502 }), 9],
  ['never comes', new TypeError('offline'), 9],
])('does not wait for ever for what %s', async (_, failure, questions) => {
  const favorites = vi.spyOn(Api.WorkoutProgram, 'workoutProgramFavoritesGet')
  favorites.mockRejectedValue(failure)
  setOnline(true)
  await start()
  await expect.poll(() => favorites).toHaveBeenCalled()
  await expect.poll(isDownloadingOnReturn).toBe(false)
  expect(favorites).toHaveBeenCalledTimes(questions)
  favorites.mockRestore()
})
