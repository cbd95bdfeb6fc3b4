/*
 * Finds a post by its id, preferring the backend's answer to the copy in the store, and sees to
 * the exercises it needs.
 */
import { useState } from 'react'
import type { WorkoutPostDto } from '#/api'
import { useExercisesOf } from '#/features/exercises/useExercisesOf'
import { usePostStore } from '#/state/posts/postStore'
import { isWithdrawn, PostUtils } from '#/state/posts/postUtils'
import { useLookup } from '#/ui/components/screens/useLookup'
import { joinRecords } from '#/utils/joinRecords'
import { withoutKey } from '#/utils/records'

/** The feed's copy of a post until the backend has answered, and where it doesn't. */
export function usePost(postId: string) {
  const held = usePostStore(({ posts }) => posts[postId])
  // Kept by id, so that an answer for one post can't show up under another when postId changes.
  const [answers, setAnswers] = useState(joinRecords<WorkoutPostDto>())
  const post = answers[postId] ?? held

  async function reload() {
    try {
      const fetched = await PostUtils.fetchPost(postId)
      setAnswers((known) => joinRecords(known, { [postId]: fetched }))
    } catch (failure) {
      // A withdrawn post loses its answer here; other failures keep the last one. Either way the
      // caller gets the failure.
      if (isWithdrawn(failure)) setAnswers((known) => withoutKey(known, postId))
      throw failure
    }
  }

  const { isLoading, retry } = useLookup(postId, reload)
  useExercisesOf(post?.workout.workoutExercises ?? [])

  return { post, isLoading, retry, reload }
}
