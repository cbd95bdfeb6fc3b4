import { Api, describeRequest, refusalOf } from '#/api'
import { RoleUtils } from '#/auth/authStore'
import { i18n } from '#/localization/i18n'
import { causeOf } from '#/services/feedback/reportFailure'
import { Toast } from '#/services/feedback/toast'
import { logger } from '#/services/logging/logger'
import { all } from '#/utils/subscriptions'

/** Says why a request failed, whoever made it. Its caller gets the failure as well. */
export function observeBackend() {
  return all(
    Api.addListener('preRequest', (request) => logger.apiLog(describeRequest(request))),
    Api.addListener('postResponse', ({ response, ...request }) => {
      logger.apiLog(describeRequest(request), response.status)
      if (!response.ok) void explain(response)
    }),
  )
}

async function explain(response: Response) {
  // The session renews its token or ends, and says so itself.
  if (response.status === 401) return
  if (response.status === 403) {
    return Toast.error({ text: i18n.t('toast.no_access_to_this_resource') })
  }
  const cause = causeOf(response)
  if (cause === 'server_is_down') return Toast.error({ cause })
  const refusal = RoleUtils.isAdmin() && (await refusalOf(response))
  if (!refusal) return
  const description = refusal.message || JSON.stringify(refusal, null, 1)
  Toast.error({ text: refusal.code, description })
}
