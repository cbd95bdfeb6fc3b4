/*
 * Runs `checkVersion` against a mocked answer and a mocked app version, and reads the outcome from
 * the spy on `dialogs.alert`. `check` sets both versions and waits until the answer has been
 * handled, and `pressUpdate` then accepts the update. The browser cases hold the download open
 * with a promise of their own, so that each can settle it at the moment it needs.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { Api } from '#/api'
import { analytics } from '#/platform/analytics'
import { app } from '#/platform/app'
import { device } from '#/platform/device'
import { dialogs } from '#/platform/dialogs'
import { updates } from '#/platform/updates'
import { GlobalSpinner, spinnerVisibility } from '#/services/feedback/globalSpinner'
import { Links } from '#/services/links'
import { errorReporter } from '#/services/logging/errorReporter'
import { checkVersion } from './versionCheck'

// Imports run before the other lines of a module, so a plain call would come too late for code
// that reads the variable while loading.
vi.hoisted(() => vi.stubEnv('EXPO_PUBLIC_GOOGLE_PLAY_URL', 'https://store.example'))

vi.spyOn(errorReporter, 'capture').mockImplementation(() => {})
const alert = vi.spyOn(dialogs, 'alert').mockImplementation(() => {})

async function check(minimum: string, running: string) {
  vi.spyOn(device, 'build', 'get').mockReturnValue({ ...device.build, appVersion: running })
  vi.spyOn(Api.VersionInfo, 'versionInfoLatestGet').mockResolvedValue({
    minAndroidAppVersion: minimum,
    minIosAppVersion: '99',
    currentVersion: '99',
    createdAt: 0,
    updatedAt: 0,
  })
  checkVersion()
  // `checkVersion` returns no promise to wait for. A timer fires after the pending microtasks, and
  // the mocked answer is handled in those.
  await new Promise((resolve) => setTimeout(resolve))
}

beforeEach(() => void alert.mockClear())

// Parts compare as numbers: as text, 2.10.0 would sort before 2.9.5. A fourth part does not count.
it.each([
  ['2.10.0', '2.9.5', true],
  ['2.9.5', '2.10.0', false],
  ['3', '3.0.0', false],
  ['3.0.0.1', '3.0.0', false],
  ['3.x.1', '3.0.0-beta', true],
])('minimum %s, running %s: too old is %s', async (minimum, running, isTooOld) => {
  await check(minimum, running)
  expect(alert.mock.calls.length > 0).toBe(isTooOld)
})

/**
 * The third argument of the first alert holds the buttons: cancel at 0, update at 1.
 */
const pressUpdate = () => alert.mock.calls[0]?.[2]?.[1]?.onPress?.()

it('opens the store and closes the app even if analytics fails', async () => {
  vi.spyOn(analytics, 'logEvent').mockImplementationOnce(() => {
    throw new Error('blocked')
  })
  const opened = vi.spyOn(Links, 'openAppInStore').mockResolvedValue()
  const exit = vi.spyOn(app, 'exit')
  await check('2', '1')
  pressUpdate()
  await expect.poll(() => exit).toHaveBeenCalledAfter(opened)
})

describe('in a browser', () => {
  const restart = vi.spyOn(app, 'restart')
  let fetched: PromiseWithResolvers<void>
  const cover = () => spinnerVisibility.getState()

  beforeEach(async () => {
    restart.mockClear()
    fetched = Promise.withResolvers()
    updates.fetchNewest = () => fetched.promise
    await check('2', '1')
    pressUpdate()
  })
  afterEach(() => {
    // While this is set, an update takes the browser's path instead of the store's.
    updates.fetchNewest = undefined
    GlobalSpinner.hide()
  })

  it('covers the app until it restarts in the new version', async () => {
    expect(cover().visible).toBe(true)
    expect(restart).not.toHaveBeenCalled()
    fetched.resolve()
    await expect.poll(() => restart).toHaveBeenCalledOnce()
    expect(cover().visible).toBe(true)
  })

  it('never restarts beneath somebody who has gone on', async () => {
    cover().giveUp?.()
    await expect.poll(() => cover().visible).toBe(false)
    fetched.resolve()
    // Leaves time for a wrong restart to show.
    await new Promise((resolve) => setTimeout(resolve))
    expect(restart).not.toHaveBeenCalled()
  })

  it('gives the app back when the new version does not come', async () => {
    fetched.reject(new Error('offline'))
    await expect.poll(() => cover().visible).toBe(false)
    expect(restart).not.toHaveBeenCalled()
  })
})
