export interface ChatParams {
  ChatList: undefined
  ArchivedChats: undefined
  /** Either id will do. The name is the title until the other user's profile is known. */
  Chat: { chatId?: string; chatName?: string; userId?: string }
  NewMessage: undefined
}
