/*
 * Checks how the app finds its language, switches it and words its texts. The first tests fake the
 * device's country and locales, run i18nInit and look at the locale, the stored choice and the
 * restarts; the later ones cover racing switches, plural forms and texts stored in several
 * languages. The tests share one settings storage and one spy on app.restart, both cleared before
 * each test, while i18n keeps its locale from one test to the next.
 */
import dayjs from 'dayjs'
import { beforeEach, expect, it, vi } from 'vitest'
import { app } from '#/platform/app'
import { device } from '#/platform/device'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { i18n, i18nInit, setLocale } from './i18n'
import type { Language } from './languages'
import { getLocalizedValue, type LocalizedText } from './localized'
import { translate } from './translate'

// The real flags are kept and only two replaced, so the code under test believes it runs on
// Android. Vitest moves this call above the imports, which is why it works although it stands
// below them.
vi.mock('#/platform/flags', async (load) => ({
  ...(await load<object>()),
  isWeb: false,
  isAndroid: true,
}))

/**
 * Reads the storage anew on each call, so a test can look at it in the middle of a restart.
 */
const stored = () => globalMMKV.getString(MMKVKeys.LANGUAGE)
const restart = vi.spyOn(app, 'restart')

// Without this, a language chosen in one test would win over the device's locales in the next, and
// restarts would add up.
beforeEach(() => {
  globalMMKV.delete(MMKVKeys.LANGUAGE)
  restart.mockReset()
})

// The first row shows that the country counts for more than the order of preference: German is
// second, but matches DE. Hebrew has no dictionary, so it ends in English, and in the last row a
// stored choice beats the device.
it.each([
  { preferred: ['en-US', 'de-DE'], country: 'DE', chosen: undefined, language: 'de' },
  { preferred: ['fr-CA'], country: 'US', chosen: undefined, language: 'en' },
  { preferred: ['he-IL'], country: 'IL', chosen: undefined, language: 'en' },
  { preferred: ['de-DE'], country: 'DE', chosen: 'pl', language: 'pl' },
])('speaks $language with $preferred in $country, $chosen chosen', async (given) => {
  vi.spyOn(device, 'country').mockReturnValue(given.country)
  vi.spyOn(device, 'locales').mockReturnValue(
    given.preferred.map((tag) => {
      // Splits a tag such as en-US into en and US; the defaults keep both parts strings for the
      // type checker.
      const [languageCode = '', countryCode = ''] = tag.split('-')
      return { languageCode, countryCode }
    }),
  )
  if (given.chosen) globalMMKV.set(MMKVKeys.LANGUAGE, given.chosen)
  await i18nInit()
  // The second value proves that a language found through the device is not stored. Only a choice
  // is, so the app can keep following the device.
  expect([i18n.locale, stored()]).toEqual([given.language, given.chosen])
})

it('takes over the language that the settings of Android have got meanwhile', async () => {
  const onState = vi.spyOn(app, 'onState')
  const country = vi.spyOn(device, 'country').mockReturnValue('US')
  const locales = vi.spyOn(device, 'locales')
  locales.mockReturnValue([{ languageCode: 'en', countryCode: 'US' }])
  await i18nInit()
  // Calls the listener registered last, as if the app had come back to the foreground. If none was
  // registered, nothing happens and the last expectation fails.
  const comeBack = () => onState.mock.lastCall?.[0]('active')
  // Coming back with unchanged settings must not restart the app; only the second return, with
  // German set, may do so.
  comeBack()
  expect(restart).not.toHaveBeenCalled()
  country.mockReturnValue('DE')
  locales.mockReturnValue([{ languageCode: 'de', countryCode: 'DE' }])
  comeBack()
  expect(restart).toHaveBeenCalledOnce()
})

it('turns a phone around by a restart, which finds the choice', async () => {
  let isRTL = false
  vi.spyOn(app, 'isRTL').mockImplementation(() => isRTL)
  // Setting the direction changes what isRTL reports next, as on a phone, so each later switch is
  // compared with the current direction.
  vi.spyOn(app, 'setRTL').mockImplementation((isOn) => {
    isRTL = isOn
  })
  // Holds the stored language at the moment of each restart. A choice stored only after the
  // restart would show up here as the old value.
  const found: (string | undefined)[] = []
  restart.mockImplementation(() => found.push(stored()))
  await setLocale('ar')
  // Plays the start that follows the restart. After it, German turns the direction back and
  // restarts again, while German to English keeps it, hence two entries and not three.
  await i18nInit()
  await setLocale('de')
  await setLocale('en')
  expect(found).toEqual(['ar', 'de'])
})

it('ends with the language that was pressed last, whichever loads first', async () => {
  // Gives this test a fresh copy of the i18n module, without state left by the tests above.
  vi.resetModules()
  const { i18n, setLocale } = await import('./i18n')
  await setLocale('en')
  const english = i18n.t
  // English was loaded just before, so German, pressed first, may well arrive last. It must not
  // overwrite the later choice, neither in the texts nor in dayjs.
  await Promise.all([setLocale('de'), setLocale('en')])
  expect([i18n.locale, i18n.t('common.button.cancel')]).toEqual(['en', 'Cancel'])
  expect(dayjs.locale()).toBe('en-gb')
  // The language is English before and after, yet the function must be a new one, or views that
  // cache by its identity would keep old texts.
  expect(i18n.t, 'views remember texts by it').not.toBe(english)
})

/**
 * Each form has wording of its own, so the result shows which one was picked. There is no form
 * many, which leaves a gap for the fallback to fill.
 */
const weeks = {
  zero: 'none',
  one: '{{count}} week',
  few: '{{count}} few',
  other: '{{count}} weeks',
}

// Polish puts 22 under few but 12 under many, which is absent here, so other steps in; Russian
// treats 21 like one. A zero form is used for 0 even in English, whose plural rules have no such
// category, and without it 0 takes other.
it.each([
  { language: 'pl', count: 3, text: '3 few' },
  { language: 'pl', count: 22, text: '22 few' },
  { language: 'pl', count: 12, text: '12 weeks' },
  { language: 'ru', count: 21, text: '21 week' },
  { language: 'en', count: 3, text: '3 weeks' },
  { language: 'en', count: 0, text: 'none' },
  { language: 'en', count: 0, forms: { one: '1', other: '{{count}} times' }, text: '0 times' },
  { language: 'pl', count: 2, forms: { one: '1', other: '{{count}} times' }, text: '2 times' },
] satisfies { language: Language; count: number; forms?: object; text: string }[])(
  'counts in $language: $text',
  ({ language, count, text, forms = weeks }) => {
    expect(translate({ intl: { weeks: forms } }, language, 'intl.weeks', { count })).toBe(text)
  },
)

// With no Polish or English text, whatever language is there is shown, such as the German word;
// null comes back only when there is no text at all.
it.each<{ texts: LocalizedText; shown: string | null }>([
  { texts: { en: 'Legs', pl: 'Nogi' }, shown: 'Nogi' },
  { texts: { en: 'Legs', pl: '' }, shown: 'Legs' },
  { texts: { de: 'Beine' }, shown: 'Beine' },
  { texts: {}, shown: null },
])('shows $shown of $texts in Polish', ({ texts, shown }) => {
  // Setting the locale directly is enough, since the texts are passed in and no dictionary has to
  // be loaded.
  i18n.locale = 'pl'
  expect(getLocalizedValue(texts)).toBe(shown)
})
