import { localLog } from '../localLog'
import { redact } from '../redact'
import type { Crash } from './types'

let user: Record<string, string> | undefined

function record(failure: unknown, answer?: { code: unknown }) {
  try {
    const { title, ...details } = redact.failure(failure)
    localLog.add('failures', title, { ...details, ...answer, user })
  } catch {
    // Storage is full or closed, and a report of that would end here again.
  }
}

async function recordResponse(response: Response) {
  try {
    const { code } = await response.clone().json()
    record(response, { code })
  } catch {
    record(response)
  }
}

/** Keeps on the device what a crash-report service would get. */
export const localCrash: Crash = {
  start() {},
  wrapRoot: (view) => view,
  capture(failure) {
    if (failure instanceof Response) void recordResponse(failure)
    else record(failure)
  },
  addBreadcrumb({ message = '', data, ...labels }) {
    localLog.add('breadcrumbs', message, { ...data, ...labels })
  },
  // Whoever logs a line also adds it as a breadcrumb.
  log() {},
  setUser(id, attributes) {
    user = id === null ? undefined : { id, ...attributes }
  },
  testCrash(kind) {
    if (kind === 'native') return false
    setTimeout(() => {
      throw new Error('Test crash')
    })
    return true
  },
}
