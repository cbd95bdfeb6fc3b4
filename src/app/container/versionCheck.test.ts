import { beforeEach, expect, it, vi } from 'vitest'
import { Api } from '#/api'
import { analytics } from '#/platform/analytics'
import { app } from '#/platform/app'
import { device } from '#/platform/device'
import { dialogs } from '#/platform/dialogs'
import { Links } from '#/services/links'
import { errorReporter } from '#/services/logging/errorReporter'
import { checkVersion } from './versionCheck'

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
  await new Promise((resolve) => setTimeout(resolve))
}

beforeEach(() => void alert.mockClear())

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

it('opens the store and closes the app even if analytics fails', async () => {
  vi.spyOn(analytics, 'logEvent').mockImplementation(() => {
    throw new Error('blocked')
  })
  vi.spyOn(errorReporter, 'capture').mockImplementation(() => {})
  const opened = vi.spyOn(Links, 'openAppInStore').mockResolvedValue()
  const exit = vi.spyOn(app, 'exit')
  await check('2', '1')
  alert.mock.calls[0]?.[2]?.[1]?.onPress?.()
  await expect.poll(() => exit).toHaveBeenCalledAfter(opened)
})
