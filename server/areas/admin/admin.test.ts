/*
 * Plays a small history of the service, then compares the administrator's figures with it. Anna
 * comes first, with a phone and a finished onboarding; two days later a coach with a workout and
 * the administrator join. The expected numbers depend on exactly these steps, so another sign-up
 * or workout changes several of them.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { type Person, refusal, startTestBackend } from '../../testing/backend'
import { workout } from '../../testing/fixtures'

const day = 86_400_000

let backend: Awaited<ReturnType<typeof startTestBackend>>
beforeAll(async () => {
  backend = await startTestBackend()
})
afterAll(() => backend.stop())

it('counts the service day by day and in total', async () => {
  const anna = await backend.signUp('anna')
  const deviceInfo = { uniqueId: 'phone', manufacturer: 'Apple' }
  await backend.anonymous.devices.deviceInfoPost({ deviceInfo })
  // The phone was reported before anybody signed in. This call ties it to Anna, which is why
  // `unregistered` is 0 below.
  await anna.devices.deviceInfoPut({ uniqueId: 'phone' })
  await anna.info.infoDeviceInfoPost({ appVersion: '1.0', osType: 'IOS', country: 'PL' })
  await anna.account.accountOnboardingPut({ gender: 'Female', weight: 60 })

  // Two days, not one, so that a day without any events lies between and has to appear with zeros.
  backend.time.now += 2 * day
  const coach = await backend.signUp('coach', 'coach_free')
  await coach.workouts.v2WorkoutPost(workout({}, { startedAt: backend.time.now }))
  const admin = await backend.signUp('admin', 'admin')

  const days = await admin.admin.adminUsersAnalyticsGet()
  expect(days).toMatchObject([
    {
      installs: 1,
      installsIOS: 1,
      unregistered: 0,
      registered: 1,
      females: 1,
      weights: 1,
      countries: { PL: 1 },
      countriesOSType: { PL: { IOS: 1 } },
      appVersions: { '1.0': 1 },
    },
    { installs: 0, registered: 0, workouts: 0, countries: {} },
    { registered: 2, workouts: 1 },
  ])
  // A day is given by its start in UTC: the remainder of the division by a day is what has passed
  // since midnight.
  expect(days[2]!.dayDate.getTime()).toBe(backend.time.now - (backend.time.now % day))
  expect(await admin.admin.adminAnalyticsTotalGet()).toMatchObject({
    totalUsers: 3,
    totalWorkouts: 1,
    todayActiveUsers: 1,
    todaysNewUsersWorkouts: 1,
  })
  expect(await admin.admin.adminUsersCounterSummaryGet()).toEqual({
    totalUsers: 3,
    usersWithWorkout: 1,
    iosUsers: 1,
    androidUsers: 2,
    usersNotPassedOnboarding: 2,
  })

  const welcome = async () => (await admin.admin.adminUsersCoachWelcomeGet()).map(({ id }) => id)
  expect(await welcome()).toEqual([coach.id])
  // A chat shared with the administrator takes the coach off the list of those still to be
  // welcomed.
  await admin.chats.chatCreatePost({ participantIds: [coach.id, admin.id] })
  expect(await welcome()).toEqual([])

  const requests = ({ admin }: Person) => [
    admin.adminUsersAnalyticsGet(),
    admin.adminAnalyticsTotalGet(),
    admin.adminUsersCounterSummaryGet(),
    admin.adminUsersCoachWelcomeGet(),
  ]
  const answers = await Promise.all(requests(coach).map(refusal))
  expect(answers).toEqual(Array(4).fill('403 forbidden'))
})
