/*
 * Checks that English and German keep the noun's capital after the number and that French loses
 * it.
 */
import { expect, it } from 'vitest'
import { counted } from './counted'
import { setLocale } from './i18n'
import type { Language } from './languages'

it.each<[Language, string]>([
  ['en', '8 Weeks'],
  ['de', '8 Wochen'],
  ['fr', '8 semaines'],
])('counts weeks in %s as %s', async (language, text) => {
  await setLocale(language)
  expect(counted(8, 'intl.weeks')).toBe(text)
})
