import { create } from 'zustand'
import {
  Api,
  NotificationPeriod,
  type NotificationSettingsDto,
  NotificationSettingsType,
  type PushSettingsDto,
  type SocialAuthDto,
} from '#/api'
import { sessionSignal } from '#/auth/session'
import { useUserStore } from '#/auth/userStore'
import { dialogs } from '#/platform/dialogs'
import { push } from '#/platform/push'
import { getOSType } from '#/services/deviceUtils'
import { attempt } from '#/services/logging/attempt'
import { errorReporter } from '#/services/logging/errorReporter'
import { NOTIFICATION } from '#/services/notifications/ids'
import { LocalNotifications } from '#/services/notifications/localNotifications'
import { persist } from '#/services/storage/persisted'
import { oneByOne } from '#/utils/oneByOne'
import { isEqualWith } from '#/utils/records'
import { TriggerService } from '#/workout/triggers'
import { mapNotificationIdToSettingsType } from '#/workout/wire/reminderMapping'
import { reminderTrigger } from './reminderTimes'
import { hasZone, withZone } from './timeOfDay'

const settingNames = {
  [NOTIFICATION.WEIGHT_REMINDER]: 'weight',
  [NOTIFICATION.MEASUREMENT_REMINDER]: 'measurement',
} as const

export type ReminderId = keyof typeof settingNames
const reminderIds = [NOTIFICATION.WEIGHT_REMINDER, NOTIFICATION.MEASUREMENT_REMINDER] as const

export const getSettingsForId = (id: ReminderId, settings: NotificationSettingsDto) =>
  settings[settingNames[id]]

/** None of the actions rejects: a choice counts on this device even if the backend misses it. */
interface NotificationStore {
  settings: NotificationSettingsDto
  /** Schedules nothing and sends nothing. */
  setNotificationSettings(settings: NotificationSettingsDto): void
  updateNotificationPeriodSettings(setting: PushSettingsDto, id: ReminderId): Promise<void>
  updateRestTimerPushSettings(isEnabled: boolean): Promise<void>
  /** Tells the backend where pushes go. */
  updateDeviceToken(): Promise<unknown>
  reset(): void
}

const noon = new Date().setHours(12, 0, 0, 0)
const every = (period: NotificationPeriod) => ({ enabled: true, period, date: noon })

const defaults: NotificationSettingsDto = {
  measurement: every(NotificationPeriod.MONTHLY),
  trainingReminder: every(NotificationPeriod.WEEKLY),
  weight: every(NotificationPeriod.WEEKLY),
  restTimerEnabled: true,
}

/** When the user wants to be reminded of weighing and measuring. */
export const useNotificationStore = create<NotificationStore>()((set, get) => ({
  settings: defaults,

  setNotificationSettings: (settings) => set({ settings }),

  updateNotificationPeriodSettings(setting, id) {
    apply(setting, id)
    return sendInTurn(setting, id)
  },

  async updateRestTimerPushSettings(isEnabled) {
    if (!isEnabled) {
      void LocalNotifications.cancelLocalTriggers(NOTIFICATION.REST_TIMER)
      TriggerService.cancelTrigger(NOTIFICATION.REST_TIMER)
    }
    set({ settings: { ...get().settings, restTimerEnabled: isEnabled } })
    try {
      const type = NotificationSettingsType.REST_TIMER_ENABLED
      await Api.Account.accountNotificationPut(type, isEnabled)
    } catch (failure) {
      dialogs.alert(JSON.stringify(failure))
    }
  },

  updateDeviceToken: () =>
    attempt(async () => {
      const deviceToken = await push.getToken()
      if (!deviceToken || deviceToken === useUserStore.getState().user.deviceToken) return
      const address = { deviceToken, osType: getOSType() }
      await Api.Notification.notificationTokenPost(address)
      useUserStore.getState().setUser(address)
    }),

  reset: () => set({ settings: defaults }),
}))

persist(useNotificationStore, { name: 'notification-storage' })

const inTurn = oneByOne()
let unsent = 0

function sendInTurn(setting: PushSettingsDto, id: ReminderId) {
  unsent++
  return inTurn(() => send(setting, id))
    .catch(errorReporter.capture)
    .finally(() => unsent--)
}

/** Takes over what another device has changed since the user's record was last fetched. */
export function followReminders() {
  return useUserStore.subscribe(({ user }, { user: before }) => {
    const [fetched, known] = [user.notificationSettings, before.notificationSettings]
    if (unsent > 0 || user.id !== before.id || !fetched || !known || fetched === known) return
    for (const id of reminderIds) {
      const setting = getSettingsForId(id, fetched)
      if (!isEqualWith(setting, getSettingsForId(id, known))) apply(setting, id)
      keepTimeOfDay(id)
    }
  })
}

/** Times from earlier apps lack a zone. They get the device's, before its owner travels on. */
function keepTimeOfDay(id: ReminderId) {
  const setting = getSettingsForId(id, useNotificationStore.getState().settings)
  if (hasZone(setting.date)) return
  const zoned = { ...setting, date: withZone(setting.date) }
  keep(zoned, id)
  void sendInTurn(zoned, id)
}

/**
 * Once notes are allowed: pushes have to find this device, and an iPhone has refused the reminders
 * that were set before (`reminderStore.test.ts`). Others stay as they are, but for those in a language
 * that the user has left. Never rejects.
 */
export async function setUpNotifications() {
  const session = sessionSignal()
  const scheduled = await LocalNotifications.scheduled()
  if (session.aborted) return
  const { settings, updateDeviceToken } = useNotificationStore.getState()
  for (const id of reminderIds) {
    const setting = getSettingsForId(id, settings)
    const { title } = LocalNotifications.getNotificationForId(id)
    const isSet = scheduled.some((note) => note.id === id && note.title === title)
    if (setting.enabled && !isSet) schedule(id, setting)
  }
  await updateDeviceToken()
}

function keep(setting: PushSettingsDto, id: ReminderId) {
  useNotificationStore.setState(({ settings }) => ({
    settings: { ...settings, [settingNames[id]]: setting },
  }))
}

function apply(setting: PushSettingsDto, id: ReminderId) {
  keep(setting, id)
  if (setting.enabled) schedule(id, setting)
  else void LocalNotifications.cancelLocalTriggers(id)
}

const schedule = (id: ReminderId, setting: PushSettingsDto) =>
  void LocalNotifications.createTriggerById(id, reminderTrigger(setting))

/** A change that is outdated when its turn comes is left out. */
async function send(setting: PushSettingsDto, id: ReminderId) {
  if (setting !== getSettingsForId(id, useNotificationStore.getState().settings)) return
  const { enabled, period, date } = setting
  const type = mapNotificationIdToSettingsType(id)
  const notificationSettings = await Api.Account.accountNotificationPut(
    type,
    enabled,
    period,
    new Date(date),
  )
  useUserStore.getState().setUser({ notificationSettings })
}

/**
 * At sign-in: the account's reminders become this device's. A newcomer's come at noon where the
 * device is; the backend's own noon could be in their night.
 */
export function adoptReminders({ user, notificationSettings }: SocialAuthDto) {
  const settings = user.passedOnboarding ? notificationSettings : defaults
  const { setNotificationSettings, updateNotificationPeriodSettings } =
    useNotificationStore.getState()
  setNotificationSettings(settings)
  void updateNotificationPeriodSettings(settings.measurement, NOTIFICATION.MEASUREMENT_REMINDER)
  void updateNotificationPeriodSettings(settings.weight, NOTIFICATION.WEIGHT_REMINDER)
}
