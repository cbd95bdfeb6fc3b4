/*
 * Checks that a remote value counts only if its key allows it, and that the defaults outlast a
 * failed fetch.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { remoteConfig } from '#/platform/remoteConfig'
import { RemoteConfig } from './remoteConfig'

afterEach(() => vi.restoreAllMocks())

it.each([
  { key: 'onboarding_design', remote: 'v3', value: 'v3' },
  { key: 'onboarding_design', remote: 'v4', value: 'v2' },
  { key: 'design', remote: 'v3', value: 'v2' },
  { key: 'onboarding_carousel', remote: 'v1', value: 'v1' },
  { key: 'onboarding_carousel', remote: '', value: 'v2' },
] as const)('reads $key "$remote" as "$value"', ({ key, remote, value }) => {
  // Other keys answer '?', which no key allows, so a getter that asked for the wrong one would
  // fall back to its default and fail the 'v3' and 'v1' rows.
  vi.spyOn(remoteConfig, 'getString').mockImplementation((asked) => (asked === key ? remote : '?'))
  expect(RemoteConfig[key]).toBe(value)
})

it('keeps the defaults and reports the failure when nothing can be fetched', async () => {
  vi.spyOn(remoteConfig, 'fetchAndActivate').mockRejectedValue(new Error('offline'))
  await expect(new RemoteConfig().initialize()).rejects.toThrow('offline')
  expect(remoteConfig.getString('design')).toBe('v2')
})
