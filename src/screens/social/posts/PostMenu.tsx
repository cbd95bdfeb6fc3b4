/*
 * Opens a sheet with the actions of sharing, editing and deleting a post. Deletion takes two
 * steps: the button only asks, and the removal runs once the question is confirmed.
 */
import { useRef } from 'react'
import type { WorkoutPostDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { reportFailure } from '#/services/feedback/reportFailure'
import { errorReporter } from '#/services/logging/errorReporter'
import { useUserNotificationsStore } from '#/state/notifications/notificationStore'
import { PostUtils } from '#/state/posts/postUtils'
import { EllipsisButton, useTheme } from '#/ui'
import { BottomActionSheet } from '#/ui/components/sheets/BottomActionSheet'
import type { SheetHandle } from '#/ui/components/sheets/BottomSheet'
import { ShareUtils } from './shareUtils'

/** What the author can do with a post. */
export function PostMenu({ post }: { post: WorkoutPostDto }) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  // Empty until the sheet is mounted, hence the optional call when the button is pressed.
  const sheet = useRef<SheetHandle>(null)

  const askToDelete = () =>
    confirmDestructive({
      title: t('alerts.delete_post_title'),
      message: t('alerts.delete_post_description'),
      button: t('common.button.delete'),
      // The removal is a promise that nobody awaits, so its failure has to be caught here to reach
      // the user's feedback.
      onConfirm: () => remove().catch(reportFailure),
    })

  async function remove() {
    // Awaited first, as the notifications would otherwise be fetched while the post still exists.
    // If it fails, the fetch is skipped. The fetch itself isn't awaited, and its failure is only
    // logged, so it can't make a finished deletion look failed.
    await PostUtils.removePost(post.id)
    // The news of its comments have gone with it.
    useUserNotificationsStore.getState().fetch().catch(errorReporter.capture)
  }

  return (
    <>
      <EllipsisButton color={colors.Inactive} onPress={() => sheet.current?.open()} />
      <BottomActionSheet
        ref={sheet}
        headerOptions={{ title: post.workout.name }}
        buttons={[
          {
            title: t('common.button.share'),
            icon: { name: 'share-outline' },
            onPress: () => ShareUtils.shareWorkoutPost(post),
          },
          {
            title: t('common.button.edit'),
            icon: { name: 'pencil-outline' },
            onPress: () => Navigation.navigate('EditPost', { postId: post.id }),
          },
          {
            title: t('common.button.delete'),
            icon: { name: 'trash-outline' },
            variant: 'danger',
            onPress: askToDelete,
          },
        ]}
      />
    </>
  )
}
