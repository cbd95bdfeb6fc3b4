import { setOwner } from '#/services/storage/owners'
import type { AuthAction } from './authReducer'
import { useAuthStore } from './authStore'
import { endSession, signedInUser } from './session'
import { forgetUser, openUserData, resetUserData } from './userData'
import { getCurrentUserId, type User, useUserStore } from './userStore'

/**
 * The token is stored last, as a sign-out removes it first: wherever the app is killed, a token on
 * the device means that the stores hold nobody else's data.
 */
export function beginSession(
  user: Partial<User> & { id: string },
  storeToken: AuthAction,
  deletedUsers: readonly string[] = [],
) {
  endSession()
  useAuthStore.dispatch({ type: '@auth/RESET' })
  resetUserData({ userId: getCurrentUserId() })
  // Before this user is given what waits for their address: it may have been another's.
  deletedUsers.forEach(forgetUser)
  setOwner(user.id)
  useUserStore.getState().setUser(user)
  useAuthStore.dispatch(storeToken)
  openUserData(user)
}

/** At the start of the app. Without a token nothing is reset: a locked phone may just not give it. */
export function resumeSession() {
  const id = signedInUser()
  if (!id) return
  setOwner(id)
  // First: what waits on the device is brought back for whoever this store names.
  if (getCurrentUserId() !== id) {
    useUserStore.getState().reset()
    useUserStore.getState().setUser({ id })
  }
  openUserData(useUserStore.getState().user)
}
