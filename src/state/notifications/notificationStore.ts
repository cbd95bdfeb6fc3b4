/*
 * Holds the user's notifications as one list in display order, and keeps it in step with the
 * backend. A fetch merges the separate lists of the answer into one, while the actions change
 * single records through `change`. Marking one notification and deleting show their effect before
 * the request is answered, but only deleting is undone on failure. The list is persisted, and the
 * selectors count what is unread.
 */
import { create } from 'zustand'
import { Api, type UserNotificationsDto } from '#/api'
import { ask, changeRecord, indexById, orUndo, withoutRecord, withRecord } from '#/services/records'
import { persist } from '#/services/storage/persisted'

type Lists = Omit<UserNotificationsDto, 'orderedNotificationIds'>

/** Told apart by `notificationType`. */
export type UserNotification = Lists[keyof Lists][number]

interface UserNotificationsStore {
  notifications: UserNotification[]
  fetch(): Promise<UserNotificationsDto>
  markAllAsRead(): Promise<void>
  /** Shows at once, and stays so until the next fetch when the request fails. */
  markAsRead(id: string): Promise<void>
  markAsUnread(id: string): Promise<void>
  updateNotification(id: string, fields: Partial<UserNotification>): void
  addOrUpdateNotification(notification: UserNotification): void
  /** Gone at once; back in its place when the backend can't delete it. */
  deleteNotification(id: string): Promise<void>
  reset(): void
}

export const useUserNotificationsStore = create<UserNotificationsStore>()((set, get) => {
  const change = (next: (list: UserNotification[]) => UserNotification[]) =>
    set({ notifications: next(get().notifications) })

  return {
    notifications: [],

    async fetch() {
      // Has to come before the request, so that changes made to the list while it is under way can
      // be carried over to the answer.
      const withChangesSince = ask(() => get().notifications)
      const answer = await Api.Notification.notificationGet()
      change(() => withChangesSince(inDisplayOrder(answer)))
      return answer
    },

    async markAllAsRead() {
      // Awaited first, unlike for a single notification: when the request fails, nothing is shown
      // as read.
      await Api.Notification.notificationPut()
      // Records that are already read stay the same objects.
      change((list) => list.map((held) => (held.isRead ? held : { ...held, isRead: true })))
    },

    markAsRead(id) {
      // The list changes before the request starts; its promise is returned, so a failure reaches
      // the caller.
      get().updateNotification(id, { isRead: true })
      return Api.Notification.notificationNotificationIdPut(id)
    },

    markAsUnread(id) {
      get().updateNotification(id, { isRead: false })
      return Api.Notification.notificationNotificationIdUnreadPut(id)
    },

    updateNotification: (id, fields) =>
      change((list) => changeRecord(list, id, (held) => ({ ...held, ...fields }))),

    addOrUpdateNotification: (notification) =>
      change((list) => withRecord(list, notification, 'first')),

    async deleteNotification(id) {
      // Place and record are noted before the removal, because the undo needs both. For an unknown
      // id they are -1 and undefined, and the undo then leaves the list alone.
      const place = get().notifications.findIndex((held) => held.id === id)
      const removed = get().notifications[place]
      change((list) => withoutRecord(list, id))
      // The undo works on the list as it is by then. The id is taken out once more, so that a
      // record which a fetch brought back doesn't appear twice. If the list has become shorter
      // than `place`, the record goes to its end.
      await orUndo(Api.Notification.notificationNotificationIdDelete(id), () =>
        change((list) => (removed ? withoutRecord(list, id).toSpliced(place, 0, removed) : list)),
      )
    },

    reset: () => set({ notifications: [] }),
  }
})

persist(useUserNotificationsStore, {
  name: 'user-notifications-storage',
  shapes: { notifications: [{ id: '', sender: {} }] },
})

type WithNotifications = Pick<UserNotificationsStore, 'notifications'>

/**
 * Gives a number, so a component that selects it renders again only when the count changes.
 */
export const unreadNotificationsSelector = ({ notifications }: WithNotifications) =>
  notifications.filter(({ isRead }) => !isRead).length

export const hasUnreadNotificationsSelector = (state: WithNotifications) =>
  unreadNotificationsSelector(state) > 0

function inDisplayOrder(answer: UserNotificationsDto): UserNotification[] {
  // The answer groups its records by kind, but orders them by id across the kinds, hence one index
  // over all of them.
  const records = indexById<UserNotification>([
    ...answer.followNotifications,
    ...answer.otherNotifications,
    ...answer.commentNotifications,
    ...answer.postNotifications,
    ...answer.trainerPupilNotifications,
    ...answer.planAssignmentNotifications,
    ...answer.pupilWorkoutNotifications,
    ...answer.trainerWorkoutNotifications,
  ])
  // An id without a record adds nothing, and a record whose id isn't in the order is left out.
  return answer.orderedNotificationIds.flatMap((id) => records.get(id) ?? [])
}
