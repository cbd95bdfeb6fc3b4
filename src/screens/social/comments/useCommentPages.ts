import { useCallback, useEffect, useRef, useState } from 'react'
import { errorReporter } from '#/services/logging/errorReporter'
import { PostUtils } from '#/state/posts/postUtils'

/** Loads the first page of a post's comments, and further ones when asked. */
export function useCommentPages(postId: string) {
  const last = useRef(Promise.resolve())
  const [waiting, setWaiting] = useState(0)

  // One by one: a next page counted from before a reload would leave a gap behind the first.
  const inTurn = useCallback((load: () => Promise<void>) => {
    last.current = last.current.then(load).catch(errorReporter.capture)
    return last.current
  }, [])

  const withSpinner = useCallback(
    (load: () => Promise<void>) => {
      setWaiting((count) => count + 1)
      void inTurn(load).then(() => setWaiting((count) => count - 1))
    },
    [inTurn],
  )

  useEffect(() => withSpinner(() => PostUtils.fetchComments(postId)), [postId, withSpinner])

  return {
    isLoading: waiting > 0,
    reload: () => inTurn(() => PostUtils.fetchComments(postId)),
    loadMore: () => withSpinner(() => PostUtils.browseComments(postId, true)),
  }
}
