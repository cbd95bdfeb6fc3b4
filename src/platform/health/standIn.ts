/*
 * Answers as if nothing could be done: no samples, and false for the rest.
 */
import type { Health } from './types'

const unavailable = () => Promise.resolve(false)

export const health: Health = {
  init: unavailable,
  activeEnergy: () => Promise.resolve([]),
  saveWorkout: unavailable,
  saveWeight: unavailable,
  saveBodyFat: unavailable,
}
