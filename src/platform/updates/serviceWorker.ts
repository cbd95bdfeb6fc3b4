import { crash } from '#/platform/crash'
import type { Maybe } from '../common'

/** Fetching the whole app can wait until the first screen has what it needs. */
const HEAD_START = 1500
const LONGEST_PAUSE = 600_000

let registration: Promise<Maybe<ServiceWorkerRegistration>> | undefined

/** The app's one service worker, which may still be installing; null where there is none. */
export function registerWorker() {
  registration ??= register()
  return registration
}

async function register() {
  // Pages without encryption, such as another machine's in the local network, have no workers.
  if (!('serviceWorker' in navigator)) return null
  try {
    return await navigator.serviceWorker.register('/serviceWorker.js')
  } catch (failure) {
    crash.capture(failure)
    registration = undefined
    return null
  }
}

/** Resolves when the next page that is loaded will be the newest. Rejects without a connection. */
export async function fetchNewVersion() {
  const found = await registerWorker()
  await found?.update()
  const worker = found?.installing ?? found?.waiting
  if (!worker) return
  await new Promise<void>((resolve, reject) => {
    worker.addEventListener('statechange', () => {
      if (worker.state === 'activated') resolve()
      if (worker.state === 'redundant') reject(new Error('The new version could not be fetched.'))
    })
  })
}

/**
 * An app on a home screen stays open for weeks, so it also looks whenever it is brought back. `isBusy`
 * tells whether a weak line still has to bring what the user waits for.
 */
export function keepAppOnDevice(isBusy: () => boolean) {
  let pause = HEAD_START
  let timer = setTimeout(look, pause)

  function look() {
    if (isBusy()) timer = setTimeout(look, HEAD_START)
    else if (!document.hidden) fetchNewVersion().catch(lookAgainLater)
  }

  // One lost request among hundreds ends an installation, and the first one takes its
  // registration with it.
  function lookAgainLater() {
    if (!navigator.onLine) return
    registration = undefined
    clearTimeout(timer)
    pause = Math.min(2 * pause, LONGEST_PAUSE)
    timer = setTimeout(look, pause)
  }

  document.addEventListener('visibilitychange', look)
  addEventListener('online', look)
}
