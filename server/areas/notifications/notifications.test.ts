/*
 * Runs the notifications against one backend, through the same calls that the apps make, and
 * checks both the stored list and what arrives at a running app. The coach and the pupil are
 * shared by the tests, which build on each other: the first one starts the coaching that later
 * ones change and finally delete. So the order counts, and a test that adds entries to the pupil's
 * list clears away those that would disturb a later one. Each listener has to be stopped, because
 * the last test needs a pupil without a running app.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { range } from '#/utils/lists'
import { type Person, refusal, startTestBackend } from '../../testing/backend'
import { plan, planSession, workout } from '../../testing/fixtures'
import { listen } from '../../testing/realtime'
import { tell } from './texts'

let backend: Awaited<ReturnType<typeof startTestBackend>>
let coach: Person
let pupil: Person
beforeAll(async () => {
  backend = await startTestBackend()
  coach = await backend.signUp('coach', 'coach_free')
  pupil = await backend.signUp('pupil')
  // With a public profile a follower needs no consent, and the coach finds the pupil's workouts in
  // the feed.
  await pupil.account.accountSettingsPublicProfilePut(true)
})
afterAll(() => backend.stop())

/**
 * Only what the tests read. The entry inside data is a JSON string, as pushEntry sends it, and
 * needs parsing.
 */
interface Pushed {
  notification: { android: { channelId: string } }
  data: { notification: string }
}

/** The texts of a user's list, without the names in front. */
async function newsOf({ notifications }: Person) {
  const { orderedNotificationIds, ...lists } = await notifications.notificationGet()
  const entries = Object.values(lists).flat()
  // Fails when an entry has a type that none of the lists takes up, or when one stands in two of
  // them.
  expect(entries).toHaveLength(orderedNotificationIds.length)
  return orderedNotificationIds.map((id) => {
    const { notificationType, content } = entries.find((entry) => entry.id === id)!
    // Cuts up to the first space: "Ann follows you." becomes "follows you." This works only for
    // names of one word.
    return [notificationType, content.replace(/^\S+ /, '')]
  })
}

it('tells both sides of a coaching, and of followed and commented workouts', async () => {
  const relation = await coach.coaching.trainerPupilInvitePost({ pupilId: pupil.id })
  const { id: workoutPlanId } = await coach.plans.workoutProgramPost(plan())
  await coach.coaching.trainerPupilWorkoutPlanAssignPut({ pupilId: pupil.id, workoutPlanId })
  // The plan has been assigned already, but the pupil hears of it only after accepting, as the
  // full list below shows.
  expect(await newsOf(pupil)).toEqual([['TrainerPupil', 'wants to be your coach.']])
  await pupil.coaching.trainerInvitationRelationIdAcceptPost(relation.id)
  await coach.workouts.v2WorkoutPost(workout({}, { name: 'Legs' }), pupil.id)
  await coach.follows.followTargetIdFollowingRequestPost(pupil.id)
  await pupil.workouts.v2WorkoutPost(workout({}, { name: 'Back' }))
  const [post] = await coach.posts.postsFeedGet()
  await coach.comments.postsPostIdCommentsPost(post!.id, 'Well done')
  // The pupil comments on a post of their own. Neither list below has an entry for it.
  await pupil.comments.postsPostIdCommentsPost(post!.id, 'Thanks')

  // Newest first. Entries of the same millisecond stay in order too, because entriesOf sorts by
  // rowid after the date.
  expect(await newsOf(pupil)).toEqual([
    ['Comment', 'commented: Well done'],
    ['Follow', 'follows you.'],
    ['TrainerWorkout', 'logged a workout for you: Legs'],
    ['PlanAssignment', 'assigned you a plan.'],
    ['TrainerPupil', 'wants to be your coach.'],
  ])
  // Both upper entries come from the one workout "Back": the post was written after the news to
  // the coach, so it stands above. "Legs", which the coach logged, brings the coach nothing.
  expect(await newsOf(coach)).toEqual([
    ['Post', 'shared a workout: Back'],
    ['PupilWorkout', 'logged a workout: Back'],
    ['TrainerPupil', 'accepted the cooperation.'],
  ])
})

it('tells a coach nothing of somebody who has not accepted yet', async () => {
  const hopeful = await backend.signUp('hopeful', 'coach_free')
  await hopeful.coaching.trainerPupilInvitePost({ pupilId: pupil.id })
  await pupil.workouts.v2WorkoutPost(workout({}))
  expect(await newsOf(hopeful)).toEqual([])
  // Takes the invitation out of the pupil's list again. Left there, it would be the first of
  // trainerPupilNotifications when a later test looks for the coach's relation.
  await hopeful.coaching.trainerPupilPupilIdDelete(pupil.id)
})

it('writes in the language in which the reader last used the app', async () => {
  const reader = await backend.signUp('reader')
  const authorization = `Bearer ${reader.auth.token.token}`
  // The requests run one after the other, and "xx" is no real language. The text below is Polish
  // all the same, so an unknown language must not displace the known one.
  for (const language of ['pl', 'xx']) {
    const headers = { authorization, 'accept-language': language }
    expect((await fetch(`${backend.url}/User`, { headers })).status).toBe(200)
  }
  await coach.follows.followTargetIdFollowingRequestPost(reader.id)
  // A wish to follow, where the pupil above got "follows you.": this reader has not opened their
  // profile.
  expect(await newsOf(reader)).toEqual([['Follow', 'chce Cię obserwować.']])
})

it('keeps a sentence in order around words that run the other way, and long ones short', () => {
  const comment = (name: string, quote: string) => tell(undefined, 'commented', { name, quote })
  expect(comment('عمر', 'Good (5)!')).toBe('\u200e\u2068عمر\u2069 commented: Good (5)!')
  // 300 emoji become 199 and an ellipsis, 200 characters in all. Each emoji takes two UTF-16 units
  // but counts once here, so the cut does not split one.
  expect(comment('Ann', '💪'.repeat(300))).toBe(`Ann commented: ${'💪'.repeat(199)}…`)
})

/** Of the pushes that have reached the user's running app; it tells whether they were shown. */
async function listenForChannels(person: Person) {
  const { received, stop } = await listen(backend.url, person, `private-user-${person.id}`)
  // A function, because received keeps filling: expect.poll calls it again until the pushes are
  // there.
  const channels = () => received.map(({ data }) => (data as Pushed).notification.android.channelId)
  /** The entries that the app lists then: what comes as read only refreshes it. */
  const listed = () => {
    const entries = received.map(({ data }) => JSON.parse((data as Pushed).data.notification))
    // A set of identifiers, since an entry that is pushed again under the same one replaces the
    // first in the app.
    return new Set(entries.filter(({ isRead }) => !isRead).map(({ id }) => id))
  }
  return { channels, listed, stop }
}

it('tells the other side of a changed workout, in words only once', async () => {
  const logged = await pupil.workouts.v2WorkoutPost(workout({}, { name: 'Arms' }))
  // Listening starts after the workout was logged, so the push for the logging itself does not
  // count.
  const atCoach = await listenForChannels(coach)
  const atPupil = await listenForChannels(pupil)
  const before = await newsOf(pupil)

  await pupil.workouts.v2WorkoutPut({ ...logged, notes: 'Heavy', updatedAt: 1 })
  // The pupil's own correction reaches the coach without a sound.
  await expect.poll(atCoach.channels).toEqual(['silent_channel'])
  // Three saves, two pushes: the second one with updatedAt 2 is expected to bring nothing. The
  // first rings, and the one with 3 is silent.
  for (const updatedAt of [2, 2, 3]) await coach.workouts.v2WorkoutPut({ ...logged, updatedAt })
  await expect.poll(atPupil.channels).toEqual(['default-notifications', 'silent_channel'])
  expect(await newsOf(pupil)).toEqual([
    ['TrainerWorkout', 'corrected a workout of yours: Arms'],
    ...before,
  ])
  const [entry] = (await pupil.notifications.notificationGet()).orderedNotificationIds
  // Removes the entry of this test, the newest. The test of the deleted relation expects a single
  // TrainerWorkout in this list.
  await pupil.notifications.notificationNotificationIdDelete(entry!)
  expect(await newsOf(pupil)).toEqual(before)
  atCoach.stop()
  atPupil.stop()
})

// Each case plays one round of news that is made and taken back. The test runs three rounds, and
// pushes counts what the reader's app gets over all of them, silent ones included.
it.each<{
  news: string
  pushes: number
  again: (sender: Person, reader: Person) => Promise<void>
}>([
  {
    news: 'follower',
    pushes: 3,
    async again({ follows }, reader) {
      await follows.followTargetIdFollowingRequestPost(reader.id)
      await follows.followTargetIdFollowingDelete(reader.id)
    },
  },
  {
    news: 'comment',
    pushes: 3,
    async again({ comments }, { account, workouts, posts }) {
      await account.accountSettingsPublicProfilePut(true)
      // The default applies only while the list is empty: the first round logs a workout, and the
      // later ones find it. So each round is about the same workout.
      const [logged = await workouts.v2WorkoutPost(workout({}))] = await workouts.workoutGet()
      const post = await posts.postsWorkoutIdPost(logged.id)
      const comment = await comments.postsPostIdCommentsPost(post.id, 'Strong!')
      await comments.postsPostIdCommentsCommentIdDelete(post.id, comment.id)
    },
  },
  {
    news: 'invitation',
    pushes: 15,
    // Five calls a round and three rounds: 15 pushes are one a call on average, and only one of
    // them may ring. Each round makes a new relation, as the last call deletes the old one.
    async again({ coaching }, reader) {
      const { id } = await coaching.trainerPupilInvitePost({ pupilId: reader.id })
      await reader.coaching.trainerInvitationRelationIdDeclinePost(id)
      await coaching.trainerInvitationRelationIdResendPut(id)
      await reader.coaching.trainerInvitationRelationIdDeclinePost(id)
      await coaching.trainerPupilPupilIdDelete(reader.id)
    },
  },
  {
    news: 'post',
    pushes: 3,
    async again({ id, account, workouts, posts }, { follows }) {
      await account.accountSettingsPublicProfilePut(true)
      await follows.followTargetIdFollowingRequestPost(id)
      const [logged = await workouts.v2WorkoutPost(workout({}))] = await workouts.workoutGet()
      // The post is a new one in each round, yet the news stays the same, because its link ends
      // with the workout and notify builds its key from that.
      const post = await posts.postsWorkoutIdPost(logged.id)
      await posts.postsPostIdDelete(post.id)
    },
  },
])(
  'rings once for the same $news again and again, and lists one entry',
  async ({ news, pushes, again }) => {
    // New accounts for each case: notify remembers what has rung by sender and reader, and the
    // reader's list starts empty.
    const sender = await backend.signUp(`sender-${news}`, 'coach_free')
    const reader = await backend.signUp(`reader-${news}`)
    const { channels, listed, stop } = await listenForChannels(reader)
    for (const _ of range(3)) await again(sender, reader)
    await expect.poll(channels).toHaveLength(pushes)
    // The first round rings. The others fall within a day of it, so notify sends the same news
    // silently.
    expect(channels().filter((channel) => channel === 'default-notifications')).toHaveLength(1)
    // Holds even when the entry was deleted between the rounds: notify then takes the identifier
    // from the hash of the news, so it comes out the same.
    expect(listed().size).toBe(1)
    stop()
  },
)

it('brings what a pupil does to a workout that the coach has logged to the coach’s running app', async () => {
  const before = await newsOf(coach)
  const logged = await coach.workouts.v2WorkoutPost(workout({}), pupil.id)
  const { received, stop } = await listen(backend.url, coach, `private-user-${coach.id}`)
  await pupil.workouts.v2WorkoutPut({ ...logged, notes: 'Heavy', updatedAt: 1 })
  await pupil.workouts.workoutDelete(logged.id)
  await expect.poll(() => received).toHaveLength(2)
  const pushes = received.map(({ data }) => (data as { data: Record<string, string> }).data)
  // The correction only makes the app fetch the workout again, while the deletion tells it to drop
  // the workout.
  expect(pushes.map((data) => data['entity-behavior'])).toEqual([undefined, 'delete'])
  for (const { notification } of pushes) {
    expect(JSON.parse(notification!)).toMatchObject({ workoutId: logged.id, isRead: true })
  }
  // The coach logged this workout and so has no entry for it. The pushed entries are made up for
  // the running app, come as read and are not stored.
  expect(await newsOf(coach)).toEqual(before)
  stop()
})

it('tells the author’s running app that a comment is no news any more', async () => {
  const author = await backend.signUp('author')
  await author.account.accountSettingsPublicProfilePut(true)
  await author.workouts.v2WorkoutPost(workout({}))
  // Nobody has shared the workout by hand: with a public profile, logging it was enough for a
  // post.
  const [post] = await author.posts.postsUserUserIdGet(author.id)
  const { id } = await pupil.comments.postsPostIdCommentsPost(post!.id, 'Oops')
  // Listening starts only now, so that the push for the comment itself is not counted.
  const { received, stop } = await listen(backend.url, author, `private-user-${author.id}`)
  await pupil.comments.postsPostIdCommentsCommentIdDelete(id, post!.id)
  await expect.poll(() => received).toHaveLength(1)
  const { data } = received[0]!.data as { data: Record<string, string> }
  expect(JSON.parse(data.notification!)).toMatchObject({ commentId: id, isRead: true })
  expect(await newsOf(author)).toEqual([])
  stop()
})

it('brings a plan session to the other side again when it has moved on after its workout', async () => {
  const atCoach = await listenForChannels(coach)
  const atPupil = await listenForChannels(pupil)
  const { id: workoutId } = await pupil.workouts.v2WorkoutPost(workout({}))
  const session = planSession({ userId: pupil.id })
  await pupil.planSessions.v2WorkoutProgramSessionPost(session)
  // Ties the day of the session to the workout logged before. Saving this is the change that the
  // coach's app has to hear of.
  const day = { workoutId, workoutProgramSessionId: session.id }
  const workoutProgramDaySessions = [{ ...day, blockNumber: 1, weekNumber: 1, dayNumber: 1 }]
  const moved = { ...session, workoutProgramDaySessions }
  await pupil.planSessions.v2WorkoutProgramSessionPut(moved)
  // Only toContain, because logging the workout has brought the coach pushes of its own.
  await expect.poll(atCoach.channels).toContain('silent_channel')

  await coach.workouts.v2WorkoutPost(workout({}), pupil.id)
  await coach.planSessions.v2WorkoutProgramSessionPost(planSession(), pupil.id)
  // The exact list also shows that the pupil's own calls above have sent nothing to the pupil's
  // app.
  await expect.poll(atPupil.channels).toEqual(['default-notifications', 'silent_channel'])
  const [entry] = (await pupil.notifications.notificationGet()).orderedNotificationIds
  await pupil.notifications.notificationNotificationIdDelete(entry!)
  atCoach.stop()
  atPupil.stop()
})

it('brings each change of an assigned plan to the running apps of the pupil, and of its coach', async () => {
  const { channels, stop } = await listenForChannels(pupil)
  const atCoach = await listenForChannels(coach)
  const [own] = await coach.plans.workoutProgramGet()
  const assignment = { pupilId: pupil.id, workoutPlanId: own!.id }
  const { planAssignmentNotifications: entries } = await pupil.notifications.notificationGet()
  // Without these entries the silent pushes have to work for a pupil who has cleared the list. The
  // deletions themselves bring no push, or the count of three below would not hold.
  for (const { id } of entries) await pupil.notifications.notificationNotificationIdDelete(id)
  await coach.plans.workoutProgramPut({ ...plan(), id: own!.id })
  await coach.coaching.trainerPupilWorkoutPlanNotesPut({ ...assignment, notes: 'Slowly' })
  await coach.coaching.trainerPupilWorkoutPlanAssignDelete(assignment)
  // One for each change: the plan, the notes and the end of the assignment.
  await expect.poll(channels).toEqual(Array(3).fill('silent_channel'))
  // The coach made the changes and is told as well, for an app that runs on another device.
  await expect.poll(atCoach.channels).toEqual(Array(3).fill('silent_channel'))
  stop()
  atCoach.stop()
})

it('takes a deleted relation away from the other side, list and running app', async () => {
  const { received, stop } = await listen(backend.url, pupil, `private-user-${pupil.id}`)
  // Read before the relation is deleted, because its entry goes with it and the push has to carry
  // the same identifier.
  const { trainerPupilNotifications } = await pupil.notifications.notificationGet()
  await coach.coaching.trainerPupilPupilIdDelete(pupil.id)
  await expect.poll(() => received).toHaveLength(1)
  const { notification, data } = received[0]!.data as {
    notification: object
    data: Record<string, string>
  }
  expect(notification).toMatchObject({ android: { channelId: 'silent_channel' } })
  expect(data['entity-behavior']).toBe('delete')
  const { id, trainerPupilId } = trainerPupilNotifications[0]!
  expect(JSON.parse(data.notification!)).toMatchObject({ id, trainerPupilId, isDeleted: true })
  // What is left from the first test. The plan's entry was deleted in the test before this one.
  expect((await newsOf(pupil)).map(([type]) => type)).toEqual([
    'Comment',
    'Follow',
    'TrainerWorkout',
  ])
  stop()
})

it('ends a coaching in the running app of the coach when the pupil deletes their account', async () => {
  const leaver = await backend.signUp('leaver')
  const { id } = await coach.coaching.trainerPupilInvitePost({ pupilId: leaver.id })
  await leaver.coaching.trainerInvitationRelationIdAcceptPost(id)
  const { received, stop } = await listen(backend.url, coach, `private-user-${coach.id}`)
  // The path takes the user name, which the backend gave at sign-up, so it is asked for first.
  await leaver.user.userUsernameDelete((await leaver.user.userGet()).userName)
  await expect.poll(() => received).toHaveLength(1)
  const { data } = received[0]!.data as { data: Record<string, string> }
  expect(data['entity-behavior']).toBe('delete')
  expect(JSON.parse(data.notification!)).toMatchObject({ trainerPupilId: id })
  stop()
})

it('marks entries, the user’s own only', async () => {
  const { notifications } = pupil
  // The newest entry is the coach's comment by now, the only one of its type, so isRead gives a
  // list of one.
  const [id] = (await notifications.notificationGet()).orderedNotificationIds
  const isRead = async () =>
    (await notifications.notificationGet()).commentNotifications.map((entry) => entry.isRead)
  await notifications.notificationPut()
  expect(await isRead()).toEqual([true])
  const { postNotifications } = await coach.notifications.notificationGet()
  // The pupil has marked everything as read, and the coach's entries must not change with it.
  expect(postNotifications[0]).toMatchObject({ isRead: false })
  await notifications.notificationNotificationIdUnreadPut(id!)
  expect(await isRead()).toEqual([false])
  const foreign = coach.notifications.notificationNotificationIdDelete(id!)
  // The refused call leaves the entry in place, so the pupil can still delete it below.
  expect(await refusal(foreign)).toBe('403 forbidden')
  await notifications.notificationNotificationIdDelete(id!)
  expect(await isRead()).toEqual([])
})

it('tells administrators whether a push has reached a running app', async () => {
  const admin = await backend.signUp('admin', 'admin')
  const send = ({ notifications }: Person) =>
    notifications.notificationPost('Text', 'Title', 'trenvo://whatsNew', undefined, pupil.id)
  expect(await refusal(send(coach))).toBe('403 forbidden')
  // False, because no app of the pupil is listening: the tests above have stopped theirs. The same
  // call gives true once one listens.
  expect(await send(admin)).toBe('false')
  const { received, stop } = await listen(backend.url, pupil, `private-user-${pupil.id}`)
  expect(await send(admin)).toBe('true')
  await expect
    .poll(() => received)
    .toMatchObject([{ event: 'push', data: { notification: { title: 'Title', body: 'Text' } } }])
  stop()
})
