/*
 * Draws one comment with its author, age, text and likes. The author's photo and name both lead to
 * the profile, and swiping removes the comment if it is the user's own. Deleting and liking go
 * through PostUtils with the ids of both post and comment; the row keeps no copy of the result and
 * changes when it is given a new comment.
 */
import { memo } from 'react'
import { View } from 'react-native'
import type { CommentDto } from '#/api'
import { useCurrentUserId } from '#/auth/userStore'
import { openProfile } from '#/features/people/openProfile'
import { useLocalize } from '#/localization/LocalizationContext'
import { useTimeAgo } from '#/localization/useTimeAgo'
import { reportFailure } from '#/services/feedback/reportFailure'
import { PostUtils } from '#/state/posts/postUtils'
import { createStyleSheet, Spacing, Text, useStyles } from '#/ui'
import { ProfilePhotoBase } from '#/ui/components/cards/ProfilePhotoBase'
import { SwipeToRemove } from '#/ui/components/swipe/SwipeToRemove'
import { LikeButton } from '../LikeButton'

/**
 * Because of memo, a new render of the list skips rows whose comment is the same object. A changed
 * like has to arrive as a new object; changing the old one in place would leave the row as it was.
 */
export const CommentItem = memo(function CommentItem({ comment }: { comment: CommentDto }) {
  const { id, socialPostId: postId, user, likesCount } = comment
  const { t } = useLocalize()
  const styles = useStyles(themed)
  const writtenAgo = useTimeAgo(comment.createdAt)
  // Only the author can swipe the row away here; for everyone else the swipe is disabled.
  const isOwn = useCurrentUserId() === user.id
  const openAuthor = () => openProfile(user)
  // The number of likes stands under the text, so LikeButton gets no count and shows the heart
  // alone.
  return (
    <SwipeToRemove
      itemKey={id}
      disabled={!isOwn}
      onRightSwipe={() => PostUtils.deleteComment(postId, id).catch(reportFailure)}
    >
      <View role="article" style={styles.row}>
        <ProfilePhotoBase
          size="xs"
          image={user.profilePhoto}
          role={user.role}
          aria-label={user.userName}
          onPress={openAuthor}
        />
        <View style={styles.texts}>
          <View style={styles.byline}>
            <Text size={12} weight="600" role="link" onPress={openAuthor}>
              {user.userName}
            </Text>
            <Text size={12} color="inactive">
              {writtenAgo}
            </Text>
          </View>
          <Text size={13}>{comment.content}</Text>
          {likesCount > 0 && (
            <Text size={12} weight="600" color="inactive" tabular>
              {t('social.likes.title')} {likesCount}
            </Text>
          )}
        </View>
        <View style={styles.like}>
          <LikeButton
            of={comment}
            size={15}
            like={() => PostUtils.likeComment(postId, id)}
            unlike={() => PostUtils.unlikeComment(postId, id)}
          />
        </View>
      </View>
    </SwipeToRemove>
  )
})

/**
 * The texts take the width left between photo and heart. The heart, 15 wide and centred in a
 * button at least 44 wide, has 14.5 on each side, which with the row's end padding of 4 puts it
 * 18.5 from the edge.
 */
const themed = createStyleSheet((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingVertical: 10,
    paddingStart: Spacing.Horizontal,
    paddingEnd: 4,
    backgroundColor: colors.Background,
  },
  texts: { flex: 1, gap: 2, marginStart: 10 },
  byline: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },
  like: { alignSelf: 'center' },
}))
