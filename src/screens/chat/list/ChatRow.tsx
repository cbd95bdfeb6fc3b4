/*
 * Draws one line of the chat list: the other user's photo and name, how the last message fared,
 * its date, a preview of its text and the number of unread messages. The chat comes in as a prop,
 * while the profile is looked up in its store by the other user's id. From these the row works out
 * what to show, and small components below turn a status, a message or a count into a mark, a
 * sentence or a badge, or into nothing. A press opens the chat in the split view, once the profile
 * is there.
 */
import { memo } from 'react'
import { View } from 'react-native'
import type { ChatDto, MessageContentType, MessageDto, MessageStatus } from '#/api'
import { useCurrentUserId } from '#/auth/userStore'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { lineStart, quoted } from '#/localization/lineStart'
import type { TextKey } from '#/localization/translate'
import { Navigation } from '#/navigation/navigationService'
import { MessagesDetailsNavigator } from '#/navigation/navigator'
import { usePaneMark } from '#/navigation/usePaneMark'
import { useByTheMinute } from '#/services/useByTheMinute'
import { countUnread } from '#/state/chat/chatStore'
import { ChatUtils } from '#/state/chat/chatUtils'
import { isUnread } from '#/state/chat/messages'
import { useProfilesStore } from '#/state/profiles/profileStore'
import {
  createStyleSheet,
  Divider,
  Icon,
  Radius,
  Spacing,
  Text,
  ThemedTouchable,
  useStyles,
  useTheme,
} from '#/ui'
import { ProfilePhotoBase } from '#/ui/components/cards/ProfilePhotoBase'
import { STATUS_TEXTS } from '../statusTexts'

/**
 * `memo` compares `chat` by identity. A change to a chat has to arrive as a new object, or the row
 * keeps showing the old message until one of its own hooks redraws it.
 */
export const ChatRow = memo(function ChatRow({ chat }: { chat: ChatDto }) {
  const { t } = useLocalize()
  const styles = useStyles(themed)
  const ownId = useCurrentUserId()
  const userId = ChatUtils.getOtherUserId(chat)
  const profile = useProfilesStore(({ profiles }) => (userId ? profiles[userId] : undefined))
  // A route can name a chat by its id or by the other user, so a match on either one marks the row
  // as open.
  const mark = usePaneMark(
    MessagesDetailsNavigator,
    'Chat',
    (shown) => shown.chatId === chat.id || shown.userId === userId,
  )
  const { lastMessage } = chat
  // Hooks have to run before the early return below, so a chat without messages formats 0 here.
  // That text is not seen, as the date is drawn only where there is a `last`.
  const date = useByTheMinute(() => ChatUtils.formatChatDate(lastMessage?.timestamp ?? 0))
  // Without another user there is nobody to name. It also stops a false mark: an undefined
  // `userId` would equal the one that a route leaves out.
  if (!userId) return null

  const chatName = ChatUtils.getChatName(chat.id, profile)
  // The backend empties a withdrawn message, which still is the latest news.
  const last =
    lastMessage && (lastMessage.content || ChatUtils.isMessageDeleted(lastMessage))
      ? lastMessage
      : undefined
  const isOwn = last?.senderId === ownId
  const isNew = last && isUnread(last, ownId)
  // What has not gone out is easily missed behind an answer to something else.
  const isAnyUnsent = chat.messages.some(({ status }) => status === 'NetworkError')
  // An own last message with the status 'Read' gives 'Read', and a received one gives false and so
  // no mark. One 'NetworkError' among the chat's messages overrides both, even if the last message
  // was received.
  const delivery = isAnyUnsent ? 'NetworkError' : isOwn && last?.status
  const sender = isOwn ? t('messages.you') : profile?.userName

  return (
    <ThemedTouchable
      testID="chat-row"
      disabled={!profile}
      onPress={() =>
        Navigation.splitMessages.navigate('Chat', { chatId: chat.id, userId, chatName })
      }
      aria-current={mark && true}
      style={[styles.row, mark]}
    >
      <ProfilePhotoBase size="m" image={profile?.profilePhoto} role={profile?.role} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text variant="callout" weight="600" numberOfLines={1} style={styles.fill}>
            {chatName}
          </Text>
          {delivery && <DeliveryMark status={delivery} />}
          {last && (
            <Text
              variant="subhead"
              weight={isNew ? '500' : '400'}
              color={isNew ? 'primary' : 'inactive'}
              tabular
              numberOfLines={1}
              ellipsizeMode="clip"
            >
              {date}
            </Text>
          )}
        </View>
        {last && (
          <View style={styles.line}>
            <Text variant="subhead" color="inactive" numberOfLines={2} style={styles.fill}>
              {sender && labelled(lineStart() + sender)}
              <ChatMessageContent message={last} isOwn={isOwn} />
            </Text>
            <ChatUnreadMarker count={countUnread(chat, ownId)} />
          </View>
        )}
      </View>
    </ThemedTouchable>
  )
})

/** Runs under the texts, not under the photo. */
export function ChatDivider() {
  return <Divider style={useStyles(themed).divider} />
}

/**
 * Delivered and Read share an icon and differ only in colour. `as const` keeps the names as
 * literal types, so that the second one can index the theme's colours.
 */
const MARKS = {
  NetworkError: ['alert-circle', 'Red'],
  Pending: ['time', 'Inactive'],
  Sent: ['checkmark-sharp', 'Inactive'],
  Delivered: ['checkmark-done-sharp', 'Inactive'],
  Read: ['checkmark-done-sharp', 'Blue'],
} as const

/**
 * 'Deleted' and 'Edited' have no entry in `MARKS`, so they must leave before the lookup, or taking
 * the pair apart would throw. A new status needs either an entry or a place in this check.
 */
function DeliveryMark({ status }: { status: MessageStatus }) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  if (status === 'Deleted' || status === 'Edited') return null
  const [name, color] = MARKS[status]
  return (
    <Icon
      role="img"
      aria-label={t(STATUS_TEXTS[status]!)}
      name={name}
      size={16}
      color={colors[color]}
    />
  )
}

/**
 * Types that are missing here are previewed by their own content. Each entry has two sentences,
 * since the text differs between sender and receiver.
 */
const ATTACHMENTS: Partial<Record<MessageContentType, { own: TextKey; received: TextKey }>> = {
  Workout: {
    own: 'messages.messageContent.you_send_a_workout',
    received: 'messages.messageContent.someone_send_a_workout',
  },
  Routine: {
    own: 'messages.messageContent.you_send_a_routine',
    received: 'messages.messageContent.someone_send_a_routine',
  },
  WorkoutProgram: {
    own: 'messages.messageContent.you_send_a_workout_plan',
    received: 'messages.messageContent.someone_send_a_workout_plan',
  },
}

/**
 * Sits inside the row's `Text`, and so gives back a string or nested text, not a view. The check
 * for a deleted message comes first: a withdrawn workout would otherwise find its entry in
 * `ATTACHMENTS` and still read as sent.
 */
function ChatMessageContent({ message, isOwn }: { message: MessageDto; isOwn: boolean }) {
  const { t } = useLocalize()
  const styles = useStyles(themed)
  if (ChatUtils.isMessageDeleted(message)) {
    return <Text.Native style={styles.deleted}>{t('messages.deletedAMessage')}</Text.Native>
  }
  const texts = ATTACHMENTS[message.contentType]
  return texts ? t(isOwn ? texts.own : texts.received) : quoted(message.content)
}

/**
 * A count of 0 draws nothing, 99 is shown as it is, and from 100 on it reads "99+", which keeps
 * the badge narrow beside the preview.
 */
function ChatUnreadMarker({ count }: { count: number }) {
  const styles = useStyles(themed)
  if (count === 0) return null
  return (
    <View testID="unread-count" style={styles.unread}>
      <Text size={12} weight="600" color="appearance" tabular>
        {count > 99 ? '99+' : count}
      </Text>
    </View>
  )
}

/**
 * The badge's least width equals its height, so that a narrow count stays round and a wider one
 * such as "99+" stretches it sideways.
 */
const themed = createStyleSheet((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: Spacing.Horizontal,
  },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  // Otherwise a long word would push out what stands beside it.
  fill: { flex: 1, minWidth: 0 },
  deleted: { fontStyle: 'italic' },
  unread: {
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: Radius.Full,
    backgroundColor: colors.Primary,
  },
  divider: { marginStart: Spacing.Horizontal + 66 },
}))
