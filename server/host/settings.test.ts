/*
 * Compares settings read from two spellings of one environment, so the defaults aren't repeated
 * here.
 */
import { expect, it } from 'vitest'
import { readSettings } from './settings'

it('takes an empty list for a setting left out', () => {
  const names = ['TRUSTED_PROXIES', 'WEB_ORIGINS', 'APPLE_AUDIENCES', 'IDENTITY_REDIRECTS']
  // An empty string is falsy, so `list` falls back as for undefined.
  const empty = Object.fromEntries(names.map((name) => [name, '']))
  expect(readSettings(empty)).toEqual(readSettings({}))
})

it('takes addresses with a slash at their end', () => {
  const settings = (end: string) =>
    readSettings({ PUBLIC_URL: `https://a.example${end}`, WEB_ORIGINS: `https://b.example${end}` })
  expect(settings('/')).toEqual(settings(''))
})
