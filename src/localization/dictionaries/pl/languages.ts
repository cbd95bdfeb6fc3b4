/**
 * Names languages in Polish for choosing a locale; keys are two-letter ISO 639-1 codes, so they
 * must not be translated.
 */
export const locale_languages = {
  ar: 'Arabski',
  de: 'Niemiecki',
  en: 'Angielski',
  es: 'Hiszpański',
  fr: 'Francuski',
  it: 'Włoski',
  ja: 'Japoński',
  pl: 'Polski',
  pt: 'Portugalski',
  ru: 'Rosyjski',
  zh: 'Chiński',
}

export const localization = {
  language: 'Język',
  languages: 'Języki',
  search_language: 'Szukaj języka',
  translation: 'Tłumaczenie',
  translations: 'Tłumaczenia',
}
