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
  // The other view has other tabs: a window that followed would lose its screens.
  isOwnToWindow: true,
})

export const useIsCoachView = () => useCoachNavStateStore((state) => state.isCoachView)
