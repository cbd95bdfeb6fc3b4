import type { ConfigValues, RemoteConfig } from './types'

let defaults: ConfigValues = {}

export const remoteConfig: RemoteConfig = {
  configure() {},
  async setDefaults(values) {
    defaults = values
  },
  fetchAndActivate: async () => false,
  getString: (key) => String(defaults[key] ?? ''),
  getBoolean: (key) => defaults[key] === true,
}
