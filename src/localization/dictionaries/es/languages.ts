/**
 * Spanish names of languages, keyed by two-letter language code, so a lookup needs the bare code
 * "pt", not "pt-BR".
 */
export const locale_languages = {
  ar: 'Árabe',
  de: 'Alemán',
  en: 'Inglés',
  es: 'Español',
  fr: 'Francés',
  it: 'Italiano',
  ja: 'Japonés',
  pl: 'Polaco',
  pt: 'Portugués',
  ru: 'Ruso',
  zh: 'Chino',
}

export const localization = {
  language: 'Idioma',
  languages: 'Idiomas',
  search_language: 'Buscar idioma',
  translation: 'Traducción',
  translations: 'Traducciones',
}
