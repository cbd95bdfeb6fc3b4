/*
 * Turns pushes into changes of the app's stores and of the system tray. A push carries either a
 * chat message or a user notification; the first goes to the chat, the second to the feed, the
 * relations and whatever plans or workouts it concerns. The same following-up serves entries found
 * by a fetch after a lost connection. Tray notes keep the data of their push, so they can be
 * parsed again to find those that are outdated.
 */
import {
  MessageStatus,
  type PupilWorkoutNotificationDto,
  type TrainerPupilNotificationDto,
} from '#/api'
import { signedInUser } from '#/auth/session'
import { notifications } from '#/platform/notifications'
import type { Note } from '#/platform/notifications/types'
import { push } from '#/platform/push'
import { Consts } from '#/services/constants'
import { attempt } from '#/services/logging/attempt'
import { errorReporter } from '#/services/logging/errorReporter'
import { LocalNotifications } from '#/services/notifications/localNotifications'
import { indexById } from '#/services/records'
import { useChatStore } from '#/state/chat/chatStore'
import { receiveMessage } from '#/state/chat/pusherUtils'
import { fetchPupilWorkout } from '#/state/coach/pupilRecords'
import { usePupilStore } from '#/state/coach/pupilStore'
import { dropPupilWorkout } from '#/state/coach/pupilWorkoutLog'
import { useTrainerStore } from '#/state/coach/trainerStore'
import { useUserNotificationsStore } from '#/state/notifications/notificationStore'
import { fetchPlansWithExercises, fetchPupilSessions } from '#/state/plans/fetchPlans'
import { usePupilPlanSessionsStore } from '#/state/plans/pupilSessionStore'
import { useProfilesStore } from '#/state/profiles/profileStore'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { usePlanSessionStore } from '#/workout/plans/planSessionStore'
import {
  type ChatPush,
  type Pushed,
  parseChatNotification,
  parseUserNotification,
  type TypedNotification,
  typed,
} from './notificationUtils'

const { NEW_MESSAGE, UPDATE_MESSAGE } = Consts.chatEventNames

/** Brings the stores up to date with a push. `isRead`: the user has tapped it. */
export async function handleNotification(pushed: Pushed, isRead = false) {
  // The stores belong to a user, so without one the push is dropped before it is even parsed.
  if (!signedInUser()) return
  const chatPush = parseChatNotification(pushed)
  if (chatPush) return handleChatNotification(chatPush)

  const record = parseUserNotification(pushed)
  if (!record) return
  const feed = useUserNotificationsStore.getState()
  // What comes as read only refreshes the app, and the backend's list may lack it.
  if (record.isRead) feed.updateNotification(record.id, record)
  else feed.addOrUpdateNotification(record)
  // A deletion has the same record as the event it undoes; only this field tells them apart.
  const hasEnded = pushed.data?.['entity-behavior'] === 'delete'
  // The steps do not depend on each other and run together. A condition that fails leaves `false`
  // in the list, which `Promise.all` lets through.
  await Promise.all([
    record.notificationType === 'TrainerPupil' && updateRelation(record, hasEnded),
    // A tap has started the app, which fetches everything.
    isRead ? feed.markAsRead(record.id) : followNews([record], { haveEnded: hasEnded }),
  ])
}

/** Takes in what pushes would have told while their connection was down. */
export async function catchUpOnNews() {
  // Taken before the fetch, which changes the list. Whatever is missing here afterwards is news;
  // with '3' held and '1', '2', '3' fetched, only '1' and '2' are followed.
  const held = indexById(useUserNotificationsStore.getState().notifications)
  await useUserNotificationsStore.getState().fetch()
  const { notifications: feed } = useUserNotificationsStore.getState()
  // A plan that was changed or taken back meanwhile has left no entry.
  await followNews(feed.filter(({ id }) => !held.has(id)).map(typed), { maybePlans: true })
}

/** Handles and shows the pushes that arrive while the app is in front. */
export function registerNotifications() {
  return push.onMessage((message) => {
    if (!signedInUser()) return
    // Not awaited, so showing the note does not wait for the stores, and a failure there does not
    // prevent it.
    handleNotification(message).catch(errorReporter.capture)
    const { messageId: id, notification, data } = message
    const channelId = notification?.android?.channelId
    // Silent pushes have done their work in the stores by now and get no note.
    if (!notification || channelId === LocalNotifications.silentChannelId) return
    const { title, body } = notification
    void LocalNotifications.displayNotification({ id, title, body, data, android: { channelId } })
  })
}

/** For a chat that is opened: takes in what only the tray has, and removes it there. Never rejects. */
export const clearChatNotifications = (channelName: string) =>
  attempt(() =>
    dismissShown((note) => {
      // The filter does work of its own: each matching note is handled as if its push had just
      // come, then marked for removal. The handling is not awaited, and its failures are reported
      // separately.
      const chatPush = parseChatNotification(note)
      if (chatPush?.event.channelName !== channelName) return false
      handleChatNotification(chatPush).catch(errorReporter.capture)
      return true
    }),
  )

async function handleChatNotification({ message, event }: ChatPush) {
  // Gets the sender's profile alongside; a failure is reported without holding up the message.
  useProfilesStore.getState().getOrFetchAsync(message.senderId).catch(errorReporter.capture)
  if (event.eventName === NEW_MESSAGE) return receiveMessage(message)
  if (event.eventName !== UPDATE_MESSAGE) return
  useChatStore.getState().updateMessage(message)
  // Any other update leaves the notes alone. A deleted message must also vanish from the tray,
  // where its text could still be read.
  if (message.status !== MessageStatus.Deleted) return
  await dismissShown((note) => parseChatNotification(note)?.message.id === message.id)
}

async function updateRelation(record: TrainerPupilNotificationDto, hasEnded: boolean) {
  const { trainerPupilId, trainerPupil: relation } = record
  // Each side keeps the other one: a pupil's relations are in the trainer store, a trainer's in
  // the pupil store. If the user is neither, no store is found and the optional calls below do
  // nothing.
  const sides = { [relation.pupilId]: useTrainerStore, [relation.trainerId]: usePupilStore }
  const store = sides[signedInUser() ?? '']?.getState()
  if (!hasEnded) return store?.addOrUpdate(relation)
  store?.remove(trainerPupilId)
  // Runs even if no store was found. It removes all shown notes about this relation, whichever
  // step of it they announced.
  await dismissShown((note) => {
    const shown = parseUserNotification(note)
    return shown?.notificationType === 'TrainerPupil' && shown.trainerPupilId === trainerPupilId
  })
}

/** Fetches the plans and workouts that the news are about. `haveEnded`: they are deleted. */
async function followNews(
  news: TypedNotification[],
  { haveEnded = false, maybePlans = false } = {},
) {
  // A set, so that several entries of one type cause one fetch: two trainer workouts load the
  // history once.
  const types = new Set(news.map(({ notificationType }) => notificationType))
  const hasPlan = maybePlans || types.has('PlanAssignment')
  const hasWorkout = types.has('TrainerWorkout')
  await Promise.all([
    hasPlan && fetchChangedPlans(news),
    hasWorkout && useWorkoutLogStore.getState().fetchAll(),
    (hasPlan || hasWorkout) && usePlanSessionStore.getState().fetchSessionsAsync(),
    ...news.map(
      (record) =>
        record.notificationType === 'PupilWorkout' && updatePupilRecords(record, haveEnded),
    ),
  ])
}

/** A coach's other device may have added days, with which finished runs go on. */
async function fetchChangedPlans(news: TypedNotification[]) {
  const plans = await fetchPlansWithExercises()
  // Gives `false` for entries of other types. No plan has that as its id, so they select nothing
  // in the filter below.
  const changed = news.map(
    (record) =>
      record.notificationType === 'PlanAssignment' &&
      record.workoutProgramAssignment.workoutProgramId,
  )
  await fetchPupilSessions(plans.filter(({ id }) => changed.includes(id)))
}

async function updatePupilRecords(
  { sender, workoutId }: PupilWorkoutNotificationDto,
  isDeleted: boolean,
) {
  // After a deletion there is no workout left to look at, so the sessions are fetched in any case.
  if (isDeleted) await dropPupilWorkout(sender.id, workoutId)
  else {
    const workout = await fetchPupilWorkout(sender.id, workoutId).catch(errorReporter.capture)
    // Sessions belong to plans, so a workout done without one cannot have changed them.
    if (!workout?.workoutPlanId) return
  }
  await usePupilPlanSessionsStore.getState().fetchSessionsAsync(sender.id)
}

/**
 * Calls `isMeant` once for each displayed note, which matters because `clearChatNotifications`
 * handles messages inside it.
 */
async function dismissShown(isMeant: (note: Note) => boolean) {
  const ids = (await notifications.displayed()).filter(isMeant).map(({ id }) => id)
  // An empty list is not passed on, so no request goes out when nothing matches.
  if (ids.length > 0) await LocalNotifications.cancelDisplayedNotifications(ids)
}
