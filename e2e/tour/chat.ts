import type { chatRoutes } from '#/app/routes/chat'
import type { Tour } from './stop'

export const chatTour: Tour<typeof chatRoutes> = {
  ChatList: { at: '/classic/messages' },
  ArchivedChats: { at: '/classic/messages/archived-chats' },
  // The lifter would read a message that is to stay unread.
  Chat: { as: 'coach', at: ({ chat }) => `/coach/messages/chat/${chat.id}` },
  NewMessage: { as: 'coach', at: '/coach/messages/new-message' },
}
