import { i18nInit } from '#/localization/i18n'
import { errorReporter } from '#/services/logging/errorReporter'
import { RemoteConfig } from '#/services/remoteConfig'

let preparing: Promise<unknown> | undefined

/** Fetches what nothing is drawn without. It needs no store, so it may begin before they exist. */
export function prepare() {
  // Without a connection the defaults apply, so a failed fetch holds nobody up.
  preparing ??= Promise.allSettled([
    i18nInit().catch(errorReporter.capture),
    new RemoteConfig().initialize(),
  ])
  return preparing
}
