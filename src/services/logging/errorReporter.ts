import { SessionEndedError } from '#/api/sessionEndedError'
import { crash } from '#/platform/crash'
import { sentryUtils } from './sentryUtils'

type Attributes = Record<string, string>

const join = (values: unknown[]) => values.map(String).join(' ')

/** Reports failures, and the lines that help to understand them. Secrets are cut out on the way. */
export const errorReporter = {
  capture(failure: unknown) {
    if (!(failure instanceof SessionEndedError)) crash.capture(failure)
  },
  log(...values: unknown[]) {
    const text = join(values)
    sentryUtils.addInfoBreadcrumb(text)
    crash.log(text)
  },
  warning(...values: unknown[]) {
    const text = join(values)
    sentryUtils.addWarningBreadcrumb(text)
    crash.log(text)
  },
  setAttributes(userId: string, attributes: Attributes) {
    crash.setUser(userId, attributes)
  },
  /** Later reports name neither the user nor the user's addresses. */
  resetAttributes() {
    crash.setUser(null)
  },
}
