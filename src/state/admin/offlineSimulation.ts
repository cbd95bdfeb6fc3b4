import { useAuthStore } from '#/auth/authStore'
import { isAdminSelector } from '#/auth/roles'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'

/** It holds the queue back, and nobody but an administrator could ever switch it off. */
export const endOfflineSimulation = () => globalMMKV.delete(MMKVKeys.OFFLINE_SIMULATION)

export const endOfflineSimulationWithRole = () =>
  useAuthStore.subscribe((auth) => {
    // A sign-out ends it later, with the user's data: now the queue would start without a token.
    if (auth.token && !isAdminSelector(auth)) endOfflineSimulation()
  })
