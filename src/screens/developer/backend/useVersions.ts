/*
 * Loads the version records and the latest one on mount, and changes the local copies only after
 * the backend has accepted an action.
 */
import { useEffect, useState } from 'react'
import { Api, type CreateVersionInfoCommand, type VersionInfoDto } from '#/api'
import { reportFailure } from '#/services/feedback/reportFailure'

/** The backend's minimum versions. The actions reject. */
export function useVersions() {
  const [versions, setVersions] = useState<VersionInfoDto[]>([])
  const [latest, setLatest] = useState<VersionInfoDto | null>(null)

  // The two requests are independent: if one fails, it is reported and the other still fills its
  // part.
  useEffect(() => {
    Api.VersionInfo.versionInfoGet().then(setVersions, reportFailure)
    Api.VersionInfo.versionInfoLatestGet().then(setLatest, reportFailure)
  }, [])

  async function add(command: CreateVersionInfoCommand) {
    const added = await Api.VersionInfo.versionInfoPost(command)
    setVersions((shown) => [added, ...shown])
  }

  async function remove(currentVersion: string) {
    await Api.VersionInfo.versionInfoDelete({ currentVersion })
    setVersions((shown) => shown.filter((version) => version.currentVersion !== currentVersion))
    // Clears a removed latest version at once, so it is not shown while its successor is being
    // fetched.
    setLatest((shown) => (shown?.currentVersion === currentVersion ? null : shown))
    setLatest(await Api.VersionInfo.versionInfoLatestGet())
  }

  return { versions, latest, add, remove }
}
