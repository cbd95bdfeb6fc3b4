import type { DialogRequest, Dialogs } from './types'

type Host = Parameters<Dialogs['setHost']>[0]

const waiting: DialogRequest[] = []
let host: Host | undefined

/** Hands a request to the alert box, or keeps it until there is one. */
export function fire(request: DialogRequest) {
  if (host) host(request)
  else waiting.push(request)
}

/** Dialogs drawn by the app itself. */
export const box: Dialogs = {
  alert: (title, message, buttons) => fire({ title, message, buttons }),
  prompt(title, message, callbackOrButtons, type, defaultValue, keyboardType) {
    const answer =
      typeof callbackOrButtons === 'function'
        ? { onText: callbackOrButtons }
        : { buttons: callbackOrButtons }
    const field = { isSecret: type === 'secure-text', defaultValue, keyboardType }
    fire({ title, message, ...answer, field })
  },
  setHost(next) {
    host = next
    waiting.splice(0).forEach(next)
    return () => {
      if (host === next) host = undefined
    }
  },
}
