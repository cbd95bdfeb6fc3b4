/*
 * Runs the reminder store against a test session that can hold back, lose or cut requests, and
 * compares what the device keeps with what the account has. The cases share one session and one
 * store, so each signs in a user of its own.
 */
import { expect, it, vi } from 'vitest'
import { Api, type NotificationPeriod } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { notifications } from '#/platform/notifications'
import { NOTIFICATION } from '#/services/notifications/ids'
import { LocalNotifications } from '#/services/notifications/localNotifications'
import { startTestSession } from '../testSession'
import {
  adoptReminders,
  followReminders,
  setUpNotifications,
  useNotificationStore,
} from './reminderStore'
import { withZone } from './timeOfDay'

const session = await startTestSession()

/**
 * Makes a new object for each change, which matters because `send` tells an outdated setting by
 * identity.
 */
function repeat(period: NotificationPeriod) {
  const { settings, updateNotificationPeriodSettings: update } = useNotificationStore.getState()
  return update({ ...settings.weight, period }, NOTIFICATION.WEIGHT_REMINDER)
}

it('sends the last of quick changes after the one under way, even if that one fails', async () => {
  session.signIn(await session.signUp())
  const slow = session.hold(/PUT \/Account\/notification/)
  const first = repeat('MONTHLY')
  // The first request has to be under way before the next changes, or it would count as outdated
  // itself and be left out.
  await slow.handled
  const later = [repeat('WEEKLY'), repeat('DAILY')]
  // A round trip of another request gives a PUT sent too early the time to show up.
  await Api.Workout.workoutGet()
  const sent = () => session.requests.flatMap((request) => /Period=(\w+)/.exec(request)?.[1] ?? [])
  expect(sent()).toEqual(['MONTHLY'])

  slow.lose()
  await Promise.all([first, ...later])
  // When the turn of WEEKLY comes, the store already holds DAILY, so `send` returns without a
  // request.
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
  // `adoptReminders` does not wait for its two requests, so the account is polled.
  await expect.poll(hours).toEqual([12, 12])
})

it('sets only the reminders that the phone has refused or holds in another language', async () => {
  session.signIn(await session.signUp())
  // Texts are their own keys here, so the titles below are what the phone should hold in the
  // current language.
  await LocalNotifications.start({ textOf: (key) => key, workoutLink: '' })
  const { settings } = useNotificationStore.getState()
  const [weight, measurement] = ['notifications.push.300.title', 'notifications.push.310.title']
  async function remindersSet(titles: string[], change: Partial<typeof settings> = {}) {
    useNotificationStore.setState({ settings: { ...settings, ...change } })
    // Titles are paired with ids by position: the first is for weight, the second for measurement.
    const known = titles.map((title, index) => ({ id: ['300', '310'][index]!, title }))
    vi.spyOn(notifications, 'scheduled').mockResolvedValue(known)
    // The spy stays in place between calls of this helper, so the earlier calls have to be
    // cleared.
    const schedule = vi.spyOn(notifications, 'schedule').mockClear()
    await setUpNotifications()
    return schedule.mock.calls.map(([{ id }]) => id)
  }
  expect(await remindersSet([])).toEqual(['300', '310'])
  expect(await remindersSet([], { weight: { ...settings.weight, enabled: false } })).toEqual([
    '310',
  ])
  expect(await remindersSet([weight, 'Körpermaße'])).toEqual(['310'])
  expect(await remindersSet([weight, measurement])).toEqual([])
})

it('follows what another device changes, but for what the backend has missed of this one', async () => {
  const me = await session.signUp()
  session.signIn(me)
  const stop = followReminders()
  const { fetchUser } = useUserStore.getState()
  const weight = () => useNotificationStore.getState().settings.weight
  // Gives the store a first record to compare with, since `followReminders` ignores a fetch while
  // no settings were known before.
  await fetchUser()
  // Awaited, because a fetch is ignored as long as a change is still unsent.
  await repeat('DAILY')

  const morning = new Date().setHours(7, 0, 0, 0)
  await me.account.accountNotificationPut('WEIGHT', false, 'MONTHLY', new Date(morning))
  await fetchUser()
  // The other device's app is an earlier one, which does not tell its zone.
  const date = withZone(morning)
  expect(weight()).toEqual({ enabled: false, period: 'MONTHLY', date })
  const stored = async () => (await me.user.userGet()).notificationSettings.weight.date
  // The time with its zone is sent back in the background, hence the poll.
  await expect.poll(stored).toBe(date)

  session.cut(/PUT \/Account\/notification/)
  await repeat('WEEKLY')
  await fetchUser()
  // The backend still has MONTHLY, as the user's record had before this fetch. With no difference
  // between the two, the device's own choice stays.
  expect(weight().period).toBe('WEEKLY')
  stop()
})
