import { randomUUID } from 'expo-crypto'
import {
  getDevicePushTokenAsync,
  getExpoPushTokenAsync,
  type NotificationTaskPayload,
  registerTaskAsync,
  unregisterForNotificationsAsync,
} from 'expo-notifications'
import { defineTask } from 'expo-task-manager'
import { app } from '#/platform/app'
import { crash } from '#/platform/crash'
import { isIOS } from '#/platform/flags'
import type { Message } from './types'

const TASK = 'push'

async function tokenOf(request: Promise<{ data: string }>) {
  try {
    return (await request).data
  } catch (failure) {
    crash.capture(failure)
    return null
  }
}

/** This phone's address at Expo's push service, which passes messages on to Apple and Google. */
export const phoneToken = (projectId: string) => tokenOf(getExpoPushTokenAsync({ projectId }))

export const appleToken = async () => (isIOS ? tokenOf(getDevicePushTokenAsync()) : null)

/** Not waited for: it needs a network, and signing out does not. */
export function forgetPhone() {
  unregisterForNotificationsAsync().catch(crash.capture)
}

/** Call it while the app's code loads: the system may have started the app for one message alone. */
export function onWakeUp(handle: (message: Message) => Promise<void>) {
  defineTask<NotificationTaskPayload>(TASK, async ({ data: payload }) => {
    const isTap = 'actionIdentifier' in payload
    if (isTap || !payload.data.dataString || app.state() === 'active') return
    const data = JSON.parse(payload.data.dataString)
    await handle({ messageId: randomUUID(), data }).catch(crash.capture)
  })
  registerTaskAsync(TASK).catch(crash.capture)
}
