import { expect, it } from 'vitest'
import { Api, type NotificationPeriod } from '#/api'
import { NOTIFICATION } from '#/services/notifications/ids'
import { startTestSession } from '../testSession'
import { useNotificationStore } from './reminderStore'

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
