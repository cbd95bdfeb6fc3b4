import type { WorkoutDto } from '#/api/generated/workouts'
import type { Wire } from '#/api/runtime/json'

/** What one area tells the others. */
export interface Events {
  /** A new workout, not the repeat of one that is stored already. The caller may be its owner's coach. */
  workoutLogged: { workout: Wire<WorkoutDto>; ownerId: string }
  /** An edit, not the repeat of one. Here, too, the caller may be the coach. */
  workoutChanged: { workout: Wire<WorkoutDto>; ownerId: string }
  /** Comes before the deletion, which takes the news of the workout with it. */
  workoutDeleted: { workout: Wire<WorkoutDto>; ownerId: string }
  /** The caller's own. Comes before the deletion, which takes their relations with it. */
  accountDeleted: object
  /** The caller's, which was public until now. */
  profileClosed: object
  /** The caller has followed a coach's invitation link. */
  invitationBrought: { token: string }
}
