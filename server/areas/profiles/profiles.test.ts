/*
 * Checks who is found by a search and who gets to see the workout figures of a private profile.
 * All tests share one backend and the people signed up before them, and they build on each other:
 * the workout stored for `hidden.anna` in one test is what gives the zeros in the last test their
 * meaning.
 */
import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import { type Person, refusal, startTestBackend } from '../../testing/backend'
import { workout } from '../../testing/fixtures'
import { listen } from '../../testing/realtime'

let backend: Awaited<ReturnType<typeof startTestBackend>>
const people: Record<string, Person> = {}
beforeAll(async () => {
  backend = await startTestBackend()
  for (const name of ['caller', 'anna', 'hidden.anna', 'coach']) {
    people[name] = await backend.signUp(name, name === 'coach' ? 'coach_free' : undefined)
    await people[name].user.userPut({ userName: name })
    // Only `hidden.anna` gets a private profile; the other three are public.
    await people[name].account.accountSettingsPublicProfilePut(!name.startsWith('hidden'))
  }
  await people.anna!.user.userPut({ displayName: 'Łucja' })
  // Somebody without a login.
  await people.coach!.coaching.trainerPost({ trainerPupilInfo: { email: 'without@example.com' } })
})
afterAll(() => backend.stop())

describe('a search', () => {
  it.each([
    { text: 'NN', found: ['anna'] },
    { text: 'łuc', found: ['anna'] },
    { text: 'lucja', found: ['anna'] },
    { text: 'hidden.ann', found: [] },
    { text: 'Hidden.Anna', found: ['hidden.anna'] },
    { text: 'hidden.anna@Example.com', found: ['hidden.anna'] },
    { text: '@example.com', found: [] },
    { text: 'caller', found: [] },
    { text: 'without@example.com', found: [] },
    { text: 'athlete', found: [] },
    { text: ' ', found: [] },
  ])('for "$text" finds $found', async ({ text, found }) => {
    const profiles = await people.caller!.profiles.profileSearchMatchGet(text)
    expect(profiles.map(({ userName }) => userName)).toEqual(found)
  })

  it('for coaches lists all without a text', async () => {
    const { profiles } = people.caller!
    const names = async (text: string) =>
      (await profiles.profileTrainersGet(text)).map(({ userName }) => userName)
    // The empty text lists the one coach, while `ann` stays empty although `anna` has a matching
    // public name: she is no coach.
    expect([await names(''), await names('ann')]).toEqual([['coach'], []])
  })
})

it('answers profiles by id and by name, and leaves unknown ones out of a batch', async () => {
  const { profiles } = people.caller!
  const { id } = people['hidden.anna']!
  const profile = await profiles.profileFindUsernameGet('HIDDEN.anna')
  expect(profile).toMatchObject({ id, workoutCount: 0, isPublicProfile: false })
  expect(profile).not.toHaveProperty('email')
  // The batch must give the very same profile as the lookup by name, and the unknown id must not
  // make it fail.
  expect(await profiles.profileBatchGet([id, 'unknown'])).toEqual([profile])
  expect(await refusal(profiles.profileTargetIdGet('unknown'))).toBe('404 not_found')
})

it('tells the figures of a private profile only to those who may see the workouts', async () => {
  const { caller: stranger, coach, 'hidden.anna': hidden } = people as Record<string, Person>
  const follower = await backend.signUp('follower')
  const { id } = hidden!
  await hidden!.workouts.v2WorkoutPost(workout({}))
  // Reads the profile by three routes, as each could leak the figures on its own. The search uses
  // the full address because part of a private name finds nothing. Adding count and streak means
  // that 0 proves both are blank.
  const figuresFor = async ({ profiles }: Person) => {
    const [found] = await profiles.profileSearchMatchGet('hidden.anna@example.com')
    const [listed] = await profiles.profileBatchGet([id])
    const shown = [found!, listed!, await profiles.profileTargetIdGet(id)]
    return shown.map(({ workoutCount, weeklyStreak }) => workoutCount + weeklyStreak)
  }

  await follower.follows.followTargetIdFollowingRequestPost(id)
  const { id: relationId, pupil } = await coach!.coaching.trainerPupilInvitePost({ pupilId: id })
  // The invitation is still open, so even its own answer must not tell the coach about the stored
  // workout.
  expect(pupil).toMatchObject({ workoutCount: 0 })
  // A follow request and an invitation that are merely pending open nothing: both get the same
  // zeros as a stranger.
  for (const person of [stranger!, follower, coach!]) {
    expect(await figuresFor(person)).toEqual([0, 0, 0])
  }
  await hidden!.follows.followTargetIdFollowingAcceptRequestPut(follower.id)
  await hidden!.coaching.trainerInvitationRelationIdAcceptPost(relationId)
  // Once accepted, the single workout shows as a count of 1 plus a streak of 1.
  for (const person of [follower, coach!]) expect(await figuresFor(person)).toEqual([2, 2, 2])
})

it('tells them no more by a comment, in the list of news or in a running app', async () => {
  const { caller: reader, 'hidden.anna': hidden } = people as Record<string, Person>
  await reader!.workouts.v2WorkoutPost(workout({}))
  const [post] = await reader!.posts.postsUserUserIdGet(reader!.id)
  // Listening starts before the comment is sent, or its push could be missed.
  const { received, stop } = await listen(backend.url, reader!, `private-user-${reader!.id}`)
  await hidden!.comments.postsPostIdCommentsPost(post!.id, 'Hi')
  // The push arrives apart from the answer to the comment, so the test waits for it.
  await expect.poll(() => received).toHaveLength(1)
  stop()
  const { data } = received[0]!.data as { data: { notification: string } }
  // The notification is a JSON string inside the event's data and needs parsing of its own.
  const pushed = JSON.parse(data.notification)
  const { commentNotifications } = await reader!.notifications.notificationGet()
  const { items } = await reader!.comments.postsPostIdCommentsGet(post!.id)
  const shown = [
    pushed.sender,
    pushed.comment.user,
    commentNotifications[0]!.sender,
    items[0]!.user,
  ]
  expect(shown.map(({ workoutCount }) => workoutCount)).toEqual([0, 0, 0, 0])
})
