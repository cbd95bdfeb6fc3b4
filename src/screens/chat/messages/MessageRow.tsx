/*
 * Lays out one message of a conversation: a date above it if wanted, the sender's photo beside a
 * received one, then the quoted message, the body and the status. The list decides about grouping,
 * date and status through props, and the row passes the grouping on to the body. Names and photos
 * come from the profile store by the sender's id. A swipe or other reply gesture reports back
 * through `onReply`.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { type MessageDto, MessageStatus } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { useByTheMinute } from '#/services/useByTheMinute'
import { ChatUtils } from '#/state/chat/chatUtils'
import { useProfilesStore } from '#/state/profiles/profileStore'
import { ProfileUtils } from '#/state/profiles/profileUtils'
import { createStyleSheet, Radius, Spacing, Text, useStyles } from '#/ui'
import { AVATAR_SIDES, ProfilePhotoBase } from '#/ui/components/cards/ProfilePhotoBase'
import { namedGroup } from '#/ui/layout/namedGroup'
import { MessageBody } from './MessageBody'
import { MessageStatusRow } from './MessageStatusRow'
import { kindOf, type MessageStyleProps } from './messageStyle'
import { ReplyGesture } from './ReplyGesture'
import { ReplyMessageBubble } from './ReplyMessageBubble'

interface Props extends MessageStyleProps {
  message: MessageDto
  /** The message that this one answers. */
  replyMessage?: MessageDto
  onReply(message: MessageDto): void
}

/**
 * `memo` only helps while the caller keeps its props the same. `onReply` gets the message as an
 * argument, so one function can serve all rows instead of a new one for each.
 */
export const MessageRow = memo(function MessageRow(props: Props) {
  const { message, replyMessage, onReply, showDate, isStatusVisible, ...shape } = props
  const { isMe, isGroupedWithNext } = shape
  const { t } = useLocalize()
  const kind = kindOf(message)
  // A deleted message or an attachment is drawn without the message it answers, even if one was
  // passed in.
  const quoted = kind === 'deleted' || kind === 'attachment' ? undefined : replyMessage
  // Selects the name and not the whole profile, so that a new photo, for instance, doesn't redraw
  // the row.
  const name = useProfilesStore(({ profiles }) =>
    ProfileUtils.getUserDisplayName(profiles[message.senderId]),
  )
  // Sides and colours tell who writes, but not to a screen reader.
  const author = isMe ? t('messages.you') : name
  return (
    <View testID="message" {...namedGroup(author)}>
      {showDate && <MessageDateRow timestamp={message.timestamp} />}
      <View style={[styles.row, isMe ? styles.own : styles.received]}>
        {!isMe && (
          <View style={styles.photo}>
            {!isGroupedWithNext && <SenderPhoto userId={message.senderId} />}
          </View>
        )}
        <View style={styles.content}>
          <ReplyGesture
            isMe={isMe}
            disabled={kind === 'deleted' || message.status === MessageStatus.Pending}
            onReply={() => onReply(message)}
          >
            {quoted && <ReplyMessageBubble message={quoted} isMe={isMe} />}
            <MessageBody message={message} author={author} {...shape} />
          </ReplyGesture>
          <MessageStatusRow status={message.status} isSender={isMe} isVisible={isStatusVisible} />
        </View>
      </View>
    </View>
  )
})

/**
 * Drawn only under the last message of a group, while the column for it stays in place so that the
 * bubbles above line up.
 */
function SenderPhoto({ userId }: { userId: string }) {
  const profile = useProfilesStore(({ profiles }) => profiles[userId])
  // Takes the name first and returns the press handler. Until the profile is loaded there is no
  // name for the route, and the photo gets no handler.
  const open = (userName: string) => () => Navigation.navigate('PublicProfile', { userName })
  return (
    <ProfilePhotoBase
      size="xxs"
      image={profile?.profilePhoto}
      role={profile?.role}
      aria-label={ProfileUtils.getUserDisplayName(profile)}
      onPress={profile && open(profile.userName)}
    />
  )
}

/**
 * A component of its own, so that messages without a date don't run the hook that keeps its text
 * current.
 */
function MessageDateRow({ timestamp }: { timestamp: number }) {
  // The text follows the language.
  useLocalize()
  return (
    <View style={useStyles(dateStyles).pill}>
      <Text variant="footnote" weight="600" color="inactive" tabular numberOfLines={1}>
        {useByTheMinute(() => ChatUtils.formatChatDate(timestamp, true))}
      </Text>
    </View>
  )
}

/** On the side away from the sender. */
const KEPT_FREE = 45

/**
 * The 6 below the photo equals the bottom margin of a free bubble. As the row aligns its children
 * at the end, both finish at the same height when nothing is drawn under the bubble.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 6 },
  own: { paddingStart: KEPT_FREE, paddingEnd: 12 },
  received: { paddingStart: 12, paddingEnd: KEPT_FREE },
  photo: { width: AVATAR_SIDES.xxs + 2, marginBottom: 6 },
  content: { flex: 1 },
})

const dateStyles = createStyleSheet((colors) => ({
  pill: {
    alignSelf: 'center',
    marginTop: 12,
    marginBottom: Spacing.Base,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: Radius.Full,
    backgroundColor: colors.Gray(6),
  },
}))
