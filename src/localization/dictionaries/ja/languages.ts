/**
 * Names each supported language in Japanese, keyed by its two-letter code.
 */
export const locale_languages = {
  ar: 'アラビア語',
  de: 'ドイツ語',
  en: '英語',
  es: 'スペイン語',
  fr: 'フランス語',
  it: 'イタリア語',
  ja: '日本語',
  pl: 'ポーランド語',
  pt: 'ポルトガル語',
  ru: 'ロシア語',
  zh: '中国語',
}

/**
 * Singular and plural keys share one text because Japanese does not mark number.
 */
export const localization = {
  language: '言語',
  languages: '言語',
  search_language: '言語を検索',
  translation: '翻訳',
  translations: '翻訳',
}
