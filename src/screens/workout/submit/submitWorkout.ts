import { produce } from 'immer'
import type { RoutineDto, WorkoutDto } from '#/api'
import { errorReporter } from '#/services/logging/errorReporter'
import { baselinesOf } from '#/state/plans/baselines'
import { WorkoutPlanSessionQueue } from '#/state/plans/sessionQueue'
import { randomId } from '#/utils/ids'
import { createRoutineFromWorkout } from '#/workout/creation/toRoutine'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { isActive, usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { hasNewerLog } from '#/workout/routines/correctRoutine'
import { keepsExercises, routineHelpers } from '#/workout/routines/routineHelpers'
import { useRoutineStore } from '#/workout/routines/routineStore'
import { rejoinParts } from '#/workout/state/finishedSets'
import { useWorkoutStore } from '#/workout/state/stores'
import type { CurrentWorkout, PlanSessionMeta } from '#/workout/state/types'
import { surroundings } from '#/workout/surroundings'
import { withoutIncompleteSets } from '#/workout/validation/incompleteSets'
import { mapWorkoutStateToCreateWorkout } from '#/workout/wire/workoutMapping'
import { RoutineUtils } from '#/workout/write/routineUtils'
import { WorkoutUtils } from '#/workout/write/workoutUtils'

/** What the user wants to become of the workout's routine. */
export interface RoutineChoice {
  newRoutineName?: string
  updatesResults: boolean
}

/**
 * Saves the running workout with its routine and its plan day, and leaves it running. Every step
 * looks for its own result first, so after a failure, or a crash of the app, it can be called again.
 */
export function submitWorkout(choice: RoutineChoice): WorkoutDto {
  const state = useWorkoutStore.getState()
  const { workout, planSession } = state
  const { workoutPlanId } = workout
  if (workoutPlanId && !planSession) errorReporter.capture(new Error('Plan session is null'))

  const { history } = useWorkoutLogStore.getState()
  const saved = history.find(({ id }) => id === workout.reservedIds?.workoutId)
  // A workout or routine that is not there may have been deleted, and the backend takes no id twice.
  const ids = {
    workoutId: saved?.id ?? randomId(),
    newRoutineId: findRoutine(workout.reservedIds?.newRoutineId)?.id ?? randomId(),
  }
  useWorkoutStore.dispatch({ type: '@workout/RESERVE_IDS', ids })
  const routineId = settleRoutine(workout, choice, ids.newRoutineId)
  const record = {
    ...mapWorkoutStateToCreateWorkout(state),
    id: ids.workoutId,
    routineId,
    changedRoutineId: routineId === workout.routineId ? null : workout.routineId,
  }

  // Sets may have been logged since the first attempt.
  if (saved) WorkoutUtils.update(record)
  else WorkoutUtils.create(record)

  if (workoutPlanId && planSession) recordPlanDay(record, workoutPlanId, planSession)
  return record
}

/** Gives the id of the routine that the workout belongs to from now on. */
function settleRoutine(workout: CurrentWorkout, choice: RoutineChoice, newId: string) {
  if (findRoutine(newId)) return newId
  const routine = findRoutine(workout.routineId)
  if (choice.newRoutineName) {
    const name = choice.newRoutineName
    RoutineUtils.create(
      createRoutineFromWorkout({ ...forNewRoutine(workout), id: newId, name }, routine),
    )
    return newId
  }
  if (!routine) return workout.routineId
  const diff = routineHelpers.findChanges(workout, routine)
  if (choice.updatesResults && !hasNewerLog(workout)) {
    RoutineUtils.updateResults(routineHelpers.updateRoutineResults(workout, routine))
  }
  // With other exercises the routine's charts would compare what can't be compared.
  return keepsExercises(diff) ? routine.id : null
}

/** A successor of another routine, or of a log, also asks for what was left undone today. */
export const forNewRoutine = (workout: CurrentWorkout) =>
  workout.routineId || workout.parentWorkoutId
    ? produce(workout, ({ exercises }) => rejoinParts(exercises))
    : withoutIncompleteSets(workout)

const findRoutine = (id: string | null | undefined): RoutineDto | undefined =>
  useRoutineStore.getState().routines.find((routine) => routine.id === id)

function recordPlanDay(workout: WorkoutDto, planId: string, sessionMeta: PlanSessionMeta) {
  const sessions = usePlanSessionStore.getState().workoutPlanSessions[planId] ?? []
  const days = sessions.flatMap((session) => session.workoutProgramDaySessions)
  if (days.some(({ workoutId }) => workoutId === workout.id)) return
  const currentSession =
    sessions.find(isActive) ??
    WorkoutPlanSessionQueue.create(baselinesOf(workout, surroundings.bodyWeight()), planId)
  WorkoutPlanSessionQueue.updateSession({ currentSession, sessionMeta, workout })
}
