/**
 * Names eleven languages in Arabic, keyed by two-letter ISO 639-1 code, and labels the choice and
 * search of a language.
 */
export const locale_languages = {
  ar: 'العربية',
  de: 'الألمانية',
  en: 'الإنجليزية',
  es: 'الإسبانية',
  fr: 'الفرنسية',
  it: 'الإيطالية',
  ja: 'اليابانية',
  pl: 'البولندية',
  pt: 'البرتغالية',
  ru: 'الروسية',
  zh: 'الصينية',
}

export const localization = {
  language: 'اللغة',
  languages: 'اللغات',
  search_language: 'ابحث عن لغة',
  translation: 'الترجمة',
  translations: 'الترجمات',
}
