import { timers } from '#/platform/timers'

/** Timers that keep their deadline while the app is in the background. */
export const BackgroundTimer = {
  setTimeout: timers.setTimeout,
  clearTimeout: timers.clear,
}
