/*
 * Rejects every capture, as there is no picture to give.
 */
import type { Capture } from './types'

export const capture: Capture = {
  view: () => Promise.reject(new Error('Nothing is drawn here')),
}
