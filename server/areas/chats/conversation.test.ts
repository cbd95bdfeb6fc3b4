/*
 * Plays conversations between signed-up users against a test backend and checks the answers, the
 * events in the chat's channel and the pushes in a user's private channel. One backend serves all
 * tests, so each signs up people under names of its own. Events and pushes arrive some time after
 * the request that causes them, which is why the tests poll for them before they compare.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { range } from '#/utils/lists'
import { type Person, refusal, startTestBackend } from '../../testing/backend'
import { listen } from '../../testing/realtime'

let backend: Awaited<ReturnType<typeof startTestBackend>>
beforeAll(async () => {
  backend = await startTestBackend()
})
afterAll(() => backend.stop())

/**
 * The parts of a push that are looked at here. The values of `data` are strings, so a message or
 * notification in it has to be parsed first.
 */
interface Push {
  notification: { body: string; android: { channelId: string } }
  data: Record<string, string>
}

const text = (sender: Person, content: string) =>
  ({ senderId: sender.id, content, contentType: 'Text' }) as const

it('leads from the invitation to a chat', async () => {
  const coach = await backend.signUp('coach', 'coach_free')
  const pupil = await backend.signUp('pupil')
  // Listens before the invitation is sent, so that its push is not missed.
  const pushes = await listen(backend.url, pupil, `private-user-${pupil.id}`)
  // A function rather than a list, because each poll has to look at what has arrived by then.
  const pushed = () => pushes.received.map(({ data }) => data as Push)

  const { id } = await coach.coaching.trainerPupilInvitePost({ pupilId: pupil.id })
  await expect.poll(pushed).toHaveLength(1)
  expect(JSON.parse(pushed()[0]!.data.notification!)).toMatchObject({
    notificationType: 'TrainerPupil',
    trainerPupil: { id, invitationStatus: 'InvitationSent', trainer: { id: coach.id } },
  })
  await pupil.coaching.trainerInvitationRelationIdAcceptPost(id)
  // The pupil's other devices hear of it.
  await expect.poll(pushed).toHaveLength(2)
  // Drops the push about the acceptance. The invitation stays at index 0, and the first message
  // becomes index 1.
  pushes.received.pop()

  const chat = await coach.chats.chatCreatePost({ participantIds: [pupil.id, coach.id] })
  // Whoever asks, and in whatever order the two are named, gets the chat that exists already.
  expect(await pupil.chats.chatCreatePost({ participantIds: [coach.id, pupil.id] })).toEqual(chat)
  const first = await coach.chats.chatChatIdSendMessagePost(chat.id, text(coach, 'Welcome'))
  await expect.poll(pushed).toHaveLength(2)
  expect(JSON.parse(pushed()[1]!.data.message!)).toMatchObject({ id: first.id, status: 'Sent' })
  expect(pushed()[1]).toMatchObject({
    notification: { body: 'Welcome', android: { channelId: 'default-notifications' } },
    data: {
      event: JSON.stringify({ eventName: 'new-message', channelName: chat.channelName }),
      link: `trenvo://classic/messages/chat/${chat.id}/${coach.auth.user.userName}`,
    },
  })

  const coachsView = await listen(backend.url, coach, chat.channelName)
  const pupilsView = await listen(backend.url, pupil, chat.channelName)
  await coach.chats.chatChatIdParticipantActivePut(chat.id, true)
  await pupil.chats.chatChatIdParticipantActivePut(chat.id, true)
  await pupil.chats.chatChatIdMessagesReadPut(chat.id, [first.id])
  // The confirmation that the push has arrived can take longer than reading.
  await pupil.chats.chatChatIdMessageMessageIdDeliveredPut(chat.id, first.id)
  const answer = await pupil.chats.chatChatIdSendMessagePost(chat.id, text(pupil, 'Thanks'))
  await pupil.chats.chatChatIdMessageMessageIdDeletePut(chat.id, answer.id)

  // Three events for four requests after the reading and its late delivery: a message that is
  // `Read` no longer becomes `Delivered`, so that confirmation sends nothing. An update carries
  // just the five fields listed for the deleted message, whose content is emptied.
  const events = [
    { event: 'update-message', data: expect.objectContaining({ id: first.id, status: 'Read' }) },
    { event: 'new-message', data: expect.objectContaining({ content: 'Thanks' }) },
    {
      event: 'update-message',
      data: {
        chatId: chat.id,
        id: answer.id,
        status: 'Deleted',
        statusTimestamp: backend.time.now,
        content: '',
      },
    },
  ]
  await expect.poll(() => coachsView.received).toEqual(events)
  expect(pupilsView.received).toEqual(events)
  expect(await coach.chats.chatChatIdMessagesGet(chat.id)).toMatchObject([
    { id: answer.id, status: 'Deleted', content: '' },
    { id: first.id, status: 'Read', content: 'Welcome' },
  ])
  // The pupil's other devices follow without a word.
  await expect.poll(pushed).toHaveLength(5)

  // Without a socket in the chat its messages are pushed again, whatever the app says.
  pupilsView.stop()
  // Looks at the pupil through the coach's list of chats. The server learns of the closed socket
  // with a delay, so the next message has to wait until this turns false.
  const isActive = async () => {
    const [{ participants }] = (await coach.chats.chatUserChatsUserIdGet(coach.id)) as [typeof chat]
    return participants.find(({ userId }) => userId === pupil.id)?.isActive
  }
  await expect.poll(isActive).toBe(false)
  // Must have no effect without a socket; otherwise the push of `Bye` would be silent.
  await pupil.chats.chatChatIdParticipantActivePut(chat.id, true)
  const last = await coach.chats.chatChatIdSendMessagePost(chat.id, text(coach, 'Bye'))
  await coach.chats.chatChatIdMessageMessageIdDeletePut(chat.id, last.id)
  await expect.poll(pushed).toHaveLength(7)
  // In order: the invitation, `Welcome`, then the pupil's own reading, answer and deletion, which
  // are silent because the pupil did them. `Bye` is heard again, and its withdrawal is silent as
  // every update is.
  expect(pushed().map(({ notification }) => notification.android.channelId)).toEqual([
    'default-notifications',
    'default-notifications',
    'silent_channel',
    'silent_channel',
    'silent_channel',
    'default-notifications',
    'silent_channel',
  ])
  coachsView.stop()
  pushes.stop()
})

it('hides a deleted chat until the next message', async () => {
  const [anna, ben] = [await backend.signUp('anna'), await backend.signUp('ben')]
  const { id } = await anna.chats.chatCreatePost({ participantIds: [ben.id, anna.id] })
  const idsOf = async (person: Person) =>
    (await person.chats.chatUserChatsUserIdGet(person.id)).map((chat) => chat.id)
  // Hides the chat for the caller alone, so Ben still has it in his list.
  await anna.chats.chatChatIdDelete(id)
  expect([await idsOf(anna), await idsOf(ben)]).toEqual([[], [id]])
  // Half an emoji, as a text field can leave it, must not get in the way.
  await ben.user.userPut({ displayName: 'Ben \ud83d' })
  // Sending shows the chat to both participants again. It also puts the sender's name into a link,
  // where `encodeURIComponent` would throw on the half emoji if the name were not made well-formed
  // before.
  await ben.chats.chatChatIdSendMessagePost(id, text(ben, 'Still there?'))
  expect(await idsOf(anna)).toEqual([id])
})

it('lists a chat with all that is unread in it, and else with the newest messages', async () => {
  const [judy, karl] = [await backend.signUp('judy'), await backend.signUp('karl')]
  const { id } = await judy.chats.chatCreatePost({ participantIds: [karl.id, judy.id] })
  for (const number of range(60)) {
    await judy.chats.chatChatIdSendMessagePost(id, text(judy, `${number}`))
  }
  const listedFor = async (person: Person) => {
    const [chat] = await person.chats.chatUserChatsUserIdGet(person.id)
    return chat!.messages.length
  }
  // Judy has written all 60 herself, so nothing is unread and she gets the newest 50. For Karl the
  // oldest unread message is at index 59, and max(50, 59 + 1) gives 60.
  expect([await listedFor(judy), await listedFor(karl)]).toEqual([50, 60])
})

it('moves a message only on, in whatever order its confirmations arrive', async () => {
  const [finn, gina] = [await backend.signUp('finn'), await backend.signUp('gina')]
  const { id } = await finn.chats.chatCreatePost({ participantIds: [gina.id, finn.id] })
  const sent = await finn.chats.chatChatIdSendMessagePost(id, text(finn, 'Hi'))
  const deliver = () => gina.chats.chatChatIdMessageMessageIdDeliveredPut(id, sent.id)
  const read = () => gina.chats.chatChatIdMessageMessageIdReadPut(id, sent.id)
  const withdraw = () => finn.chats.chatChatIdMessageMessageIdDeletePut(id, sent.id)
  const statuses: (string | undefined)[] = []
  // The second delivery comes after the reading and the last reading after the withdrawal; both
  // must leave the status as it is. The repeated `Read` and `Deleted` in the expected list stand
  // for these two steps.
  for (const step of [deliver, read, deliver, withdraw, read]) {
    await step()
    statuses.push((await gina.chats.chatChatIdMessagesGet(id))[0]?.status)
  }
  expect(statuses).toEqual(['Delivered', 'Read', 'Read', 'Deleted', 'Deleted'])
})

it('takes no confirmation from the sender, and refuses none to an earlier app', async () => {
  const [hugo, ida] = [await backend.signUp('hugo'), await backend.signUp('ida')]
  const { id } = await hugo.chats.chatCreatePost({ participantIds: [ida.id, hugo.id] })
  const sent = await hugo.chats.chatChatIdSendMessagePost(id, text(hugo, 'Hi'))
  // Resolves without an error, yet the message stays `Sent`, since only the other side can confirm
  // it.
  await hugo.chats.chatChatIdMessageMessageIdDeliveredPut(id, sent.id)
  expect(await hugo.chats.chatChatIdMessagesGet(id)).toMatchObject([{ status: 'Sent' }])
})

it('keeps others out of a chat', async () => {
  const [carl, dora] = [await backend.signUp('carl'), await backend.signUp('dora')]
  const { chats } = await backend.signUp('eve')
  const chat = await carl.chats.chatCreatePost({ participantIds: [dora.id, carl.id] })
  const message = await carl.chats.chatChatIdSendMessagePost(chat.id, text(carl, 'Hi'))
  // The first nine come from somebody outside the chat; even an empty list of read messages is
  // refused, because participation is checked before the list is gone through. The last two come
  // from participants on the wrong side: the receiver cannot withdraw a message, and the sender
  // cannot read their own.
  const requests = [
    chats.chatUserChatsUserIdGet(carl.id),
    chats.chatChatIdMessagesGet(chat.id),
    chats.chatChatIdSendMessagePost(chat.id, text(carl, 'Hi')),
    chats.chatChatIdMessageMessageIdDeliveredPut(chat.id, message.id),
    chats.chatChatIdMessagesReadPut(chat.id, []),
    chats.chatChatIdParticipantActivePut(chat.id, true),
    chats.chatChatIdDelete(chat.id),
    chats.chatPusherAuthPost(chat.channelName, '1.2'),
    chats.chatPusherAuthPost(`private-user-${carl.id}`, '1.2'),
    dora.chats.chatChatIdMessageMessageIdDeletePut(chat.id, message.id),
    carl.chats.chatChatIdMessageMessageIdReadPut(chat.id, message.id),
  ]
  const answers = await Promise.all(requests.map(refusal))
  expect(answers).toEqual(requests.map(() => '403 forbidden'))
  // Carl may join this channel, so only the socket id can be the reason. It has to be two numbers
  // with a dot between them, as in `1.2`, with nothing after them.
  const malformed = carl.chats.chatPusherAuthPost(chat.channelName, '1.2:private-user-x')
  expect(await refusal(malformed)).toBe('400 invalid_request')
})
