import type { SnapshotStorage } from '#/platform/storage/types'

/** All that one run of the app gets from its device. */
export interface World {
  disk: Omit<SnapshotStorage, 'onForeignChange'>
  now(): number
  fetch(url: string, init: RequestInit): Promise<Response>
  report(failure: unknown): void
  setTimeout(run: () => void): number
}
