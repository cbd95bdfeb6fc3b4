/**
 * Maps two-letter language codes to their Italian names and adds labels for choosing and searching
 * languages.
 */
export const locale_languages = {
  ar: 'Arabo',
  de: 'Tedesco',
  en: 'Inglese',
  es: 'Spagnolo',
  fr: 'Francese',
  it: 'Italiano',
  ja: 'Giapponese',
  pl: 'Polacco',
  pt: 'Portoghese',
  ru: 'Russo',
  zh: 'Cinese',
}

export const localization = {
  language: 'Lingua',
  languages: 'Lingue',
  search_language: 'Cerca lingua',
  translation: 'Traduzione',
  translations: 'Traduzioni',
}
