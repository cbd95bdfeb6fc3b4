import type { Realtime } from './types'

const unavailable = () => Promise.reject(new Error('No realtime service on this device'))

export const realtime: Realtime = {
  init: unavailable,
  connect: unavailable,
  disconnect: unavailable,
  subscribe: unavailable,
  unsubscribe: unavailable,
  getChannel: () => null,
  createConnection: () => realtime,
}
