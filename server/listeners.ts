import { endAll } from './areas/coaching/cooperation'
import { openInvitation } from './areas/coaching/invitations'
import { tellOfChange, tellOfDeletion, tellOtherSide } from './areas/coaching/workoutNews'
import { closeToFollowers } from './areas/social/follows'
import { shareWorkout } from './areas/social/posts'
import type { Events, Listener } from './events'

/** Who acts on an event, in this order and in the transaction of what caused it. */
export const listeners: { [Name in keyof Events]: Listener<Name>[] } = {
  workoutLogged: [tellOtherSide, shareWorkout],
  workoutChanged: [tellOfChange],
  workoutDeleted: [tellOfDeletion],
  accountDeleted: [endAll],
  profileClosed: [closeToFollowers],
  invitationBrought: [openInvitation],
}
