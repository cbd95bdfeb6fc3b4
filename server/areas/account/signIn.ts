/*
 * Turns a provider's identity token into an account and a login. The token is verified first; then
 * one transaction finds the account by issuer and subject, or registers it, and stores a refresh
 * token. The access token is signed last, from what the transaction returned. `register` makes no
 * checks of its own: whether newcomers are admitted is decided before it is called.
 */
import type { AuthAction, SocialAuthDto } from '#/api/generated/account'
import type { Wire } from '#/api/runtime/json'
import { toMap } from '#/utils/lists'
import { type Account, findAccount, saveAccount } from '../../context/account'
import type { Context } from '../../context/context'
import type { Provider } from '../../host/settings'
import { Refusal } from '../../utils/refusal'
import { type Identity, readIdentityToken } from '../identity/identityTokens'
import { bandsOf } from '../training/bands'
import { createAccount, toUserDto, wasDeleted } from './accounts'
import { createRefreshToken, signTokens } from './tokens'

interface SignIn {
  provider: Provider
  token: string
  /**
   * Only LOGIN changes the course, by refusing newcomers; a missing action registers them like
   * AUTO and REGISTER.
   */
  action?: Wire<AuthAction>
  waitingFor?: string[]
}

export async function signIn(
  { provider, token, action, waitingFor }: SignIn,
  context: Context,
): Promise<Wire<SocialAuthDto>> {
  const identity = await readIdentityToken(context, provider, token)
  // The callback is synchronous, so reading the identity token and signing the access token, which
  // both have to be awaited, stay outside.
  const { account, login } = context.database.transaction(() => {
    const account =
      accountOf(context, identity) ?? registerNewcomer(context, { provider, action, identity })
    return { account, login: createRefreshToken(context, account.id) }
  })
  return {
    token: await signTokens(context, account, login),
    user: toUserDto(context, account),
    notificationSettings: account.notificationSettings,
    trainingSettings: account.trainingSettings,
    userConsents: account.userConsent,
    trainingBands: toMap(bandsOf(context.database, account.id), ({ id }) => id),
    deletedUsers: waitingFor?.filter((userId) => wasDeleted(context, userId)),
  }
}

/** People change their address at the provider, and coaches look for them by the one in use. */
function accountOf(context: Context, identity: Identity): Account | undefined {
  const { issuer, subject, email } = identity
  const id = context.database.value<string>`
    SELECT userId FROM identities WHERE issuer = ${issuer} AND subject = ${subject}`
  const account = id ? findAccount(context.database, id) : undefined
  // An identity without an address leaves the stored one alone.
  const isMoved = account && email && email !== account.email
  return isMoved ? saveAccount(context, { ...account, email }) : account
}

interface Newcomer {
  provider: Provider
  identity: Identity
}

function registerNewcomer(
  context: Context,
  { action, ...newcomer }: Newcomer & Pick<SignIn, 'action'>,
): Account {
  // Known accounts never get here, so closing the registration doesn't lock them out. It is tested
  // before the action, so an unknown LOGIN then gets `registration_closed`, not `user_not_found`.
  if (!context.settings.isRegistrationOpen) throw new Refusal('registration_closed')
  if (action === 'LOGIN') throw new Refusal('user_not_found')
  return register(context, newcomer)
}

export function register(context: Context, { provider, identity }: Newcomer): Account {
  const account = createAccount(context, {
    email: identity.email,
    provider: provider === 'apple' ? 'APPLE' : 'GOOGLE',
  })
  // Later sign-ins find the account by this row. It needs the new id, so the account has to be
  // created first.
  context.database.run`INSERT INTO identities (issuer, subject, userId)
    VALUES (${identity.issuer}, ${identity.subject}, ${account.id})`
  return account
}
