/*
 * Describes the chat screens as plain data, with a load function that imports a screen's module
 * when it is called.
 */
import type { ChatParams } from '#/navigation/params/chat'
import type { Routes } from './route'

export const chatRoutes = {
  ChatList: {
    load: () => import('#/screens/chat/ChatListScreen'),
    groups: ['chatList'],
    title: 'messages.chats',
    options: { headerShadowVisible: false },
  },
  ArchivedChats: {
    load: () => import('#/screens/chat/ArchivedChatsScreen'),
    groups: ['chatList'],
    title: 'common.archived',
  },
  Chat: {
    // With this screen last in the focused tab, isBarHidden() returns true and the tab bar slides
    // away in 150 ms.
    load: () => import('#/screens/chat/ChatScreen'),
    groups: ['chat'],
    address: { path: 'chat', ids: ['chatId'] },
    hidesTabBar: true,
  },
  NewMessage: {
    load: () => import('#/screens/chat/NewMessageScreen'),
    groups: ['chat'],
    title: 'messages.newMessage.title',
    header: 'baseModal',
    options: { headerShadowVisible: false },
  },
} satisfies Routes<ChatParams>
