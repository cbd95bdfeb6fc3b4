/**
 * Maps two-letter language codes to Russian language names, next to labels for choosing a
 * language.
 */
export const locale_languages = {
  ar: 'Арабский',
  de: 'Немецкий',
  en: 'Английский',
  es: 'Испанский',
  fr: 'Французский',
  it: 'Итальянский',
  ja: 'Японский',
  pl: 'Польский',
  pt: 'Португальский',
  ru: 'Русский',
  zh: 'Китайский',
}

/**
 * Singular and plural labels have separate keys, with no count involved.
 */
export const localization = {
  language: 'Язык',
  languages: 'Языки',
  search_language: 'Поиск языка',
  translation: 'Перевод',
  translations: 'Переводы',
}
