import { i18n } from './i18n'
import type { Language } from './languages'

const colons: Partial<Record<Language, string>> = { fr: '\u00a0: ', zh: '：', ja: '：' }

/** "Volume: 200 kg", with the language's colon. A value with a style of its own is left to the caller. */
export const labelled = (label: string, value: string | number = '') =>
  label + (colons[i18n.locale] ?? ': ') + value
