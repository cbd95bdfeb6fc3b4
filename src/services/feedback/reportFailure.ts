import { NoAnswerError } from '#/api/noAnswerError'
import { SessionEndedError } from '#/api/sessionEndedError'
import { errorReporter } from '../logging/errorReporter'
import { Toast } from './toast'

/** For the place where the user pressed: keeps a trace of the failure, and says that there was one. */
export function reportFailure(failure: unknown) {
  if (failure instanceof SessionEndedError) return
  errorReporter.capture(failure)
  Toast.error({ isOffline: failure instanceof NoAnswerError })
}
