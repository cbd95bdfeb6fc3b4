import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { usePostStore } from '#/state/posts/postStore'
import { Header, ScreenScrollView } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'
import { PostImage } from './PostImage'

export default function EditPostScreen({ route }: ScreenProps<'EditPost'>) {
  const { t } = useLocalize()
  const { leave } = useLeave()
  const post = usePostStore(({ posts }) => posts[route.params.postId])

  useHeader({
    headerLeft: () => <Header.Close onPress={leave} />,
    headerRight: () => (
      <Header.Button isPreferred title={t('common.button.done')} onPress={leave} />
    ),
  })

  return <ScreenScrollView>{post && <PostImage post={post} />}</ScreenScrollView>
}
