import { i18nInit } from '#/localization/i18n'
import { RemoteConfig } from '#/services/remoteConfig'
import { untilLoaded } from './untilLoaded'

let preparing: Promise<unknown> | undefined

/** Fetches what nothing is drawn without. It needs no store, so it may begin before they exist. */
export function prepare() {
  // Without a connection the configuration's defaults apply, so its failed fetch holds nobody up.
  preparing ??= Promise.allSettled([untilLoaded(i18nInit), new RemoteConfig().initialize()])
  return preparing
}
