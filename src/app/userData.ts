import { useCoachNavStateStore } from '#/auth/coachView'
import { emptied, KEPT, made, type UserData } from '#/auth/userData'
import { useUserStore } from '#/auth/userStore'
import { dropQuestion } from '#/services/feedback/actionSheet'
import { FirstDownload } from '#/services/firstDownload'
import type { StoreName } from '#/services/storage/storeNames'
import { forgetAdminAnalytics } from '#/state/admin/adminAnalytics'
import { endOfflineSimulation } from '#/state/admin/offlineSimulation'
import { useTrainingBandStore } from '#/state/bands/bandStore'
import { useMeasurementStore } from '#/state/body/measurementStore'
import { usePupilWeightMeasurementStore } from '#/state/body/pupilWeightStore'
import { useChatStore } from '#/state/chat/chatStore'
import { draftMessages } from '#/state/chat/drafts'
import { useCoachProgramFolders } from '#/state/coach/programFolderStore'
import { usePupilStore } from '#/state/coach/pupilStore'
import { usePupilWorkoutLog } from '#/state/coach/pupilWorkoutLog'
import { useTrainerStore } from '#/state/coach/trainerStore'
import { useCycleUnitStore } from '#/state/generator/cycleUnitStore'
import { useUserNotificationsStore } from '#/state/notifications/notificationStore'
import { newPlan, useEditWorkoutProgramStore } from '#/state/plans/draft/draftStores'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { usePupilPlanSessionsStore } from '#/state/plans/pupilSessionStore'
import { useCommentStore } from '#/state/posts/commentStore'
import { usePostStore } from '#/state/posts/postStore'
import { useProfilesStore } from '#/state/profiles/profileStore'
import { useNotificationStore } from '#/state/reminders/reminderStore'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { queuedChanges } from '#/workout/queue/queuedChanges'
import { useRoutineStore } from '#/workout/routines/routineStore'
import { openWorkouts } from '#/workout/state/unfinishedWorkouts'
import { recordsConfirmed } from './container/queueTrigger'
import { historyRestored } from './restored'

/** The session itself ends before any of these. */
type Persisted = Exclude<StoreName, 'auth-storage'>

/**
 * What becomes of each store when the user leaves: those that persist under the name of their
 * snapshot, those that live in memory under any other.
 */
export const userData: Record<Persisted, UserData> & Record<string, UserData> = {
  'workout-storage': openWorkouts,
  'history-storage': { ...made(useWorkoutLogStore), loaded: historyRestored },
  'exercise-storage': made(useExerciseStore),
  'routine-storage': made(useRoutineStore),
  'user-workout-plan-storage': made(usePlanSessionStore),
  'workout-program-storage': emptied(useWorkoutPlanApiStore),
  'workout-program-creator-storage': newPlan,
  'pupil-workout-plan-session-storage': emptied(usePupilPlanSessionsStore),
  'api-queue-storage': { ...queuedChanges, confirmed: recordsConfirmed },
  'coach-nav-storage': emptied(useCoachNavStateStore),
  'user-storage': emptied(useUserStore),
  'training-band-storage': emptied(useTrainingBandStore),
  'profiles-storage': emptied(useProfilesStore),
  'user-notifications-storage': emptied(useUserNotificationsStore),
  'notification-storage': emptied(useNotificationStore),
  'post-storage': emptied(usePostStore),
  'comment-storage': emptied(useCommentStore),
  'measurement-storage': emptied(useMeasurementStore),
  'pupil-storage': emptied(usePupilStore),
  'trainer-storage': emptied(useTrainerStore),
  'program-folder-storage': emptied(useCoachProgramFolders),
  'chat-storage': emptied(useChatStore),
  editedPlan: emptied(useEditWorkoutProgramStore),
  generatedDay: emptied(useCycleUnitStore),
  pupilWorkouts: emptied(usePupilWorkoutLog),
  pupilWeights: emptied(usePupilWeightMeasurementStore),
  adminAnalytics: { reset: forgetAdminAnalytics },
  offlineSimulation: { reset: endOfflineSimulation },
  drafts: draftMessages,
  firstDownload: FirstDownload,
  openQuestion: { reset: dropQuestion },

  'admin-storage': KEPT,
  'book-storage': KEPT,
  'cycle-generator-storage-2': KEPT,
  'plan-cycles-templates-storage-5': KEPT,
  'featured-routine-storage': KEPT,
  'workout-local-settings-storage': KEPT,
}
