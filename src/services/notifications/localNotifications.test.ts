/*
 * Checks the channels made at the start, the notes built for three ids, and that a rejected
 * permission request becomes a plain false.
 */
import { expect, it, vi } from 'vitest'
import { notifications } from '#/platform/notifications'
import { LocalNotifications } from './localNotifications'

const contents = {
  // The last nine characters of 'notifications.push.100.title' are '100.title', which shows which
  // key was asked for. The empty title of 200 stands for a missing text, which the note must turn
  // into undefined.
  textOf: (key: string) => (key === 'notifications.push.200.title' ? '' : key.slice(-9)),
  workoutLink: 'workout',
}

it('has both channels before anybody is asked for permission', async () => {
  const createChannel = vi.spyOn(notifications, 'createChannel')
  await LocalNotifications.start(contents)
  const ids = createChannel.mock.calls.map(([{ id }]) => id)
  expect(ids).toEqual(['default-notifications', 'silent_channel'])
})

it.each([
  { id: '200', title: undefined, data: { link: 'workout' }, ios: { sound: 'time_end_1.wav' } },
  { id: '100', title: '100.title', data: { link: 'workout' }, ios: { sound: 'default' } },
  { id: '300', title: '300.title', data: undefined, ios: { sound: 'default' } },
] as const)('describes notification $id', async (note) => {
  await LocalNotifications.start(contents)
  // Notes are built from the contents that `start` has kept, hence the call before it.
  expect(LocalNotifications.getNotificationForId(note.id)).toMatchObject(note)
})

it('takes a failing request for permission as a no', async () => {
  vi.spyOn(notifications, 'requestPermission').mockRejectedValue(new Error('unavailable'))
  expect(await LocalNotifications.requestPermission()).toBe(false)
})
