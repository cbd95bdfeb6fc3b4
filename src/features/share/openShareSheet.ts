import { i18n } from '#/localization/i18n'
import { share } from '#/platform/share'
import type { ShareContent } from '#/platform/share/types'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Toast } from '#/services/feedback/toast'

/** Where a browser has no sheet and copies the text instead, it says so. Never rejects. */
export async function openShareSheet(content: ShareContent) {
  const outcome = await share.open(content).catch(reportFailure)
  if (outcome === 'copied') Toast.success({ text: i18n.t('common.copied_to_clipboard') })
  if (outcome === 'unavailable') Toast.error()
  return outcome
}
