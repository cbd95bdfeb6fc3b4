import type { CooperationDto, UpdatePupilCommand } from '#/api/generated/coaching'
import type { Wire } from '#/api/runtime/json'
import { isCoach } from '../../context/access'
import { findAccount, removeAccounts } from '../../context/account'
import type { Context } from '../../context/context'
import { type ServerHandlers, StoredList } from '../../sync/storedList'
import { found, Refusal } from '../../utils/refusal'
import { holderOfAddress, isRegistered } from '../profiles/profiles'
import {
  accept,
  changeRelation,
  decline,
  end,
  invite,
  newOrDeclined,
  newRelation,
  refreshRelation,
  request,
  takeBack,
  unarchived,
} from './cooperation'
import { invitationLink, refuse, takePlace } from './invitations'
import { changePupil, createPupil, withCoachInfo } from './pupils'
import {
  findRelation,
  openedInvitations,
  type Relation,
  relationBetween,
  toCooperation,
  trainerRelations,
} from './relations'

export const coachingHandlers = {
  trainerPupilGet(_, context) {
    requireCoach(context)
    const { database, user } = context
    const rows = database.all<{ id: string }>`SELECT id FROM relations
      WHERE trainerId = ${user.id} ORDER BY rowid`
    return new StoredList(rows, (id) => {
      const relation = findRelation(database, id)
      return relation && seen(context, relation)
    })
  },

  trainerPupilPupilIdGet: ({ pupilId }, context) => seen(context, ownPupil(context, pupilId)),

  trainerPost({ createPupilCommand }, context) {
    requireCoach(context)
    const { database, user } = context
    const { userInfo, trainerPupilInfo } = createPupilCommand
    const id = context.newId()
    if (relationBetween(database, { trainerId: user.id, pupilId: id })) {
      return updatePupil(context, id, createPupilCommand)
    }
    const email = trainerPupilInfo?.email?.trim() ?? ''
    const knownId = email ? findInvitable(context, email) : undefined
    const pupilId = knownId ?? createPupil(context, id, { email, userInfo }).id
    const pair = { trainerId: user.id, pupilId }
    const relation = withCoachInfo(newRelation(context, pair), trainerPupilInfo)
    const save = isRegistered(database, pupilId) ? invite : changeRelation
    return seen(context, save(context, relation))
  },

  trainerPupilInvitePost({ invitePupilCommand: { pupilId } }, context) {
    requireCoach(context)
    const { database, user } = context
    const pupil = found(findAccount(database, pupilId ?? ''))
    if (pupil.id === user.id || !isRegistered(database, pupil.id)) {
      throw new Refusal('invalid_request', 'Only other people with an account can be invited.')
    }
    const relation = newOrDeclined(context, { trainerId: user.id, pupilId: pupil.id })
    return seen(context, invite(context, relation))
  },

  trainerPupilPupilIdPut: ({ pupilId, updatePupilCommand }, context) =>
    updatePupil(context, pupilId, updatePupilCommand),

  trainerPupilPupilIdArchivePut({ pupilId }, context) {
    const relation = ownPupil(context, pupilId)
    if (relation.isArchived) return seen(context, relation)
    const archivedAt = new Date(context.now).toISOString()
    const archiveCount = relation.archiveCount + 1
    const archived = { ...relation, isArchived: true, archivedAt, archiveCount }
    return seen(context, changeRelation(context, archived))
  },

  trainerPupilPupilIdUnarchivePut({ pupilId }, context) {
    return seen(context, changeRelation(context, unarchived(ownPupil(context, pupilId))))
  },

  trainerPupilPupilIdDelete({ pupilId }, context) {
    const { database, user } = context
    const relation = relationBetween(database, { trainerId: user.id, pupilId })
    if (!relation) return
    // In the archive an invitation can't be taken back, only deleted.
    const isOffer = relation.invitationStatus === 'InvitationSent' && !relation.isArchived
    if (!isRegistered(database, pupilId)) {
      refreshRelation(context, relation, { hasEnded: true })
      context.doInTurns(removeAccounts(context, [{ id: pupilId }]))
    } else if (isOffer) takeBack(context, relation)
    else end(context, relation)
  },

  trainerInvitationRelationIdResendPut({ relationId }, context) {
    const relation = relationAs(context, 'trainerId', relationId)
    // The answer of the pupil may have come in between.
    const isAccepted = relation.invitationStatus === 'InvitationAccepted'
    return seen(context, isAccepted ? relation : invite(context, relation))
  },

  trainerGenerateInvitationLinkPost({ trainerPupilId = '' }, context) {
    const relation = relationAs(context, 'trainerId', trainerPupilId)
    if (isRegistered(context.database, relation.pupilId)) {
      throw new Refusal('invalid_request', 'This pupil has an account already.')
    }
    return invitationLink(context, relation)
  },

  trainerTrainerRequestCoopIdAcceptPut({ coopId }, context) {
    acceptIf(context, relationAs(context, 'trainerId', coopId), 'PupilRequestReceived')
  },

  trainerGet: (_, context) =>
    [...trainerRelations(context.database, context.user.id), ...openedInvitations(context)]
      .filter(({ invitationStatus }) => invitationStatus !== 'InvitationDeclined')
      .map((relation) => seen(context, relation)),

  trainerInvitationRelationIdGet: ({ relationId }, context) =>
    seen(context, opened(context, relationId) ?? relationAs(context, 'pupilId', relationId)),

  trainerInvitationRelationIdAcceptPost({ relationId }, context) {
    const invitation = opened(context, relationId)
    if (invitation) return seen(context, takePlace(context, invitation))
    const relation = relationAs(context, 'pupilId', relationId)
    return seen(context, acceptIf(context, relation, 'InvitationSent'))
  },

  /** Also ends a cooperation that was accepted before. */
  trainerInvitationRelationIdDeclinePost({ relationId }, context) {
    const invitation = opened(context, relationId)
    if (invitation) return seen(context, refuse(context, invitation))
    const relation = relationAs(context, 'pupilId', relationId)
    const isDeclined = relation.invitationStatus === 'InvitationDeclined'
    return seen(context, isDeclined ? relation : decline(context, relation))
  },

  trainerTrainerRequestTrainerIdPost({ trainerId }, context) {
    const { database, user } = context
    const trainer = found(findAccount(database, trainerId))
    if (trainer.id === user.id || !isCoach(trainer)) {
      throw new Refusal('invalid_request', 'Only other people who coach can be asked.')
    }
    return seen(context, request(context, newOrDeclined(context, { trainerId, pupilId: user.id })))
  },

  trainerTrainerRequestTrainerIdDelete({ trainerId }, context) {
    const relation = relationBetween(context.database, { trainerId, pupilId: context.user.id })
    if (!relation) return
    if (relation.invitationStatus !== 'PupilRequestReceived') throw new Refusal('forbidden')
    takeBack(context, relation)
  },
} satisfies Partial<ServerHandlers>

function requireCoach({ user }: Context) {
  if (!isCoach(user)) throw new Refusal('forbidden')
}

function seen(context: Context, relation: Relation): CooperationDto {
  return toCooperation(context, relation, context.user.id)
}

function updatePupil(
  context: Context,
  pupilId: string,
  { userInfo, trainerPupilInfo }: Wire<UpdatePupilCommand>,
) {
  const relation = ownPupil(context, pupilId)
  const pupil = findAccount(context.database, pupilId)!
  if (!isRegistered(context.database, pupilId)) {
    const email = trainerPupilInfo ? (trainerPupilInfo.email ?? '') : pupil.email
    changePupil(context, pupil, { email, userInfo })
  }
  return seen(context, changeRelation(context, withCoachInfo(relation, trainerPupilInfo)))
}

function ownPupil(context: Context, pupilId: string): Relation {
  requireCoach(context)
  const relation = relationBetween(context.database, { trainerId: context.user.id, pupilId })
  if (!relation) throw new Refusal('forbidden')
  return relation
}

/** The invitation to which a link has led the caller. */
function opened(context: Context, id: string): Relation | undefined {
  return openedInvitations(context).find((invitation) => invitation.id === id)
}

/** The relation, if the caller stands on this side of it. */
function relationAs(context: Context, side: 'trainerId' | 'pupilId', id: string): Relation {
  const relation = found(findRelation(context.database, id))
  if (relation[side] !== context.user.id) throw new Refusal('forbidden')
  return relation
}

/** Nobody can accept what they have offered themselves: that would open the other's records. */
function acceptIf(
  context: Context,
  relation: Relation,
  offer: 'InvitationSent' | 'PupilRequestReceived',
): Relation {
  if (relation.invitationStatus === 'InvitationAccepted') return relation
  if (relation.invitationStatus !== offer) throw new Refusal('forbidden')
  return accept(context, relation)
}

/** Somebody with this address who has a login, or whom the coach has entered already. */
function findInvitable({ database, user }: Context, email: string): string | undefined {
  const holderId = holderOfAddress(database, email)
  if (holderId && holderId !== user.id) return holderId
  return database.value`SELECT id FROM users
    WHERE email = ${email} AND id NOT IN (SELECT userId FROM identities)
      AND id IN (SELECT pupilId FROM relations WHERE trainerId = ${user.id})`
}
