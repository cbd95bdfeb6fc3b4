import { createConnection } from './connection'
import type { Realtime } from './types'

export const realtime: Realtime = { ...createConnection(), createConnection }
