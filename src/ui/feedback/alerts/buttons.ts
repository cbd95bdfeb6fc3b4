import type { Translate } from '#/localization/translate'
import type { DialogButton, DialogRequest } from '#/platform/dialogs/types'

/** The buttons of a dialog. One that brings none still needs a way out. */
export function buttonsOf({ buttons, onText }: DialogRequest, t: Translate): DialogButton[] {
  if (buttons?.length) return buttons
  if (!onText) {
    return [{ text: t('common.button.close'), style: 'cancel' }]
  }
  return [
    { text: t('common.button.cancel'), style: 'cancel' },
    { text: t('common.button.ok'), onPress: (text = '') => onText(text) },
  ]
}

/** What Enter answers. Nothing is destroyed that way unless the caller says so. */
export function preferredButton(buttons: DialogButton[]) {
  return (
    buttons.find((button) => button.isPreferred) ??
    buttons.find(({ style = 'default' }) => style === 'default')
  )
}

/** What Escape and the back key answer. A single button leaves no choice. */
export function cancelButton(buttons: DialogButton[]) {
  return buttons.find(({ style }) => style === 'cancel') ?? (buttons[1] ? undefined : buttons[0])
}
