// Written by `npm run generate` from the contract. Change it there.
import { BaseAPI } from '../runtime/baseApi'
import type { FileReference } from '../runtime/configuration'
import { type Json, listOf, same, sameTyped } from '../runtime/json'
import { JSONApiResponse, TextApiResponse, VoidApiResponse } from '../runtime/responses'

/** A chat between two users. */
export interface ChatDto {
  createdAt: number
  chatName: string
  /** The private realtime channel of this chat. */
  channelName: string
  id: string
  isGroup: boolean
  participants: ChatParticipantDto[]
  /**
   * Null in the JSON becomes undefined when read, so test for both or use a loose comparison.
   */
  lastMessage?: MessageDto | null
  /** The newest ones, newest first. */
  messages: MessageDto[]
}

export function ChatDtoFromJSON(json: Json): ChatDto {
  if (json === null || json === undefined) return json
  // participants and messages must be arrays, or map throws a TypeError. lastMessage may be
  // missing: null is first turned into undefined, and MessageDtoFromJSON gives undefined back, so
  // the chat never ends up with a message of null from here.
  return {
    createdAt: json.createdAt,
    chatName: json.chatName,
    channelName: json.channelName,
    id: json.id,
    isGroup: json.isGroup,
    participants: json.participants.map(ChatParticipantDtoFromJSON),
    lastMessage: MessageDtoFromJSON(json.lastMessage ?? undefined),
    messages: json.messages.map(MessageDtoFromJSON),
  }
}

/**
 * The flag has no influence; the call goes straight on to ChatDtoFromJSON.
 */
export function ChatDtoFromJSONTyped(json: Json, _ignored: boolean): ChatDto {
  return ChatDtoFromJSON(json)
}

export function ChatDtoToJSON(value?: ChatDto | null): Json {
  if (value === null || value === undefined) return value
  // lastMessage is passed without ?? undefined, so a null stays null in this direction. The nested
  // converters are declared further down, which works because function declarations are hoisted.
  return {
    createdAt: value.createdAt,
    chatName: value.chatName,
    channelName: value.channelName,
    id: value.id,
    isGroup: value.isGroup,
    participants: value.participants.map(ChatParticipantDtoToJSON),
    lastMessage: MessageDtoToJSON(value.lastMessage),
    messages: value.messages.map(MessageDtoToJSON),
  }
}

/** One side's view of a chat. */
export interface ChatParticipantDto {
  userId: string
  role: string
  /** Has the chat open now. */
  isActive: boolean
  isChatArchived: boolean
  /**
   * A separate member from isChatArchived, and the converters do not tie the two together: neither
   * is derived from the other or checked against it.
   */
  chatArchivedAt?: number | null
  isChatDeleted: boolean
  chatDeletedAt?: number | null
  isMuted: boolean
}

export function ChatParticipantDtoFromJSON(json: Json): ChatParticipantDto {
  if (json === null || json === undefined) return json
  // The flags are copied without a default. If isMuted is missing in the JSON it becomes
  // undefined, which a plain truth test takes for false but a comparison with false does not.
  return {
    userId: json.userId,
    role: json.role,
    isActive: json.isActive,
    isChatArchived: json.isChatArchived,
    chatArchivedAt: json.chatArchivedAt ?? undefined,
    isChatDeleted: json.isChatDeleted,
    chatDeletedAt: json.chatDeletedAt ?? undefined,
    isMuted: json.isMuted,
  }
}

export function ChatParticipantDtoFromJSONTyped(json: Json, _ignored: boolean): ChatParticipantDto {
  return ChatParticipantDtoFromJSON(json)
}

export function ChatParticipantDtoToJSON(value?: ChatParticipantDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    userId: value.userId,
    role: value.role,
    isActive: value.isActive,
    isChatArchived: value.isChatArchived,
    chatArchivedAt: value.chatArchivedAt,
    isChatDeleted: value.isChatDeleted,
    chatDeletedAt: value.chatDeletedAt,
    isMuted: value.isMuted,
  }
}

/** One message of a chat. */
export interface MessageDto {
  id: string
  chatId: string
  /**
   * Passed through as a number in both directions; no Date is made of it.
   */
  timestamp: number
  contentType: MessageContentType
  /** Depends on contentType. */
  content: string
  senderId: string
  status: MessageStatus
  statusTimestamp?: number | null
  replyToMessageId?: string | null
}

export function MessageDtoFromJSON(json: Json): MessageDto {
  if (json === null || json === undefined) return json
  // contentType and status are copied as strings. A value that the constants below do not list
  // still arrives, so a switch over them needs a default branch to catch it.
  return {
    id: json.id,
    chatId: json.chatId,
    timestamp: json.timestamp,
    contentType: json.contentType,
    content: json.content,
    senderId: json.senderId,
    status: json.status,
    statusTimestamp: json.statusTimestamp ?? undefined,
    replyToMessageId: json.replyToMessageId ?? undefined,
  }
}

export function MessageDtoFromJSONTyped(json: Json, _ignored: boolean): MessageDto {
  return MessageDtoFromJSON(json)
}

/**
 * Serves ChatDtoToJSON for lastMessage and for the items of messages, so a member added to
 * MessageDto has to be copied here to appear in either.
 */
export function MessageDtoToJSON(value?: MessageDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    id: value.id,
    chatId: value.chatId,
    timestamp: value.timestamp,
    contentType: value.contentType,
    content: value.content,
    senderId: value.senderId,
    status: value.status,
    statusTimestamp: value.statusTimestamp,
    replyToMessageId: value.replyToMessageId,
  }
}

/** Between whom the chat is. */
export interface CreateChatCommand {
  /** The other user, then the caller. */
  participantIds: string[]
}

export function CreateChatCommandFromJSON(json: Json): CreateChatCommand {
  if (json === null || json === undefined) return json
  // The array itself is taken over, not a copy: a later change to json.participantIds shows in the
  // command too.
  return {
    participantIds: json.participantIds,
  }
}

export function CreateChatCommandFromJSONTyped(json: Json, _ignored: boolean): CreateChatCommand {
  return CreateChatCommandFromJSON(json)
}

export function CreateChatCommandToJSON(value?: CreateChatCommand | null): Json {
  if (value === null || value === undefined) return value
  // Keeps the order of the ids, which carries meaning according to the interface, and shares the
  // array with the value passed in.
  return {
    participantIds: value.participantIds,
  }
}

export interface SendMessageCommand {
  /** Chosen by the device. Sent again, the message is answered but not stored twice. */
  id?: string | null
  /** The caller counts. */
  senderId: string
  content: string
  contentType: MessageContentType
  /**
   * The id of the message being answered. When left out, the converter below puts undefined in its
   * place.
   */
  replyToMessageId?: string | null
}

export function SendMessageCommandFromJSON(json: Json): SendMessageCommand {
  if (json === null || json === undefined) return json
  // A null id becomes undefined here, while content is taken as it is, so an empty text stays an
  // empty text.
  return {
    id: json.id ?? undefined,
    senderId: json.senderId,
    content: json.content,
    contentType: json.contentType,
    replyToMessageId: json.replyToMessageId ?? undefined,
  }
}

export function SendMessageCommandFromJSONTyped(json: Json, _ignored: boolean): SendMessageCommand {
  return SendMessageCommandFromJSON(json)
}

export function SendMessageCommandToJSON(value?: SendMessageCommand | null): Json {
  if (value === null || value === undefined) return value
  // An id left out stays undefined; none is made up here. A caller who wants a repeated send to be
  // recognised has to set the id before the first attempt and use the same one again.
  return {
    id: value.id,
    senderId: value.senderId,
    content: value.content,
    contentType: value.contentType,
    replyToMessageId: value.replyToMessageId,
  }
}

/** What the realtime client needs for a private channel. */
export interface IAuthenticationData {
  auth?: string | null
  channelData?: string | null
  sharedSecret?: string | null
}

export function IAuthenticationDataFromJSON(json: Json): IAuthenticationData {
  if (json === null || json === undefined) return json
  // The only converter for chats whose JSON names differ from the members: channel_data and
  // shared_secret become channelData and sharedSecret. Reading the camel-case names instead would
  // silently give undefined.
  return {
    auth: json.auth ?? undefined,
    channelData: json.channel_data ?? undefined,
    sharedSecret: json.shared_secret ?? undefined,
  }
}

export function IAuthenticationDataFromJSONTyped(
  json: Json,
  _ignored: boolean,
): IAuthenticationData {
  return IAuthenticationDataFromJSON(json)
}

export function IAuthenticationDataToJSON(value?: IAuthenticationData | null): Json {
  if (value === null || value === undefined) return value
  // Whatever the members hold, the result is an empty object, so none of the three values appears
  // in it. Null and undefined were already returned above.
  return {}
}

/** What the content of a message is: a text, an id, or the address of a picture. */
export const MessageContentType = {
  Text: 'Text',
  Workout: 'Workout',
  Routine: 'Routine',
  WorkoutProgram: 'WorkoutProgram',
  Image: 'Image',
} as const
/**
 * Derived from the constant, so code can write MessageContentType.Image as a value and use the
 * same name as a type.
 */
export type MessageContentType = (typeof MessageContentType)[keyof typeof MessageContentType]
/**
 * No wrapper is created; the generic function is merely narrowed to this type. MessageDtoFromJSON
 * copies contentType directly and does not call it.
 */
export const MessageContentTypeFromJSON = same<MessageContentType>
export const MessageContentTypeFromJSONTyped = sameTyped<MessageContentType>
export const MessageContentTypeToJSON = same<MessageContentType>

/** Pending and NetworkError exist only on the device. */
export const MessageStatus = {
  Pending: 'Pending',
  Sent: 'Sent',
  Delivered: 'Delivered',
  Read: 'Read',
  Edited: 'Edited',
  Deleted: 'Deleted',
  NetworkError: 'NetworkError',
} as const
/**
 * Includes the two values for the device, so the type alone does not tell whether a status can
 * come from the backend.
 */
export type MessageStatus = (typeof MessageStatus)[keyof typeof MessageStatus]
export const MessageStatusFromJSON = same<MessageStatus>
export const MessageStatusFromJSONTyped = sameTyped<MessageStatus>
export const MessageStatusToJSON = same<MessageStatus>

/** Chats between two users */
export class ChatApi extends BaseAPI {
  /** Hides a chat until the next message. */
  async chatChatIdDelete(chatId: string): Promise<void> {
    return (await this.chatChatIdDeleteRaw({ chatId })).value()
  }

  async chatChatIdDeleteRaw(args: { chatId: string }) {
    // chatId is passed only under required, with the key that the braces in the path use. Renaming
    // one without the other would break the link between them.
    const response = await this.send({
      name: 'chatChatIdDelete',
      method: 'DELETE',
      path: '/chat/{chatId}',
      required: { chatId: args.chatId },
    })
    return new VoidApiResponse(response)
  }

  /** Takes back the caller's own message. */
  async chatChatIdMessageMessageIdDeletePut(chatId: string, messageId: string): Promise<void> {
    return (await this.chatChatIdMessageMessageIdDeletePutRaw({ chatId, messageId })).value()
  }

  async chatChatIdMessageMessageIdDeletePutRaw(args: { chatId: string; messageId: string }) {
    // Both placeholders of the path have their entry here. The two ids are plain strings, so the
    // compiler does not notice if a caller swaps them.
    const response = await this.send({
      name: 'chatChatIdMessageMessageIdDeletePut',
      method: 'PUT',
      path: '/chat/{chatId}/message/{messageId}/delete',
      required: { chatId: args.chatId, messageId: args.messageId },
    })
    // An empty wrapper: the changed message is not returned, so a caller who shows it has to
    // update its own copy or fetch the messages again.
    return new VoidApiResponse(response)
  }

  /** Confirms that the other side's message arrived. */
  async chatChatIdMessageMessageIdDeliveredPut(chatId: string, messageId: string): Promise<void> {
    return (await this.chatChatIdMessageMessageIdDeliveredPutRaw({ chatId, messageId })).value()
  }

  async chatChatIdMessageMessageIdDeliveredPutRaw(args: { chatId: string; messageId: string }) {
    // Has the same arguments as the methods for deleting and reading; the last part of the path
    // alone decides which change is asked for.
    const response = await this.send({
      name: 'chatChatIdMessageMessageIdDeliveredPut',
      method: 'PUT',
      path: '/chat/{chatId}/message/{messageId}/delivered',
      required: { chatId: args.chatId, messageId: args.messageId },
    })
    return new VoidApiResponse(response)
  }

  /** Marks the other side's message as read. */
  async chatChatIdMessageMessageIdReadPut(chatId: string, messageId: string): Promise<void> {
    return (await this.chatChatIdMessageMessageIdReadPutRaw({ chatId, messageId })).value()
  }

  async chatChatIdMessageMessageIdReadPutRaw(args: { chatId: string; messageId: string }) {
    // Handles one message. For several, chatChatIdMessagesReadPutRaw needs a single request.
    const response = await this.send({
      name: 'chatChatIdMessageMessageIdReadPut',
      method: 'PUT',
      path: '/chat/{chatId}/message/{messageId}/read',
      required: { chatId: args.chatId, messageId: args.messageId },
    })
    return new VoidApiResponse(response)
  }

  /** All messages, newest first. */
  async chatChatIdMessagesGet(chatId: string): Promise<MessageDto[]> {
    return (await this.chatChatIdMessagesGetRaw({ chatId })).value()
  }

  async chatChatIdMessagesGetRaw(args: { chatId: string }) {
    const response = await this.send({
      name: 'chatChatIdMessagesGet',
      method: 'GET',
      path: '/chat/{chatId}/messages',
      required: { chatId: args.chatId },
    })
    // The messages come as a bare array and are converted one by one, in the order received; no
    // sorting takes place here.
    return new JSONApiResponse<MessageDto[]>(response, listOf(MessageDtoFromJSON))
  }

  /** Marks several messages as read. */
  async chatChatIdMessagesReadPut(chatId: string, messageId?: string[]): Promise<void> {
    return (await this.chatChatIdMessagesReadPutRaw({ chatId, messageId })).value()
  }

  async chatChatIdMessagesReadPutRaw(args: { chatId: string; messageId?: string[] }) {
    // The ids go into the query as an array, not into a body. messageId is not under required, so
    // a call without it is still handed to send, with undefined in its place.
    const response = await this.send({
      name: 'chatChatIdMessagesReadPut',
      method: 'PUT',
      path: '/chat/{chatId}/messages/read',
      required: { chatId: args.chatId },
      query: { messageId: args.messageId },
    })
    return new VoidApiResponse(response)
  }

  /** Tells whether the caller has the chat open. Who has it open gets no push. */
  async chatChatIdParticipantActivePut(chatId: string, isActive?: boolean): Promise<void> {
    return (await this.chatChatIdParticipantActivePutRaw({ chatId, isActive })).value()
  }

  async chatChatIdParticipantActivePutRaw(args: { chatId: string; isActive?: boolean }) {
    // isActive is optional, and false is not the same as leaving it out: false is passed on as a
    // value, undefined as no value.
    const response = await this.send({
      name: 'chatChatIdParticipantActivePut',
      method: 'PUT',
      path: '/chat/{chatId}/participant/active',
      required: { chatId: args.chatId },
      query: { isActive: args.isActive },
    })
    return new VoidApiResponse(response)
  }

  /** Sends a message. */
  async chatChatIdSendMessagePost(
    chatId: string,
    sendMessageCommand?: SendMessageCommand,
  ): Promise<MessageDto> {
    return (await this.chatChatIdSendMessagePostRaw({ chatId, sendMessageCommand })).value()
  }

  async chatChatIdSendMessagePostRaw(args: {
    chatId: string
    sendMessageCommand?: SendMessageCommand
  }) {
    // Only chatId is listed as required. Without a command the converter returns undefined, and
    // the request is handed over with json undefined.
    const response = await this.send({
      name: 'chatChatIdSendMessagePost',
      method: 'POST',
      path: '/chat/{chatId}/send-message',
      required: { chatId: args.chatId },
      json: SendMessageCommandToJSON(args.sendMessageCommand),
    })
    // The answer is a full MessageDto, so the sender gets timestamp and status from it, which the
    // command does not contain.
    return new JSONApiResponse<MessageDto>(response, MessageDtoFromJSON)
  }

  /** Opens a chat, or answers the one that exists. */
  async chatCreatePost(createChatCommand?: CreateChatCommand): Promise<ChatDto> {
    return (await this.chatCreatePostRaw({ createChatCommand })).value()
  }

  async chatCreatePostRaw(args: { createChatCommand?: CreateChatCommand }) {
    // No entry under required: the single argument is optional, and a call without it goes on with
    // an undefined body.
    const response = await this.send({
      name: 'chatCreatePost',
      method: 'POST',
      path: '/chat/create',
      json: CreateChatCommandToJSON(args.createChatCommand),
    })
    return new JSONApiResponse<ChatDto>(response, ChatDtoFromJSON)
  }

  /** Authorises a subscription to a private realtime channel. */
  async chatPusherAuthPost(channelName?: string, socketId?: string): Promise<IAuthenticationData> {
    return (await this.chatPusherAuthPostRaw({ channelName, socketId })).value()
  }

  async chatPusherAuthPostRaw(args: { channelName?: string; socketId?: string }) {
    // A POST whose values travel in the query and not in a body. The names there are written with
    // underscores, so the camel-case arguments are renamed at this point.
    const response = await this.send({
      name: 'chatPusherAuthPost',
      method: 'POST',
      path: '/chat/pusher/auth',
      query: { channel_name: args.channelName, socket_id: args.socketId },
    })
    // The converter has to be the one that knows the underscore names of the answer; a plain cast
    // would leave channelData undefined.
    return new JSONApiResponse<IAuthenticationData>(response, IAuthenticationDataFromJSON)
  }

  /** The caller's chats, each with its newest messages. */
  async chatUserChatsUserIdGet(userId: string): Promise<ChatDto[]> {
    return (await this.chatUserChatsUserIdGetRaw({ userId })).value()
  }

  async chatUserChatsUserIdGetRaw(args: { userId: string }) {
    const response = await this.send({
      name: 'chatUserChatsUserIdGet',
      method: 'GET',
      path: '/chat/user-chats/{userId}',
      required: { userId: args.userId },
    })
    // Each chat is converted in depth: ChatDtoFromJSON goes on to its participants, last message
    // and messages. One chat without a messages array makes its conversion throw.
    return new JSONApiResponse<ChatDto[]>(response, listOf(ChatDtoFromJSON))
  }
}

/** Pictures without a record of their own */
export class AssetApi extends BaseAPI {
  /** Stores a picture and answers its address. */
  async assetImagePost(image?: Blob | FileReference): Promise<string> {
    return (await this.assetImagePostRaw({ image })).value()
  }

  async assetImagePostRaw(args: { image?: Blob | FileReference }) {
    // The picture is given under form and not under json, as a Blob or FileReference has no JSON
    // form. The field name begins with a capital, unlike the argument.
    const response = await this.send({
      name: 'assetImagePost',
      method: 'POST',
      path: '/asset/image',
      form: { Image: args.image },
    })
    // The answer is taken as text, not parsed as JSON, and this is the string that assetImagePost
    // returns.
    return new TextApiResponse(response)
  }
}
