import type { CooperationDto, PupilDto, TrainerDto } from '#/api/generated/coaching'
import { type Account, findListedAccount } from '../../context/account'
import type { Context } from '../../context/context'
import type { Database } from '../../database/database'
import { isRegistered, profileOf } from '../profiles/profiles'

/** What is stored of a relation, and all that its coach sees of it but the pupil's account. */
export type Relation = Omit<CooperationDto, 'pupil' | 'trainer'>

type Row = Pick<Relation, 'id' | 'trainerId' | 'pupilId' | 'invitationStatus'> & { body: string }

const toRelation = ({ body, ...row }: Row): Relation => ({ ...JSON.parse(body), ...row })

export function findRelation(database: Database, id: string): Relation | undefined {
  const row = database.get<Row>`SELECT * FROM relations WHERE id = ${id}`
  return row && toRelation(row)
}

export function relationBetween(
  database: Database,
  { trainerId, pupilId }: Pick<Relation, 'trainerId' | 'pupilId'>,
): Relation | undefined {
  const row = database.get<Row>`
    SELECT * FROM relations WHERE trainerId = ${trainerId} AND pupilId = ${pupilId}`
  return row && toRelation(row)
}

/** Oldest first, as the following list. */
export function pupilRelations(database: Database, trainerId: string): Relation[] {
  return database.all<Row>`SELECT * FROM relations WHERE trainerId = ${trainerId} ORDER BY rowid`.map(
    toRelation,
  )
}

export function trainerRelations(database: Database, pupilId: string): Relation[] {
  return database.all<Row>`SELECT * FROM relations WHERE pupilId = ${pupilId} ORDER BY rowid`.map(
    toRelation,
  )
}

/** The invitations of pupils without a login that the caller has opened by a link. */
export function openedInvitations({ database, user }: Context): Relation[] {
  return database.all<Row>`SELECT relations.* FROM relations JOIN openedInvitations ON id = relationId
    WHERE userId = ${user.id} ORDER BY relations.rowid`.map(toRelation)
}

export function saveRelation({ database }: Context, relation: Relation): Relation {
  const { id, trainerId, pupilId, invitationStatus, ...details } = relation
  const body = JSON.stringify(details)
  database.run`INSERT INTO relations (id, trainerId, pupilId, invitationStatus, body)
    VALUES (${id}, ${trainerId}, ${pupilId}, ${invitationStatus}, ${body})
    ON CONFLICT (id) DO UPDATE SET pupilId = excluded.pupilId,
      invitationStatus = excluded.invitationStatus, body = excluded.body`
  return relation
}

/**
 * The relation as its coach sees it, or else as its pupil does: also one who has only opened the
 * link to it, and is to take the place of the pupil without a login.
 */
export function toCooperation(
  context: Context,
  relation: Relation,
  viewerId: string,
): CooperationDto {
  const { database } = context
  const isCoach = viewerId === relation.trainerId
  const pupilId = isCoach ? relation.pupilId : viewerId
  const pupil = findListedAccount(database, pupilId)!
  const isOpen =
    relation.invitationStatus === 'InvitationAccepted' || !isRegistered(database, pupilId)
  if (isCoach) return { ...relation, pupil: toMember(context, pupil, isOpen) }
  const { pupilName, price, notes, injuries, contactDate, paymentDate, ...shared } = relation
  const trainer = findListedAccount(database, relation.trainerId)!
  return {
    ...shared,
    pupilId,
    pupil: toMember(context, pupil, true),
    trainer: toTrainer(toMember(context, trainer, isOpen)),
  }
}

/** Until the relation is open, no more than everybody sees. */
function toMember(context: Context, account: Account, isOpen: boolean) {
  const { email, phoneNumber, dateBirth, height } = account
  const { gender, advancementLevel, preferredWorkout } = account
  return {
    ...profileOf(context, account.id),
    passedOnboarding: isRegistered(context.database, account.id),
    ...(isOpen && {
      email,
      phoneNumber,
      dateBirth,
      height,
      gender,
      advancementLevel,
      preferredWorkout,
    }),
  } satisfies PupilDto
}

/** Administrators coach too, and need not have said how. */
function toTrainer(member: ReturnType<typeof toMember>): TrainerDto {
  return {
    ...member,
    operatingMode: member.operatingMode ?? 'ONLINE',
    services: member.services ?? [],
  }
}
