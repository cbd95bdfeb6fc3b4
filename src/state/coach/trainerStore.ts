import { create } from 'zustand'
import { Api } from '#/api'
import { i18n } from '#/localization/i18n'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Toast } from '#/services/feedback/toast'
import { persist } from '#/services/storage/persisted'
import { ask, withChangesSince } from '../records'
import { type Relations, relations } from './relations'

interface TrainerStore extends Relations {
  fetchTrainersAsync(): Promise<void>
  /** Says in a toast how it went and never rejects; the same holds for cancelling. */
  requestCooperationAsync(trainerId: string): Promise<void>
  cancelCooperationAsync(trainerId: string): Promise<void>
  declineCooperationAsync(relationId: string): Promise<void>
}

/** The relations in which the user is the pupil: coaches, their invitations, and own requests. */
export const useTrainerStore = create<TrainerStore>()((set, get) => ({
  ...relations(set),

  async fetchTrainersAsync() {
    const asked = ask(get().coops)
    const fetched = await Api.Cooperation.trainerGet()
    set({ coops: withChangesSince(fetched, { asked, now: get().coops }) })
  },

  async requestCooperationAsync(trainerId) {
    try {
      const coop = await Api.Cooperation.trainerTrainerRequestTrainerIdPost(trainerId)
      Toast.success({ text: i18n.t('toast.invitation_has_been_sent') })
      get().addOrUpdate(coop)
    } catch (failure) {
      reportFailure(failure)
    }
  },

  async cancelCooperationAsync(trainerId) {
    try {
      await Api.Cooperation.trainerTrainerRequestTrainerIdDelete(trainerId)
      Toast.success({ text: i18n.t('toast.invitation_has_been_canceled') })
      set({ coops: get().coops.filter((coop) => coop.trainerId !== trainerId) })
    } catch (failure) {
      reportFailure(failure)
    }
  },

  async declineCooperationAsync(relationId) {
    await Api.Cooperation.trainerInvitationRelationIdDeclinePost(relationId)
    get().remove(relationId)
  },
}))

persist(useTrainerStore, {
  name: 'trainer-storage',
  shapes: { coops: [{ id: '', pupil: {} }] },
})

export const trainerRelationSelector =
  (trainerId: string) =>
  ({ coops }: Pick<Relations, 'coops'>) =>
    coops.find((coop) => coop.trainerId === trainerId)
