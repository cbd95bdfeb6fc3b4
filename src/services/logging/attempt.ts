import { errorReporter } from './errorReporter'

/**
 * For a step whose failure is worth a report, but must not keep the next from running. Gives the
 * failure, if there was one.
 */
export async function attempt(step: () => unknown): Promise<unknown> {
  try {
    await step()
  } catch (failure) {
    errorReporter.capture(failure)
    return failure
  }
}
