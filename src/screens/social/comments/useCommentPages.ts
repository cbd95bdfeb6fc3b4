import { useCallback, useEffect, useRef, useState } from 'react'
import { isRefusal } from '#/api'
import { errorReporter } from '#/services/logging/errorReporter'
import { PostUtils } from '#/state/posts/postUtils'

/** Loads the first page of a post's comments, and further ones when asked. */
export function useCommentPages(postId: string) {
  const last = useRef(Promise.resolve())
  const [waiting, setWaiting] = useState(0)
  const [isUnanswered, setUnanswered] = useState(false)

  // One by one: a next page counted from before a reload would leave a gap behind the first.
  const inTurn = useCallback((load: () => Promise<void>) => {
    last.current = last.current.then(load).then(
      () => setUnanswered(false),
      (failure) => {
        errorReporter.capture(failure)
        setUnanswered(!isRefusal(failure))
      },
    )
    return last.current
  }, [])

  const withSpinner = useCallback(
    (load: () => Promise<void>) => {
      setWaiting((count) => count + 1)
      void inTurn(load).then(() => setWaiting((count) => count - 1))
    },
    [inTurn],
  )

  const loadFirst = useCallback(
    () => withSpinner(() => PostUtils.fetchComments(postId)),
    [postId, withSpinner],
  )
  useEffect(loadFirst, [loadFirst])

  return {
    isLoading: waiting > 0,
    retry: isUnanswered && waiting === 0 ? loadFirst : undefined,
    reload: () => inTurn(() => PostUtils.fetchComments(postId)),
    loadMore: () => withSpinner(() => PostUtils.browseComments(postId, true)),
  }
}
