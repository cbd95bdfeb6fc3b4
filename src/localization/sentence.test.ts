import { expect, it } from 'vitest'
import { getAppDictionary } from './dictionaryLoaders'
import { i18n } from './i18n'
import type { Language } from './languages'
import { spacedAnd, toList, toSentence } from './sentence'

it.each<[Language, string]>([
  ['en', 'A, B and C, D.'],
  ['zh', 'A、B和C，D。'],
  ['ja', 'A、BとC、D。'],
  ['ar', 'A، B وC، D.'],
])('joins words in %s as in %s', async (language, text) => {
  i18n.locale = language
  i18n.dictionary = await getAppDictionary(language)
  expect(toSentence(`${toList(['A', 'B'])}${spacedAnd()}C`, 'D')).toBe(text)
})
