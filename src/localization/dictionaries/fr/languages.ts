/**
 * Maps two-letter language codes to language names written in French, so de gives "Allemand" and
 * not "Deutsch".
 */
export const locale_languages = {
  ar: 'Arabe',
  de: 'Allemand',
  en: 'Anglais',
  es: 'Espagnol',
  fr: 'Français',
  it: 'Italien',
  ja: 'Japonais',
  pl: 'Polonais',
  pt: 'Portugais',
  ru: 'Russe',
  zh: 'Chinois',
}

export const localization = {
  language: 'Langue',
  languages: 'Langues',
  search_language: 'Chercher une langue',
  translation: 'Traduction',
  translations: 'Traductions',
}
