/*
 * Decides how a message looks in the chat: whether it joins its neighbours, whether it carries a
 * date or a status line, and which kind of content it is drawn as. `calculateMessageStyleProps`
 * has the signature of a `map` callback and needs the whole list, as the answer depends on the
 * messages on either side. `kindOf` looks at the message alone.
 */
import { type MessageDto, MessageStatus } from '#/api'
import { EnvConfig } from '#/services/config'
import { pictureAddress } from '#/services/pictureAddress'
import { ChatUtils } from '#/state/chat/chatUtils'

const { Pending, NetworkError, Deleted } = MessageStatus

export interface MessageStyleProps {
  isMe: boolean
  /** The bubble joins the older one above it. */
  isGroupedWithPrev: boolean
  isGroupedWithNext: boolean
  isStatusVisible: boolean
  showDate: boolean
}

/** How a message stands among its two neighbours. The list is newest first. */
export function calculateMessageStyleProps(
  message: MessageDto,
  index: number,
  messages: MessageDto[],
): MessageStyleProps {
  // With the newest first, the older neighbour is at `index + 1`. At either end of the list the
  // neighbour is undefined, and `joins` is then false.
  const [previous, next] = [messages[index + 1], messages[index - 1]]
  const { status, senderId } = message
  const isMe = !ChatUtils.isReceiverMessage(message)
  const showDate = ChatUtils.shouldShowMessageDate(index, messages, message)
  // Shown for a failed message, for the user's newest one once it is no longer pending, and for
  // one that follows a pending message of the same sender.
  const isStatusVisible =
    status === NetworkError ||
    (isMe && index === 0 && status !== Pending && status !== Deleted) ||
    (previous?.senderId === senderId && previous.status === Pending)

  // Not symmetrical: a single emoji as the neighbour prevents joining, but the message itself may
  // be one.
  const joins = (other?: MessageDto): other is MessageDto =>
    other?.senderId === senderId &&
    !standsAlone(message) &&
    !standsAlone(other) &&
    !ChatUtils.isSingleEmojiMessage(other)

  // A date row or a reply's quotation sits on top of the message it belongs to. Joining upwards
  // therefore asks about this message, and joining downwards about the next one. `joins(next)` has
  // to come first, as it rules out a missing neighbour before `next` is used.
  return {
    isMe,
    showDate,
    isStatusVisible,
    isGroupedWithPrev: joins(previous) && !showDate && !ChatUtils.isReplyMessage(message),
    isGroupedWithNext:
      joins(next) &&
      !isStatusVisible &&
      !ChatUtils.shouldShowMessageDate(index - 1, messages, next) &&
      !ChatUtils.isReplyMessage(next),
  }
}

const standsAlone = ({ status }: MessageDto) => status === NetworkError || status === Deleted

/** Pictures come from the backend alone: any other address would tell its sender who reads it. */
export function kindOf(message: MessageDto) {
  // The order matters: a withdrawn attachment or picture must come out as deleted before its
  // content is looked at.
  if (ChatUtils.isMessageDeleted(message)) return 'deleted'
  if (ChatUtils.isAttachment(message)) return 'attachment'
  if (ChatUtils.isSingleEmojiMessage(message)) return 'emoji'
  if (!ChatUtils.isImageMessage(message)) return 'text'
  const address = pictureAddress(message.content)
  // The slash is part of the test. Without it, a host whose name merely begins with the API
  // address would pass.
  if (!address.startsWith(`${EnvConfig.API_URL}/`)) return 'text'
  return address.endsWith('.mp4') ? 'video' : 'image'
}
