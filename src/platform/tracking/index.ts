import {
  getAdvertisingIdAsync,
  getTrackingPermissionsAsync,
  type PermissionResponse,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency'
import { crash } from '#/platform/crash'
import type { Tracking, TrackingStatus } from './types'

async function answer(ask: () => Promise<PermissionResponse>): Promise<TrackingStatus> {
  try {
    const { status } = await ask()
    return status === 'granted' ? 'authorized' : status
  } catch (failure) {
    crash.capture(failure)
    return 'unavailable'
  }
}

const status = () => answer(getTrackingPermissionsAsync)

export const tracking: Tracking = {
  status,
  request: () => answer(requestTrackingPermissionsAsync),
  async advertisingId() {
    if ((await status()) !== 'authorized') return null
    return getAdvertisingIdAsync().catch((failure) => {
      crash.capture(failure)
      return null
    })
  },
}
