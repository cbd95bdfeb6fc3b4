/*
 * Holds the user counters and the text of a social media picture, and hands the store to `persist`
 * under its snapshot name.
 */
import { create } from 'zustand'
import { Api, type UserCounterSummaryDto } from '#/api'
import { attempt } from '#/services/logging/attempt'
import { persist } from '#/services/storage/persisted'

interface AdminStore {
  userCounterSummary: UserCounterSummaryDto
  /** The text of the picture for social media. */
  socialPostMessage: string
  /** Never rejects: the counters that were there stay. */
  fetchUserCounterSummary(): Promise<unknown>
  setScreenshotPost(text: string): void
}

export const useAdminStore = create<AdminStore>()((set) => ({
  userCounterSummary: {
    androidUsers: 0,
    iosUsers: 0,
    totalUsers: 0,
    usersNotPassedOnboarding: 0,
    usersWithWorkout: 0,
  },
  socialPostMessage: '',

  // The request is awaited inside the argument of `set`, so a failed one throws before anything is
  // written, and `attempt` takes the error.
  fetchUserCounterSummary: () =>
    attempt(async () => set({ userCounterSummary: await Api.Admin.adminUsersCounterSummaryGet() })),

  setScreenshotPost: (socialPostMessage) => set({ socialPostMessage }),
}))

persist(useAdminStore, { name: 'admin-storage' })
