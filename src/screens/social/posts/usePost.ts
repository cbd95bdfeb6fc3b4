import { useState } from 'react'
import { Api, type WorkoutPostDto } from '#/api'
import { usePostStore } from '#/state/posts/postStore'
import { useLookup } from '#/ui/components/screens/useLookup'
import { useExercisesOf } from './useExercisesOf'

/** The feed's copy of a post until the backend has answered, and where it doesn't. */
export function usePost(postId: string) {
  const held = usePostStore(({ posts }) => posts[postId])
  const [answers, setAnswers] = useState<Record<string, WorkoutPostDto>>({})
  const post = answers[postId] ?? held

  async function reload() {
    const fetched = await Api.Posts.postsPostIdGet(postId)
    setAnswers((known) => ({ ...known, [postId]: fetched }))
  }

  const { isLoading, retry } = useLookup(postId, reload)
  useExercisesOf(post ? [post] : [])

  return { post, isLoading, retry, reload }
}
