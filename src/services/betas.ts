/*
 * Keeps the switches for beta features as one JSON record in the device's storage, and lets
 * components follow it through useBetas.
 */
import { globalMMKV, MMKVKeys } from './storage/settings'
import { parseRecord, useStoredRecord } from './storage/useStored'

export type BetaFeature = 'chat'
type BetaFlags = Partial<Record<BetaFeature, boolean>>

const read = () => parseRecord<BetaFlags>(globalMMKV.getString(MMKVKeys.BETAS)) ?? {}

function setBetas(changes: BetaFlags) {
  // Merges into the stored record, so changing one feature leaves the others as they were.
  globalMMKV.set(MMKVKeys.BETAS, JSON.stringify({ ...read(), ...changes }))
}

/** Features that a user has switched on for themselves, on this device. */
export const Betas = {
  reset: () => globalMMKV.delete(MMKVKeys.BETAS),
}

export function useBetas() {
  const [betas = {}] = useStoredRecord<BetaFlags>(MMKVKeys.BETAS)
  return { betas, hasAnyBetaEnabled: Object.values(betas).includes(true), setBetas }
}
