/*
 * Runs sign-in and refresh-token scenarios against one backend, reached through its API client,
 * plain HTTP and direct SQL. The backend, its database and its clock are shared by the tests here,
 * and the clock is moved forward but not set back, so a later test starts at whatever time the
 * earlier ones left. Each scenario therefore signs up names of its own and takes fresh tokens.
 */
import { execFileSync } from 'node:child_process'
import { jwtDecode } from 'jwt-decode'
import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import type { SocialAuthDto } from '#/api'
import { refusal, startTestBackend } from '../../testing/backend'

const day = 86_400_000

let backend: Awaited<ReturnType<typeof startTestBackend>>
beforeAll(async () => {
  backend = await startTestBackend()
})
afterAll(() => backend.stop())

describe('signing in', () => {
  const signIn = (token: string, action?: 'AUTO' | 'LOGIN' | 'REGISTER') =>
    backend.anonymous.account.accountAuthGooglePost(token, action)

  it('creates an account unless it is only to be found, and finds it again', async () => {
    const token = await backend.identityToken('first@example.com')
    // The refusal must leave nothing behind: the same token still has to register on the next
    // call.
    expect(await refusal(signIn(token, 'LOGIN'))).toBe('404 user_not_found')
    // The app repeats the same token after it has asked the user.
    const { user } = await signIn(token, 'REGISTER')
    const again = await backend.identityToken('first@example.com', false)
    // For a known identity the action makes no difference, since it is looked at only after the
    // search for an account has failed. `undefined` is a call that names no action.
    for (const action of ['LOGIN', 'REGISTER', 'AUTO', undefined] as const) {
      expect((await signIn(again, action)).user.id).toBe(user.id)
    }
  })

  it('finds somebody who has another address now, and shows the new one', async () => {
    const { user } = await signIn(await backend.identityToken('maiden@example.com'))
    // Only the provider's side changes here. The account keeps the old address until the next
    // sign-in finds it by issuer and subject, compares the addresses and saves the new one.
    backend.database.exec(`UPDATE passwords SET email = 'married@example.com'
      WHERE email = 'maiden@example.com'`)
    const moved = await signIn(await backend.identityToken('married@example.com', false))
    expect(moved.user).toEqual({ ...user, email: 'married@example.com' })
  })

  it('refuses a token of the other provider, and one that is too old', async () => {
    const token = await backend.identityToken('second@example.com')
    // The token is still fresh and differs from a good one only in the endpoint it goes to, so
    // this refusal is about the provider and the next one about age.
    const apple = backend.anonymous.account.accountAuthApplePost(token)
    expect(await refusal(apple)).toBe('400 invalid_identity_token')
    backend.time.now += 11 * 60_000
    expect(await refusal(signIn(token))).toBe('400 invalid_identity_token')
  })

  it('needs the right password, or the one that has taken its place', async () => {
    // Only the status counts here, so this posts directly to the identity endpoint. Each call adds
    // its password, and `register` where wanted, to the same address.
    const enter = async (body: object) => {
      const response = await fetch(`${backend.url}/identity/google`, {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify({ email: 'third@example.com', ...body }),
      })
      return response.status
    }
    expect(await enter({ password: 'correct horse' })).toBe(400)
    // A refused password must not reserve the address, or the registration that follows would
    // answer 409 instead of 200.
    expect(await enter({ password: 'short', register: true })).toBe(400)
    expect(await enter({ password: 'correct horse', register: true })).toBe(200)
    expect(await enter({ password: 'another horse', register: true })).toBe(409)
    expect(await enter({ password: 'another horse' })).toBe(400)

    // The address is written with a capital T, though it was registered in lower case, so the
    // command has to find it regardless of case.
    const command = ['--import', './tools/node.js', 'server/password.ts', 'Third@example.com']
    // DATA_DIR leads the child process to this backend's data. The running backend must then
    // accept the new password without a restart.
    const env = { ...process.env, DATA_DIR: backend.dataDir }
    execFileSync(process.execPath, command, { env, input: 'another horse\n' })
    expect(await enter({ password: 'another horse' })).toBe(200)
    // The new password replaces the old one; it isn't a second way in.
    expect(await enter({ password: 'correct horse' })).toBe(400)
  })
})

describe('refresh tokens', () => {
  const refresh = (token: string) => backend.anonymous.account.accountTokenRefreshPost(token)
  const signUp = async (name: string): Promise<SocialAuthDto['token']> =>
    (await backend.signUp(name)).auth.token

  it('stay good until a successor is used, and then end the login', async () => {
    const first = await signUp('rotation')
    // `lost` and `second` are both successors of `first`, as if the first answer had never
    // arrived. Using `second` marks `first` and `lost` as replaced, and gives `third`.
    const lost = await refresh(first.refreshToken)
    const second = await refresh(first.refreshToken)
    const third = await refresh(second.refreshToken)
    // Coming back with a replaced token ends the whole login, so even `third`, which nobody has
    // used yet, is refused below.
    expect(await refusal(refresh(first.refreshToken))).toBe('401 invalid_refresh_token')
    for (const { refreshToken } of [lost, second, third]) {
      expect(await refusal(refresh(refreshToken))).toBe('401 invalid_refresh_token')
    }
  })

  it('end with the sign-out, while the access token lives on', async () => {
    const person = await backend.signUp('leaving')
    const { refreshToken } = await refresh(person.auth.token.refreshToken)
    // The newer token is revoked, yet its parent must fail as well, because a sign-out ends the
    // login and not a single token.
    await backend.anonymous.account.accountTokenRevokePost(refreshToken)
    // An unknown token is no error; a rejection here would fail the test.
    await backend.anonymous.account.accountTokenRevokePost('never seen')
    for (const token of [refreshToken, person.auth.token.refreshToken]) {
      expect(await refusal(refresh(token))).toBe('401 invalid_refresh_token')
    }
    // An access token is checked by its signature, its expiry and the account's login key, not
    // against the stored refresh tokens.
    expect((await person.user.userGet()).id).toBe(person.id)
  })

  it('tell a deleted account from one that a restored backup lacks, and so does a sign-in', async () => {
    const [deleted, lost] = [await backend.signUp('deleted'), await backend.signUp('missing')]
    await deleted.user.userUsernameDelete(deleted.auth.user.userName)
    // Deleting the row by hand leaves no record of a deletion, just as if the account were newer
    // than the backup. The account before it went through the API, which does leave one.
    backend.database.prepare('DELETE FROM users WHERE id = ?').run(lost.id)
    expect(await refusal(refresh(deleted.auth.token.refreshToken))).toBe('401 account_deleted')
    expect(await refusal(refresh(lost.auth.token.refreshToken))).toBe('401 invalid_refresh_token')
    const token = await backend.identityToken('deleted@example.com')
    // The client asks about both ids, and only the one known to be deleted may come back. The
    // other might only be missing from the backup.
    const waitingFor = [deleted.id, lost.id]
    const next = await backend.anonymous.account.accountAuthGooglePost(token, 'AUTO', waitingFor)
    expect(next.deletedUsers).toEqual([deleted.id])
  })

  it('stay good after a backup without them was restored, unless they were ended', async () => {
    const [lost, ended, other] = [await signUp('lost'), await signUp('ended'), await signUp('x')]
    await backend.anonymous.account.accountTokenRevokePost(ended.refreshToken)
    // Imitates an older backup by dropping the unreplaced tokens of two accounts. The row of
    // `ended` stays, marked as replaced.
    const restore = () =>
      backend.database.exec(`DELETE FROM refreshTokens WHERE isReplaced = 0
        AND userId IN (SELECT id FROM users WHERE email IN ('lost@example.com', 'x@example.com'))`)
    restore()
    // The row is gone, but the signature fits, so the token is stored again under a new login id
    // and renewed as usual.
    const next = await refresh(lost.refreshToken)
    await refresh(next.refreshToken)
    // Using the successor has marked the restored row as replaced. Storing it again ignores a row
    // that exists, so neither this token nor `ended` comes back to life.
    expect(await refusal(refresh(lost.refreshToken))).toBe('401 invalid_refresh_token')
    expect(await refusal(refresh(ended.refreshToken))).toBe('401 invalid_refresh_token')

    const [ownId, otherId] = [next, other].map(({ token }) => jwtDecode(token).sub!)
    // The user id is the second part of a refresh token and is covered by the signature, so
    // exchanging it must make the token worthless.
    const forged = other.refreshToken.replace(otherId!, ownId!)
    // Without this check the test could pass with an unchanged token, if the id didn't occur in
    // it.
    expect(forged).not.toBe(other.refreshToken)
    expect(await refusal(refresh(forged))).toBe('401 invalid_refresh_token')
    // The genuine token still has a good signature and is stored again, but with the expiry
    // written in it, which has passed by now.
    backend.time.now += 91 * day
    expect(await refusal(refresh(other.refreshToken))).toBe('401 invalid_refresh_token')
  })

  it('last for 90 days, access tokens for one', async () => {
    const person = await backend.signUp('patient')
    backend.time.now += 25 * 3_600_000
    expect(await refusal(person.user.userGet())).toBe('401 unauthorized')
    // After 25 hours the access token is too old while the refresh token still works. Its
    // successor gets 90 days of its own, so 91 more days are needed to outlast it.
    const { refreshToken } = await refresh(person.auth.token.refreshToken)
    backend.time.now += 91 * day
    expect(await refusal(refresh(refreshToken))).toBe('401 invalid_refresh_token')
  })

  it('bring the present role', async () => {
    const coach = await backend.signUp('career')
    await coach.account.accountOnboardingPut({ accountType: 'TRAINER' })
    const { token } = await refresh(coach.auth.token.refreshToken)
    // The claim is looked for by its value, because its name is a long URI. The role comes from
    // the account at renewal, not from the earlier token.
    expect(Object.values(jwtDecode(token))).toContain('coach_free')
  })
})
