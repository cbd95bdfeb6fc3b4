/*
 * Shows the comments on a post with a field to write a new one. Reading and writing meet in the
 * comment store: useCommentPages handles loading, reloading and further pages, PostUtils adds
 * comments, and the list draws what the store holds for the post. Text being sent is kept aside
 * until the server has accepted it, so that a failure doesn't lose it.
 */
import type { FlashListRef } from '@shopify/flash-list'
import { useRef } from 'react'
import type { CommentDto } from '#/api'
import { ChatKeyboardAvoidingView } from '#/features/share/ChatKeyboardAvoidingView'
import { MessageComposerBase } from '#/features/share/MessageComposerBase'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { systemKeyboard } from '#/platform/systemKeyboard'
import { reportFailure } from '#/services/feedback/reportFailure'
import { forgetUnsent, hasDraft, keepUnsent, restoreUnsent } from '#/state/chat/drafts'
import { useCommentStore } from '#/state/posts/commentStore'
import { isWithdrawn, PostUtils } from '#/state/posts/postUtils'
import { ScreenFlatList, SingleSwipeableProvider, Spacing, Spinner } from '#/ui'
import { MissingRecord } from '#/ui/components/screens/MissingRecord'
import { dismissOnDrag } from '#/ui/lists/dismissOnDrag'
import { useListTop } from '#/ui/lists/listTop'
import { PullToRefresh } from '#/ui/lists/PullToRefresh'
import { CommentItem } from './CommentItem'
import { useCommentPages } from './useCommentPages'

export default function CommentsScreen({ route }: ScreenProps<'Comments'>) {
  const { postId } = route.params
  const { t } = useLocalize()
  // Undefined while the store has nothing for this post; the list then shows its empty component.
  const comments = useCommentStore((state) => state.comments[postId]?.items)
  const { isLoading, retry, isPostGone, reload, loadMore } = useCommentPages(postId)
  const list = useRef<FlashListRef<CommentDto>>(null)
  const top = useListTop()

  // The composer uses postId as its draft key, and the unsent text is kept under the same id. The
  // two have to match for a failed comment to return to the right field.
  async function send(text: string) {
    // Comes before the request, so the text is already kept while the answer is awaited.
    keepUnsent(postId, text)
    try {
      await PostUtils.addComment(postId, text)
      forgetUnsent(postId, text)
      // Whoever is writing the next comment keeps the keyboard.
      if (!hasDraft(postId)) systemKeyboard.dismiss()
      // Optional, because the screen may have been closed while the comment was being sent.
      list.current?.scrollToOffset({ offset: top })
    } catch (failure) {
      // Put back before the failure is looked at, so the text returns whichever way it is then
      // handled.
      restoreUnsent(postId, text)
      // The list then says that the post has gone, and the text can still be copied.
      if (isWithdrawn(failure)) await reload()
      else reportFailure(failure)
    }
  }

  // The empty list speaks up only for a failed load or a post that has gone; a post without
  // comments stays blank. MissingRecord is told that nothing is loading because the footer has the
  // spinner, for the first page as for later ones. The next page is asked for when the end is
  // within 0.7 of the list's visible height.
  return (
    <ChatKeyboardAvoidingView>
      <SingleSwipeableProvider>
        <ScreenFlatList
          ref={list}
          testID="comments"
          data={comments}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <CommentItem comment={item} />}
          disableBottomTabHeight
          scrollToOverflowEnabled
          keyboardDismissMode={dismissOnDrag}
          refreshControl={<PullToRefresh onRefresh={reload} />}
          onEndReached={loadMore}
          onEndReachedThreshold={0.7}
          ListEmptyComponent={
            retry || isPostGone ? (
              <MissingRecord isLoading={false} retry={retry} title={t('social.post_not_found')} />
            ) : null
          }
          ListFooterComponent={
            isLoading ? <Spinner size="small" style={{ margin: Spacing.Large }} /> : null
          }
        />
      </SingleSwipeableProvider>
      <MessageComposerBase type="comment" draftKey={postId} onSendPress={send} />
    </ChatKeyboardAvoidingView>
  )
}
