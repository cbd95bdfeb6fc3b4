import Constants from 'expo-constants'
import * as Device from 'expo-device'
import { isTablet } from '#/platform/flags'
import manifest from '../../../app.json'
import { storedId } from '../storedId'
import { known } from './known'
import type { Device as Facility, Locale } from './types'

// Not from `Constants`: the bundler's cache keeps the version that it saw first.
const appVersion = manifest.expo.version

function locales(): Locale[] {
  return navigator.languages.flatMap((tag) => {
    try {
      // Browsers often name a language without a region: "de" most likely means Germany.
      // Asking for that loads a large table, so it is not done without need.
      const locale = new Intl.Locale(tag)
      const { language, region } = locale.region ? locale : locale.maximize()
      return { languageCode: language, countryCode: region ?? '' }
    } catch {
      // Some take over what the system calls it, such as "en-US@posix".
      return []
    }
  })
}

export const device: Facility = {
  locales,
  country: () => locales()[0]?.countryCode ?? '',
  build: {
    appVersion,
    // A page is replaced as a whole: its version is its build.
    buildNumber: appVersion,
    applicationId: location.host,
    systemName: Device.osName ?? '',
    systemVersion: Device.osVersion ?? '',
    model: Device.modelName ?? Constants.deviceName ?? '',
    // Tablets call themselves desktop computers, and both have room for two panes.
    isTabletDevice: isTablet,
    hermes: false,
  },
  async info() {
    return {
      uniqueId: storedId('device'),
      ...known({
        deviceName: Constants.deviceName,
        deviceType: Device.DeviceType[Device.deviceType ?? Device.DeviceType.UNKNOWN],
        totalMemory: Device.totalMemory,
        manufacturer: Device.manufacturer,
      }),
    }
  },
}
