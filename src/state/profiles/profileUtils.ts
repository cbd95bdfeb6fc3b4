import { Api, type PublicProfileBaseDto } from '#/api'
import { useProfilesStore } from './profileStore'

interface Named {
  displayName?: string | null
  userName?: string
}

export const ProfileUtils = {
  fetchProfileById: (userId: string) => Api.Profiles.profileTargetIdGet(userId).then(keep),

  /** Go on with the `id` of the result: in the cache, the name may still be somebody else's. */
  fetchProfileByUserName: (userName: string) =>
    Api.Profiles.profileFindUsernameGet(userName).then(keep),

  getUserDisplayName: (user: Named | null | undefined) => user?.displayName || user?.userName,
}

function keep(profile: PublicProfileBaseDto) {
  useProfilesStore.getState().updateUser(profile.id, profile)
  return profile
}
