/*
 * Runs pushes through the real routing and stores, with the system tray, the push connection and
 * the backend calls faked. Routing is registered once, which hands the test the listener that
 * `arrive` then calls. Each test looks at the tray, the feed or the stores afterwards. The tray,
 * the three stores with feed and relations, and the signed-in user are set anew before each test.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { Api, type UserNotificationsDto, type WorkoutDto } from '#/api'
import { useAuthStore } from '#/auth/authStore'
import { testToken } from '#/auth/testServer'
import { notifications } from '#/platform/notifications'
import type { Note } from '#/platform/notifications/types'
import { push } from '#/platform/push'
import type { Message } from '#/platform/push/types'
import { useChatStore } from '#/state/chat/chatStore'
import { usePupilStore } from '#/state/coach/pupilStore'
import { usePupilWorkoutLog } from '#/state/coach/pupilWorkoutLog'
import { useTrainerStore } from '#/state/coach/trainerStore'
import {
  type UserNotification,
  useUserNotificationsStore,
} from '#/state/notifications/notificationStore'
import { useProfilesStore } from '#/state/profiles/profileStore'
import {
  catchUpOnNews,
  clearChatNotifications,
  handleNotification,
  registerNotifications,
} from './pushRouting'

/**
 * Stands for the system tray: the fakes below add to it, list it and remove from it.
 */
let tray: Note[] = []
/**
 * Replaced by the routing's own listener as soon as `registerNotifications` runs.
 */
let deliver = (_message: Message) => {}
vi.spyOn(notifications, 'displayed').mockImplementation(async () => tray)
vi.spyOn(notifications, 'show').mockImplementation(async (note) => tray.push(note) > 0)
vi.spyOn(notifications, 'dismiss').mockImplementation(async (ids) => {
  // Called without ids, the filter keeps nothing, so the whole tray is emptied.
  tray = tray.filter(({ id }) => ids && !ids.includes(id))
})
vi.spyOn(push, 'onMessage').mockImplementation((listener) => {
  deliver = listener
  return () => {}
})
const delivered = vi.spyOn(Api.Chat, 'chatChatIdMessageMessageIdDeliveredPut').mockResolvedValue()
const read = vi.spyOn(Api.Notification, 'notificationNotificationIdPut').mockResolvedValue()
vi.spyOn(Api.WorkoutProgramSession, 'v2WorkoutProgramSessionGet').mockResolvedValue([])
useProfilesStore.setState({ getOrFetchAsync: vi.fn().mockResolvedValue({}) })
useChatStore.setState({ appendMessage: vi.fn(), updateMessage: vi.fn() })
// Has to follow the `onMessage` fake, or `deliver` would remain the empty function above.
registerNotifications()

async function arrive(messageId: string, data: Message['data'], channelId = 'default') {
  deliver({ messageId, data, notification: { body: 'News', android: { channelId } } })
  // The listener does not hand back its work, so this waits for a timer, by which time the promise
  // chains over the faked calls have settled.
  await new Promise((resolve) => setTimeout(resolve))
}

/**
 * Message and event travel as JSON strings, the form by which the parser recognises a chat push.
 * The channel's name doubles as the chat's id.
 */
const chatPush = (id: string, channelName: string, eventName = 'new-message', status = 'Sent') => ({
  message: JSON.stringify({ id, chatId: channelName, senderId: 'other', status }),
  event: JSON.stringify({ eventName, channelName }),
})

const relationPush = (trainerId: string, pupilId: string) => ({
  notification: JSON.stringify({
    id: 'entry',
    notificationType: 'TrainerPupil',
    trainerPupilId: 'relation',
    trainerPupil: { id: 'relation', trainerId, pupilId },
  }),
})

/**
 * Together with the trainer's and pupil's workouts, these name the lists that the faked backend
 * answer has to contain.
 */
const LISTS = ['follow', 'other', 'comment', 'post', 'trainerPupil', 'planAssignment']

const shown = () => tray.map(({ id }) => id)
const feed = () => useUserNotificationsStore.getState().notifications
/**
 * Gives the number of relations held as a coach first, then as a pupil: `[1, 0]` means one pupil
 * and no trainer.
 */
const relations = () => [usePupilStore, useTrainerStore].map((side) => side.getState().coops.length)

beforeEach(() => {
  tray = []
  vi.clearAllMocks()
  for (const store of [useUserNotificationsStore, usePupilStore, useTrainerStore]) {
    store.getState().reset()
  }
  // Signs in as 'me', since the routing ignores pushes without a user and compares this id with
  // both sides of a relation.
  useAuthStore.dispatch({ type: '@auth/REFRESH_TOKEN_SUC', payload: testToken('me', 'first') })
})

it.each([
  { name: 'as the coach', data: relationPush('me', 'other'), held: [1, 0] },
  { name: 'as the pupil', data: relationPush('other', 'me'), held: [0, 1] },
  { name: 'of strangers', data: relationPush('other', 'third'), held: [0, 0] },
])('follows a relation $name to its silent end', async ({ data, held }) => {
  await arrive('begun', data)
  expect([relations(), shown()]).toEqual([held, ['begun']])
  // The same data now ends the relation. The silent channel keeps 'ended' out of the tray, while
  // 'begun' is removed from it because both carry the same relation id. The feed stays at 1, as
  // both pushes have the entry id 'entry'.
  await arrive('ended', { ...data, 'entity-behavior': 'delete' }, 'silent_channel')
  expect([relations(), shown(), feed().length]).toEqual([[0, 0], [], 1])
})

it('fetches the plans that a silent push is about, and lists no news', async () => {
  const plans = vi.spyOn(Api.WorkoutProgram, 'workoutProgramGet').mockResolvedValue([])
  const workoutProgramAssignment = { workoutProgramId: 'plan' }
  // Marked as read, so it may only update an entry that is held. The feed is empty and stays so.
  const entry = { notificationType: 'PlanAssignment', isRead: true, workoutProgramAssignment }
  await arrive('1', { notification: JSON.stringify(entry) }, 'silent_channel')
  expect([plans.mock.calls.length, feed().length]).toEqual([1, 0])
})

it('takes a workout that a pupil has deleted out of the coach’s list', async () => {
  const workout = (id: string) => ({ id, startedAt: 0 }) as WorkoutDto
  const log = usePupilWorkoutLog.getState()
  // Both workouts start in the log, so the test also shows that the other one survives.
  for (const id of ['kept', 'deleted']) log.add('pupil', workout(id))
  const entry = { id: 'entry', notificationType: 'PupilWorkout', workoutId: 'deleted' }
  const notification = JSON.stringify({ ...entry, sender: { id: 'pupil' } })
  await arrive('1', { notification, 'entity-behavior': 'delete' }, 'silent_channel')
  expect(log.getOrDefault('pupil').items).toEqual([workout('kept')])
})

it('takes a withdrawn message and those of an opened chat out of the tray', async () => {
  await arrive('1', chatPush('a', 'ours'))
  await arrive('2', chatPush('b', 'ours'))
  await arrive('3', chatPush('c', 'theirs'))
  // Withdraws message 'a', which was shown as note '1'. Notes '2' and '3' carry other messages and
  // remain.
  await arrive('4', chatPush('a', 'ours', 'update-message', 'Deleted'), 'silent_channel')
  expect(shown()).toEqual(['2', '3'])

  // Forgets the calls made on arrival, so those counted below come from opening the chat.
  delivered.mockClear()
  await clearChatNotifications('ours')
  expect(shown()).toEqual(['3'])
  // Only 'b' was still in the tray for this chat, so it alone is taken in again and reported as
  // delivered.
  expect(delivered.mock.calls).toEqual([['ours', 'b']])
})

it('follows the news that came while no push did, no older ones, and what became of plans', async () => {
  const news = (id: string, notificationType: string) => ({ id, notificationType, isRead: false })
  const plans = vi.spyOn(Api.WorkoutProgram, 'workoutProgramGet').mockResolvedValue([])
  const history = vi.spyOn(Api.Workout, 'workoutGet').mockResolvedValue([])
  const pupilWorkout = vi.spyOn(Api.Workout, 'workoutIdGet')
  const missed = [news('1', 'TrainerWorkout'), news('2', 'TrainerWorkout')]
  const known = news('3', 'PupilWorkout') as UserNotification
  // Entry '3' is held before the fetch and must not be followed again, although the backend lists
  // it.
  useUserNotificationsStore.getState().addOrUpdateNotification(known)
  const others = Object.fromEntries(LISTS.map((name) => [`${name}Notifications`, []]))
  vi.spyOn(Api.Notification, 'notificationGet').mockResolvedValue({
    ...others,
    trainerWorkoutNotifications: missed,
    pupilWorkoutNotifications: [known],
    orderedNotificationIds: ['1', '2', '3'],
  } as unknown as UserNotificationsDto)

  await catchUpOnNews()
  expect(feed()).toHaveLength(3)
  // Plans are fetched once without any plan entry, the history once for two workouts, and the
  // pupil's workout not at all because its entry was known.
  expect([plans, history, pupilWorkout].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 0])
})

it('marks the notification read whose tap has started the app', async () => {
  // Called directly, as a tap does not come through the foreground listener. The second argument
  // stands for the tap.
  await handleNotification({ data: relationPush('other', 'me') }, true)
  expect(feed()).toMatchObject([{ isRead: true }])
  expect(read).toHaveBeenCalledWith('entry')
})

it('ignores pushes while nobody is signed in', async () => {
  useAuthStore.dispatch({ type: '@auth/RESET' })
  // This goes through the listener, which must not show a note; the next call tests the check
  // inside `handleNotification` itself.
  await arrive('1', relationPush('other', 'me'))
  await handleNotification({ data: relationPush('other', 'me') })
  expect([shown(), feed()]).toEqual([[], []])
})
