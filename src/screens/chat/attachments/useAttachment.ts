import { useEffect, useEffectEvent, useState } from 'react'
import type { MessageDto } from '#/api'
import { fetchAttachment } from '#/state/chat/attachments'
import { useChatStore } from '#/state/chat/chatStore'

export type AttachmentState = ReturnType<typeof useAttachment>

/** The record that a message names. One that can't be had is asked for again by the next row. */
export function useAttachment(message: MessageDto) {
  const { chatId, id } = message
  const attachment = useChatStore(({ attachments }) => attachments[chatId]?.[id])
  const [hasFailed, setFailed] = useState(false)
  const loading = !attachment && !hasFailed

  const fetch = useEffectEvent(() => {
    fetchAttachment(message).catch(() => setFailed(true))
  })
  useEffect(() => {
    if (loading) fetch()
  }, [loading])

  return { attachment, loading }
}
