import { navigationRef } from '#/navigation/navigationService'

let shown: { key?: string; since: number } = { since: 0 }

/** Which screen the user has in front, and since when, on the clock of the browser's events. */
export function frontScreen() {
  const key = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined
  if (key !== shown.key) shown = { key, since: performance.now() }
  return shown
}

navigationRef.addListener('state', frontScreen)
