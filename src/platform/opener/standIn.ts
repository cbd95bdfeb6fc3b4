/*
 * Refuses every address with one shared error, which the working openers use as well.
 */
import type { Opener } from './types'

export const cannotOpen = () => Promise.reject(new Error('Provided URL can not be handled'))

export const opener: Opener = {
  canOpen: () => Promise.resolve(false),
  open: cannotOpen,
  sms: cannotOpen,
  call: cannotOpen,
  openSettings: () => Promise.resolve(false),
}
