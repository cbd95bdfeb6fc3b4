/*
 * Checks comparisons, progress and congratulations on short weight histories. The cases list
 * weight and goal oldest first, and history reverses them into the order the service expects, with
 * the day as id and time. Results gathered from such a history are turned back, so the expected
 * lists read in the order of the days.
 */
import { expect, it } from 'vitest'
import { range } from '#/utils/lists'
import { congratulationFor, isProgress, WeightService } from './weightService'

type Row = [weight: number, goal: number | null]

/** From rows that are oldest first to a history, which is newest first. */
const history = (...rows: Row[]) =>
  rows.map(([weight, goal], day) => ({ id: `${day}`, createdAt: day, weight, goal })).reverse()

it.each<{ name: string; rows: Row[]; increase: string; goalAchieved: boolean }>([
  { name: 'the first entry', rows: [[75, 75]], increase: 'EQUAL', goalAchieved: false },
  {
    name: 'landing on the goal',
    rows: [
      [80, 75],
      [75, 75],
    ],
    increase: 'DOWN',
    goalAchieved: true,
  },
  {
    name: 'passing it upwards',
    rows: [
      [74, 75],
      [76, 75],
    ],
    increase: 'UP',
    goalAchieved: true,
  },
  {
    name: 'a goal of 82 kg with a weight of 180.8 lb',
    rows: [
      [83, 82],
      [82.0095, 82],
    ],
    increase: 'DOWN',
    goalAchieved: true,
  },
  {
    name: 'a changed goal',
    rows: [
      [80, 75],
      [74, 74],
    ],
    increase: 'DOWN',
    goalAchieved: false,
  },
  {
    name: 'forty grams',
    rows: [
      [80.04, null],
      [80, null],
    ],
    increase: 'EQUAL',
    goalAchieved: false,
  },
])('compares $name', ({ rows, increase, goalAchieved }) => {
  const [current, previous] = history(...rows)
  // A single row leaves previous undefined, which gives EQUAL and no goal reached. At 82.0095 kg
  // about 0.02 lb remain to 82 kg, which rounds to 0 and counts as reached.
  expect(WeightService.compare(current!, previous)).toMatchObject({ increase, goalAchieved })
})

it.each([
  { goals: [], start: 0, end: 0 },
  { goals: [70, 70, 65, 65], start: 1, end: 13 },
  { goals: [70, 70, null, 65], start: 0, end: 12 },
])('counts progress from the last change of the goals $goals', ({ goals, ...progress }) => {
  const entries = history(...goals.map((goal, day): Row => [80 - day, goal]))
  // In the second case the weights are 80, 79, 78 and 77, and the goal of 65 begins at 78: 78 - 77
  // = 1 is done of 78 - 65 = 13. In the third the last entry is its own start, so 0 of 12.
  expect(WeightService.getCurrentProgress(entries)).toEqual(progress)
})

it.each([
  {
    name: 'losing',
    weights: [82, 79, 78, 81, 83, 80, 81],
    achieved: [79, 78, 80],
    praised: [79, 80],
  },
  {
    name: 'gaining',
    weights: [78, 81, 82, 79, 77, 80, 79],
    achieved: [81, 82, 80],
    praised: [81, 80],
  },
  { name: 'keeping', weights: [80, 82, 79, 80], achieved: [], praised: [] },
])('has achieved 80 when $name until it is left, and praises arriving', (row) => {
  // The leading entry has another goal, so the stretch for 80 starts at the first weight of the
  // row. When keeping, that start is the goal itself, and nothing counts as achieved.
  const entries = history([60, 70], ...row.weights.map((weight): Row => [weight, 80]))
  const weightsOf = (keep: (entry: (typeof entries)[number], index: number) => unknown) =>
    entries
      .filter(keep)
      .map(({ weight }) => weight)
      .reverse()
  expect(weightsOf((_, index) => WeightService.compareAt(entries, index).goalAchieved)).toEqual(
    row.achieved,
  )
  // Each entry is judged with only the earlier ones behind it. When losing, 78 is not praised
  // because 79 had already arrived.
  expect(weightsOf((entry, index) => congratulationFor(entry, entries.slice(index + 1)))).toEqual(
    row.praised,
  )
})

it('takes turns with its congratulations', () => {
  const swinging = range(12).map((day): Row => [day % 2 ? 74 : 76, 75])
  const ids = swinging.map((_, last) => {
    const [added, ...earlier] = history(...swinging.slice(0, last + 1))
    return congratulationFor(added!, earlier)
  })
  // Every second day arrives at the goal. The first two arrivals share an id, because the count of
  // earlier ones is lowered by one but not below 0; the sixth gives 4 % 4 = 0 and starts over.
  expect(ids.filter(Boolean)).toEqual(['320', '320', '321', '322', '323', '320'])
})

it.each([
  [80, 78, true],
  [70, 72, true],
  [74, 76, true],
  [78, 80, false],
  [72, 70, false],
  [75, 76, false],
])('with a goal of 75, going from %d to %d is progress: %s', (before, now, expected) => {
  const [current, previous] = history([before, 75], [now, 75])
  // From 75 to 76 the start is the goal itself, so nothing is achieved, and the weight moves up
  // where only down would be progress.
  expect(isProgress(WeightService.compare(current!, previous))).toBe(expected)
})
