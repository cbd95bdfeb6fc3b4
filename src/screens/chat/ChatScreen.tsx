/*
 * Opens the conversation that the route's parameters lead to, or a notice about the missing record
 * if no user comes out of them. `useChat` does the lookup; its result feeds the header, the
 * parameters and the body.
 */
import { useEffect, useLayoutEffect } from 'react'
import { UserHeader } from '#/features/people/UserHeader'
import { useLocalize } from '#/localization/LocalizationContext'
import { useNavigationOptions } from '#/navigation/headerPresets'
import type { ScreenProps } from '#/navigation/params/all'
import { ProfileUtils } from '#/state/profiles/profileUtils'
import { MissingRecord } from '#/ui/components/screens/MissingRecord'
import { Conversation } from './conversation/Conversation'
import { useChat } from './conversation/useChat'

export default function ChatScreen({ route: { params }, navigation }: ScreenProps<'Chat'>) {
  const { t } = useLocalize()
  const { darkTransparent } = useNavigationOptions()
  const { chat, userId, profile, lookup } = useChat(params)
  // Until the profile is there, the name handed over by the previous screen stands in the header,
  // and without that an empty title.
  const title = ProfileUtils.getUserDisplayName(profile) ?? params.chatName ?? ''

  useLayoutEffect(() => {
    navigation.setOptions({
      ...darkTransparent,
      headerBackButtonDisplayMode: 'default',
      title,
      headerTitle: profile && (() => <UserHeader displayName={title} user={profile} />),
    })
  }, [navigation, darkTransparent, title, profile])

  // With the identifier of its chat the screen has an address, and outlives a reload.
  const foundId = params.chatId ? undefined : chat?.id
  // Once the parameter is set, `foundId` turns undefined and the effect has nothing more to do, so
  // it can't loop.
  useEffect(() => {
    if (foundId) navigation.setParams({ chatId: foundId })
  }, [navigation, foundId])

  // The key starts a fresh conversation for another user, so no component state passes from one
  // person to the next.
  if (userId) return <Conversation key={userId} chat={chat} userId={userId} />
  return <MissingRecord {...lookup} title={t('messages.chat.not_found')} />
}
