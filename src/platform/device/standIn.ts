/*
 * Describes one fixed device, set to English and Great Britain, with the package's version. The
 * identifier is made once per load, so repeated calls of `info` agree.
 */
import manifest from '../../../package.json' with { type: 'json' }
import type { Device } from './types'

const uniqueId = crypto.randomUUID()

export const device: Device = {
  locales: () => [{ languageCode: 'en', countryCode: 'GB' }],
  country: () => 'GB',
  build: {
    appVersion: manifest.version,
    buildNumber: manifest.version,
    applicationId: '',
    systemName: '',
    systemVersion: '',
    model: '',
    isTabletDevice: false,
    hermes: false,
  },
  info: async () => ({ uniqueId }),
}
