/**
 * Maps two-letter language codes to their English names, and adds the labels for choosing a
 * language and managing translations.
 */
export const locale_languages = {
  ar: 'Arabic',
  de: 'German',
  en: 'English',
  es: 'Spanish',
  fr: 'French',
  it: 'Italian',
  ja: 'Japanese',
  pl: 'Polish',
  pt: 'Portuguese',
  ru: 'Russian',
  zh: 'Chinese',
}

export const localization = {
  language: 'Language',
  languages: 'Languages',
  search_language: 'Search language',
  translation: 'Translation',
  translations: 'Translations',
}
