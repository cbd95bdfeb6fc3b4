/*
 * Answers requests about devices, the caller's own app details and consent, and the published app
 * versions. A device is one row under its uniqueId, which a report and a sign-in fill
 * independently and in either order. Versions can be read without a check here, but writing them
 * calls for an administrator before anything else happens.
 */
import type { Handlers } from '#/api/generated/server/handlers'
import { requireAdministrator } from '../../context/access'
import { saveAccount } from '../../context/account'
import type { Context } from '../../context/context'
import { Refusal } from '../../utils/refusal'
import { addVersion, changeVersion, deleteVersion, versions } from './versions'

// Devices introduce themselves without a login, so these two bound what strangers can store.
const maxDeviceBytes = 8 * 1024
const maxDevicesWithoutUser = 20_000

export const deviceHandlers = {
  deviceInfoPost({ metadataCommand }, { database, now }) {
    const { uniqueId } = metadataCommand.deviceInfo
    if (!uniqueId) throw new Refusal('invalid_request', 'The device has no uniqueId.')
    const body = JSON.stringify(metadataCommand)
    // Counts bytes, not characters: "é" has a length of 1 but takes 2 bytes in UTF-8.
    if (Buffer.byteLength(body) > maxDeviceBytes) throw new Refusal('too_large')
    // A repeated report replaces the body alone, so the row keeps its user and its first
    // createdAt.
    database.run`INSERT INTO devices (id, createdAt, body)
      VALUES (${uniqueId}, ${now}, ${body})
      ON CONFLICT (id) DO UPDATE SET body = excluded.body`
    // Keeps the 20,000 youngest rows without a user; with 20,001 the oldest goes. SQLite takes an
    // OFFSET only after a LIMIT, and -1 means no limit. Rows with a user are neither counted nor
    // deleted.
    database.run`DELETE FROM devices WHERE rowid IN (
      SELECT rowid FROM devices WHERE userId IS NULL
      ORDER BY rowid DESC LIMIT -1 OFFSET ${maxDevicesWithoutUser}
    )`
  },

  deviceInfoPut({ assignUserCommand: { uniqueId } }, { database, now, user }) {
    // Creates the row if the device has not reported yet. If somebody else signs in on it later,
    // the device passes to them.
    database.run`INSERT INTO devices (id, createdAt, userId) VALUES (${uniqueId}, ${now}, ${user.id})
      ON CONFLICT (id) DO UPDATE SET userId = excluded.userId`
  },

  infoDeviceInfoPost({ updateDeviceInfoCommand: { appVersion, osType, country } }, context) {
    saveAccount(context, { ...context.user, appVersion, osType, country })
  },

  privacyMaidPut({ maid }, context) {
    const { user } = context
    // Spreads the earlier consent first, so that its other answers survive; without any, the
    // spread adds nothing.
    saveAccount(context, { ...user, userConsent: { ...user.userConsent, maid } })
  },

  versionInfoGet: (_, { database }) => versions(database),

  // Relies on the list being newest first, and answers null while there are no versions.
  versionInfoLatestGet: (_, { database }) => versions(database)[0] ?? null,

  versionInfoPost({ createVersionInfoCommand }, context) {
    requireAdministrator(context)
    return addVersion(context, createVersionInfoCommand)
  },

  versionInfoPut({ updateVersionInfoCommand }, context) {
    requireAdministrator(context)
    return changeVersion(context, updateVersionInfoCommand)
  },

  versionInfoDelete({ deleteVersionInfoCommand }, context) {
    requireAdministrator(context)
    deleteVersion(context, deleteVersionInfoCommand)
  },
} satisfies Partial<Handlers<Context>>
