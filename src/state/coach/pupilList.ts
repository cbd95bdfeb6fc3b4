/*
 * Prepares a coach's list of pupils for display: which status groups occur, in what order the
 * pupils stand, and who matches a search. The functions hold no state and return new lists.
 */
import { type CooperationDto, TrainerInvitationStatus } from '#/api'
import { orderBy, orderByDescending } from '#/utils/lists'
import { simplifyQuery } from '#/utils/texts'
import { searchByEveryWords } from '#/workout/exercises/search'
import { PupilUtils } from './pupilUtils'

const STATUS_GROUPS = [
  TrainerInvitationStatus.InvitationAccepted,
  TrainerInvitationStatus.InvitationSent,
  TrainerInvitationStatus.InvitationDeclined,
  TrainerInvitationStatus.PupilRequestReceived,
]

/**
 * Keeps the order of STATUS_GROUPS, not that of the pupils; a status missing there gets no group.
 */
export const presentStatuses = (coops: CooperationDto[]) =>
  STATUS_GROUPS.filter((status) => coops.some((coop) => coop.invitationStatus === status))

/** Key and order come from the device's storage, so they may be any text. */
export function sortPupils(coops: CooperationDto[], by: { sortKey: string; sortOrder: string }) {
  // Any text but "asc" sorts descending.
  const order = by.sortOrder === 'asc' ? orderBy : orderByDescending
  return order(coops, (coop) => {
    const { contactDate, invitedAt } = coop
    if (by.sortKey === 'displayName') {
      return simplifyQuery(PupilUtils.getPupilName(coop))
    }
    // An unknown key, or a pupil without a contact date, falls back to the invitation date.
    return Date.parse((by.sortKey === 'contactDate' && contactDate) || invitedAt)
  })
}

export function filterPupils(coops: CooperationDto[], query: string, activeGroup: string) {
  const words = simplifyQuery(query).split(' ')
  return coops.filter(
    (coop) =>
      coop.invitationStatus === activeGroup && searchByEveryWords(words, coop, searchedText),
  )
}

/**
 * join turns null and undefined into nothing, so a search for "undefined" doesn't find pupils with
 * missing details.
 */
const searchedText = ({ pupilName, pupil }: CooperationDto) =>
  [pupilName, pupil.userName, pupil.displayName, pupil.phoneNumber, pupil.email].join(' ')
