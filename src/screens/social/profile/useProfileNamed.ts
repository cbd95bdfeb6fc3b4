import { useEffect, useState } from 'react'
import { isRefusal } from '#/api'
import { errorReporter } from '#/services/logging/errorReporter'
import { useProfilesStore } from '#/state/profiles/profileStore'
import { ProfileUtils } from '#/state/profiles/profileUtils'

interface Answer {
  userName: string
  id?: string
  isUnreachable?: boolean
}

/**
 * Names change hands, so nobody is shown before the backend has said whose this one is. When it can't
 * be reached, the cache tells whose it was. When nobody has it, that is who had it last, as lists
 * that are open still show that name.
 */
export function useProfileNamed(userName: string) {
  const [last, setLast] = useState<Answer>()
  const answer = last?.userName === userName ? last : undefined
  const profile = useProfilesStore(({ profiles }) => profiles[answer?.id ?? ''])
  const isLoading = !answer

  useEffect(() => {
    if (!isLoading) return
    let isCurrent = true
    void findOwnerOf(userName).then((found) => isCurrent && setLast(found))
    return () => {
      isCurrent = false
    }
  }, [userName, isLoading])

  return { profile, isLoading, retry: answer?.isUnreachable ? () => setLast(undefined) : undefined }
}

async function findOwnerOf(userName: string): Promise<Answer> {
  try {
    return { userName, id: (await ProfileUtils.fetchProfileByUserName(userName)).id }
  } catch (failure) {
    const lastKnown = Object.values(useProfilesStore.getState().profiles).find(
      (profile) => profile.userName.toLowerCase() === userName.toLowerCase(),
    )
    if (isRefusal(failure)) {
      const renamed =
        lastKnown && (await ProfileUtils.fetchProfileById(lastKnown.id).catch(() => undefined))
      return { userName, id: renamed?.id }
    }
    errorReporter.capture(failure)
    return { userName, id: lastKnown?.id, isUnreachable: true }
  }
}
