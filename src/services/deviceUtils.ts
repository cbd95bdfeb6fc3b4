import { Api, OSType } from '#/api'
import { device } from '#/platform/device'
import { isIOS } from '#/platform/flags'
import { storage } from '#/platform/storage'
import { tracking } from '#/platform/tracking'
import { EnvConfig } from './config'
import { errorReporter } from './logging/errorReporter'
import { logger } from './logging/logger'
import { MMKVKeys } from './storage/settings'
import { parseRecord } from './storage/useStored'

const { DEVICE_INFO, LAST_ASSIGNED_USER_ID } = MMKVKeys.DEVICE.KEYS
const stored = storage.instance(MMKVKeys.DEVICE.CONFIG.id)

const isRegistered = () => parseRecord(stored.getString(DEVICE_INFO)) !== undefined

let registration: Promise<void> | undefined

/** What the backend knows of this device. */
export const DeviceUtils = {
  /** Once after the installation and after every sign-out. Never rejects. */
  registerDevice(): Promise<void> {
    registration ??= register().finally(() => {
      registration = undefined
    })
    return registration
  },

  async assignUserId(userId: string) {
    if (stored.getString(LAST_ASSIGNED_USER_ID) === userId) return
    // A sign-out takes the registration away, and the app is not opened anew before the next user.
    await DeviceUtils.registerDevice()
    if (!isRegistered()) return logger.warn('Device info is not available')
    const { uniqueId } = await device.info()
    await Api.DeviceInfo.deviceInfoPut({ uniqueId })
    stored.set(LAST_ASSIGNED_USER_ID, userId)
  },

  resetDeviceInfo() {
    stored.delete(DEVICE_INFO)
    stored.delete(LAST_ASSIGNED_USER_ID)
  },
}

async function register() {
  if (isRegistered()) return
  try {
    const { appVersion: version, model } = device.build
    const deviceInfo = { ...(await device.info()), version, model }
    await Api.DeviceInfo.deviceInfoPost({ deviceInfo })
    stored.set(DEVICE_INFO, JSON.stringify(deviceInfo))
  } catch (failure) {
    logger.warn('Error registering device')
    errorReporter.capture(failure)
  }
}

/** The backend knows two systems, and a browser counts as Android. */
export const getOSType = () => (isIOS ? OSType.IOS : OSType.Android)

export function updateVersion() {
  const { appVersion } = device.build
  return Api.Info.infoDeviceInfoPost({ appVersion, osType: getOSType(), country: device.country() })
}

/** The advertising identifier, which only a user who has allowed tracking has. */
export async function registerMAID() {
  const id = EnvConfig.ATTRIBUTION_SERVICE && (await tracking.advertisingId())
  if (id) await Api.Privacy.privacyMaidPut(id)
}
