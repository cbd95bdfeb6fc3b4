/*
 * Draws chats as divided rows, and hands the caller's list props on after its own, so that they
 * win.
 */
import type { ComponentProps } from 'react'
import type { ChatDto } from '#/api'
import { ScreenFlatList } from '#/ui'
import { ChatDivider, ChatRow } from './ChatRow'

type Props = Omit<ComponentProps<typeof ScreenFlatList<ChatDto>>, 'renderItem'>

/**
 * Defined outside the component to stay the same between renders.
 */
const keyOf = ({ id }: ChatDto) => id
const renderChat = ({ item }: { item: ChatDto }) => <ChatRow chat={item} />

export function ChatRows(props: Props) {
  return (
    <ScreenFlatList
      keyExtractor={keyOf}
      renderItem={renderChat}
      ItemSeparatorComponent={ChatDivider}
      {...props}
    />
  )
}
