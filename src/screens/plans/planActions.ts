/*
 * Carries out what the user chooses for a plan's sessions: starting a day, correcting baselines,
 * and abandoning, deleting or resuming a session. Apart from the start, which is left to
 * startPlanDay, changes go through `write`, which looks up the session's current copy in the store
 * and hands it to a WorkoutPlanSessionQueue method. Abandoning and deleting wait for a
 * confirmation first.
 */
import type { WorkoutProgramDto, WorkoutProgramSessionDtoV2 } from '#/api'
import { i18n } from '#/localization/i18n'
import { Navigation } from '#/navigation/navigationService'
import { dialogs } from '#/platform/dialogs'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { reportFailure } from '#/services/feedback/reportFailure'
import { WorkoutPlanSessionQueue } from '#/state/plans/sessionQueue'
import type { Baseline } from '#/state/plans/sessionUtils'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { isActive, usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { exercisesWithBaseline } from '#/workout/plans/planUtils'
import { type PlanStart, startPlanDay } from './startPlanDay'

type Session = WorkoutProgramSessionDtoV2

/** What a user does with a plan's sessions. Each tells of its own failure, and none rejects. */
export const WorkoutPlanActions = {
  startWorkoutPlanWorkout: (start: PlanStart) => startPlanDay(start).catch(reportFailure),

  /** Asks once more for the results from which the run works out its weights. */
  async correctBaselines(plan: WorkoutProgramDto, session: Session) {
    const ids = exercisesWithBaseline(plan, session)
    const exercises = await useExerciseStore.getState().batchGetOrFetchAsync(ids)
    Navigation.navigate('OneRepMaxTest', {
      exerciseIds: ids.filter((id) => exercises[id]),
      isWorkoutProgram: true,
      baselines: session.progresses,
      onSubmit(results: Baseline[]) {
        // `write` catches what the change throws, so the test's screen closes after a failure too.
        write((current) => WorkoutPlanSessionQueue.correctProgresses(current, results), session)
        Navigation.goBack()
      },
    })
  },

  abandonPlanSession: (session: Session) =>
    confirmDestructive({
      title: i18n.t('workout_plan_session.abandon_plan_session_title'),
      button: i18n.t('common.button.abandon'),
      onConfirm: () => write(WorkoutPlanSessionQueue.stopSession, session),
    }),

  deletePlanSession: (session: Session) =>
    confirmDestructive({
      title: i18n.t('workout_plan_session.remove_plan_session_title'),
      button: i18n.t('common.button.delete'),
      onConfirm: () => write(WorkoutPlanSessionQueue.deleteSession, session),
    }),

  resumePlanSession(session: Session) {
    const sessions = sessionsBeside(session)
    if (!sessions) return
    // A plan gets no second active session: the alert below takes the place of resuming while one
    // is running.
    if (!sessions.some(isActive)) {
      return write(WorkoutPlanSessionQueue.resumeSession, session)
    }
    dialogs.alert(
      i18n.t('workout_plan_session.another_session_is_active'),
      i18n.t('workout_plan_session.another_session_is_active_description'),
    )
  },
}

/**
 * The sessions of the same plan, the given one among them if it is stored; undefined when the
 * store has no entry for the plan.
 */
const sessionsBeside = ({ workoutPlanId }: Session) =>
  usePlanSessionStore.getState().workoutPlanSessions[workoutPlanId]

/**
 * Applies a change to the stored session with the same id. If the store no longer has it, the
 * caller's copy is used.
 */
function write(change: (current: Session) => unknown, session: Session) {
  // The session may have changed while the question was open.
  const current = sessionsBeside(session)?.find(({ id }) => id === session.id)
  try {
    change(current ?? session)
  } catch (failure) {
    reportFailure(failure)
  }
}
