/*
 * Caches profiles by user id in a store that is persisted under a name of its own. Reading through
 * `getOrFetchAsync` asks the API only for an id that is not held, while the two fetch methods ask
 * every time and overwrite what is there. Entries do not expire.
 */
import { create } from 'zustand'
import { Api, type PublicProfileBaseDto } from '#/api'
import { persist } from '#/services/storage/persisted'
import { toMap } from '#/utils/lists'

interface ProfilesStore {
  profiles: Record<string, PublicProfileBaseDto>
  getOrFetchAsync(userId: string): Promise<PublicProfileBaseDto>
  fetchProfileAsync(userId: string): Promise<PublicProfileBaseDto>
  /** One request, so at most `PROFILE_BATCH_SIZE` ids. */
  fetchProfilesAsync(userIds: string[]): Promise<void>
  updateUser(userId: string, profile: PublicProfileBaseDto): void
  reset(): void
}

/**
 * Callers split longer lists themselves, as `fetchProfilesAsync` passes on what it gets.
 */
export const PROFILE_BATCH_SIZE = 50

/** Other users' public profiles, so that names and photos are there without a request. */
export const useProfilesStore = create<ProfilesStore>()((set, get) => ({
  profiles: {},

  // Two calls at once for an id that is not held send two requests.
  getOrFetchAsync: async (userId) => get().profiles[userId] ?? get().fetchProfileAsync(userId),

  async fetchProfileAsync(userId) {
    const profile = await Api.Profiles.profileTargetIdGet(userId)
    get().updateUser(userId, profile)
    return profile
  },

  async fetchProfilesAsync(userIds) {
    const fetched = await Api.Profiles.profileBatchGet(userIds)
    // Merges into the state as it is after the answer, so profiles that arrived meanwhile stay.
    // Ids that the answer lacks keep their old entry.
    set(({ profiles }) => ({ profiles: { ...profiles, ...toMap(fetched, ({ id }) => id) } }))
  },

  updateUser: (userId, profile) =>
    set(({ profiles }) => ({ profiles: { ...profiles, [userId]: profile } })),

  reset: () => set({ profiles: {} }),
}))

persist(useProfilesStore, {
  name: 'profiles-storage',
  shapes: { profiles: { '*': { id: '', userName: '' } } },
})
