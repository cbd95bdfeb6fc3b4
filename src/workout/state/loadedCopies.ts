import type { CurrentWorkout } from './types'

/** Workouts and routines as their editors loaded them. Any other copy holds unsaved changes. */
export const loadedCopies = new WeakSet<CurrentWorkout>()
