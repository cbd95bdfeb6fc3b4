import { Api, type VersionInfoDto } from '#/api'
import { i18n } from '#/localization/i18n'
import { analytics } from '#/platform/analytics'
import { app } from '#/platform/app'
import { dialogs } from '#/platform/dialogs'
import { isIOS } from '#/platform/flags'
import { updates } from '#/platform/updates'
import { GlobalSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Links, StoreLink } from '#/services/links'
import { errorReporter } from '#/services/logging/errorReporter'
import { Version } from '#/services/version'
import { afterUnsavedQuestion } from '#/ui/components/screens/useUnsavedQuestion'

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
  const update = wayToUpdate()
  dialogs.alert(
    i18n.t('not_supported_version.title'),
    i18n.t('not_supported_version.description'),
    [
      {
        text: i18n.t('common.button.cancel'),
        style: 'cancel',
        onPress: logged('cancel_update', app.exit),
      },
      ...(update
        ? [
            {
              text: i18n.t('common.button.update'),
              isPreferred: true,
              onPress: logged('accept_update', update),
            },
          ]
        : []),
    ],
  )
}

/** Undefined on a phone whose app is in no store. */
function wayToUpdate() {
  const { fetchNewest } = updates
  if (fetchNewest) return () => afterUnsavedQuestion(() => restartInNewest(fetchNewest))
  return StoreLink ? openStore : undefined
}

async function openStore() {
  try {
    await Links.openAppInStore()
    app.exit()
  } catch (failure) {
    reportFailure(failure)
  }
}

/** Whoever gives up waiting goes on as before, and gets the new version with the next start. */
async function restartInNewest(fetchNewest: () => Promise<void>) {
  try {
    const isAwaited = await new Promise<boolean>((resolve, reject) => {
      GlobalSpinner.show(() => resolve(false))
      fetchNewest().then(() => resolve(true), reject)
    })
    if (!isAwaited) return GlobalSpinner.hide()
    // The cover stays until the page has gone: nobody is to type or train on one that is ending.
    app.restart()
  } catch (failure) {
    GlobalSpinner.hide()
    reportFailure(failure)
  }
}
