/*
 * Runs the account actions and stores against a local test server that plays the backend. A test
 * gives the server its answers by method and path, calls the code the app calls, then compares the
 * stores, the requests and the toasts with what it expects. Promises held open inside an answer
 * fix the order of events where two things overlap. The toasts gather in one shared list, which is
 * emptied before each test.
 */
import { json } from 'node:stream/consumers'
import { afterAll, beforeEach, expect, it, vi } from 'vitest'
import { configureApi, type UserDto } from '#/api'
import { en } from '#/localization/dictionaries/en'
import { i18n } from '#/localization/i18n'
import { photos } from '#/platform/photos'
import { toastRequests } from '#/services/feedback/toast'
import { errorReporter } from '#/services/logging/errorReporter'
import { changeWeightUnit, UserUtils, updateConsent, updatePublicProfile } from './accountActions'
import { useAuthStore } from './authStore'
import { getTokenRole, isAdminSelector, isCoachSelector } from './roles'
import { endSession } from './session'
import { startTestServer, testToken } from './testServer'
import { useUserStore } from './userStore'

const server = await startTestServer()
afterAll(server.stop)

const toasts: (string | undefined)[] = []
// A toast without a text is recorded by its cause, so a test can expect either 'Not today' or
// 'too_large'. One with neither is recorded as undefined.
toastRequests.on('show', ({ text, cause }) => toasts.push(text ?? cause))

beforeEach(() => {
  // The expected toasts are spelled out in English, so the dictionary has to be set before any
  // test runs.
  i18n.dictionary = en
  vi.spyOn(errorReporter, 'capture').mockReturnValue()
  toasts.length = 0
})

it('keeps both of two changes that follow each other closely, and that of another device', async () => {
  let stored = { id: 'ann', userName: 'ann1', bio: '', dateBirth: null } as Partial<UserDto>
  server.answer({
    'PUT /User': async (request) => {
      stored = { ...stored, ...((await json(request)) as Partial<UserDto>) }
      return { body: stored }
    },
  })
  const { setUser, updateUser } = useUserStore.getState()
  setUser(stored)
  // Plays the other device: the backend now has 'ann' while the store still holds 'ann1'. If an
  // update sent the whole user and not just its own fields, it would write 'ann1' back.
  stored = { ...stored, userName: 'ann' }
  await Promise.all([updateUser({ bio: 'Lifts' }), updateUser({ displayName: 'Ann' })])
  const changed = { userName: 'ann', bio: 'Lifts', displayName: 'Ann' }
  expect(stored).toMatchObject(changed)
  expect(useUserStore.getState().user).toMatchObject(changed)
})

it("takes none of a user's waiting changes into the account of the next", async () => {
  const sent: unknown[] = []
  const hasLeft = Promise.withResolvers<void>()
  server.answer({
    async 'PUT /User'(request) {
      sent.push(await json(request))
      // Keeps the first request unanswered until the next user is in, so that the second change is
      // still waiting when the session ends.
      await hasLeft.promise
      return { body: { id: 'ann', dateBirth: null } }
    },
  })
  const { setUser, updateUser } = useUserStore.getState()
  setUser({ id: 'ann' })
  const changes = [updateUser({ bio: 'Lifts' }), updateUser({ weightUnit: 'LB' })]
  // The session may end only once the first request has reached the server. Otherwise the test
  // could pass without any request being under way.
  await expect.poll(() => sent).toHaveLength(1)
  endSession()
  setUser({ id: 'bob' })
  hasLeft.resolve()
  await Promise.all(changes)
  // The weight unit never left the device, and the late answer for 'ann' did not replace 'bob' in
  // the store.
  expect(sent).toEqual([{ bio: 'Lifts' }])
  expect(useUserStore.getState().user.id).toBe('bob')
})

it('keeps new links when a fetch brings the old ones before they are saved', async () => {
  const stored = { id: 'ann', dateBirth: null, socialLinks: { x: 'old' } }
  const fetched = Promise.withResolvers<void>()
  server.answer({
    'GET /User': () => ({ body: stored }),
    'PUT /User': async (request) => {
      // The save is answered only after the fetch has finished, so the old links are certain to
      // arrive in between. A fetch that waited for the save would hang here.
      await fetched.promise
      return { body: { ...stored, ...((await json(request)) as object) } }
    },
  })
  const { setUser, updateUser, fetchUser } = useUserStore.getState()
  setUser(stored)
  const saving = updateUser({ socialLinks: { x: 'new' } })
  await fetchUser()
  fetched.resolve()
  await saving
  expect(useUserStore.getState().user.socialLinks).toEqual({ x: 'new' })
})

it('stays with the last of two units chosen while the first is still on its way', async () => {
  const seen: string[] = []
  server.answer({
    'PUT /User': async (request) => ({ body: { id: 'ann', ...((await json(request)) as object) } }),
  })
  useUserStore.getState().setUser({ id: 'ann', weightUnit: 'KG' })
  // Notes the unit at every change of the store, since a short jump back would not show in the
  // final state.
  const stop = useUserStore.subscribe(({ user }) => seen.push(user.weightUnit))
  const first = changeWeightUnit('LB')
  await Promise.resolve()
  await Promise.all([first, changeWeightUnit('KG')])
  stop()
  // LB may appear once, then only KG, however often. "LB KG LB KG" would mean that the answer to
  // the first choice had overwritten the second.
  expect(seen.join(' ')).toMatch(/^LB( KG)+$/)
})

// The dictionary has words for the first code and none for 'new_rule', so there the message of the
// backend is shown.
it.each([
  {
    name: 'in the words of the app',
    body: { code: 'username_change_cooldown', message: 'Too soon' },
    toast: 'Username change is possible every 14 days.',
  },
  {
    name: 'else in those of the backend',
    body: { code: 'new_rule', message: 'Not today' },
    toast: 'Not today',
  },
])('says why a change was refused: $name', async ({ body, toast }) => {
  server.answer({ 'PUT /User': () => ({ status: 409, body }) })
  await useUserStore.getState().updateUser({ userName: 'ann' })
  expect(toasts).toEqual([toast])
})

it('never shows a profile as private, or a consent as withdrawn, that the backend still has', async () => {
  // Only the consent gets an answer here. The request for the profile has none and ends in the
  // 'offline' toast, so both kinds of failure are covered at once.
  server.answer({
    'PUT /User/consent': () => ({ status: 403, body: { code: 'no', message: 'No' } }),
  })
  const consents = { ...useAuthStore.getState().userConsents, marketing: true }
  useAuthStore.setState({ userConsents: consents })
  useUserStore.getState().setUser({ isPublicProfile: true })
  const changes = [updatePublicProfile(false), updateConsent('MARKETING', false)]
  // Checked before anything is awaited: the switch has to move at the press, not with the answer.
  expect(useUserStore.getState().user.isPublicProfile).toBe(false)
  await Promise.all(changes)
  expect(useUserStore.getState().user.isPublicProfile).toBe(true)
  expect(useAuthStore.getState().userConsents).toEqual(consents)
  // The two requests run side by side and may fail in either order, hence the sorting.
  expect(toasts.toSorted()).toEqual(['No', 'offline'])
})

// The consents arrive with the user's record but are kept in the store of the session, which is
// where they are looked for.
it('shows consents as another device has left them', async () => {
  const userConsent = { ...useAuthStore.getState().userConsents, monthlyReports: true }
  server.answer({ 'GET /User': () => ({ body: { id: 'ann', dateBirth: null, userConsent } }) })
  await useUserStore.getState().fetchUser()
  expect(useAuthStore.getState().userConsents).toEqual(userConsent)
})

// A missing claim counts as an ordinary user, and an admin passes for a coach as well.
it.each([
  { claim: undefined, role: 'user', isAdmin: false, isCoach: false },
  { claim: 'coach_free', role: 'coach_free', isAdmin: false, isCoach: true },
  { claim: 'admin', role: 'admin', isAdmin: true, isCoach: true },
])('takes a token with the role $claim for that of "$role"', ({ claim, role, ...is }) => {
  const name = 'http://schemas.microsoft.com/ws/2008/06/identity/claims/role'
  expect(getTokenRole(testToken('ann', 'any', { [name]: claim }).token)).toBe(role)
  expect({ isAdmin: isAdminSelector({ role }), isCoach: isCoachSelector({ role }) }).toEqual(is)
})

it.each([
  { name: 'a refused file', status: 415, toast: 'invalid_extension' },
  { name: 'a file too large, also for a proxy', status: 413, toast: 'too_large' },
  { name: 'a proxy without its backend', status: 504, toast: 'server_is_down' },
  { name: 'any other failure', status: 500, toast: undefined },
])('tells of $name at the upload of a profile photo', async ({ status, toast }) => {
  const photo = { uri: 'me.heic', mimeType: 'image/heic' }
  vi.spyOn(photos, 'pick').mockResolvedValue({ assets: [photo] })
  // The upload needs a real File outside a device. It may be empty, because the answer depends on
  // the status alone.
  configureApi({ formFile: async ({ name }) => new File([], name) })
  server.answer({ 'PUT /User/image/upload': () => ({ status, body: {} }) })
  await UserUtils.pickAndUploadProfilePicture()
  // The action returns while the upload is still running, so the toast has to be waited for.
  // Status 500 still gives one toast, with neither text nor cause.
  await expect.poll(() => toasts).toEqual([toast])
})
