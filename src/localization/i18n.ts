import { app } from '#/platform/app'
import { device } from '#/platform/device'
import { isWeb } from '#/platform/flags'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { loadDateLocale } from './dateLocales'
import { getAppDictionary } from './dictionaryLoaders'
import { DEFAULT_LANG, isAvailable, isRightToLeft, type Language } from './languages'
import { type Translate, translate } from './translate'

/** The one translation facility. It holds the dictionary of the active language and no other. */
export const i18n = {
  locale: DEFAULT_LANG,
  dictionary: {} as object,
  t: ((key, options) => translate(i18n.dictionary, i18n.locale, key, options)) as Translate,
}

/** Chooses the language and loads it. To be awaited before anything is drawn. */
export async function i18nInit() {
  const language = currentLanguage()
  await configure(language)
  if (turn(language)) app.restart()
}

export async function setLocale(language: Language) {
  await configure(language)
  // Stored before the restart, which must find it; and last, because it redraws the readers.
  globalMMKV.set(MMKVKeys.LANGUAGE, language)
  if (turn(language)) app.restart()
}

/** The user's choice, else the device's language. */
export function currentLanguage(): Language {
  const chosen = globalMMKV.getString(MMKVKeys.LANGUAGE)
  return isAvailable(chosen) ? chosen : deviceLanguage()
}

/** The first preferred language that is spoken in the device's country, when it is one of ours. */
function deviceLanguage(): Language {
  const country = device.country()
  const local = device.locales().find((locale) => locale.countryCode === country)
  return isAvailable(local?.languageCode) ? local.languageCode : DEFAULT_LANG
}

async function configure(language: Language) {
  const [dictionary] = await Promise.all([getAppDictionary(language), loadDateLocale(language)])
  i18n.dictionary = dictionary
  i18n.locale = language
  app.setLanguage(language)
}

/** Turns the layout to the language's direction; true when that needs a restart. */
function turn(language: Language) {
  const wanted = isRightToLeft(language)
  if (app.isRTL() === wanted) return false
  app.setRTL(wanted)
  return !isWeb
}
