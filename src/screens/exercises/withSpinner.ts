import { GlobalSpinner } from '#/services/feedback/globalSpinner'
import { Toast } from '#/services/feedback/toast'
import { errorReporter } from '#/services/logging/errorReporter'

/** Blocks the screen while the work runs, and says so if it fails. Never rejects. */
export async function withSpinner(work: () => Promise<unknown>, failureText?: string) {
  GlobalSpinner.show()
  try {
    await work()
  } catch (failure) {
    errorReporter.capture(failure)
    Toast.error({ text: failureText })
  } finally {
    GlobalSpinner.hide()
  }
}
