/*
 * Each row gives names in their expected order and their headings joined into one string, and both
 * functions read the language from i18n.locale when called.
 */
import { expect, it } from 'vitest'
import { compareTexts, initialOf } from './collation'
import { i18n } from './i18n'
import type { Language } from './languages'

it.each<[Language, string[], string]>([
  ['pl', ['lina', 'Łydki', 'Szrugsy', 'Ściąganie'], 'LŁSŚ'],
  ['ru', ['жим', 'Тяга'], 'ЖТ'],
  ['zh', ['阿诺德推举', '杠铃卧推', '龙门架', '深蹲', '坐姿划船'], 'AGLSZ'],
  ['ja', ['アーノルド', 'カール', 'デッドリフト', 'ベンチプレス', '懸垂'], 'あかたは他'],
  ['ar', ['أرجحة', 'العقلة', 'ضغط'], 'ااض'],
])('orders and indexes names in %s', (language, names, initials) => {
  i18n.locale = language
  // Reversed first, so a comparison that changes nothing cannot pass.
  expect([...names].reverse().sort(compareTexts)).toEqual(names)
  expect(names.map(initialOf).join('')).toBe(initials)
})
