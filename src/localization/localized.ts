import { i18n } from './i18n'
import { DEFAULT_LANG } from './languages'

/** A text in several languages, as names and descriptions travel: language code to text. */
export type LocalizedText = Record<string, string>

/** The language to show: the active one, else English, else whichever comes first. */
export function getLocalizedLanguage(texts: LocalizedText | null | undefined): string | null {
  if (!texts) return null
  const spoken = [i18n.locale, DEFAULT_LANG].find((language) => texts[language])
  return spoken ?? Object.keys(texts)[0] ?? null
}

export function getLocalizedValue(texts: LocalizedText | null | undefined): string | null {
  const language = getLocalizedLanguage(texts)
  return language === null ? null : (texts?.[language] ?? null)
}
