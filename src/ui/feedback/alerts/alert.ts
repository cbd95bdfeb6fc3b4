import { i18n } from '#/localization/i18n'
import { dialogs } from '#/platform/dialogs'

/** Asks for a line of text. */
export const AlertPrompt = dialogs.prompt

/** Questions that need an answer before anything goes on. */
export const Alert = {
  alert: dialogs.alert,
  prompt: AlertPrompt,
  notImplemented: (message?: string) =>
    dialogs.alert(i18n.t('alerts.not_implemented_title'), message),
}
