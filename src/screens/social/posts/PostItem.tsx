/*
 * Draws one post in a list: the workout's title and summary, the picture, the author's photo, the
 * row of actions and the notes. The large touchable body opens the post, while the photo, the
 * author's menu and the actions are its siblings, so that each has its own press. Whether the post
 * is the user's own is worked out once and decides both the menu and the value of LifterContext,
 * which the summary is drawn within.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { WorkoutPostDto } from '#/api'
import { useCurrentUserId } from '#/auth/userStore'
import { openProfile } from '#/features/people/openProfile'
import { LifterContext } from '#/features/workoutLog/routePupil'
import { useLocalize } from '#/localization/LocalizationContext'
import { lineStart, quoted } from '#/localization/lineStart'
import { useTimeAgo } from '#/localization/useTimeAgo'
import { Navigation } from '#/navigation/navigationService'
import { PostUtils } from '#/state/posts/postUtils'
import { ProfileUtils } from '#/state/profiles/profileUtils'
import { Spacing, Text, ThemedTouchable } from '#/ui'
import { ProfilePhotoBase } from '#/ui/components/cards/ProfilePhotoBase'
import { CountedIconButton } from '../CountedIconButton'
import { LikeButton } from '../LikeButton'
import { PostImage } from './PostImage'
import { PostMenu } from './PostMenu'
import { ShareUtils } from './shareUtils'
import { WorkoutPostSummaryHeader } from './WorkoutPostSummaryHeader'

/**
 * memo compares the post by reference, so an item is skipped while its post is the same object. A
 * changed like or comment count shows only if the post is replaced, not altered in place.
 */
export const PostItem = memo(function PostItem({ post }: { post: WorkoutPostDto }) {
  // The content goes along as the title, so that the post's screen has a heading before it has the
  // post.
  const { id: postId, user, workout } = post
  const { t } = useLocalize()
  // Own posts give LifterContext undefined; those of others give it their author's id.
  const isOwn = useCurrentUserId() === user.id
  // Counted from the start of the workout, while the post's own screen counts from when the post
  // was created.
  const trainedAgo = useTimeAgo(workout.startedAt)
  return (
    <View role="article">
      <ThemedTouchable
        onPress={() => Navigation.navigate('WorkoutPost', { postId, title: post.content })}
        style={styles.body}
      >
        <View style={styles.titles}>
          <Text variant="subhead" weight="600" numberOfLines={2}>
            {workout.name}
          </Text>
          <View style={styles.byline}>
            <Text variant="footnote" color="inactive" numberOfLines={1} style={styles.name}>
              {lineStart()}
              {ProfileUtils.getUserDisplayName(user)}
            </Text>
            <Text variant="footnote" color="inactive" style={styles.time}>
              {lineStart()} · {trainedAgo}
            </Text>
          </View>
        </View>
        <LifterContext value={isOwn ? undefined : user.id}>
          <WorkoutPostSummaryHeader post={post} />
        </LifterContext>
        <PostImage post={post} />
      </ThemedTouchable>
      {/* These two lie over the body: a button can't hold others. */}
      <View style={styles.author}>
        <ProfilePhotoBase
          size="xs"
          image={user.profilePhoto}
          role={user.role}
          aria-label={user.userName}
          onPress={() => openProfile(user)}
        />
      </View>
      {isOwn && (
        <View style={styles.menu}>
          <PostMenu post={post} />
        </View>
      )}

      <View style={styles.actions}>
        <CountedIconButton
          label={t('social.comments.title')}
          icon="chatbubble-outline"
          count={post.commentsCount}
          onPress={() => Navigation.push('Comments', { postId })}
        />
        <LikeButton
          of={post}
          count={post.likesCount}
          like={() => PostUtils.likePost(postId)}
          unlike={() => PostUtils.unlikePost(postId)}
        />
        <CountedIconButton
          label={t('common.button.share')}
          icon="share-social-outline"
          onPress={() => ShareUtils.shareWorkoutPost(post)}
          style={styles.share}
        />
      </View>
      {workout.notes ? (
        <Text size={13} style={styles.notes}>
          <Text size={13} weight="600">
            {user.userName}
          </Text>{' '}
          {quoted(workout.notes)}
        </Text>
      ) : null}
    </View>
  )
})

/**
 * Shared by the body's padding and the author's photo, so that both begin at the same height.
 */
const TOP = 14
/**
 * Keeps the titles clear of the photo and the menu, which take no room in the layout because they
 * are positioned absolutely. It applies on both sides, even where there is no menu.
 */
const BESIDE_BUTTONS = Spacing.Horizontal + 48

/**
 * In the byline only the name may shrink, so a long one is cut and the time stays whole. The
 * automatic margin pushes the share button to the far end of its row.
 */
const styles = StyleSheet.create({
  body: { paddingTop: TOP, paddingBottom: 4, gap: 12 },
  titles: { minHeight: 38, justifyContent: 'center', marginHorizontal: BESIDE_BUTTONS },
  byline: { flexDirection: 'row' },
  name: { flexShrink: 1 },
  time: { flexShrink: 0 },
  author: { position: 'absolute', top: TOP, start: Spacing.Horizontal },
  menu: { position: 'absolute', top: TOP + 6, end: Spacing.Horizontal },
  actions: { flexDirection: 'row', paddingHorizontal: Spacing.Horizontal - 11 },
  share: { marginStart: 'auto' },
  notes: { marginHorizontal: Spacing.Horizontal, marginBottom: 12 },
})
