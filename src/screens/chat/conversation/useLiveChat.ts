/*
 * Two effects serve the chat on screen: one loads its messages and watches its channel for as long
 * as the chat stays the same, the other marks the newest message read and clears notifications
 * while the screen is in view.
 */
import { useEffect } from 'react'
import type { ChatDto } from '#/api'
import { clearChatNotifications } from '#/features/notifications/pushRouting'
import { useIsInView } from '#/navigation/isInFront'
import { errorReporter } from '#/services/logging/errorReporter'
import { watchChat } from '#/state/chat/chatChannel'
import { useChatStore } from '#/state/chat/chatStore'
import { ChatUtils } from '#/state/chat/chatUtils'

/** Keeps an open chat up to date, and tells whether the user has it before their eyes. */
export function useLiveChat(chat: ChatDto | undefined) {
  const { id, channelName } = chat ?? {}
  const isInView = useIsInView()

  useEffect(() => {
    if (!id) return
    useChatStore.getState().fetchMessagesAsync(id).catch(errorReporter.capture)
    if (channelName) return watchChat({ id, channelName })
  }, [id, channelName])

  useEffect(() => {
    if (!id || !isInView) return
    const { chats, markMessagesAsReadAsync } = useChatStore.getState()
    // Taken from the store when the effect runs, so a new message doesn't run the effect again.
    const newest = chats[id]?.lastMessage
    if (newest) markMessagesAsReadAsync(id, [newest.id]).catch(errorReporter.capture)
    if (channelName) void clearChatNotifications(channelName)
    ChatUtils.setActivityChat(true, id)
    // On a switch between chats this runs first, with the old id, before the new chat is set
    // active.
    return () => ChatUtils.setActivityChat(false, id)
  }, [id, channelName, isInView])

  return isInView
}
