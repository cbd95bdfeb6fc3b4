import type { StoreApi } from 'zustand'
import type { CooperationDto } from '#/api'
import { withoutRecord, withRecord } from '#/services/records'

/** What the stores of both sides of a coaching relation have. */
export interface Relations {
  /** In the order of the backend's last answer. */
  coops: CooperationDto[]
  /** Two people have one relation at most, so a new one takes the place of an ended one. */
  addOrUpdate(coop: CooperationDto): void
  remove(id: string): void
  reset(): void
}

export function relations(set: StoreApi<Relations>['setState']): Relations {
  return {
    coops: [],
    addOrUpdate: (coop) =>
      set(({ coops }) => {
        const isEarlier = ({ id, trainerId, pupilId }: CooperationDto) =>
          id !== coop.id && trainerId === coop.trainerId && pupilId === coop.pupilId
        const others = coops.filter((held) => !isEarlier(held))
        return { coops: withRecord(others, coop, 'last') }
      }),
    remove: (id) => set(({ coops }) => ({ coops: withoutRecord(coops, id) })),
    reset: () => set({ coops: [] }),
  }
}
