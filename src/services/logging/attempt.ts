import { errorReporter } from './errorReporter'

/** For a step whose failure is worth a report, but must not keep the next from running. */
export async function attempt(step: () => unknown) {
  try {
    await step()
  } catch (failure) {
    errorReporter.capture(failure)
  }
}
