/** The interface languages, in the order in which every list shows them. */
const AvailableLanguages = {
  en: 'en',
  pl: 'pl',
  de: 'de',
  ru: 'ru',
  pt: 'pt',
  fr: 'fr',
  it: 'it',
  es: 'es',
  zh: 'zh',
  ja: 'ja',
  ar: 'ar',
} as const

export type Language = keyof typeof AvailableLanguages

export const availableLanguageList = Object.values(AvailableLanguages)

/** Chosen at the start when neither the user nor the device names one of ours. */
export const DEFAULT_LANG: Language = 'en'

export const isRightToLeft = (language: Language) => language === 'ar'

export function isAvailable(code: string | undefined): code is Language {
  return code !== undefined && Object.hasOwn(AvailableLanguages, code)
}
