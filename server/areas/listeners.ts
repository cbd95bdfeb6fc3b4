/*
 * Joins the areas through events: each event lists the functions that take it up. For
 * workoutLogged the news to the other side of a coaching stands ahead of the shared post.
 */
import type { Listeners } from '../context/context'
import { endAll } from './coaching/cooperation'
import { openInvitation } from './coaching/invitations'
import { tellOfChange, tellOfDeletion, tellOtherSide } from './coaching/workoutNews'
import { reopenDay } from './plans/sessions'
import { closeToFollowers } from './social/follows'
import { shareWorkout } from './social/posts'

export const listeners: Listeners = {
  workoutLogged: [tellOtherSide, shareWorkout],
  workoutChanged: [tellOfChange],
  workoutDeleted: [reopenDay, tellOfDeletion],
  accountDeleted: [endAll],
  profileClosed: [closeToFollowers],
  invitationBrought: [openInvitation],
}
