/*
 * Shows, schedules and removes notes through expo-notifications, and turns what the package
 * returns into notes again. Both show and schedule end in hand, which reports failures and answers
 * with false instead of rejecting. A note's id is the package's identifier, so the ids from
 * displayed and scheduled fit dismiss and cancelScheduled. Presses arrive by two ways, onPress
 * while the app listens and getInitial for one from before; each clears the package's last
 * response so that it counts once.
 */
import {
  type AndroidImportance,
  addNotificationResponseReceivedListener,
  cancelAllScheduledNotificationsAsync,
  cancelScheduledNotificationAsync,
  clearLastNotificationResponse,
  dismissAllNotificationsAsync,
  dismissNotificationAsync,
  getAllScheduledNotificationsAsync,
  getLastNotificationResponse,
  getPresentedNotificationsAsync,
  IosAuthorizationStatus,
  type NotificationRequest,
  type NotificationTriggerInput,
  requestPermissionsAsync,
  type SchedulableNotificationTriggerInput,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications'
import { crash } from '#/platform/crash'
import { isAndroid } from '#/platform/flags'
import type { Texts } from '../common'
import { repeatDays } from './occurrences'
import type { Note, Notifications, Trigger } from './types'

// Without a handler, notes stay hidden while the app is open (expo-notifications 58).
setNotificationHandler({
  async handleNotification({ request: { trigger } }) {
    // What the push service brings, the open app has heard from the backend and shown itself.
    const isOwn = !(trigger && 'type' in trigger && trigger.type === 'push')
    return {
      shouldShowBanner: isOwn,
      shouldShowList: isOwn,
      shouldPlaySound: isOwn,
      shouldSetBadge: false,
    }
  },
})

export const notifications: Notifications = {
  async requestPermission() {
    const { granted, ios } = await requestPermissionsAsync({
      ios: { allowAlert: true, allowBadge: true, allowSound: true },
    })
    // Asked before granted, so that a provisional consent is told apart from a full one. Android
    // has no ios part and goes on to the next line.
    if (ios?.status === IosAuthorizationStatus.PROVISIONAL) return 'provisional'
    return granted ? 'authorized' : 'denied'
  },
  async createChannel({ id, name, sound = 'default', importance = 3, vibration = true }) {
    // Channels exist on Android alone; elsewhere the id comes back unused, so callers need no
    // check of their own.
    if (!isAndroid) return id
    await setNotificationChannelAsync(id, {
      name,
      // The package would look for a file of that name, and report that there is none.
      ...(sound !== 'default' && { sound }),
      // The package counts two more levels below Android's own.
      importance: (importance + 2) as AndroidImportance,
      enableVibrate: vibration,
    })
    return id
  },
  // A null trigger shows the note at once. One with only a channelId does the same, on that
  // channel.
  show: (note) =>
    hand(note, note.android?.channelId ? { channelId: note.android.channelId } : null),
  // A single time that is past, or is this very moment, gives false without reaching the package.
  // A repeating trigger may start in the past, since only its clock time and day are used.
  schedule: async (note, trigger) =>
    'at' in trigger && !trigger.repeat && trigger.at <= Date.now()
      ? false
      : hand(note, {
          ...systemTrigger(trigger, note.android?.isAlarm),
          channelId: note.android?.channelId,
        }),
  // Without ids all scheduled notes go; an empty list cancels none.
  cancelScheduled: (ids) =>
    each(ids, cancelScheduledNotificationAsync, cancelAllScheduledNotificationsAsync),
  dismiss: (ids) => each(ids, dismissNotificationAsync, dismissAllNotificationsAsync),
  displayed: async () =>
    (await getPresentedNotificationsAsync()).map(({ request }) => noteOf(request)),
  scheduled: async () => (await getAllScheduledNotificationsAsync()).map(noteOf),
  onPress(listener) {
    const subscription = addNotificationResponseReceivedListener(({ notification }) => {
      // Otherwise a later getInitial would return this press a second time.
      clearLastNotificationResponse()
      listener(noteOf(notification.request))
    })
    return () => subscription.remove()
  },
  async getInitial() {
    const pressed = getLastNotificationResponse()
    // Or the press would count again when the system gives a waiting app a new window.
    clearLastNotificationResponse()
    return pressed ? noteOf(pressed.notification.request) : null
  },
}

/**
 * Resolves to whether the package took the note, not to whether the user saw it.
 */
async function hand(note: Note, trigger: NotificationTriggerInput): Promise<boolean> {
  const { id, title, body, data, ios } = note
  try {
    await scheduleNotificationAsync({
      identifier: id,
      content: { title, body, data, sound: ios?.sound ?? 'default' },
      trigger,
    })
    return true
  } catch (failure) {
    crash.capture(failure)
    return false
  }
}

function systemTrigger(trigger: Trigger, isAlarm = false): SchedulableNotificationTriggerInput {
  const { DATE, DAILY, WEEKLY, MONTHLY, TIME_INTERVAL } = SchedulableTriggerInputTypes
  if ('everyDays' in trigger) {
    // Counts from the moment of scheduling, not from a clock time: everyDays 2 gives 172,800
    // seconds.
    return { type: TIME_INTERVAL, seconds: trigger.everyDays * 24 * 60 * 60, repeats: true }
  }
  const date = new Date(trigger.at)
  // Read in the device's time zone, so a daily note keeps its local hour when the clocks change.
  const time = { hour: date.getHours(), minute: date.getMinutes() }
  const { weekday, dayOfMonth } = repeatDays(trigger)
  switch (trigger.repeat) {
    case 'daily':
      return { type: DAILY, ...time }
    case 'weekly':
      // The package counts weekdays from 1 for Sunday, so 0 becomes 1 and Saturday's 6 becomes 7.
      return { type: WEEKLY, weekday: weekday + 1, ...time }
    case 'monthly':
      return { type: MONTHLY, day: dayOfMonth, ...time }
    default:
      // On iOS the package drops the fraction of a second, and fails if the rest is over.
      if (!isAndroid) date.setTime(Math.ceil(trigger.at / 1000) * 1000)
      return { type: DATE, date, delivery: isAlarm ? 'alarmClock' : 'bestEffort' }
  }
}

/**
 * Runs one for each id, or all if ids is undefined. A failure is reported and not passed on, so
 * callers can't tell it from success. If one id fails, the calls for the others have already begun
 * and still run.
 */
async function each(
  ids: string[] | undefined,
  one: (id: string) => Promise<void>,
  all: () => Promise<void>,
) {
  try {
    await (ids ? Promise.all(ids.map(one)) : all())
  } catch (failure) {
    crash.capture(failure)
  }
}

/**
 * Sound, channel and alarm settings are not read back, so a note from here isn't a full copy of
 * the one handed in. Null texts become undefined, as Note expects.
 */
function noteOf({ identifier, content }: NotificationRequest): Note {
  return {
    id: identifier,
    title: content.title ?? undefined,
    body: content.body ?? undefined,
    data: content.data as Texts | undefined,
  }
}
