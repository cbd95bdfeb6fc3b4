/*
 * Derives the current and the archived chats, and the profiles of the people in them, from the
 * stores. Whether a chat is archived or deleted is read from the signed-in user's own participant
 * entry, not from the chat. The selectors build new arrays, so useShallow is needed to keep a
 * component from rendering again while the elements are the same.
 */
import { useShallow } from 'zustand/react/shallow'
import type { ChatDto } from '#/api'
import { getCurrentUserId } from '#/auth/userStore'
import { orderByDescending } from '#/utils/lists'
import { useProfilesStore } from '../profiles/profileStore'
import { participantIds, useChatStore } from './chatStore'
import type { ChatStore } from './types'

type WithChats = Pick<ChatStore, 'chats'>

export const useCurrentChats = () => useChatStore(useShallow((state) => listChats(state, false)))
export const useArchivedChats = () => useChatStore(useShallow((state) => listChats(state, true)))

export const isAnyChatArchivedSelector = ({ chats }: WithChats) =>
  Object.values(chats).some((chat) => ownEntry(chat)?.isChatArchived)

/** Everybody the user has a chat with, as far as their profiles are known. */
export function useParticipantsProfiles() {
  const userIds = useChatStore(useShallow(({ chats }) => participantIds(Object.values(chats))))
  const others = userIds.filter((userId) => userId !== getCurrentUserId())
  return useProfilesStore(useShallow(({ profiles }) => others.flatMap((id) => profiles[id] ?? [])))
}

function listChats({ chats }: WithChats, isArchived: boolean) {
  const listed = Object.values(chats).filter((chat) => {
    const own = ownEntry(chat)
    // A chat without an entry for the user gives undefined here and so appears in neither list.
    return own?.isChatArchived === isArchived && !own.isChatDeleted
  })
  return orderByDescending(listed, ({ lastMessage }) => lastMessage?.timestamp ?? 0)
}

function ownEntry({ participants }: ChatDto) {
  return participants.find(({ userId }) => userId === getCurrentUserId())
}
