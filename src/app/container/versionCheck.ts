import { Api, type VersionInfoDto } from '#/api'
import { i18n } from '#/localization/i18n'
import { analytics } from '#/platform/analytics'
import { app } from '#/platform/app'
import { dialogs } from '#/platform/dialogs'
import { isIOS } from '#/platform/flags'
import { updates } from '#/platform/updates'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Links } from '#/services/links'
import { errorReporter } from '#/services/logging/errorReporter'
import { Version } from '#/services/version'

/** Without an answer the app runs on: it has to work offline. */
export function checkVersion() {
  Api.VersionInfo.versionInfoLatestGet().then(handleLatestVersion, () => {})
}

function handleLatestVersion(latest: VersionInfoDto | null) {
  if (!latest) return
  const minimumVersion = new Version(isIOS ? latest.minIosAppVersion : latest.minAndroidAppVersion)
  const appVersion = Version.currentVersion
  if (!minimumVersion.isHigherThan(appVersion)) return

  const versions = { minimumVersion, appVersion, currentVersion: latest.currentVersion }
  const logged = (event: string, action: () => unknown) => () => {
    try {
      analytics.logEvent(event, versions)
    } catch (failure) {
      errorReporter.capture(failure)
    }
    action()
  }
  dialogs.alert(
    i18n.t('not_supported_version.title'),
    i18n.t('not_supported_version.description'),
    [
      {
        text: i18n.t('common.button.cancel'),
        style: 'cancel',
        onPress: logged('cancel_update', app.exit),
      },
      {
        text: i18n.t('common.button.update'),
        isPreferred: true,
        onPress: logged('accept_update', update),
      },
    ],
  )
}

async function update() {
  try {
    if (await updates.loadNewest()) return
    await Links.openAppInStore()
    app.exit()
  } catch (failure) {
    reportFailure(failure)
  }
}
