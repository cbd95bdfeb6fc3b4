import type { WorkoutProgramSessionDtoV2 } from '#/api'
import { i18n } from '#/localization/i18n'
import { dialogs } from '#/platform/dialogs'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { reportFailure } from '#/services/feedback/reportFailure'
import { WorkoutPlanSessionQueue } from '#/state/plans/sessionQueue'
import { isActive, usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { type PlanStart, startPlanDay } from './startPlanDay'

type Session = WorkoutProgramSessionDtoV2

/** What a user does with a plan's sessions. Each tells of its own failure, and none rejects. */
export const WorkoutPlanActions = {
  startWorkoutPlanWorkout: (start: PlanStart) => startPlanDay(start).catch(reportFailure),

  abandonPlanSession: (session: Session) =>
    confirmDestructive({
      title: i18n.t('workout_plan_session.abandon_plan_session_title'),
      button: i18n.t('common.button.abandon'),
      onConfirm: () => write('stopSession', session),
    }),

  deletePlanSession: (session: Session) =>
    confirmDestructive({
      title: i18n.t('workout_plan_session.remove_plan_session_title'),
      button: i18n.t('common.button.delete'),
      onConfirm: () => write('deleteSession', session),
    }),

  resumePlanSession(session: Session) {
    const sessions = sessionsBeside(session)
    if (!sessions) return
    if (!sessions.some(isActive)) return write('resumeSession', session)
    dialogs.alert(
      i18n.t('workout_plan_session.another_session_is_active'),
      i18n.t('workout_plan_session.another_session_is_active_description'),
    )
  },
}

const sessionsBeside = ({ workoutPlanId }: Session) =>
  usePlanSessionStore.getState().workoutPlanSessions[workoutPlanId]

function write(change: 'stopSession' | 'resumeSession' | 'deleteSession', session: Session) {
  // It may have changed while the question was open.
  const current = sessionsBeside(session)?.find(({ id }) => id === session.id)
  try {
    WorkoutPlanSessionQueue[change](current ?? session)
  } catch (failure) {
    reportFailure(failure)
  }
}
