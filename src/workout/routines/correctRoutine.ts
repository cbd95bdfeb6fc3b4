import { produce } from 'immer'
import type { RoutineDto, RoutineSetDto, WorkoutDto, WorkoutSetDto } from '#/api'
import { orderByDescending } from '#/utils/lists'
import { differInUnits } from '../arithmetic/exerciseUnits'
import { renumber } from '../arithmetic/supersets'
import { getExercisesWithPrevious, type LoggedRow } from '../creation/loggedRows'
import { routineTargets } from '../creation/routineTargets'
import { areOfOneKind } from '../creation/setAims'
import { useExerciseStore } from '../exercises/exerciseStore'
import { useWorkoutLogStore } from '../history/historyStore'
import { isLogOf, ownLogsFirst } from '../history/routineLogs'
import { countUndone } from '../plans/planComparison'
import type { CurrentWorkout } from '../state/types'
import { RoutineUtils } from '../write/routineUtils'
import { pairSets } from './pairSets'
import { useRoutineStore } from './routineStore'

/** A routine aims at what was done last, in whatever order the workouts are logged. */
export function hasNewerLog(workout: Pick<CurrentWorkout, 'routineId' | 'startedAt'>) {
  const { history } = useWorkoutLogStore.getState()
  const newest = workout.routineId ? history.find(isLogOf(workout.routineId)) : undefined
  return newest !== undefined && newest.startedAt > (workout.startedAt ?? Infinity)
}

/**
 * What a routine has taken from its last time, and still holds, follows that when a log is corrected: when
 * something was mistyped, does not belong there, or was forgotten.
 */
export function correctRoutine(before: WorkoutDto, corrected: WorkoutDto) {
  const { routines } = useRoutineStore.getState()
  for (const routine of routines.filter(({ id }) => isLogOf(id)(before))) {
    const changed = followLog(routine, before, corrected)
    if (changed !== routine) RoutineUtils.updateResults(changed)
  }
}

function followLog(routine: RoutineDto, before: WorkoutDto, corrected: WorkoutDto) {
  const { history } = useWorkoutLogStore.getState()
  const { oldMapping } = useExerciseStore.getState()
  const isOwn = isLogOf(routine.id)
  const others = history.filter(({ id }) => id !== corrected.id)
  const rows = routine.exercises.map(({ exerciseId }) => ({ id: exerciseId }))
  function lastTimes(...log: WorkoutDto[]) {
    const logs = orderByDescending([...log, ...others], ({ startedAt }) => startedAt)
    return getExercisesWithPrevious(rows, ownLogsFirst(logs, routine.id), oldMapping)
  }
  const [was, is, otherwise] = [lastTimes(before), lastTimes(corrected), lastTimes()]

  return produce(routine, ({ exercises }) => {
    exercises.forEach(({ sets, units }, place) => {
      const [old, now, other] = [was[place]?.log, is[place]?.log, otherwise[place]?.log]
      if (!old || !now || old.row === now.row || differInUnits(now.row.units, units)) return
      const isNumberTaken = other && isOwn(other.workout) && sets.length === countAsked(old)
      const spare = followSets(sets, {
        before: old.row.sets,
        now: now.row.sets,
        earlier: other?.row.sets ?? [],
      })
      // The number of its sets follows, too, down to that of its log before.
      if (isNumberTaken) {
        const number = Math.max(countAsked(now), countAsked(other))
        for (const aims of spare) if (sets.length > number) sets.splice(sets.indexOf(aims), 1)
        sets.splice(number)
      }
      renumber(sets)
    })
  })
}

/**
 * A set keeps its aims as long as the log has it. Those of a removed one go to an added one of its kind, or else they
 * aim at the log before. If that has none in their place, they repeat the last set of their kind, and stand behind it.
 * Returns the aims that belong to no set any more, the last ones first.
 */
function followSets(
  sets: RoutineSetDto[],
  { before, now, earlier }: Record<'before' | 'now' | 'earlier', WorkoutSetDto[]>,
) {
  const added = now.filter((set) => !before.some(isSameSet(set)))
  // Only places tell which of its sets is which.
  const isAnotherLog = added.length === now.length
  const aimsOf = new Map(now.map((set): [WorkoutSetDto, RoutineSetDto[]] => [set, []]))
  const spare: RoutineSetDto[] = []
  for (const [set, aims] of pairSets(before, sets, isTaken)) {
    const place = before.indexOf(set)
    const isHeld = isTaken(aims, set)
    const isAlike = ({ type }: WorkoutSetDto) => areOfOneKind(type, set.type)
    const isFree = (other: WorkoutSetDto) => isAlike(other) && aimsOf.get(other)?.length === 0
    const own = isAnotherLog ? now[place] : now.find(isSameSet(set))
    const next = own ?? (isHeld ? added.find(isFree) : undefined)
    if (next) aimsOf.get(next)?.unshift(aims)
    else spare.unshift(aims)
    // What was changed in the routine since stays.
    if (!isHeld) continue

    const known = next ?? earlier.slice(place, place + 1).find(isAlike)
    const repeated = known ? undefined : now.findLast(isAlike)
    if (repeated) aimsOf.get(repeated)?.push(aims)
    const result = known ?? repeated
    if (result) correctAims(aims, set, result)
  }
  rearrange(sets, [...aimsOf.values()].flat())
  return spare
}

/** Brings these of the sets into their order, in the places that they have among the others. */
function rearrange(sets: RoutineSetDto[], inOrder: RoutineSetDto[]) {
  const places = inOrder.map((aims) => sets.indexOf(aims)).toSorted((a, b) => a - b)
  for (const [index, place] of places.entries()) sets[place] = inOrder[index]!
}

const isSameSet = (set: WorkoutSetDto) => (other: WorkoutSetDto) =>
  (other.origin ?? other.id) === (set.origin ?? set.id)

const countAsked = ({ row, workout }: LoggedRow) =>
  row.sets.length + countUndone(workout, row.exerciseId)

function isTaken(aims: RoutineSetDto, { weight, reps }: WorkoutSetDto) {
  const targets = routineTargets(aims)
  return Number(targets.weight) === weight && Number(targets.reps) === reps
}

function correctAims(aims: RoutineSetDto, before: WorkoutSetDto, now: WorkoutSetDto) {
  const { weight, reps, timer } = now
  const hasItsRest = (routineTargets(aims).timer ?? 0) === before.timer
  if (weight !== before.weight) aims.weight = weight
  if (reps !== before.reps) Object.assign(aims, { reps: null, minReps: null, maxReps: reps })
  if (timer !== before.timer && hasItsRest) {
    Object.assign(aims, { timer, minRestTimeMs: null, maxRestTimeMs: timer })
  }
}
