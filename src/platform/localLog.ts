import { storage } from '#/platform/storage'
import { redact } from './redact'

const limits = { events: 500, breadcrumbs: 150, failures: 50 }

type LogKind = keyof typeof limits

interface LogEntry {
  at: number
  title: string
  details?: unknown
}

const memory: Record<'events' | 'breadcrumbs', LogEntry[]> = { events: [], breadcrumbs: [] }
const FAILURES = 'failures'
const disk = storage.instance('local-log')

function entries(kind: LogKind): LogEntry[] {
  if (kind !== 'failures') return memory[kind]
  return JSON.parse(disk.getString(FAILURES) ?? '[]')
}

/** What the hosted services would be told, kept on the device for the developer tools. */
export const localLog = {
  add(kind: LogKind, title: string, details?: object) {
    const entry = { at: Date.now(), title: redact.text(title), details: redact.data(details) }
    const kept = [...entries(kind), entry].slice(-limits[kind])
    // Failures outlive the crash that they may end in.
    if (kind === 'failures') disk.set(FAILURES, JSON.stringify(kept))
    else memory[kind] = kept
  },
  /** The newest first. */
  recent: (kind: LogKind): LogEntry[] => entries(kind).toReversed(),
  clear() {
    memory.events = []
    memory.breadcrumbs = []
    disk.delete(FAILURES)
  },
}
