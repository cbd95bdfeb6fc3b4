import { beforeEach, expect, it, vi } from 'vitest'
import { beginSession } from '#/auth/beginSession'
import { logout } from '#/auth/signOut'
import { testToken } from '#/auth/testServer'
import { setUserData } from '#/auth/userData'
import { getCurrentUserId } from '#/auth/userStore'
import { storage } from '#/platform/storage'
import { noteReturn } from '#/services/storage/aside'
import { hasDraft, keepUnsent, restoreUnsent } from '#/state/chat/drafts'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { testWorkout } from '#/workout/history/testWorkout'
import { unsentItems, useQueueStore } from '#/workout/queue/queueStore'
import { writeRecord } from '#/workout/write/writeRecord'
import { userData } from './userData'

setUserData(userData)

const ann = { id: 'id-of-ann', email: 'ann@example.com', provider: 'GOOGLE' } as const
const workoutForPupil = `interrupted-workout.${ann.id}/pupil`

const signIn = (user: typeof ann | { id: string; email?: string; provider?: 'APPLE' | 'GOOGLE' }) =>
  beginSession(user, { type: '@auth/REFRESH_TOKEN_SUC', payload: testToken(user.id, 'new') })

const held = () => ({
  shown: useWorkoutLogStore.getState().history.map(({ id }) => id),
  unsent: unsentItems().map(({ operation, userId }) => `${operation.payload.id} ${userId}`),
  hasDraft: hasDraft('a post'),
})
const nothing = { shown: [], unsent: [], hasDraft: false }
const everything = () => ({
  shown: ['unsent', 'sent'],
  unsent: [`unsent ${getCurrentUserId()}`],
  hasDraft: true,
})

/** Ann has logged two workouts when the backend refuses her login. */
beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue()
  useQueueStore.getState().clearQueue()
  signIn(ann)
  const sent = testWorkout({ id: 'sent', startedAt: 1, syncedAt: 1 })
  useWorkoutLogStore.getState().sync(sent, sent.id)
  writeRecord('create', 'workout', testWorkout({ id: 'unsent', startedAt: 2 }))
  keepUnsent('a post', 'Strong!')
  restoreUnsent('a post')
  storage.stateStorage.setItem(workoutForPupil, '{}')
  await logout({ revoke: false, isRefused: true })
  expect(held()).toEqual(nothing)
})

it.each([
  { name: 'the same account', next: ann },
  {
    name: 'the same address, registered anew',
    next: { ...ann, id: 'new-id', email: 'Ann@example.com' },
  },
])('gives back after a refused login what was there, to $name', async ({ next }) => {
  signIn(next)
  expect(held()).toEqual(everything())
  expect(storage.stateStorage.names()).toContain(workoutForPupil.replace(ann.id, next.id))
})

it('is emptied by a sign-out, but not before the backend has everything', async () => {
  signIn(ann)
  await logout({ revoke: false })
  signIn(ann)
  expect(held().shown).toEqual(['unsent', 'sent'])
  noteReturn('')
  await logout({ revoke: false })
  signIn(ann)
  expect(held().shown).toEqual(['unsent'])
})

it.each([
  { name: 'somebody else', next: { ...ann, id: 'id-of-bob', email: 'bob@example.com' } },
  { name: 'the address at another provider', next: { ...ann, id: 'other', provider: 'APPLE' } },
  { name: 'an account without an address', next: { id: 'other', email: '' } },
] as const)('shows and sends nothing of it for $name, and keeps it', async ({ next }) => {
  signIn(next)
  expect(held()).toEqual(nothing)
  await logout({ revoke: false })
  signIn(ann)
  expect(held()).toEqual(everything())
})
