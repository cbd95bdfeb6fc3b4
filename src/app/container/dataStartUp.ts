import { refreshToken, signedInUser } from '#/auth/session'
import { useUserStore } from '#/auth/userStore'
import { onReturn } from '#/platform/app/onReturn'
import { network } from '#/platform/network'
import { push } from '#/platform/push'
import { timers } from '#/platform/timers'
import { DeviceUtils, registerMAID, updateVersion } from '#/services/deviceUtils'
import { FirstDownload } from '#/services/firstDownload'
import { attempt } from '#/services/logging/attempt'
import { errorReporter } from '#/services/logging/errorReporter'
import { LocalNotifications } from '#/services/notifications/localNotifications'
import { setUpNotifications } from '#/state/reminders/reminderStore'
import { all } from '#/utils/subscriptions'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { onPhaseChange } from '../navigation/phase'
import { historyRestored } from '../restored'
import { isOnline, keepQueueRunning } from './queueTrigger'
import { refreshOnReturn } from './refreshOnReturn'
import { type Fetch, fetchAll, fetchLibrary, fetchMissedNews } from './startUpFetches'

/** For a request that was lost although the network seems to be there. */
const RETRY_DELAY = 15_000

/** What fails so often is not lost on the way, and empty lists must offer their buttons again. */
const MAX_RETRIES = 8

/** Fetches and sends the data of whoever is signed in, from now on. */
export function keepDataInSync() {
  let startedFor: string | undefined
  let run = new AbortController()

  function follow() {
    const userId = signedInUser()
    const { passedOnboarding } = useUserStore.getState().user
    const next = userId && `${userId} ${passedOnboarding}`
    if (next === startedFor) return
    startedFor = next
    run.abort()
    run = new AbortController()
    if (!userId) return
    if (passedOnboarding) startOnboarded(userId, run.signal).catch(errorReporter.capture)
    else startNewcomer(userId, run.signal)
  }

  follow()
  return all(onPhaseChange(follow), () => run.abort())
}

function startNewcomer(userId: string, ended: AbortSignal) {
  // A new account has nothing to download yet.
  FirstDownload.end(userId)
  introduceDevice(userId)
  const { fetchUser } = useUserStore.getState()
  void fetchUser()
  // They may have answered the questions on another device, and would do so twice.
  ended.addEventListener('abort', onReturn(fetchUser))
}

async function startOnboarded(userId: string, ended: AbortSignal) {
  if (network.state().connected) FirstDownload.begin(userId)
  await historyRestored()
  if (!(await renewToken(ended)) || ended.aborted) return
  // The app may have started without a network.
  FirstDownload.begin(userId)
  ended.addEventListener('abort', keepQueueRunning())
  ended.addEventListener('abort', refreshOnReturn(ended))
  const library = fetchLibrary()
  const fetches = fetchAll(library, ended)
  push.connect(userId, fetchMissedNews)
  introduceDevice(userId)
  void attempt(registerMAID)

  const permission = LocalNotifications.requestPermission()
  const lost = await fetches
  if (ended.aborted) return
  void fetchAgain(lost, library, ended).then(() => ended.aborted || FirstDownload.end(userId))
  // The token is compared with the one in the user's record, which is among the fetches.
  const mayNotify = await permission
  if (mayNotify && !ended.aborted) await setUpNotifications()
}

/** Or one lost answer would leave a new device without its user's history. */
async function fetchAgain(lost: Fetch[], library: Promise<unknown>, ended: AbortSignal) {
  for (let tries = 0; lost.length > 0 && tries < MAX_RETRIES; tries++) {
    await nextChance(ended)
    if (ended.aborted) return
    library = library.catch(useExerciseStore.getState().refreshAsync)
    lost = await fetchAll(library, ended, lost)
  }
}

function introduceDevice(userId: string) {
  void attempt(updateVersion)
  void attempt(() => DeviceUtils.assignUserId(userId))
}

/** Keeps trying as long as the backend is out of reach. */
async function renewToken(ended: AbortSignal): Promise<boolean> {
  while (!ended.aborted) {
    try {
      await refreshToken()
      return true
    } catch (failure) {
      // Any other refusal is not the backend's, but that of a hotel's network, say.
      if (failure instanceof Response && failure.status === 401) break
      await nextChance(ended)
    }
  }
  return false
}

function nextChance(ended: AbortSignal) {
  return new Promise<void>((resolve) => {
    function look() {
      if (!isOnline() && !ended.aborted) return
      stopListening()
      timers.clear(timer)
      ended.removeEventListener('abort', look)
      resolve()
    }
    const stopListening = network.onChange(look)
    const timer = timers.setTimeout(look, RETRY_DELAY)
    ended.addEventListener('abort', look)
  })
}
