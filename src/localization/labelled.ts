import { i18n } from './i18n'
import type { Language } from './languages'

const colons: Partial<Record<Language, string>> = { fr: '\u00a0: ', zh: '：', ja: '：' }

/** "Volume: 200 kg", with the colon of the language. Without a value one may follow in its own style. */
export const labelled = (label: string, value: string | number = '') =>
  label + (colons[i18n.locale] ?? ': ') + value
