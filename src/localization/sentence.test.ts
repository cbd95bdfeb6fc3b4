/*
 * Builds one sentence with all the joining helpers and compares it whole in four languages.
 */
import { expect, it } from 'vitest'
import { getAppDictionary } from './dictionaryLoaders'
import { i18n } from './i18n'
import type { Language } from './languages'
import { inBrackets, spacedAnd, toList, toPhrase, toSentence } from './sentence'

it.each<[Language, string]>([
  ['en', 'A, B and C, D (E).'],
  ['zh', 'A、B和C，D（E）。'],
  ['ja', 'A、BとC、D（E）。'],
  ['ar', 'A، B وC، D (E).'],
])('joins words in %s as in %s', async (language, text) => {
  // The helpers read `i18n` when called, so both fields must be set first: `spacedAnd` takes its
  // word from the dictionary.
  i18n.locale = language
  i18n.dictionary = await getAppDictionary(language)
  expect(toSentence(`${toList(['A', 'B'])}${spacedAnd()}C`, toPhrase('D', inBrackets('E')))).toBe(
    text,
  )
})
