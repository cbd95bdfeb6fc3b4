/**
 * Maps ISO 639-1 codes to language names in Portuguese, not in each language's own spelling, and
 * adds the labels for choosing a language. Entries are ordered by code, so a list sorted by
 * visible name needs its own sort: "Árabe" stands before "Alemão" here.
 */
export const locale_languages = {
  ar: 'Árabe',
  de: 'Alemão',
  en: 'Inglês',
  es: 'Espanhol',
  fr: 'Francês',
  it: 'Italiano',
  ja: 'Japonês',
  pl: 'Polonês',
  pt: 'Português',
  ru: 'Russo',
  zh: 'Chinês',
}

/**
 * The singular and plural labels are separate keys with no count slot, so the caller chooses
 * between them.
 */
export const localization = {
  language: 'Idioma',
  languages: 'Idiomas',
  search_language: 'Buscar idioma',
  translation: 'Tradução',
  translations: 'Traduções',
}
