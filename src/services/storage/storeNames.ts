/**
 * The snapshot of every store that persists. A name added here needs its line in app/userData.ts,
 * which says what becomes of the store when the user leaves.
 */
export type StoreName =
  | 'admin-storage'
  | 'api-queue-storage'
  | 'auth-storage'
  | 'book-storage'
  | 'chat-storage'
  | 'coach-nav-storage'
  | 'comment-storage'
  | 'cycle-generator-storage-2'
  | 'exercise-storage'
  | 'featured-routine-storage'
  | 'history-storage'
  | 'measurement-storage'
  | 'notification-storage'
  | 'plan-cycles-templates-storage-5'
  | 'post-storage'
  | 'profiles-storage'
  | 'program-folder-storage'
  | 'pupil-storage'
  | 'pupil-workout-plan-session-storage'
  | 'routine-storage'
  | 'trainer-storage'
  | 'training-band-storage'
  | 'user-notifications-storage'
  | 'user-storage'
  | 'user-workout-plan-storage'
  | 'workout-local-settings-storage'
  | 'workout-program-creator-storage'
  | 'workout-program-storage'
  | 'workout-storage'

/** How the snapshots begin that a browser loads after its first screen: the logged workouts. */
export const LATE_SNAPSHOTS = 'history-storage/' satisfies `${StoreName}/`
