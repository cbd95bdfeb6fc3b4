/*
 * Gathers navigation and requests that concern one pupil, as plain functions usable outside
 * components. They read stores through `getState` at the moment of the call, so they work with the
 * current state and not with that of the last render. Screens to open are given either to the
 * global navigation or, for assigning a plan, to the stack that the caller passes in.
 */
import { Api, type CooperationDto, type WorkoutProgramDto } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { openShareSheet } from '#/features/share/openShareSheet'
import { i18n } from '#/localization/i18n'
import { Navigation } from '#/navigation/navigationService'
import type { Destination } from '#/navigation/params/all'
import { dialogs } from '#/platform/dialogs'
import { Consts } from '#/services/constants'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Toast } from '#/services/feedback/toast'
import { logger } from '#/services/logging/logger'
import { ChatUtils } from '#/state/chat/chatUtils'
import { pupilRelationSelector, usePupilStore } from '#/state/coach/pupilStore'
import { PupilUtils } from '#/state/coach/pupilUtils'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { ProfileUtils } from '#/state/profiles/profileUtils'

/**
 * The part of a navigator that assigning a plan needs, so any stack with these two methods will
 * do.
 */
export interface FormStack {
  navigate(...form: Destination): void
  replace(...form: Destination): void
}

/** What a coach starts on a pupil from several places. Each tells of its own failure; none rejects. */
export const PupilActions = {
  openDetails(coop: CooperationDto) {
    const pupilName = PupilUtils.getPupilName(coop)
    Navigation.splitPupils.navigate('PupilDetails', { pupilId: coop.pupilId, pupilName })
  },

  // The chat id is undefined if no chat with this pupil is found, so the user id and name go along
  // as well.
  openChat({ pupil }: CooperationDto) {
    const chat = {
      userId: pupil.id,
      chatName: ProfileUtils.getUserDisplayName(pupil),
      chatId: ChatUtils.getChatByUserId(pupil.id)?.id,
    }
    Navigation.openInTab('MessagesTab', 'Chat', chat)
  },

  /** Lets the coach pick a plan that the pupil doesn't have yet, in the stack that asks. */
  assignPlan(coop: CooperationDto, stack: FormStack) {
    stack.navigate('WorkoutPlansModal', {
      // Runs when a plan is picked, possibly long after the list was opened, so what it depends on
      // is looked up again here.
      onSelect({ id: workoutPlanId }: WorkoutProgramDto) {
        // By registering meanwhile, the pupil has got another identifier.
        const current = usePupilStore.getState().coops.find(({ id }) => id === coop.id)
        // The cooperation keeps its id, so the pupil is found through it. If it has left the
        // store, the one passed in still serves.
        const { pupilId } = current ?? coop
        if (!isAssigned(workoutPlanId, pupilId)) {
          // Replacing takes the list of plans out of the stack, so going back from the form
          // doesn't return to it.
          return stack.replace('AssignPlan', { workoutPlanId, pupilId })
        }
        // The list stays open behind the alert, so another plan can be picked.
        const { title, description } = i18n.t('coach.plan.already_assigned')
        dialogs.alert(title, description)
      },
    })
  },

  async restorePupil(pupilId: string) {
    const store = usePupilStore.getState()
    // The pupil must be known to the store before a restore is requested; otherwise the user gets
    // an error toast and the log an entry.
    if (pupilRelationSelector(pupilId)(store)) {
      // Catching here lets a caller await the restore without handling a rejection.
      return store.restorePupilAsync(pupilId).catch(reportFailure)
    }
    Toast.error()
    logger.error('Pupil not found')
  },

  /** Offers the link by which a pupil without an account registers and finds what the coach kept. */
  async generateTrainerInvitationLink(coop: CooperationDto) {
    // A pupil who has passed onboarding needs no link, so nothing is requested or shown.
    if (coop.pupil.passedOnboarding) return
    try {
      // The spinner covers just the request and is not wrapped around the share sheet.
      const url = await withSpinner(Api.Cooperation.trainerGenerateInvitationLinkPost(coop.id))
      const message = i18n.t('coach.invitation.invitation_body', {
        appName: Consts.appName,
        pupilName: PupilUtils.getPupilName(coop),
        coachName: ProfileUtils.getUserDisplayName(useUserStore.getState().user),
        invitationLink: url,
      })
      const title = i18n.t('coach.invitation.invitation_subject')
      // Awaited inside the try, so that a failing share sheet is reported like a failing request.
      await openShareSheet({ url, title, message })
    } catch (failure) {
      reportFailure(failure)
    }
  },
}

/**
 * The pupil and the plan must match in the same assignment: plan A given to one pupil and plan B
 * to another doesn't make A assigned to the second. Plans without assignments count as having
 * none.
 */
function isAssigned(planId: string, pupilId: string) {
  return useWorkoutPlanApiStore
    .getState()
    .myWorkoutPlans.flatMap(({ assignments }) => assignments ?? [])
    .some(({ userId, workoutProgramId }) => userId === pupilId && workoutProgramId === planId)
}
