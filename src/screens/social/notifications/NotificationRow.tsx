/*
 * Shows one notification as a row that opens its content when pressed and can be swiped to toggle
 * its read state or to delete it. The row keeps no state of its own: it draws the notification it
 * is given and calls the store's actions. A sender's photo lies over the row as a separate button
 * that leads to their profile.
 */
import { StyleSheet, View } from 'react-native'
import { handleOpenNotification } from '#/features/notifications/openNotification'
import { useLocalize } from '#/localization/LocalizationContext'
import { useTimeAgo } from '#/localization/useTimeAgo'
import { Navigation } from '#/navigation/navigationService'
import { reportFailure } from '#/services/feedback/reportFailure'
import { errorReporter } from '#/services/logging/errorReporter'
import {
  type UserNotification,
  useUserNotificationsStore,
} from '#/state/notifications/notificationStore'
import { ProfileUtils } from '#/state/profiles/profileUtils'
import { Radius, Spacing, Text, ThemedTouchable, useTheme } from '#/ui'
import { ProfilePhoto } from '#/ui/components/cards/ProfilePhoto'
import { AVATAR_SIDES } from '#/ui/components/cards/ProfilePhotoBase'
import { SwipeableRow } from '#/ui/components/swipe/SwipeableRow'
import { KEEPS_COLOR } from '#/ui/theme/keepsColor'

/**
 * Failed swipes go to reportFailure, as the user asked for just that change, while a failure after
 * a press is only logged. The spaces in the time are made non-breaking, so that a text such as '5
 * min ago' wraps as a whole.
 */
export function NotificationRow({ notification }: { notification: UserNotification }) {
  const { id, content, sender, sentDate, isRead } = notification
  const { t } = useLocalize()
  const { colors } = useTheme()
  // A hook cannot be skipped, so a missing date is passed as 0. The result is not shown then,
  // because the text is rendered only for a numeric sentDate.
  const sentAgo = useTimeAgo(sentDate ?? 0)
  // Read without subscribing, as only the actions are needed. The data arrive through the prop.
  const { markAsRead, markAsUnread, deleteNotification } = useUserNotificationsStore.getState()

  return (
    <SwipeableRow
      itemKey={id}
      rightIcon={{ type: 'MaterialIcons', name: isRead ? 'mark-chat-unread' : 'mark-chat-read' }}
      leftLabel={t(isRead ? 'social.mark_as_unread' : 'social.mark_as_read')}
      onLeftSwipe={() => (isRead ? markAsUnread(id) : markAsRead(id)).catch(reportFailure)}
      onRightSwipe={() => deleteNotification(id).catch(reportFailure)}
      childrenContainerStyle={{ backgroundColor: isRead ? colors.Background : colors.Gray(6) }}
    >
      <ThemedTouchable
        androidComponentType="gesture"
        style={[styles.row, sender && styles.besidePhoto]}
        // The news has opened by then. That it could not be marked as read is no reason to disturb.
        onPress={() => handleOpenNotification(notification).catch(errorReporter.capture)}
      >
        <Text variant="subhead" weight="500" style={styles.text}>
          {content}{' '}
          {typeof sentDate === 'number' && (
            <Text variant="subhead" weight="400" color="inactive">
              {sentAgo.replaceAll(' ', '\u00a0')}
            </Text>
          )}
        </Text>
        {!isRead && <View style={[styles.dot, { backgroundColor: colors.Primary }]} />}
      </ThemedTouchable>
      {/* Over the row, not in it: a button cannot hold another. */}
      {sender && (
        <View style={styles.photo}>
          <ProfilePhoto
            image={sender.profilePhoto}
            role={sender.role}
            aria-label={ProfileUtils.getUserDisplayName(sender)}
            onPress={() => Navigation.push('PublicProfile', { userName: sender.userName })}
          />
        </View>
      )}
    </SwipeableRow>
  )
}

/**
 * Shared by the row's padding, its minimum height and the photo's position, which have to change
 * together.
 */
const GAP = 12

/**
 * The photo is positioned absolutely and takes no space in the row, so the row makes room for it.
 * besidePhoto moves the text past the side padding, the photo and one gap, and minHeight holds the
 * photo with a gap above and below even when the text is a single line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: GAP,
    minHeight: AVATAR_SIDES.s + 2 * GAP,
    paddingVertical: GAP,
    paddingHorizontal: Spacing.Horizontal,
  },
  besidePhoto: { paddingStart: Spacing.Horizontal + AVATAR_SIDES.s + GAP },
  text: { flex: 1, minWidth: 0 },
  dot: { ...KEEPS_COLOR, width: Spacing.Base, height: Spacing.Base, borderRadius: Radius.Full },
  photo: { position: 'absolute', top: GAP - 1, start: Spacing.Horizontal },
})
