import type { Translate } from '#/localization/translate'

/** The title over the sets' numbers, or "#" where the language's word is too long for the column. */
export function setColumnTitle(t: Translate, maxLength = 5, of: 'set' | 'sets' = 'set'): string {
  const word = t(`workout_set.${of}`).toUpperCase()
  // Kana and Chinese characters are as wide as two letters.
  const width = word.replace(/[\u3040-\u9fff]/g, '..').length
  return width > maxLength ? '#' : word
}
