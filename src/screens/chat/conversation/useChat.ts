import { useEffect, useRef } from 'react'
import { type ChatDto, MessageContentType, type MessageDto } from '#/api'
import type { ChatParams } from '#/navigation/params/chat'
import { reportFailure } from '#/services/feedback/reportFailure'
import { errorReporter } from '#/services/logging/errorReporter'
import { useChatStore } from '#/state/chat/chatStore'
import { ChatUtils } from '#/state/chat/chatUtils'
import { forgetUnsent, keepUnsent, restoreUnsent } from '#/state/chat/drafts'
import { useProfilesStore } from '#/state/profiles/profileStore'
import { useLookup } from '#/ui/components/screens/useLookup'

/** The chat that a route names, as far as it exists, and with whom it is. */
export function useChat({ chatId, userId: wantedUserId }: ChatParams['Chat']) {
  const chat = useChatStore(() => ChatUtils.getChatFromParams({ chatId, userId: wantedUserId }))
  // Who is in a chat is for the chat to say, not for whoever made the link to it.
  const userId = chatId ? ChatUtils.getOtherUserId(chat) : wantedUserId
  const profile = useProfilesStore(({ profiles }) => (userId ? profiles[userId] : undefined))

  const lookup = useLookup(`${chatId} ${wantedUserId}`, () =>
    ChatUtils.getOrFetchChat({ chatId, userId: wantedUserId }),
  )

  useEffect(() => {
    if (userId) useProfilesStore.getState().fetchProfileAsync(userId).catch(errorReporter.capture)
  }, [userId])

  return { chat, userId, profile, lookup }
}

/** Sends a text to the user. The first one creates the chat, and those after it wait in line. */
export function useSendText(chat: ChatDto | undefined, userId: string) {
  const creating = useRef<Promise<ChatDto>>(undefined)

  async function createFor(text: string) {
    keepUnsent(userId, text)
    creating.current ??= ChatUtils.getOrFetchChatForParticipant(userId)
    const created = await creating.current
    // From here on the chat keeps it.
    forgetUnsent(userId, text)
    return created
  }

  return async (text: string, repliedTo?: MessageDto) => {
    try {
      const { id } = chat ?? (await createFor(text))
      await useChatStore.getState().sendMessageAsync(id, MessageContentType.Text, text, repliedTo)
    } catch (failure) {
      // The first in line has brought back all of them, in their order.
      if (!creating.current) return
      restoreUnsent(userId)
      creating.current = undefined
      reportFailure(failure)
    }
  }
}
