import { CodedError } from '../codedError'
import type { Maybe } from '../common'

/** The sign-in pages return to the app's own first page, inside the pop-up. */
export const redirectUri = () => `${location.origin}/`

/**
 * Call it at the very start of the web entry. True: this page is the end of a sign-in in a pop-up;
 * it has handed its answer to the app and closes, so nothing else must load.
 */
export function completeSignIn(): boolean {
  const answer = new URLSearchParams(location.hash.slice(1))
  const opener: Maybe<Window> = window.opener
  if (!opener || !(answer.has('id_token') || answer.has('error'))) return false
  opener.postMessage(location.href, location.origin)
  window.close()
  return true
}

let latestPress = new AbortController()

export async function visitInPopup(url: string, check: () => Promise<void>) {
  latestPress.abort()
  latestPress = new AbortController()
  const { signal } = latestPress
  // Empty at first: only right at the press does every browser let a pop-up open (WebKitGTK 2.50). Its
  // name makes a second press use the same one; another would stay behind after the sign-in.
  const popup = window.open('', 'trenvo-sign-in', 'popup,width=500,height=650')
  if (!popup) throw new CodedError('popup_blocked', 'The pop-up was blocked')
  try {
    await check()
  } catch (failure) {
    popup.close()
    throw failure
  }
  if (popup.closed || signal.aborted) return null
  popup.location.replace(url)
  return answerOf(popup, signal)
}

/** Null when the user closes the pop-up, or presses again. */
function answerOf(popup: Window, signal: AbortSignal): Promise<Maybe<string>> {
  return new Promise((resolve) => {
    const finish = (address: Maybe<string>) => {
      removeEventListener('message', onMessage)
      clearInterval(closing)
      resolve(address)
    }
    const onMessage = ({ source, origin, data }: MessageEvent) => {
      if (source === popup && origin === location.origin) finish(String(data))
    }
    addEventListener('message', onMessage)
    signal.addEventListener('abort', () => finish(null))
    const closing = setInterval(() => {
      // The answer of a pop-up that has just closed itself may still be on its way.
      if (popup.closed) setTimeout(finish, 200, null)
    }, 500)
  })
}
