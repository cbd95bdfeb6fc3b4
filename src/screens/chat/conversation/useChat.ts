import { useEffect, useRef, useState } from 'react'
import { type ChatDto, MessageContentType, type MessageDto } from '#/api'
import type { ChatParams } from '#/navigation/params/chat'
import { reportFailure } from '#/services/feedback/reportFailure'
import { errorReporter } from '#/services/logging/errorReporter'
import { withoutRecord } from '#/services/records'
import { useChatStore } from '#/state/chat/chatStore'
import { ChatUtils } from '#/state/chat/chatUtils'
import { forgetUnsent, keepUnsent, restoreUnsent } from '#/state/chat/drafts'
import { pendingMessage } from '#/state/chat/sending'
import { useProfilesStore } from '#/state/profiles/profileStore'
import { useLookup } from '#/ui/components/screens/useLookup'

/** The chat that a route names, as far as it exists, and with whom it is. */
export function useChat({ chatId, userId: wantedUserId }: ChatParams['Chat']) {
  const chat = useChatStore(() => ChatUtils.getChatFromParams({ chatId, userId: wantedUserId }))
  // Who is in a chat is for the chat to say, not for whoever made the link to it.
  const userId = chatId ? ChatUtils.getOtherUserId(chat) : wantedUserId
  const profile = useProfilesStore(({ profiles }) => (userId ? profiles[userId] : undefined))

  const lookup = useLookup(
    `${chatId} ${wantedUserId}`,
    () => ChatUtils.getOrFetchChat({ chatId, userId: wantedUserId }),
    !chat || !userId,
  )

  useEffect(() => {
    if (userId) useProfilesStore.getState().fetchProfileAsync(userId).catch(errorReporter.capture)
  }, [userId])

  return { chat, userId, profile, lookup }
}

/**
 * Sends a text to the user. The first one creates the chat, and those after it wait in line. Until
 * there is a chat to show them, they are in `waiting`, newest first.
 */
export function useSendText(chat: ChatDto | undefined, userId: string) {
  const creating = useRef<Promise<ChatDto>>(undefined)
  const [waiting, setWaiting] = useState<MessageDto[]>([])

  async function createFor(content: string) {
    keepUnsent(userId, content)
    const message = pendingMessage({ chatId: '', contentType: MessageContentType.Text, content })
    setWaiting((others) => [message, ...others])
    try {
      creating.current ??= useChatStore.getState().createChatAsync(userId)
      const created = await creating.current
      // From here on the chat keeps the text.
      forgetUnsent(userId, content)
      return created
    } finally {
      setWaiting((others) => withoutRecord(others, message.id))
    }
  }

  async function sendText(text: string, repliedTo?: MessageDto) {
    try {
      const { id } = chat ?? (await createFor(text))
      await useChatStore.getState().sendMessageAsync(id, MessageContentType.Text, text, repliedTo)
    } catch (failure) {
      // The first text that failed has brought back all that waited for the chat, in their order.
      if (!creating.current) return
      restoreUnsent(userId)
      creating.current = undefined
      reportFailure(failure)
    }
  }

  return { sendText, waiting }
}
