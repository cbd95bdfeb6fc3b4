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

/** "Terms and privacy": the Arabic word is part of the next one, and East Asian texts have no blanks. */
export function spacedAnd(): string {
  const and = i18n.t('common.and')
  if (i18n.locale === 'ar') return ` ${and}`
  return marks[i18n.locale] ? and : ` ${and} `
}
