import { produce } from 'immer'
import type { RoutineDto, RoutineSetDto, WorkoutDto, WorkoutSetDto } from '#/api'
import { differInUnits } from '../arithmetic/exerciseUnits'
import { routineTargets } from '../creation/routineTargets'
import { useWorkoutLogStore } from '../history/historyStore'
import { isLogOf } from '../history/routineLogs'
import { partnerOf } from '../plans/planComparison'
import type { CurrentWorkout } from '../state/types'
import { RoutineUtils } from '../write/routineUtils'
import { useRoutineStore } from './routineStore'

/** A routine aims at what was done last, in whatever order the workouts are logged. */
export function hasNewerLog(workout: Pick<CurrentWorkout, 'routineId' | 'startedAt'>) {
  const { history } = useWorkoutLogStore.getState()
  const newest = workout.routineId ? history.find(isLogOf(workout.routineId)) : undefined
  return newest !== undefined && newest.startedAt > (workout.startedAt ?? Infinity)
}

/** What was mistyped in a log, or does not belong there, is corrected in its routine, too. */
export function correctRoutine(before: WorkoutDto, corrected: WorkoutDto) {
  for (const routine of useRoutineStore
    .getState()
    .routines.filter(({ id }) => isLogOf(id)(before))) {
    const changed = correct(routine, before, corrected)
    if (changed !== routine) RoutineUtils.updateResults(changed)
  }
}

/** As long as the routine aims at it. For what was taken out, it aims at the log before again. */
function correct(routine: RoutineDto, before: WorkoutDto, corrected: WorkoutDto) {
  const { history } = useWorkoutLogStore.getState()
  const others = history.filter(isLogOf(routine.id)).filter(({ id }) => id !== corrected.id)

  return produce(routine, ({ exercises }) => {
    before.workoutExercises.forEach(({ exerciseId, sets }, place, rows) => {
      const planned = partnerOf(rows, place, exercises)
      const rowIn = (log: WorkoutDto) => partnerOf(rows, place, log.workoutExercises)
      const other = others.find(rowIn)
      if (!planned || (other && other.startedAt > corrected.startedAt)) return
      const last = other && rowIn(other)
      const lastSets = last && !differInUnits(last.units, planned.units) ? last.sets : []

      // Sets that were not done are in the routine, but not in the log.
      const missing = Math.max(0, planned.sets.length - sets.length)
      const now = corrected.workoutExercises
        .filter((row) => row.exerciseId === exerciseId)
        .flatMap((row) => row.sets)
      sets.forEach((set, index) => {
        const own = planned.sets
          .slice(index, index + missing + 1)
          .findIndex((aims) => isTaken(aims, set))
        if (own < 0) return
        const correctedSet =
          now.find((other) => originOf(other) === originOf(set)) ??
          lastSets[index + own] ??
          lastSets.at(-1)
        if (correctedSet) correctAims(planned.sets[index + own]!, set, correctedSet)
      })
    })
  })
}

/** An editor gives each set a new id. */
const originOf = ({ origin, id }: WorkoutSetDto) => origin ?? id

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
