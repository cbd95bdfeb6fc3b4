import { refusalOf, SessionEndedError } from '#/api'
import { i18n } from '#/localization/i18n'
import { Toast } from '#/services/feedback/toast'
import { errorReporter } from '#/services/logging/errorReporter'

/** Says in a toast why the backend would not take a change of the account. */
export async function showRefusal(failure: unknown) {
  if (failure instanceof SessionEndedError) return
  const refusal = await refusalOf(failure)
  if (!refusal) errorReporter.capture(failure)
  const { code, message } = refusal ?? {}
  if (!code) return Toast.error(message ? { text: message } : undefined)
  Toast.error({ text: i18n.t(`errors.${code}`, { defaultValue: message ?? code }) })
}
