/*
 * Answers questions about the phone from Expo's modules. The facts in `build` are read once, as
 * the module loads, while languages and country are asked for anew at each call. `info` waits
 * first for the identifier and then for the network address, and sends the other facts through
 * `known`, so that those the system left null are absent from the result.
 */
import * as Application from 'expo-application'
import * as Device from 'expo-device'
import { Paths } from 'expo-file-system'
import { getLocales } from 'expo-localization'
import { getIpAddressAsync } from 'expo-network'
import { crash } from '#/platform/crash'
import { isAndroid } from '#/platform/flags'
import { storedId } from '../storedId'
import { known } from './known'
import { regionOf } from './regionOf'
import type { Device as Facility } from './types'

/**
 * Android's identifier is there at once, while iOS answers with a promise and may have none. If
 * the system gives nothing, the identifier comes from `storedId`.
 */
async function uniqueId() {
  const id = isAndroid ? Application.getAndroidId() : await Application.getIosIdForVendorAsync()
  return id || storedId('device')
}

/**
 * A failed lookup is reported and becomes null, which `known` then drops, so `info` still answers
 * with everything else.
 */
async function ipAddress() {
  try {
    const address = await getIpAddressAsync()
    return address === '0.0.0.0' ? null : address
  } catch (failure) {
    crash.capture(failure)
    return null
  }
}

export const device: Facility = {
  // The region in the tag itself goes first: "zh-Hant-TW" gives "TW". Only a tag without one falls
  // back to the language's region.
  locales: () =>
    getLocales().map(({ languageTag, languageCode, languageRegionCode }) => ({
      languageCode: languageCode ?? '',
      countryCode: regionOf(languageTag) ?? languageRegionCode ?? '',
    })),
  country: () => getLocales()[0].regionCode ?? '',
  build: {
    appVersion: Application.nativeApplicationVersion ?? '',
    buildNumber: Application.nativeBuildVersion ?? '',
    applicationId: Application.applicationId ?? '',
    systemName: Device.osName ?? '',
    systemVersion: Device.osVersion ?? '',
    model: Device.modelName ?? '',
    isTabletDevice: Device.deviceType === Device.DeviceType.TABLET,
    hermes: 'HermesInternal' in globalThis,
  },
  async info() {
    return {
      uniqueId: await uniqueId(),
      ...known({
        deviceName: Device.deviceName,
        deviceType: Device.DeviceType[Device.deviceType ?? Device.DeviceType.UNKNOWN],
        device: Device.designName ?? Device.modelName,
        deviceId: Device.modelId ?? Device.productName,
        ipAddress: await ipAddress(),
        totalMemory: Device.totalMemory,
        totalDiskCapacity: Paths.totalDiskSpace,
        manufacturer: Device.manufacturer,
      }),
    }
  },
}
