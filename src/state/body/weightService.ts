import type { WeightMeasurementDto } from '#/api'
import { NOTIFICATION } from '#/services/notifications/ids'
import { max, orderBy } from '#/utils/lists'
import { roundTo } from '#/workout/arithmetic/numbers'
import { POUND } from '#/workout/arithmetic/units'

type Entry = WeightMeasurementDto

export type WeightResult = 'UP' | 'DOWN' | 'EQUAL'

/** In kilograms, as all weights here. */
export interface WeightComparison {
  increase: WeightResult
  /** The goal was reached from its other side, and both entries have the same one. */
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

function compare(current: Entry, previous?: Entry): WeightComparison {
  const weightRaise = previous ? difference(current.weight, previous.weight) : 0
  return {
    increase: roundTo(weightRaise, 1) === 0 ? 'EQUAL' : weightRaise > 0 ? 'UP' : 'DOWN',
    goalAchieved: reachesGoal(current, previous),
    leftToGoal: goalRemaining(current),
    weightRaise,
  }
}

/** The weight has reached its goal, or moved towards it. */
export function isProgress({ increase, leftToGoal, goalAchieved }: WeightComparison) {
  return goalAchieved || increase === (leftToGoal > 0 ? 'UP' : 'DOWN')
}

function reachesGoal(current: Entry, previous?: Entry) {
  if (!current.goal || previous?.goal !== current.goal) return false
  const [side, before] = [current, previous].map((entry) => Math.sign(goalRemaining(entry)))
  return before !== 0 && side !== before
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

/** The first entry of the latest stretch of entries that share one goal. */
function getLastStartPoint(history: readonly Entry[]) {
  let first: Entry | undefined
  for (const entry of orderBy(history, ({ createdAt }) => createdAt)) {
    if (!first?.goal || first.goal !== entry.goal) first = entry
  }
  return first
}

const congratulations = [
  NOTIFICATION.WEIGHT_ACHIEVED_0,
  NOTIFICATION.WEIGHT_ACHIEVED_1,
  NOTIFICATION.WEIGHT_ACHIEVED_2,
  NOTIFICATION.WEIGHT_ACHIEVED_3,
]

/** The notification for an entry that reaches the goal, after these earlier ones (newest first). */
export function congratulationFor(added: Entry, history: readonly Entry[]) {
  if (!reachesGoal(added, history[0])) return undefined
  const earlier = history.filter((entry, index) => reachesGoal(entry, history[index + 1])).length
  return congratulations[Math.max(earlier - 1, 0) % congratulations.length]
}
