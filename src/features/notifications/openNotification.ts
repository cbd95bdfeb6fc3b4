/*
 * Leads from a notification to the screen it is about. The record's type picks the route, and for
 * a relation between trainer and pupil its invitation status decides further. Some targets exist
 * in one view of the app only, so the view is switched and awaited before navigating. Once that is
 * done, an unread record is marked read in the store.
 */
import { TrainerInvitationStatus, type TrainerPupilNotificationDto } from '#/api'
import { getCurrentUserId } from '#/auth/userStore'
import { Navigation } from '#/navigation/navigationService'
import { useTrainerStore } from '#/state/coach/trainerStore'
import {
  type UserNotification,
  useUserNotificationsStore,
} from '#/state/notifications/notificationStore'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { type TypedNotification, typed } from './notificationUtils'

/** Opens what a notification is about, and marks it read. */
export async function handleOpenNotification(record: UserNotification) {
  // Opening comes first: if it throws, the record stays unread.
  await open(typed(record))
  if (!record.isRead) await useUserNotificationsStore.getState().markAsRead(record.id)
}

async function open(record: TypedNotification) {
  switch (record.notificationType) {
    case 'PupilWorkout':
      await Navigation.switchToCoach(true)
      return Navigation.openInTab('PupilsTab', 'PupilWorkoutDetails', {
        pupilId: record.sender.id,
        workoutId: record.workoutId,
      })
    case 'TrainerWorkout': {
      await Navigation.switchToCoach(false)
      // Passes the ids of the history as the store holds it now, in its order. Nothing is fetched
      // here, so the list may lack the workout itself.
      const workoutIds = useWorkoutLogStore.getState().history.map(({ id }) => id)
      const params = { workoutId: record.workoutId, workoutIds }
      return Navigation.openInTab('LogsTab', 'WorkoutDetails', params)
    }
    // A plan can be shown in both views, so the current one is kept and only the tab differs.
    case 'PlanAssignment':
      return Navigation.openInTab(
        Navigation.isCoachView() ? 'PlansTab' : 'Trenvo',
        'WorkoutPlanDetails',
        { id: record.workoutProgramAssignment.workoutProgramId },
      )
    case 'Comment':
      return Navigation.navigate('Comments', { postId: record.comment.socialPostId })
    case 'Follow':
      return openProfile(record.sender)
    case 'Post':
      return Navigation.navigate('WorkoutPost', { postId: record.socialPostId })
    case 'TrainerPupil':
      return openRelation(record)
  }
}

/**
 * A status without a case, such as a declined invitation, opens nothing, yet the notification
 * still counts as read afterwards.
 */
async function openRelation(record: TrainerPupilNotificationDto) {
  const { id, sender, trainerPupilId, trainerPupil: relation } = record
  switch (relation.invitationStatus) {
    case TrainerInvitationStatus.InvitationSent:
      return Navigation.navigate('CoachInvitation', {
        cooperationId: trainerPupilId,
        notificationId: id,
      })
    case TrainerInvitationStatus.PupilRequestReceived:
      return openProfile(sender)
    case TrainerInvitationStatus.InvitationAccepted: {
      // The trainer of the relation sees the pupil who accepted. Anyone else is taken for the
      // pupil and sees the trainer's profile instead.
      if (relation.trainerId === getCurrentUserId()) {
        await Navigation.switchToCoach(true)
        return Navigation.openInTab('PupilsTab', 'PupilDetails', { pupilId: sender.id })
      }
      // The trainer's name comes from the store. If the relation is not held there, no screen
      // opens.
      const own = useTrainerStore.getState().coops.find((coop) => coop.id === trainerPupilId)
      if (own?.trainer) openProfile(own.trainer)
    }
  }
}

function openProfile({ userName }: { userName: string }) {
  Navigation.navigate('PublicProfile', { userName })
}
