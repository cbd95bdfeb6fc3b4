/*
 * Shows the feed of posts as a list that can be pulled to refresh, with the user's photo in the
 * header as the way to their own profile. The posts are read from the store, and the fetches made
 * on opening and on pulling are not used for their results here. All posts share one mute setting
 * through MutedProvider, so unmuting one unmutes the others.
 */
import { StyleSheet, View } from 'react-native'
import { useRole } from '#/auth/authStore'
import { useUserStore } from '#/auth/userStore'
import { useExercisesOf } from '#/features/exercises/useExercisesOf'
import { openOwnProfile } from '#/features/people/openProfile'
import { useLocalize } from '#/localization/LocalizationContext'
import { BrowserBackButton } from '#/navigation/BrowserBackButton'
import { isWeb } from '#/platform/flags'
import { errorReporter } from '#/services/logging/errorReporter'
import { useUserNotificationsStore } from '#/state/notifications/notificationStore'
import { useFeedPosts } from '#/state/posts/postStore'
import { PostUtils } from '#/state/posts/postUtils'
import { Divider, EmptyListPlaceholder, ScreenFlatList } from '#/ui'
import { ProfilePhotoBase } from '#/ui/components/cards/ProfilePhotoBase'
import { Unreachable } from '#/ui/components/screens/Unreachable'
import { useFetched } from '#/ui/components/screens/useFetched'
import { useHeader } from '#/ui/components/screens/useHeader'
import { PullToRefresh } from '#/ui/lists/PullToRefresh'
import { MutedProvider } from './MutedProvider'
import { PostItem } from './PostItem'

async function refresh() {
  // Awaited, so the pull lasts until the posts are there. If it fails, the error goes to
  // PullToRefresh and the notifications are not fetched.
  await PostUtils.fetchFeedPosts()
  // Not awaited: the pull need not last for the notifications, and their failure is only logged.
  // The catch is needed because the promise is left on its own.
  useUserNotificationsStore.getState().fetch().catch(errorReporter.capture)
}

export default function FeedTabScreen() {
  const { t } = useLocalize()
  const posts = useFeedPosts()
  // Both values matter only while the list is empty, as they are used in ListEmptyComponent alone.
  // If a fetch fails while posts are in the store, the posts stay on screen and no retry is shown.
  const { isLoading, retry } = useFetched(PostUtils.fetchFeedPosts)
  // Gathers the exercises of all posts into one flat list: posts with 3 and 2 exercises give 5
  // entries, repeats included.
  useExercisesOf(posts.flatMap(({ workout }) => workout.workoutExercises))

  // The callback renders a component instead of building the view itself, because the photo and
  // the role come from hooks, which need a component to run in.
  useHeader({ headerBackVisible: true, headerLeft: (props) => <HeaderStart {...props} /> })

  return (
    <MutedProvider>
      <ScreenFlatList
        data={posts}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <View>
            {index > 0 && <Divider />}
            <PostItem post={item} />
          </View>
        )}
        refreshControl={<PullToRefresh onRefresh={refresh} />}
        ListEmptyComponent={
          retry ? (
            <Unreachable {...retry} />
          ) : (
            <EmptyListPlaceholder
              loading={isLoading}
              title={t('social.feed.no_posts_title')}
              subtitle={t('social.feed.no_posts_description')}
            />
          )
        }
      />
    </MutedProvider>
  )
}

/** A phone keeps its arrow beside the photo by itself. */
function HeaderStart({ tintColor }: { tintColor?: string }) {
  // Subscribed here and not in the screen, so a new photo does not by itself render the whole feed
  // again.
  const photo = useUserStore(({ user }) => user.profilePhoto)
  const { role } = useRole()
  return (
    <View style={styles.row}>
      {isWeb && <BrowserBackButton tintColor={tintColor} />}
      <ProfilePhotoBase size="header" image={photo} role={role} onPress={openOwnProfile} />
    </View>
  )
}

/**
 * Puts the browser's back button and the photo side by side, centred on one line.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } })
