/*
 * Draws the quoted message above an answer, with a title saying who answered whom. `kindOf` picks
 * what goes in the box: the deleted notice, an attachment card or, for every other kind, the
 * content as text of up to four lines. A press doesn't navigate by itself but emits
 * `onReplyMessagePress` with the quoted message, leaving the rest to the listeners.
 */
import { View } from 'react-native'
import type { MessageDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { ChatEventEmitter } from '#/state/chat/chatEvents'
import { ChatUtils } from '#/state/chat/chatUtils'
import { useProfilesStore } from '#/state/profiles/profileStore'
import { createStyleSheet, Radius, Text, useStyles } from '#/ui'
import { AttachmentMessageContent } from '../attachments/AttachmentMessageContent'
import { useAttachment } from '../attachments/useAttachment'
import { MessageTouchable } from '../MessageTouchable'
import { DeletedText } from './MessageBody'
import { kindOf } from './messageStyle'

interface Props {
  /** The message that was answered. */
  message: MessageDto
  /** The answer is the user's own. */
  isMe: boolean
}

/** The quotation above an answer. A press leads to the quoted message. */
export function ReplyMessageBubble({ message, isMe }: Props) {
  const { t } = useLocalize()
  const styles = useStyles(themed)
  // The selector ignores its argument; going through the store hook makes the name be looked up
  // again whenever the profile store changes.
  const name = useProfilesStore(() => ChatUtils.getDisplayNameShort(message.senderId))
  const kind = kindOf(message)
  // True when the answer and the quoted message have the same author. An own answer to an own
  // message gives `true !== false`, and a received answer to a received one `false !== true`; both
  // are true. The mixed cases come out false.
  const answersSelf = isMe !== ChatUtils.isReceiverMessage(message)
  // Four wordings: the user answering themselves or the other person by name, and the other person
  // answering themselves or the user.
  const title = isMe
    ? t('messages.reply.you_replied', {
        userName: answersSelf ? t('messages.reply.you_to_yourself') : name,
      })
    : t('messages.reply.he_or_she_replied', {
        userName: t(`messages.reply.${answersSelf ? 'someone_to_self' : 'someone_to_you'}`),
      })
  return (
    <View style={[styles.quotation, isMe && styles.atEnd]}>
      <Text size={12} color="inactive" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <MessageTouchable
        // An attachment's card is a button itself.
        role={kind === 'attachment' ? 'group' : 'button'}
        onPress={() => ChatEventEmitter.emit('onReplyMessagePress', message)}
        style={[styles.box, isMe ? styles.own : styles.received]}
      >
        {kind === 'deleted' && <DeletedText />}
        {kind === 'attachment' && <QuotedAttachment message={message} />}
        {kind !== 'deleted' && kind !== 'attachment' && (
          <Text size={16} color="inactive" numberOfLines={4}>
            {message.content}
          </Text>
        )}
      </MessageTouchable>
    </View>
  )
}

/**
 * A component of its own because `useAttachment` is a hook: it may not be called conditionally,
 * but this component can be rendered for attachments only.
 */
function QuotedAttachment({ message }: { message: MessageDto }) {
  return <AttachmentMessageContent message={message} isMe={false} {...useAttachment(message)} />
}

/** How much of the box lies under the answer's own bubble. */
const TUCKED = 22

/**
 * The negative bottom margin pulls the answer's bubble up over the box, and a bottom padding of
 * the same size keeps the quoted text clear of it. Both must use `TUCKED`. The corner squared off
 * at the bottom is the one on the author's side of the answer.
 */
const themed = createStyleSheet((colors) => ({
  quotation: { maxWidth: '100%', alignItems: 'flex-start', marginBottom: -TUCKED },
  atEnd: { alignItems: 'flex-end' },
  title: { marginTop: 6, marginBottom: 4, marginHorizontal: 6 },
  box: {
    maxWidth: '100%',
    paddingTop: 8,
    paddingBottom: TUCKED,
    paddingHorizontal: 14,
    borderRadius: Radius.Large,
    backgroundColor: colors.Gray(6),
  },
  own: { borderBottomEndRadius: 0 },
  received: { borderBottomStartRadius: 0 },
}))
