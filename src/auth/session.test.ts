/*
 * Runs token renewal, sign-out and account switching through the real session code, against a test
 * server whose routes each test sets with `server.answer`. Before a test, ann is signed in with
 * the `stale` token and the user record is hers. The tests then make requests, end or change the
 * session at a chosen moment, and look at the stored token, the server's calls and `ends`. Token,
 * stores and mocks are shared by the whole module, so what a test replaces it also puts back.
 * Promises made with `withResolvers` fix the order of events where timing matters.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest'
import { Api, NoAnswerError, SessionEndedError, startWaiting } from '#/api'
import { app } from '#/platform/app'
import { push } from '#/platform/push'
import { errorReporter } from '#/services/logging/errorReporter'
import { forgetOwners, noteOwner } from '#/services/storage/owners'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { useAuthStore } from './authStore'
import { beginSession, resumeSession } from './beginSession'
import { logout } from './signOut'
import { switchAccount } from './switchAccount'
import { startTestServer, testToken } from './testServer'
import { emptied, type SessionEnd, setUserData, type UserData } from './userData'
import { useUserStore } from './userStore'

const server = await startTestServer()
afterAll(server.stop)

const capture = vi.spyOn(errorReporter, 'capture').mockReturnValue()
const restart = vi.spyOn(app, 'restart')
/**
 * Gets one entry per reset of the `ends` store, so its length tells how often a session ended and
 * its entries tell whose it was.
 */
const ends: SessionEnd[] = []
const stores: Record<string, UserData> = {
  ends: { reset: (end) => ends.push(end) },
  user: emptied(useUserStore),
}
setUserData(stores)

/**
 * Both tokens are ann's, so swapping one for the other is a renewal and not a change of user,
 * which would restart the app.
 */
const [stale, fresh] = [testToken('ann', 'stale'), testToken('ann', 'fresh')]
const token = () => useAuthStore.getState().token
const userId = () => useUserStore.getState().user.id

beforeEach(() => {
  useAuthStore.dispatch({ type: '@auth/REFRESH_TOKEN_SUC', payload: stale })
  useUserStore.getState().setUser({ id: 'ann' })
  // Comes after the sign-in above. If the previous test left bob's token in the store, the change
  // to ann itself calls `app.restart`, and that call must not count in the next test.
  vi.clearAllMocks()
  // Emptied in place, because the store's `reset` keeps pushing into this same array.
  ends.length = 0
})

/**
 * Refuses everything but the `fresh` token, so an answer with a bio proves that the request was
 * sent again after a renewal.
 */
const getUser = {
  'GET /User': ({ headers }: { headers: { authorization?: string } }) =>
    headers.authorization === `Bearer ${fresh.token}`
      ? { body: { id: 'ann', bio: 'from the backend' } }
      : { status: 401, body: { code: 'unauthorized' } },
}

// All three requests go out with `stale`. Whichever is refused first starts the renewal; the
// others share its promise or, if they come later, find that the token has already changed.
it('renews the token once for all requests that were refused for it', async () => {
  server.answer({ ...getUser, 'POST /Account/token/refresh': () => ({ body: fresh }) })
  const users = await Promise.all([1, 2, 3].map(() => Api.User.userGet()))
  expect(users.map(({ bio }) => bio)).toEqual(Array(3).fill('from the backend'))
  expect(server.calls.filter((call) => call.includes('refresh'))).toHaveLength(1)
  expect(token()).toEqual(fresh)
})

it.each([
  { code: 'invalid_refresh_token', does: 'saves the running workout', isDeleted: undefined },
  { code: 'account_deleted', does: 'forgets it', isDeleted: true },
])('signs out once when the refresh token is refused too, as $code, and $does', async (given) => {
  const { code, isDeleted } = given
  const refusal = () => ({ status: 401, body: { code } })
  server.answer({ ...getUser, 'POST /Account/token/refresh': refusal })
  const answers = await Promise.allSettled([1, 2].map(() => Api.User.userGet()))
  // Joins the sign-out that the refusal has started, so its default of revoking does not apply.
  // That leaves the refresh as the one call below that is not a GET.
  await logout()
  for (const answer of answers) {
    expect(answer).toMatchObject({ reason: expect.any(SessionEndedError) })
  }
  // `toEqual` takes an undefined property for a missing one, so the first case also matches a
  // plain `{ userId: 'ann' }`.
  expect(ends).toEqual([{ userId: 'ann', isDeleted }])
  expect(server.calls.filter((call) => !call.includes('GET'))).toHaveLength(1)
  expect(token()).toBeNull()
})

it('stays signed in while the token cannot be renewed', async () => {
  // There is no route for the refresh, so the renewal fails without a 401 of its own. Nobody is
  // signed out then, and the caller gets the first 401 back.
  server.answer(getUser)
  await expect(Api.User.userGet()).rejects.toMatchObject({ status: 401 })
  expect(token()).toEqual(stale)
})

it('gives up a request whose connection has died, and asks anew the next time', async () => {
  // Only these two are faked; the exchange with the server still needs the rest of the clockwork
  // to be real.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const asked = Promise.withResolvers<void>()
  server.answer({
    'GET /User': () => {
      asked.resolve()
      return new Promise(() => {})
    },
  })
  // The expectation is attached before the timers run, or the rejection would have no handler when
  // it comes.
  const user = expect(Api.User.userGet()).rejects.toThrow('No answer in time')
  await asked.promise
  vi.runAllTimers()
  vi.useRealTimers()
  await user
  server.answer({ 'GET /User': () => ({ body: { id: 'ann' } }) })
  expect(await Api.User.userGet()).toMatchObject({ id: 'ann' })
})

it('ends what a user is tired of waiting for, and leaves alone what was under way before', async () => {
  const never = () => new Promise<never>(() => {})
  server.answer({ 'GET /User': never, 'GET /TrainingBand': never })
  const asked = (count: number) => expect.poll(() => server.calls).toHaveLength(count)
  const ended = vi.fn()
  const bands = Api.TrainingBand.trainingBandGet().catch(ended)
  await asked(1)
  // Draws the line between the two requests. The first `giveUp` ends `user`, which was asked after
  // it; the second one also ends `bands`, which was under way before.
  const giveUp = startWaiting()
  const user = expect(Api.User.userGet()).rejects.toThrow(NoAnswerError)
  await asked(2)
  giveUp()
  await user
  expect(ended).not.toHaveBeenCalled()
  // Whoever still waits, waits for that.
  giveUp()
  await bands
  expect(ended).toHaveBeenCalledWith(expect.any(NoAnswerError))
})

it.each([200, 401])("takes a gym's login page with status %i for no answer", async (status) => {
  const headers = { 'content-type': 'text/html; charset=utf-8' }
  // The stub takes effect because `session.ts` looks up the global `fetch` at each call instead of
  // keeping a reference to it.
  vi.stubGlobal('fetch', async () => new Response('<h1>Welcome</h1>', { status, headers }))
  await expect(Api.Workout.workoutDelete('w')).rejects.toThrow(NoAnswerError)
  vi.unstubAllGlobals()
  // A 401 that is a web page must not count as the backend's refusal, or a foreign network could
  // sign the user out.
  expect(token()).toEqual(stale)
})

it('gives up an answer that stops in the middle', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const begun = Promise.withResolvers<void>()
  vi.stubGlobal('fetch', async (_: string, { signal }: RequestInit) => {
    const body = new ReadableStream({
      start(controller) {
        controller.enqueue(new TextEncoder().encode('{"id":'))
        // A stream made by hand knows nothing of the signal, so it has to be broken off here, as a
        // real `fetch` would do it.
        signal?.addEventListener('abort', () => controller.error(signal.reason))
      },
      // The chunk queued in `start` fills the stream's default queue of one, so `pull` first runs
      // when that chunk has been read. The client is then in the middle of the body.
      pull: () => begun.resolve(),
    })
    return new Response(body)
  })
  const user = expect(Api.User.userGet()).rejects.toThrow('No answer in time')
  await begun.promise
  vi.runAllTimers()
  await user
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

it('knows a refusal by the plainer kind of answer that phones give', async () => {
  // Taken before the stub is set; looked up inside it, `fetch` would be the stub calling itself.
  const { fetch } = globalThis
  vi.stubGlobal('fetch', async (url: string, init: RequestInit) => {
    const answer = await fetch(url, init)
    // Not an instance of `Response`, and without headers or `json`: the status and the text have
    // to be enough.
    return { ok: answer.ok, status: answer.status, text: () => answer.text() }
  })
  server.answer({ 'GET /User': () => ({ status: 403, body: { code: 'forbidden' } }) })
  const failure = await Api.User.userGet().catch((refusal: unknown) => refusal)
  vi.unstubAllGlobals()
  expect(await Api.getE(failure)).toEqual({ code: 'forbidden' })
})

it.each([
  { name: 'the user signs out', end: () => logout({ revoke: false }), restarts: 0 },
  {
    name: 'another window signs out',
    // Changes the token without `endSession`, as a foreign window would. The subscriber still
    // remembers ann, finds another user or none, and restarts the app. `logout` clears that memory
    // first, hence its 0 restarts.
    end: async () => useAuthStore.setState({ token: null }),
    restarts: 1,
  },
  {
    name: 'another window has another user',
    end: async () => useAuthStore.setState({ token: testToken('bob', 'new') }),
    restarts: 1,
  },
])('drops an answer that comes after $name', async ({ end, restarts }) => {
  const answer = Promise.withResolvers<object>()
  const asked = Promise.withResolvers<void>()
  server.answer({
    'GET /User': () => {
      asked.resolve()
      return answer.promise
    },
  })
  const user = expect(Api.User.userGet()).rejects.toThrow(SessionEndedError)
  await asked.promise
  await end()
  answer.resolve({ body: { id: 'ann' } })
  await user
  expect(restart).toHaveBeenCalledTimes(restarts)
})

it('never sends a request in the name of the user who comes after it was decided', async () => {
  server.answer(getUser)
  const user = Api.User.userGet()
  // Follows without an `await`, so bob's session begins before ann's request has left. Sent now,
  // it would carry bob's token.
  beginSession({ id: 'bob' }, { type: '@auth/REFRESH_TOKEN_SUC', payload: testToken('bob', 'b') })
  await expect(user).rejects.toThrow(SessionEndedError)
  expect(server.calls).toEqual([])
})

it('drops an answer whose body is read after the sign-out', async () => {
  server.answer({ 'GET /User': () => ({ body: { id: 'ann' } }) })
  // The raw call returns with the body unread, which leaves room for a sign-out before `value()`.
  const answer = await Api.User.userGetRaw()
  await logout({ revoke: false })
  await expect(answer.value()).rejects.toThrow(SessionEndedError)
})

it('switches the account only when the backend takes the token', async () => {
  const bob = testToken('bob', 'b')
  server.answer({ 'POST /Account/token/refresh': () => ({ status: 401 }) })
  await expect(switchAccount('wrong')).rejects.toMatchObject({ status: 401 })
  expect([token(), userId(), ends]).toEqual([stale, 'ann', []])

  server.answer({
    'POST /Account/token/refresh': () => ({ body: bob }),
    'GET /User': () => ({ body: { id: 'bob' } }),
  })
  await switchAccount(bob.refreshToken)
  expect([token(), userId(), ends]).toEqual([bob, 'bob', [{ userId: 'ann' }]])
  // A token of another user restarts the app while the old session is still open, so this shows
  // that ann's session was ended before bob's token was stored.
  expect(restart).not.toHaveBeenCalled()
})

it("restores a user's data in their name, although their record was lost or is a stranger's", () => {
  // The token says ann and the record says bob. The token has to win, and before `restore` runs,
  // which is why `restore` returns the record as it finds it.
  useUserStore.getState().setUser({ id: 'bob', bio: 'Lifts' })
  const restore = vi.fn(() => useUserStore.getState().user)
  setUserData({ ...stores, queue: { reset() {}, restore } })
  resumeSession()
  setUserData(stores)
  expect(restore).toHaveReturnedWith(expect.objectContaining({ id: 'ann' }))
  expect(useUserStore.getState().user.bio).toBeUndefined()
})

it('tells at a sign-in whose data a store holds, although the record of that user was lost', () => {
  useUserStore.getState().reset()
  noteOwner('ends', 'ann')
  beginSession({ id: 'ann' }, { type: '@auth/REFRESH_TOKEN_SUC', payload: fresh })
  // Takes the note back before the assertion, so that a failure here does not leave it to later
  // tests.
  forgetOwners('ends')
  expect(ends).toEqual([{ userId: 'ann' }])
})

it('ends the push messages to this device only', async () => {
  vi.spyOn(push, 'getToken').mockResolvedValueOnce('this phone')
  const ended: (string | undefined)[] = []
  server.answer({
    'POST /Account/token/revoke': () => ({}),
    'DELETE /Notification/token': ({ url }) => ({ body: ended.push(url) }),
  })
  await logout()
  expect(ended).toEqual(['/Notification/token?deviceToken=this%20phone'])
})

it('lets what is being sent arrive before it signs out, and ends the login last', async () => {
  const [asked, arrived] = [Promise.withResolvers<void>(), Promise.withResolvers<void>()]
  const silenced = vi.fn(() => ({}))
  // Reads the token at the moment the revocation arrives. The `null` expected below proves that
  // the app had already dropped it.
  const revoked = vi.fn(() => ({ body: token() }))
  server.answer({
    async 'PUT /chat/c/messages/read'() {
      asked.resolve()
      await arrived.promise
      return {}
    },
    'POST /Account/token/revoke': revoked,
    'DELETE /Notification/token': silenced,
  })
  const sending = Api.Chat.chatChatIdMessagesReadPut('c', ['m'])
  await asked.promise
  const leaving = logout()
  // The push messages are ended while the write is still held back, since `leave` starts both at
  // once and then waits for them together.
  await expect.poll(() => silenced).toHaveBeenCalled()
  arrived.resolve()
  await expect(sending).resolves.not.toThrow()
  await leaving
  expect(revoked).toHaveReturnedWith({ body: null })
})

it('signs out without a connection, having tried both revocations', async () => {
  globalMMKV.set(MMKVKeys.BRANCH.COACH_INVITATION_TOKEN, 'from a coach')
  server.answer({})
  // Both calls share one run, so there are two requests, two reported failures and one entry in
  // `ends`, not twice as many.
  await Promise.all([logout(), logout()])
  expect(server.calls.sort()).toEqual(['DELETE /Notification/token', 'POST /Account/token/revoke'])
  expect(capture).toHaveBeenCalledTimes(2)
  expect(ends).toEqual([{ userId: 'ann' }])
  expect([token(), userId()]).toEqual([null, ''])
  expect(globalMMKV.getString(MMKVKeys.BRANCH.COACH_INVITATION_TOKEN)).toBeUndefined()
})
