import { expect, it } from 'vitest'
import { Api, type NotificationPeriod } from '#/api'
import { NOTIFICATION } from '#/services/notifications/ids'
import { startTestSession } from '../testSession'
import { adoptReminders, useNotificationStore } from './reminderStore'

const session = await startTestSession()

function repeat(period: NotificationPeriod) {
  const { settings, updateNotificationPeriodSettings: update } = useNotificationStore.getState()
  return update({ ...settings.weight, period }, NOTIFICATION.WEIGHT_REMINDER)
}

it('sends the last of quick changes after the one under way, even if that one fails', async () => {
  session.signIn(await session.signUp())
  const slow = session.hold(/PUT \/Account\/notification/)
  const first = repeat('MONTHLY')
  await slow.handled
  const later = [repeat('WEEKLY'), repeat('DAILY')]
  await Api.Workout.workoutGet()
  const sent = () => session.requests.flatMap((request) => /Period=(\w+)/.exec(request)?.[1] ?? [])
  expect(sent()).toEqual(['MONTHLY'])

  slow.lose()
  await Promise.all([first, ...later])
  expect(sent()).toEqual(['MONTHLY', 'DAILY'])
})

it('reminds a newcomer at noon where the device is, whatever the backend has begun with', async () => {
  const newcomer = await session.signUp()
  session.signIn(newcomer)
  const atNight = new Date(new Date().setHours(3))
  await newcomer.account.accountNotificationPut('MEASUREMENT', true, 'MONTHLY', atNight)
  const notificationSettings = await newcomer.account.accountNotificationPut(
    'WEIGHT',
    true,
    'WEEKLY',
    atNight,
  )
  adoptReminders({ ...newcomer.auth, notificationSettings })
  const hours = async () => {
    const { weight, measurement } = (await newcomer.user.userGet()).notificationSettings
    return [weight, measurement].map(({ date }) => new Date(date).getHours())
  }
  await expect.poll(hours).toEqual([12, 12])
})
