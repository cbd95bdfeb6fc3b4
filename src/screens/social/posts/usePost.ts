import { useCallback, useEffect, useState } from 'react'
import { Api, type WorkoutPostDto } from '#/api'
import { errorReporter } from '#/services/logging/errorReporter'
import { usePostStore } from '#/state/posts/postStore'
import { useExercisesOf } from './useExercisesOf'

/** The feed's copy of a post until the backend has answered, and where it doesn't. */
export function usePost(postId: string) {
  const held = usePostStore(({ posts }) => posts[postId])
  const [answers, setAnswers] = useState<Record<string, WorkoutPostDto | undefined>>({})
  const post = answers[postId] ?? held

  const reload = useCallback(async () => {
    const fetched = await Api.Posts.postsPostIdGet(postId).catch(errorReporter.capture)
    setAnswers((known) => ({ ...known, [postId]: fetched || known[postId] }))
  }, [postId])

  useEffect(() => {
    void reload()
  }, [reload])

  useExercisesOf(post ? [post] : [])

  return { post, isLoading: !Object.hasOwn(answers, postId), reload }
}
