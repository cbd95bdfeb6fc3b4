import { create } from 'zustand'
import { persist } from '#/services/storage/persisted'

interface CoachNavState {
  isCoachView: boolean
  setCoach(isCoachView: boolean): void
  reset(): void
}

/** Whether the user sees the app as a coach. */
export const useCoachNavStateStore = create<CoachNavState>()((set) => ({
  isCoachView: false,
  setCoach: (isCoachView) => set({ isCoachView }),
  reset: () => set({ isCoachView: false }),
}))

persist(useCoachNavStateStore, {
  name: 'coach-nav-storage',
  fields: ['isCoachView'],
  // The two views have other tabs: a window that followed another one's change would lose its screens.
  isOwnToWindow: true,
})

export const useIsCoachView = () => useCoachNavStateStore((state) => state.isCoachView)
