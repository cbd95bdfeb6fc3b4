import { randomBytes } from 'node:crypto'
import { AccountType, type OnboardingUserInfo, type SocialAuthDto, type UserDto } from '#/api'
import { type Client, createClient } from '../server/testing/client'
import { administrator, appUrl, PASSWORD } from './environment'
import { addHistory } from './history'

export interface AccountOptions {
  /** There is one administrator, whom all tests share; everybody else is new. */
  role?: 'lifter' | 'coach' | 'administrator'
  onboarded?: boolean
  /** Half a year of training on the backend; without it the account is empty. */
  history?: boolean
  /** What the user has answered in the onboarding. */
  answers?: OnboardingUserInfo
}

export interface Account {
  id: string
  email: string
  password: string
  user: UserDto
  /** The app's own client, signed in as this account. */
  api: Client
  /** A new login, as each device has one of its own. */
  logIn(): Promise<SocialAuthDto>
}

export async function signUp(options: AccountOptions = {}): Promise<Account> {
  const { role = 'lifter', onboarded = true, history, answers } = options
  const isNew = role !== 'administrator'
  const name = `${role}.${randomBytes(4).toString('hex')}`
  const person = isNew ? { email: `${name}@example.com`, password: PASSWORD } : administrator
  const idToken = await identityToken({ ...person, register: isNew })
  const logIn = () => createClient(appUrl).account.accountAuthGooglePost(idToken)

  if (isNew && onboarded) {
    await createClient(appUrl, (await logIn()).token.token).account.accountOnboardingPut({
      fullName: name,
      accountType: role === 'coach' ? AccountType.TRAINER : AccountType.USER,
      ...answers,
    })
  }
  // Only a token made after the onboarding names a coach's role.
  const { token, user } = await logIn()
  const api = createClient(appUrl, token.token)
  if (history) await addHistory(api)
  return { ...person, id: user.id, user, api, logIn }
}

/** One of the people whom every new database holds. All tests share them: look, don't change. */
export async function samplePerson(email: string): Promise<Account> {
  const person = { email, password: PASSWORD }
  const idToken = await identityToken({ ...person, register: false })
  const logIn = () => createClient(appUrl).account.accountAuthGooglePost(idToken)
  const { token, user } = await logIn()
  return { ...person, id: user.id, user, api: createClient(appUrl, token.token), logIn }
}

async function identityToken(entry: { email: string; password: string; register: boolean }) {
  const response = await fetch(`${appUrl}/identity/google`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(entry),
  })
  if (!response.ok) throw new Error(`${entry.email} cannot sign in: ${await response.text()}`)
  const { idToken }: { idToken: string } = await response.json()
  return idToken
}
