import { randomId } from '#/utils/ids'
import type { Context } from '../context'
import { userChannel } from './realtime'

interface Push {
  title: string
  body: string
  /** Brings the app up to date without showing anything. */
  isSilent?: boolean
  /** Holds records as JSON text. */
  data: Record<string, string>
}

/** Reaches the user's running apps, and tells whether there was one. */
export function push(
  { realtime }: Context,
  userId: string,
  { title, body, isSilent, data }: Push,
): boolean {
  const channelId = isSilent ? 'silent_channel' : 'default-notifications'
  return realtime.send(userChannel(userId), 'push', {
    messageId: randomId(),
    notification: { title, body, android: { channelId } },
    data,
  })
}
