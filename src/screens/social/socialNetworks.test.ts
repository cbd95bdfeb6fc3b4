/*
 * Checks that a typed handle ends up as one path segment under the chosen network's address,
 * whatever blanks, at signs or URL characters it holds.
 */
import { expect, it } from 'vitest'
import { profileUrl, socialNetworkKeys } from './socialNetworks'

it('leaves out the at sign and the blanks that were typed around a handle', () => {
  expect(profileUrl('instagram', ' @ann.berg ')).toBe('https://www.instagram.com/ann.berg')
  expect(profileUrl('tiktok', '@ann')).toBe('https://www.tiktok.com/@ann')
})

it.each(['javascript:alert(1)', '//evil.example', '../redirect?to=evil#x', '\\evil.example'])(
  'keeps "%s" within the page of a profile',
  (handle) => {
    for (const network of socialNetworkKeys) {
      const url = new URL(profileUrl(network, handle))
      expect(url.origin).toBe(new URL(profileUrl(network, 'ann')).origin)
      expect(url.pathname).toMatch(/^\/[^/]+$/)
      // An unescaped `?` or `#` would cut the handle short here, as the pathname ends before them.
      expect(decodeURIComponent(url.pathname)).toContain(handle)
    }
  },
)
