import type { WeightMeasurementDto } from '#/api'
import { NOTIFICATION } from '#/services/notifications/ids'
import { max, orderByDescending } from '#/utils/lists'
import { roundTo } from '#/workout/arithmetic/numbers'
import { POUND } from '#/workout/arithmetic/units'

type Entry = WeightMeasurementDto

export type WeightResult = 'UP' | 'DOWN' | 'EQUAL'

/** In kilograms, as all weights here. */
export interface WeightComparison {
  increase: WeightResult
  /** The weight is at its goal or beyond it, seen from the start point. */
  goalAchieved: boolean
  /** Negative above the goal. */
  leftToGoal: number
  weightRaise: number
}

/** Both are counted downwards from the start point: their quotient is the share that is done. */
export interface WeightProgress {
  start: number
  end: number
}

export const WeightService = {
  compare,
  /** The entry at this place with the one before it. The history is newest first. */
  compareAt: (history: readonly Entry[], index: number) =>
    compare(history[index]!, history[index + 1], startPointAt(history, index)),
  tryCompare: (current?: Entry, previous?: Entry) =>
    current && previous ? compare(current, previous) : undefined,
  goalRemaining,
  absGoalRemaining: (entry?: Entry) => (entry ? Math.abs(goalRemaining(entry)) : 0),
  getCurrentMeasure,
  getLastStartPoint,

  getCurrentProgress(history: readonly Entry[]): WeightProgress {
    const [current, first] = [getCurrentMeasure(history), getLastStartPoint(history)]
    if (!current || !first) return { start: 0, end: 0 }
    return { start: first.weight - current.weight, end: first.weight - (first.goal ?? 0) }
  },
}

function compare(current: Entry, previous?: Entry, start = previous): WeightComparison {
  const weightRaise = previous ? difference(current.weight, previous.weight) : 0
  return {
    increase: roundTo(weightRaise, 1) === 0 ? 'EQUAL' : weightRaise > 0 ? 'UP' : 'DOWN',
    goalAchieved: hasReachedGoal(current, start),
    leftToGoal: goalRemaining(current),
    weightRaise,
  }
}

/** The weight has reached its goal, or moved towards it. */
export function isProgress({ increase, leftToGoal, goalAchieved }: WeightComparison) {
  return goalAchieved || increase === (leftToGoal > 0 ? 'UP' : 'DOWN')
}

/** Whoever started at the goal wants to keep it, and reaches nothing by leaving it. */
function hasReachedGoal(current: Entry, start?: Entry) {
  if (!current.goal || start?.goal !== current.goal) return false
  const sideOf = (entry: Entry) => Math.sign(goalRemaining(entry))
  return sideOf(start) !== 0 && sideOf(start) !== sideOf(current)
}

/** Kilograms have no exact counterpart in pounds, so the goal is reached where both read the same. */
function goalRemaining({ weight, goal }: Entry) {
  const left = difference(goal ?? 0, weight)
  return roundTo(left * POUND, 1) === 0 ? 0 : left
}

/** Fine enough for a pound to stay a pound. */
function difference(kilograms: number, less: number) {
  return roundTo(kilograms - less, 4)
}

function getCurrentMeasure(history: readonly Entry[]) {
  return max(history, ({ createdAt }) => createdAt)
}

function getLastStartPoint(history: readonly Entry[]) {
  return startPointAt(
    orderByDescending(history, ({ createdAt }) => createdAt),
    0,
  )
}

/** The first entry of the stretch that shares the goal of the one at this place. */
function startPointAt(newestFirst: readonly Entry[], index: number) {
  const goal = newestFirst[index]?.goal
  let first = index
  while (goal && newestFirst[first + 1]?.goal === goal) first++
  return newestFirst[first]
}

const congratulations = [
  NOTIFICATION.WEIGHT_ACHIEVED_0,
  NOTIFICATION.WEIGHT_ACHIEVED_1,
  NOTIFICATION.WEIGHT_ACHIEVED_2,
  NOTIFICATION.WEIGHT_ACHIEVED_3,
]

/** The notification for an entry that reaches the goal, after these earlier ones (newest first). */
export function congratulationFor(added: Entry, history: readonly Entry[]) {
  const all = [added, ...history]
  const achieved = all.map((_, index) => WeightService.compareAt(all, index).goalAchieved)
  // Who stays beyond the goal has arrived once.
  const [arrives, ...before] = achieved.map((isThere, index) => isThere && !achieved[index + 1])
  const earlier = before.filter(Boolean).length
  return arrives ? congratulations[Math.max(earlier - 1, 0) % congratulations.length] : undefined
}
