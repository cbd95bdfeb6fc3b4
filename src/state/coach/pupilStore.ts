import { create } from 'zustand'
import {
  Api,
  type CooperationDto,
  type CreatePupilCommand,
  TrainerInvitationStatus,
  type UpdatePupilCommand,
  underKey,
} from '#/api'
import { Role } from '#/auth/roles'
import { errorReporter } from '#/services/logging/errorReporter'
import { ask, changeRecord, orUndo } from '#/services/records'
import { persist } from '#/services/storage/persisted'
import { oncePerObject } from '#/utils/oncePerObject'
import { type Relations, relations } from './relations'

interface PupilStore extends Relations {
  fetchPupilsAsync(): Promise<CooperationDto[]>
  createPupilAsync(command: CreatePupilCommand, key?: string): Promise<CooperationDto>
  updatePupilAsync(pupilId: string, command: UpdatePupilCommand): Promise<CooperationDto>
  invitePupilAsync(pupilId: string): Promise<CooperationDto>
  acceptPupilRequestAsync(coop: CooperationDto): Promise<void>
  archivePupilAsync(pupilId: string): Promise<void>
  restorePupilAsync(pupilId: string): Promise<void>
  resendInvitationAsync(relationId: string): Promise<void>
  /** Does nothing once the invitation has been answered, taken back or archived elsewhere. */
  takeBackInvitationAsync(pupilId: string): Promise<void>
  /** With all that the coach keeps of the pupil. */
  deletePupilAsync(pupilId: string): Promise<void>
}

/** The relations in which the user is the coach. The list changes after the backend has agreed. */
export const usePupilStore = create<PupilStore>()((set, get) => {
  // A push about a new relation can arrive before the answer that creates it.
  function keep(coop: CooperationDto) {
    get().addOrUpdate(coop)
    return coop
  }

  /** The backend may know better: from the pupil, another device, or a try whose answer was lost. */
  const refresh = () => void get().fetchPupilsAsync().catch(errorReporter.capture)

  /** Whoever is accepted or invited again leaves the archive. */
  function setStatus(id: string, invitationStatus: TrainerInvitationStatus) {
    const changes = { invitationStatus, isArchived: false, archivedAt: undefined }
    set({ coops: changeRecord(get().coops, id, (coop) => ({ ...coop, ...changes })) })
  }

  return {
    ...relations(set),

    async fetchPupilsAsync() {
      const withChangesSince = ask(() => get().coops)
      const fetched = await Api.Cooperation.trainerPupilGet()
      set({ coops: withChangesSince(fetched) })
      return fetched
    },

    createPupilAsync: (command, key) =>
      orUndo(underKey(Api.Cooperation, key).trainerPost(command), refresh).then(keep),

    updatePupilAsync: (pupilId, command) =>
      Api.Cooperation.trainerPupilPupilIdPut(pupilId, command).then(keep),

    invitePupilAsync: (pupilId) =>
      orUndo(Api.Cooperation.trainerPupilInvitePost({ pupilId }), refresh).then(keep),

    async acceptPupilRequestAsync({ id }) {
      await orUndo(Api.Cooperation.trainerTrainerRequestCoopIdAcceptPut(id), refresh)
      setStatus(id, TrainerInvitationStatus.InvitationAccepted)
    },

    async archivePupilAsync(pupilId) {
      keep(await Api.Cooperation.trainerPupilPupilIdArchivePut(pupilId))
    },

    async restorePupilAsync(pupilId) {
      keep(await Api.Cooperation.trainerPupilPupilIdUnarchivePut(pupilId))
    },

    async resendInvitationAsync(relationId) {
      await Api.Cooperation.trainerInvitationRelationIdResendPut(relationId)
      setStatus(relationId, TrainerInvitationStatus.InvitationSent)
    },

    async takeBackInvitationAsync(pupilId) {
      await get().fetchPupilsAsync()
      const relation = pupilRelationSelector(pupilId)(get())
      if (isInvited(relation)) await get().deletePupilAsync(pupilId)
    },

    async deletePupilAsync(pupilId) {
      await orUndo(Api.Cooperation.trainerPupilPupilIdDelete(pupilId), refresh)
      set({ coops: get().coops.filter(({ pupil }) => pupil.id !== pupilId) })
      // Who had declined before is still there.
      refresh()
    },
  }
})

persist(usePupilStore, {
  name: 'pupil-storage',
  shapes: { coops: [{ id: '', pupil: {} }] },
})

type WithCoops = Pick<Relations, 'coops'>

/** A screen whose selector makes a new list each time never stops drawing (zustand 5.1). */
function fromCoops<Result>(work: (coops: CooperationDto[]) => Result) {
  const once = oncePerObject(work)
  return ({ coops }: WithCoops) => once(coops)
}

const isDemoAccount = ({ role }: { role: string }) => role === Role.Demo

export const activePupilsSelector = fromCoops((coops) => coops.filter((coop) => !coop.isArchived))

export const archivedPupilsSelector = fromCoops((coops) => coops.filter((coop) => coop.isArchived))

export const filterRealActivePupilSelector = fromCoops((coops) =>
  coops.filter(({ isArchived, pupil }) => !isArchived && !isDemoAccount(pupil)),
)

export const registeredPupilSelector = fromCoops((coops) =>
  coops.map(({ pupil }) => pupil).filter(({ passedOnboarding }) => passedOnboarding),
)

export const isAnyArchivedPupilsSelector = ({ coops }: WithCoops) =>
  coops.some(({ isArchived }) => isArchived)

export const pupilRelationSelector =
  (pupilId: string) =>
  ({ coops }: WithCoops) =>
    coops.find((coop) => coop.pupilId === pupilId)

/**
 * The relation as it stands, or the one that has taken its place: the pupil may have accepted an old
 * registration link, or have asked anew.
 */
export const presentRelation = (
  coops: CooperationDto[],
  { id, pupilId }: Partial<Pick<CooperationDto, 'id' | 'pupilId'>>,
) => coops.find((coop) => coop.id === id) ?? coops.find((coop) => coop.pupilId === pupilId)

/** From the archive an invitation can't be taken back, only deleted. */
export const isInvited = (relation: CooperationDto | undefined) =>
  relation?.invitationStatus === TrainerInvitationStatus.InvitationSent && !relation.isArchived
