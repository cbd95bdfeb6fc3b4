/*
 * Tests what becomes of a user's data on the device through sign-in and sign-out: it comes back to
 * its owner, stays hidden from others, is forgotten with a deleted account, and causes a question
 * before it could be lost. The stores are shared by all tests, so `beforeEach` rebuilds the same
 * starting point: Ann's data exists, and she is signed out. From there `signIn` begins a session,
 * and `held` reads what the stores then show, to compare with `nothing` or `everything`. The last
 * tests sign up at a test backend instead.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { beginSession } from '#/auth/beginSession'
import { logout } from '#/auth/signOut'
import { testToken } from '#/auth/testServer'
import { afterLogOutQuestion, setUserData } from '#/auth/userData'
import { getCurrentUserId } from '#/auth/userStore'
import { setNetState } from '#/platform/network/standIn'
import { storage } from '#/platform/storage'
import { actionSheetStore } from '#/services/feedback/actionSheet'
import { errorReporter } from '#/services/logging/errorReporter'
import { hasDraft, keepUnsent, restoreUnsent } from '#/state/chat/drafts'
import { startTestSession } from '#/state/testSession'
import { DATE_IN_MILIS } from '#/utils/dates'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { testWorkout } from '#/workout/history/testWorkout'
import { unsentItems, useQueueStore } from '#/workout/queue/queueStore'
import { emptyWorkout } from '#/workout/state/initialState'
import { useWorkoutStore } from '#/workout/state/stores'
import { writeRecord } from '#/workout/write/writeRecord'
import { workout } from '../../server/testing/fixtures'
import { userData } from './userData'

// Comes before the session starts, so that each sign-in and sign-out below goes through the app's
// own user data.
setUserData(userData)
const { backend, signUp } = await startTestSession()

const ann = { id: 'id-of-ann', email: 'ann@example.com', provider: 'GOOGLE' } as const
/**
 * The owner's id is part of the storage name, so a change of id has to rename the entry.
 */
const workoutForPupil = `interrupted-workout.${ann.id}/pupil`

function signIn(user: Parameters<typeof beginSession>[0], deletedUsers?: string[]) {
  const payload = testToken(user.id, 'new')
  beginSession(user, { type: '@auth/REFRESH_TOKEN_SUC', payload }, deletedUsers)
}

/**
 * Joins each unsent write with the user it is queued for, so a write left under an old id shows up
 * as a difference.
 */
const held = () => ({
  shown: useWorkoutLogStore.getState().history.map(({ id }) => id),
  unsent: unsentItems().map(({ operation, userId }) => `${operation.payload.id} ${userId}`),
  hasDraft: hasDraft('a post'),
})
const nothing = { shown: [], unsent: [], hasDraft: false }
/**
 * A function, because the id is read when it is called: after a sign-in as `new-id` it expects
 * `unsent new-id`. The workout started at 2 stands before the one started at 1.
 */
const everything = () => ({
  shown: ['unsent', 'sent'],
  unsent: [`unsent ${getCurrentUserId()}`],
  hasDraft: true,
})

/** Ann has logged two workouts when the backend refuses her login. */
beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue()
  vi.spyOn(errorReporter, 'capture').mockReturnValue()
  useQueueStore.getState().clearQueue()
  signIn(ann)
  // Goes straight into the history with a `syncedAt`, so nothing is queued for it. The next one is
  // written through `writeRecord`, which queues it as unsent.
  const sent = testWorkout({ id: 'sent', startedAt: 1, syncedAt: 1 })
  useWorkoutLogStore.getState().sync(sent, sent.id)
  writeRecord('create', 'workout', testWorkout({ id: 'unsent', startedAt: 2 }))
  keepUnsent('a post', 'Strong!')
  restoreUnsent('a post')
  storage.stateStorage.setItem(workoutForPupil, '{}')
  // Signs out without revoking the login, as after a refusal; later tests call `logout()` plainly.
  await logout({ revoke: false })
  // Proves that the sign-out emptied the stores. Otherwise the tests that expect the data back
  // could pass without anything being restored.
  expect(held()).toEqual(nothing)
})

// The second row has another id and a capital letter in the address, so the owner has to be found
// by the address, whatever its case.
it.each([
  { name: 'the same account', next: ann },
  {
    name: 'the same address, registered anew',
    next: { ...ann, id: 'new-id', email: 'Ann@example.com' },
  },
])('gives back after a refused login what was there, to $name', async ({ next }) => {
  signIn(next)
  expect(held()).toEqual(everything())
  // For `new-id` the entry must now be `interrupted-workout.new-id/pupil`; in the first row the id
  // stays, and so does the name.
  expect(storage.stateStorage.names()).toContain(workoutForPupil.replace(ann.id, next.id))
})

// Each row fails to match Ann in its own way. The second shares her address, which shows that the
// provider has to match as well.
it.each([
  { name: 'somebody else', next: { ...ann, id: 'id-of-bob', email: 'bob@example.com' } },
  { name: 'the address at another provider', next: { ...ann, id: 'other', provider: 'APPLE' } },
  { name: 'an account without an address', next: { id: 'other', email: '' } },
] as const)('shows and sends nothing of it for $name, and keeps it', async ({ next }) => {
  signIn(next)
  expect(held()).toEqual(nothing)
  // The other user's whole session passes before Ann returns, so this also proves that their
  // sign-out removes nothing of hers.
  await logout({ revoke: false })
  signIn(ann)
  expect(held()).toEqual(everything())
})

it('forgets what waits for somebody whose account was deleted, before their address finds it', () => {
  // The new account has Ann's address and provider, so her data would be handed over as in the
  // first test. Her id in the list of deleted users has to take effect before that.
  signIn({ ...ann, id: 'next-id' }, [ann.id])
  expect(held()).toEqual(nothing)
  // Joined into one text, the names are searched for her id anywhere, which covers the pupil's
  // workout too.
  expect(storage.stateStorage.names().join()).not.toContain(ann.id)
})

// Each row creates a single reason to ask, so a reason that is no longer noticed fails under its
// own name.
it.each([
  {
    name: 'an unsent workout',
    make: () => writeRecord('create', 'workout', testWorkout({ id: 'offline' })),
  },
  {
    name: 'a running workout',
    make: () => useWorkoutStore.dispatch({ type: '@workout/CREATE', workout: emptyWorkout }),
  },
  {
    name: "a pupil's workout",
    make: () =>
      storage.stateStorage.setItem(`interrupted-workout.${getCurrentUserId()}/pupil`, '{}'),
  },
  { name: 'a draft', make: () => keepUnsent('a post', 'Strong!') },
  { name: 'no network', make: () => setNetState({ connected: true, reachable: false }) },
])('asks before a sign-out with $name', ({ name, make }) => {
  // Resets what the last row changes. That row stays connected but can't reach anything, so it is
  // `reachable` that has to count.
  setNetState({ connected: true, reachable: true })
  // An id of its own for each row keeps one row's leftovers from being the reason in another.
  signIn({ id: `id-for ${name}` })
  const leave = vi.fn()
  afterLogOutQuestion(leave)
  // With nothing at stake, `leave` runs at once and no question is asked.
  expect(leave).toHaveBeenCalledOnce()
  make()
  afterLogOutQuestion(leave)
  // The count is still one: this time a question is shown, and leaving waits for the answer.
  expect(leave).toHaveBeenCalledOnce()
  // Presses the first option. If no sheet is shown, the optional calls do nothing, and the next
  // line fails with one call instead of two.
  actionSheetStore.getState().shown?.options[0]?.onPress?.()
  expect(leave).toHaveBeenCalledTimes(2)
})

it('gives a draft to its owner, registered anew, though the backend had all else at the sign-out', async () => {
  const { auth } = await signUp()
  beginSession(auth.user, { type: '@auth/USER_AUTHORIZE_SUC', payload: auth })
  keepUnsent('a post', 'Strong!')
  restoreUnsent('a post')
  await logout()
  // Same address and provider under another id, so the draft has to be found by the address.
  signIn({ ...auth.user, id: 'another id' })
  expect(hasDraft('a post')).toBe(true)
})

// `left` holds the start of the ids that must remain: `sent` stands for `sent by` and the user's
// id.
it.each([
  { name: 'nothing that the backend has', happens: () => {}, left: [] },
  {
    name: 'nothing, though the access token has expired',
    happens() {
      // Moves the backend's clock two days ahead, past the life of the access token. The sign-out
      // must still find out that the backend has the workout.
      backend.time.now += 2 * DATE_IN_MILIS.ONE_DAY
    },
    left: [],
  },
  {
    name: 'what a restored backup lacks',
    // The device believes the workout was sent, but the backend no longer has it. Deleting the
    // copy on the device would lose it, so it must stay.
    happens: () => backend.database.exec('DELETE FROM workouts; DELETE FROM deviceWrites'),
    left: ['sent'],
  },
  {
    name: 'everything without a network',
    // With each request rejected, the sign-out can't learn what the backend has, so it must keep
    // the workout.
    happens: () => vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('offline')),
    left: ['sent'],
  },
])('leaves on the device, after a sign-out, $name', async ({ happens, left }) => {
  const { auth, workouts } = await signUp()
  const { user } = auth
  const enter = () => beginSession(user, { type: '@auth/USER_AUTHORIZE_SUC', payload: auth })
  enter()
  await workouts.v2WorkoutPost(workout({}, { id: `sent by ${user.id}` }))
  // Brings the posted workout into the device's history, so there is something that the sign-out
  // may remove or keep.
  await useWorkoutLogStore.getState().fetchAll()
  happens()
  await logout()
  // What is kept after a sign-out is stored under a name with the user's address, so these names
  // show whether anything stayed: none or one.
  const names = storage.stateStorage.names().filter((name) => name.includes(user.email))
  expect(names).toHaveLength(left.length)
  // Entering again shows that what was kept can be read, not merely that an entry exists. For a
  // user `u1` the history is then `sent by u1`, or empty.
  enter()
  expect(held().shown).toEqual(left.map((id) => `${id} by ${user.id}`))
})
