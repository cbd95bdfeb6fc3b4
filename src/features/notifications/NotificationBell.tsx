/*
 * Draws a header button that opens the notifications screen, with a full, coloured bell while
 * something is unread and an empty one otherwise.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import {
  hasUnreadNotificationsSelector,
  useUserNotificationsStore,
} from '#/state/notifications/notificationStore'
import { Header, icons, useTheme } from '#/ui'

/** Leads from a header to the notifications, and shows whether one is unread. */
export function NotificationBell() {
  const { t } = useLocalize()
  const { colors } = useTheme()
  // When this is false, `style` is false too, which React Native ignores, so no colour is set
  // here.
  const hasUnread = useUserNotificationsStore(hasUnreadNotificationsSelector)
  return (
    <Header.Icon
      {...(hasUnread ? icons.bellFull : icons.bellEmpty)}
      testID="notifications-button"
      aria-label={t('push_notification.header')}
      style={hasUnread && { color: colors.Secondary }}
      onPress={() => Navigation.navigate('Notifications')}
    />
  )
}
