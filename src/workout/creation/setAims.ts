// What stands in grey beside a set and in its cells, however the workout began or was changed since. A set
// keeps its last result and what was planned for it. What it asks for is worked out from these and from the
// sets above, anew after each action, so that it follows whatever is typed there.
import type { SetType, SetUnit, WorkoutExerciseDto } from '#/api'
import { isEqualWith } from '#/utils/records'
import { differInUnits, isWeightUnit } from '../arithmetic/exerciseUnits'
import { readNumber } from '../arithmetic/numbers'
import { loggedValues, plannedOf } from '../state/building'
import type { WorkoutContext } from '../state/context'
import type {
  CurrentWorkout,
  PreviousResult,
  WorkoutExerciseState,
  WorkoutSetGoal,
  WorkoutSetState,
} from '../state/types'
import { getExercisesWithPrevious } from './loggedRows'

/** An exercise as it was logged the last time. */
export type LastTime = Pick<WorkoutExerciseDto, 'units' | 'sets'>

type Units = readonly SetUnit[]

const isWarmUp = (type?: SetType) => type === 'WARM_UP'
const isDropSet = (type?: SetType) => type === 'DROPSET'
const areAlike = (type?: SetType, other?: SetType) => isWarmUp(type) === isWarmUp(other)
export const areOfOneKind = (type?: SetType, other?: SetType) =>
  areAlike(type, other) && isDropSet(type) === isDropSet(other)

/** Of the others those that the set at the index goes by: warm-ups and drop sets are none for working sets. */
export function ofSameKind<Other extends { type?: SetType }>(
  sets: readonly { type?: SetType }[],
  index: number,
  others: readonly Other[],
) {
  const isAlike = ({ type }: { type?: SetType }) => areOfOneKind(type, sets[index]?.type)
  return { place: sets.slice(0, index).filter(isAlike).length, same: others.filter(isAlike) }
}

/** `sets` are those of the workout: only their types count. */
export function lastResult(
  last: LastTime | undefined,
  sets: readonly { type?: SetType }[],
  index: number,
): PreviousResult {
  const { place, same } = ofSameKind(sets, index, last?.sets ?? [])
  return { ...loggedValues(same[place]), units: last?.units ?? [] }
}

/** The log that the previous results of a row come from: a set that is added has its own there. */
export function lastTimeOf(
  { exercises, pupilId }: CurrentWorkout,
  row: WorkoutExerciseState,
  { history, successors }: Pick<WorkoutContext, 'history' | 'successors'>,
): LastTime | undefined {
  const logs = history(pupilId).filter(({ startedAt }) => startedAt === row.goalDateTime)
  const rows = exercises.map(({ exerciseId }) => ({ id: exerciseId }))
  return getExercisesWithPrevious(rows, logs, successors)[exercises.indexOf(row)]?.log?.row
}

/**
 * For a set that has got another type: last results may move. One that has become a warm-up, or is none any more,
 * has a goal of its own as either. Only the weight goes if it never was one.
 */
export function aimAsType(
  { sets }: WorkoutExerciseState,
  setIndex: number,
  before: SetType,
  last: LastTime | undefined,
) {
  const set = sets[setIndex]
  if (!set || set.type === before) return
  if (last) {
    for (const [index, each] of sets.entries()) each.prevResult = lastResult(last, sets, index)
  }
  const { goal, otherGoal, prevResult } = set
  if (!goal) return
  goal.isOfDropSet ??= isDropSet(before)
  if (areAlike(set.type, before)) return
  const planned = plannedOf(goal)
  const reps = planned.reps ?? (prevResult?.reps ? null : goal.reps)
  set.goal = otherGoal ?? { ...planned, isAdded: false, weight: null, bandWeights: [], reps }
  set.otherGoal = goal
}

/** The row with what its sets ask for now; the same one if they did so before. */
export function withAims(row: WorkoutExerciseState): WorkoutExerciseState {
  const sets: WorkoutSetState[] = []
  for (const set of row.sets) sets.push(withAim(set, sets, row.units))
  return sets.some((set, index) => set !== row.sets[index]) ? { ...row, sets } : row
}

function withAim(set: WorkoutSetState, before: readonly WorkoutSetState[], units: Units) {
  const { goal, type } = set
  // In an editor, there is nothing to aim at.
  if (!goal) return set
  const goesOn = goal.isAdded && !isWarmUp(type)
  // A drop set tells only another one what to weigh, or an added set if there is no other working set.
  const others = isDropSet(type) ? before : before.filter((other) => !isDropSet(other.type))
  const telling = goesOn && others.every((other) => isWarmUp(other.type)) ? before : others
  const above = telling.findLast((other) => goesOn || areAlike(other.type, type))
  // An added set that has come to be the first one goes on asking for the same.
  if (goal.isAdded && !above) return set
  const aims = aimsToday(set, goal, above, units)
  if (isEqualWith(aims, aimsIn(goal))) return set
  return { ...set, goal: { ...goal, ...aims, planned: aimsIn(goal.planned ?? goal) } }
}

function aimsToday(
  set: WorkoutSetState,
  goal: WorkoutSetGoal,
  above: WorkoutSetState | undefined,
  units: Units,
): Aims {
  const { isAdded, minReps, maxReps, planned = goal } = goal
  // Nothing was planned for an added set: the last time tells how it differs from the one above.
  const loadOf = isAdded ? lastAims : ownLoad
  const own = loadOf(set, units)
  const its = above && areAlike(above.type, set.type) ? loadOf(above, units) : undefined
  // A 0 may only have been passed on the way: it counts once the set was done with it.
  const isKnown = Number(above?.weight) || (above?.weight && above.reps)
  const today = isKnown ? above : above?.goal
  const isLed = isLedBy(today, own, its)
  // The weight of a drop set is better than none.
  const told = [isLed ? today : own, planned].find((each) => each?.weight)
  const { weight, bandWeights } = aimsIn(told ?? {})

  const hasRange = !isAdded && (minReps || maxReps)
  if (planned.reps || hasRange) return { weight, bandWeights, reps: planned.reps ?? null }
  // With the weight of a set that was done go its repetitions, and not those of the last time.
  const isRepeated = isAdded && (isLed || !isWeightUnit(units))
  const last = lastAims(set, units)
  const known = [isRepeated && above?.reps, last?.reps, above?.reps, above?.goal?.reps]
  return { weight, bandWeights, reps: known.find(Boolean) || null }
}

type Aims = Required<Pick<WorkoutSetGoal, 'weight' | 'bandWeights' | 'reps'>>

/** While "24." is being typed, it is 24. */
const aimsIn = ({ weight, bandWeights, reps }: Partial<Aims>): Aims => ({
  weight: weight ? String(readNumber(weight)) : null,
  bandWeights: bandWeights ?? [],
  reps: reps ?? null,
})

/** The same set the last time. A 0 is nothing to aim at. */
function lastAims({ prevResult }: WorkoutSetState, units: Units): Aims | undefined {
  if (!prevResult?.reps || differInUnits(prevResult.units, units)) return undefined
  const { weight, reps, bandWeights } = prevResult
  return { weight: Number(weight) ? weight : null, reps: Number(reps) ? reps : null, bandWeights }
}

/** What a set was to weigh before anything was done today. */
function ownLoad(set: WorkoutSetState, units: Units): Aims | undefined {
  const last = lastAims(set, units)
  // What was planned for a drop set is too light for a working set.
  if (set.goal?.isOfDropSet && !isDropSet(set.type)) return last
  const planned = set.goal && aimsIn(set.goal.planned ?? set.goal)
  // A plan or a routine knows what its bands weigh together, not which they are.
  return planned?.weight && planned.weight !== last?.weight ? planned : last
}

type WeightOnly = Pick<WorkoutSetGoal, 'weight'> | null | undefined

/**
 * Whether a set asks for the weight of the one above. The order of the last time holds: what was as heavy is
 * so today, what was heavier isn't lighter, and what was lighter isn't heavier.
 */
function isLedBy(today: WeightOnly, own: WeightOnly, its: WeightOnly) {
  if (!today?.weight || !own) return Boolean(today?.weight)
  const now = readNumber(today.weight)
  const mine = readNumber(own.weight)
  const other = its ? readNumber(its.weight) : Number.NaN
  return mine === other || (mine > other && now > mine) || (mine < other && now < mine)
}
