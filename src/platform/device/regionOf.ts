/** The region of a language tag: "TW" of "zh-Hant-TW", nothing of "en" or "en-u-fw-mon". */
export function regionOf(languageTag: string): string | undefined {
  const [base = ''] = languageTag.split(/-\w-/)
  return /-([A-Z]{2}|\d{3})(?=-|$)/.exec(base)?.[1]
}
