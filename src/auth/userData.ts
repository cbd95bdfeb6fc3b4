import { i18n } from '#/localization/i18n'
import { toPhrase } from '#/localization/sentence'
import { network } from '#/platform/network'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { attempt } from '#/services/logging/attempt'
import { forgetAside, type Person, renameWaiting, takeBack } from '#/services/storage/aside'
import { leaveUnstamped, ownersOf } from '#/services/storage/owners'

export interface SessionEnd {
  /** Empty when the data is nobody's. */
  userId: string
  /** The account is gone, so nobody will come back for unfinished work. */
  isDeleted?: boolean
}

export interface UserData {
  /** The store's snapshot is no single user's, and bears nobody's name. */
  isKept?: true
  /** The user has made what it holds: what the backend lacks of it waits on the device for them. */
  isOwnWork?: true
  /** Resolves when the store holds all that the device has. */
  loaded?(): Promise<unknown>
  /** Whether it holds something that the user finds on this device only. */
  hasUnsent?(): boolean
  /** Sends what can be sent now. Resolves to whether the backend has then listed all that is here. */
  confirmed?(): Promise<boolean>
  reset(end: SessionEnd): void
  /** Brings back what waits on the device for this user: at sign-in, and at every start. */
  restore?(userId: string): void
  /** For what is not kept under the user's name: they have another id now. */
  rename?(from: string, to: string): void
}

/** Belongs to the device and outlives a sign-out. */
export const KEPT: UserData = { isKept: true, reset() {} }

/** Emptied by the store's own `reset`. */
export const emptied = (store: { getState(): { reset(): void } }): UserData => ({
  reset: () => store.getState().reset(),
})

export const made = (store: Parameters<typeof emptied>[0]): UserData => ({
  ...emptied(store),
  isOwnWork: true,
})

let table: Record<string, UserData> = {}

export const ownWork = () => Object.keys(table).filter((name) => table[name]?.isOwnWork)

export function setUserData(entries: Record<string, UserData>) {
  table = entries
  for (const [name, { isKept }] of Object.entries(table)) if (isKept) leaveUnstamped(name)
}

export const userDataLoaded = () => Promise.all(Object.values(table).map((data) => data.loaded?.()))

export async function userDataConfirmed() {
  const answers = Object.values(table).map((data) => data.confirmed?.() ?? true)
  return (await Promise.all(answers)).every(Boolean)
}

/**
 * For ways out of the account: what waits on a borrowed device is nowhere else, and without a network
 * there is no way back in.
 */
export function afterLogOutQuestion(leave: () => unknown) {
  const hasUnsent = Object.values(table).some((data) => data.hasUnsent?.())
  const isOffline = !network.state().reachable
  if (!hasUnsent && !isOffline) return leave()
  confirmDestructive({
    title: i18n.t(hasUnsent ? 'alerts.log_out_unsent_title' : 'common.no_internet_connection'),
    message: toPhrase(
      hasUnsent && i18n.t('alerts.log_out_unsent_description'),
      isOffline && i18n.t('alerts.log_out_offline_description'),
    ),
    button: i18n.t('common.log_out'),
    onConfirm: leave,
  })
}

/** When the record of the user is lost, a store's stamp still tells whose data it holds. */
export function resetUserData({ userId, ...end }: SessionEnd) {
  forEachStore((data, name) => data.reset({ ...end, userId: userId || (ownersOf(name)[0] ?? '') }))
}

/** Also what waits on the device for them. */
export function forgetUser(userId: string) {
  resetUserData({ userId, isDeleted: true })
  forgetAside(userId)
}

/**
 * Makes the stores this user's. A sign-out can be cut short at any point, so a store that was last
 * written for somebody else is reset now.
 */
export function openUserData(user: Person) {
  forEachStore((data, name) => {
    const stranger = ownersOf(name).find((owner) => owner !== user.id)
    if (stranger) data.reset({ userId: stranger })
  })
  void attempt(() => takeBack(user, rename))
  forEachStore((data) => data.restore?.(user.id))
}

function rename(from: string, to: string) {
  forEachStore((data) => data.rename?.(from, to))
  renameWaiting(from, to)
}

/** One store's failure must not leave the next one's data on the device. */
function forEachStore(task: (data: UserData, name: string) => void) {
  for (const [name, data] of Object.entries(table)) void attempt(() => task(data, name))
}
