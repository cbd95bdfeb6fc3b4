import { errorReporter } from '#/services/logging/errorReporter'

const PAUSE = 2000

/** For what the app can't do without: a script that a bad connection loses is fetched again. */
export async function untilLoaded<Part>(load: () => Promise<Part>): Promise<Part> {
  for (let isReported = false; ; isReported = true) {
    try {
      return await load()
    } catch (failure) {
      if (!isReported) errorReporter.capture(failure)
      await new Promise((resolve) => setTimeout(resolve, PAUSE))
    }
  }
}
