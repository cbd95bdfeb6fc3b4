import { isRefusal, refusalOf } from '#/api'
import { i18n } from '#/localization/i18n'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Toast } from '#/services/feedback/toast'

/** Says in a toast why the backend would not take a change of the account. */
export async function showRefusal(failure: unknown) {
  const refusal = isRefusal(failure) && (await refusalOf(failure))
  if (!refusal) return reportFailure(failure)
  const { code, message } = refusal
  if (!code) return Toast.error(message ? { text: message } : undefined)
  Toast.error({ text: i18n.t(`errors.${code}`, { defaultValue: message ?? code }) })
}
