import { execFileSync } from 'node:child_process'
import { once } from 'node:events'
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import { WebSocket } from 'ws'
import type {
  ChatDto,
  CreateExercise,
  ExerciseDto,
  JsonWebToken,
  MessageContentType,
  WorkoutDto,
} from '#/api'
import { operations } from '#/api/generated/server/operations'
import { range } from '#/utils/lists'
import { Database } from './database/database'
import { readSettings } from './host/settings'
import { type Person, refusal, startTestBackend } from './testing/backend'
import { picture, press, routine, workout } from './testing/fixtures'

let backend: Awaited<ReturnType<typeof startTestBackend>>
let anna: Person
let eve: Person
beforeAll(async () => {
  backend = await startTestBackend()
  anna = await backend.signUp('anna')
  eve = await backend.signUp('eve')
})
afterAll(() => backend.stop())

async function send(request: string, body?: unknown) {
  const [method, path] = request.split(' ')
  const isJson = body !== undefined && !(body instanceof FormData)
  const response = await fetch(backend.url + path, {
    method,
    headers: {
      authorization: `Bearer ${eve.auth.token.token}`,
      ...(isJson && { 'content-type': 'application/json' }),
    },
    body: typeof body === 'string' || body instanceof FormData ? body : JSON.stringify(body),
  })
  return response.ok ? 'accepted' : `${response.status} ${(await response.json()).code}`
}

const long = 'x'.repeat(100_000)
const nested = `${'['.repeat(20_000)}${']'.repeat(20_000)}`
const manyLinks = Object.fromEntries(range(1000).map((index) => [index, '']))

it.each<[string, string, unknown?]>([
  ['a long name', 'POST /Exercise', { ...press, lang: { en: long } }],
  ['a long key', 'POST /Exercise', { ...press, lang: { [long]: 'Press' } }],
  ['a long list', 'POST /Exercise', { ...press, units: range(1000).map(() => 'REPS') }],
  ['a long bio', 'PUT /User', { bio: long }],
  ['a map without end', 'PUT /User', { socialLinks: manyLinks }],
  ['a long text', 'POST /device/info', { deviceInfo: { uniqueId: 'a', model: 'x'.repeat(5000) } }],
  [
    'deep nesting',
    'POST /device/info',
    `{"deviceInfo":{"uniqueId":"a"},"branchParams":{"uniqueId":"a","tags":${nested}}}`,
  ],
  ['a time beyond all dates', 'POST /v2/workout', workout({}, { startedAt: 1e16 })],
  ['the largest number', 'POST /v2/routine', routine({ createdAt: 1e308 })],
  ['half a character in an id', 'POST /v2/routine', routine({ id: 'a\ud83d' })],
  [
    'a message id that means something in code',
    'POST /chat/a/send-message',
    { id: 'constructor', senderId: '', content: 'Hi', contentType: 'Text' },
  ],
  ['a leap second', 'POST /WeightMeasurement', { weight: 80, createdAt: '2016-12-31T23:59:60Z' }],
  ['a short offset', 'PUT /Account/onboarding', { dateBirth: '2020-01-01T00:00:00+01' }],
  ['a leap second', 'PUT /Account/notification?type=WEIGHT&Enabled=true&Date=2016-12-31T23:59:60Z'],
])('refuses %s at %s', async (_, request, body) => {
  expect(await send(request, body)).toBe('400 invalid_request')
})

it.each(['/device/info', '/Account/token/revoke?refreshToken=a', '/nowhere'])(
  'holds no large body for %s, which needs no login',
  async (path) => {
    expect(await send(`POST ${path}`, { text: long + long })).toBe('413 too_large')
  },
)

it('takes a workout far longer than a real one, but keeps it out of the feed', async () => {
  const sets = range(60).map((): [number, number] => [100, 5])
  const rows = Object.fromEntries(range(60).map((index) => [`exercise-${index}`, sets]))
  const notes = `${'Hard.\n'.repeat(3000)}cut in an emoji: \ud83d`
  await eve.account.accountSettingsPublicProfilePut(true)
  const usual = await eve.workouts.v2WorkoutPost(workout({ press: [[100, 5]] }))
  expect(await eve.workouts.v2WorkoutPost(workout(rows, { notes }))).toMatchObject({ notes })
  expect(await anna.posts.postsFeedGet()).toMatchObject([{ workoutId: usual.id }])
})

it('lets nobody swell the library that everybody fetches', async () => {
  const lang = Object.fromEntries(range(40).map((index) => [`l${index}`, 'x'.repeat(300)]))
  const small = await eve.exercises.exercisePost(press)
  const answers = []
  for (const _ of range(12)) answers.push(await send('POST /Exercise', { ...press, lang }))
  expect(answers).toEqual([...Array(10).fill('accepted'), '413 too_large', '413 too_large'])

  await eve.exercises.exercisePut({ ...small, translations: { en: 'Renamed' } })
  await anna.exercises.exercisePost({ ...press, lang })
  expect(await anna.exercises.exerciseGet()).toHaveLength(12)

  // Nor with many accounts: each of these has used up its own room.
  const add = backend.database.prepare(
    'INSERT INTO exercises (id, body, workoutCount) VALUES (?, ?, ?)',
  )
  const descriptions = { en: 'x'.repeat(120_000) }
  for (const id of range(30).map(String)) {
    add.run(id, JSON.stringify({ ...small, id, addedBy: id, descriptions }), id === '29' ? 1 : 0)
  }
  const own = await anna.exercises.exercisePost(press)
  const ids = (await anna.exercises.exerciseGet()).map(({ id }) => id)
  expect(ids).toEqual(expect.arrayContaining([own.id, small.id, '0', '29']))
  expect(ids).not.toContain('17')
})

it('forgets the oldest devices that never got a user', async () => {
  await anna.devices.deviceInfoPut({ uniqueId: 'annas' })
  backend.database.exec(`WITH RECURSIVE n (i) AS (SELECT 1 UNION SELECT i + 1 FROM n WHERE i < 20000)
    INSERT INTO devices (id, createdAt) SELECT 'stranger ' || i, 0 FROM n`)
  await backend.anonymous.devices.deviceInfoPost({ deviceInfo: { uniqueId: 'new' } })
  const left = backend.database
    .prepare(`SELECT id FROM devices WHERE id IN ('annas', 'new', 'stranger 1', 'stranger 2')`)
    .all()
  expect(left.map(({ id }) => id).sort()).toEqual(['annas', 'new', 'stranger 2'])
})

it.each([
  { name: 'many fields before', before: range(50).map(String), after: [] },
  { name: 'many fields after', before: [], after: range(50).map(String) },
  { name: 'a long field after', before: [], after: [long] },
])('refuses an upload with $name the picture', async ({ before, after }) => {
  const form = new FormData()
  for (const text of before) form.append('text', text)
  form.append('Image', picture)
  for (const text of after) form.append('text', text)
  expect(await send('POST /asset/image', form)).toBe('413 too_large')
})

it('keeps an address with the account that had it first', async () => {
  const coach = await backend.signUp('coach', 'coach_free')
  for (const email of ['ANNA@example.com', 'coach@example.com']) {
    const response = await fetch(`${backend.url}/identity/apple`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ email, password: 'another horse', register: true }),
    })
    await backend.anonymous.account.accountAuthApplePost((await response.json()).idToken)
  }
  const search = (email: string) => coach.profiles.profileSearchMatchGet(email)
  expect(await search('Anna@example.com')).toMatchObject([{ id: anna.id }])
  expect(await search('coach@example.com')).toEqual([])
  const trainerPupilInfo = { email: 'ANNA@example.com' }
  expect((await coach.coaching.trainerPost({ trainerPupilInfo })).pupilId).toBe(anna.id)
})

it('renames nobody through the onboarding while their name is paused', async () => {
  const ben = await backend.signUp('ben')
  const names = []
  for (const fullName of ['chosen', 'free.change', 'counted.change', 'too.soon']) {
    names.push((await ben.account.accountOnboardingPut({ fullName })).user.userName)
  }
  expect(names).toEqual(['chosen', 'free.change', 'counted.change', 'counted.change'])
  expect(await refusal(ben.user.userPut({ userName: 'too.soon' }))).toBe(
    '409 username_change_cooldown',
  )

  for (const displayName of ['Ben A', 'Ben B']) await ben.user.userPut({ displayName })
  const { user } = await ben.account.accountOnboardingPut({ fullName: 'Ben C' })
  expect(user.displayName).toBe('Ben B')
})

describe('at the door', () => {
  const settings = { trustedProxies: ['127.0.0.1', '::1'], isRegistrationOpen: true }
  let door: Awaited<ReturnType<typeof startTestBackend>>
  let ann: Person
  let ben: Person
  beforeAll(async () => {
    door = await startTestBackend(settings)
    ann = await door.signUp('ann')
    ben = await door.signUp('ben')
  })
  afterAll(() => door.stop())

  /** As the proxy tells of somebody at this address. */
  async function enter(ip: string, entry: object) {
    const response = await fetch(`${door.url}/identity/google`, {
      method: 'POST',
      headers: { 'content-type': 'application/json', 'x-forwarded-for': ip },
      body: JSON.stringify({ password: 'correct horse', ...entry }),
    })
    return response.ok ? 'accepted' : `${response.status} ${(await response.json()).code}`
  }

  async function count(answers: Promise<string>[], wanted: string) {
    return (await Promise.all(answers)).filter((answer) => answer === wanted).length
  }

  const chatOf = (...people: Person[]) =>
    people[0]!.chats.chatCreatePost({ participantIds: people.map(({ id }) => id) })

  const write = (
    sender: Person,
    { id }: ChatDto,
    content: string,
    contentType: MessageContentType = 'Text',
  ) => sender.chats.chatChatIdSendMessagePost(id, { senderId: sender.id, content, contentType })

  /** A socket on one channel, with all that arrives. */
  async function open(person: Person, channel: string) {
    const { realtimeKey } = readSettings({})
    const socket = new WebSocket(`${door.url.replace('http', 'ws')}/app/${realtimeKey}`)
    const frames: { event: string; data: string }[] = []
    socket.on('message', (frame) => frames.push(JSON.parse(String(frame))))
    await expect.poll(() => frames).toHaveLength(1)
    const { socket_id } = JSON.parse(frames[0]!.data)
    const { auth } = await person.chats.chatPusherAuthPost(channel, socket_id)
    socket.send(JSON.stringify({ event: 'pusher:subscribe', data: { channel, auth } }))
    await expect.poll(() => frames).toHaveLength(2)
    return { frames, closed: once(socket, 'close') }
  }

  it('limits guesses by household, and keeps no owner out for a stranger', async () => {
    const [email, home] = ['Ann@example.com', '2001:db8:1:2::1']
    const guesses = range(14).map((index) =>
      enter(`2001:db8:1:2:${index}::1`, { email, password: 'a guess' }),
    )
    expect(await count(guesses, '400 invalid_request')).toBe(10)
    expect(await enter(home, { email })).toBe('429 too_many_attempts')
    expect(await enter('2001:db8:1:3::1', { email })).toBe('accepted')
    door.time.now += 15 * 60_000
    expect(await enter(home, { email })).toBe('accepted')
  })

  it.each(['12345678', 'Password1', '87654321', 'abcabcabc', 'jo.berg1'])(
    'does not take %s for a password',
    async (password) => {
      const entry = { email: 'jo.berg@example.com', password, register: true }
      expect(await enter('10.0.0.1', entry)).toBe('400 common_password')
    },
  )

  it('takes as long to refuse an unknown address as a known one', async () => {
    const times = new Map<string, number[]>([
      ['ben@example.com', []],
      ['nobody@example.com', []],
    ])
    for (const index of range(5)) {
      for (const [email, measured] of times) {
        // Of the processor: how long it takes by the clock is up to the rest of the machine, too.
        const start = process.cpuUsage()
        await enter(`10.0.1.${index}`, { email, password: 'a guess' })
        measured.push(process.cpuUsage(start).user)
      }
    }
    const [known = 0, unknown = 0] = [...times.values()].map((measured) => Math.min(...measured))
    expect(unknown).toBeGreaterThan(known / 2)
  })

  it('lets nobody wait for a flood of registrations', async () => {
    const finished: number[] = []
    const flood = range(20).map(async (index) => {
      await enter('10.0.2.1', { email: `flood${index}@example.com`, register: true })
      finished.push(index)
    })
    await Promise.race(flood)
    expect(await enter('10.0.2.2', { email: 'ben@example.com' })).toBe('accepted')
    expect(finished.length).toBeLessThan(10)
    await Promise.all(flood)
  })

  it('ends all that an intruder has with a new password', async () => {
    const [robbed, identity] = [
      await door.signUp('robbed'),
      await door.identityToken('robbed@example.com', false),
    ]
    const chat = await chatOf(ann, robbed)
    const { frames, closed } = await open(robbed, chat.channelName)
    const deviceToken = 'ExponentPushToken[intruder]'
    await robbed.notifications.notificationTokenPost({ deviceToken, osType: 'IOS' })

    const command = ['--import', './tools/node.js', 'server/password.ts', 'Robbed@example.com']
    const env = { ...process.env, DATA_DIR: door.dataDir }
    execFileSync(process.execPath, command, { env, input: 'another horse\n' })

    await write(ann, chat, 'For the owner only')
    const { account } = door.anonymous
    expect(await refusal(robbed.user.userGet())).toBe('401 unauthorized')
    const { refreshToken } = robbed.auth.token
    expect(await refusal(account.accountTokenRefreshPost(refreshToken))).toBe(
      '401 invalid_refresh_token',
    )
    expect(await refusal(account.accountAuthGooglePost(identity, 'LOGIN'))).toBe(
      '404 user_not_found',
    )
    await closed
    expect(frames).toHaveLength(2)
    const addresses = door.database.prepare("SELECT body ->> 'deviceToken' AS address FROM users")
    expect(addresses.all()).not.toContainEqual({ address: deviceToken })
  })

  it('ends a login that goes on in two places, and its sockets', async () => {
    const owner = await door.signUp('owner')
    const refresh = async ({ refreshToken }: JsonWebToken) =>
      door.anonymous.account.accountTokenRefreshPost(refreshToken)
    const chat = await chatOf(ann, owner)
    const { frames, closed } = await open(owner, chat.channelName)
    const [owners, thiefs] = [await refresh(owner.auth.token), await refresh(owner.auth.token)]
    const next = await refresh(thiefs)
    expect(await refusal(refresh(owners))).toBe('401 invalid_refresh_token')
    expect(await refusal(refresh(next))).toBe('401 invalid_refresh_token')

    await write(ann, chat, 'For the owner only')
    await closed
    expect(frames).toHaveLength(2)
    const again = owner.chats.chatPusherAuthPost(chat.channelName, '1.2')
    expect(await refusal(again)).toBe('401 unauthorized')
  })

  it('lets nobody keep private answers', async () => {
    const cacheOf = async (path: string) => {
      const headers = { authorization: `Bearer ${ann.auth.token.token}` }
      return (await fetch(door.url + path, { headers })).headers.get('cache-control')
    }
    expect([await cacheOf('/User'), await cacheOf('/Workout')]).toEqual(['no-store', 'no-store'])
    const { pathname } = new URL(await ann.assets.assetImagePost(picture))
    expect(await cacheOf(pathname)).toContain('immutable')
  })

  it('sends nobody to a host that somebody else has named', async () => {
    const named = { 'x-forwarded-host': 'eve.example' }
    const upload = async (url: string, { auth }: Person) => {
      const body = new FormData()
      body.append('Image', picture)
      const headers = { authorization: `Bearer ${auth.token.token}`, ...named }
      return (await fetch(`${url}/asset/image`, { method: 'POST', headers, body })).text()
    }
    // Only the proxy of the settings is believed.
    expect(await upload(backend.url, eve)).toContain(backend.url)
    const address = await upload(door.url, ann)
    expect(address).toContain('eve.example')

    const chat = await chatOf(ann, ben)
    const { frames } = await open(ben, `private-user-${ben.id}`)
    await write(ann, chat, address, 'Image')
    const [listed] = await ben.chats.chatUserChatsUserIdGet(ben.id)
    expect(listed?.lastMessage?.content).toBe(door.url + new URL(address).pathname)
    const elsewhere = write(ann, chat, 'https://eve.example/a.png', 'Image')
    expect(await refusal(elsewhere)).toBe('400 invalid_request')

    await ann.user.userImageUploadPut(picture)
    const headers = { authorization: `Bearer ${ann.auth.token.token}`, ...named }
    await fetch(`${door.url}/follow/${ben.id}/following/request`, { method: 'POST', headers })
    await expect.poll(() => frames).toHaveLength(4)
    expect(frames[3]!.data).toContain('/images/')
    expect(JSON.stringify(frames)).not.toContain('eve.example')
  })

  it('makes no account when registration is closed', async () => {
    const newcomer = await door.identityToken('newcomer@example.com')
    settings.isRegistrationOpen = false
    await door.restart(async () => {})
    const entry = { email: 'another@example.com', register: true }
    expect(await enter('10.0.3.1', entry)).toBe('403 registration_closed')
    const { account } = door.anonymous
    for (const action of ['AUTO', 'LOGIN', 'REGISTER'] as const) {
      expect(await refusal(account.accountAuthGooglePost(newcomer, action))).toBe(
        '403 registration_closed',
      )
    }
    const member = await door.identityToken('ann@example.com', false)
    expect((await account.accountAuthGooglePost(member)).user.id).toBe(ann.id)
  })
})

describe('whose records they are', () => {
  let coach: Person
  beforeAll(async () => {
    coach = await backend.signUp('stranger', 'coach_free')
  })

  async function follow({ account }: Person, link: string) {
    const trainerInvitationToken = new URL(link).searchParams.get('invitation')
    await account.accountOnboardingPut({ trainerInvitationToken })
  }

  it('makes nobody a pupil who has only opened a link', async () => {
    const { id, pupilId } = await coach.coaching.trainerPost({})
    const link = await coach.coaching.trainerGenerateInvitationLinkPost(id)
    const before = await coach.coaching.trainerPupilGet()
    const [wary, meant] = [await backend.signUp('wary'), await backend.signUp('meant')]
    for (const person of [wary, meant]) await follow(person, link)
    expect(await coach.coaching.trainerPupilGet()).toEqual(before)
    expect(await refusal(coach.workouts.v2WorkoutGet(wary.id))).toBe('403 forbidden')
    await wary.coaching.trainerInvitationRelationIdDeclinePost(id)
    expect(await wary.coaching.trainerGet()).toEqual([])

    const kept = await coach.workouts.v2WorkoutPost(workout({}), pupilId)
    expect(await meant.coaching.trainerGet()).toMatchObject([
      { id, pupilId: meant.id, invitationStatus: 'InvitationSent' },
    ])
    expect(await meant.workouts.workoutGet()).toEqual([])
    await meant.coaching.trainerInvitationRelationIdAcceptPost(id)
    expect(await meant.workouts.workoutGet()).toMatchObject([{ id: kept.id }])
  })

  it('lets a pupil end what they have accepted', async () => {
    const { id } = await coach.coaching.trainerPupilInvitePost({ pupilId: anna.id })
    await anna.coaching.trainerInvitationRelationIdAcceptPost(id)
    const logged = await anna.workouts.v2WorkoutPost(workout({}, { name: 'Secret' }))
    await anna.coaching.trainerInvitationRelationIdDeclinePost(id)
    expect(await refusal(coach.workouts.workoutIdGet(logged.id))).toBe('403 forbidden')
    expect(JSON.stringify(await coach.notifications.notificationGet())).not.toContain('Secret')
  })

  it('shows a coach no more than everybody until the answer, and after a refusal', async () => {
    const { id: pupilId, account, coaching } = await backend.signUp('invited')
    const answers = { workoutLevel: 'BEGINNER', preferedWorkout: 'FITNESS', height: 170 } as const
    await account.accountOnboardingPut({ gender: 'Female', ...answers })
    const { id, pupil } = await coach.coaching.trainerPupilInvitePost({ pupilId })
    const profile = await coach.profiles.profileTargetIdGet(pupilId)
    expect(pupil).toEqual({ ...profile, passedOnboarding: true })
    await coaching.trainerInvitationRelationIdDeclinePost(id)
    expect((await coach.coaching.trainerPupilPupilIdGet(pupilId)).pupil).toEqual(pupil)
  })

  it('tells nobody of the workouts of a newcomer', async () => {
    const newcomer = await backend.signUp('newcomer')
    const notes = 'Back pain again, do not tell the coach'
    await newcomer.workouts.v2WorkoutPost(workout({}, { notes }))
    expect(JSON.stringify(await coach.posts.postsFeedGet())).not.toContain(notes)
    expect(await refusal(coach.posts.postsUserUserIdGet(newcomer.id))).toBe('403 forbidden')
  })

  it('closes a profile to those who have followed it while it was public', async () => {
    const author = await backend.signUp('author')
    await author.account.accountSettingsPublicProfilePut(true)
    await coach.follows.followTargetIdFollowingRequestPost(author.id)
    await author.workouts.v2WorkoutPost(workout({}, { name: 'Hidden' }))
    const [post] = await coach.posts.postsUserUserIdGet(author.id)
    const { id } = post!
    const address = await author.posts.postsPostIdImagePut(id, picture)
    await author.account.accountSettingsPublicProfilePut(false)

    const requests = [
      coach.posts.postsPostIdGet(id),
      coach.posts.postsUserUserIdGet(author.id),
      coach.posts.postsPostIdLikesGet(id),
      coach.comments.postsPostIdCommentsGet(id),
      coach.follows.followTargetIdFollowersGet(author.id),
    ]
    expect(await Promise.all(requests.map(refusal))).toEqual(requests.map(() => '403 forbidden'))
    const lists = [await coach.posts.postsFeedGet(), await coach.notifications.notificationGet()]
    expect(JSON.stringify(lists)).not.toContain('Hidden')
    expect((await fetch(address)).status).toBe(404)
    const { imageUri } = await author.posts.postsPostIdGet(id)
    expect((await fetch(imageUri!)).status).toBe(200)
  })

  it('leaves no trace of what was deleted, neither in its place nor in the files', async () => {
    const leaver = await backend.signUp('leaver')
    const secret = 'never to be read again'
    await leaver.exercises.exercisePost({ ...press, isPublic: false, lang: { en: secret } })
    await leaver.workouts.v2WorkoutPost(workout({}, { notes: secret.repeat(300) }))
    const { id: chatId } = await anna.chats.chatCreatePost({ participantIds: [coach.id] })
    const send = (contentType: 'Image' | 'Text', content: string) =>
      anna.chats.chatChatIdSendMessagePost(chatId, { senderId: anna.id, contentType, content })
    const address = await anna.assets.assetImagePost(picture)
    for (const { id } of [await send('Text', secret), await send('Image', address)]) {
      await anna.chats.chatChatIdMessageMessageIdDeletePut(chatId, id)
    }
    await leaver.user.userUsernameDelete(leaver.auth.user.userName)

    expect((await fetch(address)).status).toBe(404)
    const files = readdirSync(backend.dataDir).map((name) => join(backend.dataDir, name))
    const traces = () => files.filter((file) => readFileSync(file).includes(secret))
    await expect.poll(traces, { timeout: 5000 }).toEqual([])
  })
})

it.each(['Infinity', '-0', '%00', '__proto__'])(
  'answers %s as an argument of any operation without failing',
  async (value) => {
    const failures = []
    for (const { method, path, query = {}, schema } of Object.values(operations)) {
      for (const name of ['', ...Object.values(query)]) {
        const request = `${method} ${path.replace(/:\w+/g, value)}?${name}=${value}`
        const answer = await send(request, schema.body && {})
        if (answer.startsWith('5')) failures.push(request)
      }
    }
    expect(failures).toEqual([])
  },
)

describe('the library that everybody shares', () => {
  it.each<[string, Partial<CreateExercise>]>([
    ['spaces for a name', { lang: { en: ' ' } }],
    ['a name that nobody can see', { lang: { en: '\u200b\u3164' } }],
    ['no name', { lang: {} }],
    ['units that nothing is measured in', { units: ['BAND', 'TIME'] }],
    [
      'a share that no muscle has',
      { exerciseMuscles: [{ muscle: 'ABS_UPPER', involvement: 1e9 }] },
    ],
  ])('takes no exercise with %s', async (_, change) => {
    expect(await send('POST /Exercise', { ...press, ...change })).toBe('400 invalid_request')
  })

  it('takes no such exercise either from whoever says that a restored backup has lost it', async () => {
    const known = await eve.exercises.exercisePost(press)
    const lost = { ...known, id: 'never seen', translations: { en: ' ' } }
    expect(await refusal(eve.exercises.exercisePut(lost))).toBe('400 invalid_request')
  })

  it('loses no verified exercise by a merge', async () => {
    const { exercises } = await backend.signUp('admin', 'admin')
    const verified = await exercises.exercisePost({ ...press, isVerified: true })
    const other = await exercises.exercisePost(press)
    const merging = exercises.mergePost({ from: [verified.id], to: other.id })
    expect(await refusal(merging)).toBe('400 invalid_request')
  })

  it('keeps of a deleted account only what others have logged', async () => {
    const leaver = await backend.signUp('leaver')
    const [logged, unused] = [
      await leaver.exercises.exercisePost(press),
      await leaver.exercises.exercisePost(press),
    ]
    for (const { id } of [logged, unused]) {
      await leaver.workouts.v2WorkoutPost(workout({ [id]: [[60, 5]] }))
    }
    await anna.workouts.v2WorkoutPost(workout({ [logged.id]: [[60, 5]] }))
    await leaver.user.userUsernameDelete((await leaver.user.userGet()).userName)
    const find = ({ id }: ExerciseDto) => refusal(anna.exercises.exerciseIdGet(id))
    expect([await find(logged), await find(unused)]).toEqual(['accepted', '404 not_found'])
  })
})

describe('one user beside all others', () => {
  it('pushes nobody’s news out of a list', async () => {
    const coach = await backend.signUp('trainer', 'coach_free')
    const reader = await backend.signUp('reader')
    await reader.account.accountSettingsPublicProfilePut(true)
    await reader.workouts.v2WorkoutPost(workout({}))
    const [post] = await reader.posts.postsUserUserIdGet(reader.id)
    await coach.coaching.trainerPupilInvitePost({ pupilId: reader.id })
    for (const _ of range(5)) {
      await eve.follows.followTargetIdFollowingRequestPost(reader.id)
      await eve.follows.followTargetIdFollowingDelete(reader.id)
    }
    for (const _ of range(500)) await eve.comments.postsPostIdCommentsPost(post!.id, 'Hey')
    expect(await reader.notifications.notificationGet()).toMatchObject({
      followNotifications: [{ sender: { id: eve.id } }],
      trainerPupilNotifications: [{ sender: { id: coach.id } }],
    })
  })

  it('reads a long history only as it is sent, so that it fills no memory', async () => {
    const add = backend.database.prepare('INSERT INTO workouts (id, userId, body) VALUES (?, ?, ?)')
    const remove = backend.database.prepare('DELETE FROM workouts WHERE id = ?')
    for (const index of range(25)) {
      const long = workout({}, { id: `long ${index}`, startedAt: index, notes: 'x'.repeat(1e6) })
      add.run(long.id, eve.id, JSON.stringify(long))
    }
    const headers = {
      authorization: `Bearer ${eve.auth.token.token}`,
      'accept-encoding': 'identity',
    }
    for (const [index, path] of ['/Workout', '/v2/workout?Results=100'].entries()) {
      const response = await fetch(backend.url + path, { headers })
      // The oldest one, which comes last.
      remove.run(`long ${index}`)
      const answer = await response.json()
      const ids = (answer.items ?? answer).map(({ id }: WorkoutDto) => id)
      expect(ids.at(-1)).toBe(`long ${index + 1}`)
    }
  })

  it('holds only so much of what a user has begun to send', async () => {
    const hangUp = new AbortController()
    const begin = ({ auth }: Person) =>
      fetch(`${backend.url}/asset/image`, {
        method: 'POST',
        headers: {
          authorization: `Bearer ${auth.token.token}`,
          'content-type': 'multipart/form-data; boundary=x',
        },
        body: new ReadableStream({ start: (body) => body.enqueue(Buffer.from('--x')) }),
        duplex: 'half',
        signal: hangUp.signal,
      } as RequestInit)
    const refused = await Promise.any(range(10).map(() => begin(eve)))
    expect(refused.status).toBe(429)
    expect(await refusal(anna.assets.assetImagePost(picture))).toBe('accepted')
    hangUp.abort()
    await expect.poll(() => refusal(eve.assets.assetImagePost(picture))).toBe('accepted')
  })

  it('has an end to what one can store, in whichever table', () => {
    const database = new Database(':memory:')
    const unlimited = database.all<{ name: string }>`SELECT name FROM sqlite_schema
      WHERE type = 'table' AND name NOT IN (SELECT tbl_name FROM sqlite_temp_schema) ORDER BY name`
    database.close()
    const reasons = {
      chatParticipants: 'one chat for each other account',
      chats: 'one for each other account',
      deletedAccounts: 'one for each account',
      exerciseLikes: 'one for each exercise',
      exerciseLogs: 'parts of the workouts',
      favoritePlans: 'one for each plan',
      featuredRoutines: 'made by administrators',
      identities: 'one for each account',
      likes: 'one for each post and each comment',
      notifications: 'the oldest go',
      passwords: 'one for each account',
      posts: 'one for each workout',
      users: 'one for each login, and one for each relation to a pupil without',
      versions: 'made by administrators',
    }
    expect(unlimited.map(({ name }) => name)).toEqual(Object.keys(reasons))
  })

  it('lets whoever was over a new limit already go on for a while', () => {
    backend.database.exec(`WITH RECURSIVE n (i) AS (SELECT 1 UNION SELECT i + 1 FROM n WHERE i < 2000)
      INSERT INTO folders SELECT i, '${eve.id}', 'plan', '' FROM n`)
    const database = new Database(join(backend.dataDir, 'trenvo.sqlite'))
    const add = (ids: number[]) => () =>
      database.transaction(() => {
        for (const id of ids) {
          database.run`INSERT INTO folders VALUES (${id}, ${eve.id}, 'plan', 'New')`
        }
      })
    add(range(100).map((id) => -id))()
    expect(add(range(100).map((id) => -100 - id))).toThrow('quota')
    database.close()
  })

  it('counts what a coach keeps of a pupil without a login as the coach’s', () => {
    const database = new Database(':memory:')
    const bodyOf = (userName: string) =>
      JSON.stringify({ userName, email: '', role: 'user', createdAt: 0, startedAt: 0 })
    const log = (userId: string) => () =>
      database.transaction(
        () => database.run`INSERT INTO workouts (id, userId, body)
          VALUES (${userId}, ${userId}, ${bodyOf('')})`,
      )
    database.transaction(() => {
      for (const id of ['coach', 'pupil', 'other']) {
        database.run`INSERT INTO users (id, body) VALUES (${id}, ${bodyOf(id)})`
      }
      database.run`INSERT INTO relations VALUES ('a', 'coach', 'pupil', 'InvitationSent', '{}')`
      database.run`INSERT INTO usage (owner, kind, bytes) VALUES ('coach', 'workouts', ${2 ** 27})`
    })
    log('other')()
    expect(log('pupil')).toThrow('quota')
    database.close()
  })

  it('counts pictures into the room of an account, and takes none of it from workouts', () => {
    const database = new Database(':memory:')
    const body = '{"userName":"eve","email":"","role":"user","createdAt":0,"startedAt":0}'
    const store = (work: () => void) => () => database.transaction(work)
    store(() => {
      database.run`INSERT INTO users (id, body) VALUES ('eve', ${body})`
      database.run`INSERT INTO usage (owner, kind, bytes) VALUES ('eve', 'plans', ${2 ** 29})`
    })()
    expect(
      store(() => database.run`INSERT INTO images VALUES ('a', 'eve', 'image/png', x'00')`),
    ).toThrow('quota')
    store(
      () => database.run`INSERT INTO workouts (id, userId, body) VALUES ('a', 'eve', ${body})`,
    )()
    database.close()
  })
})
