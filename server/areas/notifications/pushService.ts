import { findAccount } from '../../context/account'
import type { Context } from '../../context/context'

export interface Push {
  title: string
  body: string
  /** Brings the app up to date without showing anything. */
  isSilent?: boolean
  /** Holds records as JSON text. */
  data: Record<string, string>
}

/** Apple and Google take 4 KB in all. What is left out, the app fetches when it is opened. */
const MOST_DATA_BYTES = 2500
const MOST_LETTERS = 200
const PATIENCE = 10_000

/** Other tokens only name an installation. */
export const isPhoneToken = (token?: string | null) => /^Expo(nent)?PushToken\[/.test(token ?? '')

/** Hands the message to Expo's push service, which also reaches a phone whose app is closed. */
export function pushToPhone(
  { settings, database }: Context,
  userId: string,
  { title, body, isSilent, data }: Push,
  channelId: string,
) {
  const { pushServiceUrl, pushServiceToken } = settings
  if (!pushServiceUrl) return
  const to = findAccount(database, userId)?.deviceToken
  if (!isPhoneToken(to)) return

  const fits = Buffer.byteLength(JSON.stringify(data)) <= MOST_DATA_BYTES
  const shown = {
    title,
    body: [...body].slice(0, MOST_LETTERS).join(''),
    channelId,
    sound: 'default',
    priority: 'high',
  }
  const message = {
    to,
    data: fits ? data : { link: data.link },
    // Wakes the app on iOS.
    _contentAvailable: true,
    ...(!isSilent && shown),
  }
  send(pushServiceUrl, pushServiceToken, message).catch((failure) =>
    console.error(`A push was not delivered: ${failure.message}`),
  )
}

async function send(url: string, token: string | undefined, message: object) {
  const response = await fetch(url, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      ...(token && { Authorization: `Bearer ${token}` }),
    },
    body: JSON.stringify(message),
    signal: AbortSignal.timeout(PATIENCE),
  })
  if (!response.ok) throw new Error(`the service answered ${response.status}`)
  // A refusal's own text quotes the phone's token.
  const { data: ticket } = await response.json()
  if (ticket.status !== 'ok') throw new Error(ticket.details?.error ?? 'refused')
}
