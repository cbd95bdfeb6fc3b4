import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { reportFailure } from '#/services/feedback/reportFailure'
import { errorReporter } from '#/services/logging/errorReporter'
import { useUserNotificationsStore } from '#/state/notifications/notificationStore'
import {
  Divider,
  EmptyListPlaceholder,
  Header,
  ScreenFlatList,
  SingleSwipeableProvider,
  WrappedContextMenu,
} from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { PullToRefresh } from '#/ui/lists/PullToRefresh'
import { NotificationRow } from './notifications/NotificationRow'

/** Without an answer the list stays as it was. */
const refresh = () => useUserNotificationsStore.getState().fetch().catch(errorReporter.capture)

export default function NotificationsScreen() {
  const { t } = useLocalize()
  const notifications = useUserNotificationsStore((state) => state.notifications)
  const [isLoading, setLoading] = useState(true)

  useHeader({ headerRight: () => <Options /> })

  useEffect(() => {
    void refresh().then(() => setLoading(false))
  }, [])

  return (
    <SingleSwipeableProvider>
      <ScreenFlatList
        data={notifications}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <View>
            <Divider />
            <NotificationRow notification={item} />
          </View>
        )}
        scrollEnabled={notifications.length > 0}
        refreshControl={<PullToRefresh onRefresh={refresh} />}
        ListEmptyComponent={
          <EmptyListPlaceholder loading={isLoading} title={t('social.no_notifications')} />
        }
      />
    </SingleSwipeableProvider>
  )
}

function Options() {
  const { t } = useLocalize()
  const markAllAsRead = () =>
    useUserNotificationsStore.getState().markAllAsRead().catch(reportFailure)

  return (
    <WrappedContextMenu
      dropdownMenuMode
      actions={[
        { title: t('social.mark_all_as_read'), systemIcon: 'bell.badge', onPress: markAllAsRead },
      ]}
    >
      <Header.Options />
    </WrappedContextMenu>
  )
}
