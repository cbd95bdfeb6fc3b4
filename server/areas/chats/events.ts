import type { MessageContentType, MessageDto } from '#/api/generated/chat'
import type { Context } from '../../context'
import { push } from '../../realtime/pushes'
import { chatChannel } from '../../realtime/realtime'
import { findAccount } from '../account/accounts'
import { type NewsText, tell } from '../notifications/texts'
import { nameOf } from '../profiles/profiles'
import { participantsOf } from './chats'

const descriptions: Partial<Record<MessageContentType, NewsText>> = {
  Workout: 'sentWorkout',
  Routine: 'sentRoutine',
  WorkoutProgram: 'sentPlan',
  Image: 'sentPicture',
}

/** Tells the open chats what the caller has done, and the other side's apps if they show another. */
export function emit(
  context: Context,
  eventName: 'new-message' | 'update-message',
  message: MessageDto,
) {
  const { database, realtime, user } = context
  const { chatId, id, status, statusTimestamp, content, contentType } = message
  const description = descriptions[contentType]
  const isNew = eventName === 'new-message'
  const channelName = chatChannel(chatId)
  const others = participantsOf(context, chatId).filter((userId) => userId !== user.id)
  // Half an emoji, cut off by a text field, has no place in a link.
  const name = nameOf(user).toWellFormed()

  database.afterCommit(() => {
    const update = { chatId, id, status, statusTimestamp, content }
    realtime.send(channelName, eventName, isNew ? message : update)
    for (const userId of others) {
      if (realtime.isActive(channelName, userId)) continue
      push(context, userId, {
        title: name,
        body: description ? tell(findAccount(database, userId), description) : content,
        isSilent: !isNew,
        data: {
          message: JSON.stringify(message),
          event: JSON.stringify({ eventName, channelName }),
          link: `trenvo://classic/messages/chat/${chatId}/${encodeURIComponent(name)}`,
        },
      })
    }
  })
}
