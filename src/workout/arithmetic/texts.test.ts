/*
 * Checks the texts for durations, ranges, sets and headers. The English dictionary is loaded first
 * because much of the wording comes from it. The last test reads the weight unit from the shared
 * user store: it starts in kilograms, switches to pounds halfway and leaves it so, which a test
 * added after it would notice.
 */
import { beforeAll, expect, it } from 'vitest'
import type { SetUnit } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { en } from '#/localization/dictionaries/en'
import { i18n } from '#/localization/i18n'
import {
  displayDuration,
  displayDurationInMinutes,
  displayDurationMinutes,
  displayDurationSeconds,
  displayFullSummaryDuration,
} from './durations'
import { unitsFormatter } from './unitsFormatter'
import { getUnitsHeaderText, getUnitValue, getUnitValues } from './unitTexts'

beforeAll(() => {
  i18n.dictionary = en
})

const hour = 3_600_000

// The first and the last function take minutes, the others milliseconds. Seconds are rounded down,
// also below zero: 65,999 ms stays 1:05, while -59,500 ms becomes -60 seconds and reads -1:00. The
// space after full hours is part of the expected text.
it.each([
  [displayDuration, 0, '0min'],
  [displayDuration, 60, '1hr '],
  [displayDuration, 119.6, '2hrs '],
  [displayDuration, 135, '2hrs 15min'],
  [displayDurationInMinutes, -5 * 60_000, '05 min'],
  [displayDurationMinutes, 1.5 * hour, '01:30'],
  [displayDurationMinutes, -0.5 * hour, '-00:30'],
  [displayDurationSeconds, 65_999, '1:05'],
  [displayDurationSeconds, 3_725_000, '1:02:05'],
  [displayDurationSeconds, 0, '0:00'],
  [displayDurationSeconds, -1, '-0:01'],
  [displayDurationSeconds, -59_500, '-1:00'],
  [displayFullSummaryDuration, 0.5, '0 minutes'],
  [displayFullSummaryDuration, 61.5, '1 hour and 1 minute'],
  [displayFullSummaryDuration, 120, '2 hours '],
])('%o writes %d as %j', (display, duration, text) => {
  expect(display(duration)).toBe(text)
})

const lift = { units: ['WEIGHT', 'REPS'] as SetUnit[] }
const plank = { units: ['TIME'] as SetUnit[] }

it('writes ranges of repetitions, times and weights', () => {
  const { formatRangeRepsOrTime, formatRangeWeight } = unitsFormatter
  expect(formatRangeRepsOrTime(8, 12, lift)).toBe('8 - 12 reps')
  expect(formatRangeRepsOrTime(1, 3, lift)).toBe('1 - 3 reps')
  expect(formatRangeRepsOrTime('1', '1', lift)).toBe('1 rep')
  // Zero is a bound like another one; only null and undefined count as not given.
  expect(formatRangeRepsOrTime(0, undefined, lift)).toBe('0 reps')
  expect(formatRangeRepsOrTime(null, undefined, lift)).toBeUndefined()
  expect(formatRangeRepsOrTime(60_000, 90_000, plank)).toBe('01:00 - 01:30')
  expect(formatRangeWeight(60, 70, 'KG')).toBe('60 - 70 kg')
  // Equal bounds are written once: 60 * 2.20462262 = 132.277, rounded to 132.28.
  expect(formatRangeWeight(60, 60, 'LB')).toBe('132.28 lb')
})

it('writes sets and their headers in the unit of the user', () => {
  const set = { weight: '80', reps: '10' }
  expect(getUnitValues(lift.units, set)).toBe('80 x 10')
  useUserStore.getState().setUser({ weightUnit: 'LB' })
  expect(getUnitValue('WEIGHT', set)).toBe('176.37 lb')
  expect(getUnitsHeaderText({ ...lift, weightType: 'ASSISTED_WEIGHT' })).toBe('-LB x REPS')
  expect(getUnitsHeaderText(plank)).toBe('TIME')
})
