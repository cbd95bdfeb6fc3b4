import { useState } from 'react'
import { reportFailure } from '#/services/feedback/reportFailure'

/** For a button that waits for the backend: whether it does, and how to start. A failure is told. */
export function useBusy() {
  const [isBusy, setBusy] = useState(false)

  async function run(task: () => Promise<unknown>) {
    setBusy(true)
    try {
      await task()
    } catch (failure) {
      reportFailure(failure)
    } finally {
      setBusy(false)
    }
  }

  return [isBusy, run] as const
}
