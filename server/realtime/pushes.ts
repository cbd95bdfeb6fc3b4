import { randomId } from '#/utils/ids'
import type { Context } from '../context'
import { pushToPhone } from './pushService'
import { userChannel } from './realtime'

export interface Push {
  title: string
  body: string
  /** Brings the app up to date without showing anything. */
  isSilent?: boolean
  /** Holds records as JSON text. */
  data: Record<string, string>
}

/** Reaches the user's phone and running apps, and tells whether one was running. */
export function push(context: Context, userId: string, message: Push): boolean {
  const { title, body, isSilent, data } = message
  const channelId = isSilent ? 'silent_channel' : 'default-notifications'
  pushToPhone(context, userId, message, channelId)
  return context.realtime.send(userChannel(userId), 'push', {
    messageId: randomId(),
    notification: { title, body, android: { channelId } },
    data,
  })
}
