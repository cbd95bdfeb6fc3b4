// What stands in grey beside a set and in its cells, however the workout began or was changed since:
// its last result is that of the same set the last time, and its aims are what a plan or a routine asks
// for. What they leave open is to be as it was the last time. Without one, it follows the set above.
import type { SetType, SetUnit, WorkoutExerciseDto } from '#/api'
import { differInUnits } from '../arithmetic/exerciseUnits'
import { aimsOf, emptyGoal, loggedValues } from '../state/building'
import type { WorkoutContext } from '../state/context'
import type {
  CurrentWorkout,
  PreviousResult,
  TypedValue,
  WorkoutExerciseState,
  WorkoutSetGoal,
} from '../state/types'
import { getExercisesWithPrevious } from './loggedRows'

/** An exercise as it was logged the last time. */
export type LastTime = Pick<WorkoutExerciseDto, 'units' | 'sets'>

type Sets = readonly { type?: SetType }[]

const isWarmUp = (set?: { type?: SetType }) => set?.type === 'WARM_UP'

/** Of the others those that the set at the index goes by: warm-ups are none for working sets. */
export function ofSameKind<Other extends { type?: SetType }>(
  sets: Sets,
  index: number,
  others: readonly Other[],
) {
  const isOther = (set: { type?: SetType }) => isWarmUp(set) !== isWarmUp(sets[index])
  const place = index - sets.slice(0, index).filter(isOther).length
  return { place, same: others.filter((set) => !isOther(set)) }
}

/** `sets` are those of the workout: only their types count. */
export function lastResult(last: LastTime | undefined, sets: Sets, index: number): PreviousResult {
  const { place, same } = ofSameKind(sets, index, last?.sets ?? [])
  return { ...loggedValues(same[place]), units: last?.units ?? [] }
}

const hasReps = ({ reps, minReps, maxReps }: WorkoutSetGoal) => Boolean(reps || minReps || maxReps)

/** More sets than the last time go on like its last one. */
export function aimsFor(
  { units }: { units: readonly SetUnit[] },
  last: LastTime | undefined,
  sets: Sets,
  index: number,
  planned = emptyGoal(),
): WorkoutSetGoal {
  const isKnown = last && !differInUnits(last.units, units)
  const { place, same } = ofSameKind(sets, index, isKnown ? last.sets : [])
  const { reps, weight, bandWeights } = aimsOf(same[place] ?? same.at(-1))
  return {
    ...planned,
    // That of the exercise before, where another one is done instead.
    own: undefined,
    // A plan or a routine knows what its bands weigh together, not which they are.
    ...((!planned.weight || planned.weight === weight) && { weight, bandWeights }),
    ...(!hasReps(planned) && { reps, areRepsOpen: true }),
  }
}

/**
 * For a set that has become a warm-up, or is none any more: it has aims of its own as either. The last results
 * of the sets below may move, and with them the aims that come from there.
 */
export function aimAsType(
  row: WorkoutExerciseState,
  setIndex: number,
  before: SetType,
  { last, isPlanned }: { last: LastTime | undefined; isPlanned: boolean },
) {
  if (isWarmUp({ type: before }) === isWarmUp(row.sets[setIndex])) return
  row.sets.forEach((set, index) => {
    const { goal, otherGoal, prevResult } = set
    const aims = aimsFor(row, last, row.sets, index)
    if (last) set.prevResult = lastResult(last, row.sets, index)
    // In an editor, there is nothing to aim at.
    if (!goal) return
    const { weight } = goal.own ?? goal
    const isAsLast = weight === prevResult?.weight && goal.reps === prevResult?.reps
    const isOpen = isPlanned ? isAsLast && !isWarmUp(set) : isAsLast || weight
    if (index === setIndex) Object.assign(set, { goal: otherGoal ?? aims, otherGoal: goal })
    else if (index > setIndex && aims.weight && isOpen) set.goal = aims
  })
  followSetsAbove(row)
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
 * Aims that nobody has planned go on following the set above, however often that is corrected. So does a
 * weight that was to be the same there. Those of the chosen set stay: whoever has pressed it takes over what
 * they have read there.
 */
export function followSetsAbove({ sets }: WorkoutExerciseState, chosen?: number) {
  /** What the set above was to have, whatever it follows itself. */
  let asked: TypedValue | undefined
  sets.forEach((set, index) => {
    const { goal } = set
    const above = sets[index - 1]
    // Another aim may have taken the place of the one that followed.
    const isFollowing = goal?.weight === goal?.fromAbove?.weight
    const own = isFollowing ? goal?.own?.weight : goal?.weight
    const isAsAbove = own && own === asked
    asked = isWarmUp(set) ? undefined : own || asked
    // In an editor, there is nothing to aim at.
    if (!above || !goal || (isWarmUp(set) && !isWarmUp(above))) return

    if (isAsAbove && !isFollowing) {
      goal.own = { weight: own, bandWeights: goal.bandWeights }
      goal.fromAbove = { ...goal.fromAbove, weight: own }
    } else if (!isAsAbove && isFollowing && goal.own) {
      Object.assign(goal, goal.own, { own: undefined })
      goal.fromAbove = { ...goal.fromAbove, weight: null }
    }
    for (const name of ['weight', 'reps'] as const) {
      const followed = name === 'weight' && goal.own ? above.goal : above.goal?.fromAbove
      const value = above[name] ?? followed?.[name]
      const isOpen = goal[name]
        ? goal[name] === goal.fromAbove?.[name]
        : name === 'weight' || !hasReps(goal)
      const isRead = index === chosen && Number(goal[name])
      if (!value || !isOpen || isRead || value === goal[name]) continue
      goal[name] = value
      goal.fromAbove = { ...goal.fromAbove, [name]: value }
      if (name === 'weight') goal.bandWeights = (above.weight ? above : above.goal)?.bandWeights
    }
  })
}
