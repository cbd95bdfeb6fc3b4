import { NoAnswerError } from '#/api/noAnswerError'
import { SessionEndedError } from '#/api/sessionEndedError'
import { createListeners } from '#/utils/listeners'
import { errorReporter } from '../logging/errorReporter'
import { Toast } from './toast'

/** Hears when this device is known to show old data: the user has pressed something that is gone, say. */
export const shownIsOld = createListeners()

/** Whether the backend has no such record any more. Most likely another device has deleted it. */
export const isGone = (failure: unknown) =>
  failure instanceof Response && (failure.status === 404 || failure.status === 410)

/** For the place where the user pressed: keeps a trace of the failure, and says that there was one. */
export function reportFailure(failure: unknown) {
  if (failure instanceof SessionEndedError) return
  errorReporter.capture(failure)
  if (isGone(failure)) {
    Toast.error({ cause: 'gone' })
    shownIsOld.tell()
  } else {
    Toast.error({ cause: failure instanceof NoAnswerError ? 'offline' : undefined })
  }
}
