import { useEffect, useEffectEvent, useState } from 'react'
import type { MessageDto } from '#/api'
import { useExercisesOf } from '#/features/exercises/useExercisesOf'
import { fetchAttachment, rowsOf } from '#/state/chat/attachments'
import { useChatStore } from '#/state/chat/chatStore'

export type AttachmentState = ReturnType<typeof useAttachment>

/** The record that a message names. After a failure it is asked for when the message comes up anew. */
export function useAttachment(message: MessageDto) {
  const { chatId, id } = message
  const attachment = useChatStore(({ attachments }) => attachments[chatId]?.[id])
  const [hasFailed, setFailed] = useState(false)
  const loading = !attachment && !hasFailed
  useExercisesOf(attachment ? rowsOf(attachment) : [])

  const fetch = useEffectEvent(() => {
    fetchAttachment(message).catch(() => setFailed(true))
  })
  useEffect(() => {
    if (loading) fetch()
  }, [loading])

  return { attachment, loading }
}
