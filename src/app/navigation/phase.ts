import { useAuthStore } from '#/auth/authStore'
import { useCoachNavStateStore } from '#/auth/coachView'
import { useUserStore } from '#/auth/userStore'
import { all } from '#/utils/subscriptions'
import type { TabSetName } from './stacks'

/** What the root stack starts with. */
export type Phase = 'signedOut' | 'onboarding' | TabSetName

export function currentPhase(): Phase {
  if (useAuthStore.getState().token === null) return 'signedOut'
  if (!useUserStore.getState().user.passedOnboarding) return 'onboarding'
  return useCoachNavStateStore.getState().isCoachView ? 'CoachTabs' : 'Tabs'
}

export function onPhaseChange(listener: () => void) {
  const stores = [useAuthStore, useUserStore, useCoachNavStateStore]
  return all(...stores.map((store) => store.subscribe(listener)))
}
