/*
 * Chooses how to draw a message by the kind that `kindOf` gives it. Attachments and deleted
 * messages branch off first, the former to a component with its own state and menu, the latter to
 * a bubble without a menu. Pictures, videos, texts and emoji share one context menu. Text goes
 * into a bubble, whose shape is passed down untouched, while an emoji stands large and without
 * one.
 */
import { StyleSheet, View } from 'react-native'
import type { MessageDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { isWeb } from '#/platform/flags'
import { pictureAddress } from '#/services/pictureAddress'
import { Text, useTheme, WrappedContextMenu } from '#/ui'
import { RowElement } from '#/ui/contexts/rowActions'
import { AttachmentMessageContent } from '../attachments/AttachmentMessageContent'
import { receiverActions } from '../attachments/receiverActions'
import { useAttachment } from '../attachments/useAttachment'
import { type BubbleShape, inkOf, MessageBubble } from './MessageBubble'
import { MessageImage, MessageVideo } from './MessageMedia'
import { messageActions } from './messageActions'
import { kindOf } from './messageStyle'

interface Props extends BubbleShape {
  message: MessageDto
}

/** What a message says, with its menu. */
export function MessageBody({ message, author, ...shape }: Props & { author?: string }) {
  // The menu follows the language.
  useLocalize()
  const kind = kindOf(message)
  if (kind === 'attachment') return <AttachmentBody message={message} {...shape} />
  if (kind === 'deleted') {
    return (
      <MessageBubble {...shape} isDeleted>
        <DeletedText />
      </MessageBubble>
    )
  }
  // The byline goes into labels only. On a phone, the author "A" and the text "Hi" give the label
  // "A: Hi". In a browser the byline is empty, and a text gets no label of its own.
  const address = pictureAddress(message.content)
  // In a browser the group around the message names the author.
  const byline = isWeb || !author ? '' : `${author}: `
  return (
    <WrappedContextMenu actions={messageActions(message)} style={styles.menu}>
      {kind === 'image' && <MessageImage byline={byline} uri={address} />}
      {kind === 'video' && <MessageVideo byline={byline} uri={address} />}
      {(kind === 'text' || kind === 'emoji') && (
        // It takes the focus, so that Enter and the menu key open the message's menu.
        <RowElement
          tabIndex={isWeb ? 0 : undefined}
          aria-label={byline ? `${byline}${message.content}` : undefined}
        >
          {kind === 'text' ? (
            <TextBody message={message} {...shape} />
          ) : (
            <Text size={50}>{message.content}</Text>
          )}
        </RowElement>
      )}
    </WrappedContextMenu>
  )
}

function TextBody({ message, ...shape }: Props) {
  const { colors } = useTheme()
  return (
    <MessageBubble {...shape}>
      <Text size={17} style={{ color: inkOf(colors, shape.isMe) }}>
        {message.content}
      </Text>
    </MessageBubble>
  )
}

/**
 * Stands apart from `MessageBody` because `useAttachment` is a hook and can't be called for some
 * kinds only.
 */
function AttachmentBody({ message, ...shape }: Props) {
  const state = useAttachment(message)
  // One's own attachment has the same menu as other messages. The menu for a received one is built
  // from the attachment's state, so it can change once `useAttachment` has more to give.
  const actions = shape.isMe ? messageActions(message) : receiverActions(message, state.attachment)
  return (
    <WrappedContextMenu actions={actions} style={styles.menu}>
      {/* On iOS a bubble that a menu holds directly loses its distance to the next (@expo/ui 58). */}
      <View>
        <MessageBubble {...shape}>
          <AttachmentMessageContent message={message} isMe={shape.isMe} {...state} />
        </MessageBubble>
      </View>
    </WrappedContextMenu>
  )
}

export function DeletedText() {
  const { t } = useLocalize()
  return (
    <Text size={16} color="inactive" style={styles.deleted}>
      {t('messages.messageDeleted')}
    </Text>
  )
}

const styles = StyleSheet.create({
  menu: { maxWidth: '100%' },
  deleted: { fontStyle: 'italic' },
})
