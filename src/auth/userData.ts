import { errorReporter } from '#/services/logging/errorReporter'
import { leaveUnstamped, ownersOf } from '#/services/storage/owners'

export interface SessionEnd {
  /** Empty when the data is nobody's. */
  userId: string
  /** The account is gone, so nobody will come back for unfinished work. */
  isDeleted?: boolean
}

export interface UserData {
  /** Its snapshot is no single user's. */
  isKept?: true
  /** Resolves when the backend has all that it can get now. */
  sent?(): Promise<unknown>
  reset(end: SessionEnd): void
  /** Brings back what waits on the device for this user: at sign-in, and at every start. */
  restore?(userId: string): void
}

/** Belongs to the device and outlives a sign-out. */
export const KEPT: UserData = { isKept: true, reset() {} }

/** Emptied by the store's own `reset`. */
export const emptied = (store: { getState(): { reset(): void } }): UserData => ({
  reset: () => store.getState().reset(),
})

let table: Record<string, UserData> = {}

export function setUserData(entries: Record<string, UserData>) {
  table = entries
  for (const [name, { isKept }] of Object.entries(table)) if (isKept) leaveUnstamped(name)
}

export const userDataSent = () => Promise.all(Object.values(table).map((data) => data.sent?.()))

/** When the record of the user is lost, a store's stamp still tells whose data it holds. */
export function resetUserData({ userId, isDeleted }: SessionEnd) {
  forEachStore((data, name) =>
    data.reset({ userId: userId || (ownersOf(name)[0] ?? ''), isDeleted }),
  )
}

/**
 * Makes the stores this user's. A sign-out can be cut short at any point, so a store that was last
 * written for somebody else is reset now.
 */
export function openUserData(userId: string) {
  forEachStore((data, name) => {
    const stranger = ownersOf(name).find((owner) => owner !== userId)
    if (stranger) data.reset({ userId: stranger })
  })
  forEachStore((data) => data.restore?.(userId))
}

/** One store's failure must not leave the next one's data on the device. */
function forEachStore(task: (data: UserData, name: string) => void) {
  for (const [name, data] of Object.entries(table)) {
    try {
      task(data, name)
    } catch (failure) {
      errorReporter.capture(failure)
    }
  }
}
