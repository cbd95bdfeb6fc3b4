import dayjs from 'dayjs'
import { app } from '#/platform/app'
import { onReturn } from '#/platform/app/onReturn'
import { device } from '#/platform/device'
import { isAndroid, isWeb } from '#/platform/flags'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { loadDateLocale } from './dateLocales'
import { getAppDictionary } from './dictionaryLoaders'
import { DEFAULT_LANG, isAvailable, isRightToLeft, type Language } from './languages'
import { type Translate, translate } from './translate'

/** The one translation facility. It holds the dictionary of the active language and no other. */
export const i18n = {
  locale: DEFAULT_LANG,
  dictionary: {} as object,
  t: newTranslate(),
}

/** A new function for each language, so that views renew what they have memoized with `t`. */
function newTranslate(): Translate {
  return ((key, options) => translate(i18n.dictionary, i18n.locale, key, options)) as Translate
}

/** Chooses the language and loads it. To be awaited before anything is drawn. */
export async function i18nInit() {
  const language = currentLanguage()
  await configure(language)
  if (turn(language)) app.restart()
  if (isAndroid) followSettings()
}

/** Android lets the app run on when its language is changed in the settings (`i18n.test.ts`). */
function followSettings() {
  onReturn(() => {
    if (currentLanguage() !== i18n.locale) app.restart()
  })
}

export async function setLocale(language: Language) {
  if (!(await configure(language))) return
  const needsRestart = turn(language)
  // Last, because a stored language redraws all texts; but before the restart, which reads it.
  globalMMKV.set(MMKVKeys.LANGUAGE, language)
  if (needsRestart) app.restart()
}

/** The user's choice, else the device's language. */
function currentLanguage(): Language {
  const chosen = globalMMKV.getString(MMKVKeys.LANGUAGE)
  return isAvailable(chosen) ? chosen : deviceLanguage()
}

/** The first preferred language that is spoken in the device's country, when it is one of ours. */
function deviceLanguage(): Language {
  const country = device.country()
  const local = device.locales().find((locale) => locale.countryCode === country)
  return isAvailable(local?.languageCode) ? local.languageCode : DEFAULT_LANG
}

let latest: Language

/** False: while this language was loading, another one has been chosen. */
async function configure(language: Language) {
  latest = language
  const [dictionary, dateLocale] = await Promise.all([
    getAppDictionary(language),
    loadDateLocale(language),
  ])
  if (language !== latest) return false
  i18n.dictionary = dictionary
  i18n.locale = language
  i18n.t = newTranslate()
  dayjs.locale(dateLocale)
  app.setLanguage(language)
  return true
}

/** Turns the layout to the language's direction; true when that needs a restart. */
function turn(language: Language) {
  const wanted = isRightToLeft(language)
  if (app.isRTL() === wanted) return false
  app.setRTL(wanted)
  return !isWeb
}
