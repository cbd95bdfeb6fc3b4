/*
 * Checks that a block of two weeks gets the right plural form and brackets in six languages, with
 * the locale set before the text is built.
 */
import { expect, it } from 'vitest'
import { setLocale } from '#/localization/i18n'
import type { Language } from '#/localization/languages'
import { getBlockSubtitle } from './planTexts'

it.each<[Language, string]>([
  ['en', '(2 Weeks)'],
  ['de', '(2 Wochen)'],
  ['fr', '(2 semaines)'],
  ['pl', '(2 tygodnie)'],
  ['ar', '(أسبوعان)'],
  ['zh', '（2 周）'],
])('counts the weeks of a block in %s as %s', async (language, text) => {
  await setLocale(language)
  expect(getBlockSubtitle({ weeks: [1, 2] })).toBe(text)
})
