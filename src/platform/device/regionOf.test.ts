/*
 * Checks `regionOf` with script subtags, numeric regions, missing regions and extensions that hold
 * a region of their own.
 */
import { expect, it } from 'vitest'
import { regionOf } from './regionOf'

it.each([
  ['pl-PL', 'PL'],
  ['zh-Hant-TW', 'TW'],
  ['es-419', '419'],
  ['en', undefined],
  ['en-US-u-fw-mon', 'US'],
  ['de-u-rg-ATZZZZ', undefined],
])('%s lies in %s', (languageTag, region) => expect(regionOf(languageTag)).toBe(region))
