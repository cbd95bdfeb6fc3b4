/*
 * Runs the device and version endpoints against one backend, started before the first test and
 * stopped after the last. The device test reads the table directly, to see which user and which
 * report a row ends up with, while the version test stays with the endpoints and moves the
 * backend's clock itself.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { refusal, startTestBackend } from '../../testing/backend'

let backend: Awaited<ReturnType<typeof startTestBackend>>
beforeAll(async () => {
  backend = await startTestBackend()
})
afterAll(() => backend.stop())

it('registers a device before anybody has signed in on it', async () => {
  const anna = await backend.signUp('anna')
  await backend.anonymous.devices.deviceInfoPost({ deviceInfo: { uniqueId: 'phone', model: 'A' } })
  await anna.devices.deviceInfoPut({ uniqueId: 'phone' })
  // This later report names no user, yet the row must keep anna's id while its model goes from A
  // to B.
  await backend.anonymous.devices.deviceInfoPost({ deviceInfo: { uniqueId: 'phone', model: 'B' } })
  const rows = backend.database.prepare(
    `SELECT userId, body ->> '$.deviceInfo.model' AS model FROM devices`,
  )
  expect(rows.all()).toEqual([{ userId: anna.id, model: 'B' }])
})

it('announces the newest version, and forgets a version with all its records', async () => {
  const { versions } = await backend.signUp('admin', 'admin')
  const add = (currentVersion: string, minimum: string) => {
    // Gives every record a later time than the one before, since the newest is chosen by time
    // first.
    backend.time.now += 1
    const command = { currentVersion, minAndroidAppVersion: minimum, miniOSAppVersion: minimum }
    return versions.versionInfoPost(command)
  }
  const old = await add('1.0.0', '0.9.0')
  await add('2.0.0', '1.0.0')
  const newest = await add('2.0.0', '1.5.0')
  expect(newest).toMatchObject({ currentVersion: '2.0.0', minIosAppVersion: '1.5.0' })
  expect(await backend.anonymous.versions.versionInfoLatestGet()).toEqual(newest)
  expect(await refusal(versions.versionInfoDelete({}))).toBe('400 invalid_request')
  // Both records of 2.0.0 go with one call, so only 1.0.0 is left.
  await versions.versionInfoDelete({ currentVersion: '2.0.0' })
  expect(await versions.versionInfoGet()).toEqual([old])
})
