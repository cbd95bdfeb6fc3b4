/*
 * Makes up half a year of body data for the sample lifter, with formulas over the week number
 * instead of stored tables. Both functions walk the same weeks and turn each into a time through
 * `timeOf`, so weights and measurements fall on the same mornings. The bands must stay in
 * ascending order, as `bandsFor` searches them from the end.
 */
import type { MeasureMuscleGroup } from '#/api/generated/body'
import type { CreateBand } from '#/api/generated/training'
import { range } from '#/utils/lists'
import { roundTo } from '#/workout/arithmetic/numbers'
import { timeOf, weekCount } from './calendar'

/** The lightest first. */
export const sampleBands: CreateBand[] = [
  { name: 'Yellow', weight: 5, color: 'rgb(250, 204, 21)', description: 'For the shoulders' },
  { name: 'Red', weight: 10, color: 'rgb(239, 68, 68)' },
  { name: 'Blue', weight: 20, color: 'rgb(59, 130, 246)', description: 'The long one' },
]

/** Once a week, oldest first: slowly heavier, and a little leaner. */
export function sampleWeights(now: number) {
  // The sine only makes the line uneven: week 0 gives 76.4, week 25 about 80.0.
  return range(weekCount).map((week) => ({
    createdAt: timeOf(now, { week, day: 6, hour: 7 }),
    weight: roundTo(76.4 + week * 0.15 + Math.sin(week * 1.9) * 0.4, 1),
    goal: 82,
    bodyfat: week % 5 === 0 ? roundTo(18.5 - week * 0.07, 1) : undefined,
  }))
}

/** Centimetres at the start and at the end. */
const circumferences: [MeasureMuscleGroup, number, number][] = [
  ['CHEST', 99, 103.5],
  ['SHOULDERS', 116, 120.5],
  ['WAIST', 84, 83],
  ['LEFT_BICEPS', 34.2, 36.3],
  ['RIGHT_BICEPS', 34.6, 36.6],
  ['LEFT_HIGH_THIGH', 56, 59.2],
  ['RIGHT_HIGH_THIGH', 56.4, 59.4],
]

/** Every fifth week, oldest first. */
export function sampleMeasurements(now: number) {
  // Weeks 0, 5, 10, 15, 20 and 25 give 42 records. The exponent puts more of the change early: by
  // week 5 the chest has 28% of its gain, 100.2.
  return range(weekCount)
    .filter((week) => week % 5 === 0)
    .flatMap((week) =>
      circumferences.map(([bodyPart, from, to]) => ({
        createdAt: timeOf(now, { week, day: 6, hour: 7 }),
        bodyPart,
        circumference: roundTo(from + (to - from) * (week / (weekCount - 1)) ** 0.8, 1),
      })),
    )
}
