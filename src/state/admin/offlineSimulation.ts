import { useAuthStore } from '#/auth/authStore'
import { isAdminSelector } from '#/auth/roles'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'

/** Only an administrator can switch it off: for anybody else, the queue would wait for ever. */
export const endOfflineSimulation = () => globalMMKV.delete(MMKVKeys.OFFLINE_SIMULATION)

export const endOfflineSimulationWithRole = () =>
  useAuthStore.subscribe((auth) => {
    // A sign-out ends the simulation later, with the user's data: now the queue would have no token.
    if (auth.token && !isAdminSelector(auth)) endOfflineSimulation()
  })
