/*
 * Checks names, onboarding, reminders, the streak and deletion through the API clients of a single
 * backend, started once for all tests here. Database and clock are shared, so each test signs up
 * people under names of its own, and a change of `backend.time.now` stays in force for the tests
 * after it. Where the replies don't show enough, the tests read the tables directly.
 */
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest'
import type { OnboardingUserInfo } from '#/api'
import { refusal, startTestBackend } from '../../testing/backend'
import { picture, press, workout } from '../../testing/fixtures'

const day = 86_400_000

let backend: Awaited<ReturnType<typeof startTestBackend>>
beforeAll(async () => {
  backend = await startTestBackend()
  // Stored with capitals on purpose: the tests below ask for "taken.name", which is refused only
  // while case is ignored.
  await backend.signUp('holder').then((person) => person.user.userPut({ userName: 'Taken.Name' }))
})
afterAll(() => backend.stop())

describe('user names', () => {
  // Lengths 3 and 31 lie just outside the permitted 4 to 30. The answers are strings because the
  // handler sends text, not a boolean.
  it.each([
    { name: 'abcd', answer: 'true' },
    { name: 'a_b.c9', answer: 'true' },
    { name: 'abc', answer: 'false' },
    { name: 'a'.repeat(31), answer: 'false' },
    { name: '12345', answer: 'false' },
    { name: '.abcd', answer: 'false' },
    { name: 'abcd.', answer: 'false' },
    { name: 'ab..cd', answer: 'false' },
    { name: 'łukasz', answer: 'false' },
    { name: 'a/b c', answer: 'false' },
    { name: 'taken.name', answer: 'false' },
  ])('$name: $answer', async ({ name, answer }) => {
    expect(await backend.anonymous.user.userUsernameAvailableGet(name)).toBe(answer)
  })

  it('change once in 14 days, after the generated one was replaced', async () => {
    const { user } = await backend.signUp('changeable')
    await user.userPut({ userName: 'First' })
    // The replacement of the generated name stored 0 as its time, which is longer ago than any
    // pause. This change therefore passes, and stores the present time, which starts the 14 days.
    await user.userPut({ userName: 'Second', displayName: 'D' })
    const tooSoon = user.userPut({ userName: 'Third' })
    expect(await refusal(tooSoon)).toBe('409 username_change_cooldown')
    // The present name is no change.
    await user.userPut({ userName: 'Second', displayName: 'D', bio: 'Strong' })
    backend.time.now += 14 * day
    const later = await backend.signUp('later')
    // The owner could change the case of this name, but for someone else "sEcond" equals "Second".
    // The name is checked before the pause.
    expect(await refusal(later.user.userPut({ userName: 'sEcond' }))).toBe('409 username_taken')
  })
})

it('keeps what a change leaves out', async () => {
  const { user } = await backend.signUp('partial')
  await user.userPut({ bio: 'Strong', gender: 'Female', weightUnit: 'LB' })
  // Null clears the bio, but a gender always exists, so null keeps the old one. The weight unit
  // isn't sent at all and stays too.
  expect(await user.userPut({ bio: null, gender: null })).toMatchObject({
    bio: undefined,
    gender: 'Female',
    weightUnit: 'LB',
  })
})

describe('onboarding', () => {
  // The full name has the form of a user name, so it is tried as one. As it is taken, digits are
  // put behind it.
  const info: OnboardingUserInfo = {
    fullName: 'taken.name',
    dateBirth: new Date('1990-05-06T00:00:00.000Z'),
    weight: 80,
    goalWeight: 75,
    workoutLevel: 'BEGINNER',
    motivations: ['MORE_MUSCLES'],
    gender: 'Female',
    preferedWorkout: 'FITNESS',
    operatingMode: 'ONLINE',
    services: ['TRAINING_PLAN'],
    cooperationPlace: 'Berlin',
  }

  it('stores the answers, once', async () => {
    const { account } = await backend.signUp('new')
    // The second call, as after a lost reply, must neither choose new digits nor add a second
    // weight.
    await account.accountOnboardingPut(info)
    const { user, weightMeasurement } = await account.accountOnboardingPut(info)
    expect(user).toMatchObject({
      passedOnboarding: true,
      dateBirth: info.dateBirth,
      advancementLevel: 'BEGINNER',
      workoutGoals: ['MORE_MUSCLES'],
    })
    expect(user.userName).toMatch(/^taken\.name\d+$/)
    // The array must match in length too, so this also proves that there is just one entry.
    expect(weightMeasurement).toMatchObject([{ weight: 80, goal: 75 }])

    // Whoever follows a coach's link later sends nothing else.
    const invited = await account.accountOnboardingPut({ trainerInvitationToken: 'used up' })
    // Each missing answer falls back to the stored one, and without a weight no measurement is
    // added.
    expect(invited).toEqual({ user, weightMeasurement })
  })

  // Roles only rise, in the order user, demo, coach_free. Those outside this order, such as
  // coach_gold and admin, stay whatever is asked for.
  it.each([
    { before: 'user', accountType: 'USER', after: 'user' },
    { before: 'user', accountType: 'DEMO', after: 'demo' },
    { before: 'demo', accountType: 'TRAINER', after: 'coach_free' },
    { before: 'coach_free', accountType: 'DEMO', after: 'coach_free' },
    { before: 'coach_gold', accountType: 'TRAINER', after: 'coach_gold' },
    { before: 'admin', accountType: 'TRAINER', after: 'admin' },
  ] as const)('makes $before with $accountType $after', async ({ before, accountType, after }) => {
    const person = await backend.signUp(`${before}-${accountType}`, before)
    await person.account.accountOnboardingPut({ accountType })
    // Replies leave the role out, so it is read from the table.
    const row = backend.database.prepare('SELECT role FROM users WHERE id = ?').get(person.id)
    expect(row?.role).toBe(after)
  })
})

it('changes only the reminder that is named', async () => {
  const { account, auth } = await backend.signUp('reminded')
  const date = new Date('2026-01-02T08:30:00.000Z')
  const changed = await account.accountNotificationPut('WEIGHT', false, 'DAILY', date)
  // Dates are sent as such but stored in milliseconds.
  const weight = { enabled: false, period: 'DAILY', date: date.getTime() }
  expect(changed).toEqual({ ...auth.notificationSettings, weight })
  const quiet = await account.accountNotificationPut('REST_TIMER_ENABLED', false)
  // Built on `changed`, not on the first settings: the weight reminder must survive the second
  // call.
  expect(quiet).toEqual({ ...changed, restTimerEnabled: false })
})

describe('the streak counts weeks in a row, up to this or last week', () => {
  // Weeks start on Monday, here 13 July. 0, 3 and 10 days ago are 15, 12 and 5 July, in three
  // adjoining weeks; 24 is 21 June, behind an empty week. 9 and 3 days ago share a week and count
  // once. With 10 as the latest, last week is empty too, so the streak is 0.
  it.each([
    { daysAgo: [0, 3, 10, 24], streak: 3 },
    { daysAgo: [3, 9, 10, 17], streak: 3 },
    { daysAgo: [10, 17], streak: 0 },
  ])('$daysAgo days ago: $streak', async ({ daysAgo, streak }) => {
    const wednesday = Date.parse('2026-07-15T10:00:00Z')
    backend.time.now = wednesday
    const { user, workouts } = await backend.signUp(`steady${daysAgo.join('-')}`)
    for (const days of daysAgo) {
      await workouts.v2WorkoutPost(workout({}, { startedAt: wednesday - days * day }))
    }
    expect((await user.userGet()).weeklyStreak).toBe(streak)
  })
})

it('deletes the account with all that is its own, but not the exercises that others have logged', async () => {
  const person = await backend.signUp('gone', 'coach_free')
  const other = await backend.signUp('staying')
  // This pupil has no login and must go with the coach. The address ends in the text searched for
  // below, so one pattern finds both.
  await person.coaching.trainerPost({ trainerPupilInfo: { email: 'pupil.of.gone@example.com' } })
  const { id } = await person.exercises.exercisePost(press)
  // Only its owner logs this one, so nothing keeps it after the deletion.
  const unused = await person.exercises.exercisePost(press)
  await person.workouts.v2WorkoutPost(workout({ [id]: [[60, 5]], [unused.id]: [[60, 5]] }))
  await other.workouts.v2WorkoutPost(workout({ [id]: [[60, 5]] }))
  const { userName } = await person.user.userImageUploadPut(picture)

  // The name has to be the caller's own, so nobody can delete another account by naming it.
  expect(await refusal(other.user.userUsernameDelete(userName))).toBe('403 forbidden')
  await person.user.userUsernameDelete(userName)

  expect(await refusal(person.user.userGet())).toBe('401 unauthorized')
  expect(await other.exercises.exerciseIdGet(id)).toMatchObject({
    addedBy: undefined,
    usedCount: 1,
  })
  expect(await refusal(other.exercises.exerciseIdGet(unused.id))).toBe('404 not_found')
  // Tables are listed from the schema, so a new one is covered without a change here. The mark of
  // the deletion passes because it holds a hash of the id.
  const tables = backend.database.prepare(`SELECT name FROM sqlite_schema WHERE type = 'table'`)
  const traces = RegExp(`${person.id}|gone@example.com`)
  for (const { name } of tables.all()) {
    const rows = backend.database.prepare(`SELECT * FROM ${name}`).all()
    expect(traces.test(JSON.stringify(rows)), `traces in ${name}`).toBe(false)
  }
})

it('has deleted an account for its devices even if it stops in the middle, and then goes on', async () => {
  const { id, auth, user, workouts } = await backend.signUp('interrupted')
  await workouts.v2WorkoutPost(workout({}))
  const { userName } = await user.userImageUploadPut(picture)
  const { database } = backend
  database.exec(
    `CREATE TRIGGER stop BEFORE DELETE ON workouts BEGIN SELECT raise(ABORT, 'stop'); END`,
  )
  // Whatever is done takes a whole turn, so the picture goes in the first, and the workout in none.
  let time = performance.now()
  // Each look at the clock finds a second gone by. It must be restored before the next requests,
  // which need real time.
  const clock = vi.spyOn(performance, 'now').mockImplementation(() => (time += 1000))
  expect(await refusal(user.userUsernameDelete(userName))).toMatch('500')
  clock.mockRestore()
  const refreshed = backend.anonymous.account.accountTokenRefreshPost(auth.token.refreshToken)
  // The mark and the loss of the login outlast the failure, so the device learns that the account
  // is gone, not merely that its token is invalid.
  expect(await refusal(refreshed)).toMatch('account_deleted')

  // With the trigger in place, the workout would stop the deletion again. The restart alone has to
  // finish it, without another request.
  database.exec('DROP TRIGGER stop')
  await backend.restart(async () => {})
  expect(database.prepare('SELECT id FROM users WHERE id = ?').all(id)).toEqual([])
})
