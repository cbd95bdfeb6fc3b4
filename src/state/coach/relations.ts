import type { StoreApi } from 'zustand'
import type { CooperationDto } from '#/api'
import { withoutRecord, withRecord } from '../records'

/** What the stores of both sides of a coaching relation have. */
export interface Relations {
  /** In the order of the backend's last answer. */
  coops: CooperationDto[]
  addOrUpdate(coop: CooperationDto): void
  remove(id: string): void
  reset(): void
}

export function relations(set: StoreApi<Relations>['setState']): Relations {
  return {
    coops: [],
    addOrUpdate: (coop) => set(({ coops }) => ({ coops: withRecord(coops, coop, 'last') })),
    remove: (id) => set(({ coops }) => ({ coops: withoutRecord(coops, id) })),
    reset: () => set({ coops: [] }),
  }
}
