/*
 * Checks the rest and metric rules for three roles, and the order of the numbers in the table of
 * volume landmarks.
 */
import { expect, it } from 'vitest'
import { advancedHypertrophyVolumeGuidelines } from './volumeGuidelines'
import { getMetricForExerciseType, getRestTimeForExerciseType } from './workoutBuilder'

// The first row shows that an accessory exercise ignores the workout type, the last what applies
// without one.
it.each([
  [{ isAccessory: true, workoutType: 'power' }, 90_000, 'WEIGHT_DIFF'],
  [{ isAccessory: false, workoutType: 'power' }, 180_000, 'ONE_REP_MAX'],
  [{ isAccessory: false }, 120_000, 'TOTAL_VOLUME'],
] as const)('%o rests %i and is measured by %s', (role, rest, metric) => {
  expect(getRestTimeForExerciseType(role)).toBe(rest)
  expect(getMetricForExerciseType(role)).toBe(metric)
})

it('has volume landmarks that never fall within a record', () => {
  const levels = Object.values(advancedHypertrophyVolumeGuidelines).flatMap((type) =>
    Object.values(type),
  )
  for (const record of levels.flatMap((level) => Object.values(level))) {
    const values = Object.values(record).flatMap(({ min, max }) => [min, max])
    // Compared with a sorted copy; equal neighbours pass, as adjacent ranges share a joint. The
    // check relies on `landmarks` listing its ranges from MV to MRV.
    expect(values).toEqual(values.toSorted((a, b) => a - b))
  }
})
