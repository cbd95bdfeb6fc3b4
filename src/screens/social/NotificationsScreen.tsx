/*
 * Shows the user's notifications from the store and fetches them when the screen opens and on a
 * pull. The rows read the store, not the result of the fetch, so those already there stay visible
 * while a new fetch runs or after it fails. An empty list tells three states apart: loading,
 * failed with a way to retry, and really empty. The header menu marks everything as read.
 */
import { View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { reportFailure } from '#/services/feedback/reportFailure'
import { useUserNotificationsStore } from '#/state/notifications/notificationStore'
import {
  Divider,
  EmptyListPlaceholder,
  Header,
  ScreenFlatList,
  SingleSwipeableProvider,
} from '#/ui'
import { Unreachable } from '#/ui/components/screens/Unreachable'
import { useFetched } from '#/ui/components/screens/useFetched'
import { useHeader } from '#/ui/components/screens/useHeader'
import { PullToRefresh } from '#/ui/lists/PullToRefresh'
import { NotificationRow } from './notifications/NotificationRow'

/**
 * Defined once outside the component, so useFetched gets the same function on every render. Within
 * this module the name hides the global fetch.
 */
const fetch = () => useUserNotificationsStore.getState().fetch()

export default function NotificationsScreen() {
  const { t } = useLocalize()
  const notifications = useUserNotificationsStore((state) => state.notifications)
  // When set, retry is an object of props for Unreachable, not a function to call.
  const { isLoading, retry } = useFetched(fetch)

  useHeader({ headerRight: () => <Options /> })

  return (
    <SingleSwipeableProvider>
      <ScreenFlatList
        data={notifications}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <View>
            {index > 0 && <Divider />}
            <NotificationRow notification={item} />
          </View>
        )}
        scrollEnabled={notifications.length > 0}
        refreshControl={<PullToRefresh onRefresh={fetch} />}
        ListEmptyComponent={
          retry ? (
            <Unreachable {...retry} />
          ) : (
            <EmptyListPlaceholder loading={isLoading} title={t('social.no_notifications')} />
          )
        }
      />
    </SingleSwipeableProvider>
  )
}

function Options() {
  const { t } = useLocalize()
  // Nothing waits for this promise, so a failure has to be caught here to reach the user.
  const markAllAsRead = () =>
    useUserNotificationsStore.getState().markAllAsRead().catch(reportFailure)

  return (
    <Header.Options
      actions={[
        { title: t('social.mark_all_as_read'), systemIcon: 'bell.badge', onPress: markAllAsRead },
      ]}
    />
  )
}
