/*
 * Turns each change to a user's run through a plan into a whole new session record and hands it to
 * `writeRecord` as a 'create', 'update' or 'delete'. The functions of `sessionUtils` build the
 * records and store nothing, so a change takes effect only through `write`. Callers pass in the
 * session they hold; `reopenDay` has only the workout, and looks for its run in the store.
 */
import type { WorkoutDto, WorkoutProgramSessionDtoV2 } from '#/api'
import { getCurrentUserId } from '#/auth/userStore'
import { latestRun, usePlanSessionStore } from '#/workout/plans/planSessionStore'
import type { OperationType } from '#/workout/queue/types'
import { writeRecord } from '#/workout/write/writeRecord'
import { type Baseline, WorkoutPlanSessionUtils as build, type DoneDay } from './sessionUtils'

type Session = WorkoutProgramSessionDtoV2

const write = (type: OperationType, session: Session) =>
  writeRecord(type, 'program-session', session)

/** Changes the user's own sessions on the device at once, and on the backend when it can. */
export const WorkoutPlanSessionQueue = {
  create: (baselines: readonly Baseline[], planId: string) =>
    write('create', build.createSession(baselines, getCurrentUserId(), planId)),
  addProgresses: (session: Session, baselines: readonly Baseline[]) =>
    write('update', build.createProgresses(session, baselines)),
  correctProgresses: (session: Session, baselines: readonly Baseline[]) =>
    write('update', build.correctProgresses(session, baselines)),
  updateSession: (day: DoneDay) => write('update', build.updateSession(day)),
  /** To be called when the workout is deleted. */
  reopenDay({ id, workoutPlanId }: WorkoutDto) {
    const runs = usePlanSessionStore.getState().workoutPlanSessions[workoutPlanId ?? ''] ?? []
    const run = runs.find(({ workoutProgramDaySessions: days }) =>
      days.some(({ workoutId }) => workoutId === id),
    )
    // If no run names the workout, nothing is written. The comparison is by identity, so both
    // sides have to come from `runs`. It matters for a completed run: only the latest one can
    // become active again.
    if (run) write('update', build.reopenDay(run, id, run === latestRun(runs)))
  },
  stopSession: (session: Session) => write('update', build.stopSession(session)),
  resumeSession: (session: Session) => write('update', build.resumeSession(session)),
  deleteSession(session: Session) {
    write('delete', session)
  },
}
