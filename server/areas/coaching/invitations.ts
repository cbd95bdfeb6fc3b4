import { isProposedBirthday } from '#/utils/birthdays'
import { DATE_IN_MILIS } from '#/utils/dates'
import { joinTexts } from '#/utils/texts'
import { type Account, findAccount, saveAccount } from '../../context/account'
import type { Context } from '../../context/context'
import type { Events } from '../../context/events'
import { isSame, sign } from '../../utils/signatures'
import { notify } from '../notifications/notify'
import { isRegistered } from '../profiles/profiles'
import { reviewUser } from '../workouts/records'
import { accept } from './cooperation'
import { findRelation, type Relation, relationBetween } from './relations'

const validity = DATE_IN_MILIS.ONE_MONTH

/** For a pupil without a login: whoever accepts takes over what the coach has kept. */
export function invitationLink(context: Context, { id }: Relation): string {
  const { now, settings, publicUrl } = context
  const content = `${id}.${now + validity}`
  const token = `${content}.${signatureOf(context, content)}`
  return `${settings.webOrigins[0] ?? publicUrl}/?invitation=${token}`
}

/** A link can reach anybody: whoever brings it is asked like everybody whom a coach invites. */
export function openInvitation({ token }: Events['invitationBrought'], context: Context) {
  const { database, user } = context
  const relation = readToken(context, token)
  if (!relation || relation.trainerId === user.id) return
  const isNew = database.run`INSERT OR IGNORE INTO openedInvitations (relationId, userId)
    VALUES (${relation.id}, ${user.id})`
  if (!isNew) return
  const coach = findAccount(database, relation.trainerId)!
  notify(context, {
    type: 'TrainerPupil',
    from: coach,
    to: user.id,
    text: 'wantsToCoach',
    relationId: relation.id,
    link: `p/${coach.userName}`,
  })
}

/** The caller becomes the pupil without a login whose link they have opened. */
export function takePlace(context: Context, relation: Relation): Relation {
  const { database, user } = context
  const { id, trainerId, pupilId } = relation
  const earlier = relationBetween(database, { trainerId, pupilId: user.id })
  const merged = earlier ? mergeRelations(context, { from: earlier, to: relation }) : relation
  moveRecords(context, { from: pupilId, to: user.id })
  const pupil = takeOverDetails(context, pupilId)
  // Others may have opened the same link.
  database.run`DELETE FROM openedInvitations WHERE relationId = ${id}`
  database.run`DELETE FROM notifications WHERE relationId = ${id} AND userId <> ${user.id}`
  const accepted = accept({ ...context, user: pupil }, { ...merged, pupilId: user.id })
  database.run`DELETE FROM users WHERE id = ${pupilId}`
  reviewUser(context, user.id)
  return accepted
}

/** The link may have reached the wrong person. It stays good for the pupil, and the coach learns nothing. */
export function refuse({ database, user }: Context, relation: Relation): Relation {
  database.run`DELETE FROM openedInvitations
    WHERE relationId = ${relation.id} AND userId = ${user.id}`
  database.run`DELETE FROM notifications WHERE relationId = ${relation.id} AND userId = ${user.id}`
  return { ...relation, invitationStatus: 'InvitationDeclined' }
}

/** The relation that the token invites to, while it is good. */
function readToken(context: Context, token: string): Relation | undefined {
  const { database, now } = context
  const [id = '', expires, signature = ''] = token.split('.')
  if (!isSame(signature, signatureOf(context, `${id}.${expires}`))) return undefined
  const relation = Number(expires) > now ? findRelation(database, id) : undefined
  return relation && !isRegistered(database, relation.pupilId) ? relation : undefined
}

/** The name in front keeps other texts under the same key from being taken for an invitation. */
function signatureOf({ secrets }: Context, content: string): string {
  return sign(secrets.tokenKey, `invitation.${content}`)
}

/** The coach may have invited the same person by their account as well, and coached them since. */
function mergeRelations(
  { database }: Context,
  { from, to }: { from: Relation; to: Relation },
): Relation {
  database.run`UPDATE OR REPLACE assignments SET relationId = ${to.id} WHERE relationId = ${from.id}`
  database.run`DELETE FROM relations WHERE id = ${from.id}`
  return {
    ...to,
    pupilName: from.pupilName ?? to.pupilName,
    price: from.price ?? to.price,
    contactDate: from.contactDate ?? to.contactDate,
    paymentDate: from.paymentDate ?? to.paymentDate,
    notes: joinTexts({ base: '', edit: from.notes, stored: to.notes }),
    injuries: joinTexts({ base: '', edit: from.injuries, stored: to.injuries }),
  }
}

/** The coach's details of the pupil, as far as the pupil has not answered otherwise. */
function takeOverDetails(context: Context, pupilId: string): Account {
  const { database, user } = context
  const kept = findAccount(database, pupilId)!
  const hasBirthday = user.dateBirth && !isProposedBirthday(user.dateBirth)
  return saveAccount(context, {
    ...user,
    phoneNumber: user.phoneNumber ?? kept.phoneNumber,
    height: user.height ?? kept.height,
    dateBirth: hasBirthday ? user.dateBirth : (kept.dateBirth ?? user.dateBirth),
    advancementLevel: user.advancementLevel ?? kept.advancementLevel,
    preferredWorkout: user.preferredWorkout ?? kept.preferredWorkout,
  })
}

/** All that a coach can log for a pupil. */
function moveRecords({ database }: Context, { from, to }: { from: string; to: string }) {
  database.run`UPDATE workouts SET userId = ${to} WHERE userId = ${from}`
  database.run`UPDATE exerciseLogs SET userId = ${to} WHERE userId = ${from}`
  database.run`UPDATE planSessions SET userId = ${to} WHERE userId = ${from}`
  database.run`UPDATE deviceWrites SET userId = ${to} WHERE userId = ${from}`
  database.run`UPDATE weights SET userId = ${to} WHERE userId = ${from}`
  database.run`UPDATE measurements SET userId = ${to} WHERE userId = ${from}`
}
