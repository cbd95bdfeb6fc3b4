/*
 * Puts together the messages or the empty state, the live status and the composer for one chat
 * partner. Sent text goes from the composer through `useSendText`; a reply goes from a message row
 * back to the composer through its ref.
 */
import { useCallback, useRef } from 'react'
import type { ChatDto, MessageDto } from '#/api'
import { ChatKeyboardAvoidingView } from '#/features/share/ChatKeyboardAvoidingView'
import { type ComposerHandle, MessageComposerBase } from '#/features/share/MessageComposerBase'
import { EmptyChatContent } from './EmptyChatContent'
import { MessageList } from './MessageList'
import { NotLive } from './NotLive'
import { useSendText } from './useChat'
import { useLiveChat } from './useLiveChat'

/** What the user and another one write to each other. Before the first message there is no chat. */
export function Conversation({ chat, userId }: { chat?: ChatDto; userId: string }) {
  const composer = useRef<ComposerHandle>(null)
  const isInView = useLiveChat(chat)
  const { sendText, waiting } = useSendText(chat, userId)
  // A chat that exists but has no messages counts as empty too, so the waiting ones show until the
  // first message is in it.
  const messages = chat?.messages.length ? chat.messages : waiting
  // Must remain the same function: the list below draws all its rows again when `onReply` changes.
  // The ref is read at the press, so the composer may mount later.
  const reply = useCallback((message: MessageDto) => composer.current?.replyToMessage(message), [])

  return (
    <ChatKeyboardAvoidingView>
      {messages.length > 0 ? (
        <MessageList messages={messages} isInView={isInView} onReply={reply} />
      ) : (
        <EmptyChatContent profileId={userId} />
      )}
      <NotLive />
      <MessageComposerBase
        ref={composer}
        type="message"
        placeholder="Aa"
        draftKey={userId}
        onSendPress={sendText}
      />
    </ChatKeyboardAvoidingView>
  )
}
