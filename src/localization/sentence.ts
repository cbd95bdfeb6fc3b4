import { i18n } from './i18n'
import type { Language } from './languages'

const marks: Partial<Record<Language, [comma: string, fullStop: string]>> = {
  zh: ['，', '。'],
  ja: ['、', '。'],
  ar: ['، ', '.'],
}

/** One or more clauses, with the commas and the full stop of their language. */
export function toSentence(...clauses: string[]): string {
  const [comma, fullStop] = marks[i18n.locale] ?? [', ', '.']
  return clauses.join(comma) + fullStop
}

/** "Chest, back": between names, Chinese has another comma than between clauses. */
export function toList(names: string[]): string {
  const [comma] = marks[i18n.locale] ?? [', ']
  return names.join(i18n.locale === 'zh' ? '、' : comma)
}

const isEastAsian = () => i18n.locale === 'zh' || i18n.locale === 'ja'

/** Between two words: East Asian texts have no blanks. */
export const gap = () => (isEastAsian() ? '' : ' ')

/** Words in a row. What is false or empty is left out. */
export const toPhrase = (...words: (string | false | undefined)[]) =>
  words.filter(Boolean).join(gap())

export const inBrackets = (text: string) => (isEastAsian() ? `（${text}）` : `(${text})`)

/** "Terms and privacy": the Arabic word is part of the next one. */
export function spacedAnd(): string {
  const and = i18n.t('common.and')
  return gap() + and + (i18n.locale === 'ar' ? '' : gap())
}
