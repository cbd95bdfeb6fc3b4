/*
 * Asks for the permission to track through expo-tracking-transparency, and gives the advertising
 * identifier only once that is granted. Failures of these calls are captured and turned into
 * 'unavailable' or null, so callers need not handle them.
 */
import {
  getAdvertisingIdAsync,
  getTrackingPermissionsAsync,
  type PermissionResponse,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency'
import { app } from '#/platform/app'
import { crash } from '#/platform/crash'
import { onReturn } from '../app/onReturn'
import type { Tracking, TrackingStatus } from './types'

async function answer(ask: () => Promise<PermissionResponse>): Promise<TrackingStatus> {
  try {
    const { status } = await ask()
    // Only 'granted' has another name here; the other answers pass unchanged.
    return status === 'granted' ? 'authorized' : status
  } catch (failure) {
    crash.capture(failure)
    return 'unavailable'
  }
}

/** iOS shows its question over an app in front alone, and gives no answer otherwise. */
function broughtToFront() {
  return new Promise<void>((resolve) => {
    if (app.state() === 'active') return resolve()
    // One return is enough, so the listener removes itself.
    const stop = onReturn(() => {
      stop()
      resolve()
    })
  })
}

const status = () => answer(getTrackingPermissionsAsync)

export const tracking: Tracking = {
  status,
  async request() {
    await broughtToFront()
    return answer(requestTrackingPermissionsAsync)
  },
  async advertisingId() {
    // Asked anew each time, since the user can change the answer in the system settings.
    if ((await status()) !== 'authorized') return null
    return getAdvertisingIdAsync().catch((failure) => {
      crash.capture(failure)
      return null
    })
  },
}
