import { Api } from '#/api'
import type { CoachParams } from '#/navigation/params/coach'
import { shownIsOld } from '#/services/feedback/reportFailure'
import { errorReporter } from '#/services/logging/errorReporter'
import { useTrainerStore } from '#/state/coach/trainerStore'
import { useUserNotificationsStore } from '#/state/notifications/notificationStore'

type Invitation = CoachParams['CoachInvitation']

export async function acceptCoachInvitation({ cooperationId, notificationId }: Invitation) {
  const trainerPupil = await Api.Cooperation.trainerInvitationRelationIdAcceptPost(cooperationId)
  // With the new status a tap on the notification no longer leads to the invitation.
  if (notificationId) {
    useUserNotificationsStore.getState().updateNotification(notificationId, { trainerPupil })
  }
  useTrainerStore.getState().addOrUpdate(trainerPupil)
  // The workouts that the coach has logged for the user are the user's own now.
  shownIsOld.tell()
}

export async function declineCoachInvitation({ cooperationId, notificationId }: Invitation) {
  await useTrainerStore.getState().declineCooperationAsync(cooperationId)
  if (!notificationId) return
  useUserNotificationsStore
    .getState()
    .deleteNotification(notificationId)
    .catch(errorReporter.capture)
}
