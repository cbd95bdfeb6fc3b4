import { useEffect, useLayoutEffect } from 'react'
import { useRole } from '#/auth/authStore'
import { Navigation } from '#/navigation/navigationService'
import { useChatStore } from '#/state/chat/chatStore'
import {
  unreadNotificationsSelector,
  useUserNotificationsStore,
} from '#/state/notifications/notificationStore'
import { countOpening } from './countOpening'
import { TabSet } from './TabSet'
import { useHomeShortcuts } from './useHomeShortcuts'
import { WhatsNew } from './WhatsNew'

const useUnreadMessages = () => useChatStore((state) => state.getUnreadMessagesCount())

/** The app as lifters know it. */
export function TabsNavigator() {
  const notifications = useUserNotificationsStore(unreadNotificationsSelector)
  const messages = useUnreadMessages()
  useHomeShortcuts()
  useEffect(countOpening, [])

  return (
    <>
      <TabSet name="Tabs" badges={{ ProfileTab: notifications, MessagesTab: messages }} />
      <WhatsNew />
    </>
  )
}

export function CoachTabsNavigator() {
  const { isCoach } = useRole()
  const messages = useUnreadMessages()
  useHomeShortcuts()

  useLayoutEffect(() => {
    if (!isCoach) Navigation.resetCoachView()
  }, [isCoach])

  return (
    <>
      <TabSet name="CoachTabs" badges={{ MessagesTab: messages }} />
      <WhatsNew />
    </>
  )
}
