import { NoAnswerError } from '#/api/noAnswerError'
import { SessionEndedError } from '#/api/sessionEndedError'
import { createListeners } from '#/utils/listeners'
import { errorReporter } from '../logging/errorReporter'
import { Toast, type ToastOptions } from './toast'

/** Hears when this device is known to show old data: the user has pressed something that is gone, say. */
export const shownIsOld = createListeners()

/** By status, because a proxy in front of the backend refuses with a page, which has no code. */
const causes: Partial<Record<number, ToastOptions['cause']>> = {
  404: 'gone',
  410: 'gone',
  413: 'too_large',
  415: 'invalid_extension',
  502: 'server_is_down',
  503: 'server_is_down',
  504: 'server_is_down',
}

/** For what the app finds out by itself, where the backend would answer with another refusal. */
export class GoneError extends Error {
  override readonly name = 'GoneError'
}

export function causeOf(failure: unknown): ToastOptions['cause'] {
  if (failure instanceof NoAnswerError) return 'offline'
  if (failure instanceof GoneError) return 'gone'
  return failure instanceof Response ? causes[failure.status] : undefined
}

/** Whether the backend has no such record any more. Most likely another device has deleted it. */
export const isGone = (failure: unknown) => causeOf(failure) === 'gone'

/** For the place where the user pressed: keeps a trace of the failure, and says that there was one. */
export function reportFailure(failure: unknown) {
  if (failure instanceof SessionEndedError) return
  errorReporter.capture(failure)
  Toast.error({ cause: causeOf(failure) })
  if (isGone(failure)) shownIsOld.tell()
}
