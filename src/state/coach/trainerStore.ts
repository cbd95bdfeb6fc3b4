import { create } from 'zustand'
import { Api } from '#/api'
import { i18n } from '#/localization/i18n'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Toast } from '#/services/feedback/toast'
import { errorReporter } from '#/services/logging/errorReporter'
import { ask, orUndo } from '#/services/records'
import { persist } from '#/services/storage/persisted'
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
    const withChangesSince = ask(() => get().coops)
    const fetched = await Api.Cooperation.trainerGet()
    set({ coops: withChangesSince(fetched) })
  },

  async requestCooperationAsync(trainerId) {
    try {
      const request = Api.Cooperation.trainerTrainerRequestTrainerIdPost(trainerId)
      const coop = await orUndo(request, refresh)
      Toast.success({ text: i18n.t('toast.invitation_has_been_sent') })
      get().addOrUpdate(coop)
    } catch (failure) {
      reportFailure(failure)
    }
  },

  async cancelCooperationAsync(trainerId) {
    try {
      await orUndo(Api.Cooperation.trainerTrainerRequestTrainerIdDelete(trainerId), refresh)
      Toast.success({ text: i18n.t('toast.invitation_has_been_canceled') })
      set({ coops: get().coops.filter((coop) => coop.trainerId !== trainerId) })
    } catch (failure) {
      reportFailure(failure)
    }
  },

  async declineCooperationAsync(relationId) {
    await Api.Cooperation.trainerInvitationRelationIdDeclinePost(relationId)
    get().remove(relationId)
    // An invitation by an old link had taken the place of the cooperation that goes on.
    refresh()
  },
}))

/** The coach may have answered meanwhile, or only the answer to the request was lost. */
function refresh() {
  useTrainerStore.getState().fetchTrainersAsync().catch(errorReporter.capture)
}

persist(useTrainerStore, {
  name: 'trainer-storage',
  shapes: { coops: [{ id: '', pupil: {} }] },
})

export const trainerRelationSelector =
  (trainerId: string) =>
  ({ coops }: Pick<Relations, 'coops'>) =>
    coops.find((coop) => coop.trainerId === trainerId)
