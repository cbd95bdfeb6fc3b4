/*
 * Wraps the platform's notifications so that a failure becomes a missing result instead of a
 * rejection. `start` has to come first: it keeps the texts and the workout link that every note
 * built from an id needs, and creates the channels. From then on an id is turned into a note,
 * which is either shown at once or scheduled with a trigger. Cancelling treats scheduled and
 * displayed notifications apart, and `cancelAllNotifications` does both.
 */
import { notifications } from '#/platform/notifications'
import type { Channel, Note, Trigger } from '#/platform/notifications/types'
import { SILENT_CHANNEL } from '#/platform/push/types'
import { logger } from '../logging/logger'
import { NOTIFICATION, type NotificationId } from './ids'

const androidChannel: Channel = {
  id: 'default-notifications',
  name: 'Trenvo Channel',
  sound: 'default',
}

/** For a notification iOS plays no MP3, so this is a copy of the app's own sound. */
const END_SOUND = 'time_end_1.wav'

const silentChannel: Channel = {
  id: SILENT_CHANNEL,
  name: 'Silent Notifications Channel',
  importance: 1,
  vibration: false,
}

/** What a notification says and opens is known only further up. */
interface Contents {
  textOf(key: `notifications.push.${NotificationId}.${'title' | 'message'}`): string
  /** Opens the running workout. */
  workoutLink: string
}

/**
 * Until `start` replaces this, a note built from an id has neither title nor body, since empty
 * texts become undefined.
 */
let contents: Contents = { textOf: () => '', workoutLink: '' }

/** Shows, schedules and cancels the device's own notifications. Nothing here rejects. */
export const LocalNotifications = {
  androidChannel,
  silentChannel,
  channelId: androidChannel.id,
  silentChannelId: silentChannel.id,

  /** Once, at the start: Android drops what comes for a channel that it doesn't know. */
  start(given: Contents) {
    contents = given
    return attempt(async () => {
      await notifications.createChannel(androidChannel)
      await notifications.createChannel(silentChannel)
    })
  },

  async requestPermission(): Promise<boolean> {
    const permission = await attempt(notifications.requestPermission)
    // A failed request gives undefined, which matches neither word and so counts as a no.
    return permission === 'authorized' || permission === 'provisional'
  },

  getNotificationForId,
  createTriggerNotification,
  createTriggerById: (id: NotificationId, trigger: Trigger) =>
    createTriggerNotification(getNotificationForId(id), trigger),
  displayNotification,
  displayNotificationById: (id: NotificationId) => displayNotification(getNotificationForId(id)),

  // After a failure the caller gets an empty list, which can't be told from having nothing
  // scheduled.
  scheduled: async () => (await attempt(notifications.scheduled)) ?? [],
  cancelTriggerNotification: (id: string) => cancelScheduled([id]),
  // Wrapping and flattening accepts both forms: 'a' becomes ['a'], and ['a', 'b'] stays as it is.
  cancelLocalTriggers: (ids: string | string[]) => cancelScheduled([ids].flat()),
  cancelDisplayedNotifications: dismiss,
  async cancelAllNotifications(ids?: string[]) {
    await Promise.all([cancelScheduled(ids), dismiss(ids)])
  },
}

/**
 * Two independent choices by id: the rest timer is an alarm and opens the workout, the forgotten
 * workout only opens it, and the plain timer is only an alarm. Alarms get their own sound on iOS.
 * The link is read when the note is built, so notes made earlier keep the old one.
 */
function getNotificationForId(id: NotificationId): Note {
  const { textOf, workoutLink } = contents
  const opensWorkout = id === NOTIFICATION.REST_TIMER || id === NOTIFICATION.FORGOT_WORKOUT
  const isAlarm = id === NOTIFICATION.REST_TIMER || id === NOTIFICATION.TIMER
  return {
    id,
    title: textOf(`notifications.push.${id}.title`) || undefined,
    body: textOf(`notifications.push.${id}.message`) || undefined,
    android: { channelId: androidChannel.id, isAlarm },
    ios: { sound: isAlarm ? END_SOUND : 'default' },
    isForAbsent: id === NOTIFICATION.REST_TIMER,
    data: opensWorkout ? { link: workoutLink } : undefined,
  }
}

function createTriggerNotification(note: Note, trigger: Trigger) {
  return attempt(() => notifications.schedule(note, trigger))
}

function displayNotification(note: Note) {
  return attempt(() => notifications.show(note))
}

function cancelScheduled(ids?: string[]) {
  return attempt(() => notifications.cancelScheduled(ids))
}

function dismiss(ids?: string[]) {
  return attempt(() => notifications.dismiss(ids))
}

/**
 * Takes a function rather than a promise, so that a step that throws before its first await is
 * caught too. The await inside the try matters: returning the bare promise would let its rejection
 * escape to the caller.
 */
async function attempt<T>(step: () => Promise<T>): Promise<T | undefined> {
  try {
    return await step()
  } catch (failure) {
    logger.error(failure)
  }
}
