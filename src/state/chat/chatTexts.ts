/*
 * Builds the names and one-line texts that chats show, from the chat and profile stores and the
 * translations. The stores are read at the moment of the call, without a subscription, so a
 * component that shows such a text isn't drawn again by these functions when a profile arrives
 * later.
 */
import type { ChatDto, MessageContentType, MessageDto } from '#/api'
import { getCurrentUserId } from '#/auth/userStore'
import { i18n } from '#/localization/i18n'
import { labelled } from '#/localization/labelled'
import { getLocalizedValue } from '#/localization/localized'
import type { TextKey } from '#/localization/translate'
import { useProfilesStore } from '../profiles/profileStore'
import { ProfileUtils } from '../profiles/profileUtils'
import { useChatStore } from './chatStore'

type Named = Parameters<typeof ProfileUtils.getUserDisplayName>[0]

/**
 * Types without an entry here are quoted by their content.
 */
export const attachmentLabels: Partial<Record<MessageContentType, TextKey>> = {
  Workout: 'logs.trainings.one',
  Routine: 'routine.routine',
  WorkoutProgram: 'workout_plans.workout_plan',
}

const profileOf = (userId: string) => useProfilesStore.getState().profiles[userId]

export function getOtherUserId(chat: ChatDto | undefined) {
  return chat?.participants.find(({ userId }) => userId !== getCurrentUserId())?.userId
}

/** Nothing while the other user's profile is not known yet. */
export function getChatName(chatId: string, profile?: Named): string | undefined {
  if (profile) return ProfileUtils.getUserDisplayName(profile)
  const otherId = getOtherUserId(useChatStore.getState().chats[chatId])
  // The empty name is for a chat that isn't held or has nobody else in it.
  return otherId ? ProfileUtils.getUserDisplayName(profileOf(otherId)) : ''
}

export function getDisplayNameShort(userId: string): string {
  const profile = profileOf(userId)
  // An empty display name, or one that starts with a space, has an empty first word, so the user
  // name steps in.
  return profile?.displayName?.split(' ')[0] || profile?.userName || ''
}

export function getReplyBoxTitle(senderId?: string): string {
  if (!senderId) return ''
  const isOwn = senderId === getCurrentUserId()
  const userName = isOwn ? i18n.t('messages.reply.you_to_yourself') : getDisplayNameShort(senderId)
  return i18n.t('messages.reply.you_replaying', { userName })
}

/** A message in one line. */
export function getReplyContent(message?: MessageDto): string {
  if (!message) return ''
  const label = attachmentLabels[message.contentType]
  if (!label) return message.content
  const name = useChatStore.getState().attachments[message.chatId]?.[message.id]?.name
  const text = typeof name === 'string' ? name : getLocalizedValue(name)
  // When the attachment gives no name, its label stands alone.
  return text ? labelled(i18n.t(label), text) : i18n.t(label)
}
