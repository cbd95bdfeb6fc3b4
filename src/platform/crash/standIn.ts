import { redact } from '../redact'
import type { Crash } from './types'

/** Failures go to the console; the steps before them would bury a test's own output. */
export const crash: Crash = {
  start() {},
  wrapRoot: (view) => view,
  capture: (failure) => console.error(redact.failure(failure)),
  addBreadcrumb() {},
  log() {},
  setUser() {},
  testCrash: () => false,
}
