import { Api } from '#/api'
import { beginSession } from './beginSession'
import { signedInUser } from './session'
import { forgetUserOnDevice } from './signOut'
import { userDataLoaded } from './userData'
import { useUserStore } from './userStore'

/** Goes on as the owner of a refresh token. If it is refused, this rejects and nothing has changed. */
export async function switchAccount(refreshToken: string) {
  const token = await Api.Account.accountTokenRefreshPost(refreshToken)
  const id = signedInUser(token)
  if (!id) throw new Error('The token names no user.')
  await forgetUserOnDevice()
  await userDataLoaded()
  // Assumed until the user's record is there, so that no onboarding flashes by.
  beginSession({ id, passedOnboarding: true }, { type: '@auth/REFRESH_TOKEN_SUC', payload: token })
  await useUserStore.getState().fetchUser()
}
