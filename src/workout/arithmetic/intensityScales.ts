import type { ProgramLoadIndicator } from '#/api'

type Intensity = number | null | undefined

/**
 * The percentage of the one-rep max that a set at some RPE needs. A repetition more weighs as much
 * as a whole point of RPE, so one series serves them all: half a point is one place. The last value
 * only ends the range of the one before it.
 */
const RPE_TO_1RM = [
  100, 97.8, 95.5, 93.9, 92.2, 90.7, 89.2, 87.8, 86.3, 85, 83.7, 82.4, 81.1, 79.9, 78.6, 77.4, 76.2,
  75.1, 73.9, 72.3, 70.7, 69.4, 68, 66.7, 65.3, 64, 62.6, 61.3, 59.9, 58.6, 57.4, 56.1,
]

/** From the hardest effort to the lightest. */
export const RPE_VALUES = [10, 9.5, 9, 8.5, 8, 7.5, 7, 6.5, 6]

/** null outside 1 to 12 repetitions and off the scale of RPE values. */
export function percentOf1RM(reps: number, rpe: Intensity): number | null {
  const place = RPE_VALUES.indexOf(rpe ?? Number.NaN)
  if (place === -1 || !Number.isInteger(reps) || reps < 1 || reps > 12) return null
  return RPE_TO_1RM[2 * (reps - 1) + place] ?? null
}

function getRIRFromRPE(rpe: Intensity): number | null {
  return typeof rpe === 'number' && RPE_VALUES.includes(rpe) ? 10 - rpe : null
}

function getRPEFromRIR(rir: Intensity): number | null {
  return typeof rir === 'number' && RPE_VALUES.includes(10 - rir) ? 10 - rir : null
}

/** Logged sets hold an RPE; repetitions in reserve are only shown and typed. */
export const intensityScaleUtils = { getRIRFromRPE, getRPEFromRIR }

const get1RMFromRPE = (rpe: Intensity, reps: number) => percentOf1RM(reps, rpe)

/** The lowest RPE whose own percentage reaches this one; null beyond both ends of the scale. */
function getRPEFrom1RM(percent: Intensity, reps: number): number | null {
  if (typeof percent !== 'number' || percent > 100) return null
  const place = RPE_TO_1RM.findIndex((limit) => limit < percent) - 1
  return RPE_VALUES[place - 2 * (reps - 1)] ?? null
}

const toRPE = { RPE: same, RIR: getRPEFromRIR, ONE_RM: getRPEFrom1RM }
const fromRPE = { RPE: same, RIR: getRIRFromRPE, ONE_RM: get1RMFromRPE }

function same(rpe: Intensity): number | null {
  return rpe ?? null
}

/** A percentage is that of the set's own repetitions; one that plans none counts as a single. */
export function convertIntensity({
  from,
  to,
  value,
  reps,
}: {
  from: ProgramLoadIndicator | null | undefined
  to: ProgramLoadIndicator | null | undefined
  value: Intensity
  reps?: number | null
}): number | null {
  if (from === to) return value ?? null
  const count = reps || 1
  return from && to ? fromRPE[to](toRPE[from](value, count), count) : null
}
