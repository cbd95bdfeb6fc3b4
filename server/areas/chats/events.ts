import type { MessageContentType, MessageDto } from '#/api/generated/chat'
import { findAccount } from '../../context/account'
import type { Context } from '../../context/context'
import { chatChannel } from '../../realtime/realtime'
import { push, pushToApps } from '../notifications/pushes'
import { type NewsText, tell } from '../notifications/texts'
import { nameOf } from '../profiles/profiles'
import { participantsOf } from './chats'

const descriptions: Partial<Record<MessageContentType, NewsText>> = {
  Workout: 'sentWorkout',
  Routine: 'sentRoutine',
  WorkoutProgram: 'sentPlan',
  Image: 'sentPicture',
}

/** Tells the open chats and both sides' apps what the caller has done. */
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
  const participants = participantsOf(context, chatId)
  // `encodeURIComponent` fails on half an emoji, which a text field can leave at its end.
  const name = nameOf(user).toWellFormed()

  database.afterCommit(() => {
    const update = { chatId, id, status, statusTimestamp, content }
    realtime.send(channelName, eventName, isNew ? message : update)
    for (const userId of participants) {
      // Who did it, or has the chat in view, may have other devices that show something else.
      const isKnown = userId === user.id || realtime.isActive(channelName, userId)
      const tellApps = isKnown ? pushToApps : push
      tellApps(context, userId, {
        title: name,
        body: description ? tell(findAccount(database, userId), description) : content,
        isSilent: !isNew || isKnown,
        data: {
          message: JSON.stringify(message),
          event: JSON.stringify({ eventName, channelName }),
          link: `trenvo://classic/messages/chat/${chatId}/${encodeURIComponent(name)}`,
        },
      })
    }
  })
}
