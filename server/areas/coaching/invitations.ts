import { DATE_IN_MILIS } from '#/utils/dates'
import type { Context } from '../../context'
import type { Events } from '../../events'
import { isSame, sign } from '../../signatures'
import { type Account, findAccount, saveAccount } from '../account/accounts'
import { isRegistered } from '../profiles/profiles'
import { reviewUser } from '../workouts/records'
import { accept } from './cooperation'
import { findRelation, type Relation, relationBetween } from './relations'

const validity = DATE_IN_MILIS.ONE_MONTH

/** For a pupil without a login: whoever registers with the link takes over what the coach has kept. */
export function invitationLink(context: Context, { id }: Relation): string {
  const { now, settings, publicUrl } = context
  const content = `${id}.${now + validity}`
  const token = `${content}.${signatureOf(context, content)}`
  return `${settings.webOrigins[0] ?? publicUrl}/?invitation=${token}`
}

export function joinCoach({ token, newcomer }: Events['invitationBrought'], context: Context) {
  const { database, user } = context
  const relation = readToken(context, token)
  if (!relation || relation.trainerId === user.id) return
  const earlier = relationBetween(database, { trainerId: relation.trainerId, pupilId: user.id })
  if (earlier) mergeRelations(context, { from: earlier, to: relation })
  moveRecords(context, { from: relation.pupilId, to: user.id })
  const pupil = takeOverDetails(context, { from: relation.pupilId, newcomer })
  accept({ ...context, user: pupil }, { ...relation, pupilId: user.id })
  database.run`DELETE FROM users WHERE id = ${relation.pupilId}`
  reviewUser(context, user.id)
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

/** The coach may have invited the same person by their account as well. */
function mergeRelations({ database }: Context, { from, to }: { from: Relation; to: Relation }) {
  database.run`UPDATE OR IGNORE assignments SET relationId = ${to.id} WHERE relationId = ${from.id}`
  database.run`DELETE FROM relations WHERE id = ${from.id}`
}

/** The coach's details of the pupil, as far as the pupil has not answered otherwise. */
function takeOverDetails(
  context: Context,
  { from, newcomer }: { from: string; newcomer: Account },
): Account {
  const kept = findAccount(context.database, from)!
  return saveAccount(context, {
    ...newcomer,
    phoneNumber: newcomer.phoneNumber ?? kept.phoneNumber,
    height: newcomer.height ?? kept.height,
    dateBirth: newcomer.dateBirth ?? kept.dateBirth,
    advancementLevel: newcomer.advancementLevel ?? kept.advancementLevel,
    preferredWorkout: newcomer.preferredWorkout ?? kept.preferredWorkout,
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
