import type { WorkoutDto } from '#/api/generated/workouts'
import type { Wire } from '#/api/runtime/json'

/** What one area tells the others. */
export interface Events {
  /** A new workout, not the repeat of one that is stored already. The caller may be its owner's coach. */
  workoutLogged: { workout: Wire<WorkoutDto>; ownerId: string }
  /** An edit, not the repeat of one. Again it may be the coach's. */
  workoutChanged: { workout: Wire<WorkoutDto>; ownerId: string }
  /** It is still stored. */
  workoutDeleted: { workout: Wire<WorkoutDto>; ownerId: string }
  /** The caller's own. It is still stored. */
  accountDeleted: object
  /** The caller's, which was public. */
  profileClosed: object
  /** The caller has followed a coach's invitation link. */
  invitationBrought: { token: string }
}
