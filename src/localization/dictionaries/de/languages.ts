/**
 * Maps language codes to their German names, so ja gives Japanisch, and holds the labels for
 * choosing and searching a language.
 */
export const locale_languages = {
  ar: 'Arabisch',
  de: 'Deutsch',
  en: 'Englisch',
  es: 'Spanisch',
  fr: 'Französisch',
  it: 'Italienisch',
  ja: 'Japanisch',
  pl: 'Polnisch',
  pt: 'Portugiesisch',
  ru: 'Russisch',
  zh: 'Chinesisch',
}

export const localization = {
  language: 'Sprache',
  languages: 'Sprachen',
  search_language: 'Sprache suchen',
  translation: 'Übersetzung',
  translations: 'Übersetzungen',
}
