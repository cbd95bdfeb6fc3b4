/*
 * Plays Google sign-ins from the provider's answer to the stored user, with the provider mocked
 * and the backend replaced by a test server. Each test sets the server's routes, signs in with
 * some `action`, and checks the stores, the bodies sent or the dialogs collected in `asked`. Every
 * test starts signed out.
 */
import { json } from 'node:stream/consumers'
import { afterAll, beforeEach, expect, it, vi } from 'vitest'
import { AuthAction } from '#/api'
import { en } from '#/localization/dictionaries/en'
import { i18n } from '#/localization/i18n'
import { dialogs } from '#/platform/dialogs'
import type { DialogRequest } from '#/platform/dialogs/types'
import { signIn } from '#/platform/signIn'
import { spinnerVisibility } from '#/services/feedback/globalSpinner'
import { errorReporter } from '#/services/logging/errorReporter'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { useAuthStore } from './authStore'
import { bringInvitation } from './onboarding'
import { googleSignIn } from './signIn'
import { logout } from './signOut'
import { startTestServer, testToken } from './testServer'
import { emptied, setUserData } from './userData'
import { useUserStore } from './userStore'

const { COACH_INVITATION_TOKEN } = MMKVKeys.BRANCH
const server = await startTestServer()
afterAll(server.stop)

const asked: (DialogRequest & { isCovered: boolean })[] = []
// Records dialogs instead of showing them. The spinner is looked up at the moment of the request,
// because by the time a test checks, it may have gone.
dialogs.setHost((request) => {
  asked.push({ ...request, isCovered: spinnerVisibility.getState().visible })
})

beforeEach(async () => {
  i18n.dictionary = en
  vi.spyOn(errorReporter, 'capture').mockReturnValue()
  vi.spyOn(signIn.google, 'signIn').mockResolvedValue({
    type: 'success',
    data: { idToken: 'identity' },
  })
  // Clears away whoever the last test signed in. Without `revoke` it does not ask the server to
  // end the login.
  await logout({ revoke: false })
  asked.length = 0
})

const account = (user: object = {}) => ({
  body: {
    token: testToken('ann', 'first'),
    user: { id: 'ann', createdAt: Date.now(), dateBirth: null, ...user },
    userConsents: {},
    trainingBands: {},
  },
})

// `sent` lists the bodies that reach the onboarding route, so an empty list means that it was not
// called. The user ends up with `passedOnboarding: true` either way: from the onboarding answer,
// or from the account itself.
it.each([
  {
    name: 'sends the answers of a new account',
    passedOnboarding: false,
    sent: [{ fullName: 'Ann' }],
  },
  { name: 'leaves an account alone that is set up already', passedOnboarding: true, sent: [] },
])('$name', async ({ passedOnboarding, sent }) => {
  const bodies: unknown[] = []
  const restore = vi.fn()
  setUserData({ runningWorkout: { reset() {}, restore }, user: emptied(useUserStore) })
  const onboarded = { user: { id: 'ann', passedOnboarding: true }, weightMeasurement: [] }
  server.answer({
    'POST /Account/auth/google': () => account({ passedOnboarding }),
    async 'PUT /Account/onboarding'(request) {
      bodies.push(await json(request))
      return { body: onboarded }
    },
  })
  await googleSignIn({ action: AuthAction.REGISTER, answers: { fullName: 'Ann' } })
  expect(bodies).toEqual(sent)
  expect(useUserStore.getState().user).toMatchObject({ id: 'ann', passedOnboarding: true })
  expect(restore).toHaveBeenCalledExactlyOnceWith('ann')
  expect(asked).toEqual([])
})

it('keeps a coach’s invitation until the backend has answered it', async () => {
  globalMMKV.set(COACH_INVITATION_TOKEN, 'from a coach')
  server.answer({})
  await expect(bringInvitation()).rejects.toThrow()
  expect(globalMMKV.getString(COACH_INVITATION_TOKEN)).toBe('from a coach')
  // A refusal is an answer too: the 400 uses the invitation up, while the missing answer above
  // keeps it for another try.
  server.answer({ 'PUT /Account/onboarding': () => ({ status: 400, body: {} }) })
  await bringInvitation()
  expect(globalMMKV.getString(COACH_INVITATION_TOKEN)).toBeUndefined()
})

it('offers to create the account that does not exist', async () => {
  server.answer({
    'POST /Account/auth/google': ({ url }) =>
      url?.includes('action=REGISTER')
        ? account()
        : { status: 404, body: { code: 'user_not_found' } },
  })
  await googleSignIn({ action: AuthAction.LOGIN })
  expect(asked).toMatchObject([{ title: 'Account not found', isCovered: false }])
  expect(useAuthStore.getState().token).toBeNull()

  asked[0]?.buttons?.find(({ text }) => text === 'Create account')?.onPress?.()
  // Nobody hands back the promise of the button's `onPress`, so the result is polled for.
  await expect.poll(() => useUserStore.getState().user.id).toBe('ann')
})

it('forgets whoever waits to come back when the backend says that their account was deleted', async () => {
  const reset = vi.fn()
  setUserData({ runningWorkout: { reset } })
  useUserStore.getState().setUser({ id: 'bob' })
  // Signing out unconfirmed puts bob's data aside. The next sign-in therefore names him in
  // `waitingFor`, the route returns that list as `deletedUsers`, and his data is reset as deleted.
  await logout({ revoke: false })
  server.answer({
    'POST /Account/auth/google': ({ url }) => {
      // The server sees only a path, which `URL` cannot parse without a base; which base it is
      // does not matter.
      const { searchParams } = new URL(url!, 'http://backend')
      return { body: { ...account().body, deletedUsers: searchParams.getAll('waitingFor') } }
    },
  })
  await googleSignIn({ action: AuthAction.AUTO })
  // The sign-out has called `reset` for bob as well, but without `isDeleted`; any matching call is
  // enough here.
  expect(reset).toHaveBeenCalledWith({ userId: 'bob', isDeleted: true })
})

it('says that there is no connection', async () => {
  server.answer({})
  await googleSignIn({ action: AuthAction.AUTO })
  expect(asked).toMatchObject([{ title: 'Network Error', isCovered: false }])
})
