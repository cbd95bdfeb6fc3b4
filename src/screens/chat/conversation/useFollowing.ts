import type { FlashListProps, FlashListRef } from '@shopify/flash-list'
import { type RefObject, useEffectEvent, useLayoutEffect, useState } from 'react'
import { type MessageDto, MessageStatus } from '#/api'

const FOLLOWING_DISTANCE = 128

/**
 * Close to its newest end the list follows new messages; further up they move
 * nothing, unless the user has just written one.
 */
export function useFollowing(
  list: RefObject<FlashListRef<MessageDto> | null>,
  newest: MessageDto | undefined,
) {
  const [isAtNewest, setAtNewest] = useState(true)
  const isFollowing = isAtNewest || newest?.status === MessageStatus.Pending
  const newestId = newest?.id

  const follow = useEffectEvent(() => {
    if (!isFollowing) return
    setAtNewest(true)
    list.current?.scrollToOffset({ offset: 0, animated: false })
  })
  useLayoutEffect(() => {
    if (newestId) follow()
  }, [newestId])

  // The list remembers the message that it last held in place, and would jump by all that has come
  // since. This makes it skip one correction (FlashList 2.3).
  useLayoutEffect(() => {
    if (!isFollowing) list.current?.prepareForLayoutAnimationRender()
  }, [list, isFollowing])

  const listProps: Partial<FlashListProps<MessageDto>> = {
    maintainVisibleContentPosition: { disabled: isFollowing },
    onScroll: ({ nativeEvent }) => setAtNewest(nativeEvent.contentOffset.y <= FOLLOWING_DISTANCE),
  }
  return { isFollowing, listProps }
}
