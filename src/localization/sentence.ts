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
