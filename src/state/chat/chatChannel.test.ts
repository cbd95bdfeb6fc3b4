/*
 * Runs watchChat and the chat store against a test backend with a live connection. The store acts
 * for the signed-in user, Ann, while Bob calls the API directly, so his messages have to reach the
 * store from outside. The first test covers starting, sharing and losing the connection, the
 * second a restart of the backend.
 */
import { expect, it, vi } from 'vitest'
import { realtime } from '#/platform/realtime'
import { logger } from '#/services/logging/logger'
import { startTestSession } from '../testSession'
import { setActivityChat, watchChat } from './chatChannel'
import { useChatStore } from './chatStore'
import { realtimeServer } from './pusherUtils'

vi.mock('#/platform/realtime', () => import('#/platform/realtime/pusher'))

const { backend, signUp, signIn } = await startTestSession()
// Has to be set before a test watches a chat and connects.
realtimeServer.host = new URL(backend.url).host

it('keeps a chat live over a failed start, two screens and a lost connection', async () => {
  const [ann, bob] = [await signUp(), await signUp()]
  signIn(ann)
  const chat = await useChatStore.getState().createChatAsync(bob.id)
  const log = vi.spyOn(logger, 'log')
  const disconnect = vi.spyOn(realtime, 'disconnect')

  const bobWrites = (content: string) =>
    bob.chats.chatChatIdSendMessagePost(chat.id, { senderId: bob.id, content, contentType: 'Text' })
  // Polls, because messages reach the store some time after they were sent.
  const arrival = (content: string, status: string) =>
    expect
      .poll(() => {
        const { messages } = useChatStore.getState().chats[chat.id]!
        return messages.find((message) => message.content === content)?.status
      })
      .toBe(status)
  const annIsActive = () =>
    expect
      .poll(async () => {
        const [seen] = await bob.chats.chatUserChatsUserIdGet(bob.id)
        return seen?.participants.find(({ userId }) => userId === ann.id)?.isActive
      })
      .toBe(true)

  // Only the first start fails, so the message that arrives below shows that another attempt was
  // made.
  vi.spyOn(realtime, 'init').mockRejectedValueOnce(new Error('not now'))
  const [leaveFirst, leaveSecond] = [watchChat(chat), watchChat(chat)]
  setActivityChat(true, chat.id)
  await annIsActive()
  leaveFirst()
  await bobWrites('A secret')
  await arrival('A secret', 'Delivered')
  // The second screen still watches the chat, so leaving the first must keep the connection.
  expect(disconnect).not.toHaveBeenCalled()
  expect(log.mock.calls.join()).not.toContain('secret')

  // Nothing can arrive live during the gap. The expected status tells the two ways apart:
  // Delivered for the live message, Sent for the missed one.
  await realtime.disconnect()
  await bobWrites('Missed')
  await realtime.connect()
  await arrival('Missed', 'Sent')
  await annIsActive()

  // Forgets the disconnection made by the test itself, so that only the one after the last screen
  // leaves can count.
  disconnect.mockClear()
  leaveSecond()
  await expect.poll(() => disconnect).toHaveBeenCalled()
})

it('loses nothing when the backend restarts in the middle of a chat', async () => {
  const [ann, bob] = [await signUp(), await signUp()]
  signIn(ann)
  const store = useChatStore.getState
  const chat = await store().createChatAsync(bob.id)
  const bobWrites = (content: string) =>
    bob.chats.chatChatIdSendMessagePost(chat.id, { senderId: bob.id, content, contentType: 'Text' })
  const held = () => store().chats[chat.id]!.messages
  const annHas = (...contents: string[]) =>
    vi.waitFor(() => expect(contentsOf(held())).toEqual(contents), { timeout: 20_000 })

  const leave = watchChat(chat)
  await bobWrites('1 before')
  await annHas('1 before')
  // Sent while the backend is down, so the message stays in the store as NetworkError until it is
  // retried below.
  await backend.restart(() => store().sendMessageAsync(chat.id, 'Text', '2 while down'))
  // Ann's socket is not back yet.
  await bobWrites('3 missed')
  await annHas('1 before', '2 while down', '3 missed')

  const failed = held().find(({ status }) => status === 'NetworkError')!
  expect(await store().retryMessageAsync(chat.id, failed.id)).toBe(true)
  await bobWrites('4 live again')
  await annHas('1 before', '2 while down', '3 missed', '4 live again')
  // After the retry both sides hold the same four messages, with none lost or doubled.
  expect(contentsOf(await bob.chats.chatChatIdMessagesGet(chat.id))).toEqual(contentsOf(held()))
  leave()
})

/**
 * Sorting makes the comparison independent of the order in which messages are held; the leading
 * digits fix the expected order.
 */
const contentsOf = (messages: { content: string }[]) =>
  messages.map(({ content }) => content).sort()
