// How a relation begins, changes its state and ends, and what the other side learns of it.
import type { TrainerInvitationStatus } from '#/api/generated/coaching'
import { randomId } from '#/utils/ids'
import type { Context } from '../../context/context'
import type { Events } from '../../context/events'
import { Refusal } from '../../utils/refusal'
import { notify, notifyOfEnd, refreshSilently } from '../notifications/notify'
import type { NewsText } from '../notifications/texts'
import { notifyOfPlans } from '../plans/planNews'
import { hasCoachInfo } from './pupils'
import {
  findRelation,
  pupilRelations,
  type Relation,
  relationBetween,
  saveRelation,
  trainerRelations,
} from './relations'

type Pair = Pick<Relation, 'trainerId' | 'pupilId'>

export function newRelation({ database, now }: Context, pair: Pair): Relation {
  if (relationBetween(database, pair)) throw new Refusal('already_exists')
  return {
    id: randomId(),
    ...pair,
    invitationStatus: 'InvitationSent',
    invitedAt: new Date(now).toISOString(),
    isArchived: false,
    archiveCount: 0,
  }
}

/** For an offer: what was declined or taken back before goes on, with the coach's notes. */
export function newOrDeclined(context: Context, pair: Pair): Relation {
  const earlier = relationBetween(context.database, pair)
  return earlier?.invitationStatus === 'InvitationDeclined' ? earlier : newRelation(context, pair)
}

export function invite(context: Context, relation: Relation): Relation {
  const invited = { ...relation, invitedAt: new Date(context.now).toISOString() }
  return changeStatus(context, invited, 'InvitationSent', 'wantsToCoach')
}

export function request(context: Context, relation: Relation): Relation {
  return changeStatus(context, relation, 'PupilRequestReceived', 'wantsToBeCoached')
}

export function accept(context: Context, relation: Relation): Relation {
  const accepted = changeStatus(context, relation, 'InvitationAccepted', 'accepted')
  notifyOfPlans(context, accepted)
  return accepted
}

/** Also ends a cooperation, and takes the news of the pupil's workouts from the coach. */
export function decline(context: Context, relation: Relation): Relation {
  const { database, now, user } = context
  const { id, trainerId, invitationStatus } = relation
  database.run`DELETE FROM notifications WHERE relationId = ${id} AND userId = ${user.id}`
  database.run`DELETE FROM notifications
    WHERE type = 'PupilWorkout' AND senderId = ${user.id} AND userId = ${trainerId}`
  const declined = { ...relation, declinedAt: new Date(now).toISOString() }
  const text = invitationStatus === 'InvitationAccepted' ? 'ended' : 'declined'
  return changeStatus(context, declined, 'InvitationDeclined', text)
}

/** What the coach keeps of the pupil outlives the offer. So does a relation that was declined before. */
export function takeBack(context: Context, relation: Relation) {
  if (!relation.declinedAt && !hasCoachInfo(context, relation)) return end(context, relation)
  const { id, pupilId } = relation
  const to = otherSide(context, relation)
  const declined = changeRelation(context, { ...relation, invitationStatus: 'InvitationDeclined' })
  // In the pupil's running app the invitation counts as read from then on.
  if (to === pupilId) notifyOfEnd(context, id, to)
  else refreshRelation(context, declined, { to })
  context.database.run`DELETE FROM notifications WHERE relationId = ${id} AND userId = ${to}`
}

/** The plans that the coach has assigned go with the relation. */
export function end(context: Context, relation: Relation) {
  refreshRelation(context, relation, { hasEnded: true })
  removeRelation(context, relation)
}

function removeRelation(context: Context, relation: Relation) {
  notifyOfEnd(context, relation.id, otherSide(context, relation))
  context.database.run`DELETE FROM relations WHERE id = ${relation.id}`
}

/** The apps of those who coached the caller, or were coached, must not go on with the relation. */
export function endAll(_: Events['accountDeleted'], context: Context) {
  const { database, user } = context
  const relations = [...pupilRelations(database, user.id), ...trainerRelations(database, user.id)]
  context.doInTurns(
    relations
      .values()
      .map(({ id }) => findRelation(database, id))
      .filter((relation) => relation !== undefined)
      .map((relation) => removeRelation(context, relation)),
  )
}

/** Saves the relation. The user's other devices would go on from the old one. */
export function changeRelation(context: Context, relation: Relation): Relation {
  saveRelation(context, relation)
  refreshRelation(context, relation)
  return relation
}

/** Brings the relation as it stands to a user's running apps, which list no news of it. */
export function refreshRelation(
  context: Context,
  { id: relationId, pupilId, invitationStatus }: Relation,
  { to = context.user.id, hasEnded = false } = {},
) {
  // Pupils see no declined relations.
  const isHidden = to === pupilId && invitationStatus === 'InvitationDeclined'
  const news = { type: 'TrainerPupil', text: 'ended', relationId, to } as const
  refreshSilently(context, { ...news, hasEnded: hasEnded || isHidden })
}

export const unarchived = (relation: Relation): Relation => ({
  ...relation,
  isArchived: false,
  archivedAt: undefined,
})

function changeStatus(
  context: Context,
  relation: Relation,
  invitationStatus: TrainerInvitationStatus,
  text: NewsText,
): Relation {
  // Whoever comes back leaves the archive.
  const current = invitationStatus === 'InvitationDeclined' ? relation : unarchived(relation)
  const changed = changeRelation(context, { ...current, invitationStatus })
  notify(context, {
    type: 'TrainerPupil',
    to: otherSide(context, relation),
    text,
    relationId: relation.id,
    link: `p/${context.user.userName}`,
  })
  return changed
}

function otherSide({ user }: Context, { trainerId, pupilId }: Relation): string {
  return user.id === trainerId ? pupilId : trainerId
}
