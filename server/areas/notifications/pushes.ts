import { randomId } from '#/utils/ids'
import type { Context } from '../../context/context'
import { userChannel } from '../../realtime/realtime'
import { type Push, pushToPhone } from './pushService'

const channelOf = ({ isSilent }: Push) => (isSilent ? 'silent_channel' : 'default-notifications')

/** Reaches the user's phone and running apps, and tells whether one was running. */
export function push(context: Context, userId: string, message: Push): boolean {
  pushToPhone(context, userId, message, channelOf(message))
  return pushToApps(context, userId, message)
}

/** Reaches running apps only. */
export function pushToApps({ realtime }: Context, userId: string, message: Push): boolean {
  const { title, body, data } = message
  return realtime.send(userChannel(userId), 'push', {
    messageId: randomId(),
    notification: { title, body, android: { channelId: channelOf(message) } },
    data,
  })
}
