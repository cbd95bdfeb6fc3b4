/*
 * Gives each breadcrumb its level and passes it on to the platform's crash module, which
 * `errorReporter` also uses for failures. A navigation step carries no message: its screens and
 * parameters travel as data.
 */
import { crash } from '#/platform/crash'

type Data = Record<string, unknown>

/** Breadcrumbs: the steps that a crash report lists before the failure. */
export const sentryUtils = {
  addWarningBreadcrumb(message: string, data?: Data) {
    crash.addBreadcrumb({ level: 'warning', message, data })
  },
  addInfoBreadcrumb(message: string, data?: Data) {
    crash.addBreadcrumb({ level: 'info', message, data })
  },
  addNavBreadcrumb(from: string | undefined, to: string | undefined, params?: object) {
    crash.addBreadcrumb({
      type: 'navigation',
      category: 'navigation',
      level: 'info',
      data: { from, to, params },
    })
  },
}
