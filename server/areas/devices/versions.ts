/*
 * Keeps the records of app versions, each with the lowest Android and iOS version that goes with
 * it. Adding and changing both pass their command through the same check, which also brings the
 * iOS member to the name the table uses. The number of a version is not unique, so changes and
 * deletions by number reach all of its records.
 */
import type {
  CreateVersionInfoCommand,
  DeleteVersionInfoCommand,
  UpdateVersionInfoCommand,
  VersionInfoDto,
} from '#/api/generated/devices'
import type { Context } from '../../context/context'
import type { Database } from '../../database/database'
import { found, Refusal } from '../../utils/refusal'

/** Newest first. */
export function versions(database: Database): VersionInfoDto[] {
  // The rowid decides between records of the same createdAt, so the one added last still comes
  // first.
  return database.all<VersionInfoDto>`SELECT * FROM versions ORDER BY createdAt DESC, rowid DESC`
}

export function addVersion(
  { database, now }: Context,
  command: CreateVersionInfoCommand,
): VersionInfoDto {
  const version = { ...complete(command), createdAt: now, updatedAt: now }
  database.run`INSERT INTO versions
    (currentVersion, minAndroidAppVersion, minIosAppVersion, createdAt, updatedAt)
    VALUES (${version.currentVersion}, ${version.minAndroidAppVersion}, ${version.minIosAppVersion},
      ${now}, ${now})`
  return version
}

export function changeVersion(
  { database, now }: Context,
  command: UpdateVersionInfoCommand,
): VersionInfoDto {
  const { currentVersion, minAndroidAppVersion, minIosAppVersion } = complete(command)
  // Leaves createdAt alone, so a changed version does not move up in the list and become the
  // latest by it.
  database.run`UPDATE versions SET minAndroidAppVersion = ${minAndroidAppVersion},
    minIosAppVersion = ${minIosAppVersion}, updatedAt = ${now} WHERE currentVersion = ${currentVersion}`
  // With several records of the number, this answers the newest of them; with none, find yields
  // undefined, and found has to deal with it.
  return found(versions(database).find((version) => version.currentVersion === currentVersion))
}

/** One version can have several records; all of them go. */
export function deleteVersion({ database }: Context, { currentVersion }: DeleteVersionInfoCommand) {
  if (!currentVersion) throw new Refusal('invalid_request', 'Which version?')
  database.run`DELETE FROM versions WHERE currentVersion = ${currentVersion}`
}

/** Commands spell the iOS member differently, and the contract lets them leave out everything. */
function complete(command: CreateVersionInfoCommand) {
  const { currentVersion, minAndroidAppVersion, miniOSAppVersion: minIosAppVersion } = command
  // Refuses empty strings as well as missing members, so no incomplete record gets as far as the
  // table.
  if (!currentVersion || !minAndroidAppVersion || !minIosAppVersion) {
    throw new Refusal('invalid_request', 'A version needs its number and both minimums.')
  }
  return { currentVersion, minAndroidAppVersion, minIosAppVersion }
}
