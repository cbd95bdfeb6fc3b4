import { i18n } from '#/localization/i18n'
import { dialogs } from '#/platform/dialogs'
import { firstSaveFailure } from '#/services/storage/saveFailure'

/** The app goes on without the device's storage, but nobody may trust it with a workout unawares. */
export async function warnIfUnsaved() {
  await firstSaveFailure
  dialogs.alert(i18n.t('errors.cannot_save_title'), i18n.t('errors.cannot_save_message'), [
    { text: i18n.t('common.button.ok') },
  ])
}
