/*
 * Shows a post's picture and lets the owner replace it. A picked photo is only previewed at first:
 * it is uploaded when Done is pressed, and closing the screen drops it.
 */
import { useState } from 'react'
import { pickAndUpload } from '#/auth/accountActions'
import { useCurrentUserId } from '#/auth/userStore'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import type { Photo } from '#/platform/photos/types'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { usePostStore } from '#/state/posts/postStore'
import { PostUtils } from '#/state/posts/postUtils'
import { Header, LinkButton, ScreenScrollView, Spacing } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'
import { PostImage } from './PostImage'

/** A post is its workout, so its picture is all that can be changed here. */
export default function EditPostScreen({ route }: ScreenProps<'EditPost'>) {
  const { postId } = route.params
  const { t } = useLocalize()
  const { leave } = useLeave()
  // Undefined when the store does not hold the post, in which case no picture is drawn.
  const post = usePostStore(({ posts }) => posts[postId])
  const isOwn = useCurrentUserId() === post?.userId
  // Filled by the callback given to pickAndUpload, which here just keeps the photo and uploads
  // nothing.
  const [chosen, setChosen] = useState<Photo>()
  // The picked photo wins over the stored one, so the preview shows what Done would save. It also
  // decides whether the button offers to edit or to add a photo.
  const imageUri = chosen?.uri ?? post?.imageUri

  useHeader({
    headerLeft: () => <Header.Close onPress={leave} />,
    headerRight: () => <Header.Button isPreferred title={t('common.button.done')} onPress={save} />,
  })

  async function save() {
    try {
      // Without a new photo there is nothing to upload, and Done just leaves.
      if (chosen) await withSpinner(PostUtils.changeImage(postId, chosen))
      // Reached only when the upload has succeeded. After a failure the screen stays with the
      // photo still chosen, so Done can be pressed again.
      leave()
    } catch (failure) {
      reportFailure(failure)
    }
  }

  return (
    <ScreenScrollView>
      {post && <PostImage post={{ ...post, imageUri }} />}
      {isOwn && (
        <LinkButton
          title={t(
            imageUri ? 'profile.edit_photo' : 'social.complete_profile.add_profile_photo_button',
          )}
          onPress={() => pickAndUpload(async (photo) => setChosen(photo))}
          style={{ alignSelf: 'center', marginVertical: Spacing.Large }}
        />
      )}
    </ScreenScrollView>
  )
}
