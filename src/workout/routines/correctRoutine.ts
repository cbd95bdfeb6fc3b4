import { produce } from 'immer'
import type { RoutineDto, RoutineSetDto, WorkoutDto, WorkoutSetDto } from '#/api'
import { orderByDescending } from '#/utils/lists'
import { differInUnits } from '../arithmetic/exerciseUnits'
import { getExercisesWithPrevious, type LoggedRow } from '../creation/loggedRows'
import { routineTargets } from '../creation/routineTargets'
import { useExerciseStore } from '../exercises/exerciseStore'
import { useWorkoutLogStore } from '../history/historyStore'
import { isLogOf, ownLogsFirst } from '../history/routineLogs'
import { countUndone } from '../plans/planComparison'
import type { CurrentWorkout } from '../state/types'
import { RoutineUtils } from '../write/routineUtils'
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
      // Sets that were not done are in the routine, but not in the log.
      const missing = Math.max(0, sets.length - old.row.sets.length)
      old.row.sets.forEach((set, index) => {
        const aims = sets.slice(index, index + missing + 1).find((aims) => isTaken(aims, set))
        const next = now.row.sets[index] ?? other?.row.sets[index] ?? now.row.sets.at(-1)
        if (aims && next) correctAims(aims, set, next)
      })
      // The number of its sets follows, too, down to that of its log before.
      const isNumberTaken = other && isOwn(other.workout) && sets.length === countAsked(old)
      if (isNumberTaken) sets.splice(Math.max(countAsked(now), countAsked(other)))
    })
  })
}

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
