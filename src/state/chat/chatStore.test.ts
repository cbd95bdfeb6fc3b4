/*
 * Runs the chat store against a test backend, with Ann signed in on the device and Bob calling the
 * backend directly. A held request is the main tool: the backend has handled it, but its answer
 * waits until the test releases or loses it, so other events can be slipped in between. Each test
 * starts with two new users, an emptied store and one chat between them.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { range } from '#/utils/lists'
import type { Person } from '../../../server/testing/backend'
import { startTestSession } from '../testSession'
import { useChatStore } from './chatStore'
import { ChatUtils } from './chatUtils'

const { backend, signUp, signIn, cut, hold, requests } = await startTestSession()
const store = useChatStore.getState
let ann: Person
let bob: Person
let chatId: string

const chat = () => store().chats[chatId]!
const shown = () => chat().messages.map(({ content, status }) => `${content} ${status}`)
const newest = () => chat().messages[0]!
const send = (text: string) => store().sendMessageAsync(chatId, 'Text', text)

/**
 * Ann's store learns nothing of this message until a test appends it or fetches. The clock moves
 * on by a second each time, so that the messages have a definite order.
 */
function bobWrites(content: string, to = chatId) {
  backend.time.now += 1000
  return bob.chats.chatChatIdSendMessagePost(to, { senderId: bob.id, content, contentType: 'Text' })
}

beforeEach(async () => {
  ann = await signUp()
  bob = await signUp()
  signIn(ann)
  store().reset()
  chatId = (await store().createChatAsync(bob.id)).id
})

it('stores a message once when its answer is lost and it is sent again', async () => {
  const answer = hold(/send-message/)
  const sending = send('Hi')
  expect(shown()).toEqual(['Hi Pending'])
  await answer.handled
  answer.lose()
  expect(await sending).toBe(false)
  expect(shown()).toEqual(['Hi NetworkError'])

  // The backend stored the message before the answer was lost. The retry goes out for that same
  // message, so the backend must still list one and not two.
  expect(await store().retryMessageAsync(chatId, newest().id)).toBe(true)
  expect(shown()).toEqual(['Hi Sent'])
  expect(await bob.chats.chatChatIdMessagesGet(chatId)).toHaveLength(1)
})

it('sends a message only when the one before it has arrived, and not at all after a sign-out', async () => {
  const sent = () => requests.filter((request) => /send-message/.test(request)).length
  const first = hold(/send-message/)
  const sending = [send('First'), send('Second')]
  await first.handled
  // The second message waits on the device while the first has no answer.
  expect(sent()).toBe(1)
  first.release()
  expect(await Promise.all(sending)).toEqual([true, true])

  const third = hold(/send-message/)
  const leaving = [send('Third'), send('Fourth')]
  await third.handled
  store().reset()
  third.release()
  await Promise.all(leaving)
  // First, Second and Third have left. Fourth was still waiting its turn when the store was reset,
  // so it never becomes a request.
  expect(sent()).toBe(3)
})

it("can't pass off another's message as its own by its id", async () => {
  const { id } = await bobWrites('Mine')
  const copy = { id, senderId: ann.id, content: 'No', contentType: 'Text' } as const
  await expect(ann.chats.chatChatIdSendMessagePost(chatId, copy)).rejects.toMatchObject({
    status: 403,
  })
})

it.each([
  { name: 'a fetch of the messages', overtake: () => store().fetchMessagesAsync(chatId) },
  { name: 'a fetch of the chats', overtake: () => store().fetchChatsAsync() },
  { name: 'an event', overtake: () => store().updateMessage({ ...newest(), status: 'Read' }) },
])(
  'holds one message in its latest state when $name overtakes the answer',
  async ({ overtake }) => {
    const answer = hold(/send-message/)
    const sending = send('Hi')
    await answer.handled
    // Bob reads the message while Ann's app still waits for its answer. The late answer knows of
    // no reading and must not take the status back.
    await bob.chats.chatChatIdMessagesReadPut(chatId, [newest().id])
    await overtake()
    answer.release()
    expect(await sending).toBe(true)
    expect(shown()).toEqual(['Hi Read'])
  },
)

it.each([
  { name: 'messages', fetch: () => store().fetchMessagesAsync(chatId) },
  { name: 'chats', fetch: () => store().fetchChatsAsync() },
])('keeps what happens while the $name are being fetched', async ({ fetch }) => {
  // Leaves a failed message that the backend has never seen, so no answer can list it.
  cut(/send-message/)
  await send('Offline')
  // A minute ahead of the device's clock, so that Bob's messages count as newer than the offline
  // one.
  backend.time.now = Date.now() + 60_000
  const first = await bobWrites('First')
  await store().appendMessage(first)
  // The pattern fits both fetches, the one of the messages and the one of the chats.
  const answer = hold(/GET \/chat/)
  const fetching = fetch()
  await answer.handled

  await store().markMessagesAsReadAsync(chatId, [first.id])
  const second = await bobWrites('Second')
  // The same message comes twice, first with its time as text and then as a number. The second
  // arrival must update the held one instead of adding a row.
  await store().appendMessage({ ...second, timestamp: new Date(second.timestamp).toISOString() })
  await store().appendMessage(second)
  await store().createChatAsync((await signUp()).id)
  answer.release()
  await fetching
  // The held answer knows none of this: Second came after it, First was still unread in it, and
  // Offline exists on the device alone.
  expect(shown()).toEqual(['Second Sent', 'First Read', 'Offline NetworkError'])
  expect(Object.keys(store().chats)).toHaveLength(2)
  expect(store().getUnreadMessagesCount()).toBe(1)
})

it('shows long messages whole once the chat was opened, though the list of chats cuts them', async () => {
  const texts = range(12).map((number) => `${number % 10}`.repeat(10_000))
  for (const text of texts) await bobWrites(text)
  const shortened = () => chat().messages.filter(({ content }) => content.length < 10_000).length
  await store().fetchChatsAsync()
  // Bob's texts were not appended, so they come from the list of chats alone, and two of the
  // twelve arrive cut.
  expect(shortened()).toBe(2)
  const answer = hold(/GET .*messages/)
  const opening = store().fetchMessagesAsync(chatId)
  await answer.handled
  // Changes the held messages after the request has left. The merge then has to keep their read
  // state and still take the whole texts from the answer.
  await store().markMessagesAsReadAsync(
    chatId,
    chat().messages.map(({ id }) => id),
  )
  answer.release()
  await opening
  expect(shortened()).toBe(0)
  await store().fetchChatsAsync()
  // The list brings the cut texts again, but the longer ones already held must win.
  expect(shortened()).toBe(0)
})

it('lets the last message follow removals and withdrawals, and restores a failed one', async () => {
  await send('Sent')
  cut(/send-message/)
  await send('Stuck')
  store().deleteLocalMessage(chatId, newest().id)
  cut(/delete/)
  const withdrawing = store().markMessageAsDeletedAsync(chatId, newest().id)
  // Checked before the request has failed: the withdrawal shows at once and is taken back
  // afterwards.
  expect(chat().lastMessage?.status).toBe('Deleted')
  await expect(withdrawing).rejects.toThrow('offline')
  expect(chat().lastMessage).toMatchObject({ content: 'Sent', status: 'Sent' })
})

it.each([
  { name: 'its first message', learn: async () => store().appendMessage(await bobWrites('Hi')) },
  { name: 'the wish to write', learn: () => ChatUtils.getOrFetchChatForParticipant(bob.id) },
])('fetches a chat that it does not hold at $name', async ({ learn }) => {
  store().reset()
  // Clears the log of the setup, where the chat was created with the very request that must not
  // occur below.
  requests.length = 0
  await learn()
  expect(chat()).toBeDefined()
  expect(requests).not.toContain('POST /chat/create')
})

it('offers a message again that was under way when the app ended', async () => {
  const answer = hold(/send-message/)
  const sending = send('Hi')
  // Taken while the answer is held, so the saved message is still pending.
  const snapshot = (await import('#/platform/storage')).storage.stateStorage.getItem('chat-storage')
  answer.release()
  await sending

  vi.resetModules()
  const { storage } = await import('#/platform/storage')
  // The snapshot must be in place before the import below, because the store reads its saved state
  // while its module loads.
  storage.stateStorage.setItem('chat-storage', snapshot!)
  const restarted = (await import('./chatStore')).useChatStore.getState().chats[chatId]
  expect(restarted?.lastMessage).toMatchObject({ content: 'Hi', status: 'NetworkError' })
})
