import {
  DeviceType,
  deviceType,
  manufacturer,
  modelName,
  osName,
  osVersion,
  totalMemory,
} from 'expo-device'
import { isTablet } from '#/platform/flags'
import manifest from '../../../app.json'
import { storedId } from '../storedId'
import { browserName } from './browserName'
import { known } from './known'
import type { Device as Facility, Locale } from './types'

// Not from Expo's constants: the bundler's cache keeps the version that it saw first (Expo 58).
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
      // Firefox hands over whatever its settings hold, such as "de-DE@euro" (Firefox 153).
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
    // Reading the browser's name takes hundreds of patterns, which no start should wait for
    // (expo-device 58).
    get systemName() {
      return osName ?? ''
    },
    get systemVersion() {
      return osVersion ?? ''
    },
    get model() {
      return modelName ?? browserName() ?? ''
    },
    // Tablets call themselves desktop computers, and both have room for two panes.
    isTabletDevice: isTablet,
    hermes: false,
  },
  async info() {
    return {
      uniqueId: storedId('device'),
      ...known({
        deviceName: browserName(),
        deviceType: DeviceType[deviceType ?? DeviceType.UNKNOWN],
        totalMemory,
        manufacturer,
      }),
    }
  },
}
