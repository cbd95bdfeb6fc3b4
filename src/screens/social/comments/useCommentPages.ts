/*
 * Loads a post's comments through one queue, so that two loads never overlap, and turns the
 * outcomes into a loading flag, an offer to retry and a sign that the post is gone. The comments
 * themselves are not returned: PostUtils fetches them, and this hook keeps only the number of
 * waiting loads and the last failure.
 */
import { useCallback, useEffect, useState } from 'react'
import { isRefusal } from '#/api'
import { errorReporter } from '#/services/logging/errorReporter'
import { isWithdrawn, PostUtils } from '#/state/posts/postUtils'
import { oneByOne } from '#/utils/oneByOne'

/** Loads the first page of a post's comments, and further ones when asked. */
export function useCommentPages(postId: string) {
  // A next page counted from before a reload would leave a gap behind the first.
  const [inTurn] = useState(oneByOne)
  // A count and not a flag, as loads can queue up: with a first page and a next one it goes 0, 1,
  // 2, 1, 0, and the spinner stays until both have settled.
  const [waiting, setWaiting] = useState(0)
  const [failure, setFailure] = useState<unknown>()

  const load = useCallback(
    async (fetch: () => Promise<void>) => {
      try {
        await inTurn(fetch)
        setFailure(undefined)
      } catch (reason) {
        errorReporter.capture(reason)
        setFailure(reason)
      }
    },
    [inTurn],
  )

  const loadWithSpinner = useCallback(
    (fetch: () => Promise<void>) => {
      setWaiting((count) => count + 1)
      // load catches its own failures, so the count goes down after a failed fetch too.
      void load(fetch).then(() => setWaiting((count) => count - 1))
    },
    [load],
  )

  const loadFirst = useCallback(
    () => loadWithSpinner(() => PostUtils.fetchComments(postId)),
    [postId, loadWithSpinner],
  )
  useEffect(loadFirst, [loadFirst])

  // A refusal is an answer, and asking again is offered only for other failures.
  const isUnanswered = failure !== undefined && !isRefusal(failure)
  return {
    isLoading: waiting > 0,
    retry: isUnanswered && waiting === 0 ? { failure, onRetry: loadFirst } : undefined,
    isPostGone: isWithdrawn(failure),
    // Shows no spinner. The promise resolves even when the fetch fails, and the failure is then
    // found in the hook's state.
    reload: () => load(() => PostUtils.fetchComments(postId)),
    loadMore: () => loadWithSpinner(() => PostUtils.browseComments(postId, true)),
  }
}
