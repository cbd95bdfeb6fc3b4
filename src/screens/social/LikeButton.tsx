/*
 * Shows a heart for a post or comment and likes or unlikes it on a press.
 */
import type { LikeDto } from '#/api'
import { useCurrentUserId } from '#/auth/userStore'
import { useLocalize } from '#/localization/LocalizationContext'
import { reportFailure } from '#/services/feedback/reportFailure'
import { isLikedBy } from '#/state/posts/likes'
import { isWithdrawn } from '#/state/posts/postUtils'
import { useTheme } from '#/ui'
import { CountedIconButton } from './CountedIconButton'

interface Props {
  /** A post or a comment. */
  of: { likes: LikeDto[] }
  /**
   * Has to return a promise, as a failure is caught on the result and not around the call.
   */
  like(): Promise<void>
  unlike(): Promise<void>
  count?: number
  size?: number
}

export function LikeButton({ of, like, unlike, ...look }: Props) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  // Worked out from the likes passed in, with no state of its own: the heart fills once the parent
  // hands over the changed likes, not at the press itself.
  const isLiked = isLikedBy(of, useCurrentUserId())
  // A post or comment that has been deleted has left the screen by then.
  const report = (failure: unknown) => isWithdrawn(failure) || reportFailure(failure)
  // An undefined colour leaves the choice to CountedIconButton, which then uses its inactive one.
  return (
    <CountedIconButton
      {...look}
      label={t('social.likes.like')}
      icon={isLiked ? 'heart' : 'heart-outline'}
      color={isLiked ? colors.Red : undefined}
      aria-pressed={isLiked}
      onPress={() => (isLiked ? unlike() : like()).catch(report)}
    />
  )
}
