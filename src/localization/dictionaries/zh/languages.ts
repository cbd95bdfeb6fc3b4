/**
 * Chinese names for the same eleven language codes that the dictionary loaders know, plus picker
 * labels.
 */
export const locale_languages = {
  ar: '阿拉伯语',
  de: '德语',
  en: '英语',
  es: '西班牙语',
  fr: '法语',
  it: '意大利语',
  ja: '日语',
  pl: '波兰语',
  pt: '葡萄牙语',
  ru: '俄语',
  zh: '中文',
}

export const localization = {
  language: '语言',
  languages: '语言',
  search_language: '搜索语言',
  translation: '翻译',
  translations: '翻译',
}
