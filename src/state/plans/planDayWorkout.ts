import {
  Api,
  NoAnswerError,
  type WorkoutDto,
  type WorkoutProgramDto,
  type WorkoutProgramSessionDtoV2,
} from '#/api'
import { network } from '#/platform/network'
import { logger } from '#/services/logging/logger'
import { distinct } from '#/utils/lists'
import { lastRow } from '#/workout/creation/loggedRows'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { compareWorkoutLogWithProgramDay, countUndone } from '#/workout/plans/planComparison'
import {
  findDaySession,
  findPreviousMatchingWorkout,
  type PlanDayPosition,
} from '#/workout/plans/planDays'
import { activeSessionSelector, usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { getUserOrPupilLog } from '../coach/pupilWorkoutLog'
import { usePupilPlanSessionsStore } from './pupilSessionStore'
import { WorkoutPlanSessionQueue } from './sessionQueue'
import { type Baseline, WorkoutPlanSessionUtils } from './sessionUtils'

type Session = WorkoutProgramSessionDtoV2

const PUPIL_HISTORY_SIZE = 20

/** The user's session for a day that starts now: the running one with these baselines, or a new one. */
export function openOwnSession(plan: WorkoutProgramDto, baselines: readonly Baseline[]): Session {
  // Read only now: while the user took the test, a fetch may have brought days from elsewhere.
  const active = activeSessionSelector(plan)(usePlanSessionStore.getState())
  if (!active) return WorkoutPlanSessionQueue.create(baselines, plan.id)
  return baselines.length > 0 ? WorkoutPlanSessionQueue.addProgresses(active, baselines) : active
}

/** A coach whose network has dropped goes on with what this device holds. */
async function orHeld<Answer>(request: Promise<Answer>, held: Answer): Promise<Answer> {
  try {
    return await request
  } catch (failure) {
    // Whoever is connected has given up waiting, and wants nothing to begin.
    if (network.state().connected || !(failure instanceof NoAnswerError)) throw failure
    return held
  }
}

/** A coach's writes don't wait in the queue, and bring no baselines: a pupil's day has no test. */
export async function openPupilSession(
  plan: WorkoutProgramDto,
  { pupilId, active }: { pupilId: string; active?: Session },
): Promise<Session> {
  if (active?.progresses.length === 0) return active
  const { createProgresses, createSession } = WorkoutPlanSessionUtils
  const api = Api.WorkoutProgramSession
  const session = await (active
    ? orHeld(api.v2WorkoutProgramSessionPut(createProgresses(active, []), pupilId), active)
    : api.v2WorkoutProgramSessionPost(createSession([], pupilId, plan.id), pupilId))
  usePupilPlanSessionsStore.getState().sync(session)
  return session
}

export async function fetchPupilHistory(pupilId: string): Promise<WorkoutDto[]> {
  const page = Api.Workout.v2WorkoutGet(pupilId, undefined, undefined, 0, PUPIL_HISTORY_SIZE)
  const { items } = await orHeld(page, { items: getUserOrPupilLog(pupilId) })
  return items
}

export const datedRows = ({ workoutExercises, startedAt, undone }: WorkoutDto) =>
  workoutExercises.map((row) => ({
    ...row,
    startedAt,
    undone: countUndone({ undone }, row.exerciseId),
  }))

const plannedIds = ({ workout }: PlanDayPosition) =>
  distinct(workout.exercises.map(({ exerciseId }) => exerciseId))

/** Merged exercises have their logs in common, whichever of them the plan and the log name. */
function withPlannedIds(log: WorkoutDto, day: PlanDayPosition): WorkoutDto {
  const { oldMapping } = useExerciseStore.getState()
  const keptId = (id: string) => oldMapping[id] ?? id
  const planned = plannedIds(day)
  const idFor = (logged: string) =>
    (planned.includes(logged) ? logged : planned.find((id) => keptId(id) === keptId(logged))) ??
    logged
  const workoutExercises = log.workoutExercises.map((row) => ({
    ...row,
    exerciseId: idFor(row.exerciseId),
  }))
  return { ...log, workoutExercises, undone: log.undone?.map(idFor) }
}

/** How each exercise of the day went the last time. The history has the newest first. */
export function previousResults(day: PlanDayPosition, history: readonly WorkoutDto[]) {
  const { oldMapping } = useExerciseStore.getState()
  return plannedIds(day).flatMap((id) => {
    const last = lastRow(history, id, oldMapping)
    if (!last) return []
    return datedRows(withPlannedIds(last.workout, day)).filter(
      ({ exerciseId }) => exerciseId === id,
    )
  })
}

interface LastTime {
  plan: WorkoutProgramDto
  day: PlanDayPosition
  session: Session
  history: readonly WorkoutDto[]
}

/** The log of the last day like this one, if the user departed from the plan then. */
export function findChangedLog({ plan, day, session, history }: LastTime): WorkoutDto | undefined {
  const earlier = findPreviousMatchingWorkout(plan, day.workout)
  if (!earlier) return undefined
  const done = findDaySession(earlier, session.workoutProgramDaySessions)
  if (!done) logger.info('Previous matching workout session was not found')
  const logged = done && history.find(({ id }) => id === done.workoutId)
  const log = logged && withPlannedIds(logged, day)
  return log && compareWorkoutLogWithProgramDay(log, day.workout).length > 0 ? log : undefined
}
