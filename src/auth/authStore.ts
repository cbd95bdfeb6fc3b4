import { create } from 'zustand'
import { secure } from '#/platform/secure'
import { logger } from '#/services/logging/logger'
import { persist } from '#/services/storage/persisted'
import { maybe } from '#/services/storage/shapes'
import { type AuthAction, type AuthState, authReducer, signedOut } from './authReducer'
import { isAdminSelector, isCoachSelector } from './roles'

const store = create<AuthState>()(() => signedOut)

/** The session of this device. It changes only through the actions of `authReducer`. */
export const useAuthStore = Object.assign(store, {
  dispatch(action: AuthAction) {
    logger.log(action.type)
    store.setState((state) => authReducer(state, action), true)
    return action
  },
})

persist(useAuthStore, {
  name: 'auth-storage',
  shapes: { token: maybe({ token: '', refreshToken: '' }), role: '' },
  // Holds the tokens, so it lies in the device's protected storage.
  snapshots: secure.snapshots,
})

export const useRole = () => ({
  role: useAuthStore((state) => state.role),
  isAdmin: useAuthStore(isAdminSelector),
  isCoach: useAuthStore(isCoachSelector),
})

/** For code outside screens. */
export const RoleUtils = {
  isAdmin: () => isAdminSelector(useAuthStore.getState()),
  isCoach: () => isCoachSelector(useAuthStore.getState()),
}
