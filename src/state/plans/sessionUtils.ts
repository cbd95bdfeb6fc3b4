import type { WorkoutPlanProgressDto, WorkoutProgramSessionDtoV2 } from '#/api'
import { logger } from '#/services/logging/logger'
import { randomId } from '#/utils/ids'
import { merge } from '#/utils/lists'
import { getCompletedSessions, planDays } from '#/workout/plans/planDays'
import type { PlanSessionMeta } from '#/workout/state/types'
import { planSelector } from './planLists'
import { useWorkoutPlanApiStore } from './planStore'

type Session = WorkoutProgramSessionDtoV2

/** A result from which the plan works out the weights of an exercise. */
export type Baseline = Omit<WorkoutPlanProgressDto, 'createdAt'>

export interface DoneDay {
  currentSession: Session
  sessionMeta: PlanSessionMeta
  workout: { id: string }
}

/** Each builds a new record, and stores nothing. */
export const WorkoutPlanSessionUtils = {
  createSession: (baselines: readonly Baseline[], userId: string, planId: string): Session => ({
    id: randomId(),
    userId,
    workoutPlanId: planId,
    planStatus: 'Active',
    createdAt: Date.now(),
    updatedAt: Date.now(),
    progresses: baselines.map(toProgress),
    workoutProgramDaySessions: [],
  }),

  /** An exercise keeps its first baseline: the weights of the whole run are shares of it. */
  createProgresses: (session: Session, baselines: readonly Baseline[]) =>
    changed(session, {
      progresses: merge(session.progresses, baselines.map(toProgress), (item) => item.exerciseId),
    }),

  /** The first baseline counts. Without the old one behind it, the backend would put that first. */
  correctProgresses: (session: Session, baselines: readonly Baseline[]) =>
    changed(session, { progresses: [...baselines.map(toProgress), ...session.progresses] }),

  stopSession: (session: Session) => changed(session, { planStatus: 'Abandoned' }),
  resumeSession: (session: Session) => changed(session, { planStatus: 'Active' }),

  updateSession({ currentSession, sessionMeta, workout }: DoneDay): Session {
    const plan = planOf(currentSession)
    if (!plan) logger.error('Program not found')
    const { dayKey } = sessionMeta
    // An edit of the plan may have moved the day since it began, or have taken it out.
    const place = plan && dayKey ? planDays(plan).find((day) => day.dayKey === dayKey) : sessionMeta
    const day = {
      workoutId: workout.id,
      workoutProgramSessionId: currentSession.id,
      blockNumber: place?.blockSequence ?? 0,
      weekNumber: place?.weekSequence ?? 0,
      dayNumber: place?.daySequence ?? 0,
      dayKey,
    }
    const session = changed(currentSession, {
      workoutProgramDaySessions: [...currentSession.workoutProgramDaySessions, day],
    })
    return isSessionCompleted(session) ? { ...session, planStatus: 'Completed' } : session
  },

  /** The day of a deleted workout can be done again, also if the latest run was finished. */
  reopenDay(session: Session, workoutId: string, isLatest: boolean): Session {
    const days = session.workoutProgramDaySessions.map((day) =>
      day.workoutId === workoutId ? { ...day, ...NO_DAY } : day,
    )
    const reopened = changed(session, { workoutProgramDaySessions: days })
    return isLatest && session.planStatus === 'Completed' && !isSessionCompleted(reopened)
      ? { ...reopened, planStatus: 'Active' }
      : reopened
  },
}

/** Sessions only grow, so the entry of a deleted workout stays, and names no day. */
const NO_DAY = { blockNumber: 0, weekNumber: 0, dayNumber: 0, dayKey: undefined }

function isSessionCompleted(session: Session): boolean {
  const plan = planOf(session)
  if (!plan || session.workoutProgramDaySessions.length === 0) return false
  return getCompletedSessions(session, plan).every(Boolean)
}

const planOf = ({ workoutPlanId }: Session) =>
  planSelector(workoutPlanId)(useWorkoutPlanApiStore.getState())

function changed(session: Session, changes: Partial<Session>): Session {
  return { ...session, ...changes, updatedAt: Date.now() }
}

function toProgress({ exerciseId, reps, weight }: Baseline): WorkoutPlanProgressDto {
  return { exerciseId, reps, weight, createdAt: Date.now() }
}
