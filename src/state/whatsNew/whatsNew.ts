import { storage } from '#/platform/storage'
import { RemoteConfig } from '#/services/remoteConfig'
import { useStoredFlag } from '#/services/storage/useStored'
import { Version } from '#/services/version'

/** `feature` is its place in the changelog: major, minor, number. */
const entry = <Feature extends string>(icon: string, feature: Feature) => ({ icon, feature })

/** What the sheet of the installed release tells. A release that is not listed has no sheet. */
export function releaseEntries({ isCoach }: { isCoach: boolean }) {
  if (Version.currentMajorMinorString !== '4.2') return []
  return [
    entry('📚', '4.2.1'),
    entry('🔍', '4.2.2'),
    entry('🔤', '4.2.3'),
    entry('📊', '4.2.4'),
    entry('🙈', '4.2.5'),
    ...(RemoteConfig.find_coach ? [entry('🔍', isCoach ? '4.1.5' : '4.1.4')] : []),
  ]
}

/** Belongs to the device: signing out does not bring a sheet back. */
export const whatsNewStorage = storage.instance('whats-new')

const shownKey = () => `whats_new-${Version.currentMajorMinorString}`

export const setWhatsNewShown = () => whatsNewStorage.set(shownKey(), true)

export function useIsWhatsNewDue(role: { isCoach: boolean }) {
  const [isShown] = useStoredFlag(shownKey(), whatsNewStorage)
  return !isShown && releaseEntries(role).length > 0
}
