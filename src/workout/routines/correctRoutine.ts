import { produce } from 'immer'
import type { RoutineSetDto, WorkoutDto, WorkoutSetDto } from '#/api'
import { routineTargets } from '../creation/routineTargets'
import { useWorkoutLogStore } from '../history/historyStore'
import { partnerOf } from '../plans/planComparison'
import type { CurrentWorkout } from '../state/types'
import { RoutineUtils } from '../write/routineUtils'
import { useRoutineStore } from './routineStore'

/** A routine aims at what was done last, in whatever order the workouts are logged. */
export function hasNewerLog(workout: Pick<CurrentWorkout, 'routineId' | 'startedAt'>) {
  const { history } = useWorkoutLogStore.getState()
  const newest = history.find(({ routineId }) => routineId === workout.routineId)
  return newest !== undefined && newest.startedAt > (workout.startedAt ?? Infinity)
}

/** What was mistyped in a log is corrected in its routine, too, as long as that aims at it. */
export function correctRoutine(before: WorkoutDto, corrected: WorkoutDto) {
  const routine = useRoutineStore.getState().routines.find(({ id }) => id === corrected.routineId)
  if (!routine || hasNewerLog(corrected)) return

  const changed = produce(routine, ({ exercises }) => {
    before.workoutExercises.forEach(({ exerciseId, sets }, place, rows) => {
      const planned = partnerOf(rows, place, exercises)?.sets ?? []
      // Sets that were not done are in the routine, but not in the log.
      const missing = Math.max(0, planned.length - sets.length)
      const now = corrected.workoutExercises
        .filter((row) => row.exerciseId === exerciseId)
        .flatMap((row) => row.sets)
      sets.forEach((set, index) => {
        const aims = planned.slice(index, index + missing + 1).find((aims) => isTaken(aims, set))
        const correctedSet = now.find((other) => originOf(other) === originOf(set))
        if (aims && correctedSet) correctAims(aims, set, correctedSet)
      })
    })
  })
  if (changed !== routine) RoutineUtils.updateResults(changed)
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
