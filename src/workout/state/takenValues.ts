import { readNumber } from '../arithmetic/numbers'
import type { WorkoutSetState } from './types'

export function noteTaken(set: WorkoutSetState, name: 'reps' | 'weight') {
  if (set[name] !== null) set.taken = { ...set.taken, [name]: set[name] }
}

/** A 0 that has come along with copied repetitions doesn't tell that weights are typed there. */
export function noteCopiedWeight(set: WorkoutSetState) {
  if (!readNumber(set.weight)) noteTaken(set, 'weight')
}

/** For a tick that is taken back. Whatever was typed, also since then, stays. */
export function returnTaken(set: WorkoutSetState) {
  const { reps, weight } = set.taken ?? {}
  if (set.reps === reps) set.reps = null
  if (set.weight === weight) Object.assign(set, { weight: null, bandWeights: [] })
  delete set.taken
}
