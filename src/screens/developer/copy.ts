/*
 * Copies a text and tells the outcome in a toast, as success or as an unavailable clipboard.
 */
import { i18n } from '#/localization/i18n'
import { clipboard } from '#/platform/clipboard'
import { Toast } from '#/services/feedback/toast'

export async function copy(text: string) {
  if (await clipboard.setText(text)) Toast.success({ text: i18n.t('common.copied_to_clipboard') })
  else Toast.error({ text: 'The clipboard is not available' })
}
