import { produce } from 'immer'
import { maybe } from '#/services/storage/shapes'
import { renumber, repairSupersets } from '../arithmetic/supersets'
import type { WorkoutState } from './types'

const typed = (value: unknown) => value === null || typeof value !== 'object'
const result = { bandWeights: Array.isArray, reps: typed, weight: typed }
const setShape = {
  ...result,
  goal: maybe({ ...result, bandWeights: maybe(Array.isArray) }),
  prevResult: maybe({ ...result, units: Array.isArray }),
}

/** What a workout on the device needs to go on. */
export const workoutShapes = {
  workout: {
    name: maybe(''),
    notes: maybe(''),
    startedAt: maybe(0),
    movedFrom: maybe(0),
    loggedAt: maybe(0),
    pausedFor: maybe(0),
    exercises: [{ exerciseId: '', units: Array.isArray, notes: maybe(''), sets: [setShape] }],
  },
  progresses: [{ exerciseId: '', set: {} }],
  planSession: maybe({ daySequence: 0 }),
} as const

/** Damaged rows are left out, and the others must know their places. */
export const withoutGaps = ({ workout }: WorkoutState) => ({
  workout: produce(workout, ({ exercises }) => {
    repairSupersets(exercises)
    renumber(exercises)
  }),
})
