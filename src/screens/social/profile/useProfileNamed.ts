import { isRefusal, type PublicProfileBaseDto } from '#/api'
import { useProfilesStore } from '#/state/profiles/profileStore'
import { ProfileUtils } from '#/state/profiles/profileUtils'
import { useFetched } from '#/ui/components/screens/useFetched'

/**
 * Names change hands, so nobody is shown before the backend has said whose this one is. When it can't
 * be reached, the cache tells whose it was. When nobody has it, that is who had it last, as lists
 * that are open still show that name.
 */
export function useProfileNamed(userName: string) {
  const { isLoading, found, retry } = useFetched(() => findOwnerOf(userName), userName)
  const profile = useProfilesStore(({ profiles }) => {
    if (isLoading) return undefined
    return retry ? lastKnownAs(userName, profiles) : profiles[found ?? '']
  })
  return { profile, isLoading, retry }
}

async function findOwnerOf(userName: string): Promise<string | undefined> {
  try {
    return (await ProfileUtils.fetchProfileByUserName(userName)).id
  } catch (failure) {
    if (!isRefusal(failure)) throw failure
    const last = lastKnownAs(userName, useProfilesStore.getState().profiles)
    return (
      last &&
      ProfileUtils.fetchProfileById(last.id).then(
        ({ id }) => id,
        () => undefined,
      )
    )
  }
}

const lastKnownAs = (userName: string, profiles: Record<string, PublicProfileBaseDto>) =>
  Object.values(profiles).find(
    (profile) => profile.userName.toLowerCase() === userName.toLowerCase(),
  )
